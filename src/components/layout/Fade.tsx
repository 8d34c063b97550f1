/*
 * Animates its children between hidden and shown. `visible` is what the caller wants, while
 * `isDrawn` says whether the children are still mounted; it turns true at once but false only
 * after the fade-out has ended.
 */
import { useEffect, useState } from 'react';
import { Animated, Platform, type ViewProps } from 'react-native';

interface FadeProps extends ViewProps {
  visible?: boolean;
}

/** Fades its children in and out; hidden ones are not drawn at all. */
export function Fade({ visible = false, style, children, ...viewProps }: FadeProps) {
  const [isDrawn, setIsDrawn] = useState(visible);
  const [progress] = useState(() => new Animated.Value(visible ? 1 : 0));
  // Set while rendering, so React renders again before it paints and the children are there when
  // the fade-in begins.
  if (visible && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    const fade = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: 300,
      useNativeDriver: Platform.OS !== 'web',
    });
    // A fade cut short by the cleanup reports `finished` as false. Without that check, showing the
    // children again midway through a fade-out could still unmount them.
    fade.start(({ finished }) => finished && setIsDrawn(visible));
    return () => fade.stop();
  }, [visible, progress]);

  // Hidden children are a tenth larger and shrink into place: at progress 0.5 the scale is 1.05.
  // The native driver handles opacity and transforms but not layout properties.
  const animated = {
    opacity: progress,
    transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [1.1, 1] }) }],
  };
  // The caller's style goes away with the children, so its padding or size takes no space while
  // hidden.
  return (
    <Animated.View {...viewProps} style={[isDrawn && style, animated]}>
      {isDrawn && children}
    </Animated.View>
  );
}
