import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { GetRoomListByHid } from '../../../api/bookingEngine/hotels';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { engineMember, paymentCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import type { HotelRow } from '../../../utils/engine/engineRows';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { RoomDetails } from '../params';

/** Opens the rooms of a hotel, as they are free for the stay. */
export function useOpenHotel(roomDetails: RoomDetails) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  const beginOpening = useLatestOnly();
  const [isOpening, setIsOpening] = useState(false);

  const openHotel = async (hotel: HotelRow) => {
    const isWanted = beginOpening();
    const findRooms = () => {
      const state = store.getState();
      return GetRoomListByHid({
        ...engineMember(state),
        ...paymentCurrency(state),
        checkindate: roomDetails.START_DATE,
        checkoutdate: roomDetails.END_DATE,
        hotelID: hotel['a:HotelID'],
        noofroom: roomDetails.roomCount,
      });
    };
    setIsOpening(true);
    try {
      const answer = await findRooms();
      if (!isWanted()) return;
      if (!isTrue(answer.success)) return showMessage({ text: getErrorMessage(answer) });
      const hotelDetails = {
        hotelName: hotel['a:HotelName'],
        hotelID: hotel['a:HotelID'],
        hotelCode: hotel['a:HotelCode'],
      };
      const roomList = answer.result ?? [];
      addToBookingStack(
        bookingStep(BOOKING_STACK_NAV.roomListTab, { roomDetails, hotelDetails, roomList, findRooms }),
      );
    } catch {
      if (isWanted()) showMessage({ text: t('auth.went_wrong') });
    } finally {
      if (isWanted()) setIsOpening(false);
    }
  };

  return { isOpening, openHotel };
}
