import { remoteConfig } from '../platform/remoteConfig';

/** Layout of inbox messages with a picture: "LayoutA", any other text is layout B. */
const IMAGE_LAYOUT = 'imageNotification';
const DEFAULTS = { [IMAGE_LAYOUT]: 'LayoutA' };

/** Fetches the settings anew. A failure leaves the values as they are. */
export async function refreshConfig() {
  await remoteConfig.refresh().catch(() => undefined);
}

/** Begins the service at start-up. */
export async function setRemoteConfigDefaultValue() {
  await remoteConfig.setDefaults(DEFAULTS).catch(() => undefined);
  await refreshConfig();
}

export const getProdRemoteValue = () => remoteConfig.getText(IMAGE_LAYOUT) || DEFAULTS[IMAGE_LAYOUT];
