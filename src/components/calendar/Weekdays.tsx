/*
 * Draws the row of weekday names above the days, in capitals and in the order given.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { automationId } from '../../utils/automationId';
import type { CalendarStyles } from './makeStyles';

interface WeekdaysProps {
  /**
   * Each name is also the React key, so names must differ: a single S for both Saturday and Sunday
   * would clash.
   */
  weekdays: string[];
  styles: CalendarStyles;
}

export const Weekdays = memo(function Weekdays({ weekdays, styles }: WeekdaysProps) {
  return (
    <View {...automationId('Calendar.Weekdays.View01')} style={styles.weekdays}>
      {weekdays.map((weekday) => (
        <Text
          key={weekday}
          {...automationId('Calendar.Weekdays.Text01')}
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={styles.weekday}
        >
          {weekday.toUpperCase()}
        </Text>
      ))}
    </View>
  );
});
