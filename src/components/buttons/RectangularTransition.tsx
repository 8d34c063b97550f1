/*
 * Draws an absolutely placed layer that takes no touches and stays invisible until its owner runs
 * it through the ref. The three handle methods share one scale from `useFillScale`, so starting
 * one of them cuts short whatever was still running.
 */
import { type Ref, useImperativeHandle } from 'react';
import { Animated, Easing } from 'react-native';
import { elementId } from '../../utils/automationId';
import { type Done, fillStyle, type TransitionProps, useFillScale } from './pressFill';

export interface RectangularTransitionHandle {
  animateFillIn: (done?: Done) => void;
  animateFillOut: (done?: Done) => void;
  animate: (done?: Done) => void;
}

interface RectangularTransitionProps extends TransitionProps {
  borderRadius?: number;
  ref?: Ref<RectangularTransitionHandle>;
}

/**
 * Multiples of the layer's own size: at a width of 100, a fill runs from 60 to 180. `GONE` has to
 * stay at or below the scale at which `fillStyle` reaches opacity 0, or a dot would remain.
 */
const SMALL = 0.6;
const FILLED = 1.8;
const GONE = 0.01;

/** A layer that grows over its parent from the middle. */
export function RectangularTransition({
  size = 0,
  width = 0,
  height = 0,
  duration = 300,
  easing = Easing.linear,
  color = '#ccc',
  borderRadius = 12.5,
  ref,
}: RectangularTransitionProps) {
  const { scale, run, hide } = useFillScale(duration, easing);

  useImperativeHandle(ref, () => ({
    animateFillIn: (done) => run(SMALL, FILLED, done),
    animateFillOut: (done) => run(FILLED, GONE, done),
    animate: (done) =>
      run(SMALL, FILLED, () => {
        // The caller is told while the layer still covers its parent; only then is it hidden.
        done?.();
        hide();
      }),
  }));

  return (
    <Animated.View
      {...elementId('RectangularTransition.Animated.View01')}
      style={[
        {
          position: 'absolute',
          top: 0,
          left: 0,
          width: width || size,
          height: height || size,
          borderRadius,
          backgroundColor: color,
          pointerEvents: 'none',
        },
        fillStyle(scale),
      ]}
    />
  );
}
