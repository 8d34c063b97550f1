/*
 * Runs the Android questions with both request calls replaced by recorders, and compares their
 * order on either side of level 31, where the Bluetooth permissions begin.
 */
import { Platform } from 'react-native';
import { askForLockPermissions } from './lockPermissions.android';

const { PermissionsAndroid } = jest.requireActual<typeof import('react-native')>('react-native');

it.each([
  [30, ['ACCESS_FINE_LOCATION']],
  [31, ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT', 'ACCESS_FINE_LOCATION and ACCESS_COARSE_LOCATION']],
])('asks on Android of level %i for %j', async (level, names) => {
  const asked: string[] = [];
  // Keeps the last part of each name and joins what one call asks together:
  // 'android.permission.BLUETOOTH_SCAN' is noted as 'BLUETOOTH_SCAN'.
  const note = (...permissions: string[]) =>
    void asked.push(permissions.map((name) => name.split('.').at(-1)).join(' and '));
  jest.spyOn(PermissionsAndroid, 'request').mockImplementation(async (name) => {
    note(name);
    return 'granted';
  });
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockImplementation(async (names) => {
    note(...names);
    return {} as never;
  });
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(level);
  await askForLockPermissions();
  expect(asked).toEqual(names);
});
