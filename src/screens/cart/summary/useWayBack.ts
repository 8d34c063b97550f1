import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { BackHandler } from 'react-native';
import { startNewCart } from '../../../booking/cart';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { bookingStep, resetBookingStack } from '../../../navigation/bookingStack';
import { goBack } from '../../../navigation/goTo';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { useLatestOnly } from '../../../utils/latestOnly';
import type { SummaryParams } from '../params';

/** Ticket flows begin at the categories, hotel flows at the calendar. */
const leave = ({ type }: SummaryParams) =>
  type ? resetBookingStack() : resetBookingStack(bookingStep(BOOKING_STACK_NAV.calendarTab));

type CartState = {
  /** The engine has given out a booking reference. */
  isPending: boolean;
  /** A payment is being asked for or reported: its outcome must find the screen. */
  isBusy: boolean;
};

/** How the cart is left; the phone's back button is taken while the cart is in front. */
export function useWayBack(params: SummaryParams, { isPending, isBusy }: CartState) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  const beginLeaving = useLatestOnly();

  const _onBackPress = () => {
    if (isBusy) return;
    if (params.isFromAvatarDropDown) return goBack();
    if (!isPending && !params.isComp) return leave(params);
    const isStillHere = beginLeaving();
    const startAnew = () => {
      if (!isStillHere()) return;
      startNewCart();
      leave(params);
    };
    showMessage({ text: t('auth.wipetable'), button: t('ok_text'), onClose: startAnew });
  };

  const leaveByPhone = useEffectEvent(_onBackPress);
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        leaveByPhone();
        return true;
      });
      return () => subscription.remove();
    }, []),
  );

  return _onBackPress;
}
