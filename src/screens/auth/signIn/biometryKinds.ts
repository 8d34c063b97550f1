/*
 * Gives each sensor type its feature flag, label key and icon.
 */
import type { BiometryType } from '../../../platform/device/biometrics.types';
import { Images } from '../../../theme/images';

/**
 * 'TouchID' and 'Biometrics' share a flag but not a label. A new BiometryType without an entry
 * fails to compile.
 */
export const BIOMETRY_KINDS = {
  TouchID: { flag: 'touchid', label: 'authScreen.touchIdLogin', icon: Images.redFingerprint },
  FaceID: { flag: 'faceid', label: 'authScreen.faceIdLogin', icon: Images.faceId },
  Biometrics: { flag: 'touchid', label: 'authScreen.fingerPrintLogin', icon: Images.redFingerprint },
} as const satisfies Record<BiometryType, object>;
