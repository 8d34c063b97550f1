import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { settleOnce } from '../../../services/settleOnce';
import {
  type EwalletTransaction,
  ewalletErrorText,
  type PurseId,
  readTransaction,
} from '../../../services/wallet/client';
import { refreshPurses } from '../../../services/wallet/purses';
import { useAppDispatch } from '../../../store/hooks';
import { toCents } from '../../../utils/money/amounts';
import { mayHaveArrived } from '../../../utils/requests/inVain';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { TransferFund } from '../api';
import { useHistoryBefore } from '../history/useHistoryBefore';
import { useHistoryHint } from '../history/useHistoryHint';
import { tellEarlierTransaction, walletTraces } from '../history/walletTraces';
import type { TransferOrder } from '../params';

type Tell = {
  /** The wallet's own words. */
  refusal: (message: string) => void;
  /** An answer without success, or whatever was thrown. */
  failure: (failure: unknown) => void;
};

/** Sends money from a purse and ends on the receipt. After a lost answer it says what the history knows. */
export function useTransfer(purse: PurseId, tell: Tell) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const recall = useHistoryBefore(purse);
  const hintAtHistory = useHistoryHint();
  const [isBusy, setIsBusy] = useState(false);

  function showReceipt(transaction: EwalletTransaction, pin?: string) {
    refreshPurses(dispatch, transaction);
    endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, {
      result: { item: { transaction } },
      typeEwallet: purse,
      ...(pin && { type: 'transfer' }),
    });
  }

  async function send({ selectedContact: { id, name }, inputAmount }: TransferOrder, pin?: string) {
    const isHere = begin();
    const amount = toCents(inputAmount);
    setIsBusy(true);
    const outcome = await settleOnce({
      key: `transfer ${amount} ${purse} ${id}`,
      async send() {
        const answer = await TransferFund(id, amount, purse, pin);
        return readTransaction(answer, answer.item?.transaction);
      },
      traces: walletTraces({
        purse,
        recall,
        isAlike: ({ type, total, orders }) =>
          type === 'TRANSFER' && total === amount && orders?.[0]?.option !== 'DEBIT',
        // The member may have sent as much to somebody else, with another phone perhaps.
        isIt: ({ recipientName }) => !recipientName || !name || recipientName === name,
      }),
      notice: { text: t('ewallet.transfer_unconfirmed') },
    });
    // Money may have gone, so this is told even to a member who has left the page meanwhile.
    if (outcome.kind === 'done') return showReceipt(outcome.done, pin);
    if (outcome.kind === 'earlier') {
      refreshPurses(dispatch, outcome.done);
      tellEarlierTransaction('ewallet.earlier_transfer', outcome.done);
    }
    if (outcome.kind === 'unclear') hintAtHistory('ewallet.transfer_unconfirmed');
    if (outcome.kind === 'refused') {
      const { failure } = outcome;
      if (mayHaveArrived(failure)) hintAtHistory('ewallet.transfer_not_listed');
      else if (isHere() && 'error' in failure && failure.error) tell.refusal(ewalletErrorText(failure.error));
      else if (isHere()) tell.failure(failure);
    }
    if (isHere()) setIsBusy(false);
  }

  return { isBusy, send };
}
