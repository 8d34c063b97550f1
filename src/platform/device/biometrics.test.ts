/*
 * Checks the Android side with a mocked sensor module: the enrolled level decides whether a sensor
 * is offered, and the prompt demands the strong level.
 */
import * as sensor from 'expo-local-authentication';
import { Platform } from 'react-native';
import { biometrics } from './biometrics';

// The actual module is spread in first, so that enums such as `SecurityLevel` keep their real
// values for the comparison.
jest.mock('expo-local-authentication', () => ({
  ...jest.requireActual('expo-local-authentication'),
  // Sensor and enrolment are both reported as present, so the undefined of the weak row can come
  // from the level alone.
  hasHardwareAsync: async () => true,
  isEnrolledAsync: async () => true,
  getEnrolledLevelAsync: jest.fn(),
  authenticateAsync: jest.fn(async () => ({ success: true })),
}));

const { BIOMETRIC_STRONG, BIOMETRIC_WEAK } = sensor.SecurityLevel;

it.each([
  [BIOMETRIC_STRONG, 'Biometrics'],
  [BIOMETRIC_WEAK, undefined],
])('on Android offers a sensor of the level %s as %s, and asks for the strong one', async (level, type) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.mocked(sensor.getEnrolledLevelAsync).mockResolvedValue(level);
  expect(await biometrics.getBiometryType()).toBe(type);

  // Runs for the weak row too: the demand for the strong level doesn't depend on what was offered
  // before.
  await biometrics.confirmMember('Is it you?');
  expect(sensor.authenticateAsync).toHaveBeenCalledWith(
    expect.objectContaining({ biometricsSecurityLevel: 'strong', disableDeviceFallback: true }),
  );
});
