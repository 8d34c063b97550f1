/*
 * Runs the hotel-system operations against the app's real store, with the adapter's requests
 * replaced by canned answers. A test puts an answer under the procedure's name, calls an
 * operation, then checks what it returned or threw, what it left in the store and which requests
 * went out, in order. The store, the table of answers and the record of calls are shared by the
 * tests, so they are set back before each one, with the same stay opened again.
 */
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import i18n from '../../i18n/i18n';
import type { CheckinGuest, CheckinReservation } from '../../store/checkinRecords';
import { CheckinActions } from '../../store/checkinSlice';
import { store } from '../../store/store';
import { toCheckInItem } from '../../utils/trips/tripItems';
import { GET_CHECKIN_FOLIO_INFO, UPDATE_CHECK_IN_STATUS } from './checkIn';
import { failureText } from './client';
import { BREAK_MULTINIGHT, GET_MULTINIGHT_INFO, MERGE_MULTINIGHT } from './multiNight';
import { CHECK_AND_ADD_TRANSACTION_RECORD, POST_FIT_ADV_PAYMENT_WITH_ROOM_REQ } from './payment';
import { GET_RESERVATION, openStay, SET_CHECKIN_ROOM_DATA } from './reservation';
import { GET_ROOM_AVAILABLILITY, ROOM_SEARCH_AND_ASSIGN_WITH_MIWA_UPD, UNASSIGN_ROOM } from './rooms';
import { GET_HOTEL_TAX_INFO, GET_MULTINIGHT_TOURISM_TAX_INFO } from './taxes';

/**
 * The spy sits on the prototype, so it also catches requests of adapters that were created when
 * the services were imported.
 */
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
/**
 * Keyed by procedure. An `Error` is thrown as if the connection had failed; anything else is the
 * answer.
 */
const answers: Record<string, Record<string, unknown> | Error> = {};
/**
 * The procedures in the order of sending, since the mock was last reset or cleared.
 */
const sent = () => send.mock.calls.map(([procedure]) => procedure);
const checkin = () => store.getState().checkin;

const stay: CheckinReservation = {
  PropertyCode: '8',
  FolioID: '3100001',
  BookingDateTime: '2026-12-01T09:30:00',
  CheckInDateTime: '2026-12-25T15:00:00',
  CheckOutDateTime: '2026-12-27T11:00:00',
  RoomType: 'SUP',
};
const ok = (result: unknown, more = {}) => ({ isSuccessful: true, success: true, result, ...more });
/**
 * A refusal still has `isSuccessful: true`: `success` alone decides here, as `hasSucceeded` needs
 * both.
 */
const no = (msg: unknown, more = {}) => ({ isSuccessful: true, success: false, msg, ...more });

beforeEach(async () => {
  await i18n.changeLanguage('en');
  // The mock reads this same object, so it is emptied in place.
  for (const procedure of Object.keys(answers)) delete answers[procedure];
  // The reset also drops a one-time implementation that a test left unused, and with it the
  // default one, which is why that is set again.
  send.mockReset().mockImplementation(async (procedure) => {
    // A procedure without a prepared answer succeeds with no result, which is enough for
    // operations that only have to work.
    const answer = answers[procedure] ?? ok(undefined);
    if (answer instanceof Error) throw answer;
    return answer;
  });
  store.dispatch(CheckinActions.logout());
  openStay(store.dispatch, stay);
});

