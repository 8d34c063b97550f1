/*
 * Carries a top-up from the entered amount to its receipt. topUp asks mayPay, registers the sum
 * with the casino, notes the payment as open and then opens the gateway. The gateway's answer
 * comes later through the useGatewayCharge callback, which finds the registration in a ref and
 * passes it to report; with no final outcome it leaves the payment open and closes the page. topUp
 * and report share one begin, so starting either makes an earlier run's isCurrent false. isBusy
 * stays true while the gateway is open.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import {
  type ChargeOutcome,
  chargedAmount,
  gatewayRequest,
  useGatewayCharge,
} from '../../../booking/useGatewayCharge';
import { AppConfig } from '../../../config/appConfig';
import { replaceWith } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useClosePage } from '../../../navigation/useClosePage';
import { type PaymentResult, readGatewayAmount } from '../../../platform/payment/paymentGateway';
import { systemAlert } from '../../../platform/systemAlert';
import { AppAnalytics } from '../../../services/analytics';
import { contentAddress } from '../../../services/content/contentUrls';
import { showFailureDialog } from '../../../services/failureDialog';
import { noteOpenPayment, type Payment } from '../../../services/payments/openPayments';
import { leaveOpen, mayPay } from '../../../services/payments/payOnce';
import { renewShownAmounts } from '../../../services/renewal';
import { isTrue } from '../../../utils/isTrue';
import { showAmount } from '../../../utils/money/amounts';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import {
  FundTransactionRegistration,
  type PaymentReport,
  transactionPaymentService,
  updatePaymentStatus,
} from '../api';
import { showRefusal } from '../showRefusal';
import { useBrokenCall } from '../useBrokenCall';
import { useCashMember } from '../useCashMember';
import { receiptOf } from './receipt';

const { trackEvent } = AppAnalytics.currentInstance;

/** The gateway's number for online banking. */
const ONLINE_BANKING = '16';

/** A top-up that the casino has registered. */
type Registration = {
  /**
   * The casino's trxid as text. The gateway gets it as its reference number, and report falls back
   * on it when the gateway returns none.
   */
  id: string;
  token: string;
  /**
   * The sum the member entered, which the second report sends. The first report sends the amount
   * read from the gateway's result.
   */
  amount: number;
  payment: Payment;
  /** Once the member knows how it ended. Until then they are asked before they pay the same again. */
  forgetPayment: () => Promise<void>;
};

/**
 * The keys are also the outcomes that report accepts, so a new one needs a place in the callback's
 * condition and in reportOf.
 */
const EVENTS = {
  paid: 'eCash iPay88 success',
  failed: 'eCash iPay88 failed',
  cancelled: 'eCash iPay88 cancelled',
} as const;

/**
 * An authorization code goes along only with a paid outcome, an error only with the others. A
 * cancelled result with error 'x' gives paymentSuccess '0', authorizationCode '' and error 'x'.
 */
const reportOf = (outcome: keyof typeof EVENTS, result: PaymentResult): PaymentReport => ({
  ccName: result.ccName ?? '',
  ccNo: result.ccNo ?? '',
  bankName: result.s_bankname ?? '',
  paymentSuccess: outcome === 'paid' ? '1' : '0',
  authorizationCode: outcome === 'paid' ? (result.authorizationCode ?? '') : '',
  error: outcome === 'paid' ? '' : (result.error ?? ''),
});

/**
 * Pays money into the float: the casino registers it, the gateway takes it from the member's bank, and the casino
 * hears how that ended. `onPaid` is called once the money has left the bank.
 */
