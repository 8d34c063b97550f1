import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { showFailureDialog } from '../../../services/failureDialog';
import { settleOnce } from '../../../services/settleOnce';
import { type EwalletTransaction, ewalletErrorText, readTransaction } from '../../../services/wallet/client';
import { refreshPurses } from '../../../services/wallet/purses';
import { store } from '../../../store/store';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { PinTopup } from '../api';
import { useHistoryBefore } from '../history/useHistoryBefore';
import { useHistoryHint } from '../history/useHistoryHint';
import { readHistory, tellEarlierTransaction, walletTraces } from '../history/walletTraces';

const CODE_LENGTH = 16;

const isAlike = ({ type }: EwalletTransaction) => type === 'TOPUP';

/** The history doesn't name the codes, so that a refused one may be that of any top-up of these days. */
async function hasRecentTopUp() {
  const rows = await readHistory('SLCC', new Date()).catch(() => []);
  return rows.some(isAlike);
}

/** Redeems a top-up code. */
export function useCodeTopUp() {
  const { t } = useTranslation();
  const tellFailure = useLostConnection();
  const hintAtHistory = useHistoryHint();
  const begin = useLatestOnly();
  const recall = useHistoryBefore('SLCC');
  const [code, setCode] = useState('');
  const [isBusy, setIsBusy] = useState(false);

  async function redeem() {
    Keyboard.dismiss();
    const isHere = begin();
    setIsBusy(true);
    const outcome = await settleOnce({
      key: `top-up code ${code}`,
      async send() {
        const answer = await PinTopup(code);
        return readTransaction(answer, answer.item);
      },
      traces: walletTraces({ purse: 'SLCC', recall, isAlike }),
      notice: { text: t('ewallet.code_unconfirmed') },
    });
    if (outcome.kind === 'done') {
      refreshPurses(store.dispatch, outcome.done);
      return endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, {
        result: { item: outcome.done },
        typeEwallet: 'SLCC',
      });
    }
    if (outcome.kind === 'earlier') {
      refreshPurses(store.dispatch, outcome.done);
      tellEarlierTransaction('ewallet.earlier_topup', outcome.done);
    }
    if (outcome.kind === 'unclear') hintAtHistory('ewallet.code_unconfirmed');
    if (outcome.kind === 'refused' && isHere()) {
      const { failure } = outcome;
      if (failure instanceof Error) tellFailure(failure, redeem);
      else if (failure.error) await tellRefusal(ewalletErrorText(failure.error), isHere);
      else showFailureDialog(getErrorMessage(failure));
    }
    if (isHere()) setIsBusy(false);
  }

  /** A code works once. It may have worked before the app was started anew, without an answer. */
  async function tellRefusal(words: string, isHere: () => boolean) {
    const mayHaveWorked = await hasRecentTopUp();
    if (!isHere()) return;
    if (mayHaveWorked) hintAtHistory('ewallet.code_may_be_used', words);
    else systemAlert('', words);
  }

  return {
    code,
    enterCode: (text: string) => setCode(text.replace(/\D/g, '').slice(0, CODE_LENGTH)),
    isComplete: code.length === CODE_LENGTH,
    isBusy,
    redeem,
  };
}
