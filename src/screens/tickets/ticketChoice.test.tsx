/*
 * Checks the hooks with which a guest picks a day, a time and a number of tickets, and the readers
 * that turn engine rows into their input. The days below are shared by the tests of useTicketDay;
 * the tests of performances and counts build rows of their own.
 */
import { act, renderHook } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { useTicketCounts } from './counts/useTicketCounts';
import { type FirstTime, useTicketDay } from './dates/useTicketDay';
import { readShowDays, readTicketDays } from './ticketDays';
import { readTicketRates } from './ticketRates';

const slot = (id: string) => ({
  TPSCHID: id,
  SSCHCODE: '1',
  SCHTIME: `${id} o’clock`,
  TPSCDURATION: '60',
  TPSCTIME: '',
});
/**
 * Three cases: a day with two times, a day with a single one, and a day without a TimeSlotList,
 * which is sold as a whole under its own id 77.
 */
const days = readTicketDays([
  { 'a:TPSCHID': '0', 'a:sschDate': ['2027-03-05T00:00:00'], 'a:TimeSlotList': [slot('9'), slot('11')] },
  { 'a:TPSCHID': '0', 'a:sschDate': ['2027-03-06T00:00:00'], 'a:TimeSlotList': [slot('10')] },
  { 'a:TPSCHID': '77', 'a:sschDate': ['2027-03-07T00:00:00'] },
]);

// The rule says which time is picked unasked. "only" picks a time that has no alternative, so day
// 0 with 9 and 11 stays open while day 1 gets 10; "first" takes 9, and "none" leaves it to the
// guest. The last row has no times, so the day alone completes the choice.
it.each<[FirstTime, number, string | undefined, boolean]>([
  ['only', 0, undefined, false],
  ['only', 1, '10', true],
  ['none', 1, undefined, false],
  ['first', 0, '9', true],
  ['none', 2, undefined, true],
])('with the rule "%s" picks the time of day %s', (rule, index, id, isComplete) => {
  const { result } = renderHook(() => useTicketDay(days, rule));
  act(() => result.current.chooseDay(days[index].day));
  expect([result.current.time?.id, result.current.isComplete]).toEqual([id, isComplete]);
});

it('keeps the picked time when the same day is told again, and drops it with another day', () => {
  const { result } = renderHook(() => useTicketDay(days, 'none'));
  act(() => result.current.chooseTime({ id: '11', label: '' }));
  // This is a new dayjs object for the first day, so the day must be recognised by its date and
  // not by identity.
  act(() => result.current.chooseDay(dayjs('2027-03-05')));
  expect(result.current.time?.id).toBe('11');
  act(() => result.current.chooseDay(days[1].day));
  expect(result.current.time).toBeUndefined();
  expect(result.current.labels).toEqual(['05 Mar', '06 Mar']);
});

it('waits for a day on sale when it opens on another', () => {
  // No tickets are sold on 9 March, so no day is set, yet its label is shown. 10 March is not on
  // sale either and leaves the choice incomplete.
  const { result } = renderHook(() => useTicketDay(days, 'only', dayjs('2027-03-09')));
  expect(result.current).toMatchObject({ day: undefined, isComplete: false, labels: ['09 Mar'] });
  act(() => result.current.chooseDay(dayjs('2027-03-10')));
  expect(result.current.isComplete).toBe(false);
});

it('goes on to the next day at the resort’s midnight', () => {
  // The offset fixes the instant at thirty seconds before midnight at +08:00, so the minute below
  // crosses it. The second day's single time, 10, is then picked by the rule.
  jest.useFakeTimers({ now: new Date('2027-03-05T23:59:30+08:00') });
  const { result } = renderHook(() => useTicketDay(days, 'only'));
  expect(result.current.day).toBe(days[0]);
  act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toMatchObject({ day: days[1], time: { id: '10' } });
  jest.useRealTimers();
});

it('reads the performances of a show’s day', () => {
  const date = { 'a:SID': '1', 'a:SSCHID': '7', 'a:sschCode': 'C', 'a:sschDate': '2027-03-05T00:00:00' };
  const [day] = readShowDays([{ ...date, 'a:sschTime': ['2027-03-05T14:00:00', '2027-03-05T20:30:00'] }]);
  expect(day.times?.map(({ label }) => label)).toEqual(['02:00 pm', '08:30 pm']);
});

it('counts tickets up to the limit and keeps the chosen times of a combined one', () => {
  const times = (...ids: string[]) => ({
    'a:subEventName': 'Cinema',
    'a:lstSubEventSchedules': ids.map((id) => ({ 'a:TimeDetail': id, 'a:ComboID': id })),
  });
  // Only the row with EventType 1 gets parts, which is why the Adult rate ends with no timeIds.
  const rates = readTicketRates([
    { 'b:pplDisplayDesc': ['Adult'] },
    {
      'b:pplDisplayDesc': ['Combo'],
      'b:EventType': ['1'],
      comboItemSchedule: [times('11', '12'), times('21')],
    },
  ]);
  const { result } = renderHook(() => useTicketCounts(rates, 3));
  act(() => result.current.raise(1));
  // Part 0 changes from its first time, 11, to 12, while part 1 is left at 21. The next raise
  // shows that a higher count keeps the choice; two Combo and one Adult then reach the limit of 3.
  act(() => result.current.chooseTime(1, 0, '12'));
  act(() => result.current.raise(1));
  act(() => result.current.raise(0));
  expect(result.current.isFull).toBe(true);
  expect(result.current.chosen).toMatchObject([
    { rate: { label: 'Adult' }, count: 1, timeIds: [] },
    { rate: { label: 'Combo' }, count: 2, timeIds: ['12', '21'] },
  ]);
  // Adult falls from 1 to 0 and so leaves the chosen rates.
  act(() => result.current.lower(0));
  expect(result.current.chosen).toHaveLength(1);
});
