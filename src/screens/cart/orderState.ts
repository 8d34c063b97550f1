import { AppConfig } from '../../config/appConfig';
import { refreshPoints } from '../../services/account/session';
import { engineMember, memberCurrency } from '../../services/engine/engineMember';
import { UPDATE_SELECTED_EWALLET } from '../../services/wallet/purses';
import { type RootState, store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import type { Order } from './checkout/payment';

/** The order that a cart makes for the present member. */
export function readOrder(
  state: RootState,
  cart: { otcid: string; otcsmid: string; deviceip: string },
): Order {
  return { ...engineMember(state), ...memberCurrency(state), ...cart, mid: state.home.mid };
}

/** Both the build and the server must allow a booking without the gateway: test systems only. */
export const isPaymentBypassed = ({ home }: RootState) =>
  AppConfig.api.paymentBypassAllowed &&
  AppConfig.api.paymentBypassAuthCode !== '' &&
  (home.apiStatus?.bypassIpay as unknown) === true;

/**
 * Spent points leave the shown balances: the card's at once, the wallet's when the home screen opens it anew, and all
 * that the member's record holds once that has come.
 */
export function spendPoints(points: number) {
  if (points === 0) return;
  const balance = Number(String(store.getState().user.customerdetails.REPORT?.VP).replaceAll(',', ''));
  if (balance >= points) store.dispatch(UserActions.updateProfileVp(String(balance - points)));
  UPDATE_SELECTED_EWALLET(store.dispatch, null);
  refreshPoints(store.dispatch);
}
