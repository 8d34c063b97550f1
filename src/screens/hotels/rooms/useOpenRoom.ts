/*
 * Fetches the nightly rates of a chosen room, then adds its detail page to the booking stack with
 * those rates and the list's own parameters. Once the answer is in, openRoom asks the check it got
 * from beginOpening before it shows anything or ends the loading state. A refusal by the engine
 * becomes a message here, while a thrown error goes to the caller together with a way to try
 * again.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { RoomInfo } from '../../../booking/roomInfo';
import { useAnswerInFront } from '../../../booking/useAnswerInFront';
import { type MessageLook, useBookingMessage } from '../../../booking/useBookingMessage';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { RoomListParams } from '../params';
import { getNightlyRates } from '../rates/nightlyRates';

/**
 * The retry opens the same room again, so the caller needn't remember which one failed.
 */
type Failure = (error: unknown, retry: () => void) => void;

/** Opens the detail of a hotel's room, for which the prices of its nights are fetched first. */
export function useOpenRoom(
  { roomDetails, hotelDetails, roomList, isPromo, currentRoom }: RoomListParams,
  { look, onFailure }: { look: MessageLook; onFailure: Failure },
) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage(look);
  const beginOpening = useLatestOnly();
  const answerInFront = useAnswerInFront();
  const [isOpening, setIsOpening] = useState(false);

  const openRoom = async (roomInfo: RoomInfo) => {
    const isWanted = beginOpening();
    setIsOpening(true);
    try {
      const calendarJSON = await answerInFront(() =>
        getNightlyRates(roomInfo, roomDetails.START_DATE, roomDetails.END_DATE),
      );
      // The finally block still runs after this return, and its own check keeps an unwanted
      // opening from ending the loading state.
      if (!isWanted()) return;
      if (!isTrue(calendarJSON.success)) return showMessage({ text: getErrorMessage(calendarJSON) });
      // Thrown inside the try, so that an answer without nights reaches onFailure and can be
      // retried, unlike a refusal.
      if (!calendarJSON.result?.length) throw new Error('The booking engine sent no nights.');

      const open = () =>
        addToBookingStack(
          bookingStep(BOOKING_STACK_NAV.hotelDetailTab, {
            roomInfo,
            calendarJSON,
            roomDetails,
            hotelDetails,
            roomList,
            isPromo,
            currentRoom,
          }),
        );
      // The alert isn't awaited: loading ends while it is still open, and the detail page follows
      // only when its button is pressed.
      if (!roomInfo.isComp) return open();
      // A free room has free nights only as far as the member's allowance goes.
      systemAlert(t('booking_text'), t('zero_rated_desc'), [{ text: t('ok_text'), onPress: open }], {
        cancelable: false,
      });
    } catch (error) {
      if (isWanted()) onFailure(error, () => openRoom(roomInfo));
    } finally {
      if (isWanted()) setIsOpening(false);
    }
  };

  return { isOpening, openRoom };
}
