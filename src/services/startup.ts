import type { Dispatch } from '@reduxjs/toolkit';
import { MfpAdapterRequest } from '../api/mfpAdapterRequest';
import { AppConfig } from '../config/appConfig';
import type { ApiStatus } from '../store/apiStatus';
import { HomeActions } from '../store/homeSlice';
import { isNetworkError } from '../utils/errorMessage';
import { isTrue } from '../utils/flags';

const adapter = new MfpAdapterRequest('v1_5teskadapter');

export type StartupError = keyof typeof AppConfig.error;

/** The time makes each failure a change of the store, by which the error screen ends its busy state. */
export function setInitError(dispatch: Dispatch, code: StartupError) {
  dispatch(HomeActions.setInitError(`${code}|${Date.now()}`));
}

const startupErrorOf = (error: unknown): StartupError =>
  isNetworkError(error instanceof Error ? error.message : String(error))
    ? 'noNetwork'
    : 'scheduledMaintenance';

/** Asks the server whether this version of the app may start, and for the features that it offers. */
export async function init(dispatch: Dispatch) {
  try {
    const { success, apistatus } = await adapter.sendRequest('nodeInitAPI', {}, { noAuth: true });
    if (!isTrue(success) || !apistatus) return setInitError(dispatch, 'scheduledMaintenance');
    const flags = apistatus as ApiStatus;
    if (!flags.init.version.includes(AppConfig.appVersion)) return setInitError(dispatch, 'updateAvailable');
    dispatch(HomeActions.setApiStatus(flags));
  } catch (error) {
    setInitError(dispatch, startupErrorOf(error));
  }
}
