import { View, type ViewProps } from 'react-native';
import { MAX_COLUMNS } from './calendarUtils';
import type { CalendarStyles } from './makeStyles';

export interface CellPlace {
  row: number;
  column: number;
  isRateCalendar: boolean;
  styles: CalendarStyles;
}

interface CellProps extends CellPlace, ViewProps {
  lineProps?: ViewProps;
}

/** The box of a day. In a rate calendar the rows are striped and the columns are parted by lines. */
export function Cell({
  row,
  column,
  isRateCalendar,
  styles,
  lineProps,
  style,
  children,
  ...rest
}: CellProps) {
  const [own, other] = row % 2 ? [styles.oddRow, styles.evenRow] : [styles.evenRow, styles.oddRow];
  return (
    <View {...rest} style={[styles.cell, isRateCalendar && own, style]}>
      {isRateCalendar && column < MAX_COLUMNS - 1 && (
        <View {...lineProps} style={[styles.columnLine, other]} />
      )}
      {children}
    </View>
  );
}
