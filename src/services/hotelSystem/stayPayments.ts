import type { Dispatch } from '@reduxjs/toolkit';
import { getItem, setItem } from '../../platform/storage/plainStorage';
import type { CheckinReservation } from '../../store/checkinRecords';
import { CheckinActions, type StayPayment } from '../../store/checkinSlice';
import { store } from '../../store/store';
import { dispatchForThisSignIn } from '../../utils/waiting/currentSignIn';
import { hotelIdOf } from './memberGuest';

/*
 * Who has paid may still have to wait for the room, and a full hotel has no other: from the payment on the room is
 * kept, whatever the guest leaves. The phone remembers it, as the wait may be longer than the app runs.
 */

type Stay = Pick<CheckinReservation, 'FolioID'>;

const storageKey = () => `stayPayments${hotelIdOf(store.getState().user)}` as const;

/** Undefined while the guest owes the charges. */
export const paymentOf = ({ FolioID }: Stay) => store.getState().checkin.stayPayments[FolioID];

export function notePayment(dispatch: Dispatch, stay: Stay, payment: StayPayment | undefined) {
  if (paymentOf(stay) === payment) return;
  const { [stay.FolioID]: _, ...others } = store.getState().checkin.stayPayments;
  const payments = payment ? { ...others, [stay.FolioID]: payment } : others;
  dispatch(CheckinActions.setStayPayments(payments));
  setItem(storageKey(), JSON.stringify(payments)).catch(() => undefined);
}

/** Call it before a check-in begins. */
export async function recallPayments(dispatch: Dispatch) {
  const write = dispatchForThisSignIn(dispatch);
  try {
    const kept = JSON.parse((await getItem(storageKey())) ?? '{}');
    write(CheckinActions.setStayPayments({ ...kept, ...store.getState().checkin.stayPayments }));
  } catch {
    // The hotels' system knows of the payment too.
  }
}
