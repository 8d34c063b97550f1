import { AppState } from 'react-native';
import i18n from '../../../i18n/i18n';
import { BluetoothManager } from '../../../platform/roomLock/bluetoothManager';
import { askForLockPermissions } from '../../../platform/roomLock/lockPermissions';
import { systemAlert } from '../../../platform/systemAlert';
import { pause } from '../../../utils/waiting/pause';

const { LOCATION_PERMISSION_NOT_GRANTED, LOCATION_PERMISSION_DENIED_FOREVER, LOCATION_RESTRICTED } =
  BluetoothManager.constants;
/** Phones take a moment to open a question of their own, or the next one. */
const QUESTION_DELAY = 500;

const isPermissionMissing = (result: string | number) =>
  result === LOCATION_PERMISSION_NOT_GRANTED || result === LOCATION_PERMISSION_DENIED_FOREVER;

const isInFront = () => AppState.currentState === 'active';

const untilInFront = () =>
  new Promise<void>((resolve) => {
    const subscription = AppState.addEventListener('change', () => {
      if (!isInFront()) return;
      subscription.remove();
      resolve();
    });
  });

/**
 * Whether the phone asks something now, told once the guest has answered. Its questions stand before the app, and
 * Android stops the app's timers meanwhile: when the pause ends, the question may have come and gone.
 */
async function isGuestAsked() {
  let isAsked = !isInFront();
  const subscription = AppState.addEventListener('change', () => {
    isAsked ||= !isInFront();
  });
  await pause(QUESTION_DELAY);
  subscription.remove();
  if (!isInFront()) await untilInFront();
  return isAsked;
}

/** What stands in the way once the guest has answered what the phone asks. */
async function findObstacle() {
  while (true) {
    const result = await BluetoothManager.checkBluetoothAndLocationServicesV2();
    if (!isPermissionMissing(result) || !(await isGuestAsked())) return result;
  }
}

/** Locks are found by Bluetooth only where the phone may tell its place. */
export async function performLocationPermissionCheck() {
  try {
    // Up to Android 11 the app itself gives the reason first; the lock's kit would ask beside it.
    await askForLockPermissions().catch(() => undefined);
    const result = await findObstacle();
    if (isPermissionMissing(result))
      systemAlert(i18n.t('digitalKey.location_permission1'), i18n.t('digitalKey.location_permission2'));
    if (result === LOCATION_RESTRICTED)
      systemAlert(i18n.t('digitalKey.location_restriction1'), i18n.t('digitalKey.location_restriction2'));
  } catch {
    systemAlert(i18n.t('auth.oops_text'), i18n.t('auth.went_wrong'));
  }
}
