import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { goBack, replaceWith } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { isTrue } from '../../../utils/isTrue';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { type EcashTransferStatus, VerifyEcashPin } from '../api';
import type { ECashPinVerificationParams } from '../params';
import { useBrokenCall } from '../useBrokenCall';
import { useCashMember } from '../useCashMember';
import { moveCredit } from './moveCredit';
import { transferOutcome } from './transferOutcome';

/** Checks the PIN, asks for the transfer, and follows it until it has ended. */
export function useTransfer(params: ECashPinVerificationParams) {
  const { t } = useTranslation();
  const { cardId } = useCashMember();
  const begin = useLatestOnly();
  const tellBroken = useBrokenCall();
  const showFailure = useFailureAlert();
  const [pin, setPin] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  /** The transfer was asked for: the member's own time limit ends here. */
  const [hasAsked, setHasAsked] = useState(false);

  const { trxid, transactiontoken, amount, balanceType } = params;
  const transfer: Parameters<typeof moveCredit>[1] = [cardId, trxid, transactiontoken, amount, balanceType];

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
    systemAlert(t('eCashTitle'), t(transferOutcome(result).message));
  };

  const submit = async () => {
    const isCurrent = begin();
    setIsBusy(true);
    try {
      const answer = await VerifyEcashPin(cardId, pin);
      if (!isCurrent()) return;
      if (!answer) return goBack();
      if (!isTrue(answer.success)) {
        letTypeAgain();
        return showFailure(answer);
      }
    } catch (error) {
      if (isCurrent()) tellBroken(error, () => void submit());
      return;
    }

    setHasAsked(true);
    const reply = await moveCredit(params.slotNumber, transfer);
    const isOpen = isCurrent();
    if (!reply) return isOpen && goBack();
    if ('done' in reply) return showEnd(reply.done, isOpen);
    if (isOpen) letTypeAgain();
    showFailure(reply.refusal);
  };

  return {
    pin,
    setPin,
    submit,
    isBusy,
    isTimed: !isBusy && !hasAsked,
    isUnderWay: isBusy && hasAsked,
  };
}
