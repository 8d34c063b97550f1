import { BuildConfig, isSwitchedOn } from '../config/buildConfig';
import { MockAdapterTable } from '../mocks/mockAdapterTable';
import { isTrue } from '../utils/isTrue';
import { stringifyObjectVal } from '../utils/requests/requestValues';
import { forThisSignIn, guardThisSignIn } from '../utils/waiting/currentSignIn';
import { NO_ANSWER } from './platformAnswers';
import { requestToken, sendResourceRequest } from './platformClient';

/** A call's fields. The client sends every value as text; a nested record must come encoded already. */
export type AdapterParams = Record<string, unknown>;

export type AdapterResponse<Result = unknown> = {
  /** The platform reached the adapter. */
  isSuccessful?: unknown;
  /** The operation worked. */
  success?: unknown;
  result?: Result;
  msg?: string;
  msgZH?: string;
  code?: string | number;
  isSessionExpired?: unknown;
  [field: string]: unknown;
};

type CallOptions = {
  noAuth?: boolean;
  timeout?: number;
  scope?: string;
};

type Callbacks = {
  readSessionId: () => Promise<string | null | undefined>;
  /** A session that the server has ended; called once for each. */
  endSession: (answer: AdapterResponse) => Promise<void> | void;
  logError: (message: string) => void;
};

let callbacks: Callbacks = { readSessionId: async () => null, endSession: () => {}, logError: () => {} };

/** The app hands these over at start-up, so that the client needs neither the store nor the services. */
export function connectClient(given: Callbacks) {
  callbacks = given;
}

/**
 * An answer tells nothing about a session that has begun since. A call without one, such as those that the wallet's
 * token signs, was made in the session of its sign-in.
 */
async function isPresentSession({ loginSessionId, sessionId }: AdapterParams, isSameSignIn: boolean) {
  const present = await callbacks.readSessionId();
  const sent = loginSessionId || sessionId;
  return Boolean(present) && (sent ? sent === present : isSameSignIn);
}

let sessionEnding: Promise<void> | void;

const isMocked = isSwitchedOn(BuildConfig.USE_MOCK_REQUEST);

export class MfpAdapterRequest {
  private isMockServer = false;

  constructor(
    readonly adapterName: string,
    readonly source = 'MOBILE',
    readonly scope = 'RegisteredClient',
    readonly timeout = 60_000,
  ) {
    if (!adapterName) throw new Error('Adapter name is required');
  }

  /** Answers from the sample table, in builds whose mock switch is on. */
  setAsMockServer() {
    this.isMockServer = true;
  }

  async sendRequest<Result = unknown>(
    procedure: string,
    params: AdapterParams = {},
    { noAuth = false, timeout, scope }: CallOptions = {},
  ): Promise<AdapterResponse<Result>> {
    if (!procedure) throw new Error('Endpoint is required');
    if (this.isMockServer && isMocked) return this.readSample<Result>(procedure);

    const isSameSignIn = forThisSignIn();
    const refuseNextMember = guardThisSignIn();
    const record: AdapterParams = { ...params };
    if (!noAuth && !record.loginSessionId && !record.sessionId) {
      const sessionId = (await callbacks.readSessionId()) ?? null;
      refuseNextMember();
      Object.assign(record, { loginSessionId: sessionId, sessionId });
    }
    record.source = this.source;

    const body = await sendResourceRequest({
      path: `/adapters/${this.adapterName}/${procedure}`,
      params: JSON.stringify([stringifyObjectVal(record)]),
      scope: scope || this.scope,
      timeout: timeout || this.timeout,
    });
    // Every adapter says at least whether it worked; an empty record comes from something in between.
    if (!body || Object.keys(body).length === 0) throw new Error(NO_ANSWER);

    const answer = body as AdapterResponse<Result>;
    if (isTrue(answer.isSessionExpired)) {
      const endsHere = await isPresentSession(record, isSameSignIn());
      if (endsHere) sessionEnding = callbacks.endSession(answer);
      // Whoever asked beside the first call waits too: the member has gone by then, and hears of no second failure. A
      // call without a session doesn't: the end itself looks for the account by one.
      if (endsHere || !noAuth) await sessionEnding;
    }
    return answer;
  }

  private async readSample<Result>(procedure: string) {
    const table = MockAdapterTable as Record<string, Record<string, unknown> | undefined>;
    const samples = table[this.adapterName];
    if (!samples) throw new Error(`No samples for ${this.adapterName}`);
    return samples[procedure] as AdapterResponse<Result>;
  }
}

/** Never fails: after the last attempt the caller goes on, and its next call tells what is wrong. */
export async function obtainAccessToken(scope = 'RegisteredClient', retriesLeft = 5): Promise<void> {
  if (isMocked) return;
  try {
    await requestToken(scope);
  } catch (error) {
    callbacks.logError(`${(error as Error).message}| remaining obtain token retry ${retriesLeft}`);
    if (retriesLeft > 0) await obtainAccessToken(scope, retriesLeft - 1);
  }
}
