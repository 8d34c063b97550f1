import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { RemoveFromCart, ViewCart } from '../../../api/bookingEngine/cart';
import type { AdapterResponse } from '../../../api/mfpAdapterRequest';
import { getAddOns } from '../../../booking/cart';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { bookingStep, resetBookingStack } from '../../../navigation/bookingStack';
import { openAnother } from '../../../navigation/goTo';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { PASS_OTCID } from '../../../services/engineSession';
import { store } from '../../../store/store';
import { getCartResponse, groupByOTCSMID } from '../../../utils/cartRows';
import type { AddOnItem } from '../../../utils/engineRows';
import { errorHtmlWithHeader } from '../../../utils/errorMessage';
import { isTrue } from '../../../utils/flags';
import { useLatestOnly } from '../../../utils/latestOnly';
import type { Group } from '../cartTotals';
import { readCartSession } from '../orderState';
import type { SummaryParams } from '../params';
import { addOnFamilyOf } from './useAddOns';
import { useCartTerms } from './useCartTerms';

function readGroups(answer: AdapterResponse): Group[] {
  const lines = getCartResponse(answer);
  if (!lines) throw new Error('The cart can’t be read.');
  return groupByOTCSMID(lines);
}

type RemovedLine = { otcsmid: string; cardId: string; family: string; isPackage: string };

/** The engine's cart: loading it, and taking line groups out of it. */
export function useCart({ otcID: cartId = '', addOnDetails, isTransportProduct }: SummaryParams) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const showFailure = useFailureAlert();
  const beginLoad = useLatestOnly();
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const [groups, setGroups] = useState<Group[]>([]);
  const [foundAddOns, setFoundAddOns] = useState<AddOnItem[]>([]);
  const { termsHtml, getTermsAndCondtions } = useCartTerms(cartId);

  const addOns = addOnDetails?.length ? addOnDetails : foundAddOns;

  const fetchCartData = async () => {
    const isCurrent = beginLoad();
    setIsLoading(true);
    let loaded: Group[] = [];
    let hasFailedNow = false;
    const session = readCartSession();
    try {
      if (session.otcid && session.otcsmid && session.device_id && session.deviceip) {
        const answer = await ViewCart(session);
        if (!isCurrent()) return;
        if (isTrue(answer.success)) {
          loaded = readGroups(answer);
          const family = addOnFamilyOf(loaded, isTransportProduct);
          const found = addOns.length > 0 ? undefined : await getAddOns(session, family);
          if (found && isCurrent()) setFoundAddOns(found);
        } else {
          PASS_OTCID(store.dispatch, session.otcsmid, '', '');
          openAnother(BOOKING_STACK_NAV.calendarTab);
        }
      }
    } catch {
      hasFailedNow = true;
      if (isCurrent()) showFailure();
    }
    if (!isCurrent()) return;
    setHasFailed(hasFailedNow && loaded.length === 0);
    setGroups(loaded);
    setIsLoading(false);
  };

  const showExpired = () => {
    const leave = () => {
      PASS_OTCID(store.dispatch, '', '', '');
      resetBookingStack(bookingStep(BOOKING_STACK_NAV.calendarTab));
    };
    const button = { text: t('ok_text'), onPress: leave };
    systemAlert(t('booking_text'), t('please_retry_cart_text'), [button], { cancelable: false });
  };

  /** The cart without a removed group; the engine may need a second question. */
  const reloadAfterRemoval = async (otcsmid: string) => {
    const view = () => ViewCart({ ...readCartSession(), otcid: cartId, otcsmid });
    const answer = await view();
    return readGroups(isTrue(answer.success) ? answer : await viewAgain(view));
  };

  /** Whether the cart is still worth showing. */
  const removeGroup = async ({ otcsmid, cardId, family, isPackage }: RemovedLine) => {
    const isCurrent = beginLoad();
    setIsLoading(true);
    const request = {
      ...readCartSession(),
      otcid: cartId,
      otcsmid,
      productID: cardId,
      prefixcode: family,
      ispackage: isPackage,
    };
    let answer: AdapterResponse;
    try {
      answer = await RemoveFromCart(request);
    } catch {
      if (!isCurrent()) return true;
      showAlert(errorHtmlWithHeader(t('auth.please_try_again'), t('booking_text')));
      // The line may be gone all the same, and the total with it.
      await fetchCartData();
      return true;
    }
    if (!isCurrent()) return true;
    if (!isTrue(answer.success)) {
      showFailure(answer, { header: t('booking_text') });
      return false;
    }
    if (groups.length <= 1) {
      PASS_OTCID(store.dispatch, '', '', '');
      return false;
    }
    try {
      const rest = await reloadAfterRemoval(otcsmid);
      if (!isCurrent()) return true;
      void getTermsAndCondtions();
      setGroups(rest);
      setIsLoading(false);
    } catch {
      if (isCurrent()) showExpired();
    }
    return true;
  };

  return {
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

async function viewAgain(view: () => ReturnType<typeof ViewCart>) {
  const answer = await view();
  if (!isTrue(answer.success)) throw new Error('The cart has expired.');
  return answer;
}
