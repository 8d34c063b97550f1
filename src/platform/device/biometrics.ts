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
import i18n from '../../i18n/i18n';
import { systemAlert } from '../systemAlert';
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
      cancelLabel: i18n.t('cancel_button_text'),
      // iOS would offer another way, which there is not.
      fallbackLabel: '',
      disableDeviceFallback: true,
      // A photograph opens the weak kind of face unlock.
      biometricsSecurityLevel: 'strong',
    });
    // After too many attempts the phone asks nothing any more, and says so to the app alone.
    if (!answer.success && answer.error === 'lockout') systemAlert('', i18n.t('authScreen.lockedBiometrics'));
    return answer.success;
  },
};
