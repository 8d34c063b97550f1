import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { showFailureDialog } from '../../../services/failureDialog';
import { useAppDispatch } from '../../../store/hooks';
import { getErrorMessage } from '../../../utils/errorMessage';
import { useLatestOnly } from '../../../utils/latestOnly';
import { ewalletErrorText, GetTransactionByQRwithPIN, isDelivered, refreshPurses } from '../api';
import type { EWalletEnterPinParams } from '../params';
import { useTransfer } from '../transfer/useTransfer';

const MIN_LENGTH = 6;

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
    const isCurrent = begin();
    setIsBusy(true);
    try {
      const answer = await GetTransactionByQRwithPIN(code, pin);
      if (!isCurrent()) return;
      if (answer.error) systemAlert('', ewalletErrorText(answer.error));
      else if (!isDelivered(answer) || !answer.item) showFailureDialog(getErrorMessage(answer));
      else {
        refreshPurses(dispatch, answer.item);
        return endOnHomePage(HOME_STACK_NAV.ewalletReceiptScreen, { result: answer });
      }
    } catch (error) {
      if (!isCurrent()) return;
      tellFailure(error, () => completePayment(code));
    }
    setIsBusy(false);
  }

  function confirm() {
    if (pin.length < MIN_LENGTH) return systemAlert('', t('ewallet.pin_length'));
    if (params.from === 'transfer') return void transfer.send(params.item, params.type, pin);
    void completePayment(params.transaction);
  }

  return { pin, setPin, isBusy: isBusy || transfer.isBusy, confirm };
}
