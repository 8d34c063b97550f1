/*
 * Puts the cards of the summary together and decides what the single button does: pay and check in
 * while hasToPay is true, otherwise check in directly. useSummary supplies the charges, the
 * choices and the way out. useCheckInPayment takes these with the endings and returns the press
 * handlers and the state of the run.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import i18n from '../../../i18n/i18n';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { IPay } from '../../../platform/payment/paymentGateway';
import { systemAlert } from '../../../platform/systemAlert';
import { CheckinPage } from '../CheckinPage';
import { useCheckInPayment } from '../payment/useCheckInPayment';
import { Acknowledgements } from './Acknowledgements';
import { ChargeCard } from './ChargeCard';
import { PaymentChoice } from './PaymentChoice';
import { PaymentNotice } from './PaymentNotice';
import { StayingGuests } from './StayingGuests';
import { useSummary } from './useSummary';

/**
 * Lives outside the component, so the object stays the same between renders. No hook can be called
 * here, which is why the text comes from i18n directly. A check-in without a room leads to the
 * trips, as there is no room to confirm.
 */
const endings = {
  checkedIn: (hasRoom: boolean) => {
    endOnHomePage(hasRoom ? HOME_STACK_NAV.checkInConfirmationScreen : HOME_STACK_NAV.myTripsScreen);
    if (!hasRoom) systemAlert('', i18n.t('checked_in_without_room'));
  },
  requested: () => endOnHomePage(HOME_STACK_NAV.checkInQueueScreen),
};

/** Step 2 of the online check-in: what it costs, the payment, and the check-in itself. */
export function CheckInSummaryScreen() {
  const { t } = useTranslation();
  const summary = useSummary();
  const { checkin, totals, stayPayment, hasToPay, autoCheckIn, payment } = summary;
  const [consents, setConsents] = useState({ isDetailsConfirmed: false, isTermsAccepted: false });
  const { onCheckInPressed, onPayPressed, gatewayHandlers, isCommitted, isRunning, isBusy } =
    useCheckInPayment({
      totals,
      isAutoCheckIn: autoCheckIn.isChosen,
      payMode: payment.mode,
      backendUrl: payment.backendUrl,
      goBackToGuests: summary.goBackToGuests,
      showPresentCharges: summary.showPresentCharges,
      endings,
    });

  const hasAgreed = consents.isDetailsConfirmed && consents.isTermsAccepted;
  // Once isCommitted is set, summary.leave is no longer called. The ref is read when the guest
  // goes back, so a change since the last render counts too.
  const leave = () => isCommitted.current || summary.leave();

  // The button needs both consents and is off during a run. A chosen payment mode is required only
  // when there is something to pay, so a free check-in doesn't depend on it. PaymentNotice is
  // hidden during a run, since it speaks to guests who return after an earlier payment.
  return (
    <>
      <IPay {...gatewayHandlers} />
      <CheckinPage step={1} onBack={leave} isLoading={isBusy}>
        <StayingGuests guests={checkin.guestInfo} />
        <ChargeCard summary={summary} />
        <Acknowledgements consents={consents} onChange={setConsents} autoCheckIn={autoCheckIn} />
        {stayPayment && !isRunning && <PaymentNotice payment={stayPayment} />}
        {hasToPay && <PaymentChoice title={t('payment_method_text')} payment={payment} />}
        <ActionButton
          primary
          large
          buttonText={hasToPay ? t('pay_and_checkin') : t('room_checkin_text')}
          disabled={!hasAgreed || isRunning || (hasToPay && !payment.mode)}
          onPress={hasToPay ? onPayPressed : onCheckInPressed}
          buttonStyle={styles.button}
        />
      </CheckinPage>
    </>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'center' } });
