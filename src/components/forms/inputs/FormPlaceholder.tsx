/*
 * Lays one line of text over the whole parent box, kept from screen readers because the text
 * inputs already carry the placeholder as their label.
 */
import { type StyleProp, Text, type TextStyle, View } from 'react-native';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import { createFormStyles, MAX_FONT_SCALE } from './formStyles';

interface FormPlaceholderProps {
  text: string;
  /**
   * Reaches the text only, not the box that centres it.
   */
  style?: StyleProp<TextStyle>;
}

/** The faint text over an empty field. Touches go through to the field. */
export function FormPlaceholder({ text, style }: FormPlaceholderProps) {
  const styles = useThemeAwareObject(createFormStyles);
  return (
    <View aria-hidden style={[styles.placeholder, { pointerEvents: 'none' }]}>
      <Text maxFontSizeMultiplier={MAX_FONT_SCALE} numberOfLines={1} style={[styles.placeholderText, style]}>
        {text}
      </Text>
    </View>
  );
}
