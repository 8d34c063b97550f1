import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { recoverCart } from '../../../booking/cart';
import { type MessageLook, useBookingMessage } from '../../../booking/useBookingMessage';
import { bookingStep, resetBookingStack } from '../../../navigation/bookingStack';
import { goTo } from '../../../navigation/goTo';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { store } from '../../../store/store';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { type AddRoomOutcome, type AddRoomRules, addRoomToCart, type RoomChoice } from './addRoom';

type AddRoomScreen = {
  look: MessageLook;
  rules: AddRoomRules;
  /** Under the message that the room is taken. */
  noRoomButton?: 'retry_text';
  /** Once the guest has read that the engine refused the room. */
  afterRefusal?: () => void;
  /** Once the guest has read that the cart has expired. */
  afterExpiredCart?: () => void;
};

/** The screens that add a room, with what each does in its own way. */
export const ADD_ROOM_SCREENS = {
  roomDetail: {
    look: 'phone',
    rules: {
      padsMemberId: true,
      addsLongStaysAsPackage: true,
      joinsCart: true,
      keepsCartAtOnce: true,
      rechecks: 3,
    },
    noRoomButton: 'retry_text',
    afterRefusal: () => goTo(BOOKING_STACK_NAV.bookingTab),
  },
  rateCalendar: {
    look: 'app',
    rules: {
      padsMemberId: false,
      addsLongStaysAsPackage: false,
      joinsCart: false,
      keepsCartAtOnce: false,
      rechecks: 0,
    },
    afterExpiredCart: () => resetBookingStack(bookingStep(BOOKING_STACK_NAV.calendarTab)),
  },
} satisfies Record<string, AddRoomScreen>;

/** Adds rooms from a screen, one at a time, and tells the guest what went wrong. */
export function useAddRoom(screen: AddRoomScreen) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage(screen.look);
  const beginAdd = useLatestOnly();
  const [isAdding, setIsAdding] = useState(false);

  const tell = (outcome: AddRoomOutcome) => {
    switch (outcome.kind) {
      case 'noRoom': {
        const button = screen.noRoomButton && t(screen.noRoomButton);
        return showMessage({ text: t('room_not_available'), button });
      }
      case 'noPrice':
        return showMessage({ header: t('auth.oops_text'), text: t('auth.went_wrong') });
      case 'refused':
        return showMessage({ text: getErrorMessage(outcome.answer), onClose: screen.afterRefusal });
      case 'failed':
        return showMessage({ text: t('auth.please_try_again') });
      case 'expired': {
        const text = t('please_retry_cart_text');
        return showMessage({ text, button: t('ok_text'), onClose: screen.afterExpiredCart });
      }
    }
  };

  /** True when the room is in the cart. */
  const addRoom = async (choice: RoomChoice, isFirstOfTwo = false) => {
    const isWanted = beginAdd();
    const hadCart = Boolean(store.getState().home.otcid);
    setIsAdding(true);
    const outcome = await addRoomToCart({ choice, rules: screen.rules, isFirstOfTwo, isWanted });
    if (!isWanted()) return false;
    setIsAdding(false);
    if (outcome.kind === 'opened' || outcome.kind === 'firstAdded') return true;
    const { kind } = outcome;
    if (kind !== 'noPrice') recoverCart(kind === 'noRoom' ? 'failed' : kind, hadCart || isFirstOfTwo);
    tell(outcome);
    return false;
  };

  return { isAdding, addRoom };
}
