import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { showFailureDialog } from '../../../services/failureDialog';
import { store } from '../../../store/store';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import {
  type EwalletResponse,
  type EwalletTransaction,
  ewalletErrorText,
  isDelivered,
  mayHaveArrived,
  PinTopup,
  refreshPurses,
} from '../api';
import { findTransaction, noteTransaction } from '../history/findTransaction';

const CODE_LENGTH = 16;

const isIt = ({ type }: EwalletTransaction) => type === 'TOPUP';

/** Redeems a top-up code. It works once, so that it can be sent again whenever an answer got lost. */
export function useCodeTopUp() {
  const tellFailure = useLostConnection();
  const begin = useLatestOnly();
  const [code, setCode] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  /** The code that got no answer, and when it was first sent. */
  const unanswered = useRef<{ code: string; at: Date }>(undefined);

  function showReceipt(result: EwalletResponse<EwalletTransaction>) {
    if (result.item) {
      noteTransaction(result.item);
      refreshPurses(store.dispatch, result.item);
    }
    endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, { result, typeEwallet: 'SLCC' });
  }

  /** The wallet refuses a code that has worked before, though nobody here has heard of it. */
  async function findFirstTry() {
    const first = unanswered.current;
    if (first?.code !== code) return undefined;
    const found = await findTransaction({ purse: 'SLCC', at: first.at, isIt }, 1);
    return typeof found === 'string' ? undefined : found;
  }

  async function redeem() {
    Keyboard.dismiss();
    const isCurrent = begin();
    const at = new Date();
    setIsBusy(true);
    try {
      const answer = await PinTopup(code);
      const first = answer.error ? await findFirstTry() : undefined;
      if (!isCurrent()) return;
      if (first) return showReceipt({ item: first });
      if (answer.error) systemAlert('', ewalletErrorText(answer.error));
      else if (isDelivered(answer)) return showReceipt(answer);
      else showFailureDialog();
    } catch (error) {
      if (!isCurrent()) return;
      if (mayHaveArrived(error) && unanswered.current?.code !== code) unanswered.current = { code, at };
      tellFailure(error, redeem);
    }
    setIsBusy(false);
  }

  return {
    code,
    enterCode: (text: string) => setCode(text.replace(/\D/g, '').slice(0, CODE_LENGTH)),
    isComplete: code.length === CODE_LENGTH,
    isBusy,
    redeem,
  };
}
