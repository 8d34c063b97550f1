/**
 * @jest-environment ./scripts/jestTimeZone.js
 * @jest-environment-options {"timeZone": "Pacific/Auckland"}
 */
import { Miwa } from '../../platform/roomLock/miwa';
import { getItem } from '../../platform/storage/plainStorage';
import type { CheckedInRoomData } from '../../store/checkinRecords';
import { DigitalKeyActions } from '../../store/digitalKeySlice';
import { store } from '../../store/store';
import { removeEndedKey, restoreStoredKey, storeRoom } from './storedRoom';

// The lock reports a key in every test here, so a `false` from `restoreStoredKey` comes from its
// checks of the stay, not from the lock.
jest.mock('../../platform/roomLock/miwa', () => ({
  Miwa: { KEY_FOUND: 1, loadKeyData: jest.fn(async () => ({ code: 1 })), delSelectedKey: jest.fn() },
}));

const room = (FolioID: string, CheckOutDateTime: string) =>
  ({ FolioID, RoomNo: '1204', CheckOutDateTime }) as CheckedInRoomData;
const [PAST, FUTURE] = ['2020-01-02T11:00:00', '2999-01-02T11:00:00'];

const status = () => store.getState().digitalKey.checkInStatus;

beforeEach(() => {
  // The phone's storage isn't emptied: each test overwrites the same `digitalKey100` entry before
  // it reads it.
  jest.clearAllMocks();
  store.dispatch(DigitalKeyActions.resetState());
});

it.each([
  ['is good', FUTURE, {}, true],
  ['is over', PAST, {}, false],
  ['was left', FUTURE, { isCheckOuted: true }, false],
  ['lost its key', FUTURE, { isQrVerified: true, isKeyRetrieved: false }, false],
])('without a connection, shows the key of a stay that %s: %s', async (_stay, until, known, isShown) => {
  store.dispatch(DigitalKeyActions.setCheckInStatus({ ...status(), ...known }));
  await storeRoom('100', room('1', until));
  expect(await restoreStoredKey(store.dispatch, '100')).toBe(isShown);
  expect(status().isKeyRetrieved).toBe(isShown);
});

// Eleven at the hotel is 16:00 in Auckland. Read as the phone's own time, the checkout would have
// passed five hours before the hotel's 11:00, and the 10:59 case would fail.
it.each([
  ['10:59', true],
  ['11:01', false],
])('keeps the key until eleven by the hotel’s clock, wherever the phone is: %s', async (time, isShown) => {
  await storeRoom('100', room('1', '2026-01-03T11:00:00'));
  jest.useFakeTimers({ now: new Date(`2026-01-03T${time}:00+08:00`) });
  expect(await restoreStoredKey(store.dispatch, '100')).toBe(isShown);
  jest.useRealTimers();
});

it.each([
  ['another stay that is over', PAST, '2', true],
  ['another stay that goes on', FUTURE, '2', false],
  ['the present stay, which has become longer', PAST, '1', false],
])('deletes the key of a stay only once it is over: %s', async (_stay, until, currentFolio, isDeleted) => {
  // The store holds the stay that the hotel speaks of now. In the last case it has the stored
  // `FolioID` but a later checkout, so the outdated copy on the phone mustn't cost the guest the
  // key.
  store.dispatch(DigitalKeyActions.setCheckinRoomDataDk(room(currentFolio, FUTURE)));
  await storeRoom('100', room('1', until));
  await removeEndedKey('100');
  // The lock takes the room as a number, though it is stored as the text "1204".
  expect(jest.mocked(Miwa.delSelectedKey).mock.calls).toEqual(isDeleted ? [[1204]] : []);
  expect(await getItem('digitalKey100')).toEqual(isDeleted ? null : expect.anything());
});
