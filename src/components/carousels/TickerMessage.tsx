import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { useReducedMotion } from './useReducedMotion';

interface TickerMessageProps {
  text: string;
  /** Runs once each time it turns from null to a number, or to another number. */
  run: number | null;
  /** Width of the line in which the text is seen. */
  room: number;
  style: StyleProp<TextStyle>;
}

const MS_PER_CHARACTER = 120;
/** The part of a pass in which the beginning of a text stands still. */
const STANDS = 0.15;
const afterAPause = (part: number) => Math.max(0, part - STANDS) / (1 - STANDS);

/** Shows one part of a text after the other, without a movement. */
const inSteps = (count: number) => (part: number) => Math.floor(part * count) / count;

export const passDuration = (text: string) => text.length * MS_PER_CHARACTER;

/** One line that runs out of the bar to the left, slowly enough to be read. It stands still when it is seen whole. */
export function TickerMessage({ text, run, room, style }: TickerMessageProps) {
  const [width, setWidth] = useState(0);
  const progress = useRef(new Animated.Value(0)).current;
  const isReduced = useReducedMotion();
  const isCut = width > room;

  useEffect(() => {
    progress.setValue(0);
    if (run === null || !isCut) return;
    const pass = Animated.timing(progress, {
      toValue: 1,
      duration: passDuration(text),
      easing: isReduced ? inSteps(Math.ceil(width / room)) : afterAPause,
      useNativeDriver: Platform.OS !== 'web',
    });
    pass.start();
    return () => pass.stop();
  }, [progress, run, text, isCut, isReduced, width, room]);

  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [0, -width] });
  return (
    <Animated.View style={[styles.line, { transform: [{ translateX }] }]}>
      <Text
        allowFontScaling={false}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={style}
      >
        {text}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Wide enough for any text: a text that finds no room would wrap.
  line: { flexDirection: 'row', width: 10_000 },
});
