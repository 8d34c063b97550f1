/*
 * Shows a calendar with a rounded price on each day that has one, and the chosen stay below it.
 * Both the stay and the prices belong to the caller: a choice goes out through onChange and is
 * seen only when it comes back as a new stay.
 */
import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { Stay } from '../../../booking/stay';
import { Calendar } from '../../../components/calendar/Calendar';
import { Marked } from '../../../components/layout/Marked';
import { resortToday } from '../../../utils/dates/resortDay';
import type { RateCalendarMap } from '../../../utils/engine/engineRows';
import { StayDays } from '../search/StayDays';

interface RoomRateCalendarProps {
  /** The screen's name in automation ids. */
  screen: string;
  stay: Stay;
  /**
   * May get a stay without an end, while the guest has chosen only the first day.
   */
  onChange: (stay: Stay) => void;
  rates: RateCalendarMap;
  onMonthChange: (month: Dayjs) => void;
}

/** A room's price by night, and the stay that is chosen by it. */
export function RoomRateCalendar({ screen, stay, onChange, rates, onMonthChange }: RoomRateCalendarProps) {
  const rateOf = (day: Dayjs) => {
    // The keys are timestamps in milliseconds, so a day is found only when it stands for the very
    // same instant as the key.
    const rate = rates[day.valueOf()];
    // A price of 350.4 is shown as "350"; a day without a rate gives undefined and so has no text.
    return rate && String(Math.round(rate.price));
  };
  return (
    <View>
      <Marked name={`${screen}.Calendar01`}>
        <Calendar
          allowRangeSelection
          isRateCalendar
          initialDate={stay.start}
          minDate={resortToday()}
          selectedStartDate={stay.start}
          selectedEndDate={stay.end}
          getRateForDate={rateOf}
          onMonthChange={onMonthChange}
          onDateChange={({ selectedStartDate, selectedEndDate }) =>
            selectedStartDate && onChange({ start: selectedStartDate, end: selectedEndDate })
          }
        />
      </Marked>
      <View style={styles.dates}>
        <StayDays {...stay} screen={screen} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dates: { paddingHorizontal: 24, paddingTop: 16 },
});
