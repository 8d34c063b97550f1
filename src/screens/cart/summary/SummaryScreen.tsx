/*
 * Shows the cart, lets lines be taken out, opens suggestions and takes the payment on one page.
 * `useCart` supplies the groups and ids; the totals worked out from them decide whether ways to
 * pay are needed and feed the checkout. The checkout's flags in turn limit loading, removal and
 * the way back. The cart is loaded whenever the page gains focus, unless the checkout has locked
 * it.
 */
import {
  type NavigationProp,
  type ParamListBase,
  useFocusEffect,
  useNavigation,
} from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { Platform, StyleSheet, View } from 'react-native';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { CollapsableNavbar } from '../../../components/frames/CollapsableNavbar';
import { PageTopNavigation } from '../../../components/frames/PageTopNavigation';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { Marked } from '../../../components/layout/Marked';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { useParams } from '../../../navigation/useParams';
import { IPay } from '../../../platform/payment/paymentGateway';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { componentObjID } from '../../../utils/automationId';
import { cashCurrencyOf } from '../../../utils/money/currency';
import { useInFront } from '../../../utils/waiting/useInFront';
import type { RemoveCard } from '../cards/CartCard';
import { CartGroupCard } from '../cards/CartGroupCard';
import { calculateCartPayableCashAndVP, purchaseOf } from '../cartTotals';
import { CheckoutTotals } from '../checkout/CheckoutTotals';
import { PaymentForm } from '../checkout/PaymentForm';
import { useCheckout } from '../checkout/useCheckout';
import { usePayModes } from '../checkout/usePayModes';
import type { SummaryParams } from '../params';
import { AddOnSlider } from './AddOnSlider';
import { CheckoutBanner } from './CheckoutBanner';
import { EmptyCart } from './EmptyCart';
import { useAddOns } from './useAddOns';
import { useCart } from './useCart';
import { leaveCart, useWayBack } from './useWayBack';

const idOf = (element: string) => componentObjID(['HotelSummaryView', element]);

const HEADER_HEIGHT = Platform.select({ ios: 80, android: 90, default: 60 });

/** The cart, and where it is paid. A further add begins anew, whatever became of an earlier checkout. */
export function SummaryScreen() {
  const params = useParams('summary-tab') ?? {};
  // A changed key makes React drop the old `Cart` with all its hook state and mount a fresh one.
  // Adding group 3 to cart 41 turns `41/2` into `41/3`; with equal ids the state is kept.
  return <Cart key={`${params.otcID}/${params.otcsmid}`} {...params} />;
}

function Cart(params: SummaryParams) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const dccode = useAppSelector(({ home }) => home.dccode);
  const showMessage = useBookingMessage('app');

  const isInFront = useInFront();

  const { ids, groups, addOns, termsHtml, ...cart } = useCart(params);
  const { cartTotal, cashTotal, vpTotal } = calculateCartPayableCashAndVP(groups);
  const currency = cashCurrencyOf(dccode);
  // A cart with a cash total of 0 gets no pay choice in the checkout and no pay modes in the form,
  // even if `vpTotal` is not 0.
  const isPaidInMoney = cashTotal !== 0;
  // Asked for beside the cart, before it is known whether it costs money.
  const payModes = usePayModes(currency, ids.otcid !== '' && (cart.isLoading || isPaidInMoney));
  const checkout = useCheckout({
    cart: ids,
    cashTotal,
    vpTotal,
    payChoice: isPaidInMoney ? payModes.choice : undefined,
    payment: purchaseOf(groups, currency),
    // Calls `leaveCart` directly, because the way back is made further down and itself needs the
    // checkout's flags.
    onEnded: () => leaveCart(params),
  });
  const { isOpening, openAddOn } = useAddOns();
  const _onBackPress = useWayBack(params, { isPending: checkout.isCartPending, isBusy: checkout.isWorking });

  const load = () => {
    // A cart that is being paid must stay on the screen as it is.
    if (checkout.isLocked) return;
    // The terms and the cart are asked for side by side; neither request waits for the other.
    void cart.getTermsAndCondtions();
    void cart.fetchCartData();
  };
  // The effect event runs the newest `load`, with the current lock, while the focus callback keeps
  // an empty dependency list. As a dependency, `load` would start the effect again after each
  // render, since it is a new function every time.
  const loadAtArrival = useEffectEvent(load);
  useFocusEffect(useCallback(() => loadAtArrival(), []));

  const onCloseSummary: RemoveCard = async (groupId, cardId, family, ispackage) => {
    // A cart with a pending payment must keep its lines, so the user gets a message and no removal
    // is sent.
    if (checkout.isCartPending) return showMessage({ text: t('auth.payment_stage') });
    // A false or absent package flag becomes an empty text; true becomes `true`.
    const removed = { otcsmid: groupId, cardId, family, isPackage: String(ispackage || '') };
    // `removeGroup` answers false when the cart is no longer worth showing. The user may have left
    // during the wait, and going back then would act on another page.
    if (!(await cart.removeGroup(removed)) && isInFront()) _onBackPress();
  };

  const isLoading = cart.isLoading || isOpening || checkout.isWorking;
  // The order of the branches matters: an empty list counts as an empty cart only once loading has
  // ended without failure. `IPay` stands outside them, so it stays mounted while the loader takes
  // the place of the form.
  return (
    <View {...idOf('CollapsableNavbar01')} style={styles.page}>
      <CollapsableNavbar
        showInitialAnimation
        headerElm={PageTopNavigation}
        headerHeight={HEADER_HEIGHT}
        headerProps={{
          label: params.isFromAvatarDropDown ? t('my_cart') : t('summary_text'),
          navigation,
          backButtonFunction: _onBackPress,
        }}
      >
        {isLoading ? (
          <Marked name="HotelSummaryView.LoaderV201">
            <LoaderV2 />
          </Marked>
        ) : cart.hasFailed ? (
          <RetryNotice onRetry={load} />
        ) : groups.length === 0 ? (
          <EmptyCart />
        ) : (
          <View {...idOf('View01')} style={styles.content}>
            {groups.map((group) => (
              <CartGroupCard
                key={group['a:OTCSMID']}
                group={group}
                onRemove={onCloseSummary}
                navigation={navigation}
              />
            ))}
            <AddOnSlider items={addOns} onOpen={openAddOn} />
            <CheckoutTotals groups={groups} currency={currency} />
            <CheckoutBanner cartTotal={cartTotal} />
            <PaymentForm
              payModes={isPaidInMoney ? payModes : undefined}
              termsHtml={termsHtml}
              isLocked={checkout.isLocked}
              onCheckout={checkout.DoOtherPayment}
            />
          </View>
        )}
      </CollapsableNavbar>
      <IPay {...checkout.gatewayHandlers} />
    </View>
  );
}

const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    content: { gap: spacing.wide, padding: spacing.double, paddingBottom: spacing.wider },
  });
