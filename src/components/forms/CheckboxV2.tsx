/*
 * Draws a checkbox that holds no state: a press on the box or the label asks the screen for the
 * opposite of `selected`, and the look changes once the screen passes the new value back. Box and
 * label are built separately and then put in a row in the order `right` asks for. Without the box,
 * the label takes over the checkbox role for screen readers.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Images } from '../../theme/images';
import { colorPalette, fontBook, stylesPalette } from '../../theme/styleTables';
import { automationId, ID_PREFIX } from '../../utils/automationId';
import { HitArea, TEN_AROUND } from '../buttons/HitArea';

interface CheckboxV2Props {
  /**
   * A screen that ignores `onChange` leaves the box as it is, however often it is pressed.
   */
  selected?: boolean;
  /** Asks the screen for the new state. */
  onChange?: (wanted: boolean, fieldName?: string, value?: string) => void;
  /**
   * Handed back untouched with `value`, so that one handler can serve several boxes.
   */
  fieldName?: string;
  value?: string;
  checkboxText?: ReactNode;
  /** The box's name, where `checkboxText` is more than a text. */
  spokenLabel?: string;
  /** The label stands after the box. */
  right?: boolean;
  /**
   * Blocks the box through its touchable and the label through the check in `ask`, and fades the
   * row.
   */
  disable?: boolean;
  /**
   * Without any of the three sizes the box has no set width or height and no tick is drawn; its
   * colours alone follow `selected`.
   */
  small?: boolean;
  medium?: boolean;
  large?: boolean;
  /** Only the label shows; it can still be pressed. */
  tickInVisible?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * Turns the palette's names into style keys. The radius replaces the 2 from `styles.box`, as the
 * size comes later in the style list.
 */
const boxSize = (size: keyof typeof stylesPalette.checkbox) => {
  const {
    ContainerWidth: width,
    ContainerHeight: height,
    ContainerBorderRadius,
  } = stylesPalette.checkbox[size];
  return { width, height, borderRadius: ContainerBorderRadius };
};

/**
 * The tick is measured apart from the box, so it can be smaller than its container.
 */
const tickSize = (size: keyof typeof stylesPalette.checkbox) => {
  const { IconWidth: width, IconHeight: height } = stylesPalette.checkbox[size];
  return { width, height };
};

/** A checkbox whose state the screen holds. */
export function CheckboxV2({
  selected = false,
  onChange,
  fieldName,
  value,
  checkboxText,
  spokenLabel = typeof checkboxText === 'string' ? checkboxText : undefined,
  right = false,
  disable = false,
  small = false,
  medium = false,
  large = false,
  tickInVisible = false,
  textStyle,
  style,
}: CheckboxV2Props) {
  // Works out the wanted state from the current prop: with `selected` false the screen gets true.
  const ask = () => {
    // The label's `onPress` isn't switched off when disabled, so this check has to stop it.
    if (!disable) onChange?.(!selected, fieldName, value);
  };
  // With several sizes set the box follows the largest and the tick the smallest.
  const tick = small ? 'small' : medium ? 'medium' : large ? 'large' : undefined;

  // The keys on box and label are needed because both are rendered from an array; they also let
  // React keep each one when `right` changes their order.
  const box = !tickInVisible && (
    <TouchableOpacity
      key="box"
      testID={`${ID_PREFIX}Checkbox.TouchableOpacity01`}
      accessibilityRole="checkbox"
      accessibilityLabel={spokenLabel}
      aria-checked={selected}
      activeOpacity={1}
      disabled={disable}
      hitSlop={TEN_AROUND}
      onPress={ask}
      style={disable && styles.faded}
    >
      <HitArea hitSlop={TEN_AROUND} />
      <View
        {...automationId('Checkbox.View02')}
        style={[
          styles.box,
          disable && styles.disabledBox,
          selected && styles.tickedBox,
          small && boxSize('small'),
          medium && boxSize('medium'),
          large && boxSize('large'),
        ]}
      >
        {selected && tick && (
          <Image source={Images.checkIconWhite} resizeMode="contain" style={tickSize(tick)} />
        )}
      </View>
    </TouchableOpacity>
  );
  // Only undefined leaves the label out; an empty string still draws it, and it takes up the rest
  // of the row. In its styles `selected` comes after the sizes, so a ticked box has a bold label
  // whatever its size, and `textStyle` has the last word.
  const label = checkboxText !== undefined && (
    <Text
      key="label"
      {...automationId('Checkbox.Text01')}
      {...(tickInVisible && { role: 'checkbox', 'aria-checked': selected, 'aria-disabled': disable })}
      onPress={ask}
      style={[
        right ? styles.labelAfter : styles.labelBefore,
        small && fontBook.labelsRegularDark,
        medium && fontBook.bodyNewRegularGrey,
        large && fontBook.h2Grey,
        selected && fontBook.bodyBoldGrey,
        textStyle,
      ]}
    >
      {checkboxText}
    </Text>
  );

  // The row's fixed order is label first, box last, unless `right` is set.
  return (
    <View {...automationId('Checkbox.View01')} style={[styles.row, disable && styles.faded, style]}>
      {right ? [box, label] : [label, box]}
    </View>
  );
}

/**
 * `tickedBox` is applied after `disabledBox`, so a disabled box that is ticked keeps the ticked
 * colours. Both thin the border from 2 to 0.5.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  faded: { opacity: 0.5 },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 2,
    borderColor: colorPalette.subHeaderColor,
    backgroundColor: colorPalette.valmoraWhite,
  },
  disabledBox: {
    borderWidth: 0.5,
    borderColor: colorPalette.valmoraWhite,
    backgroundColor: colorPalette.disabledBorder,
  },
  tickedBox: {
    borderWidth: 0.5,
    borderColor: colorPalette.valmoraRed,
    backgroundColor: colorPalette.valmoraRed,
  },
  labelBefore: { flex: 1, marginLeft: 25 },
  labelAfter: { flex: 1, marginLeft: 10 },
});
