/*
 * Takes a guest from the offer to pay for an early check-in to the summary page with a room
 * assigned. checkInEarly asks about the price, begins checks the time, and assignRoom prepares the
 * store, looks for a room and goes on to the summary. A stay already paid goes straight to
 * assignRoom. The steps in assignRoom hand data on through the store, so their order matters.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { AppAnalytics } from '../../../services/analytics';
import { failureText } from '../../../services/hotelSystem/client';
import { isEarlyCheckInOver } from '../../../services/hotelSystem/earlyCheckIn';
import { SET_GUEST_INFO, SET_IS_MAIN_GUEST } from '../../../services/hotelSystem/guests';
import { guestOfMember } from '../../../services/hotelSystem/memberGuest';
import { openStay, pmsDateTime } from '../../../services/hotelSystem/reservation';
import {
  GET_ROOM_AVAILABLILITY,
  ROOM_SEARCH_AND_ASSIGN_WITH_MIWA_UPD,
  SET_ROOM_AVAILABILITY,
  SET_SPECIAL_REQUEST_DATA,
} from '../../../services/hotelSystem/rooms';
import { paymentOf, recallPayments } from '../../../services/hotelSystem/stayPayments';
import type { CheckedInRoomData, CheckinReservation } from '../../../store/checkinRecords';
import { useAppDispatch } from '../../../store/hooks';
import { store } from '../../../store/store';
import { toAmountText } from '../../../utils/money/amounts';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

/**
 * Besides the three times, which go through pmsDateTime, only names change: RoomTypeCode becomes
 * RoomType, HotelName becomes hotelName.
 */
const toReservation = (room: CheckedInRoomData): CheckinReservation => ({
  PropertyCode: room.PropertyCode,
  FolioID: room.FolioID,
  BookingDateTime: pmsDateTime(room.BookingDateTime),
  CheckInDateTime: pmsDateTime(room.CheckInDateTime),
  CheckOutDateTime: pmsDateTime(room.CheckOutDateTime),
  RoomType: room.RoomTypeCode,
  hotelName: room.HotelName,
  roomTypeName: room.RoomTypeName,
});

/** For guests who would rather pay than wait for the hotel's check-in time. */
export function useEarlyCheckIn(refresh: () => void) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showAlert = useAlert();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const [isAssigning, setIsAssigning] = useState(false);

  const assignRoom = async (room: CheckedInRoomData) => {
    const isLatest = begin();
    // Two questions are kept apart: isLatest asks whether a newer run has begun, isCurrent also
    // whether the page is still in front. Alerts and navigation need both, or they would turn up
    // over another page.
    const isCurrent = () => isLatest() && isInFront();
    setIsAssigning(true);
    try {
      const reservation = toReservation(room);
      // The summary shows, and charges for, the stay that the store holds.
      openStay(dispatch, reservation);
      // Wishes are for My Trips: the room is looked for without any.
      SET_SPECIAL_REQUEST_DATA(dispatch, []);
      // Read at this moment and not from a value of the last render, so that it includes what the
      // calls above have put into the store.
      const { user, checkin } = store.getState();
      const { reservationNoList, guestInfo } = checkin;
      // The first place belongs to the guest who checks in and is filled with the signed-in
      // member; the others keep their order. From an empty list the member comes out as the only
      // guest.
      const [, ...sharers] = guestInfo;
      SET_GUEST_INFO(dispatch, [guestOfMember(user), ...sharers]);
      SET_IS_MAIN_GUEST(dispatch, true);

      // Must be awaited before paymentOf is asked, which would otherwise judge by payments not yet
      // recalled.
      await recallPayments(dispatch);
      // The room of a stay that is paid is held.
      if (!paymentOf(reservation)) {
        const { isAvailable, selectedMsg } = await GET_ROOM_AVAILABLILITY(reservation);
        if (!isCurrent()) return;
        // The return still passes through finally, so isAssigning is cleared here too.
        if (!isAvailable) return showAlert(selectedMsg);
      }
      // Takes isCurrent along, as the page may be left while the search runs; the same test
      // follows the await before anything is shown.
      await ROOM_SEARCH_AND_ASSIGN_WITH_MIWA_UPD(dispatch, reservation, [], reservationNoList, isCurrent);
      if (!isCurrent()) return;
      SET_ROOM_AVAILABILITY(dispatch, true);
      goTo(HOME_STACK_NAV.checkInSummaryTab);
    } catch (error) {
      if (isCurrent()) showAlert(failureText(error));
    } finally {
      // Asks isLatest and not isCurrent: a run whose page was left must still clear the flag, or
      // the page would be busy on return. An outdated run leaves it to the newer one.
      if (isLatest()) setIsAssigning(false);
    }
  };

  const begins = (room: CheckedInRoomData) => {
    void AppAnalytics.currentInstance.trackEvent('Digital Key Click Pay to Check in Now');
    // Checked when the guest agrees and not when the question opens, since the question may stand
    // open past the time. When it is over, the one button refreshes the status instead.
    if (!isEarlyCheckInOver()) return assignRoom(room);
    systemAlert(t('auth.oops_text'), t('early_checkin_time_passed'), [
      { text: t('checkin_request_info8'), onPress: refresh },
    ]);
  };

  const checkInEarly = (room: CheckedInRoomData) => {
    // Skips both the question about the price and the time check in begins.
    if (paymentOf(room) === 'paid') return void assignRoom(room);
    const price = `RM ${toAmountText(room.EarlyCheckInCharge?.Amount ?? 0)}`;
    systemAlert('', `${t('pay_to_checkin_confirmation1')}${price}${t('pay_to_checkin_confirmation2')}`, [
      { text: t('noText'), style: 'cancel' },
      { text: t('yesText'), onPress: () => begins(room) },
    ]);
  };

  return { isAssigning, checkInEarly };
}
