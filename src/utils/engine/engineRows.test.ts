/*
 * Tests how the booking engine's answers become cart lines, picture addresses and flat rows of
 * text. Inputs copy the shape of XML turned into JSON, where a value stands in a one-element list,
 * and two builders wrap plain texts that way. The cases cover two opposite rules: a list drops a
 * bad row and keeps the rest, whereas one unpriced row makes the whole cart unreadable. Answers
 * are passed explicitly throughout, because several readers fall back to recorded samples when
 * called with no argument.
 */
import { getCartResponse, groupByOTCSMID } from './cartRows';
import { engineImageUrl } from './engineImage';
import {
  getAddonDetails,
  getHotelList,
  getShowDates,
  getShowRates,
  getTPDates,
  transformRateCalendarJSONToAppData,
} from './engineRows';

/** A row as the engine sends it. */
const row = (fields: Record<string, string>) =>
  Object.fromEntries(Object.entries(fields).map(([name, text]) => [name, [text]]));

/**
 * A null field as the engine marks it: an element that has attributes but no text.
 */
const NIL = [{ $: { 'i:nil': 'true' } }];

/**
 * A complete, priced row. The given fields are spread last and replace the defaults, so each test
 * names just what it is about.
 */
const cartRow = (fields: Record<string, string>) =>
  row({
    'a:ProductName': 'Theme park',
    'a:ProductType': 'Normal',
    'a:ProductID': 'TP1',
    'a:CheckInDate': '2026-01-01T00:00:00',
    'a:CheckOutDate': '2026-01-01T00:00:00',
    'a:Rate1': '100.00',
    'a:PPID': '1',
    'a:OTCdetailID': '1',
    'a:OTCSMID': '1',
    'a:ProductDate': '2026-01-01T00:00:00',
    'a:ProductQuantity': '1',
    'a:OTCID': '1',
    'a:sschCode': '',
    'a:ProductTime': '2026-01-01T09:00:00',
    'a:dcCode1': 'MYR',
    'a:isPackage': 'false',
    'a:DPMID1': '0',
    'a:ShowSeat': '',
    ...fields,
  });

describe('the cart', () => {
  it('makes one line of the days of a stay', () => {
    // The rows share product, type, quantity and package flag, so they merge: 100 + 100 + 0.10 is
    // written as "200.1". The payment mode goes from "1" to "2" and stays there, since the "0" of
    // the third row is no known mode. The prices of the days keep the text that was sent.
    const result = [
      cartRow({ 'a:DPMID1': '1' }),
      cartRow({ 'a:DPMID1': '2', 'a:ProductDate': '2026-01-02T00:00:00' }),
      cartRow({ 'a:ProductDate': '2026-01-03T00:00:00', 'a:Rate1': '0.10' }),
    ];
    expect(getCartResponse({ result })).toMatchObject([
      {
        'a:Rate1': '200.1',
        subTotal: '200.1',
        'a:DPMID1': '2',
        daysValue: [
          { dataVal: '03 Jan 2026', price: '0.10' },
          { dataVal: '02 Jan 2026', price: '100.00' },
          { dataVal: '01 Jan 2026', price: '100.00' },
        ],
      },
    ]);
  });

  it('keeps ticket types of different quantities apart: 2 at 25 and 1 at 30 are 80', () => {
    // Merged into one line, the rates would add up to 55 and be multiplied by the first row's
    // quantity, which makes 110. Both lines still belong to one group, as that goes by the
    // product's id alone.
    const lines = getCartResponse({
      result: [cartRow({ 'a:Rate1': '25', 'a:ProductQuantity': '2' }), cartRow({ 'a:Rate1': '30' })],
    });
    const total = lines?.reduce(
      (sum, line) => sum + Number(line['a:Rate1']) * Number(line['a:ProductQuantity']),
      0,
    );
    expect(total).toBe(80);
    expect(groupByOTCSMID(lines ?? [])).toEqual([{ 'a:OTCSMID': '1', details: lines }]);
  });

  // No response at all gives an empty cart; an answer without rows gives undefined, which callers
  // must tell apart.
  it.each([
    [undefined, []],
    [{}, undefined],
    [{ result: [] }, undefined],
  ])('gives for %p %p', (response, lines) => {
    expect(getCartResponse(response)).toEqual(lines);
  });

  it('never leaves out what will be charged: a row without a price makes the cart unreadable', () => {
    // Without this id the row is dropped while flattening, and the cart notices that fewer rows
    // came out than were sent.
    const { 'a:OTCSMID': _, ...incomplete } = cartRow({});
    // These rows survive flattening and fail on their amounts instead. The empty texts matter
    // because `Number('')` is 0, which would pass for a price.
    const broken = [
      ['a:Rate1', 'free'],
      ['a:Rate1', ''],
      ['a:ProductQuantity', ''],
    ];
    const rows = broken.map(([field, text]) => cartRow({ [field]: text }));
    for (const row of [incomplete, ...rows])
      expect(getCartResponse({ result: [cartRow({}), row] })).toBeUndefined();

    // The date is only shown, so an unreadable one doesn't spoil the cart and is passed on as it
    // came.
    const undated = getCartResponse({ result: [cartRow({ 'a:ProductDate': 'any day' })] });
    expect(undated).toMatchObject([{ subTotal: '100.00', daysValue: [{ dataVal: 'any day' }] }]);
  });
});

it('leaves out a row that lacks a field or its date, and keeps the others', () => {
  const date = { 'a:SID': '1', 'a:sschDate': '2026-01-01T00:00:00', 'a:sschCode': 'A', 'a:SSCHID': '9' };
  // The times stay a list, unlike the other fields, which are flattened to single texts.
  const good = { ...row(date), 'a:sschTime': ['2026-01-01T15:00:00', '2026-01-01T20:00:00'] };
  const noTime = row(date);
  const noDate = { ...good, 'a:sschDate': NIL };
  expect(getShowDates({ result: [noTime, noDate, good] })).toEqual([
    { ...date, 'a:sschTime': good['a:sschTime'] },
  ]);
});

