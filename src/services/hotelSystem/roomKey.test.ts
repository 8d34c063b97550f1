/**
 * @jest-environment ./scripts/jestTimeZone.js
 * @jest-environment-options {"timeZone": "Pacific/Auckland"}
 */
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { Miwa } from '../../platform/roomLock/miwa';
import { getItem } from '../../platform/storage/plainStorage';
import type { CheckedInRoomData } from '../../store/checkinRecords';
import { GET_MOBILE_KEY } from './roomKey';
import { storeRoom } from './storedRoom';

// `isKeyOnPhone` accepts just these two codes and throws on another one, so both constants must be
// here.
jest.mock('../../platform/roomLock/miwa', () => ({
  Miwa: {
    KEY_FOUND: 1,
    KEY_IS_NULL: 0,
    loadKeyData: jest.fn(),
    delSelectedKey: jest.fn(),
    addKey: jest.fn(),
  },
}));

const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const lock = jest.mocked(Miwa);
const room = {
  PropertyCode: '8',
  FolioID: '3100001',
  RoomNo: '1204',
  CheckInDateTime: '2024-03-05T15:00:00',
  CheckOutDateTime: '2024-03-07T11:00:00',
};
/**
 * Four characters longer than the 56 that `installKey` passes on, so that the cut shows in what
 * `addKey` receives.
 */
const key = { KeyData1: ['A'.repeat(60)], KeyData2: ['B'], KeyData3: ['C'] };

beforeEach(() => {
  jest.clearAllMocks();
  // `clearAllMocks` forgets calls but keeps implementations, so the answer "no key on the phone"
  // has to be set anew after a test that changed it.
  lock.loadKeyData.mockResolvedValue({ code: 0 });
});

it('doesn’t ask for the key, which is given once, while the phone’s lock module fails', async () => {
  lock.loadKeyData.mockRejectedValue(new Error('No module'));
  await expect(GET_MOBILE_KEY(room, '100')).rejects.toThrow('Something went wrong');
  // A code that is neither constant ends like a missing module: `fetchKey` turns both into the
  // same message before it sends anything.
  lock.loadKeyData.mockResolvedValue({ code: 7 });
  await expect(GET_MOBILE_KEY(room, '100')).rejects.toThrow('Something went wrong');
  expect(send).not.toHaveBeenCalled();
});

it.each([
  [1, true],
  [0, false],
])('installs the key that the hotel hands out', async (code, isReplaceKey) => {
  send.mockResolvedValue({ success: true, result: { key } });
  lock.loadKeyData.mockResolvedValue({ code });
  expect(await GET_MOBILE_KEY(room, '100')).toEqual({ isAddNewKey: true, isReplaceKey });
  // The hotel's clock is at +08:00 and Auckland's in March at +13:00, so 15:00 becomes 20:00 and
  // 11:00 becomes 16:00.
  const timesOnThisPhone = ['05/03/2024 20:00:00', '07/03/2024 16:00:00'];
  expect(lock.addKey).toHaveBeenCalledWith('A'.repeat(56), 'B', 'C', '100', 1204, ...timesOnThisPhone);
});

it('deletes a key that the hotel has ended, whatever else the answer says', async () => {
  const storedRoom = () => getItem('digitalKey100');
  await storeRoom('100', room as CheckedInRoomData);
  expect(await storedRoom()).toContain('1204');
  // The answer reports success and even carries a key, yet 990 is looked at first, so nothing gets
  // installed.
  send.mockResolvedValue({ success: true, code: 990, result: { key } });
  expect(await GET_MOBILE_KEY(room, '100')).toEqual({ isDeleteKey: true });
  expect(lock.delSelectedKey).toHaveBeenCalledWith(1204);
  // `removeKey` drops the stored room because its `RoomNo` equals that of the key it deletes.
  expect(await storedRoom()).toBeNull();
  expect(lock.addKey).not.toHaveBeenCalled();
});

it('leaves the phone’s key alone when the hotel has none to hand out', async () => {
  send.mockResolvedValue({ success: false, msg: 'Handed out already' });
  expect(await GET_MOBILE_KEY(room, '100')).toBeUndefined();
  expect(lock.delSelectedKey).not.toHaveBeenCalled();
});

it('keeps the phone’s key when the new one is incomplete', async () => {
  send.mockResolvedValue({ success: true, result: { key: { KeyData1: ['A'] } } });
  // `installKey` checks all three texts before it deletes; the other way round, the guest would be
  // left with no key at all.
  await expect(GET_MOBILE_KEY(room, '100')).rejects.toThrow();
  expect(lock.delSelectedKey).not.toHaveBeenCalled();
});
