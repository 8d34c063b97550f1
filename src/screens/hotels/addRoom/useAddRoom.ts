import { useTranslation } from 'react-i18next';
import type { AddFailure } from '../../../booking/addToCart';
import { useAddToCart } from '../../../booking/useAddToCart';
import type { BookingMessage, MessageLook } from '../../../booking/useBookingMessage';
import { bookingStep, resetBookingStack } from '../../../navigation/bookingStack';
import { goTo } from '../../../navigation/goTo';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { type AddRoomRules, type RoomChoice, roomAddition } from './addRoom';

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
      rechecks: 0,
    },
    afterExpiredCart: () => resetBookingStack(bookingStep(BOOKING_STACK_NAV.calendarTab)),
  },
} satisfies Record<string, AddRoomScreen>;

/** Adds rooms from a screen, one at a time, and tells the guest what went wrong. */
export function useAddRoom(screen: AddRoomScreen) {
  const { t } = useTranslation();

  const messageOf = (failure: AddFailure): BookingMessage => {
    switch (failure.kind) {
      case 'noRoom':
        return { text: t('room_not_available'), button: screen.noRoomButton && t(screen.noRoomButton) };
      case 'noSession':
      case 'noPrice':
        return { header: t('auth.oops_text'), text: t('auth.went_wrong') };
      case 'refused':
        return { text: getErrorMessage(failure.answer), onClose: screen.afterRefusal };
      case 'expired':
        return {
          text: t('please_retry_cart_text'),
          button: t('ok_text'),
          onClose: screen.afterExpiredCart,
        };
      default:
        return { text: t('auth.please_try_again') };
    }
  };
  const { isAdding, add } = useAddToCart((failure) => ({ ...messageOf(failure), look: screen.look }));

  /** True when the room is in the cart. After the first of two the guest stays to choose the second. */
  const addRoom = (choice: RoomChoice, isFirstOfTwo = false) => {
    const { getView, request } = roomAddition(choice, screen.rules);
    return add(request, isFirstOfTwo ? undefined : getView);
  };

  return { isAdding, addRoom };
}
