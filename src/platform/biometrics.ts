/*
 * Tells which sensor is ready and has the member confirm with it, both through
 * `expo-local-authentication`.
 */
import {
  AuthenticationType,
  authenticateAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { Platform } from 'react-native';
import type { Biometrics } from './biometrics.types';

export const biometrics: Biometrics = {
  async getBiometryType() {
    // A sensor on which nobody is enrolled counts as none.
    if (!(await hasHardwareAsync()) || !(await isEnrolledAsync())) return undefined;
    if (Platform.OS !== 'ios') return 'Biometrics';
    const types = await supportedAuthenticationTypesAsync();
    // Reached on iOS alone, with a sensor enrolled: what isn't face recognition is taken for the
    // fingerprint kind.
    return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
  },
  async confirmMember(promptMessage) {
    // The phone's own code is no proof of who holds it.
    const answer = await authenticateAsync({ promptMessage, disableDeviceFallback: true });
    // A cancelled prompt and a failed one both come out as false.
    return answer.success;
  },
};
