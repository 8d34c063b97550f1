import { useState } from 'react';
import { goTo } from '../../../navigation/goTo';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { showFailureDialog } from '../../../services/failureDialog';
import { GET_CHECKIN_FOLIO_INFO } from '../../../services/hotelSystem/checkIn';
import { failureText } from '../../../services/hotelSystem/client';
import { SET_CHECKIN_ROOM_DATA } from '../../../services/hotelSystem/reservation';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { toCheckInItem } from '../../../utils/trips/tripItems';
import type { TripHotel } from '../../../utils/trips/trips';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

/** Opens the check-in of a stay, or its room once the guest has checked in. */
export function useOpenStay() {
  const dispatch = useAppDispatch();
  const cardTypeCode = useAppSelector(({ home }) => home.cardtypecode);
  const begin = useLatestOnly();
  const [isOpening, setIsOpening] = useState(false);

  async function openRoom(folio: string) {
    const isCurrent = begin();
    setIsOpening(true);
    try {
      const room = await GET_CHECKIN_FOLIO_INFO(dispatch, cardTypeCode, folio);
      if (!isCurrent()) return;
      // The page shows the room that the store holds, which may be that of an earlier stay.
      if (room?.FolioID === folio) goTo(HOME_STACK_NAV.checkInConfirmationScreen);
      else endOnHomePage(HOME_STACK_NAV.checkInQueueScreen);
    } catch (error) {
      if (isCurrent()) showFailureDialog(failureText(error));
    }
    if (isCurrent()) setIsOpening(false);
  }

  const openStay = (stay: TripHotel) => {
    const item = toCheckInItem(stay);
    if (stay.CheckedIn) return void openRoom(item.FolioID);
    SET_CHECKIN_ROOM_DATA(dispatch, item);
    goTo(HOME_STACK_NAV.checkInTab, { data: item });
  };
  return { openStay, isOpening };
}
