import { BuildConfig } from '../config/buildConfig';
import { StorageKeys } from '../config/storageKeys';
import { getDeviceInfo } from '../platform/device/deviceInfo';
import type { DeviceInfo } from '../platform/device/deviceInfo.types';
import { getIpAddress } from '../platform/device/network';
import { getItem, removeItem, setItem } from '../platform/storage/plainStorage';
import { fetchInTime } from '../utils/requests/fetchInTime';

export type ErrorLogReport = {
  errorMessage: string;
  deviceDetails: DeviceInfo & { deviceIp: string };
  errorAt: string;
};

const send = (method: 'POST' | 'PUT', body: object) =>
  fetchInTime(`${BuildConfig.API_BASE_URL}/api/log/mobileError`, {
    method,
    headers: {
      Authorization: `Bearer ${BuildConfig.LOG_ERROR_TOKEN}`,
      'Content-Type': 'application/json',
      Accept: 'application/json',
    },
    body: JSON.stringify(body),
  });

/** The server answers with a bare id or with a JSON text. */
function readErrorId(answer: string) {
  try {
    const id: unknown = JSON.parse(answer);
    return typeof id === 'string' ? id : answer;
  } catch {
    return answer;
  }
}

/**
 * Tells support of failures outside the adapters. Of the reports that can't be sent the last is kept and
 * sent at the next start. No failure in here reaches the caller.
 */
export const ErrorLogService = {
  async logError(errorMessage: string) {
    const deviceIp = await getIpAddress().catch(() => '');
    void ErrorLogService.sendErrorLogToServer({
      errorMessage,
      deviceDetails: { ...getDeviceInfo(), deviceIp },
      errorAt: new Date().toUTCString(),
    });
  },

  async sendErrorLogToServer(report: ErrorLogReport) {
    try {
      const answer = await send('POST', report);
      await setItem(StorageKeys.errorId, readErrorId(await answer.text()));
    } catch {
      await setItem(StorageKeys.errorDetails, JSON.stringify(report)).catch(() => undefined);
    }
  },

  async sendErrorLogIfAny() {
    try {
      const kept = await getItem(StorageKeys.errorDetails);
      if (!kept) return;
      // Removed first: a send that fails stores the report again.
      await removeItem(StorageKeys.errorDetails);
      void ErrorLogService.sendErrorLogToServer(JSON.parse(kept) as ErrorLogReport);
    } catch {
      // An unreadable report is of no use.
    }
  },

  /** After a sign-in: tells support whose phone has failed. */
  async updateErrorLogWithOneId(oneId: string) {
    try {
      const errorId = await getItem(StorageKeys.errorId);
      if (!errorId) return;
      await send('PUT', { errorId, oneId });
      // A report accepted meanwhile has left its own id.
      if ((await getItem(StorageKeys.errorId)) === errorId) await removeItem(StorageKeys.errorId);
    } catch {
      // The id stays for the next sign-in.
    }
  },
};
