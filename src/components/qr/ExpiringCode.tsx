/*
 * Shows a QR code with a status line above it and, after expiry, a cover that can be pressed to
 * renew it. It runs no timer: the caller supplies both the remaining time and the expired flag,
 * and has to pass a new value and clear the flag after onRenew. StatusLine and the cover read the
 * same flag, so they change together.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useAwakeScreen } from '../../platform/device/useAwakeScreen';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { LargeCode, type LargeCodeProps } from './LargeCode';

interface ExpiringCodeProps extends LargeCodeProps {
  /** "01:58"; the line stays empty without it. */
  timeLeft: string;
  /**
   * Decides alone between the two looks; a timeLeft that is still filled is ignored once this is
   * true.
   */
  isExpired: boolean;
  onRenew: () => void;
}

/** A QR code under the time that it has left. Once that is over, a press on it asks for a new one. */
export function ExpiringCode({ value, label, timeLeft, isExpired, onRenew }: ExpiringCodeProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The argument turns false on expiry, so the screen is asked to stay awake only for a code that
  // can still be used.
  useAwakeScreen(!isExpired);
  // The code stays mounted beneath the cover, which keeps the layout from jumping. The button
  // exists only after expiry, so earlier presses do nothing.
  return (
    <>
      <StatusLine timeLeft={timeLeft} isExpired={isExpired} />
      <View>
        <LargeCode value={value} label={label} />
        {isExpired && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={t('refresh_text')}
            onPress={onRenew}
            style={styles.renewal}
          >
            <View style={styles.cover} />
            <Image source={Images.refreshSolidBg} style={styles.largeRefresh} />
          </TouchableOpacity>
        )}
      </View>
    </>
  );
}

/**
 * With no time and no expiry the row is empty but keeps its minimum height of 24, so the code
 * below doesn't move when the first time arrives.
 */
function StatusLine({ timeLeft, isExpired }: { timeLeft: string; isExpired: boolean }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.statusLine}>
      {isExpired ? (
        <>
          <Text allowFontScaling={false} style={styles.status}>
            {t('qr.expired_part1')}
          </Text>
          <Image source={Images.refreshSolidBg} style={styles.smallRefresh} />
          <Text allowFontScaling={false} style={styles.status}>
            {t('qr.expired_part2')}
          </Text>
        </>
      ) : (
        !!timeLeft && (
          <Text allowFontScaling={false} style={styles.status}>
            {t('qr.expires_in_part1')}
            <Text style={styles.timeLeft}>{` ${timeLeft} `}</Text>
            {t('qr.expires_in_part2')}
          </Text>
        )
      )}
    </View>
  );
}

const createStyles = ({ color, fonts }: Theme) =>
  StyleSheet.create({
    statusLine: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      flexWrap: 'wrap',
      minHeight: 24,
    },
    status: fonts.mediumRegular,
    timeLeft: { ...fonts.mediumBold, color: color.primary },
    smallRefresh: { width: 14, height: 14 },
    renewal: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    cover: { ...StyleSheet.absoluteFill, backgroundColor: color.white, opacity: 0.9 },
    largeRefresh: { width: 120, height: 120 },
  });
