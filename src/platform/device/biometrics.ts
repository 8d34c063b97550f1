import {
  AuthenticationType,
  authenticateAsync,
  getEnrolledLevelAsync,
  hasHardwareAsync,
  isEnrolledAsync,
  SecurityLevel,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { Platform } from 'react-native';
import type { Biometrics } from './biometrics.types';

export const biometrics: Biometrics = {
  async getBiometryType() {
    if (Platform.OS !== 'ios')
      return (await getEnrolledLevelAsync()) === SecurityLevel.BIOMETRIC_STRONG ? 'Biometrics' : undefined;
    if (!(await hasHardwareAsync()) || !(await isEnrolledAsync())) return undefined;
    const types = await supportedAuthenticationTypesAsync();
    return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
  },
  async confirmMember(promptMessage) {
    // The phone's own code is no proof of who holds it.
    const answer = await authenticateAsync({
      promptMessage,
      disableDeviceFallback: true,
      // A photograph opens the weak kind of face unlock.
      biometricsSecurityLevel: 'strong',
    });
    return answer.success;
  },
};
