import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { Stay } from '../../../booking/stay';
import { Calendar } from '../../../components/calendar/Calendar';
import type { RateCalendarMap } from '../../../utils/engineRows';
import { resortToday } from '../../../utils/resortDay';
import { StayDays } from '../search/StayDays';

interface RoomRateCalendarProps {
  stay: Stay;
  onChange: (stay: Stay) => void;
  rates: RateCalendarMap;
  onMonthChange: (month: Dayjs) => void;
}

/** A room's price by night, and the stay that is chosen by it. */
export function RoomRateCalendar({ stay, onChange, rates, onMonthChange }: RoomRateCalendarProps) {
  const rateOf = (day: Dayjs) => {
    const rate = rates[day.valueOf()];
    return rate && String(Math.round(rate.price));
  };
  return (
    <View>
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
      <View style={styles.dates}>
        <StayDays {...stay} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  dates: { paddingHorizontal: 24, paddingTop: 16 },
});
