import { type ReactNode, useRef, useState } from 'react';
import { Animated, PanResponder, Platform, StyleSheet, View } from 'react-native';

interface SwipeRowProps {
  /** Uncovered by a swipe to the right; `close` puts the row back. */
  left: (close: () => void) => ReactNode;
  /** Uncovered by a swipe to the left. */
  right: (close: () => void) => ReactNode;
  children: ReactNode;
}

export const ACTION_WIDTH = 80;
/** A finger that has moved less than this still presses the row. */
const PRESS_SLACK = 6;

const clamp = (x: number) => Math.max(-ACTION_WIDTH, Math.min(ACTION_WIDTH, x));

/** A row that a swipe moves aside, with a button under each end. */
export function SwipeRow({ left, right, children }: SwipeRowProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const rest = useRef(0);

  const moveTo = (toValue: number) => {
    rest.current = toValue;
    Animated.spring(offset, { toValue, bounciness: 0, useNativeDriver: Platform.OS !== 'web' }).start();
  };
  const close = () => moveTo(0);

  const [responder] = useState(() =>
    PanResponder.create({
      // Captured, since the row's own press would keep the gesture.
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
        Math.abs(dx) > PRESS_SLACK && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: (_, { dx }) => offset.setValue(clamp(rest.current + dx)),
      onPanResponderRelease: (_, { dx }) =>
        moveTo(Math.round(clamp(rest.current + dx) / ACTION_WIDTH) * ACTION_WIDTH),
      onPanResponderTerminate: () => moveTo(rest.current),
    }),
  );

  return (
    <View {...responder.panHandlers}>
      {/* The keyboard reaches the buttons too; the row then makes way. */}
      <View style={[styles.action, styles.left]} onFocus={() => moveTo(ACTION_WIDTH)}>
        {left(close)}
      </View>
      <View style={[styles.action, styles.right]} onFocus={() => moveTo(-ACTION_WIDTH)}>
        {right(close)}
      </View>
      <Animated.View style={{ transform: [{ translateX: offset }] }}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  action: { position: 'absolute', top: 0, bottom: 0, width: ACTION_WIDTH },
  left: { left: 0 },
  right: { right: 0 },
});
