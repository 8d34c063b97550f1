/*
 * Shows a sign-in button for the phone's sensor and reports a confirmed member to its parent. The
 * sensor type picks an entry in BIOMETRY_KINDS, and that entry's flag is looked up in the store to
 * learn whether the button is offered. A press runs the device's confirmation; the sign-in itself
 * is left to onAuthenticated.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { biometrics } from '../../../platform/device/biometrics';
import type { BiometryType } from '../../../platform/device/biometrics.types';
import type { FeatureFlagNode } from '../../../store/apiStatus';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { isTrue } from '../../../utils/isTrue';
import { BIOMETRY_KINDS } from './biometryKinds';

interface BiometricAuthComponentProps {
  biometryType?: BiometryType;
  onAuthenticated: () => void;
}

/** Signs in by the phone's sensor, where the operator offers that. */
export function BiometricAuthComponent({ biometryType, onAuthenticated }: BiometricAuthComponentProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Stays undefined while the sensor type is unknown, which hides the button below.
  const kind = biometryType && BIOMETRY_KINDS[biometryType];
  // A missing status, section or flag node counts as not offered. For 'FaceID' the node read is
  // alllogin.faceid.
  const isOffered = useAppSelector(({ home }) => {
    const node = kind && home.apiStatus?.alllogin?.[kind.flag];
    return isTrue((node as FeatureFlagNode | undefined)?.active);
  });
  // Placed after the hooks, which React needs in the same order on each render.
  if (!kind || !isOffered) return null;

  const label = t(kind.label);
  async function confirm() {
    const message = t('authScreen.confirmBiometrics', { biometryType: label });
    // A rejected confirmation is turned into false, so nothing happens then and the member can
    // press again.
    if (await biometrics.confirmMember(message).catch(() => false)) onAuthenticated();
  }

  return (
    <TouchableOpacity accessibilityRole="button" onPress={confirm} style={styles.row}>
      <Image source={kind.icon} resizeMode="contain" style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
    </TouchableOpacity>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      alignSelf: 'center',
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.single,
      minHeight: 44,
      paddingHorizontal: spacing.double,
      borderRadius: 22,
      backgroundColor: color.white,
    },
    icon: { width: 28, height: 28 },
    label: fonts.mediumRegularPrimary,
  });
