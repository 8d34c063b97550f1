/*
 * Draws a symbol inside a thin ring as a button, with one colour for both. `buttonStyle` goes to
 * the ring, while the remaining props, `onPress` and `style` among them, go to the touchable
 * around it, so presses arrive without a debounce.
 */
import {
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { HitArea } from './HitArea';

interface RoundSymbolButtonProps extends TouchableOpacityProps {
  /** Usually one character. */
  symbol: string;
  color?: string;
  buttonStyle?: StyleProp<ViewStyle>;
}

/**
 * The ring is 22 wide and high, so 11 on each side bring the press target to 44.
 */
const ELEVEN_AROUND = { top: 11, right: 11, bottom: 11, left: 11 };

export function RoundSymbolButton({
  symbol,
  color = colorPalette.valmoraRed,
  buttonStyle,
  ...touchableProps
}: RoundSymbolButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={1}
      hitSlop={ELEVEN_AROUND}
      {...touchableProps}
    >
      <HitArea hitSlop={ELEVEN_AROUND} />
      <View style={[styles.circle, { borderColor: color }, buttonStyle]}>
        <Text allowFontScaling={false} style={[styles.symbol, { color }]}>
          {symbol}
        </Text>
      </View>
    </TouchableOpacity>
  );
}

/**
 * A radius above half the side, here 15 against 11, still draws a full circle. The font size and
 * line height come after the font book's entry in order to replace its values.
 */
const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 22,
    height: 22,
    borderWidth: 1,
    borderRadius: 15,
  },
  symbol: {
    ...fontBook.bodyNewLightRed,
    ...(Platform.OS === 'android' ? { fontSize: 15, lineHeight: 17 } : { fontSize: 14, lineHeight: 20 }),
  },
});
