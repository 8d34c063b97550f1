/*
 * Draws one row of a cart card: the label on the left, the value with an optional suffix and icon
 * on the right, and a thin line below. Callers pass finished values; the row only decides how many
 * text lines they may fill at the current font scale.
 */
import { type StyleProp, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { IconButton } from '../../../components/buttons/IconButton';
import { Images } from '../../../theme/images';
import { colorPalette, fontBook } from '../../../theme/styleTables';
import { automationId } from '../../../utils/automationId';

interface SummaryCardItemsProps {
  fieldName: string;
  fieldValue: string | number;
  /**
   * Counted at normal letter size, and for the value only; the label starts from one line.
   */
  numberOfLines?: number;
  /** Right after the value: a currency, or a currency with a quantity. */
  fieldValueSuffix?: string;
  /** "hotel" has an icon that opens more about the value. */
  type?: '' | 'hotel';
  /**
   * Reached only through the icon, so it has no effect unless `type` is "hotel".
   */
  subTotalAction?: () => void;
  style?: StyleProp<ViewStyle>;
  underlineStyle?: StyleProp<ViewStyle>;
}

const idOf = (element: string) => automationId(`SummaryCardItems.${element}`);

/** A label and its value on a card of the cart. */
export function SummaryCardItems({
  fieldName,
  fieldValue,
  numberOfLines = 1,
  fieldValueSuffix = '',
  type = '',
  subTotalAction = () => {},
  style,
  underlineStyle,
}: SummaryCardItemsProps) {
  // Large letters need more lines for the same words.
  const { fontScale } = useWindowDimensions();
  // Rounded up so that enlarged text isn't cut short: at a scale of 1.3, one line becomes 2 and
  // two become 3. At scales below 1, one line stays 1.
  const lines = (count: number) => Math.ceil(count * fontScale);
  // The suffix loses its leading space because the style's margin already sets the gap: " MYR x 2"
  // is drawn as "MYR x 2". Being a text of its own, it isn't cut off along with a long value. The
  // icon is announced by the row's label, having no words itself.
  return (
    <View {...idOf('View01')} style={style}>
      <View style={styles.row}>
        <Text {...idOf('Text01')} numberOfLines={lines(1)} style={styles.label}>
          {fieldName}
        </Text>
        <View style={styles.right}>
          <Text {...idOf(`Text02.${fieldName}`)} numberOfLines={lines(numberOfLines)} style={styles.value}>
            {fieldValue}
          </Text>
          {fieldValueSuffix !== '' && <Text style={styles.suffix}>{fieldValueSuffix.trimStart()}</Text>}
          {type === 'hotel' && (
            <IconButton
              automationID="SummaryCardItems"
              spokenLabel={fieldName}
              iconImage={Images.moreInfoIconRed}
              iconStyle={styles.icon}
              onPress={subTotalAction}
            />
          )}
        </View>
      </View>
      <View style={[styles.line, underlineStyle]} />
    </View>
  );
}

/**
 * Label and value side share the width equally, and the value side wraps when its parts don't fit.
 * `flexGrow` on the suffix takes up the free space, which pushes an icon after it to the right
 * edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 8, paddingHorizontal: 12 },
  label: { ...fontBook.bodyNewLightGrey, flex: 1 },
  right: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  value: { ...fontBook.bodyNewBoldGrey, flexShrink: 1 },
  suffix: { ...fontBook.bodyLight, flexGrow: 1, marginLeft: 4 },
  icon: { width: 23, height: 23 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: colorPalette.lightGrey },
});
