/*
 * Gives a function that deals with the cart first and then opens the wallet sign-up, or shows an
 * alert if a required detail is empty.
 */
import { useTranslation } from 'react-i18next';
import { useClearedCart } from '../../../booking/useClearedCart';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { REQUIRED_DETAILS } from '../../../personalDetails/details';
import { store } from '../../../store/store';

/** Leads to the rewards-card sign-up. */
export function useJoinProgramme() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const withClearedCart = useClearedCart();

  function openSignUp() {
    // Read from the store only now, so the check sees the profile as it is once the cart is
    // settled.
    const { profile } = store.getState().user;
    if (REQUIRED_DETAILS.some((field) => profile?.[field] === ''))
      return showAlert(t('profile.complete_profile_upgrade_krx'));
    goTo(PROFILE_STACK_NAV.ewalletActivationScreen, { action: 'signUpEwallet' });
  }

  return () => withClearedCart(openSignUp);
}
