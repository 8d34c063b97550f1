/*
 * Checks how hotel dates and room answers are read, from the first stay that a search proposes to
 * the labels on a package's ticket. The functions are called directly with small literal inputs,
 * so no screen is rendered. Dates go through the two helpers below, which fix the year and shorten
 * the results to day and month.
 */
import dayjs from 'dayjs';
import { toRoomInfo } from '../../booking/roomInfo';
import { defaultStay } from '../../booking/stay';
import { hasBlockedNight } from './addRoom/blockedNights';
import { labelDates, readPackageTicket, ticketDay } from './addRoom/packageTicket';
import { inCurrency } from './search/promotionPrices';

/**
 * Without a time, dayjs takes the text as local midnight, so equal texts give equal timestamps.
 */
const day = (text: string) => dayjs(`2027-${text}`);
const write = ({ start, end }: ReturnType<typeof defaultStay>) =>
  `${start.format('DD/MM')} ${end.format('DD/MM')}`;

it.each([
  ['tonight', [], '10/03 11/03'],
  ['the first night that is offered', [12, 13], '12/03 13/03'],
  ['no night that has passed', [8, 14], '14/03 15/03'],
])('a search begins with %s', (_, offered, stay) => {
  // Offered nights are passed as milliseconds. A date below 10 needs its zero: 8 becomes "03-08".
  const days = offered.map((date) => day(`03-${date < 10 ? '0' : ''}${date}`).valueOf());
  expect(write(defaultStay(days, day('03-10')))).toBe(stay);
});

it('a stay is blocked by its nights, not by the day of departure', () => {
  // From 30 January to 1 February the nights are the 30th and the 31st, so the -1 of 1 February
  // doesn't count. One night later it does. A price of 0 blocks nothing, and neither does a night
  // without a rate, as on 3 February.
  const prices = { '01-30': 350, '01-31': 0, '02-01': -1, '02-02': -2 };
  const rates = Object.fromEntries(
    Object.entries(prices).map(([date, price]) => [
      day(date).valueOf(),
      { price, ppid: '', pprdid: '', ppdProductID: '' },
    ]),
  );
  const isBlocked = (start: string, end: string) =>
    hasBlockedNight({ start: day(start), end: day(end) }, rates);
  expect([isBlocked('01-30', '02-01'), isBlocked('01-31', '02-02'), isBlocked('02-03', '02-04')]).toEqual([
    false,
    true,
    false,
  ]);
});

it('reads a room of a promotion, which has members of its own', () => {
  const room = toRoomInfo({
    'b:PPID': ['7'],
    'b:RoomName': ['Deluxe'],
    'b:RoomMinCashRate': ['0'],
    'b:RoomImage': ['https://pictures/1.webp'],
  });
  expect(room).toMatchObject({
    ppid: '7',
    roomName: 'Deluxe',
    roomImage: 'https://pictures/1.webp',
    isComp: false,
  });
});

it.each([
  ['0.00', true],
  ['0.01', false],
  ['', false],
])('a room at "%s" is free: %s', (rate, isComp) => {
  // An empty rate has to be told from zero, although Number('') is 0 as well.
  expect(toRoomInfo({ 'a:RoomMinCashRate': [rate] }).isComp).toBe(isComp);
});

it('prices a promotion in the currency of the member', () => {
  const room = toRoomInfo({
    'b:RoomMinCashRate': ['395.00'],
    'b:RoomMaxCashRate': ['-1'],
    'b:RoomMinVPRate': ['3160'],
  });
  // 395.00 / 3.3000 is 119.696…, shown as "119.70". At a rate of 1.0000 no converted price is
  // added.
  expect(inCurrency(room, '3.3000')).toEqual({ ...room, priceInCurrency: '119.70' });
  expect(inCurrency(room, '1.0000')).toEqual(room);
});

it('reads the dates of a package’s ticket', () => {
  const date = (sschDate: string) => ({
    'a:ProductID': 'TP1',
    'a:TPID': '1',
    'a:sttCode': 'DAY',
    'a:SSCHID': '1',
    'a:sschDate': sschDate,
  });
  const dates = [date('2/1/2027 12:00:00 AM')];
  // The month comes first: "2/1/2027" is 1 February.
  expect(ticketDay(dates[0]).format('DD MMM YYYY')).toBe('01 Feb 2027');
  expect(readPackageTicket({ 'a:Value_lstComboBalance': dates })).toMatchObject({ isCombo: true });
  expect(
    readPackageTicket({ 'a:Value_lstEventBalance': dates, 'a:Value_lstComboBalance': dates }),
  ).toMatchObject({ isCombo: false });
  expect(() => readPackageTicket({ 'a:Value_lstEventBalance': [] })).toThrow();

  const days = ['11/22/2022 11:00:00 AM', '11/23/2022 11:00:00 AM', '11/22/2022 06:00:00 PM'].map(date);
  // Two entries fall on 22 November, so their labels need the time; the 23rd occurs once and goes
  // without.
  expect(labelDates(days).map(({ label }) => label)).toEqual([
    '22 Nov 2022, 11:00 AM',
    '23 Nov 2022',
    '22 Nov 2022, 06:00 PM',
  ]);
});
