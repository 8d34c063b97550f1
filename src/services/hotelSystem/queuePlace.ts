import i18n from '../../i18n/i18n';
import { getItem, removeItem, setItem } from '../../platform/storage/plainStorage';
import type { CheckinReservation } from '../../store/checkinRecords';
import { store } from '../../store/store';
import { resortMoment } from '../../utils/dates/resortDay';
import { askOnce } from '../../utils/waiting/askOnce';
import { forThisSignIn } from '../../utils/waiting/currentSignIn';
import { UPDATE_CHECK_IN_STATUS } from './checkIn';
import { GET_CHECK_IN_STATUS } from './checkInStatus';
import { inTurn } from './client';
import { hotelIdOf } from './memberGuest';
import { tellOfStay } from './tellOfStay';

/*
 * Who waits for the automatic check-in leaves that queue to pay for an early one. The phone notes the stay until it is
 * known how that has ended: the app may be closed meanwhile, and the guest would wait for nothing.
 */

const storageKey = () => `queuePlace${hotelIdOf(store.getState().user)}` as const;

export function isInQueue({ FolioID }: CheckinReservation) {
  const { checkInStatus, checkinRoomData } = store.getState().digitalKey;
  return !!checkInStatus.isRequestedAutoCheckIn && checkinRoomData?.FolioID === FolioID;
}

/** Call it before the hotel hears that the guest doesn't wait any more. */
export async function noteLeaving(stay: CheckinReservation) {
  if (isInQueue(stay)) await setItem(storageKey(), JSON.stringify(stay)).catch(() => undefined);
}

/** Call it once the guest is checked in. */
export const forgetLeaving = () => removeItem(storageKey()).catch(() => undefined);

async function readNote(): Promise<CheckinReservation | null> {
  try {
    return JSON.parse((await getItem(storageKey())) ?? 'null');
  } catch {
    return null;
  }
}

/** Has the hotel say how an early check-in has ended that was left, and tells a guest who isn't waiting any more. */
export const tellLostPlace = () =>
  askOnce('queuePlace', async () => {
    const isStillThere = forThisSignIn();
    const stay = await readNote();
    if (!stay) return;
    if (resortMoment(stay.CheckOutDateTime) < Date.now()) return forgetLeaving();
    try {
      // The guest may just be on the way back to the queue.
      await inTurn(() => GET_CHECK_IN_STATUS(store.dispatch));
    } catch {
      return; // Asked again the next time.
    }
    if (!isStillThere()) return;
    void forgetLeaving();
    const { isCheckedIn } = store.getState().digitalKey.checkInStatus;
    // The hotel may tell of another stay that waits.
    if (!isCheckedIn && !isInQueue(stay)) tellOfStay(stay, i18n.t('early_checkin_interrupted'));
  });

export async function returnToQueue({ FolioID }: CheckinReservation) {
  const key = storageKey();
  try {
    await UPDATE_CHECK_IN_STATUS(true, FolioID);
    await removeItem(key);
  } catch {
    await tellLostPlace();
  }
}
