import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { RemoveFromCart } from '../../../api/bookingEngine/cart';
import type { AdapterResponse } from '../../../api/mfpAdapterRequest';
import {
  type CartIds,
  changeCart,
  endExpiredCart,
  getAddOns,
  readCart,
  readCartSession,
  startNewCart,
  whenCartRests,
} from '../../../booking/cart';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { bookingStep, resetBookingStack } from '../../../navigation/bookingStack';
import { openAnother } from '../../../navigation/goTo';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { ensureEngineSession } from '../../../services/engine/engineSession';
import { store } from '../../../store/store';
import { getCartResponse, groupByOTCSMID } from '../../../utils/engine/cartRows';
import type { AddOnItem } from '../../../utils/engine/engineRows';
import { isTrue } from '../../../utils/isTrue';
import { cashCurrencyOf } from '../../../utils/money/currency';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { Group } from '../cartTotals';
import type { SummaryParams } from '../params';
import { addOnFamilyOf } from './useAddOns';
import { useCartTerms } from './useCartTerms';

function readGroups(answer: AdapterResponse): Group[] {
  const lines = getCartResponse(answer);
  if (!lines) throw new Error('The cart can’t be read.');
  // A line that names no currency is priced in the one that the cart was asked for in.
  const currency = cashCurrencyOf(store.getState().home.dccode);
  return groupByOTCSMID(lines.map((line) => ({ ...line, 'a:dcCode1': line['a:dcCode1'] || currency })));
}

type RemovedLine = { otcsmid: string; cardId: string; family: string; isPackage: string };

/** The engine's cart: loading it, and taking line groups out of it. */
export function useCart({ otcID, otcsmid, ip, addOnDetails, isTransportProduct }: SummaryParams) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  const showFailure = useFailureAlert();
  const beginLoad = useLatestOnly();
  const isInFront = useInFront();
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const [groups, setGroups] = useState<Group[]>([]);
  /** Whose groups are shown. A first add may begin the cart while its page is opening. */
  const [ids, setIds] = useState<CartIds>({ otcid: otcID ?? '', otcsmid: otcsmid ?? '', deviceip: ip ?? '' });
  const [foundAddOns, setFoundAddOns] = useState<AddOnItem[]>([]);
  const { termsHtml, getTermsAndCondtions } = useCartTerms();

  const addOns = addOnDetails?.length ? addOnDetails : foundAddOns;

  /** Shows what the engine holds. When that can't be read it fails, and what is shown stays. */
  const showCart = async (isCurrent: () => boolean) => {
    await whenCartRests();
    // A card that was linked meanwhile has ended the engine's session, and not the cart.
    if (store.getState().home.otcid && !(await ensureEngineSession(store.dispatch)))
      throw new Error('The engine gave no session.');
    const session = readCartSession();
    const hasCart = session.otcid && session.otcsmid && session.device_id;
    const answer = hasCart ? await readCart(session) : undefined;
    const loaded = answer ? readGroups(answer) : [];
    if (!isCurrent()) return loaded;
    setGroups(loaded);
    setIds({ otcid: session.otcid, otcsmid: session.otcsmid, deviceip: session.deviceip });
    if (answer === null) {
      startNewCart();
      if (isInFront()) openAnother(BOOKING_STACK_NAV.calendarTab);
      systemAlert(t('booking_text'), t('please_retry_cart_text'));
    }
    return loaded;
  };

  const offerRetry = () => {
    setGroups([]);
    setHasFailed(true);
    // Whoever has gone elsewhere has it read again on coming back.
    if (isInFront()) showFailure();
  };

  const fetchCartData = async () => {
    const isCurrent = beginLoad();
    setIsLoading(true);
    setHasFailed(false);
    try {
      const loaded = await showCart(isCurrent);
      if (isCurrent() && loaded.length > 0 && addOns.length === 0) await findAddOns(loaded, isCurrent);
    } catch {
      if (isCurrent()) offerRetry();
    }
    if (isCurrent()) setIsLoading(false);
  };

  const findAddOns = async (loaded: Group[], isCurrent: () => boolean) => {
    try {
      const found = await getAddOns(readCartSession(), addOnFamilyOf(loaded, isTransportProduct));
      if (found && isCurrent()) setFoundAddOns(found);
    } catch {
      if (isCurrent() && isInFront()) showFailure();
    }
  };

  const showExpired = () => {
    const leave = () => {
      startNewCart();
      resetBookingStack(bookingStep(BOOKING_STACK_NAV.calendarTab));
    };
    const button = { text: t('ok_text'), onPress: leave };
    systemAlert(t('booking_text'), t('please_retry_cart_text'), [button], { cancelable: false });
  };

  /** The cart without a removed group, for which the engine may need a second question. */
  const readRest = async (otcsmid: string) => {
    const request = { ...readCartSession(), otcid: ids.otcid, otcsmid };
    return (await readCart(request)) ?? (await readCart(request));
  };

  /** Whether the cart is still worth showing. */
  const removeGroup = async ({ otcsmid, cardId, family, isPackage }: RemovedLine) => {
    const isCurrent = beginLoad();
    setIsLoading(true);
    const session = readCartSession();
    const request = {
      ...session,
      otcid: ids.otcid,
      otcsmid,
      productID: cardId,
      prefixcode: family,
      ispackage: isPackage,
    };
    const isLast = groups.length <= 1;
    let hasEnded = false;
    const takeOut = async () => {
      const answer = await RemoveFromCart(request);
      // The cart ends with its last line, unless something was added to it meanwhile.
      hasEnded = isLast && isTrue(answer.success) && store.getState().home.otcsmid === session.otcsmid;
      // Before the next turn, whose add begins a new one.
      if (hasEnded) startNewCart();
      return answer;
    };
    const isStillIn = forThisSignIn();
    const answer = await changeCart(takeOut).catch(() => undefined);
    if (!isStillIn()) return true;
    if (answer && !isTrue(answer.success)) {
      await endExpiredCart();
      if (!isCurrent()) return true;
      showFailure(answer, { header: t('booking_text') });
      return false;
    }
    if (hasEnded) return false;
    try {
      const rest = await readRest(otcsmid);
      if (!isCurrent()) return true;
      if (!rest) {
        // The engine has no empty carts: it went with its last line.
        if (isLast) startNewCart();
        else showExpired();
        return !isLast;
      }
      const left = readGroups(rest);
      // After a lost answer it may be there still.
      if (left.some((group) => group['a:OTCSMID'] === otcsmid))
        showMessage({ text: t('auth.please_try_again') });
      setGroups(left);
      void getTermsAndCondtions();
    } catch {
      if (isCurrent()) offerRetry();
    }
    if (isCurrent()) setIsLoading(false);
    return true;
  };

  return {
    ids,
    isLoading,
    hasFailed,
    groups,
    addOns,
    termsHtml,
    fetchCartData,
    getTermsAndCondtions,
    removeGroup,
  };
}
