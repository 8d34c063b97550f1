import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { goTo } from '../../../navigation/goTo';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { useAppDispatch } from '../../../store/hooks';
import { useLatestOnly } from '../../../utils/latestOnly';
import { toCents } from '../../../utils/money';
import {
  type EwalletResponse,
  ewalletErrorText,
  isDelivered,
  mayHaveArrived,
  type PurseId,
  refreshPurses,
  TransferFund,
  type TransferResult,
} from '../api';
import type { TransferOrder } from '../params';
import { findTransfer, noteTransfer } from './findTransfer';

type Tell = {
  /** The wallet's own words. */
  refusal: (message: string) => void;
  /** An answer without success, or whatever was thrown. */
  failure: (failure: unknown) => void;
};

/** Sends money and ends on the receipt. After a lost answer it says what the history knows. */
export function useTransfer(tell: Tell) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const [isBusy, setIsBusy] = useState(false);

  function showReceipt(result: EwalletResponse<TransferResult>, typeEwallet: PurseId, pin?: string) {
    const transaction = result.item?.transaction;
    if (transaction) {
      noteTransfer(transaction);
      refreshPurses(dispatch, transaction);
    }
    endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, {
      result,
      typeEwallet,
      ...(pin && { type: 'transfer' }),
    });
  }

  function tellUnconfirmed(found: 'missing' | 'unknown') {
    const text = t(found === 'missing' ? 'ewallet.transfer_not_listed' : 'ewallet.transfer_unconfirmed');
    const openHistory = () => goTo(HOME_STACK_NAV.ewalletTransactionHistoryScreen, { walletType: '' });
    systemAlert(t('auth.oops_text'), text, [
      { text: t('ok_text'), style: 'cancel' },
      { text: t('ewallet.view_transactions'), onPress: openHistory },
    ]);
  }

  async function send({ selectedContact, inputAmount }: TransferOrder, purse: PurseId, pin?: string) {
    const isCurrent = begin();
    const sent = { amount: toCents(inputAmount), purse, at: new Date() };
    setIsBusy(true);
    try {
      const answer = await TransferFund(selectedContact.id, sent.amount, purse, pin);
      if (!isCurrent()) return;
      if (answer.error) tell.refusal(ewalletErrorText(answer.error));
      else if (isDelivered(answer)) return showReceipt(answer, purse, pin);
      else tell.failure(answer);
    } catch (error) {
      const found = mayHaveArrived(error) ? await findTransfer(sent) : undefined;
      if (!isCurrent()) return;
      if (!found) tell.failure(error);
      else if (typeof found === 'string') tellUnconfirmed(found);
      else return showReceipt({ item: { transaction: found } }, purse, pin);
    }
    setIsBusy(false);
  }

  return { isBusy, send };
}
