/*
 * Turns a scanned code into a room key: read has the code validated, fetches the key, stores the
 * room and shows a congratulation, whose button runs showKey. That waits, refreshes the check-in
 * status, closes the page and calls onActivated. Both start a run with useLatestOnly and check it
 * after their waits, before they change the page.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useClosePage } from '../../navigation/useClosePage';
import { systemAlert } from '../../platform/systemAlert';
import { GET_CHECK_IN_STATUS, noteKeyRetrieved } from '../../services/hotelSystem/checkInStatus';
import { failureText, HotelSystemError } from '../../services/hotelSystem/client';
import { hotelIdOf } from '../../services/hotelSystem/memberGuest';
import { GET_MOBILE_KEY, VALIDATE_DIGITAL_KEY_QR } from '../../services/hotelSystem/roomKey';
import { storeRoom } from '../../services/hotelSystem/storedRoom';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { pause } from '../../utils/waiting/pause';
import { useInFront } from '../../utils/waiting/useInFront';
import { useLatestOnly } from '../../utils/waiting/useLatestOnly';
import type { Reading } from './reading';

/** The hotel's system takes a moment until it tells of a key that was handed out. */
const STATUS_DELAY = 1000;

/** Activates the room key with the hotel's code, and puts it on the phone. */
export function useKeyActivation(onActivated?: () => void): Reading {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const closePage = useClosePage();
  const isInFront = useInFront();
  const [state, setState] = useState<Reading['state']>('looking');
  const guestId = useAppSelector(({ user }) => hotelIdOf(user));
  const room = useAppSelector(({ digitalKey }) => digitalKey.checkinRoomData);

  const showKey = async () => {
    const isOpen = begin();
    setState('loading');
    await pause(STATUS_DELAY);
    // The key is there, whatever becomes of this.
    await GET_CHECK_IN_STATUS(dispatch).catch(() => undefined);
    if (!isOpen()) return;
    // Read before closePage, because the question is about the page while it is still open.
    // onActivated then runs after closing, and not when the scanner wasn't in front.
    const isWatched = isInFront();
    closePage();
    if (isWatched) onActivated?.();
  };

  const read = async (code: string) => {
    const isOpen = begin();
    setState('loading');
    try {
      await VALIDATE_DIGITAL_KEY_QR(code, guestId);
      // Checked after the validation, so a wrong code is reported first. A missing or empty RoomNo
      // then ends in the catch like a failed request.
      if (!room?.RoomNo) throw new Error('There is no room yet');
      const key = await GET_MOBILE_KEY(room, guestId);
      // It was handed out before, and only the hotel's staff can do that again.
      if (!key?.isAddNewKey) throw new HotelSystemError(t('digital_key_error'));
      // Comes before the isOpen check: the key has been obtained by now, so the room is stored
      // even if the scanner has closed.
      void storeRoom(guestId, room);
      if (!isOpen()) return;
      noteKeyRetrieved(dispatch);
      setState('still');
      // Not cancelable, because the button's showKey is what closes the scanner; until then the
      // state stays "still".
      systemAlert(
        t('auth.congratulation_text'),
        t('digitalKey.qr_scan_res_desc'),
        [{ text: t('auth.continue_text'), onPress: showKey }],
        { cancelable: false },
      );
    } catch (error) {
      if (!isOpen()) return;
      setState('still');
      // The camera looks again after the button is pressed; sooner, the same code could be read
      // again behind the alert.
      const resume = () => isOpen() && setState('looking');
      systemAlert(t('scan_error_text'), failureText(error), [{ text: t('ok_text'), onPress: resume }], {
        cancelable: false,
      });
    }
  };

  return { state, read };
}
