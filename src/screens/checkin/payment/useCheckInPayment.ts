/*
 * Runs payment and check-in from two button handlers, each a single `run` of the shared flow.
 * Paying goes from the checks on room and fee to a pending transaction record, then to points or
 * the gateway, and reaches `performCheckIn` once the money counts as paid. The note on the stay
 * ('paid', 'unclear' or none) outlasts a single run: a press that finds 'paid' goes straight to
 * `finishPayment` and charges nothing. A lost answer is kept apart from a refusal, because the
 * request may have worked all the same.
 */
import { useTranslation } from 'react-i18next';
import { POST_PAYMENT_TYPE } from '../../../constants/checkinCodes';
import { UPDATE_PROFILE_VP } from '../../../services/account/storeUpdates';
import { UPDATE_CHECK_IN_STATUS } from '../../../services/hotelSystem/checkIn';
import { GET_CHECK_IN_STATUS } from '../../../services/hotelSystem/checkInStatus';
import { failureText, HotelSystemError, isUnanswered } from '../../../services/hotelSystem/client';
import {
  CHECK_AND_ADD_TRANSACTION_RECORD,
  type CheckinCharge,
  type CheckinPaymentMode,
  isPaidAlready,
  PAY_BY_VP,
  UPDATE_TRANSACTION_RECORD,
} from '../../../services/hotelSystem/payment';
import { isInQueue, noteLeaving } from '../../../services/hotelSystem/queuePlace';
import { paymentOf } from '../../../services/hotelSystem/stayPayments';
import type { CheckinReservation } from '../../../store/checkinRecords';
import { store } from '../../../store/store';
import { pause } from '../../../utils/waiting/pause';
import { roomRequests } from '../summary/charges';
import { useCardPayment } from './useCardPayment';
import { type CheckInEndings, useEndings } from './useEndings';
import { useFailedPayment } from './useFailedPayment';
import { useFlow } from './useFlow';
import { usePaymentNotes } from './usePaymentNotes';
import { useRoomCheckIn } from './useRoomCheckIn';

interface CheckInPayment {
  /**
   * `totalPayment` is what the gateway charges, `totalVp` what is paid in points.
   */
  totals: { totalPayment: number; totalVp: number };
  isAutoCheckIn: boolean;
  /**
   * Without a mode the payment goes to the gateway, with '0' as its payment id.
   */
  payMode: CheckinPaymentMode | undefined;
  /** Where the gateway reports the payment to the hotels' system. */
  backendUrl: string;
  /** Back to the step before, which loads its guests again. */
  goBackToGuests: () => void;
  showPresentCharges: () => void;
  endings: CheckInEndings;
  /** Hears the names of events for analytics, where a page reports them. */
  track?: (event: string) => void;
}

const TRACKED = {
  paid: 'DigitalKey iPay88 success',
  failed: 'DigitalKey iPay88 failed',
  cancelled: 'DigitalKey iPay88 cancelled',
} as const;

/** The hotels' system hears of a payment from the gateway itself, a moment after the app. */
const REPORT_TIME = 1500;
/** How long a bank may take that was still working on a payment. */
const BANK_TIME = 300_000;

/** The code with which the system answers a payment that a bank is working on. */
const AT_THE_BANK = '984';