it('forgets what belongs to another stay, and only then', () => {
  const item = toCheckInItem({
    PropertyCode: '8',
    FolioID: stay.FolioID,
    CheckInDate: '2026-12-25T15:00:00',
  });
  const tax = { RequestCode: 'TT', NoOfNights: '2', UnitPrice: '10', TotalAmount: '20' };
  store.dispatch(CheckinActions.getTourismTaxInfo(tax));
  store.dispatch(CheckinActions.setReservationNoList('3100001,3100002'));
  store.dispatch(CheckinActions.setIsMainGuest(true));

  // The folio is the one already open, so the tax and the main guest survive.
  SET_CHECKIN_ROOM_DATA(store.dispatch, item);
  expect(checkin()).toMatchObject({ tourismTaxInfo: tax, isMainGuest: true });

  // Only the folio differs, and that is enough to clear them. The item has no check-out date,
  // hence the empty text.
  SET_CHECKIN_ROOM_DATA(store.dispatch, { ...item, FolioID: '3100009' });
  expect(checkin()).toMatchObject({
    tourismTaxInfo: null,
    reservationNoList: null,
    isMainGuest: false,
    checkinRoomData: { FolioID: '3100009', CheckInDateTime: '2026-12-25T15:00:00', CheckOutDateTime: '' },
  });
});

it('drops an answer about a stay that is no longer the one being checked in', async () => {
  answers.GetReservation = ok({ HKStatus: ['VC'], PreassignRoom: ['1'], RoomTypeCode: ['DLX'] });
  // Not awaited, so that the other stay is opened while this answer is still on its way.
  const late = GET_RESERVATION(store.dispatch, stay, true);
  openStay(store.dispatch, { ...stay, FolioID: '3100009' });
  // The caller still gets the answer; only the write to the store is dropped, so the room type
  // stays SUP instead of becoming DLX.
  expect(await late).toMatchObject({ HKStatus: 'VC' });
  expect(checkin().checkinRoomData).toMatchObject({ FolioID: '3100009', RoomType: 'SUP' });

  // What counts is that the open folio doesn't change between request and answer. It is 3100009
  // throughout, so this answer is written although it was asked for 3100001.
  await GET_RESERVATION(store.dispatch, stay, true);
  expect(checkin().checkinRoomData).toMatchObject({ RoomType: 'DLX', HKStatus: 'VC', PreassignRoom: '1' });
});

// Chinese falls back from the message's own `zh` to `msgZH`, and then to the English text.
it.each([
  ['en', { en: 'Full', zh: '客满' }, {}, 'Full'],
  ['mandarin', { en: 'Full', zh: '客满' }, {}, '客满'],
  ['mandarin', 'Full', { msgZH: '满' }, '满'],
  ['mandarin', 'Full', {}, 'Full'],
])('tells in %s why no room is free', async (language, msg, more, expected) => {
  await i18n.changeLanguage(language);
  answers.GetRoomAvailablility = no(msg, more);
  expect(await GET_ROOM_AVAILABLILITY(stay)).toEqual({ isAvailable: false, selectedMsg: expected });
});

it('tells a lost answer from a refusal', async () => {
  answers.GetReservation = new Error('Internet connection');
  // The rejection becomes a plain value to inspect; a call that succeeded by mistake would fail
  // the next check.
  const lost = await GET_RESERVATION(store.dispatch, stay, false).catch((error) => error);
  expect(lost).toMatchObject({ isUnanswered: true, message: i18n.t('auth.went_wrong') });
  answers.GetReservation = no('Not your stay');
  const refused = await GET_RESERVATION(store.dispatch, stay, false).catch((error) => error);
  expect(refused.isUnanswered).toBe(false);
  expect(failureText(refused)).toBe('Not your stay');
});

it('knows stays that can be merged, an empty list, and none', async () => {
  const folio = (id: string, from: string, to: string) => ({
    RoomTypeFolioID: [id],
    ArrivalDate: [from],
    DepartureDate: [to],
  });
  // The first row's arrival and the last row's departure span the merged stay: 25 to 28 December.
  // Without a code in the answer, `code` is 0.
  answers.GetMultiNightInfo = ok([
    folio('1', '2026-12-25', '2026-12-26'),
    folio('2', '2026-12-26', '2026-12-28'),
  ]);
  expect(await GET_MULTINIGHT_INFO(store.dispatch, stay)).toMatchObject({
    reservationNoList: '1,2',
    checkInDate: '2026-12-25',
    checkOutDate: '2026-12-28',
    code: 0,
  });
  expect(checkin().reservationNoList).toBe('1,2');

  // A refusal gives null and leaves the list in the store, whereas the empty list further down
  // succeeds and clears it.
  answers.GetMultiNightInfo = no('');
  expect(await GET_MULTINIGHT_INFO(store.dispatch, stay)).toBeNull();
  expect(checkin().reservationNoList).toBe('1,2');

  answers.GetMultiNightInfo = ok([]);
  expect((await GET_MULTINIGHT_INFO(store.dispatch, stay))?.mergeableFolios).toEqual([]);
  expect(checkin().reservationNoList).toBeNull();
});

