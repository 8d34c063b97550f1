import type { Dispatch } from '@reduxjs/toolkit';
import { MfpAdapterRequest } from '../api/mfpAdapterRequest';
import { AppConfig } from '../config/appConfig';
import type { ApiStatus } from '../store/apiStatus';
import { HomeActions } from '../store/homeSlice';
import { isTrue } from '../utils/isTrue';

const adapter = new MfpAdapterRequest('v1_5teskadapter');

export type StartupError = keyof typeof AppConfig.error;

/** The time makes each failure a change of the store, by which the error screen ends its busy state. */
export function setInitError(dispatch: Dispatch, code: StartupError) {
  dispatch(HomeActions.setInitError(`${code}|${Date.now()}`));
}

/** Asks the server whether this version of the app may start, and for the features that it offers. */
export async function init(dispatch: Dispatch) {
  const answer = await adapter.sendRequest('nodeInitAPI', {}, { noAuth: true }).catch(() => null);
  // Only the server itself can announce maintenance; whatever else went wrong is worth another try.
  if (!answer) return setInitError(dispatch, 'noNetwork');
  const flags = answer.apistatus as ApiStatus | undefined;
  if (!isTrue(answer.success) || !flags?.init?.version) return setInitError(dispatch, 'scheduledMaintenance');
  if (!flags.init.version.includes(AppConfig.appVersion)) return setInitError(dispatch, 'updateAvailable');
  dispatch(HomeActions.setApiStatus(flags));
}
