import { getDeviceInfo } from '../../platform/device/deviceInfo';
import { addZeroToFront } from '../text/numbers';

/** Ties a member's request to this phone. */
export const getUltimateClientId = (memberId: string | number) =>
  addZeroToFront(getDeviceInfo().deviceModel, 30) + addZeroToFront(memberId);
