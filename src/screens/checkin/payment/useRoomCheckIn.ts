import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { HOUSE_KEEPING_STATUS } from '../../../constants/checkinCodes';
import { goTo } from '../../../navigation/goTo';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { CHECK_IN_GUEST, GET_CHECKIN_FOLIO_INFO } from '../../../services/hotelSystem/checkIn';
import { failureText, HotelSystemError } from '../../../services/hotelSystem/client';
import { GET_RESERVATION } from '../../../services/hotelSystem/reservation';
import { markCheckedIn } from '../../../services/myTrips';
import type { CheckinReservation } from '../../../store/checkinRecords';
import { store } from '../../../store/store';
import { isRoomUnready } from '../summary/charges';
import type { Flow } from './useFlow';

/** Checks the guest in to the room that is held, and shows it. */
export function useRoomCheckIn({ step, ask }: Flow) {
  const { t } = useTranslation();
  const isCheckingIn = useRef(false);

  /** A room that was chosen before may have been cleaned since. */
  const requireCleanRoom = async (reservation: CheckinReservation) => {
    if (!isRoomUnready({ checkinRoomData: reservation })) return;
    const { HKStatus } = await step(GET_RESERVATION(store.dispatch, reservation, false));
    if (HKStatus !== HOUSE_KEEPING_STATUS.VACANT_CLEAN) throw new HotelSystemError(t('err_not_vacant_clean'));
  };

  const findRoom = ({ FolioID }: CheckinReservation) =>
    step(
      GET_CHECKIN_FOLIO_INFO(store.dispatch, store.getState().home.cardtypecode, FolioID).catch(() => null),
    );

  const finish = (reservation: CheckinReservation, hasRoom: boolean) => {
    const { reservationNoList } = store.getState().checkin;
    markCheckedIn(store.dispatch, [reservation.FolioID, ...(reservationNoList?.split(',') ?? [])]);
    if (hasRoom) endOnHomePage(HOME_STACK_NAV.checkInConfirmationScreen);
    else goTo(HOME_STACK_NAV.homeScreen);
  };

  const performCheckIn = async (reservation: CheckinReservation): Promise<void> => {
    isCheckingIn.current = true;
    let failure: unknown;
    await step(CHECK_IN_GUEST(reservation)).catch((error) => {
      failure = error;
    });
    // When the answer was lost, the guest may be checked in all the same.
    const room = await findRoom(reservation);
    if (room || !failure) return finish(reservation, room !== null);
    isCheckingIn.current = false;
    const wantsRetry = await ask('', failureText(failure), [
      { text: t('cancel_button_text'), answer: false },
      { text: t('retry_text'), answer: true },
    ]);
    if (wantsRetry) await performCheckIn(reservation);
  };

  return { requireCleanRoom, performCheckIn, isCheckingIn };
}
