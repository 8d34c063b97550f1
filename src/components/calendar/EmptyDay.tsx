import { memo } from 'react';
import { Text, View } from 'react-native';
import { automationId } from '../../utils/automationId';
import { Cell, type CellPlace } from './Cell';

interface EmptyDayProps extends CellPlace {
  isInRange: boolean;
}

const idOf = (element: string) => automationId(`Calendar.EmptyDay.${element}`);

/** A blank before the 1st or after the last day; a range that goes on in the next month runs through it. */
export const EmptyDay = memo(function EmptyDay({ isInRange, ...place }: EmptyDayProps) {
  const { styles } = place;
  return (
    <Cell {...place} {...idOf('View01')} lineProps={idOf('View02')}>
      <View {...idOf('View03')} style={styles.cellContent}>
        <View {...idOf('View04')} style={styles.dayLine}>
          {isInRange && <View style={styles.band} />}
          <View {...idOf('TouchableOpacity01')} style={styles.dayCircle}>
            <Text {...idOf('Text01')} />
          </View>
        </View>
      </View>
    </Cell>
  );
});
