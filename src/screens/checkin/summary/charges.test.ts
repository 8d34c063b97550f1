/*
 * Checks when the automatic check-in is preset or locked, which lines and totals the charges give,
 * and what goes to the hotels' system. The builders make single records, charges joins them into a
 * full set, and each test replaces just the parts it is about through more.
 */
import type { HotelTaxItem, RoomFeatureOption } from '../../../store/checkinRecords';
import {
  type Charges,
  chargeLines,
  disableAutoCheckIn,
  isAutoCheckInAtFirst,
  pointsText,
  roomRequests,
  totalsOf,
} from './charges';

/**
 * One number serves as price and points, so a single figure shows up in both totals.
 */
const early = (Amount: number) => ({
  RoomNo: '1204',
  EarlyCheckInCharge: { Amount, RequestCode: 'ECI' },
  EarlyCheckInVpCharge: Amount,
});
const tax = (RequestCode: string, TotalAmount: string): HotelTaxItem => ({
  RequestCode,
  NoOfNights: '2',
  UnitPrice: '10.00',
  TotalAmount,
  TotalVpAmount: TotalAmount,
});
/**
 * Only SelectGroup '2' is priced; with '1' the line costs 0 whatever Amount says.
 */
const request = (SelectGroup: string, Amount: string, VpAmount?: string): RoomFeatureOption => ({
  SelectGroup,
  RoomFeatureCode: 'HFL',
  SpecialRequestCode: 'SRHFL',
  FeatureDesc: 'High floor',
  Amount,
  Quantity: '5',
  VpAmount,
});
/**
 * With '2' and 'VC' the room counts as ready, with '1' and 'VD' as not. The cast spares the fields
 * that these rules don't read.
 */
const stay = (PreassignRoom: string, HKStatus: string) =>
  ({ FolioID: '1', PreassignRoom, HKStatus }) as Charges['checkinRoomData'];
const charges = (more: Partial<Charges> = {}): Charges => ({
  checkinRoomData: stay('2', 'VC'),
  assignedRoomData: early(0),
  tourismTaxInfo: null,
  sustainabilityChargeInfo: null,
  specialRequestData: [],
  isRoomAvailable: true,
  ...more,
});
/**
 * Meets all the conditions for dropping the early charge of 50: the room isn't ready,
 * PreassignCharge is exactly 0, and the tourism tax is present but 0. With null for that tax the
 * charge would stay.
 */
const unready = (more: Partial<Charges> = {}) =>
  charges({
    checkinRoomData: stay('1', 'VD'),
    assignedRoomData: { ...early(50), PreassignCharge: { Amount: 0, RequestCode: 'PRA' } },
    tourismTaxInfo: tax('TT', '0.00'),
    ...more,
  });

// The last two values of a row are isChosen and isLocked. Having nothing to pay locks the choice
// as well, and a free request does so just by being in the list.
it.each([
  ['no room', charges({ isRoomAvailable: false }), true, true],
  ['an early check-in alone', charges({ assignedRoomData: early(30) }), false, false],
  ['nothing to pay', charges(), false, true],
  ['a tax', charges({ assignedRoomData: early(30), tourismTaxInfo: tax('TT', '20.00') }), false, true],
  [
    'a free request',
    charges({ assignedRoomData: early(30), specialRequestData: [request('1', '0')] }),
    false,
    true,
  ],
  ['a room that isn’t clean', unready(), true, true],
])('with %s decides on the automatic check-in', (_, given, isChosen, isLocked) => {
  expect([isAutoCheckInAtFirst(given), disableAutoCheckIn(given)]).toEqual([isChosen, isLocked]);
});

// In the last case the early charge is dropped although isAutoCheckIn is false, because the room
// isn't ready. The pre-assigned room keeps its line even at 0.00.
it('asks nothing for being early of those who wait', () => {
  const given = charges({ assignedRoomData: early(30) });
  const lines = chargeLines(given, false);
  expect(lines).toEqual([{ title: { key: 'early_check_in' }, price: '30.00', points: '30' }]);
  expect(totalsOf(lines, given)).toEqual({ totalPayment: 30, totalVp: 30 });
  expect(chargeLines(given, true)).toEqual([]);
  expect(chargeLines(unready(), false)).toEqual([
    { title: { key: 'pre_assigned_room' }, price: '0.00', points: '0' },
  ]);
});

// The sum is made in cents: 1010 + 2020 + 0 + 330 = 3360, which gives 33.6 with no floating-point
// remainder. The points are 10.1 + 20 + 3.3 = 33.4, as the free request has none.
it('adds up to whole cents', () => {
  const given = charges({
    assignedRoomData: early(10.1),
    specialRequestData: [request('2', '20.2', '20'), request('1', '0')],
    sustainabilityChargeInfo: tax('SC', '3.30'),
  });
  const totals = totalsOf(chargeLines(given, false), given);
  expect(totals).toEqual({ totalPayment: 33.6, totalVp: 33.4 });
  expect([pointsText(totals.totalVp), pointsText(33)]).toEqual(['33.40', '33']);
});

// The sustainability charge of 0.00 and the free request drop out, while the pre-assigned room is
// sent even with an amount of 0.
it('lists the charges in the order that the hotels’ system wants', () => {
  const given = unready({
    tourismTaxInfo: tax('TT', '20.00'),
    sustainabilityChargeInfo: tax('SC', '0.00'),
    specialRequestData: [request('1', '0'), request('2', '20.00', '20')],
  });
  expect(roomRequests(given)).toEqual([
    { requestCode: 'TT', quantity: '2', unitPrice: '10.00', paidAmt: '20.00' },
    { requestCode: 'PRA', quantity: '1', unitPrice: '0', paidAmt: '0' },
    { requestCode: 'ECI', quantity: '1', unitPrice: '50', paidAmt: '50' },
    { requestCode: 'SRHFL', quantity: '1', unitPrice: '20.00', paidAmt: '20.00' },
  ]);
});
