/*
 * Decides what a press on a stay leads to. A stay that isn't checked in becomes a check-in item,
 * which goes to the store and then along to the check-in tab. One that is checked in has its room
 * requested by folio, and the outcome counts only while that request is the latest and the page is
 * in front.
 */
import { useState } from 'react';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { showFailureDialog } from '../../../services/failureDialog';
import { failureText } from '../../../services/hotelSystem/client';
import { openRoom } from '../../../services/hotelSystem/openRoom';
import { SET_CHECKIN_ROOM_DATA } from '../../../services/hotelSystem/reservation';
import { useAppDispatch } from '../../../store/hooks';
import { toCheckInItem } from '../../../utils/trips/tripItems';
import type { TripHotel } from '../../../utils/trips/trips';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

/** Opens the check-in of a stay, or its room once the guest has checked in. */
export function useOpenStay() {
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const [isOpening, setIsOpening] = useState(false);

  async function showRoom(folio: string) {
    const isCurrent = begin();
    setIsOpening(true);
    try {
      // The check is passed as a function so that it can be made after the wait, when its result
      // may have changed.
      await openRoom(folio, () => isCurrent() && isInFront());
    } catch (error) {
      if (isCurrent() && isInFront()) showFailureDialog(failureText(error));
    }
    // Being in front isn't asked here, or a page covered during the request would still be waiting
    // when it shows again.
    if (isCurrent()) setIsOpening(false);
  }

  const openStay = (stay: TripHotel) => {
    const item = toCheckInItem(stay);
    if (stay.CheckedIn) return void showRoom(item.FolioID);
    SET_CHECKIN_ROOM_DATA(dispatch, item);
    goTo(HOME_STACK_NAV.checkInTab, { data: item });
  };
  return { openStay, isOpening };
}
