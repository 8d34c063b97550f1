import type { Dayjs } from 'dayjs';
import type { StyleProp, ViewStyle } from 'react-native';
import type { YearMonth } from './calendarUtils';
import type { CustomDayStyle } from './Day';
import type { CalendarLooks, CalendarStyles } from './makeStyles';
import type { NightlyRate } from './nightlyRates';
import type { SwipeThresholds } from './useMonthSwipe';

export interface CalendarSelection extends YearMonth {
  selectedStartDate: Dayjs | null;
  /** Null while the end of a range is open, and in single mode. */
  selectedEndDate: Dayjs | null;
  styles: CalendarStyles;
}

interface CalendarHandle {
  resetSelections: () => void;
}

export interface CalendarProps extends CalendarLooks {
  ref?: React.Ref<CalendarHandle>;
  /** The month shown first; another day moves the calendar to its month. */
  initialDate?: Dayjs;
  selectedStartDate?: Dayjs | null;
  selectedEndDate?: Dayjs | null;
  allowRangeSelection?: boolean;
  /** Shows the price of the night that begins on each day. Needs `allowRangeSelection`. */
  isRateCalendar?: boolean;
  minDate?: Dayjs;
  maxDate?: Dayjs;
  /** Read once. In range mode a stay can end on such a day, but not cross it. */
  disabledDates?: Dayjs[];
  /** Day starts in milliseconds. When given, no other day can be chosen: an empty list blocks them all. */
  enabledDates?: number[];
  minRangeDuration?: number | { date: Dayjs; minDuration: number }[];
  maxRangeDuration?: number | { date: Dayjs; maxDuration: number }[];
  maxRangeSelectionDays?: number;
  getRateForDate?: (day: Dayjs) => NightlyRate;
  /** The rates are those of the nights of the stay; none while its end is open. */
  onDateChange?: (selection: CalendarSelection, nightlyRates: NightlyRate[]) => void;
  onMonthChange?: (firstDay: Dayjs) => void;
  /** Rate mode: the month shown has moved, and its rates are wanted. */
  onPreviousPress?: () => void;
  onNextPress?: () => void;
  startFromMonday?: boolean;
  weekdays?: string[];
  months?: string[];
  enableSwipe?: boolean;
  swipeConfig?: Partial<SwipeThresholds>;
  scaleFactor?: number;
  width?: number;
  height?: number;
  customDatesStyles?: (CustomDayStyle & { date: Dayjs })[];
  style?: StyleProp<ViewStyle>;
}
