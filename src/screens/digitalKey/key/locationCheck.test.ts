/*
 * Runs the location check once per row, with a given system and a given answer from the Bluetooth
 * module, and compares the title of the first alert with the expected one.
 */
import { Platform } from 'react-native';
import { systemAlert } from '../../../platform/systemAlert';
import { performLocationPermissionCheck } from './locationCheck';

/**
 * Jest lifts the mock factory above this line and lets it use outer variables whose names start
 * with "mock". It is read only when the check runs, after the test has set it.
 */
let mockAnswer: string;
jest.mock('../../../platform/roomLock/modules', () => ({
  bluetoothModule: {
    LOCATION_PERMISSION_NOT_GRANTED: 'missing',
    LOCATION_PERMISSION_DENIED_FOREVER: 'denied',
    LOCATION_RESTRICTED: 'restricted',
    checkBluetoothAndLocationServicesV2: async () => mockAnswer,
  },
}));
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

// An undefined title means that no alert may appear: 'missing' is silent on iOS but not on
// Android, and 'fine' matches none of the constants.
it.each([
  ['android', 'missing', 'Location Permission'],
  ['ios', 'missing', undefined],
  ['ios', 'denied', 'Location Permission'],
  ['ios', 'restricted', 'Location Restriction'],
  ['android', 'fine', undefined],
] as const)('on %s, when the permission is %s, says: %s', async (system, answer, title) => {
  // Calls add up from row to row, and without this calls[0] would still be the first row's alert.
  jest.mocked(systemAlert).mockClear();
  jest.replaceProperty(Platform, 'OS', system);
  mockAnswer = answer;
  await performLocationPermissionCheck();
  expect(jest.mocked(systemAlert).mock.calls[0]?.[0]).toBe(title);
});
