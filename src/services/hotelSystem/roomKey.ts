import dayjs from 'dayjs';
import i18n from '../../i18n/i18n';
import { Miwa } from '../../platform/roomLock/miwa';
import type { CheckedInRoomData } from '../../store/checkinRecords';
import { resortMoment } from '../../utils/dates/resortDay';
import { plain } from '../../utils/requests/plainValues';
import { askOnce } from '../../utils/waiting/askOnce';
import { ask, HotelSystemError, hasSucceeded, order } from './client';
import { removeKey } from './storedRoom';

/** Activates the stay's key with the code that the hotel shows. */
export async function VALIDATE_DIGITAL_KEY_QR(scannedText: string, memberId: string) {
  await order('ValidateQrCode', { payload: encodeURIComponent(scannedText), memberId });
}

type MobileKeyData = Record<'KeyData1' | 'KeyData2' | 'KeyData3', string>;

/** The hotel has ended the key, or the stay. */
const KEY_ENDED = 990;
/** The lock's kit takes no more of the first text. */
const KEY_DATA_LENGTH = 56;

/** The lock's kit compares a key's times with the phone's clock. */
const lockTime = (hotelTime: string) => dayjs(resortMoment(hotelTime)).format('DD/MM/YYYY HH:mm:ss');

type KeyedRoom = Pick<
  CheckedInRoomData,
  'PropertyCode' | 'FolioID' | 'RoomNo' | 'CheckInDateTime' | 'CheckOutDateTime'
>;

/** `isReplaceKey`: the phone held a key for the room before, so the stay was changed. */
export type MobileKeyResult =
  { isAddNewKey: true; isReplaceKey: boolean } | { isAddNewKey?: undefined; isDeleteKey: true };

/** Whether the phone holds a key for the room. Fails where the lock's kit is missing or doesn't work. */
async function isKeyOnPhone(memberId: string, roomNo: string) {
  const { code } = await Miwa.loadKeyData(memberId, Number(roomNo));
  if (code !== Miwa.KEY_FOUND && code !== Miwa.KEY_IS_NULL) throw new Error(`The lock answers ${code}`);
  return code === Miwa.KEY_FOUND;
}

async function installKey(
  { KeyData1, KeyData2, KeyData3 }: MobileKeyData,
  room: KeyedRoom,
  memberId: string,
) {
  const roomNo = Number(room.RoomNo);
  // The key that the phone has goes only for a whole new one.
  if (!KeyData1 || !KeyData2 || !KeyData3) throw new Error('The key is incomplete');
  await Miwa.delSelectedKey(roomNo);
  await Miwa.addKey(
    KeyData1.slice(0, KEY_DATA_LENGTH),
    KeyData2,
    KeyData3,
    memberId,
    roomNo,
    lockTime(room.CheckInDateTime),
    lockTime(room.CheckOutDateTime),
  );
}

async function fetchKey(room: KeyedRoom, memberId: string): Promise<MobileKeyResult | undefined> {
  const fail = () => {
    throw new HotelSystemError(i18n.t('auth.went_wrong'));
  };
  // The hotel hands each key out once: a phone that can't take it mustn't ask.
  const isReplaceKey = await isKeyOnPhone(memberId, room.RoomNo).catch(fail);
  const answer = await ask<{ key?: unknown }>('GetMobileKey', {
    propertyCode: room.PropertyCode,
    reservationNo: room.FolioID,
    roomNo: room.RoomNo,
    memberid: memberId,
  });
  try {
    if (Number(answer.code) === KEY_ENDED) {
      await removeKey(memberId, room.RoomNo);
      return { isDeleteKey: true };
    }
    if (!hasSucceeded(answer) || !answer.result?.key) return undefined;
    await installKey(plain<MobileKeyData>(answer.result.key), room, memberId);
    return { isAddNewKey: true, isReplaceKey };
  } catch {
    return fail();
  }
}

/** Settles once no key is on its way to the phone. */
let lastKey: Promise<unknown> = Promise.resolve();
export const keyArrival = () => lastKey;

/**
 * Brings the phone's key up to date: installs the one that the hotel hands out, or deletes the one that it has
 * ended. Undefined when the hotel has nothing to hand out, and a key that is there stays good.
 */
export function GET_MOBILE_KEY(
  room: KeyedRoom,
  /** The member's `customerID`. */
  memberId: string,
) {
  // The hotel hands each key out once: whoever asks again meanwhile shares the answer.
  const key = askOnce(`GetMobileKey ${memberId} ${room.FolioID}`, () => fetchKey(room, memberId));
  lastKey = key.catch(() => undefined);
  return key;
}

/** Tells the hotel that a door was opened. */
export async function PERFORM_PUSH_NOTIFICATION(folioId: string) {
  await ask('DoorUnlockNotify', { folioId });
}
