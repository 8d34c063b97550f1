import { type ReactNode, useRef, useState } from 'react';
import {
  Animated,
  PanResponder,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

/** Screen readers can't swipe, and pass by the buttons of a row at rest: the row has their actions too. */
type SpokenActions = Required<Pick<PressableProps, 'accessibilityActions' | 'onAccessibilityAction'>>;

interface SwipeRowProps extends SpokenActions {
  /** Uncovered by a swipe to the right; `close` puts the row back. */
  left: (close: () => void) => ReactNode;
  /** Uncovered by a swipe to the left. */
  right: (close: () => void) => ReactNode;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const ACTION_WIDTH = 80;
/** A finger that has moved less than this still presses the row. */
const PRESS_SLACK = 6;

const clamp = (x: number) => Math.max(-ACTION_WIDTH, Math.min(ACTION_WIDTH, x));

/** A row that a swipe moves aside, with a button under each end. */
export function SwipeRow({ left, right, onPress, style, children, ...spokenActions }: SwipeRowProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const rest = useRef(0);
  const wasMoved = useRef(false);

  const moveTo = (toValue: number) => {
    rest.current = toValue;
    Animated.spring(offset, { toValue, bounciness: 0, useNativeDriver: Platform.OS !== 'web' }).start();
  };
  const close = () => moveTo(0);

  const [responder] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponderCapture: () => {
        wasMoved.current = false;
        return false;
      },
      // Captured, since the row's own press would keep the gesture.
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        Math.abs(dx) > PRESS_SLACK && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        wasMoved.current = true;
      },
      onPanResponderMove: (_, { dx }) => offset.setValue(clamp(rest.current + dx)),
      onPanResponderRelease: (_, { dx }) =>
        moveTo(Math.round(clamp(rest.current + dx) / ACTION_WIDTH) * ACTION_WIDTH),
      onPanResponderTerminate: () => moveTo(rest.current),
    }),
  );

  // Their corners would show behind those of the row.
  const uncovered = offset.interpolate({
    inputRange: [-1, 0, 1],
    outputRange: [1, 0, 1],
    extrapolate: 'clamp',
  });
  return (
    <View {...responder.panHandlers}>
      {/* The keyboard reaches the buttons too; the row then makes way. */}
      <Animated.View
        style={[styles.action, styles.left, { opacity: uncovered }]}
        onFocus={() => moveTo(ACTION_WIDTH)}
      >
        {left(close)}
      </Animated.View>
      <Animated.View
        style={[styles.action, styles.right, { opacity: uncovered }]}
        onFocus={() => moveTo(-ACTION_WIDTH)}
      >
        {right(close)}
      </Animated.View>
      <Animated.View style={{ transform: [{ translateX: offset }] }}>
        {/* Browsers report a click at the end of a drag too. */}
        <Pressable
          {...spokenActions}
          role="button"
          onPress={() => !wasMoved.current && onPress()}
          style={style}
        >
          {children}
        </Pressable>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  action: { position: 'absolute', top: 0, bottom: 0, width: ACTION_WIDTH },
  left: { left: 0 },
  right: { right: 0 },
});
