import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { goBack, replaceWith } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { isTrue } from '../../../utils/isTrue';
import { pause } from '../../../utils/waiting/pause';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { getTransferRequestStatus, redeemAndTransferCredit, VerifyEcashPin } from '../api';
import type { ECashPinVerificationParams } from '../params';
import { useBrokenCall } from '../useBrokenCall';
import { useCashMember } from '../useCashMember';

/** How long a transfer is followed through the casino's queue. */
const FOLLOWED_FOR = 59_000;
const ASK_AGAIN_AFTER = 2000;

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
  const transfer = [cardId, trxid, transactiontoken, amount, balanceType] as const;

  const letTypeAgain = () => {
    setIsBusy(false);
    setPin('');
  };

  const follow = async (isCurrent: () => boolean, isAccepted: boolean) => {
    const end = Date.now() + FOLLOWED_FOR;
    while (isCurrent()) {
      // An answer that got lost tells nothing about the money: the next one will.
      const result = await getTransferRequestStatus(...transfer).catch(() => undefined);
      if (!isCurrent()) return;
      if (result && !isTrue(result.success)) {
        // The transfer may go on all the same: who begins another one would move the money twice.
        showFailure(result, isAccepted ? { header: t('ecash.inQueueMessage') } : {});
        return goBack();
      }
      const isOver = Date.now() >= end;
      if (result && (isOver || !isTrue(result.requestInQueue)))
        return replaceWith(PROFILE_STACK_NAV.ecashSummaryScreen, {
          result,
          from: 'ECASH',
          referenceNo: trxid,
          ...params,
        });
      if (isOver) {
        systemAlert(t('ecash.alertTitle'), t('ecash.inQueueMessage'));
        return goBack();
      }
      await pause(Number(result?.requeryInterval) || ASK_AGAIN_AFTER);
    }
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
    // Without an answer the transfer may be under way all the same, which its status tells.
    const answer = await redeemAndTransferCredit(...transfer).catch(() => undefined);
    if (!isCurrent()) return;
    if (!answer || isTrue(answer.success)) return follow(isCurrent, !!answer);
    letTypeAgain();
    showFailure(answer);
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
