import i18n from '../../../i18n/i18n';
import { BluetoothManager } from '../../../platform/roomLock/bluetoothManager';
import { systemAlert } from '../../../platform/systemAlert';

/** Locks are found by Bluetooth only where the phone may tell its place. */
export async function performLocationPermissionCheck() {
  const {
    LOCATION_PERMISSION_NOT_GRANTED: notGranted,
    LOCATION_PERMISSION_DENIED_FOREVER: denied,
    LOCATION_RESTRICTED: restricted,
  } = BluetoothManager.constants;
  try {
    const result = await BluetoothManager.checkBluetoothAndLocationServicesV2();
    if (result === notGranted || result === denied)
      systemAlert(i18n.t('digitalKey.location_permission1'), i18n.t('digitalKey.location_permission2'));
    if (result === restricted)
      systemAlert(i18n.t('digitalKey.location_restriction1'), i18n.t('digitalKey.location_restriction2'));
  } catch {
    systemAlert(i18n.t('auth.oops_text'), i18n.t('auth.went_wrong'));
  }
}
