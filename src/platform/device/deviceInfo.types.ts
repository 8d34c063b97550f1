export type DeviceInfo = {
  deviceModel: string;
  /** The name that its owner gave it. */
  deviceName: string;
  systemName: string;
  systemVersion: string;
  appVersion: string;
  buildNumber: string;
};
