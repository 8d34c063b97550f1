import { NavigationContext } from '@react-navigation/native';
import { useContext, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AdapterResponse } from '../api/mfpAdapterRequest';
import { systemAlert } from '../platform/systemAlert';
import { earlierText } from '../services/settleOnce';
import { forThisSignIn } from '../utils/waiting/currentSignIn';
import { useLatestOnly } from '../utils/waiting/useLatestOnly';
import { type CartView, showAddedCart, startNewCart } from './cart';
import { type Addition, addToCart, NotAsked } from './changeCart';
import { type BookingMessage, type MessageLook, useBookingMessage } from './useBookingMessage';

/** Why something isn't in the cart. After `unclear` it may be there all the same; the next try finds out. */
export type AddFailure =
  | { kind: NotAsked['reason'] | 'lost' | 'unclear' | 'expired' }
  | { kind: 'refused'; answer: AdapterResponse };

function failureOf(failure: AdapterResponse | Error): AddFailure {
  if (failure instanceof NotAsked) return { kind: failure.reason };
  return failure instanceof Error ? { kind: 'lost' } : { kind: 'refused', answer: failure };
}

/**
 * Puts things into the cart, one at a time, and shows the cart. Guests who have left the page meanwhile are told
 * where they are by then whether it is in the cart: who hears nothing books again, and has both.
 */
export function useAddToCart(messageOf: (failure: AddFailure) => BookingMessage & { look: MessageLook }) {
  const { t } = useTranslation();
  const show = { phone: useBookingMessage('phone'), app: useBookingMessage('app') };
  const beginAdd = useLatestOnly();
  const page = useContext(NavigationContext);
  const [isAdding, setIsAdding] = useState(false);

  /** True when it is in the cart, which is shown unless there is no view. */
  const add = async (addition: Addition, getView?: () => CartView) => {
    const isCurrent = beginAdd();
    const isStillIn = forThisSignIn();
    const isHere = () => isCurrent() && (page?.isFocused() ?? true);

    const tell = (failure: AddFailure) => {
      const isUnclear = failure.kind === 'unclear';
      const { look, text: reason, ...message } = messageOf(failure);
      const text = isUnclear ? t('cart_unclear_text') : reason;
      if (isHere()) return show[look]({ ...message, text });
      const texts = isUnclear ? [text] : [t('not_in_cart_text'), text];
      systemAlert(message.header ?? t('booking_text'), texts.filter(Boolean).join('\n\n'));
    };

    setIsAdding(true);
    const outcome = await addToCart(addition);
    let isInCart = outcome.kind === 'done' || outcome.kind === 'earlier';
    if (outcome.kind === 'unclear') tell({ kind: 'unclear' });
    if (outcome.kind === 'refused') tell(failureOf(outcome.failure));
    if (outcome.kind === 'done' || outcome.kind === 'earlier') {
      const shown = getView && isHere() ? await showAddedCart(outcome.done, getView(), isHere) : 'unseen';
      if (!isStillIn()) return false;
      isInCart = shown !== 'expired';
      if (outcome.kind === 'earlier' && shown !== 'expired')
        systemAlert(t('booking_text'), earlierText(t('earlier_in_cart_text')));
      else if (shown === 'unseen' && !isHere()) systemAlert(t('booking_text'), t('in_cart_text'));
      if (shown === 'expired') {
        startNewCart();
        tell({ kind: 'expired' });
      }
    }
    if (isCurrent()) setIsAdding(false);
    return isInCart;
  };

  return { isAdding, add };
}