it('keeps the taxes that an answer holds and leaves the others', async () => {
  const row = (RequestCode: string, TotalAmount: string) => ({
    RequestCode: [RequestCode],
    TotalAmount: [TotalAmount],
  });
  // The XX row has no place in the store and is passed over. The next answer holds SC alone, so
  // the TT amount of 30.60 must still be there after it.
  answers.GetHotelTaxInfo = ok({ DataDetail: [row('TT', '30.60'), row('XX', '1')] });
  await GET_HOTEL_TAX_INFO(store.dispatch, stay);
  answers.GetHotelTaxInfo = ok({ DataDetail: [row('SC', '6.00')] });
  await GET_HOTEL_TAX_INFO(store.dispatch, stay);
  expect(checkin()).toMatchObject({
    tourismTaxInfo: { TotalAmount: '30.60', TotalVpAmount: '30.60' },
    sustainabilityChargeInfo: { TotalAmount: '6.00' },
  });

  // Two TT rows end as one record, which replaces the one kept above.
  answers.GetMultiNightTourismTaxInfo = ok([row('TT', '10.90'), row('TT', '10.90')]);
  await GET_MULTINIGHT_TOURISM_TAX_INFO(store.dispatch, stay);
  expect(checkin().tourismTaxInfo).toMatchObject({ TotalAmount: '20.00', TotalVpAmount: '20' });
});

it('gives the room back when the merged stays can’t have it', async () => {
  answers.RoomSearchAndAssignWithMiwaUpd = ok({
    RoomNo: ['1204'],
    EarlyCheckInCharge: [{ Amount: 50, RequestCode: 'EC' }],
  });
  answers.MultiNightRoomAssignmentWithUpdateMIWA = no('Taken');
  const search = (list?: string) =>
    ROOM_SEARCH_AND_ASSIGN_WITH_MIWA_UPD(store.dispatch, stay, [{ RoomFeatureCode: 'HF' }], list);

  // An empty list means that no stays are merged, so the single search is the only request. Lists
  // of one, such as the room number and the charge, come out as plain values.
  await search('');
  expect(sent()).toEqual(['RoomSearchAndAssignWithMiwaUpd']);
  expect(checkin().assignedRoomData).toMatchObject({
    RoomNo: '1204',
    EarlyCheckInCharge: { Amount: 50, RequestCode: 'EC' },
    EarlyCheckInVpCharge: 50,
  });

  // The room is found first and then refused for the merged stays. The caller sees that refusal,
  // and the last request gives the room back.
  await expect(search('3100001,3100002')).rejects.toThrow('Taken');
  expect(sent().at(-1)).toBe('RoomUnAssignWithMiwaUpd');
  await Promise.resolve();
});

