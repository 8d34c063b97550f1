/*
 * Fills the same record for browsers, with the user agent as the system's version.
 */
import { AppConfig } from '../../config/appConfig';
import type { DeviceInfo } from './deviceInfo.types';

export const getDeviceInfo = (): DeviceInfo => ({
  deviceModel: 'Browser',
  deviceName: '',
  systemName: 'Web',
  systemVersion: navigator.userAgent,
  appVersion: AppConfig.appVersion,
  buildNumber: AppConfig.buildNumber,
});
