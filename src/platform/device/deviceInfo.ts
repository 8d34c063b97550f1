/*
 * Gathers the phone's and the app's details as strings: an unknown device value becomes empty,
 * while version and build number fall back on the app's configuration.
 */
import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { deviceName, modelName, osName, osVersion } from 'expo-device';
import { AppConfig } from '../../config/appConfig';
import type { DeviceInfo } from './deviceInfo.types';

export const getDeviceInfo = (): DeviceInfo => ({
  deviceModel: modelName ?? '',
  deviceName: deviceName ?? '',
  systemName: osName ?? '',
  systemVersion: osVersion ?? '',
  appVersion: nativeApplicationVersion ?? AppConfig.appVersion,
  buildNumber: nativeBuildVersion ?? AppConfig.buildNumber,
});
