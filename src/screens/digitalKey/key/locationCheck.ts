import { Platform } from 'react-native';
import i18n from '../../../i18n/i18n';
import { BluetoothManager } from '../../../platform/roomLock/bluetoothManager';
import { askForLockPermissions } from '../../../platform/roomLock/lockPermissions';
import { systemAlert } from '../../../platform/systemAlert';

const { LOCATION_PERMISSION_NOT_GRANTED, LOCATION_PERMISSION_DENIED_FOREVER, LOCATION_RESTRICTED } =
  BluetoothManager.constants;

/** Locks are found by Bluetooth only where the phone may tell its place. */
export async function performLocationPermissionCheck() {
  try {
    await askForLockPermissions().catch(() => undefined);
    const result = await BluetoothManager.checkBluetoothAndLocationServicesV2();
    // An iPhone is only asking then. The attempt to open a door tells of a refusal.
    const isBeingAsked = Platform.OS === 'ios' && result === LOCATION_PERMISSION_NOT_GRANTED;
    if (isBeingAsked) return;
    if (result === LOCATION_PERMISSION_NOT_GRANTED || result === LOCATION_PERMISSION_DENIED_FOREVER)
      systemAlert(i18n.t('digitalKey.location_permission1'), i18n.t('digitalKey.location_permission2'));
    if (result === LOCATION_RESTRICTED)
      systemAlert(i18n.t('digitalKey.location_restriction1'), i18n.t('digitalKey.location_restriction2'));
  } catch {
    systemAlert(i18n.t('auth.oops_text'), i18n.t('auth.went_wrong'));
  }
}
