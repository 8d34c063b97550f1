/*
 * Draws one choice of a group as a row, from its props alone. `selected` decides the label's font,
 * the dot and the spoken checked state together, and it is also part of the selector's automation
 * id, which thus changes with the choice. The rows know nothing of one another: keeping just one
 * selected is up to the code that renders them.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { colorPalette, fontBook } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';
import { HitArea } from './HitArea';

interface RadioButtonProps {
  label: string;
  /** For a selector without a visible label. */
  spokenLabel?: string;
  selected?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Accepted for older callers; these have no effect. */
  small?: boolean;
  medium?: boolean;
  large?: boolean;
  checked?: boolean;
}

/** A label with a round selector at its end. Only the selector takes presses, and its owner changes `selected`. */
export function RadioButton({
  label = '',
  spokenLabel = label,
  selected = false,
  onPress,
  disabled = false,
  style,
}: RadioButtonProps) {
  // `spokenLabel` falls back to `label`. That works because defaults are evaluated from left to
  // right, so `label` must stay ahead of it in the parameter list.
  return (
    <View {...automationId('RadioButton.View01')} style={[styles.row, style]}>
      <Text
        {...automationId('RadioButton.Text01')}
        style={[styles.label, selected ? fontBook.bodyNewRegularGrey : fontBook.bodyNewLightGrey]}
      >
        {label}
      </Text>
      <TouchableOpacity
        accessibilityLabel={spokenLabel}
        {...automationId(`RadioButton.TouchableOpacity01${selected}`)}
        accessibilityRole="radio"
        aria-checked={selected}
        activeOpacity={0.8}
        disabled={disabled}
        hitSlop={TWELVE_AROUND}
        onPress={() => onPress?.()}
        style={[styles.selector, disabled && styles.disabled]}
      >
        <HitArea hitSlop={TWELVE_AROUND} />
        {selected && <View {...automationId('RadioButton.View02')} style={styles.dot} />}
      </TouchableOpacity>
    </View>
  );
}

/**
 * The selector is 20 wide and high, so 12 more on each side make a press target of 20 + 12 + 12 =
 * 44. It may stand below the component because it is read only at rendering, when the module has
 * already run.
 */
const TWELVE_AROUND = { top: 12, right: 12, bottom: 12, left: 12 };

/**
 * Each radius is half its side, 10 of 20 and 4 of 8, which makes circles: change them together.
 * `flexShrink` lets a long label wrap instead of pushing the selector out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { flexShrink: 1, marginRight: 16 },
  selector: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: colorPalette.valmoraRed,
  },
  disabled: {
    borderWidth: 1,
    borderColor: colorPalette.disabledBorder,
    backgroundColor: colorPalette.disabledBorder,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colorPalette.valmoraWhite },
});
