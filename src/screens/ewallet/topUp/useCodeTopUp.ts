import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { goTo } from '../../../navigation/goTo';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { offerWayOn, showFailureDialog } from '../../../services/failureDialog';
import { sendSingleUse } from '../../../services/singleUse';
import { ewalletErrorText, readReply } from '../../../services/wallet/client';
import { refreshPurses } from '../../../services/wallet/purses';
import { store } from '../../../store/store';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { PinTopup } from '../api';

const CODE_LENGTH = 16;

/** Redeems a top-up code. It works once, so it is simply sent again after a lost answer. */
export function useCodeTopUp() {
  const { t } = useTranslation();
  const tellFailure = useLostConnection();
  const begin = useLatestOnly();
  const [code, setCode] = useState('');
  const [isBusy, setIsBusy] = useState(false);

  async function redeem() {
    Keyboard.dismiss();
    const isHere = begin();
    const isStillIn = forThisSignIn();
    setIsBusy(true);
    try {
      const { answer, isRepeated } = await sendSingleUse(`top-up code ${code}`, () => PinTopup(code));
      const reply = readReply(answer, answer.item);
      if ('done' in reply && isStillIn()) {
        refreshPurses(store.dispatch, reply.done);
        return endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, {
          result: { item: reply.done },
          typeEwallet: 'SLCC',
        });
      }
      if (isHere() && 'refusal' in reply) {
        const { error } = reply.refusal;
        tellRefusal(error ? ewalletErrorText(error) : getErrorMessage(reply.refusal), isRepeated);
      }
    } catch (failure) {
      if (isHere()) tellFailure(failure, redeem);
    }
    if (isHere()) setIsBusy(false);
  }

  function tellRefusal(refusal: string, isRepeated: boolean) {
    if (!isRepeated) return showFailureDialog(refusal);
    offerWayOn(t('ewallet.code_may_be_used', { refusal }), t('ewallet.view_transactions'), () =>
      goTo(HOME_STACK_NAV.ewalletTransactionHistoryScreen, { walletType: '' }),
    );
  }

  return {
    code,
    enterCode: (text: string) => setCode(text.replace(/\D/g, '').slice(0, CODE_LENGTH)),
    isComplete: code.length === CODE_LENGTH,
    isBusy,
    redeem,
  };
}
