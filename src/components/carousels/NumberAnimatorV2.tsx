/*
 * Rolls a column of texts upwards behind a box one row high, from the first value to the last. A
 * single progress value from 0 to 1 drives the movement; rendering turns it into pixels from the
 * number of values and the tallest row measured. A roll starts on mount if wanted, and again
 * whenever the owner calls `startAnimation` through the ref. Layout reports only correct the sizes
 * and never start a roll.
 */
import { memo, type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { automationId } from '../../utils/automationId';
import { AnimationTimings } from './animationTimings';

export interface NumberAnimatorHandle {
  /** Jumps to the first value and rolls to the last. */
  startAnimation: () => void;
}

interface NumberAnimatorV2Props {
  ref?: Ref<NumberAnimatorHandle>;
  /** Rolled through from first to last. New values wait for `startAnimation`. */
  values?: string[];
  /**
   * Read at mount alone; changing it later neither starts nor prevents a roll.
   */
  canPerformInitialAnimation?: boolean;
  /**
   * Wait in milliseconds before each roll, not just the first. A new value applies from the next
   * roll on.
   */
  delay?: number;
  /** Added to each row's share of the way. */
  variableHeight?: number;
  textStyle?: StyleProp<TextStyle>;
  /** Follows each value and rolls with it. */
  suffix?: string;
  /** Follows the column and stays still. */
  suffix1?: string;
  suffixStyle?: StyleProp<TextStyle>;
  /** Its height is that of the box until a row has been measured. */
  textContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

const NO_VALUES: string[] = [];
const idOf = (element: string) => automationId(`NumberAnimator.index.${element}`);

/** Texts that roll by like those of a counter. */
export const NumberAnimatorV2 = memo(function NumberAnimatorV2(props: NumberAnimatorV2Props) {
  const {
    ref,
    values = NO_VALUES,
    canPerformInitialAnimation = true,
    delay = AnimationTimings.HEADER_VALMORA_POINTS_DELAY,
    variableHeight = 0,
    textContainerStyle,
  } = props;
  // Is 0 until the first row has been laid out.
  const [rowHeight, setRowHeight] = useState(0);
  // Holds a share of the way instead of pixels, so a row measured in the middle of a roll changes
  // the distance without a restart.
  const progress = useRef(new Animated.Value(0)).current;

  // Setting the value stops a roll in progress, so a second call begins again at the first value.
  const startAnimation = useCallback(() => {
    progress.setValue(0);
    Animated.timing(progress, {
      toValue: 1,
      delay,
      duration: AnimationTimings.HEADER_VALMORA_POINTS_DURATION,
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [delay, progress]);
  useImperativeHandle(ref, () => ({ startAnimation }), [startAnimation]);

  // Cleared after the first effect. Without it a changed `delay`, which makes a new
  // `startAnimation`, would set off another roll.
  const isFirstRollWanted = useRef(canPerformInitialAnimation);
  useEffect(() => {
    if (isFirstRollWanted.current) startAnimation();
    isFirstRollWanted.current = false;
  }, [startAnimation]);
  // Ends a roll, or its delay, that is still going when the component is removed.
  useEffect(() => () => progress.stopAnimation(), [progress]);

  const keepTallest = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    // Works from the previous state because several rows can report before the next render. The
    // height can grow but never shrink.
    setRowHeight((tallest) => Math.max(tallest, height));
  };

  // Five values in rows of 24 need four steps, 96 in all; a `variableHeight` of 2 makes that 104.
  // With one value or none the distance is 0 and nothing moves.
  const distance = Math.max(values.length - 1, 0) * (rowHeight + variableHeight);
  // The sign is negative because the column moves up to bring later rows into the box.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [0, -distance] });
  // Uses `||` so that an unmeasured 0 falls through to the height in the style, and then to 22.
  const height = rowHeight || StyleSheet.flatten(textContainerStyle)?.height || 22;

  return (
    <View {...idOf('View01')} style={[styles.box, { height }, props.style]}>
      <Animated.View {...idOf('Animated.View01')} style={{ transform: [{ translateY }] }}>
        {values.map((value, index) => (
          <View
            key={index}
            {...idOf('View02')}
            style={[styles.row, textContainerStyle]}
            onLayout={keepTallest}
          >
            <Text {...idOf('Text01')} allowFontScaling={false} style={props.textStyle}>
              {value}
            </Text>
            {!!props.suffix && (
              <Text {...idOf('Text02')} allowFontScaling={false} style={props.suffixStyle}>
                {props.suffix}
              </Text>
            )}
          </View>
        ))}
      </Animated.View>
      {!!props.suffix1 && (
        <Text {...idOf('Text03')} allowFontScaling={false} style={props.suffixStyle}>
          {props.suffix1}
        </Text>
      )}
    </View>
  );
});

/**
 * The hidden overflow is what cuts the column down to the one row in view.
 */
const styles = StyleSheet.create({
  box: { flexDirection: 'row', justifyContent: 'center', overflow: 'hidden' },
  row: { flexDirection: 'row', justifyContent: 'flex-end' },
});
