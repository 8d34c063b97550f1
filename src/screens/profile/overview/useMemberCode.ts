import { useAlert } from '../../../components/dialogs/AlertProvider';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { brightness } from '../../../platform/device/brightness';
import { hotelIdOf } from '../../../services/hotelSystem/memberGuest';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';

/** Scanners need a bright screen. Gives the level to return to; a phone that can't change it shows the code as it is. */
async function lightUp() {
  try {
    const level = await brightness.read();
    await brightness.set(1);
    return level;
  } catch {
    return undefined;
  }
}

/** Opens the member's QR code, unless the resort has switched it off. */
export function useMemberCode() {
  const showAlert = useAlert();
  return async function openMemberCode() {
    const { home, user } = store.getState();
    const flag = home.apiStatus?.myQrCode;
    if (flag && !isTrue(flag.active)) return showAlert(getErrorMessage(flag));
    goTo(PROFILE_STACK_NAV.profileQRScreen, { memberid: hotelIdOf(user), brightness: await lightUp() });
  };
}
