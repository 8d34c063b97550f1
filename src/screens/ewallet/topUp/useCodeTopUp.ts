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

/** The code that got no answer, and when it was first sent. The member may leave the page before trying again. */
let unanswered: { code: string; at: Date } | undefined;

/** Redeems a top-up code. It works once, so that it can be sent again whenever an answer got lost. */
export function useCodeTopUp() {
  const tellFailure = useLostConnection();
  const begin = useLatestOnly();
  const [code, setCode] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  /** A second press may come before the loader, and would be told that the code was used. */
  const isSending = useRef(false);

  function showReceipt(item: EwalletTransaction) {
    noteTransaction(item);
    refreshPurses(store.dispatch, item);
    endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, { result: { item }, typeEwallet: 'SLCC' });
  }

  /** The wallet refuses a code that has worked before, though nobody here has heard of it. */
  async function findFirstTry() {
    if (unanswered?.code !== code) return undefined;
    const found = await findTransaction({ purse: 'SLCC', at: unanswered.at, isIt }, 1);
    return typeof found === 'string' ? undefined : found;
  }

  async function redeem() {
    if (isSending.current) return;
    isSending.current = true;
    Keyboard.dismiss();
    const isCurrent = begin();
    const at = new Date();
    const noteUnanswered = () => {
      if (unanswered?.code !== code) unanswered = { code, at };
    };
    setIsBusy(true);
    try {
      const answer = await PinTopup(code);
      const first = answer.error ? await findFirstTry() : undefined;
      if (!isCurrent()) return;
      if (first) return showReceipt(first);
      if (answer.error) systemAlert('', ewalletErrorText(answer.error));
      else if (isDelivered(answer) && answer.item) return showReceipt(answer.item);
      else {
        noteUnanswered();
        showFailureDialog();
      }
    } catch (error) {
      if (mayHaveArrived(error)) noteUnanswered();
      if (!isCurrent()) return;
      tellFailure(error, redeem);
    } finally {
      isSending.current = false;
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