it('changes a stay in the order in which the guest did, however slow the first answer is', async () => {
  answers.RoomSearchAndAssignWithMiwaUpd = ok({ RoomNo: ['1204'] });
  let release = () => {};
  // Holds the first request open. `release` gets its real function only once that request is sent,
  // so it must not be called earlier.
  send.mockImplementationOnce(() => new Promise((resolve) => (release = () => resolve(ok(undefined)))));
  void UNASSIGN_ROOM(store.dispatch, stay);
  void BREAK_MULTINIGHT(store.dispatch, { ...stay, reservationNoList: '1,2' });
  void MERGE_MULTINIGHT({ propertyCode: '8', reservationNoList: '1,2' });
  void UPDATE_CHECK_IN_STATUS(false, stay.FolioID);
  const searching = ROOM_SEARCH_AND_ASSIGN_WITH_MIWA_UPD(store.dispatch, stay, []);
  // A timer fires after the pending promise callbacks, so a second request that didn't wait its
  // turn would show up by now.
  await new Promise((then) => setTimeout(then));
  expect(sent()).toEqual(['RoomUnAssignWithMiwaUpd']);
  release();
  await searching;
  expect(sent().slice(1)).toEqual([
    'BreakMultiNight',
    'MergeMultiNight',
    'UpdateCheckInStatus',
    'RoomSearchAndAssignWithMiwaUpd',
  ]);
  // The release of the room was asked for before the search, so the room found last remains.
  expect(checkin().assignedRoomData?.RoomNo).toBe('1204');
});

it('releases merged stays first, and nothing more when that fails', async () => {
  await UNASSIGN_ROOM(store.dispatch, { ...stay, reservationNoList: '1,2' });
  expect(sent()).toEqual(['MultiNightRoomUnAssignmentWithUpdateMIWA', 'RoomUnAssignWithMiwaUpd']);
  // Forgets the calls but keeps the implementation, unlike a reset.
  send.mockClear();
  answers.MultiNightRoomUnAssignmentWithUpdateMIWA = no('Locked');
  await expect(UNASSIGN_ROOM(store.dispatch, { ...stay, reservationNoList: '1,2' })).rejects.toThrow(
    'Locked',
  );
  // The merged release was refused, so the request for the single stay is not sent.
  expect(sent()).toHaveLength(1);
});

it('notes payments down as the system takes them', async () => {
  const charge = {
    reservation: stay,
    totalAmt: '0',
    roomRequest: '[]',
    paymentModeCode: 'VC',
    paymentId: '2',
  };
  const guest = { user_id: '100', first_name: 'AISHA', last_name: 'RAHMAN' } as CheckinGuest;
  // A total of "0" counts as no amount and is sent as empty text.
  await CHECK_AND_ADD_TRANSACTION_RECORD(charge, [guest], 'PAYMENT_PENDING');
  expect(send.mock.lastCall?.[1]).toMatchObject({ krxId: '100', totalAmt: '', reservationNo: '3100001' });

  const result = { transactionID: 'T1', error: 'Customer cancelled' };
  // Passing a failure status is what makes the posting unsuccessful and lets the gateway's error
  // through as the reason. The result has no document number, so `refNo` stays empty.
  await POST_FIT_ADV_PAYMENT_WITH_ROOM_REQ(charge, result, 'PAYMENT_CANCELLED');
  expect(send.mock.lastCall?.[1]).toMatchObject({
    transactionSuccess: false,
    transactionStatus: 'PAYMENT_CANCELLED',
    transactionStatusReason: 'Customer cancelled',
    transactionId: 'T1',
    refNo: '',
  });
});

it('tells the room of a checked-in stay only', async () => {
  // The folio comes as a number and the server's time as text; they must come out the other way
  // round. A missing hotel name becomes empty text.
  answers.GetCheckedInFolioInfo = ok({
    PropertyCode: '8',
    FolioID: 3100001,
    RoomData: { RoomNumber: '1204', RoomTowerName: 'Tower 1', RoomFloorCode: '12' },
    EarlyCheckInCharge: { Amount: 50 },
    ServerTime: '1798160400000',
  });
  expect(await GET_CHECKIN_FOLIO_INFO(stay.FolioID)).toMatchObject({
    FolioID: '3100001',
    RoomNo: '1204',
    Tower: 'Tower 1',
    HotelName: '',
    EarlyCheckInVpCharge: 50,
    ServerTime: 1798160400000,
  });
  // A refusal is not an error here: `openRoom` takes the null as a sign to show the queue.
  answers.GetCheckedInFolioInfo = no('Not checked in');
  expect(await GET_CHECKIN_FOLIO_INFO(stay.FolioID)).toBeNull();
});
