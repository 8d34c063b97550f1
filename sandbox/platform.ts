/*
 * Hands out bearer tokens that last an hour and dispatches calls to adapter procedures. A call
 * first waits out the delay that is switched on, then needs a live token, is logged in `calls`,
 * may get a switched-on failure, and has its parameters read before `answer` looks for the
 * procedure. The token admits the app, while the session id among the parameters tells which
 * member is calling. Tokens and logged calls are held in memory.
 */
import { randomUUID } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import { type NextFunction, type Request, type Response, Router, urlencoded } from 'express';
import type { Answer, Call, Params } from './adapter';
import { adapters } from './adapters';
import { sessionExpired, sessionIdOf, sessionMember } from './sessions';
import { failureOf, switches } from './switches';

const tokenSeconds = 3600;
const tokens = new Map<string, { scope: string; expires: number }>();

type LoggedCall = { adapter: string; procedure: string; params: Params; at: string };
/** The calls as received, newest first. */
export const calls: LoggedCall[] = [];

export async function slowDown(_request: Request, _response: Response, next: NextFunction) {
  if (switches.delay) await wait(switches.delay);
  next();
}

function hasToken(request: Request) {
  const held = tokens.get(request.headers.authorization?.replace(/^Bearer /, '') ?? '');
  return !!held && held.expires > Date.now();
}

/**
 * Takes the first record of a JSON list and makes each value a text:
 * '[{"page":2,"sessionId":null}]' gives page '2' and sessionId 'null', which is why `sessionIdOf`
 * skips that word. Broken JSON, a missing body and an empty list all end as undefined.
 */
function readParams(body: unknown): Params | undefined {
  try {
    const [record] = JSON.parse((body as { params: string }).params);
    if (typeof record !== 'object' || record === null) return undefined;
    return Object.fromEntries(Object.entries(record).map(([name, value]) => [name, String(value)]));
  } catch {
    return undefined;
  }
}

async function answer(
  adapter: string,
  procedure: string,
  call: Omit<Call, 'member'>,
): Promise<Answer | undefined> {
  // Several adapters may share a name; the first of them that has the procedure answers.
  const family = adapters.filter(({ name }) => name === adapter);
  // The procedure's name comes from the address, so `hasOwn` keeps inherited names such as
  // 'toString' from passing as procedures.
  const open = family.find((one) => Object.hasOwn(one.open ?? {}, procedure))?.open?.[procedure];
  const sessionId = sessionIdOf(call.params);
  const member = sessionMember(sessionId);
  // An open procedure runs with or without a member, and goes before a closed one of the same
  // name.
  if (open) return open({ ...call, member });

  const closed = family.find((one) => Object.hasOwn(one.procedures ?? {}, procedure))?.procedures?.[
    procedure
  ];
  // An unknown procedure becomes a 404 even when the session has ended, since this test comes
  // before the one for the member.
  if (!closed) return undefined;
  return member ? closed({ ...call, member }) : sessionExpired(sessionId);
}

/** The back-end platform: it grants access tokens and passes calls on to the adapters. */
export const platform = Router();
platform.use(urlencoded({ extended: false, limit: '10mb' }));

platform.post('/token', slowDown, (request, response) => {
  const failure = failureOf('token', '*');
  if (failure) return failure.answer(response);

  const scope: string = request.body?.scope || 'RegisteredClient';
  const token = randomUUID();
  tokens.set(token, { scope, expires: Date.now() + tokenSeconds * 1000 });
  response.json({ access_token: token, token_type: 'Bearer', expires_in: tokenSeconds, scope });
});

platform.post('/adapters/:adapter/:procedure', slowDown, async (request, response) => {
  if (!hasToken(request)) return void response.status(401).json({ error: 'invalid_token' });

  const started = Date.now();
  const { adapter, procedure } = request.params as { adapter: string; procedure: string };
  const params = readParams(request.body);
  // Logged ahead of the failure and parameter checks, so calls that end there are listed too,
  // unreadable parameters as {}.
  calls.unshift({ adapter, procedure, params: params ?? {}, at: new Date().toISOString() });
  // Setting a bare 500 would stretch a shorter list with empty places, hence the minimum.
  calls.length = Math.min(calls.length, 500);

  const failure = failureOf(adapter, procedure);
  if (failure) return failure.answer(response);
  if (!params) return void response.status(400).json({ error: '"params" must be a list with one record' });

  const origin = `${request.protocol}://${request.get('host')}`;
  const language = request.acceptsLanguages('en', 'zh') === 'zh' ? 'zh' : 'en';
  const body = await answer(adapter, procedure, { params, origin, language });
  if (!body) return void response.status(404).json({ error: `No procedure ${adapter}/${procedure}` });

  // Counted from `started`, after `slowDown` has finished, so a switched-on delay isn't part of
  // it.
  const time = Date.now() - started;
  response.json({
    isSuccessful: true,
    statusCode: 200,
    statusReason: 'OK',
    responseTime: time,
    totalTime: time,
    ...body,
  });
});