export function useFloatTopUp(onPaid: () => void) {
  const { t } = useTranslation();
  const { cardId, customerId, customerName } = useCashMember();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const closePage = useClosePage();
  const tellBroken = useBrokenCall();
  const [isBusy, setIsBusy] = useState(false);
  /** What the gateway is asked for. It may answer before the page is drawn again. */
  const registered = useRef<Registration>(undefined);

  /** Sends both reports, though the member may leave meanwhile: they still hear of money that the casino hasn't noted. */
  const report = async (
    topUp: Registration,
    outcome: keyof typeof EVENTS,
    result: PaymentResult,
    isInBooks = false,
  ) => {
    const isCurrent = begin();
    const payment = reportOf(outcome, result);
    // An empty reference counts as missing here, which ?? would let through.
    const referenceNo = result.referenceNo || topUp.id;
    const transactionId = result.transactionID ?? '';
    const isPaid = outcome === 'paid';
    const unconfirmed = isPaid ? `${t('ecash.unconfirmedPayment')}\n\n${t('trxRefNo')}: ${referenceNo}` : '';
    const isStillIn = forThisSignIn();
    // A paid top-up must be told even after a newer run has begun, as long as the same sign-in
    // lasts. A failed or cancelled one goes silent as soon as isCurrent is false.
    const mustKnow = () => isCurrent() || (isPaid && isStillIn());
    // Lives outside the try so that the catch can pass it on. If the second call breaks after the
    // first was accepted, retry starts with true and sends just the second.
    let isNoted = isInBooks;
    setIsBusy(true);
    try {
      if (!isNoted) {
        const amount = readGatewayAmount(result.amount) || 0;
        const answer = await updatePaymentStatus(
          { transactionId, referenceNo, amount, paymentPurpose: 'CMTS' },
          payment,
        );
        if (!isTrue(answer.success)) {
          setIsBusy(false);
          return mustKnow() && showRefusal(answer, unconfirmed);
        }
        isNoted = true;
      }
      // The sign-in may have ended while the first call ran, and the second must not go out under
      // another.
      if (!isStillIn()) return;
      void trackEvent('eCash post payment result');
      const answer = await transactionPaymentService(
        {
          transactionId: referenceNo,
          transactionToken: topUp.token,
          ipayTransactionId: transactionId,
          cardId: customerId,
          topUpAmount: topUp.amount,
        },
        payment,
      );
      const isAccepted = isTrue(answer.success);
      // A refusal leaves a paid top-up noted as open, so the member is still asked before paying
      // the same again.
      if (mustKnow()) {
        if (isAccepted) void topUp.forgetPayment();
        else showRefusal(answer, unconfirmed);
      }
      // A refused answer goes to the receipt as well, but without the gateway's error. If the page
      // is no longer in front, an accepted one is told by an alert instead of a sudden change of
      // screen.
      if (isCurrent() && isInFront())
        return replaceWith(PROFILE_STACK_NAV.ecashReceiptScreen, {
          result: answer,
          amount: topUp.amount,
          referenceNo,
          isPaid,
          ...(isAccepted && { error: result.error }),
        });
      setIsBusy(false);
      if (isAccepted && mustKnow()) systemAlert(t('eCashTitle'), t(receiptOf(answer.status, isPaid).message));
    } catch (error) {
      const retry = () => void report(topUp, outcome, result, isNoted);
      if (isCurrent()) tellBroken(error, retry, unconfirmed);
      else if (mustKnow()) systemAlert(t('ecash.alertTitle'), unconfirmed);
    }
  };

  const { charge, gatewayHandlers } = useGatewayCharge((outcome: ChargeOutcome, result) => {
    const registration = registered.current;
    if (!registration) return;
    if (outcome === 'paid' || outcome === 'failed' || outcome === 'cancelled') {
      void trackEvent(EVENTS[outcome]);
      // onPaid doesn't wait for the reports, as the money has left the bank whatever they bring.
      // After a failed or cancelled charge the member may try again without being asked.
      if (outcome === 'paid') onPaid();
      else void registration.forgetPayment();
      // report catches a broken call itself, so the shown amounts are renewed after that too.
      return void report(registration, outcome, result).then(renewShownAmounts);
    }
    // The gateway tells the casino itself once it knows.
    void leaveOpen(registration.payment);
    closePage();
  });

  const topUp = async (amount: number) => {
    const isCurrent = begin();
    setIsBusy(true);
    let payment: Payment = { kind: 'floatTopUp', amount: `RM ${showAmount(amount)}` };
    // The payment has no reference yet, so this question rests on its kind and amount alone.
    if (!(await mayPay(payment))) return isCurrent() && setIsBusy(false);
    void trackEvent('eCash Register fund transfer');
    try {
      const backendUrl = await contentAddress('MOBILEPAYMENTURL', '');
      if (!isCurrent()) return;
      const answer = await FundTransactionRegistration(cardId, customerName, amount);
      // A run overtaken during registration stops here and opens no gateway.
      if (!isCurrent()) return;
      if (!isTrue(answer.success)) {
        setIsBusy(false);
        return showRefusal(answer);
      }
      const id = String(answer.trxid ?? '');
      payment = { ...payment, reference: id };
      // Comes before charge, so that no payment can start at the gateway without being noted as
      // open.
      const forgetPayment = await noteOpenPayment(payment);
      const token = String(answer.transactiontoken ?? '');
      // Has to be filled before charge, because the callback drops an answer that finds no
      // registration.
      registered.current = { id, token, amount, payment, forgetPayment };
      void trackEvent('eCash Initiate iPay88');
      const isOpen = charge(
        gatewayRequest({
          paymentId: ONLINE_BANKING,
          merchantCode: AppConfig.api.fpxMerchantCode,
          referenceNo: id,
          amount: chargedAmount(amount),
          userName: customerName,
          remark: cardId,
          pCode: '',
          fixPaymentid: ONLINE_BANKING,
          backendUrl,
        }),
      );
      if (isOpen) return;
      // The gateway didn't open, so nothing can have been paid and the note is taken back.
      void forgetPayment();
      setIsBusy(false);
      showFailureDialog();
    } catch (error) {
      // Retrying goes through the whole of topUp again, with the mayPay question and a new
      // registration.
      if (isCurrent()) tellBroken(error, () => void topUp(amount));
    }
  };

  return { topUp, isBusy, gatewayHandlers };
}
