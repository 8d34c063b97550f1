/*
 * Holds the typed PIN and sends it to a transfer or to a code payment, depending on `params.from`.
 * For a payment, an answer with neither an error nor an item leads to a lookup by code, and what
 * is known after that decides between the receipt, a message and a retry. The busy flag that it
 * returns joins the two flows.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { showFailureDialog } from '../../../services/failureDialog';
import { useAppDispatch } from '../../../store/hooks';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { ewalletErrorText, GetTransactionByQR, GetTransactionByQRwithPIN, refreshPurses } from '../api';
import type { EWalletEnterPinParams } from '../params';
import { useTransfer } from '../transfer/useTransfer';

const MIN_LENGTH = 6;

/** The payment, if it was made though no answer said so. */
async function findPayment(code: string) {
  // A failed lookup counts as nothing found, so the caller falls back on what the PIN request
  // itself brought.
  const answer = await GetTransactionByQR(code).catch(() => undefined);
  // Any status but PENDING_PIN counts as over, not just a success: the receipt is there to tell
  // how it ended.
  const isOver = !!answer?.item && answer.item.status !== 'PENDING_PIN';
  return isOver ? answer : undefined;
}

/** Takes the payment PIN and completes with it what the member has begun. */
export function usePinEntry(params: EWalletEnterPinParams) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const tellFailure = useLostConnection();
  const begin = useLatestOnly();
  const [pin, setPin] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const transfer = useTransfer({
    refusal: (message) => systemAlert('', message),
    failure: () => showFailureDialog(),
  });

  /** Safe to repeat: the wallet charges a code once. */
  async function completePayment(code: string) {
    // Two checks taken before the first wait: one asks whether this run is still the latest on the
    // page, the other whether the same sign-in still holds.
    const isHere = begin();
    const isSignedIn = forThisSignIn();
    let failure: unknown;
    setIsBusy(true);
    // The error is kept aside for the retry dialog, and `undefined` lets the lookup below run as
    // it does for an empty answer.
    let answer = await GetTransactionByQRwithPIN(code, pin).catch((error) => {
      failure = error;
      return undefined;
    });
    // `?? answer` keeps an empty reply when the lookup finds nothing. A reply of {} with a payment
    // still at PENDING_PIN stays {} and ends in the failure dialog, whereas a thrown request stays
    // `undefined` and ends in the offer to retry.
    if (!answer?.error && !answer?.item) answer = (await findPayment(code)) ?? answer;

    // Money has moved, so this is told even to a member who has left the page meanwhile.
    if (answer?.item && isSignedIn()) {
      refreshPurses(dispatch, answer.item);
      return endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, { result: answer });
    }
    // An outdated run leaves the busy flag alone, as it may belong to a newer one.
    if (!isHere()) return;
    setIsBusy(false);
    if (answer?.error) systemAlert('', ewalletErrorText(answer.error));
    else if (answer) showFailureDialog(getErrorMessage(answer));
    else tellFailure(failure, () => completePayment(code));
  }

  function confirm() {
    if (pin.length < MIN_LENGTH) return systemAlert('', t('ewallet.pin_length'));
    if (params.from === 'transfer') return void transfer.send(params.item, params.type, pin);
    void completePayment(params.transaction);
  }

  return { pin, setPin, isBusy: isBusy || transfer.isBusy, confirm };
}
