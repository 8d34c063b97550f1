import type { Dispatch } from '@reduxjs/toolkit';
import { Miwa } from '../../platform/roomLock/miwa';
import { getItem, removeItem, setItem } from '../../platform/storage/plainStorage';
import type { CheckedInRoomData } from '../../store/checkinRecords';
import type { CheckInStatusFlags } from '../../store/digitalKeySlice';
import { store } from '../../store/store';
import { resortMoment } from '../../utils/dates/resortDay';
import { dispatchForThisSignIn } from '../../utils/waiting/currentSignIn';
import { SET_CHECK_IN_STATUS, SET_CHECKIN_ROOM_DATA_DK } from './checkInStatus';

/* The room that the phone has a key to, for when the hotels' system can't be reached. */

const keyOf = (customerId: string) => `digitalKey${customerId}` as const;

/** A room that can't be kept is missed only without a connection. */
export const storeRoom = (customerId: string, room: CheckedInRoomData) =>
  setItem(keyOf(customerId), JSON.stringify(room)).catch(() => undefined);

/** Whatever can't be read counts as absent. */
async function readStoredRoom(customerId: string): Promise<CheckedInRoomData | undefined> {
  try {
    const room = JSON.parse((await getItem(keyOf(customerId))) ?? 'null');
    return room?.FolioID && room.RoomNo ? room : undefined;
  } catch {
    return undefined;
  }
}

/** Takes a key off the phone, with what was kept of its room. */
export async function removeKey(customerId: string, roomNo: string) {
  await Miwa.delSelectedKey(Number(roomNo));
  if ((await readStoredRoom(customerId))?.RoomNo === roomNo) await removeItem(keyOf(customerId));
}

/** For a member who won't come back: nobody else would take the key off the phone. */
export async function removeStoredKey(customerId: string) {
  const room = await readStoredRoom(customerId);
  if (room) await removeKey(customerId, room.RoomNo);
}

const isOver = ({ CheckOutDateTime }: CheckedInRoomData) => resortMoment(CheckOutDateTime) < Date.now();

/**
 * Takes the key of a stay that is over off the phone. The hotels' system ends only the key of the stay that it
 * speaks of, which may be another one by now, or none.
 */
export async function removeEndedKey(customerId: string) {
  const room = await readStoredRoom(customerId);
  // The stay that it speaks of may have become longer.
  if (!room || !isOver(room) || room.FolioID === store.getState().digitalKey.checkinRoomData?.FolioID) return;
  await removeKey(customerId, room.RoomNo);
}

/** What the hotels' system said last: the guest has left, or has no key any more. */
const isKeyEnded = ({ isCheckOuted, isQrVerified, isKeyRetrieved }: CheckInStatusFlags) =>
  isCheckOuted || (isQrVerified && !isKeyRetrieved);

/**
 * Shows the stay as one whose key is on this phone, which it must be, and still good. For members who stand at
 * their door without a connection.
 */
export async function restoreStoredKey(dispatch: Dispatch, customerId: string): Promise<boolean> {
  const write = dispatchForThisSignIn(dispatch);
  const room = await readStoredRoom(customerId);
  if (!room || isOver(room) || isKeyEnded(store.getState().digitalKey.checkInStatus)) return false;
  const key = await Miwa.loadKeyData(customerId, Number(room.RoomNo)).catch(() => undefined);
  if (key?.code !== Miwa.KEY_FOUND) return false;
  SET_CHECKIN_ROOM_DATA_DK(write, room);
  SET_CHECK_IN_STATUS(write, {
    isCheckedIn: true,
    isRoomAssigned: true,
    isQrVerified: true,
    isKeyRetrieved: true,
    isCurrentTimeAfter3pm: true,
    isMainGuest: true,
    isCheckOuted: false,
    isPaying: false,
  });
  return true;
}
