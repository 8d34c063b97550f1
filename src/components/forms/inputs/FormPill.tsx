/*
 * Wraps whatever input it is given in the shared pill and colours the rim from the focus and blur
 * events that bubble up from inside, so the input needs no wiring of its own for that.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import { createFormStyles } from './formStyles';

interface FormPillProps {
  rounded: boolean;
  /**
   * Applied last, so it wins over the rounded and focused looks.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The pill around a text input; its rim tells that the input has the focus. */
export function FormPill({ rounded, style, children }: FormPillProps) {
  const styles = useThemeAwareObject(createFormStyles);
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <View
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      style={[styles.pill, rounded && styles.rounded, hasFocus && styles.focused, style]}
    >
      {children}
    </View>
  );
}
