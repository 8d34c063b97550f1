/*
 * Keeps the typed code and redeems it through PinTopup. readReply splits the answer: a done top-up
 * refreshes the purses and ends on the receipt, while a refusal is told together with a way to the
 * transaction history. A thrown failure goes to the lost-connection notice, which is given redeem
 * to run again. After the wait, isStillIn and isHere decide what may still happen.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { offerWayOn } from '../../../services/failureDialog';
import { ewalletErrorText, readReply } from '../../../services/wallet/client';
import { refreshPurses } from '../../../services/wallet/purses';
import { store } from '../../../store/store';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { PinTopup } from '../api';
import { useReceipt } from '../receipt/useReceipt';

const CODE_LENGTH = 16;

/** Redeems a top-up code. It works once, so it is simply sent again after a lost answer. */
export function useCodeTopUp() {
  const { t } = useTranslation();
  const tellFailure = useLostConnection();
  const begin = useLatestOnly();
  const showReceipt = useReceipt();
  const [code, setCode] = useState('');
  const [isBusy, setIsBusy] = useState(false);

  async function redeem() {
    Keyboard.dismiss();
    const isHere = begin();
    const isStillIn = forThisSignIn();
    setIsBusy(true);
    try {
      const answer = await PinTopup(code);
      const reply = readReply(answer, answer.item);
      // Asked before anything is shown or stored, so that a reply to one sign-in doesn't reach the
      // purses or the receipt of the next.
      if (!isStillIn()) return;
      if ('done' in reply) {
        refreshPurses(store.dispatch, reply.done);
        showReceipt({ result: { item: reply.done }, typeEwallet: 'SLCC' });
      } else {
        // A refusal with an error of the wallet gets that error's text, others the general
        // message.
        const { error } = reply.refusal;
        tellRefusal(error ? ewalletErrorText(error) : getErrorMessage(reply.refusal));
      }
    } catch (failure) {
      // The redeem passed on belongs to the render that started it and still holds its code, so a
      // repeat sends the same digits.
      if (isHere()) tellFailure(failure, redeem);
    }
    if (isHere()) setIsBusy(false);
  }

  /** A code that has worked is refused like any other: the answer may have got lost, also days ago. */
  const tellRefusal = (refusal: string) =>
    offerWayOn(t('ewallet.code_may_be_used', { refusal }), t('ewallet.view_transactions'), () =>
      goTo(HOME_STACK_NAV.ewalletTransactionHistoryScreen, { walletType: '' }),
    );

  return {
    code,
    // Other signs go before the cut to length. '1111 2222 3333 4444' has 19 signs and keeps its 16
    // digits; cut first, it would be left with 13.
    enterCode: (text: string) => setCode(text.replace(/\D/g, '').slice(0, CODE_LENGTH)),
    isComplete: code.length === CODE_LENGTH,
    isBusy,
    redeem,
  };
}
