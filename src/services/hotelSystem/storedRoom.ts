import type { Dispatch } from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import { Miwa } from '../../platform/roomLock/miwa';
import { getItem, setItem } from '../../platform/storage';
import type { CheckedInRoomData } from '../../store/checkinRecords';
import { DigitalKeyActions } from '../../store/digitalKeySlice';
import { dispatchForThisSignIn } from '../../utils/signIn';

/* The room that the phone has a key to, for when the hotels' system can't be reached. */

const keyOf = (customerId: string) => `digitalKey${customerId}` as const;

/** A room that can't be kept is missed only without a connection. */
export const storeRoom = (customerId: string, room: CheckedInRoomData) =>
  setItem(keyOf(customerId), JSON.stringify(room)).catch(() => undefined);

/** Whatever can't be read counts as absent. */
export async function readStoredRoom(customerId: string): Promise<CheckedInRoomData | undefined> {
  try {
    const room = JSON.parse((await getItem(keyOf(customerId))) ?? 'null');
    return room?.FolioID && room.RoomNo ? room : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Shows the stay as one whose key is on this phone, which it must be, and still good. For members who stand at
 * their door without a connection.
 */
export async function restoreStoredKey(dispatch: Dispatch, customerId: string): Promise<boolean> {
  const write = dispatchForThisSignIn(dispatch);
  const room = await readStoredRoom(customerId);
  if (!room || dayjs(room.CheckOutDateTime).isBefore(dayjs())) return false;
  const key = await Miwa.loadKeyData(customerId, Number(room.RoomNo)).catch(() => undefined);
  if (key?.code !== Miwa.KEY_FOUND) return false;
  write(DigitalKeyActions.setCheckinRoomDataDk(room));
  write(
    DigitalKeyActions.setCheckInStatus({
      isCheckedIn: true,
      isRoomAssigned: true,
      isQrVerified: true,
      isKeyRetrieved: true,
      isCurrentTimeAfter3pm: true,
      isMainGuest: true,
      isCheckOuted: false,
      isPaying: false,
    }),
  );
  return true;
}
