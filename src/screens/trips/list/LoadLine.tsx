/*
 * Shows one line above the list: a blinking picture and text while trips are loading, and the time
 * of the last complete load afterwards. The blinking lives in a component of its own, so its
 * animation starts when that is mounted and stops when the load completes and it is taken away.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Image, Platform, StyleSheet, Text, View } from 'react-native';
import { tripsCompletedAt } from '../../../services/myTrips';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { readEngineDate } from '../../../utils/dates/bookingDates';
import { resortClock } from '../../../utils/dates/resortDay';

/**
 * For one direction; fading out and in again takes 600 ms.
 */
const BLINK_MS = 300;

/** How far the load has come, or when the list was last complete. */
export function LoadLine({ isComplete }: { isComplete: boolean }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);

  // Stands below the hooks, which React needs to be called in the same order on each render.
  if (!isComplete)
    return (
      <Blinking>
        <Image source={Images.animated.myTripsLoader} style={styles.picture} />
        <Text style={styles.text}>{t('myTrips.loading')}</Text>
      </Blinking>
    );
  // Read while rendering, so the shown time changes with the next render, not by itself.
  const time = readEngineDate(resortClock(tripsCompletedAt()))?.format('DD MMM YYYY  HH:mm:ss');
  return (
    <View style={styles.line}>
      <Image source={Images.myTrips_complete_loader} style={styles.picture} />
      <Text style={styles.text}>{`${t('myTrips.last_updated')} ${time} `}</Text>
    </View>
  );
}

function Blinking({ children }: { children: React.ReactNode }) {
  const styles = useThemeAwareObject(createStyles);
  // Held in state so that it is made once; a fresh value on a later render would no longer be the
  // one the loop drives.
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    // The web has no native animation driver, so there the fade runs in JavaScript.
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: BLINK_MS, useNativeDriver: Platform.OS !== 'web' });
    // The sequence starts and ends at full opacity, so the loop repeats without a jump.
    const blink = Animated.loop(Animated.sequence([fadeTo(0), fadeTo(1)]));
    blink.start();
    // An endless loop has to be stopped by hand when the line goes away.
    return () => blink.stop();
  }, [opacity]);

  return <Animated.View style={[styles.line, { opacity }]}>{children}</Animated.View>;
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    line: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.single,
      minHeight: 32,
      paddingHorizontal: spacing.double,
    },
    picture: { width: 32, height: 32 },
    text: { ...fonts.smallRegular, flexShrink: 1, color: color.quietText },
  });
