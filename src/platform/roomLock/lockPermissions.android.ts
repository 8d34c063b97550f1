import { type Permission, PermissionsAndroid, Platform } from 'react-native';
import i18n from '../../i18n/i18n';
import type { TextKey } from '../../i18n/textKeys';

const { ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION, BLUETOOTH_CONNECT, BLUETOOTH_SCAN } =
  PermissionsAndroid.PERMISSIONS;
const ANDROID_12 = 31;

const ask = async (permission: Permission, reason: TextKey) => {
  const rationale = {
    title: i18n.t('digital_key'),
    message: i18n.t(reason),
    buttonPositive: i18n.t('ok_text'),
  };
  await PermissionsAndroid.request(permission, rationale);
};

async function askInTurn() {
  if (Number(Platform.Version) < ANDROID_12) return ask(ACCESS_FINE_LOCATION, 'digitalKey.location_reason');
  await ask(BLUETOOTH_SCAN, 'digitalKey.bluetooth_reason');
  await ask(BLUETOOTH_CONNECT, 'digitalKey.bluetooth_reason');
  // Android ignores who asks for the exact place alone, and `request` asks for one thing only.
  await PermissionsAndroid.requestMultiple([ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION]);
}

let questions: Promise<void> | undefined;

/** Whoever asks while the guest is being asked waits for the same answers. The lock's kit tells what was refused. */
export function askForLockPermissions() {
  questions ??= askInTurn().finally(() => {
    questions = undefined;
  });
  return questions;
}
