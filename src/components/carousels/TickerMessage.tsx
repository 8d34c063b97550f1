import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Platform, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

interface TickerMessageProps {
  text: string;
  /** Runs once each time it turns from null to a number, or to another number. */
  run: number | null;
  /** Width of the line in which the text is seen. */
  room: number;
  style: StyleProp<TextStyle>;
}

const MS_PER_CHARACTER = 120;
const FULL_LENGTH = 60;
/** The part of a pass in which a text stands still: one that is seen whole needs no running to be read. */
const STANDS = { whole: 0.75, cut: 0.15 };

export const passDuration = (text: string) => text.length * MS_PER_CHARACTER;

/** The blank that follows a short text, so that every text fills the line. */
const blankAfter = (text: string) => ' '.repeat(Math.max(2 * (FULL_LENGTH - text.length) - 1, 0));

/** One line that runs out of the bar to the left, slowly enough to be read. */
export function TickerMessage({ text, run, room, style }: TickerMessageProps) {
  const [width, setWidth] = useState(0);
  const progress = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    progress.setValue(0);
    if (run === null) return;
    const pass = Animated.timing(progress, {
      toValue: 1,
      duration: passDuration(text),
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    pass.start();
    return () => pass.stop();
  }, [progress, run, text]);

  const stands = width <= room ? STANDS.whole : STANDS.cut;
  const translateX = progress.interpolate({ inputRange: [0, stands, 1], outputRange: [0, 0, -width] });
  return (
    <Animated.View style={[styles.line, { transform: [{ translateX }] }]}>
      <Text
        allowFontScaling={false}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={style}
      >
        {text}
      </Text>
      <Text allowFontScaling={false} style={style}>
        {blankAfter(text)}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // Wide enough for any text: a text that finds no room would wrap.
  line: { flexDirection: 'row', width: 10_000 },
});
