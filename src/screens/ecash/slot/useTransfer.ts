/*
 * Takes the member's PIN to the casino and, once it is accepted, hands the registered transfer to
 * `moveCredit`. The end is shown on the summary page if this page is still in front, and otherwise
 * in an alert. Two flags tell the page which clock applies: before the request its time limit
 * runs, and after it the money may be moving.
 */
import { useState } from 'react';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { replaceWith } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useClosePage } from '../../../navigation/useClosePage';
import type { Payment } from '../../../services/payments/openPayments';
import { tellMade, tellRefused, tellUnconfirmed } from '../../../services/payments/paymentAlerts';
import { isTrue } from '../../../utils/isTrue';
import { showAmount } from '../../../utils/money/amounts';
import { callInVain } from '../../../utils/requests/inVain';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { type EcashTransferStatus, VerifyEcashPin } from '../api';
import type { ECashPinVerificationParams } from '../params';
import { refusalWords } from '../showRefusal';
import { useBrokenCall } from '../useBrokenCall';
import { useCashMember } from '../useCashMember';
import { moveCredit } from './moveCredit';
import { transferOutcome } from './transferOutcome';

/** Checks the PIN, asks for the transfer, and follows it until it has ended. */
export function useTransfer(params: ECashPinVerificationParams) {
  const { cardId } = useCashMember();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const closePage = useClosePage();
  const tellBroken = useBrokenCall();
  const showFailure = useFailureAlert();
  const [pin, setPin] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  /** The transfer was asked for: the member's own time limit ends here. */
  const [hasAsked, setHasAsked] = useState(false);

  const { trxid, transactiontoken, amount, balanceType } = params;
  // The order is that of the request's parameters, and `moveCredit` uses the same list to ask for
  // the status.
  const transfer: Parameters<typeof moveCredit>[1] = [cardId, trxid, transactiontoken, amount, balanceType];
  const payment: Payment = {
    kind: 'slotTransfer',
    amount: `RM ${showAmount(amount)}`,
    to: params.slotNumber,
    name: params.slotNumber,
    reference: trxid,
  };

  const letTypeAgain = () => {
    setIsBusy(false);
    setPin('');
  };

  /** The money may have moved, so this is told even to a member who has left the page meanwhile. */
  const showEnd = (result: EcashTransferStatus, isOpen: boolean) => {
    if (isOpen)
      return replaceWith(PROFILE_STACK_NAV.ecashSummaryScreen, {
        result,
        from: 'ECASH',
        referenceNo: trxid,
        ...params,
      });
    // A queued transfer, or one with status 2, is neither moved nor unsuccessful here, so it is
    // told as unconfirmed.
    const { isMoved, label } = transferOutcome(result);
    if (isMoved) tellMade('payments.made', payment, {});
    else if (label === 'ecash.trxStatusUnsuccessful') tellRefused(payment, result.errormessages);
    else tellUnconfirmed(payment);
  };

  const submit = async () => {
    const isCurrent = begin();
    setIsBusy(true);
    try {
      const answer = await VerifyEcashPin(cardId, pin);
      if (!isCurrent()) return;
      if (!answer) return closePage();
      if (!isTrue(answer.success)) {
        letTypeAgain();
        return showFailure(answer);
      }
    } catch (error) {
      // Trying again starts with the PIN check, with the PIN as it was typed. No transfer has been
      // asked for at this point.
      if (isCurrent()) tellBroken(error, () => void submit());
      return;
    }

    const reply = await moveCredit(payment, transfer, () => {
      // This runs right before the request, possibly long after the PIN check if the member was
      // asked something first. Throwing here keeps the request from going out.
      if (!isCurrent()) throw callInVain(new Error('The page has closed before the transfer was asked for'));
      setHasAsked(true);
    });
    // Read only now, as following the queue can take about a minute in which the member may leave.
    const isOpen = isCurrent() && isInFront();
    if (isCurrent() && (!reply || !isOpen)) closePage();
    if (!reply) return;
    if ('done' in reply) return showEnd(reply.done, isOpen);
    if (!isOpen) return tellRefused(payment, refusalWords(reply.refusal));
    // `hasAsked` stays true after a refusal, so the member can type the PIN again without the time
    // limit.
    letTypeAgain();
    showFailure(reply.refusal);
  };

  // While the PIN is checked both `isTimed` and `isUnderWay` are false, and during the transfer
  // only `isUnderWay` is true.
  return {
    pin,
    setPin,
    submit,
    isBusy,
    isTimed: !isBusy && !hasAsked,
    isUnderWay: isBusy && hasAsked,
  };
}
