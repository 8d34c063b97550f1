import { useTranslation } from 'react-i18next';
import { systemAlert } from '../platform/systemAlert';
import { CLEAR_CART } from '../services/engine/engineSession';
import { store } from '../store/store';
import { startNewCart } from './cart';

/**
 * Gives a function for whatever brings a new member id, under which the cart is lost: it asks first when there is a
 * cart, clears it and goes on.
 */
export function useClearedCart() {
  const { t } = useTranslation();
  return (goOn: () => void) => {
    if (!store.getState().home.otcid) return goOn();
    const clearAndGoOn = () => {
      const { home, user } = store.getState();
      // Whether or not the engine's answer arrives: it would add nothing to a cart that it has cleared.
      startNewCart();
      void CLEAR_CART(store.dispatch, { ...home, memberid: user.memberid });
      goOn();
    };
    systemAlert(t('org.cart_not_empty'), t('org.clear_cart_warning'), [
      { text: t('cancel_button_text'), style: 'cancel' },
      { text: t('proceed'), onPress: clearAndGoOn },
    ]);
  };
}
