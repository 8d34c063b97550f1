import { Platform } from 'react-native';
import { askForLockPermissions } from './lockPermissions.android';

const { PermissionsAndroid } = jest.requireActual<typeof import('react-native')>('react-native');

it.each([
  [30, ['ACCESS_FINE_LOCATION']],
  [31, ['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT', 'ACCESS_FINE_LOCATION']],
])('asks on Android of level %i for %j', async (level, names) => {
  const request = jest.spyOn(PermissionsAndroid, 'request').mockReset().mockResolvedValue('granted');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(level);
  await askForLockPermissions();
  expect(request.mock.calls.map(([name]) => name.split('.').at(-1))).toEqual(names);
});
