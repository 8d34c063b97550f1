import i18n from '../../i18n/i18n';
import { goTo } from '../../navigation/goTo';
import { HOME_STACK_NAV } from '../../navigation/routes';
import { getItem, removeItem, setItem } from '../../platform/storage/plainStorage';
import { systemAlert } from '../../platform/systemAlert';
import type { CheckinReservation } from '../../store/checkinRecords';
import { store } from '../../store/store';
import { hotelOfStay } from '../../utils/trips/hotelNames';
import { UPDATE_CHECK_IN_STATUS } from './checkIn';
import { hotelIdOf } from './memberGuest';

/*
 * Who waits for the automatic check-in leaves that queue to pay for an early one. The phone notes the hotel until they
 * are checked in or wait again: the app may be closed meanwhile, and they would wait for nothing.
 */

const storageKey = () => `queuePlace${hotelIdOf(store.getState().user)}` as const;

export function isInQueue({ FolioID }: CheckinReservation) {
  const { checkInStatus, checkinRoomData } = store.getState().digitalKey;
  return !!checkInStatus.isRequestedAutoCheckIn && checkinRoomData?.FolioID === FolioID;
}

/** Call it before the hotel hears that the guest doesn't wait any more. */
export async function noteLeaving(stay: CheckinReservation) {
  if (!isInQueue(stay)) return;
  const hotel = hotelOfStay({ PropertyCode: stay.PropertyCode, ProductName: stay.hotelName });
  await setItem(storageKey(), hotel).catch(() => undefined);
}

/** Call it once the guest is checked in. */
export const forgetLeaving = () => removeItem(storageKey()).catch(() => undefined);

export async function returnToQueue({ FolioID }: CheckinReservation) {
  const key = storageKey();
  await UPDATE_CHECK_IN_STATUS(true, FolioID);
  await removeItem(key);
}

/** Tells a guest whose early check-in was interrupted that they may not be waiting any more. */
export async function tellLostPlace() {
  const hotel = await getItem(storageKey()).catch(() => null);
  if (hotel === null) return;
  void forgetLeaving();
  systemAlert(hotel, i18n.t('early_checkin_interrupted'), [
    { text: i18n.t('ok_text') },
    { text: i18n.t('go_to_mytrips'), onPress: () => goTo(HOME_STACK_NAV.myTripsScreen) },
  ]);
}
