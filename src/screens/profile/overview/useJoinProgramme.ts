import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { CLEAR_CART } from '../../../services/engineSession';
import { store } from '../../../store/store';

const REQUIRED = ['email', 'mobile', 'firstName', 'lastName', 'nationality', 'dob', 'nricPassport'] as const;

/** Leads to the rewards-card sign-up. The card brings a new member id, under which the cart is lost. */
export function useJoinProgramme() {
  const { t } = useTranslation();
  const showAlert = useAlert();

  function openSignUp() {
    const { profile } = store.getState().user;
    if (REQUIRED.some((field) => profile?.[field] === ''))
      return showAlert(t('profile.complete_profile_upgrade_krx'));
    goTo(PROFILE_STACK_NAV.ewalletActivationScreen, { action: 'signUpEwallet' });
  }

  function clearCartAndOpen() {
    const { home, user } = store.getState();
    void CLEAR_CART(store.dispatch, { ...home, memberid: user.memberid });
    openSignUp();
  }

  return function joinProgramme() {
    if (!store.getState().home.otcid) return openSignUp();
    systemAlert(t('org.cart_not_empty'), t('org.clear_cart_warning'), [
      { text: t('cancel_button_text'), style: 'cancel' },
      { text: t('proceed'), onPress: clearCartAndOpen },
    ]);
  };
}
