import type { Dispatch } from '@reduxjs/toolkit';
import i18n from '../../i18n/i18n';
import { goTo } from '../../navigation/goTo';
import { HOME_STACK_NAV } from '../../navigation/routes';
import { getItem, removeItem, setItem } from '../../platform/storage/plainStorage';
import { systemAlert } from '../../platform/systemAlert';
import type { CheckinReservation } from '../../store/checkinRecords';
import type { StayPayment } from '../../store/checkinSlice';
import { store } from '../../store/store';
import { hotelOfStay } from '../../utils/trips/hotelNames';
import { forThisSignIn } from '../../utils/waiting/currentSignIn';
import { UPDATE_CHECK_IN_STATUS } from './checkIn';
import { isUnanswered } from './client';
import { guestOfMember, hotelIdOf } from './memberGuest';
import { CHECK_AND_ADD_TRANSACTION_RECORD, type CheckinCharge, isPaidAlready } from './payment';
import { GET_RESERVATION, isEligibleForCheckIn } from './reservation';
import { UNASSIGN_ROOM } from './rooms';
import { notePayment, paymentOf, recallPayments } from './stayPayments';

/*
 * Who waits for the automatic check-in leaves that queue to pay for an early one, and is back in it when nothing was
 * paid. The phone remembers the place, as the app may be closed meanwhile.
 */

type Place = { charge: CheckinCharge; reservationNoList: string | null };

const storageKey = () => `queuePlace${hotelIdOf(store.getState().user)}` as const;

export function isInQueue({ FolioID }: CheckinReservation) {
  const { checkInStatus, checkinRoomData } = store.getState().digitalKey;
  return !!checkInStatus.isRequestedAutoCheckIn && checkinRoomData?.FolioID === FolioID;
}

/** Call it before the hotel hears that the guest doesn't wait any more. */
export async function keepPlace(charge: CheckinCharge) {
  if (!isInQueue(charge.reservation)) return;
  const { reservationNoList } = store.getState().checkin;
  const place: Place = { charge, reservationNoList };
  await setItem(storageKey(), JSON.stringify(place)).catch(() => undefined);
}

/** Call it once the guest is checked in. */
export const forgetPlace = () => removeItem(storageKey()).catch(() => undefined);

export async function returnToQueue({ FolioID }: CheckinReservation) {
  const key = storageKey();
  await UPDATE_CHECK_IN_STATUS(true, FolioID);
  await removeItem(key);
}

/** The payment may have been made just before the app was closed. */
async function findPayment(charge: CheckinCharge) {
  try {
    const guest = guestOfMember(store.getState().user);
    await CHECK_AND_ADD_TRANSACTION_RECORD(charge, [guest], 'PAYMENT_PENDING');
    return undefined;
  } catch (error) {
    if (isUnanswered(error)) throw error;
    return isPaidAlready(error) ? 'paid' : 'unclear';
  }
}

/** Gives whether the place needn't be remembered any longer. */
async function takePlace(dispatch: Dispatch, { charge, reservationNoList }: Place, isWanted: () => boolean) {
  const { reservation } = charge;
  if (!isEligibleForCheckIn(await GET_RESERVATION(dispatch, reservation, false))) return true;
  await recallPayments(dispatch);
  if (paymentOf(reservation) === 'unclear') {
    const payment = await findPayment(charge);
    if (!isWanted()) return false;
    notePayment(dispatch, reservation, payment);
  }
  if (!isWanted()) return false;
  const payment = paymentOf(reservation);
  if (payment) {
    tellPayment(reservation, payment);
    return true;
  }
  await UNASSIGN_ROOM(dispatch, { ...reservation, reservationNoList }).catch(() => undefined);
  // The hotel would give the room of a check-in that has begun since to others.
  if (!isWanted()) return false;
  await UPDATE_CHECK_IN_STATUS(true, reservation.FolioID);
  return true;
}

function tellPayment({ PropertyCode, hotelName }: CheckinReservation, payment: StayPayment) {
  systemAlert(
    hotelOfStay({ PropertyCode, ProductName: hotelName }),
    i18n.t(payment === 'paid' ? 'stay_is_paid' : 'stay_payment_unclear'),
    [
      { text: i18n.t('ok_text') },
      { text: i18n.t('go_to_mytrips'), onPress: () => goTo(HOME_STACK_NAV.myTripsScreen) },
    ],
  );
}

/** Gives a guest back the place in the queue that an interrupted payment has cost. */
export async function regainPlace(dispatch: Dispatch) {
  const isStillIn = forThisSignIn();
  const key = storageKey();
  try {
    const place: Place | null = JSON.parse((await getItem(key)) ?? 'null');
    // Whoever has begun a check-in meanwhile decides there.
    const isWanted = () => isStillIn() && !store.getState().checkin.checkinRoomData;
    if (place && isWanted() && (await takePlace(dispatch, place, isWanted))) await removeItem(key);
  } catch (error) {
    // Without an answer it is asked for again later; a refusal holds.
    if (!isUnanswered(error)) await removeItem(key).catch(() => undefined);
  }
}
