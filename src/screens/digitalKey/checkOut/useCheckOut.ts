import { useEffect, useRef } from 'react';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { Miwa } from '../../../platform/roomLock/miwa';
import { CHECK_OUT_GUEST } from '../../../services/hotelSystem/checkIn';
import { GET_CHECK_IN_STATUS } from '../../../services/hotelSystem/checkInStatus';
import { failureText } from '../../../services/hotelSystem/client';
import type { CheckedInRoomData } from '../../../store/checkinRecords';
import { useAppDispatch } from '../../../store/hooks';
import { store } from '../../../store/store';
import { forThisSignIn } from '../../../utils/signIn';

/** Checks the guest out as the page opens, and takes the key off the phone. */
export function useCheckOut() {
  const dispatch = useAppDispatch();
  const showAlert = useAlert();

  const checkOut = async ({ PropertyCode, FolioID, RoomNo }: CheckedInRoomData) => {
    const isStillThere = forThisSignIn();
    try {
      await CHECK_OUT_GUEST(PropertyCode, FolioID, RoomNo);
    } catch (error) {
      if (isStillThere()) showAlert(failureText(error));
      return;
    }
    // The door doesn't take the key any more, so nothing is lost when it stays.
    await Promise.resolve(Miwa.delSelectedKey(Number(RoomNo))).catch(() => undefined);
    // Else the key's page would miss the key.
    await GET_CHECK_IN_STATUS(dispatch, store.getState().home.cardtypecode).catch(() => undefined);
  };

  const begin = useRef(checkOut);
  useEffect(() => {
    const room = store.getState().digitalKey.checkinRoomData;
    if (room) void begin.current(room);
  }, []);
}
