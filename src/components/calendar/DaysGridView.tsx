/*
 * Lays out a month as rows of cells and works out for each cell what its component needs. The
 * dates from layOutMonth are the key to everything else: role, availability, rate and custom style
 * are all looked up by the same day start in milliseconds. Blanks become EmptyDay, real days
 * become Day.
 */
import { View } from 'react-native';
import { resortToday } from '../../utils/dates/resortDay';
import { type AvailabilityRules, createAvailability } from './availability';
import type { CalendarProps } from './calendarProps';
import type { YearMonth } from './calendarUtils';
import { Day } from './Day';
import type { ChosenDays } from './dayLook';
import { dayRole, isBlankInRange } from './dayLook';
import { EmptyDay } from './EmptyDay';
import type { CalendarStyles } from './makeStyles';
import { layOutMonth } from './monthGrid';
import { isStrongRate, type RecordedRates, rateLabel } from './nightlyRates';
import { startOfDay } from './useCalendar';

interface DaysGridViewProps extends Pick<CalendarProps, 'startFromMonday' | 'customDatesStyles'> {
  month: YearMonth;
  monthName: string;
  chosen: ChosenDays;
  rules: AvailabilityRules;
  recorded: RecordedRates;
  isRateCalendar: boolean;
  styles: CalendarStyles;
  /**
   * Passed unchanged to each Day, so it should keep its identity between renders for their memo to
   * help.
   */
  onPressDay: (day: number) => void;
}

export function DaysGridView(props: DaysGridViewProps) {
  const { month, chosen, rules, recorded, isRateCalendar, styles } = props;
  const { allowRangeSelection } = rules;
  // Built once per render, so the disabled days and rates are scanned once and not again for each
  // cell.
  const availabilityOf = createAvailability(rules, chosen, recorded);
  const today = resortToday().valueOf();

  return layOutMonth(month, props.startFromMonday).map((cells, row) => (
    <View key={row} style={styles.row}>
      {cells.map(({ day, date, column }) => {
        const place = { row, column, isRateCalendar, styles };
        // A column's cell stays when the month changes, and only its contents are replaced.
        if (day === null) {
          // Blanks in row 0 lie before the 1st and those in later rows after the last day, since
          // even the shortest month reaches beyond the first week.
          const isInRange = allowRangeSelection && isBlankInRange(date, row === 0, chosen);
          return <EmptyDay key={column} {...place} isInRange={isInRange} />;
        }
        const chosenAs = dayRole(date, chosen, allowRangeSelection);
        // Undefined when nothing has been recorded for this day.
        const rate = recorded.get(date);
        return (
          <Day
            key={column}
            {...place}
            {...availabilityOf(date)}
            day={day}
            label={`${day} ${props.monthName}`}
            chosenAs={chosenAs}
            isToday={date === today}
            rate={isRateCalendar ? rateLabel(rate) : undefined}
            isRateStrong={isStrongRate(rate, chosenAs)}
            custom={props.customDatesStyles?.find((custom) => startOfDay(custom.date) === date)}
            onPress={props.onPressDay}
          />
        );
      })}
    </View>
  ));
}