it('bears a list that is null, a row that is no list, and values without a list', () => {
  // Null counts as an answer with an empty list; only a missing result throws.
  expect(getHotelList({ result: null })).toEqual([]);
  // The name is escaped twice, so it has to be decoded down to a plain "&".
  const hotel = { 'a:HotelID': 5, 'a:HotelName': ['Rock &amp;amp; Roll'], 'a:HotelImage': null };
  expect(getHotelList({ result: hotel })).toEqual([
    expect.objectContaining({ 'a:HotelID': '5', 'a:HotelName': 'Rock & Roll', 'a:HotelImage': '' }),
  ]);
  const seat = row({ 'b:PPRDID': '1', 'b:pplDisplayDesc': 'PS1' });
  // Rates nested in the answer's only row must read the same as rates sent as rows.
  const within = { 'a:lstShowRates': { 'b:DC_ShowRate': seat } };
  expect(getShowRates({ result: within })).toEqual(getShowRates({ result: [seat] }));
});

// An address is cut out from where "http" begins, a bare folder gives an empty text, and a file
// name gets the configured base in front.
it.each([
  ['images/themepark/https://images.resort.example/a.jpg', /^https:\/\/images\.resort\.example\/a\.jpg$/],
  ['images/themepark/', /^$/],
  ['images/hotel/a.jpg', /.\/images\/hotel\/a\.jpg$/],
])('finds the picture %s', (name, address) => {
  expect(engineImageUrl(name)).toMatch(address);
});

it('fails when the answer has no rows', () => {
  expect(() => getHotelList({})).toThrow();
  expect(() => getShowRates({})).toThrow();
});

it('gives slots to days with several times only', () => {
  const slot = row({
    'b:tsldTPSCHID': '5',
    'b:tsldsschCode': 'AM',
    'b:tsldtpschTime': '2026-01-01T09:00:00',
  });
  const day = (id: string) => ({
    ...row({ 'a:tpId': '1', 'a:TPSCHID': id, 'a:sschDate': '2026-01-01T00:00:00', 'a:tpschDuration': '60' }),
    'a:TimeSlotList': [{ 'b:TimeSlotListData': [slot, slot] }],
  });
  const withoutSlots = { ...day('0'), 'a:TimeSlotList': [''] };
  // Three days go in and two come out. The first says "0", meaning several times, but brings none,
  // so it is left out. The last has an id of its own, so its slots are ignored although they were
  // sent.
  const [several, single] = getTPDates({ result: [withoutSlots, day('0'), day('7')] });
  expect(several['a:TimeSlotList']).toHaveLength(2);
  // The duration comes from the day's row, as the slots carry none.
  expect(several['a:TimeSlotList']?.[0]).toMatchObject({
    TPSCHID: '5',
    SCHTIME: '2026-01-01T09:00:00',
    TPSCDURATION: '60',
  });
  expect(single).not.toHaveProperty('a:TimeSlotList');
});

it('lists add-ons by kind', () => {
  const ticket = row({
    'b:SID': '1',
    'b:checkIn': '',
    'b:checkOut': '',
    'b:slDisplayDesc': 'Show',
    'b:sImageURL': '',
  });
  // Values with attributes arrive as objects with their text under "_", and must read like plain
  // ones.
  const hotel = {
    HID: [{ _: '8' }],
    hlDisplayDesc: ['Inn &amp;amp; Spa'],
    hImageURL: [{ _: 'a.jpg', $: {} }],
  };
  const answer = {
    'a:lstReturnAddOnTP': [{ $: {} }],
    'a:lstReturnAddOnShow': [{ 'b:DC_AddOnShow': [ticket] }],
    'a:lstReturnAddOnHotel': [{ 'b:DC_AddOnHotel': [hotel] }],
  };
  expect(getAddonDetails({ result: [answer] })).toEqual([
    {
      type: 'SH',
      'b:SID': '1',
      'b:checkIn': '',
      'b:checkOut': '',
      'b:slDisplayDesc': 'Show',
      'b:sImageURL': '',
    },
    expect.objectContaining({ type: 'HO', HID: '8', hlDisplayDesc: 'Inn & Spa', hImageURL: 'a.jpg' }),
  ]);
  // A list element without entries yields no items, and no items at all is null rather than an
  // empty list.
  expect(getAddonDetails({ result: [{ 'a:lstReturnAddOnTP': [{ $: {} }] }] })).toBeNull();
});

it('maps rates to local days, the last row of a day winning', () => {
  const night = (date: string, rate: string) =>
    row({
      'a:dtStayDate': date,
      'a:prhmRate1': rate,
      'a:PPID': '1',
      'a:PPRDID': '2',
      'a:ppdProductID': 'HO3',
    });
  // The second row overwrites the first under the same midnight, and its -1 is kept because only
  // prices that aren't numbers are skipped. The row without a date is dropped.
  const result = [night('2026-01-01T00:00:00', '100.0'), night('2026-01-01T00:00:00', '-1'), night('', '5')];
  expect(transformRateCalendarJSONToAppData({ isSuccessful: true, result })).toEqual({
    [new Date(2026, 0, 1).getTime()]: { price: -1, ppid: '1', pprdid: '2', ppdProductID: 'HO3' },
  });
  // The flag decides alone: the same rows give no rates when the answer reports failure.
  expect(transformRateCalendarJSONToAppData({ isSuccessful: false, result })).toEqual({});
});
