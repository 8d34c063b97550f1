import { systemAlert } from '../systemAlert';
import type { Biometrics } from './biometrics.types';

/** Browsers give pages no sensor: whoever tries the app answers for it. */
export const biometrics: Biometrics = {
  getBiometryType: async () => 'Biometrics',
  confirmMember: (message) =>
    new Promise((resolve) =>
      systemAlert('Simulated fingerprint sensor', message, [
        { text: 'Decline', style: 'cancel', onPress: () => resolve(false) },
        { text: 'Confirm', onPress: () => resolve(true) },
      ]),
    ),
};
