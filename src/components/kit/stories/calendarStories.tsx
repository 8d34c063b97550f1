/*
 * Shows the calendar as a controlled component: Booking holds the chosen days and the nightly
 * rates, passes the days down, and prints beneath the calendar what came back through
 * onDateChange. RateCalendar adds rates that depend on the month in view. The days are counted
 * from today, so the samples don't go stale.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { fontBook } from '../../../theme/styleTables';
import type { CalendarProps, CalendarSelection } from '../../calendar/calendarProps';
import type { NightlyRate } from '../../calendar/nightlyRates';
import * as UIComponents from '../../index';
import type { Story } from '../story';

const { Calendar } = UIComponents;

/**
 * Taken once, when the module loads, and cut to midnight. Dayjs values are immutable, so adding
 * days to it leaves it unchanged for the other stories.
 */
const today = dayjs().startOf('day');
const inDays = (days: number) => today.add(days, 'day');

const FullWidth = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: -16 }}>{children}</View>
);

/** A caller that keeps the chosen days, as the booking screens do. */
function Booking(props: CalendarProps) {
  // The props only seed the state; a later change of selectedStartDate or selectedEndDate from
  // above is not followed. A null end means that the stay has only begun.
  const [start, setStart] = useState(props.selectedStartDate ?? today);
  const [end, setEnd] = useState<Dayjs | null>(props.selectedEndDate ?? null);
  const [rates, setRates] = useState<NightlyRate[]>([]);

  const keepDates = (selection: CalendarSelection, nightlyRates: NightlyRate[]) => {
    // The start must always be a day, because the text below formats it directly, so an empty
    // selection falls back to today. The end may stay null.
    setStart(selection.selectedStartDate ?? today);
    setEnd(selection.selectedEndDate);
    setRates(nightlyRates);
  };
  // Order matters in the props: the held days and keepDates come after the spread and win over the
  // seeds in it, while minDate and controlStyle come before it, so a story can replace them.
  return (
    <FullWidth>
      <Calendar
        minDate={today}
        controlStyle={{ width: 22 }}
        {...props}
        selectedStartDate={start}
        selectedEndDate={end}
        onDateChange={keepDates}
      />
      <Text style={[fontBook.bodyRegular, { textAlign: 'center' }]}>
        {start.format('D MMM')} to {end?.format('D MMM') ?? '…'}
        {props.isRateCalendar && `: ${rates.join(', ')}`}
      </Text>
    </FullWidth>
  );
}

/** Rates as the hotel screens have them: those of one month at a time, a moment after it is shown. */
function RateCalendar() {
  const [month, setMonth] = useState(inDays(7).startOf('month'));
  // Builds a press handler for one direction: turn(-1) moves to the month before, half a second
  // after the press.
  const turn = (step: number) => () => setTimeout(() => setMonth(month.add(step, 'month')), 500);
  const getRateForDate = (day: Dayjs) => {
    // Days of neighbouring months have no rate until their own month is the current one.
    if (!day.isSame(month, 'month')) return undefined;
    if (day.date() % 13 === 0) return '-2';
    if (day.date() % 11 === 0) return undefined;
    // Day 9, 18 or 27 gives the number 0, not a string. Otherwise day() counts from Sunday as 0,
    // so Friday and Saturday (5 and 6) give "1250" and the rest "380".
    return day.date() % 9 === 0 ? 0 : String(day.day() > 4 ? 1250 : 380);
  };
  return (
    <Booking
      allowRangeSelection
      isRateCalendar
      initialDate={month}
      selectedStartDate={inDays(7)}
      selectedEndDate={inDays(10)}
      getRateForDate={getRateForDate}
      onPreviousPress={turn(-1)}
      onNextPress={turn(1)}
    />
  );
}

export const calendarStories: Story[] = [
  {
    name: 'A stay across two months',
    // If that month ends on the 30th, the stay runs from the 28th to the 2nd of the next month.
    render: () => (
      <Booking
        allowRangeSelection
        selectedStartDate={inDays(30).endOf('month').subtract(2, 'day')}
        selectedEndDate={inDays(30).endOf('month').add(2, 'day')}
        initialDate={inDays(30)}
      />
    ),
  },
  { name: 'Nightly rates', render: () => <RateCalendar /> },
  {
    name: 'One day of some',
    render: () => (
      <Booking
        initialDate={inDays(40)}
        selectedStartDate={inDays(40)}
        enabledDates={[34, 36, 40, 41, 43, 48].map((days) => inDays(days).valueOf())}
      />
    ),
  },
  {
    name: 'A stay that has only begun; weeks from Monday',
    render: () => (
      <Booking allowRangeSelection startFromMonday initialDate={inDays(10)} selectedStartDate={inDays(10)} />
    ),
  },
];
