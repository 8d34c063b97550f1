import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { useClosePage } from '../../../navigation/useClosePage';
import { CHECK_OUT_GUEST } from '../../../services/hotelSystem/checkIn';
import { GET_CHECK_IN_STATUS } from '../../../services/hotelSystem/checkInStatus';
import { failureText } from '../../../services/hotelSystem/client';
import { hotelIdOf } from '../../../services/hotelSystem/memberGuest';
import { removeKey } from '../../../services/hotelSystem/storedRoom';
import { forgetTrips } from '../../../services/myTrips';
import type { CheckedInRoomData } from '../../../store/checkinRecords';
import { useAppDispatch } from '../../../store/hooks';
import { store } from '../../../store/store';
import { errorHtmlWithHeader } from '../../../utils/requests/errorMessage';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

/** Checks the guest out as the page opens, and takes the key off the phone. */
export function useCheckOut() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const showAlert = useAlert();
  const begin = useLatestOnly();
  const closePage = useClosePage();

  const checkOut = async ({ PropertyCode, FolioID, RoomNo }: CheckedInRoomData) => {
    const isOpen = begin();
    const isStillThere = forThisSignIn();
    const guestId = hotelIdOf(store.getState().user);
    const failure = await CHECK_OUT_GUEST(PropertyCode, FolioID, RoomNo).then(
      () => undefined,
      (error: Error) => error,
    );
    // The key's page depends on this status, which also tells whether a check-out without an answer has worked.
    await GET_CHECK_IN_STATUS(dispatch).catch(() => undefined);
    if (!failure || store.getState().digitalKey.checkInStatus.isCheckOuted) {
      if (isStillThere()) forgetTrips(dispatch);
      // The door doesn't take the key any more, so nothing is lost when it stays.
      await removeKey(guestId, RoomNo).catch(() => undefined);
    } else if (isStillThere()) {
      // Back to where the guest can try again, unless they are elsewhere already.
      const message = errorHtmlWithHeader(failureText(failure), t('room_checkout_text'));
      showAlert(message, undefined, () => isOpen() && closePage());
    }
  };

  const begins = useRef(checkOut);
  useEffect(() => {
    const room = store.getState().digitalKey.checkinRoomData;
    if (room) void begins.current(room);
  }, []);
}
