/*
 * Draws a tier's art and, when asked for an open tier, a progress bar with the points and names of
 * both ends below it. The member's value is first turned into a percentage and a flag for being
 * inside the tier. The bar then grows to that percentage, with a marker added only when the flag
 * is set.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  ImageBackground,
  type ImageSourcePropType,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { automationId } from '../../utils/automationId';
import { commaFunction } from '../../utils/text/numbers';

type TierEnd = { key: string; name: string; value: number };

interface RewardMembershipCardProps {
  image: ImageSourcePropType;
  /** Spoken: the art shows it. */
  title: string;
  /** The member's points. */
  value: number;
  start: TierEnd;
  end: TierEnd;
  /** The tier isn't open: only its art shows. */
  disable?: boolean;
  showTP?: boolean;
}

/** Where a value stands between the ends of a tier, in percent; below 0 before it. */
function tierProgress(value: number, start: number, end: number) {
  // With a tier from 1000 to 3000, 1500 points give 25, 500 give -25 and 3500 are capped at 100.
  // The end has to lie above the start for the division to work.
  const reached = Math.min(((value - start) / (end - start)) * 100, 100);
  // Fractions are ignored: 3000.4 points still count as within a tier that ends at 3000, but 999.9
  // are not yet in one that starts at 1000.
  const isWithin = Math.trunc(value) >= Math.trunc(start) && Math.trunc(value) <= Math.trunc(end);
  return { reached, isWithin };
}

/**
 * Percent of the track by which the marker is moved left, to sit over the end of the fill. On a
 * track of 250 points that is 1.5, half the marker's width.
 */
const MARKER_SHIFT = 0.6;

/** The card of a tier, with the member's way through it. */
export function RewardMembershipCard({
  image,
  title,
  value,
  start,
  end,
  disable = false,
  showTP = false,
}: RewardMembershipCardProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <ImageBackground
      {...automationId('RewardMembershipCard.View01')}
      source={image}
      alt={title}
      // The art has the tier's name near its edges.
      resizeMode="stretch"
      style={styles.card}
      imageStyle={styles.art}
    >
      {showTP && !disable && (
        <View style={styles.progress}>
          <Track {...tierProgress(value, start.value, end.value)} />
          <View style={styles.ends}>
            {[start, end].map((tier, index) => (
              <View key={index}>
                <Text style={[styles.points, index === 1 && styles.right]}>{commaFunction(tier.value)}</Text>
                <Text style={[styles.name, index === 1 && styles.right]}>{tier.name}</Text>
              </View>
            ))}
          </View>
        </View>
      )}
    </ImageBackground>
  );
}

function Track({ reached, isWithin }: ReturnType<typeof tierProgress>) {
  const styles = useThemeAwareObject(createStyles);
  const [growth] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // Width and left are layout properties, which the native driver can't animate, so it has to be
    // off.
    const grow = Animated.timing(growth, {
      toValue: 1,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver: false,
    });
    grow.start();
    return () => grow.stop();
  }, [growth]);

  // Fill and marker share one growth value and so move together. When the points change after the
  // growth has finished, the bar jumps to the new place, as the effect doesn't run again.
  const upTo = (percent: number) =>
    growth.interpolate({ inputRange: [0, 1], outputRange: ['0%', `${percent}%`] });
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, { width: upTo(Math.max(reached, 0)) }]} />
      {isWithin && <Animated.View style={[styles.marker, { left: upTo(reached - MARKER_SHIFT) }]} />}
    </View>
  );
}

/**
 * The border takes 2 of the track's 10 points, which leaves 8 for the fill. The marker is taller
 * than the track and sticks out above and below, so the track must not clip.
 */
const createStyles = ({ color, fonts }: Theme) =>
  StyleSheet.create({
    card: { width: '100%', height: 166 },
    art: { borderRadius: 10 },
    progress: { alignSelf: 'center', width: '90%', marginTop: 45 },
    track: { height: 10, borderWidth: 1, borderColor: color.lightGrey, borderRadius: 5 },
    fill: { height: 8, borderRadius: 4, backgroundColor: color.white },
    marker: { position: 'absolute', top: -3, width: 3, height: 15, backgroundColor: color.white },
    ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
    points: { ...fonts.smallBold, color: color.white },
    name: { ...fonts.smallRegular, color: color.white },
    right: { textAlign: 'right' },
  });
