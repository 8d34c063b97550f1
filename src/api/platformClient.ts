import { BuildConfig } from '../config/buildConfig';
import { inLanguage } from '../i18n/i18n';
import { mobileFirst } from '../platform/mobileFirst';
import { inTime } from '../utils/waiting/inTime';
import { obtainToken, sendThroughMakers } from './makersClient';
import { LOST_CONNECTION, NO_TOKEN, readJson, refuseStatus, TIMED_OUT } from './platformAnswers';

/*
 * The back-end platform: it grants an access token for a scope and passes form requests on to the adapters. An
 * operator's server is reached through its makers' client, where the build has it. The rest is the sandbox's protocol.
 */

const tokens = new Map<string, string>();

type FormRequest = { path: string; fields: Record<string, string>; timeout: number; token?: string };

async function postForm({ path, fields, timeout, token }: FormRequest) {
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), timeout);
  try {
    const response = await fetch(`${BuildConfig.MFP_SERVER_URL}${path}`, {
      method: 'POST',
      headers: {
        'Content-Type': 'application/x-www-form-urlencoded',
        // Some adapters have texts in both languages, but no field for the one that is shown.
        ...(token && {
          Authorization: `Bearer ${token}`,
          'Accept-Language': inLanguage('en', 'zh'),
        }),
      },
      body: Object.entries(fields)
        .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
        .join('&'),
      signal: controller.signal,
    });
    return { status: response.status, text: await response.text() };
  } catch {
    throw new Error(controller.signal.aborted ? TIMED_OUT : LOST_CONNECTION);
  } finally {
    clearTimeout(timer);
  }
}

async function fetchToken(scope: string, timeout: number) {
  const { status, text } = await postForm({ path: '/token', fields: { scope }, timeout });
  refuseStatus(status);
  const { access_token: token } = readJson(text) as { access_token?: string };
  if (!token) throw new Error(NO_TOKEN);
  tokens.set(scope, token);
  return token;
}

/** Asks for a token; the platform attaches it to the later requests of that scope. */
export function requestToken(scope: string, timeout = 60_000): Promise<string> {
  if (mobileFirst) return inTime(obtainToken(mobileFirst, scope), timeout, TIMED_OUT);
  return fetchToken(scope, timeout);
}

type ResourceRequest = { path: string; params: string; scope: string; timeout: number };

/** A refused token means that the call was not carried out, so it is safe to send it again with a new one. */
export async function sendResourceRequest({ path, params, scope, timeout }: ResourceRequest) {
  if (mobileFirst) return sendThroughMakers(mobileFirst, { path, params, timeout });
  const request = { path, fields: { params }, timeout };
  let answer = await postForm({
    ...request,
    token: tokens.get(scope) ?? (await requestToken(scope, timeout)),
  });
  if (answer.status === 401)
    answer = await postForm({ ...request, token: await requestToken(scope, timeout) });
  refuseStatus(answer.status);
  return readJson(answer.text);
}
