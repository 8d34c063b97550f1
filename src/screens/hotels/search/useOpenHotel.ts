/*
 * Looks up the free rooms of a hotel picked from the list and adds its room list to the booking
 * stack. The list of hotels stays beneath, so the guest can go back and pick another. Messages,
 * navigation and the end of loading all depend on the check from beginOpening, which is taken
 * before the request starts.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { findRooms } from '../../../booking/findRooms';
import type { RoomDetails } from '../../../booking/stay';
import { useAnswerInFront } from '../../../booking/useAnswerInFront';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { paymentCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import type { HotelRow } from '../../../utils/engine/engineRows';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

/** Opens the rooms of a hotel, as they are free for the stay. */
export function useOpenHotel(roomDetails: RoomDetails) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  const beginOpening = useLatestOnly();
  const answerInFront = useAnswerInFront();
  const [isOpening, setIsOpening] = useState(false);

  const openHotel = async (hotel: HotelRow) => {
    const isWanted = beginOpening();
    setIsOpening(true);
    try {
      const hotelID = hotel['a:HotelID'];
      // The currency is the one in the store when the request is made, which may differ from the
      // one the hotel list was priced in.
      const answer = await answerInFront(() =>
        findRooms({ ...roomDetails, hotelID, currency: paymentCurrency(store.getState()) }),
      );
      if (!isWanted()) return;
      // Only a refusal stops here. A success without rooms still opens the list, with nothing in
      // it.
      if (!isTrue(answer.success)) return showMessage({ text: getErrorMessage(answer) });
      const hotelDetails = { hotelName: hotel['a:HotelName'], hotelID, hotelCode: hotel['a:HotelCode'] };
      addToBookingStack(
        bookingStep(BOOKING_STACK_NAV.roomListTab, { roomDetails, hotelDetails, roomList: answer.rooms }),
      );
    } catch {
      // Neither the error nor a retry is passed on: the guest can press the card again, since the
      // list is still there.
      if (isWanted()) showMessage({ text: t('auth.went_wrong') });
    } finally {
      if (isWanted()) setIsOpening(false);
    }
  };

  return { isOpening, openHotel };
}
