import { inLanguage } from '../i18n/i18n';
import type { MobileFirst, MobileFirstAnswer, MobileFirstFailure } from '../platform/mobileFirst.types';
import { LOST_CONNECTION, NO_TOKEN, readJson, refuseStatus, TIMED_OUT } from './platformAnswers';

/** A failure with a status is what the server said; without one, nobody has answered. */
function readFailure(failure: MobileFirstFailure): MobileFirstAnswer {
  const { status, errorCode = '', errorMsg = '' } = failure;
  if (status) return { ...failure, status };
  const words = /time.{0,2}out/i.test(`${errorCode} ${errorMsg}`) ? TIMED_OUT : LOST_CONNECTION;
  // The error log then tells an operator what the client itself has called it.
  throw new Error(errorCode ? `${words} (${errorCode})` : words);
}

/** The client keeps the token, attaches it to later requests and renews it. */
export async function obtainToken({ WLAuthorizationManager }: MobileFirst, scope: string) {
  const token = await WLAuthorizationManager.obtainAccessToken(scope).catch((failure) =>
    refuseStatus(readFailure(failure).status),
  );
  if (!token) throw new Error(NO_TOKEN);
  return token;
}

type ResourceRequest = { path: string; params: string; timeout: number };

/** The server says which scope an adapter needs, and the client sees to it. */
export async function sendThroughMakers(
  { WLResourceRequest }: MobileFirst,
  { path, params, timeout }: ResourceRequest,
) {
  const request = new WLResourceRequest(path, WLResourceRequest.POST, timeout);
  request.setHeader('Accept-Language', inLanguage('en', 'zh'));
  const answer = await request.sendFormParameters({ params }).catch(readFailure);
  refuseStatus(answer.status);
  return answer.responseJSON ?? readJson(answer.responseText ?? '');
}
