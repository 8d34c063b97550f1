/*
 * Runs flatteners of `utils` over recorded answers and pins down the row counts, first rows and
 * totals that come out. It also holds some of them to a distinction: a call without arguments
 * reads a recording, while a call with a missing answer must throw or yield no data.
 */
import { convertCMSDateToAppData } from '../utils/dates/bookingDates';
import { getCartResponse } from '../utils/engine/cartRows';
import {
  getAddonDetails,
  getHotelList,
  getShowDates,
  getShowList,
  getShowRates,
  getSpecialEventProductResponse,
  getTPDates,
  transformRateCalendarJSONToAppData,
} from '../utils/engine/engineRows';
import { getIteraryJson } from '../utils/trips/trips';
import { CART_RESPONSE, HOTEL_CART_RESPONSE, HOTEL_LIST } from './bookingEngineSamples';

describe('a flattener that is called with nothing', () => {
  it.each([
    [getSpecialEventProductResponse, 2, { 'a:PID': '9362', 'a:tpschTime': '2018-11-01T13:00:00' }],
    [getShowList, 31, { 'a:PID': '10104', 'a:SID': '626', 'a:prhmRate1': '0' }],
    [getShowDates, 31, { 'a:SSCHID': '134162', 'a:sschTime': ['2018-08-02T20:00:00'] }],
    [getTPDates, 31, { 'a:sschDate': ['2018-12-01T00:00:00'] }],
    [getShowRates, 3, { 'b:ProductID': 'SH102568', 'b:SeatBalance': '770', 'b:sttCode': 'PS3' }],
    [getAddonDetails, 2, { type: 'TP', 'b:SID': '638' }],
    [getIteraryJson, 5, { tripDate: ['2018-09-07T00:00:00', '2018-09-11T00:00:00'] }],
  ])('reads a recorded answer: %p', (flatten, count, first) => {
    const rows = flatten();
    expect(rows).toHaveLength(count);
    // Only the fields named in the table are compared; the row may hold more.
    expect(rows?.[0]).toMatchObject(first);
  });

  it('reads a recorded month, leaving out a day that no calendar has and a row without one', () => {
    const rates = transformRateCalendarJSONToAppData();
    // Months count from zero in a `Date`, so 7 becomes 6 for July; the keys are local midnights in
    // milliseconds.
    const priceOf = (month: number, day: number) => rates[new Date(2018, month - 1, day).getTime()]?.price;
    expect(Object.keys(rates)).toHaveLength(29 + 3);
    expect([priceOf(6, 30), priceOf(7, 1), priceOf(7, 19), priceOf(7, 20)]).toEqual([-1, 134, undefined, 0]);
  });

  it('has no days without a text', () => {
    expect(convertCMSDateToAppData()).toEqual([]);
  });
});

// An explicit `undefined` would set off a default parameter just as no argument does, so the
// flatteners have to tell the two calls apart in another way.
it('never takes an answer that is missing for a recorded one', () => {
  const missing = undefined as unknown as null;
  for (const flatten of [getSpecialEventProductResponse, getShowDates, getTPDates, getShowRates])
    expect(() => flatten(missing)).toThrow();
  expect(getShowList(missing)).toBeUndefined();
  expect(getAddonDetails(missing)).toBeNull();
  expect(transformRateCalendarJSONToAppData(missing)).toEqual({});
  expect(getIteraryJson(missing)).toBeNull();
});

it('lists recorded hotels, though they lack fields', () => {
  expect(getHotelList(HOTEL_LIST)).toHaveLength(2);
});

// Each total equals the sum of the rows' `Rate1`: 25 + 30 + 25 + 30 for tickets, 160 + 100 + 100 +
// 100 for rooms.
it.each([
  ['tickets', CART_RESPONSE, 110],
  ['rooms', HOTEL_CART_RESPONSE, 460],
])('holds a cart of %s that can be paid', (_, cart, total) => {
  const lines = getCartResponse(cart);
  expect(lines?.reduce((sum, line) => sum + Number(line.subTotal), 0)).toBe(total);
});
