/*
 * Lets a guest set a lowest and a highest value by dragging two thumbs, or by the increment and
 * decrement actions of a screen reader. The range belongs to the caller: a thumb turns a movement
 * into a wanted value, move rounds and limits it, and onChange hands out a new pair that must come
 * back as range to be seen. Places and drags depend on the line's width, which is known only after
 * the first layout.
 */
import { useRef, useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

type Range = [lowest: number, highest: number];

interface RangeSliderProps {
  min: number;
  /**
   * Must be greater than min, because the distance between them is a divisor.
   */
  max: number;
  range: Range;
  onChange: (range: Range) => void;
  /** What each thumb sets, for those who can't see it. */
  spokenLabels: [string, string];
}

/**
 * The thumb's touch area in points, far larger than the dot of 20 that is seen in it.
 */
const THUMB = 44;

/** Two thumbs on a line, which may meet but not pass each other. */
export function RangeSlider({ min, max, range, onChange, spokenLabels }: RangeSliderProps) {
  const styles = useThemeAwareObject(createStyles);
  const [width, setWidth] = useState(0);
  // With limits of 0 and 1000 on a line of 200 points, a value of 250 lies at 50.
  const toPlace = (value: number) => ((value - min) / (max - min)) * width;

  const move = (end: 0 | 1, wanted: number) => {
    const [low, high] = range;
    const value = Math.round(wanted);
    // Each end is held between its own limit and the other thumb: with a range of 200 to 600,
    // dragging the lower thumb to 700 gives 600 to 600.
    onChange(
      end === 0 ? [Math.min(Math.max(value, min), high), high] : [low, Math.max(Math.min(value, max), low)],
    );
  };

  return (
    <View style={styles.slider}>
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.line}>
        <View style={[styles.chosen, { left: toPlace(range[0]), right: width - toPlace(range[1]) }]} />
        {([0, 1] as const).map((end) => (
          <Thumb
            key={end}
            value={range[end]}
            min={min}
            max={max}
            left={toPlace(range[end])}
            // Where they lie over each other, the one with more way to go is on top.
            isOnTop={end === 0 && range[0] > (min + max) / 2}
            valuePerPoint={width > 0 ? (max - min) / width : 0}
            spokenLabel={spokenLabels[end]}
            onMove={(value) => move(end, value)}
          />
        ))}
      </View>
    </View>
  );
}

interface ThumbProps {
  value: number;
  min: number;
  max: number;
  left: number;
  /**
   * When both thumbs lie at the highest value, only the lower one can still move, so it has to be
   * the one that gets the touch.
   */
  isOnTop: boolean;
  /**
   * Zero until the line is measured, so a drag before that changes nothing.
   */
  valuePerPoint: number;
  spokenLabel: string;
  onMove: (value: number) => void;
}

function Thumb(props: ThumbProps) {
  const { value, min, max, left, isOnTop, spokenLabel, onMove } = props;
  const styles = useThemeAwareObject(createStyles);
  const latest = useRef(props);
  // The responder below is kept from the first drawing, so it has to read the current props
  // through this ref; its own closure would go on using the first range.
  latest.current = props;
  const valueAtStart = useRef(value);

  const responder = useRef(
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: () => {
        valueAtStart.current = latest.current.value;
      },
      // dx counts from the start of the drag, so it is added to the value at that time, not to the
      // current one. From 200, with 5 per point, a drag of 30 points asks for 350.
      onPanResponderMove: (_, { dx }) =>
        latest.current.onMove(valueAtStart.current + dx * latest.current.valuePerPoint),
      // Keeps the drag when another responder, such as a scrolling parent, asks to take it over.
      onPanResponderTerminationRequest: () => false,
    }),
  ).current;

  // A twentieth of the whole span for each spoken action: 50 for limits of 0 and 1000.
  const bigStep = (max - min) / 20;
  return (
    <View
      {...responder.panHandlers}
      accessible
      role="slider"
      aria-label={spokenLabel}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={value}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) =>
        onMove(value + (nativeEvent.actionName === 'increment' ? bigStep : -bigStep))
      }
      style={[styles.thumb, { left: left - THUMB / 2, zIndex: isOnTop ? 1 : 0 }]}
    >
      <View style={styles.dot} />
    </View>
  );
}

/**
 * The thumb's top of (4 - 44) / 2 = -20 centres it on the line, which is 4 points high.
 */
const createStyles = ({ color }: Theme) =>
  StyleSheet.create({
    slider: { justifyContent: 'center', height: THUMB, paddingHorizontal: 10 },
    line: { height: 4, borderRadius: 2, backgroundColor: color.lightGrey },
    chosen: { position: 'absolute', top: 0, bottom: 0, backgroundColor: color.primary },
    thumb: {
      position: 'absolute',
      top: (4 - THUMB) / 2,
      alignItems: 'center',
      justifyContent: 'center',
      width: THUMB,
      height: THUMB,
    },
    dot: { width: 20, height: 20, borderRadius: 10, backgroundColor: color.primary },
  });
