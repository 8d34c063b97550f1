/*
 * Lays out one row with a label on the left and a value of up to three adjoining texts on the
 * right. All texts ignore the system font scale.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { fontBook } from '../../theme/styleTables';
import { automationId } from '../../utils/automationId';

interface DateAndTimeCombinedCardItemProps {
  fieldName: string;
  /**
   * Value and second value are always rendered, empty if absent. No space is inserted between the
   * parts, so the caller's strings must bring their own.
   */
  fieldValue?: string;
  /** Directly after the value, in the light face. */
  fieldSecondValue?: string;
  fieldValueSuffix?: string;
  style?: StyleProp<ViewStyle>;
}

const idOf = (element: string) => automationId(`DateAndTimeCombinedCardItem.${element}`);

/** A label and its value, which may have parts of different weight. */
export function DateAndTimeCombinedCardItem(props: DateAndTimeCombinedCardItemProps) {
  return (
    <View {...idOf('View01')} style={props.style}>
      <View {...idOf('View02')} style={styles.row}>
        <Text {...idOf('text01')} allowFontScaling={false} numberOfLines={1} style={styles.label}>
          {props.fieldName}
        </Text>
        <View {...idOf('View03')} style={styles.value}>
          <Text {...idOf('text02')} allowFontScaling={false} style={fontBook.bodyNewBoldGrey}>
            {props.fieldValue}
          </Text>
          <Text {...idOf('text03')} allowFontScaling={false} style={fontBook.bodyNewLightGrey}>
            {props.fieldSecondValue}
          </Text>
          {!!props.fieldValueSuffix && (
            <Text {...idOf('text04')} allowFontScaling={false} style={styles.suffix}>
              {props.fieldValueSuffix}
            </Text>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The label takes 45% and is cut after one line, while the value fills the rest and wraps.
 * Baseline alignment keeps parts in different faces on one line of writing. In the suffix the
 * second font entry overrides what it shares with the first.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 20, paddingVertical: 15 },
  label: { ...fontBook.bodyNewLightGrey, width: '45%' },
  value: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  suffix: { ...fontBook.bodyNewBoldGrey, ...fontBook.bodyLight },
});
