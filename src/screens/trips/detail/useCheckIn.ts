/*
 * Takes a stay from the trip's detail to the check-in tab. The chosen item goes into the store
 * first, the reservation is read back from there, and its status is then fetched to decide between
 * navigation and an alert. The order matters, since the request needs what the first dispatch left
 * behind. A call that is no longer the current one, or whose screen is no longer in front, ends
 * without a visible answer.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { failureText } from '../../../services/hotelSystem/client';
import {
  GET_RESERVATION,
  isEligibleForCheckIn,
  SET_CHECKIN_ROOM_DATA,
} from '../../../services/hotelSystem/reservation';
import { useAppDispatch } from '../../../store/hooks';
import { store } from '../../../store/store';
import type { CheckInItem } from '../../../utils/trips/tripItems';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

/** Opens the check-in of a stay that the hotel lets the guest check in. */
export function useCheckIn() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showAlert = useAlert();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const [isLoading, setIsLoading] = useState(false);

  async function checkIn(item: CheckInItem) {
    SET_CHECKIN_ROOM_DATA(dispatch, item);
    // Read straight from the store, since a selector's value would still be that of the last
    // render. Leaving here comes before begin() and the loading flag, so there is nothing to undo.
    const reservation = store.getState().checkin.checkinRoomData;
    if (!reservation) return;
    const isCurrent = begin();
    setIsLoading(true);
    try {
      const status = await GET_RESERVATION(dispatch, reservation, true);
      // Asked after the wait, because the guest may have moved on or pressed again meanwhile.
      if (isCurrent() && isInFront()) {
        if (isEligibleForCheckIn(status)) goTo(HOME_STACK_NAV.checkInTab, { data: item });
        else systemAlert(t('err_check_in_ineligible1'), t('err_check_in_ineligible2'));
      }
    } catch (error) {
      if (isCurrent() && isInFront()) showAlert(failureText(error));
    }
    // Reached after success and failure alike, as the catch doesn't rethrow. It doesn't ask
    // whether the screen is in front: the flag must fall there too, or the guest would return to
    // an endless wait.
    if (isCurrent()) setIsLoading(false);
  }
  return { checkIn, isLoading };
}
