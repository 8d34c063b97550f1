import { useAlert } from '../../../components/dialogs/AlertProvider';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { store } from '../../../store/store';
import { getErrorMessage } from '../../../utils/errorMessage';
import { isTrue } from '../../../utils/flags';

/** Opens the member's QR code, unless the resort has switched it off. */
export function useMemberCode() {
  const showAlert = useAlert();
  return function openMemberCode() {
    const { home, user } = store.getState();
    const flag = home.apiStatus?.myQrCode;
    if (flag && !isTrue(flag.active)) return showAlert(getErrorMessage(flag));
    goTo(PROFILE_STACK_NAV.profileQRScreen, { memberid: user.customerdetails.CUSTOMERPROFILE?.CustomerID });
  };
}
