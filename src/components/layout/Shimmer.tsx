/*
 * Draws a grey block with a band of light that runs across it over and over. One animated value
 * goes from 0 to 1 in a loop, and the measured width of the block turns it into a distance. The
 * block clips its content, so the light shows just while it passes through.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colorPalette } from '../../theme/styleTables';

interface ShimmerProps {
  /** Milliseconds that the light takes to cross. */
  duration?: number;
  /** Give it the size of what it stands for. */
  style?: StyleProp<ViewStyle>;
}

/** Stands for something that is loading. */
export function Shimmer({ duration = 900, style }: ShimmerProps) {
  // Unknown until the first layout. At 0 both ends of the path are 0, so the light stands still
  // over the block until `onLayout` reports the width.
  const [width, setWidth] = useState(0);
  const progress = useRef(new Animated.Value(0)).current;

  // A new `duration` stops the running loop and starts another; unmounting stops it as well.
  useEffect(() => {
    const crossing = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    crossing.start();
    return () => crossing.stop();
  }, [duration, progress]);

  // The light is as wide as the block and starts fully to its left. For a width of 200 it goes
  // from -200 through 0, where it covers the block, to 200.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, width] });
  return (
    <View
      aria-hidden
      style={[styles.block, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <LinearGradient colors={LIGHT} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.light} />
      </Animated.View>
    </View>
  );
}

/**
 * Transparent at both ends, so the band has no hard edge as it enters and leaves.
 */
const { qrGrey, valmoraTrasparent } = colorPalette;
const LIGHT = [valmoraTrasparent, colorPalette.valmoraWhite, valmoraTrasparent] as const;

const styles = StyleSheet.create({
  block: { overflow: 'hidden', backgroundColor: qrGrey },
  light: { flex: 1 },
});
