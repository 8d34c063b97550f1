import { remoteConfig } from '../platform/remoteConfig';

/* The settings of test builds. Nothing reads them now, and the app doesn't carry this file. */

/** The service has no developer mode any more that would have to be left first. */
export { refreshConfig as fetchConfig } from './remoteConfig';

export const getDevRemoteValue = () => remoteConfig.getText('dev_imageNotification');