/** What the summary's two buttons do: check in at once or later, and pay before that. */
export function useCheckInPayment({
  totals,
  isAutoCheckIn,
  payMode,
  backendUrl,
  goBackToGuests,
  showPresentCharges,
  endings: givenEndings,
  track = () => undefined,
}: CheckInPayment) {
  const { t } = useTranslation();
  const flow = useFlow();
  const { run, step, tell } = flow;
  const endings = useEndings(givenEndings);
  const { requireCleanRoom, hasEarlyFeeChanged, performCheckIn } = useRoomCheckIn(flow, endings);
  const note = usePaymentNotes();
  const reportFailure = useFailedPayment(flow, { goBackToGuests, track });

  const readStay = () => {
    const { checkinRoomData } = store.getState().checkin;
    if (!checkinRoomData) throw new HotelSystemError(t('auth.went_wrong'));
    return checkinRoomData;
  };

  // For a stay whose money is taken already. A lost answer offers another try, which reads the
  // stay afresh; a guest who declines stays noted as paid, so the next press of either button
  // comes back here. A refusal is thrown, and `run` tells it.
  const finishPayment = async (): Promise<void> => {
    const reservation = readStay();
    // Needed on each try, as the question about the retry has lifted the commitment.
    flow.commit();
    try {
      await step(UPDATE_TRANSACTION_RECORD(reservation, 'PAYMENT_SUCCESS'));
    } catch (error) {
      if (!isUnanswered(error)) throw error;
      if (await flow.offerRetry(error)) await finishPayment();
      return;
    }
    await performCheckIn(reservation);
  };

  // The note comes before `run`, which does nothing while another row of steps is under way. The
  // stay then counts as paid at the next press all the same.
  const { payByCard, gatewayHandlers } = useCardPayment(() => {
    note(readStay(), 'paid');
    void run(finishPayment);
  });

  /** Notes the payment down, unless the system knows of one. */
  const noteDown = async (charge: CheckinCharge) => {
    // With 'open' the guest may still be charged; 'paid' and 'atTheBank' are for `goOnWith`. Any
    // other failure is thrown, so no money is asked for without a record.
    const { guestInfo } = store.getState().checkin;
    try {
      await step(CHECK_AND_ADD_TRANSACTION_RECORD(charge, guestInfo, 'PAYMENT_PENDING'));
      note(charge.reservation, undefined);
      return 'open';
    } catch (error) {
      if (isPaidAlready(error)) return 'paid';
      const text = failureText(error);
      if (!text.includes(AT_THE_BANK)) throw error;
      note(charge.reservation, 'unclear');
      // The loader that follows stays for minutes, so the guest has to know why.
      await tell(text);
      return 'atTheBank';
    }
  };

  // After five minutes (300,000 ms) the report of success serves as the question: if the system
  // accepts it, the stay is paid and the check-in follows; if it refuses, the guest is asked to
  // pay again.
  const waitForBank = async (reservation: CheckinReservation) => {
    await step(pause(BANK_TIME));
    try {
      await step(UPDATE_TRANSACTION_RECORD(reservation, 'PAYMENT_SUCCESS'));
    } catch (error) {
      // Without an answer nobody knows, and the next attempt will find out.
      if (isUnanswered(error)) throw error;
      // A refusal settles the doubt, so the 'unclear' from `noteDown` goes, and the next press
      // starts a new payment.
      note(reservation, undefined);
      // Not awaited, and a failure is dropped: the guest's message doesn't depend on it.
      UPDATE_TRANSACTION_RECORD(reservation, 'PAYMENT_FAILED').catch(() => undefined);
      return tell(t('err_check_in_payment_retry'));
    }
    await checkInPaid(reservation);
  };

  // Noted before the check-in starts, so that if it fails or the page closes, the next press
  // doesn't charge a second time.
  const checkInPaid = (reservation: CheckinReservation) => {
    note(reservation, 'paid');
    return performCheckIn(reservation);
  };

  const goOnWith = async (state: 'paid' | 'atTheBank', { reservation }: CheckinCharge) =>
    state === 'paid' ? checkInPaid(reservation) : waitForBank(reservation);

  // Pays in one call to the hotels' system, without the gateway. The stay is noted 'unclear'
  // before that call, and each way out either settles the note or leaves the doubt standing.
  const payWithPoints = async (charge: CheckinCharge) => {
    const { user } = store.getState();
    const codes = roomRequests(store.getState().checkin).map(({ requestCode }) => requestCode);
    const points = String(totals.totalVp);
    track('DigitalKey Payment VP');
    flow.commit();
    note(charge.reservation, 'unclear');
    try {
      const { CreditBalance } = await step(
        PAY_BY_VP(user.memberid ?? '', charge.reservation, points, JSON.stringify(codes)),
      );
      // A balance of 0 is stored too; the profile stays as it was just when the answer holds none.
      if (CreditBalance !== undefined) UPDATE_PROFILE_VP(store.dispatch, String(CreditBalance));
    } catch (error) {
      // The points may be gone although no answer came.
      const isLost = isUnanswered(error);
      // After a lost answer `noteDown` serves as a question: 'paid' means the points were taken
      // and the check-in goes on, while 'open' means they weren't, and the guest hears of the lost
      // connection but keeps the room.
      const state = isLost ? await noteDown(charge) : 'open';
      if (state !== 'open') return goOnWith(state, charge);
      // With another phone, perhaps.
      if (isPaidAlready(error)) return goOnWith('paid', charge);
      const text = failureText(error);
      note(charge.reservation, undefined);
      await tell(text);
      // A bad connection is no refused payment, and doesn't cost the guest the room.
      if (isLost) return;
      return reportFailure(
        { ...charge, paymentId: '0' },
        { transactionID: '', error: text },
        'PAYMENT_FAILED',
      );
    }
    await checkInPaid(charge.reservation);
  };

  // Opens the gateway and sorts its outcomes: paid goes on to the check-in, failed and cancelled
  // are reported, and an unclear one is looked up in the hotels' system.
  const payAtGateway = async (charge: CheckinCharge) => {
    track('DigitalKey Initiate iPay88');
    track('Mobile CheckIn Initiate iPay88');
    // Set before the gateway opens, so the doubt is on record if the page goes away in the middle.
    note(charge.reservation, 'unclear');
    const payment = payByCard({
      folioId: charge.reservation.FolioID,
      amount: totals.totalPayment,
      paymentId: charge.paymentId,
      backendUrl,
    });
    // The gateway has the screen now, so this waits without the page's loader.
    const { outcome, result } = await flow.waitBeside(payment);
    // An outcome without an entry, such as 'notOpened', sends no event.
    if (outcome in TRACKED) track(TRACKED[outcome as keyof typeof TRACKED]);
    if (outcome === 'paid') {
      note(charge.reservation, 'paid');
      flow.commit();
      // Gives the gateway's own report 1.5 seconds to arrive before the app reports success as
      // well.
      await step(pause(REPORT_TIME));
      return finishPayment();
    }
    // 'paid' has returned above, so what is left is either known to be unpaid, which clears the
    // note, or unclear, which keeps it until `noteDown` has asked.
    if (outcome !== 'unclear') note(charge.reservation, undefined);
    // Only this report names the hotel's own kind of the payment mode.
    const refused = { ...charge, paymentModeCode: payMode?.PaymentCode ?? '' };
    if (outcome === 'failed') return reportFailure(refused, result, 'PAYMENT_FAILED');
    if (outcome === 'cancelled') return reportFailure(refused, result, 'PAYMENT_CANCELLED');
    if (outcome === 'notOpened') return tell(t('auth.went_wrong'));
    // The guest has closed the gateway's page, which doesn't say whether the money was taken.
    const state = await noteDown(charge);
    // With 'open' the system knows of no payment and the note is cleared already, so the run just
    // ends and the guest can pay again.
    if (state !== 'open') await goOnWith(state, charge);
  };

  // When the answer is lost, the check-in status is loaded and the queue consulted: a stay found
  // there was requested after all. If it isn't there, the first error is thrown, not a new one.
  const requestAutoCheckIn = async (reservation: CheckinReservation) => {
    try {
      await step(UPDATE_CHECK_IN_STATUS(true, reservation.FolioID));
    } catch (error) {
      if (!isUnanswered(error)) throw error;
      await step(GET_CHECK_IN_STATUS(store.dispatch));
      if (!isInQueue(reservation)) throw error;
    }
    endings.requested();
  };

  const onCheckInPressed = () =>
    run(async () => {
      track('DigitalKey click checkin');
      const reservation = readStay();
      // Comes before the check of the room, which must not hold up a guest who has paid.
      if (paymentOf(reservation) === 'paid') return finishPayment();
      await requireCleanRoom(reservation);
      if (isAutoCheckIn) return requestAutoCheckIn(reservation);
      await step(noteLeaving(reservation));
      await step(UPDATE_CHECK_IN_STATUS(false, reservation.FolioID));
      await performCheckIn(reservation);
    });

  const onPayPressed = () =>
    run(async () => {
      track('DigitalKey Click pay and check in');
      const reservation = readStay();
      if (paymentOf(reservation) === 'paid') return finishPayment();
      await requireCleanRoom(reservation);
      // Stops before anything is recorded or charged. `totals` belongs to the render in which the
      // button was pressed, so a changed fee needs another press with the new sum.
      if (await hasEarlyFeeChanged(reservation)) {
        const refresh = { text: t('checkin_request_info8'), answer: undefined };
        await flow.ask(t('auth.oops_text'), t('early_checkin_time_passed'), [refresh]);
        return showPresentCharges();
      }
      const isInPoints = payMode?.PaymentCode === POST_PAYMENT_TYPE.VP;
      // The amount, the requests and the mode are fixed here once, so the record, the payment and
      // a later report speak of the same charge.
      const charge: CheckinCharge = {
        reservation,
        totalAmt: String(totals.totalPayment),
        roomRequest: JSON.stringify(roomRequests(store.getState().checkin)),
        paymentModeCode: isInPoints ? POST_PAYMENT_TYPE.VP : POST_PAYMENT_TYPE.ONLINE_PAYMENT,
        paymentId: payMode?.PaymentId ?? '0',
      };
      await step(noteLeaving(reservation));
      await step(UPDATE_CHECK_IN_STATUS(isAutoCheckIn, reservation.FolioID));
      // Has to come before any payment: it also finds out whether an earlier attempt was paid or
      // is still at the bank.
      const state = await noteDown(charge);
      if (state !== 'open') return goOnWith(state, charge);
      await (isInPoints ? payWithPoints(charge) : payAtGateway(charge));
    });

  return {
    onCheckInPressed,
    onPayPressed,
    gatewayHandlers,
    isCommitted: flow.isCommitted,
    isRunning: flow.isRunning,
    isBusy: flow.isBusy,
  };
}
