/*
 * Checks what an answer about the check-in leaves in the digital key's state and in My Trips. Each
 * test starts with a stay already held, so that keeping, changing and forgetting it can be told
 * apart. The adapter's answers are made up, one for each request.
 */
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { DigitalKeyActions } from '../../store/digitalKeySlice';
import { HomeActions } from '../../store/homeSlice';
import { store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { GET_CHECK_IN_STATUS } from './checkInStatus';

const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const digitalKey = () => store.getState().digitalKey;
/**
 * Holds a number for FolioID, a text for ServerTime and no tower, to show the conversion: the
 * store is expected to have '3100001', 1772694000000 and an empty Tower.
 */
const result = {
  PropertyCode: '8',
  FolioID: 3100001,
  EarlyCheckInCharge: { Amount: 50 },
  ServerTime: '1772694000000',
  RoomData: { HotelName: 'Brennock Hotel', RoomNumber: '2105', RoomFloorCode: '21' },
  isCheckedIn: true,
  isQrVerified: false,
  GuestType: 'OG',
};
const ask = (answer: object) => {
  // The given answer is spread last, so a test can override success or leave out the result.
  send.mockResolvedValueOnce({ isSuccessful: true, success: true, ...answer });
  return GET_CHECK_IN_STATUS(store.dispatch);
};

beforeEach(async () => {
  store.dispatch(DigitalKeyActions.resetState());
  await ask({ result });
});

it('keeps the status with the room', () => {
  expect(digitalKey()).toMatchObject({
    checkinRoomData: { FolioID: '3100001', RoomNo: '2105', Tower: '', ServerTime: 1772694000000 },
    checkInStatus: { isCheckedIn: true, isQrVerified: false, isMainGuest: true },
  });
});

it('has My Trips show a check-in that came by itself', async () => {
  // The trip is matched by its FolioID and turns from false to true.
  store.dispatch(HomeActions.hotelData([{ FolioID: '3100001', CheckedIn: false }]));
  await ask({ result });
  expect(store.getState().home.hotelData).toEqual([{ FolioID: '3100001', CheckedIn: true }]);
});

it('changes nothing without an answer that can be read', async () => {
  const before = digitalKey();
  await ask({});
  // A missing charge makes the room unreadable, and the call rejects, whereas an answer without a
  // result passes quietly.
  await expect(ask({ result: { ...result, EarlyCheckInCharge: undefined } })).rejects.toThrow();
  send.mockRejectedValueOnce(new Error('lost'));
  await expect(GET_CHECK_IN_STATUS(store.dispatch)).rejects.toThrow();
  // Compares by identity: even an equal copy of the state would fail.
  expect(digitalKey()).toBe(before);
});

it('forgets the stay when the hotels know of none', async () => {
  await ask({ success: false });
  expect(digitalKey()).toMatchObject({ checkinRoomData: null, checkInStatus: { isCheckedIn: false } });
});

it('sends the type of card that is known, and waits for no booking engine', async () => {
  store.dispatch(UserActions.loginSuccess('1234567'));
  // Forgets the request made in beforeEach, so the exact list below also proves that no session
  // was asked of the booking engine.
  send.mockClear();
  await ask({ result });
  expect(send.mock.calls).toEqual([['GetCheckInStatus', expect.objectContaining({ cardTypeCode: '' })]]);
  store.dispatch(HomeActions.updateOcSession('881', 'Mob1', 'm', '1', 'G', '196'));
  await ask({ result });
  expect(send).toHaveBeenLastCalledWith('GetCheckInStatus', expect.objectContaining({ cardTypeCode: 'G' }));
});
