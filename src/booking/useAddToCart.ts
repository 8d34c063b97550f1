import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { systemAlert } from '../platform/systemAlert';
import { store } from '../store/store';
import { forThisSignIn } from '../utils/waiting/currentSignIn';
import { useInFront } from '../utils/waiting/useInFront';
import { useLatestOnly } from '../utils/waiting/useLatestOnly';
import { type AddFailure, type Addition, addToCart } from './addToCart';
import { type CartView, openCart, showAddedCart, startNewCart } from './cart';
import { type BookingMessage, type MessageLook, useBookingMessage } from './useBookingMessage';

/**
 * Puts things into the cart, one at a time, and shows the cart. Guests who have left the page meanwhile are told
 * where they are by then whether it is in the cart: who hears nothing books again, and has both.
 */
export function useAddToCart(messageOf: (failure: AddFailure) => BookingMessage & { look: MessageLook }) {
  const { t } = useTranslation();
  const show = { phone: useBookingMessage('phone'), app: useBookingMessage('app') };
  const beginAdd = useLatestOnly();
  const isInFront = useInFront();
  const isUnderWay = useRef(false);
  const [isAdding, setIsAdding] = useState(false);

  /** True when it is in the cart, which is shown unless there is no view. */
  const add = async (request: Addition, getView?: () => CartView) => {
    if (isUnderWay.current) return false;
    isUnderWay.current = true;
    setIsAdding(true);
    const isCurrent = beginAdd();
    const isInCart = await addAndShow(request, isCurrent, getView);
    isUnderWay.current = false;
    if (isCurrent()) setIsAdding(false);
    return isInCart;
  };

  const addAndShow = async (request: Addition, isCurrent: () => boolean, getView?: () => CartView) => {
    const isStillIn = forThisSignIn();
    const isHere = () => isCurrent() && isInFront();

    const tell = (failure: AddFailure) => {
      const { look, text, ...message } = messageOf(failure);
      if (isHere()) return show[look]({ ...message, text });
      const texts = [t('not_in_cart_text'), text].filter(Boolean);
      systemAlert(message.header ?? t('booking_text'), texts.join('\n\n'));
    };

    const added = await addToCart(request);
    if (!isStillIn()) return false;
    if ('kind' in added) {
      const { otcid, otcsmid, deviceip } = store.getState().home;
      if (added.kind !== 'lost' || !otcid) tell(added);
      else {
        // The cart itself tells whether it is there.
        if (isHere()) openCart({ otcid, otcsmid, deviceip }, getView?.().summary);
        systemAlert(t('booking_text'), t('cart_unclear_text'));
      }
      return false;
    }

    if (added.isOtherCart) systemAlert(t('booking_text'), t('cart_replaced_text'));
    const shown = getView && isHere() ? await showAddedCart(added.cart, getView(), isHere) : 'unseen';
    if (!isStillIn()) return false;
    if (shown === 'expired') {
      startNewCart();
      tell({ kind: 'expired' });
    } else if (shown === 'unseen' && !isHere()) systemAlert(t('booking_text'), t('in_cart_text'));
    return shown !== 'expired';
  };

  return { isAdding, add };
}
