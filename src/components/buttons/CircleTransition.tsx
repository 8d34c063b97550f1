/*
 * Draws a coloured circle centred in its parent and lets the parent start its growth through a
 * ref. The press-fill hook owns the scale; this component supplies the range, the place and what
 * happens at the end.
 */
import { type Ref, useImperativeHandle } from 'react';
import { Animated, Easing } from 'react-native';
import { elementId } from '../../utils/automationId';
import { type Done, fillStyle, type TransitionProps, useFillScale } from './pressFill';

export interface CircleTransitionHandle {
  animate: (done?: Done) => void;
}

interface CircleTransitionProps extends TransitionProps {
  ref?: Ref<CircleTransitionHandle>;
}

/** A circle that grows once from the middle of its parent. */
export function CircleTransition({
  size = 0,
  width = 0,
  height = 0,
  duration = 1000,
  easing = Easing.linear,
  color = '#ccc',
  ref,
}: CircleTransitionProps) {
  const { scale, run, hide } = useFillScale(duration, easing);

  // There is no dependency list, so the handle is renewed on each render and uses the current
  // `run` and `hide`.
  useImperativeHandle(ref, () => ({
    animate: (done) =>
      run(0.01, 1.5, () => {
        // The caller is told first, then the circle is hidden.
        done?.();
        hide();
      }),
  }));

  // Half the parent less half the circle centres it: 200 by 44 with size 210 gives left -5 and top
  // -83. It ignores pointers, so presses reach the button.
  return (
    <Animated.View
      {...elementId('CircleTransition.Animated.View01')}
      style={[
        {
          position: 'absolute',
          top: height / 2 - size / 2,
          left: width / 2 - size / 2,
          width: size,
          height: size,
          borderRadius: size / 2,
          backgroundColor: color,
          pointerEvents: 'none',
        },
        fillStyle(scale),
      ]}
    />
  );
}
