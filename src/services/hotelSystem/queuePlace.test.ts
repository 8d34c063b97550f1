import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { systemAlert } from '../../platform/systemAlert';
import type { CheckedInRoomData } from '../../store/checkinRecords';
import { CheckinActions } from '../../store/checkinSlice';
import { DigitalKeyActions } from '../../store/digitalKeySlice';
import { store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { keepPlace, regainPlace } from './queuePlace';
import { openStay } from './reservation';
import { notePayment } from './stayPayments';

jest.mock('../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

const hotel = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const reservation = {
  PropertyCode: '8',
  FolioID: '3100001',
  BookingDateTime: '',
  CheckInDateTime: '2026-12-25T15:00:00',
  CheckOutDateTime: '2026-12-27T11:00:00',
  RoomType: 'SUP',
};
const charge = { reservation, totalAmt: '50', roomRequest: '[]', paymentModeCode: 'VC', paymentId: '2' };

/** The app is closed while a guest who waits is at the card gateway. */
async function closeWhilePaying() {
  store.dispatch(UserActions.loginSuccess('10045821', ''));
  const { checkInStatus } = store.getState().digitalKey;
  store.dispatch(DigitalKeyActions.setCheckinRoomDataDk(reservation as unknown as CheckedInRoomData));
  store.dispatch(DigitalKeyActions.setCheckInStatus({ ...checkInStatus, isRequestedAutoCheckIn: true }));
  await keepPlace(charge);
  notePayment(store.dispatch, reservation, 'unclear');
  store.dispatch(UserActions.logout());
}

const reserved = { ResvStatus: '2', InHouseStatus: '1' };

/** What a start asks of the hotel, which answers with this about the stay and its payment. */
async function start(payment: object | 'lost', stay: object = reserved) {
  hotel.mockReset();
  hotel.mockImplementation(async (procedure) => {
    if (procedure === 'CreateAndCheckTransactionRecord') {
      if (payment === 'lost') throw new Error('No connection');
      return payment as never;
    }
    return { success: true, result: procedure === 'GetReservation' ? stay : {} } as never;
  });
  store.dispatch(CheckinActions.setStayPayments({}));
  store.dispatch(UserActions.loginSuccess('10045821', ''));
  await regainPlace(store.dispatch);
  const waits = hotel.mock.calls.filter(([procedure]) => procedure === 'UpdateCheckInStatus');
  store.dispatch(UserActions.logout());
  return waits.map(([, request]) => request);
}

const refused = (msg: string) => ({ success: false, msg });
const waiting = [{ requestAutoCheckIn: true, reservationNo: '3100001' }];

beforeEach(async () => {
  jest.clearAllMocks();
  await closeWhilePaying();
});

it.each([
  ['was not paid', { success: true }, reserved, waiting, []],
  ['was paid', refused('985: paid'), reserved, [], []],
  ['has begun elsewhere', { success: true }, { ...reserved, InHouseStatus: '2' }, [], []],
  ['is with the bank', refused('984: at the bank'), reserved, [], []],
  ['can’t be asked about', 'lost' as const, reserved, [], waiting],
])('waits again, once, for a stay that %s', async (_, payment, stay, atFirst, later) => {
  expect(await start(payment, stay)).toEqual(atFirst);
  expect(await start({ success: true })).toEqual(later);
});

it('leaves a guest alone who begins a new check-in meanwhile', async () => {
  let beginCheckIn = () => {};
  hotel.mockImplementation(async (procedure) => {
    if (procedure === 'RoomUnAssignWithMiwaUpd') beginCheckIn();
    return { success: true, result: reserved } as never;
  });
  store.dispatch(CheckinActions.setStayPayments({}));
  store.dispatch(UserActions.loginSuccess('10045821', ''));
  beginCheckIn = () => openStay(store.dispatch, reservation);
  await regainPlace(store.dispatch);
  store.dispatch(UserActions.logout());
  const asked = hotel.mock.calls.map(([procedure]) => procedure);
  expect(asked).toContain('RoomUnAssignWithMiwaUpd');
  expect(asked).not.toContain('UpdateCheckInStatus');
});

it('tells a guest who has paid', async () => {
  await start(refused('985: paid'));
  expect(systemAlert).toHaveBeenCalledWith(
    'Brennock Hotel',
    expect.stringContaining('is paid'),
    expect.anything(),
  );
});
