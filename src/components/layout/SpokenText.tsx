import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform, Text, type TextProps } from 'react-native';

type SpokenTextProps = Omit<TextProps, 'children'> & {
  children: string;
} & (
    | { role: 'alert' | 'status' }
    /** Only its changes are spoken. */
    | { 'aria-live': 'polite' }
  );

/** A text that screen readers say by themselves. Browsers go by its role; phones have to be told. */
export function SpokenText(props: SpokenTextProps) {
  const { children: words } = props;
  const isSilent = useRef('aria-live' in props);
  useEffect(() => {
    if (!isSilent.current && Platform.OS !== 'web')
      // After what is being said: the opening of a page would cut it off.
      AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
    isSilent.current = false;
  }, [words]);
  return <Text {...props} />;
}
