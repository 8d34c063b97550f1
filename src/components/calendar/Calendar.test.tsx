/*
 * Checks `Calendar` from the outside, by pressing buttons under their spoken names and reading
 * what it reports. `show` builds a calendar with default dates, `press` presses a list of names in
 * turn, and `write` turns each report into a short string in `reported`. Comparing that list also
 * catches a report too many.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { Calendar } from './Calendar';
import type { CalendarProps, CalendarSelection } from './calendarProps';
import type { NightlyRate } from './nightlyRates';

const reported: string[] = [];
/**
 * A stay from 10 to 12 January with two nightly rates of 0 becomes "10/1 12/1: 0 0". A missing
 * date is written as "-", and the colon appears only when there are rates.
 */
const write = ({ selectedStartDate, selectedEndDate }: CalendarSelection, rates: NightlyRate[]) => {
  const days = [selectedStartDate, selectedEndDate].map((date) => date?.format('D/M') ?? '-').join(' ');
  reported.push(rates.length ? `${days}: ${rates.join(' ')}` : days);
};
// The list is shared by the tests, so it is emptied in place before each of them.
beforeEach(() => {
  reported.length = 0;
});

/**
 * `props` is spread last, so a test can replace any default, or take one away by passing
 * `undefined`.
 */
const show = (props: CalendarProps) => (
  <Calendar
    initialDate={dayjs('2025-01-10')}
    selectedStartDate={dayjs('2025-01-10')}
    selectedEndDate={dayjs('2025-01-12')}
    onDateChange={write}
    {...props}
  />
);
/**
 * The anchor at the start keeps "3 January 2025" from matching "13 January 2025" and "January
 * 2025" from matching a day. The ending lets a name go on after a comma.
 */
const press = (...names: string[]) => {
  for (const name of names)
    fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${name}(,|$)`) }));
};

it('chooses one day', () => {
  render(show({ selectedEndDate: undefined }));
  press('10 January 2025', '11 January 2025', '11 January 2025');
  expect(reported).toEqual(['10/1 -', '11/1 -']);
});

// With 5 January as the start, the earlier 3 January begins a new stay instead of ending one.
// Pressing 3 January again reports nothing, and 6 January then closes a stay of three nights, with
// one rate for each.
it('chooses a stay and starts anew', () => {
  render(show({ allowRangeSelection: true }));
  press('12 January 2025', '5 January 2025', '3 January 2025', '3 January 2025', '6 January 2025');
  expect(reported).toEqual(['10/1 12/1: 0 0', '5/1 -', '3/1 -', '3/1 6/1: 0 0 0']);
});

it('keeps the rates of a month whose rates the caller has dropped', () => {
  let month = 0;
  // Knows the rates of one month at a time: once `onNextPress` has run, January's are `undefined`.
  const getRateForDate = (day: dayjs.Dayjs) =>
    day.month() === month ? String(1000 + day.date()) : undefined;
  const onMonthChange = jest.fn();
  const onNextPress = () => {
    month += 1;
  };
  const rateProps = {
    allowRangeSelection: true,
    isRateCalendar: true,
    getRateForDate,
    onNextPress,
    onMonthChange,
  };
  const { rerender } = render(show(rateProps));
  press('30 January 2025', 'February 2025');
  rerender(show(rateProps));
  expect(screen.getByText('1,001')).toBeOnTheScreen();
  press('2 February 2025');

  expect(onMonthChange.mock.calls[0][0].format('YYYY-MM-DD')).toBe('2025-02-01');
  // Three nights, 30 and 31 January and 1 February. The first two rates can only come from what
  // the calendar kept, and the day of departure adds none.
  expect(reported.at(-1)).toBe('30/1 2/2: 1030 1031 1001');
});

it('lets a stay end on a day without a rate, but not begin on one', () => {
  // A rate of 0 still counts as a rate; only `undefined` marks a day without one.
  const getRateForDate = (day: dayjs.Dayjs) => ([17, 20].includes(day.date()) ? undefined : 0);
  render(show({ allowRangeSelection: true, isRateCalendar: true, getRateForDate }));
  // 20 January can't begin a stay, 18 January can, and 17 January is refused without disturbing
  // that start. The second press of 20 January then ends the stay.
  press('20 January 2025', '18 January 2025', '17 January 2025', '20 January 2025');
  expect(reported.slice(1)).toEqual(['18/1 -', '18/1 20/1: 0 0']);
});

it("follows the caller's dates when they change, and only then", () => {
  const { rerender } = render(show({}));
  press('14 January 2025');
  // `show` makes new date objects for the same days, so this fails if dates are compared by
  // identity.
  rerender(show({}));
  expect(screen.getByRole('button', { name: '14 January 2025' })).toBeSelected();

  rerender(show({ selectedStartDate: dayjs('2025-03-03'), initialDate: dayjs('2025-03-03') }));
  expect(screen.getByRole('button', { name: '3 March 2025' })).toBeSelected();
});

it('turns the year', () => {
  render(show({ initialDate: dayjs('2024-12-31') }));
  press('January 2025');
  expect(screen.getByText('January 2025')).toBeOnTheScreen();
  press('December 2024');
  expect(screen.getByText('December 2024')).toBeOnTheScreen();
});
