import { useTranslation } from 'react-i18next';
import { startNewCart } from '../../../booking/cart';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { bookingStep, resetBookingStack } from '../../../navigation/bookingStack';
import { goBack } from '../../../navigation/goTo';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { usePhoneBackButton } from '../../../platform/device/usePhoneBackButton';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { SummaryParams } from '../params';

/** To where the booking began: for tickets and the cart's own button the categories, for hotels the calendar. */
export const leaveCart = ({ type, isFromAvatarDropDown }: SummaryParams) =>
  type || isFromAvatarDropDown
    ? resetBookingStack()
    : resetBookingStack(bookingStep(BOOKING_STACK_NAV.calendarTab));

type CartState = {
  /** The engine has given out a booking reference. */
  isPending: boolean;
  /** A payment is being asked for or reported: its outcome must find the screen. */
  isBusy: boolean;
};

/** How the cart is left, by its own button and the phone's. */
export function useWayBack(params: SummaryParams, { isPending, isBusy }: CartState) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  const beginLeaving = useLatestOnly();

  const _onBackPress = () => {
    if (isBusy) return;
    if (params.isFromAvatarDropDown) return goBack();
    if (!isPending && !params.isComp) return leaveCart(params);
    const isStillHere = beginLeaving();
    const startAnew = () => {
      if (!isStillHere()) return;
      startNewCart();
      leaveCart(params);
    };
    showMessage({ text: t('auth.wipetable'), button: t('ok_text'), onClose: startAnew });
  };

  usePhoneBackButton(_onBackPress);
  return _onBackPress;
}
