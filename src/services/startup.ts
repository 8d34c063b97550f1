import type { Dispatch } from '@reduxjs/toolkit';
import { MfpAdapterRequest, obtainAccessToken } from '../api/mfpAdapterRequest';
import { TIMED_OUT } from '../api/platformAnswers';
import { AppConfig } from '../config/appConfig';
import type { ApiStatus } from '../store/apiStatus';
import { HomeActions } from '../store/homeSlice';
import { isTrue } from '../utils/isTrue';
import { inTime } from '../utils/waiting/inTime';

const adapter = new MfpAdapterRequest('v1_5teskadapter');

type StartupError = keyof typeof AppConfig.error;

/** The time makes each failure a change of the store, by which the error screen ends its busy state. */
function setInitError(dispatch: Dispatch, code: StartupError) {
  dispatch(HomeActions.setInitError(`${code}|${Date.now()}`));
}

/** A network can be connected and yet dead, which each request for itself finds out only after minutes. */
const PATIENCE = 30_000;

async function askServer(): Promise<ApiStatus | StartupError> {
  await obtainAccessToken();
  const answer = await adapter.sendRequest('nodeInitAPI', {}, { noAuth: true });
  // Only the server itself can announce maintenance; whatever else went wrong is worth another try.
  const flags = answer.apistatus as ApiStatus | undefined;
  if (!isTrue(answer.success) || !flags?.init?.version) return 'scheduledMaintenance';
  return flags.init.version.includes(AppConfig.appVersion) ? flags : 'updateAvailable';
}

/** Asks the server whether this version of the app may start, and for the features that it offers. */
export async function init(dispatch: Dispatch) {
  const outcome = await inTime(askServer(), PATIENCE, TIMED_OUT).catch(() => 'noNetwork' as const);
  if (typeof outcome === 'string') setInitError(dispatch, outcome);
  else dispatch(HomeActions.setApiStatus(outcome));
}
