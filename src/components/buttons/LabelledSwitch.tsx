import { type ColorValue, Platform, Pressable, StyleSheet, Switch, Text, View } from 'react-native';
import { fontBook } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';

export interface ToggleButtonProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  leftValue?: string;
  rightValue?: string;
  disabled?: boolean;
  /** Aligns the row to the end of its parent. */
  spacing?: boolean;
  isGreenRedToggle?: boolean;
  /** What the switch is for, when its own labels don't tell. */
  spokenLabel?: string;
}

export interface SwitchColors {
  trackOn: ColorValue;
  trackOff: ColorValue;
  thumbOn: ColorValue;
  thumbOff: ColorValue;
  /** Of the green-red look: its colour for "off", for a disabled track and for the thumb. */
  red: ColorValue;
  grey: ColorValue;
}

/** The inside of both toggle buttons, which differ in their colours only. */
export function LabelledSwitch({
  value,
  onValueChange,
  leftValue,
  rightValue,
  disabled = false,
  spacing = false,
  isGreenRedToggle = false,
  spokenLabel,
  colors,
}: ToggleButtonProps & { colors: SwitchColors }) {
  const { grey, red } = colors;
  const thumb = isGreenRedToggle ? grey : value ? colors.thumbOn : colors.thumbOff;

  // iOS draws no colour for an "off" track: there the switch stands on a background of that colour.
  const offTrack = Platform.OS === 'ios' ? undefined : red;
  const track = isGreenRedToggle
    ? { true: disabled ? grey : 'green', false: disabled ? grey : offTrack }
    : { true: colors.trackOn, false: colors.trackOff };

  return (
    <View {...automationId('ToggleButton.View01')} style={[styles.row, spacing && styles.atEnd]}>
      <Text
        {...automationId('ToggleButton.Text01')}
        style={[styles.label, value ? fontBook.bodyNewRegularGrey : fontBook.bodyNewBoldGrey]}
      >
        {leftValue}
      </Text>
      <View style={styles.target}>
        <Pressable
          accessible={false}
          focusable={false}
          disabled={disabled}
          onPress={() => onValueChange(!value)}
          style={StyleSheet.absoluteFill}
        />
        <Switch
          accessibilityLabel={
            spokenLabel ?? ([leftValue, rightValue].filter(Boolean).join(' / ') || undefined)
          }
          {...automationId('ToggleButton.Switch01')}
          value={value}
          disabled={disabled}
          onValueChange={onValueChange}
          thumbColor={thumb}
          trackColor={track}
          {...(Platform.OS === 'web' && { activeThumbColor: thumb })}
          style={[
            disabled && styles.disabled,
            isGreenRedToggle && Platform.OS === 'ios' && styles.rounded,
            isGreenRedToggle && Platform.OS === 'ios' && !disabled && { backgroundColor: red },
          ]}
        />
      </View>
      <Text
        {...automationId('ToggleButton.Text02')}
        style={[styles.label, value ? fontBook.bodyNewBoldGrey : fontBook.bodyNewRegularGrey]}
      >
        {rightValue}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  atEnd: { alignSelf: 'flex-end' },
  label: { flexShrink: 1 },
  // A press beside the switch turns it too: the switch itself is lower than a finger.
  target: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 10 },
  // Phones fade a disabled switch themselves.
  disabled: { opacity: Platform.OS === 'web' ? 0.5 : 1 },
  rounded: { borderRadius: 16 },
});
