/*
 * Takes the amount for a chosen recipient and starts the transfer. On confirm, an amount above the
 * balance is turned down, one from PIN_FROM on goes to the PIN page, and a smaller one is sent
 * right away through useTransfer. The wallet can still refuse a small one for want of a PIN, which
 * leads to the same PIN page with the same order.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { systemAlert } from '../../../platform/systemAlert';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { AmountField } from '../topUp/AmountField';
import { type Amount, NO_AMOUNT } from '../topUp/amount';
import { AMOUNT_FRAME, WalletPage } from '../WalletPage';
import { RecipientCard } from './RecipientCard';
import { useTransfer } from './useTransfer';

/** From this amount on the wallet wants the payment PIN. */
const PIN_FROM = 250;
/** Marks the refusal of a transfer that wants it earlier. */
const PIN_WANTED = 'E0049';

/** Asks how much the recipient shall get, and sends it. */
export function EWalletTransferToScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { item: selectedContact, maxAmount, type } = useParams('ewallet-transfer-to-screen');
  // The store's balance wins over the one from the route, since a transfer refreshes the store.
  // maxAmount steps in when the list is missing or has no purse with this id.
  const balance = useAppSelector(
    ({ ewallet }) => ewallet.ewallet?.find(({ id }) => id === type)?.amount ?? maxAmount,
  );
  const showAlert = useAlert();
  const showFailure = useFailureAlert();
  const [amount, setAmount] = useState<Amount>({ ...NO_AMOUNT, text: '0' });
  // Rebuilt on each render. The callbacks that a running send holds belong to the render in which
  // confirm was pressed, so a late wish for a PIN carries the amount that was refused.
  const order = { selectedContact, inputAmount: amount.value };
  // The store finds the purse by type, while the transfer and the PIN page need the id configured
  // for it.
  const purse = AppConfig.ewalletId[type];
  const askForPin = () =>
    goTo(HOME_STACK_NAV.ewalletEnterPinScreen, { from: 'transfer', item: order, type: purse });
  // A refusal such as "Please enter your PIN (E0049)" opens the PIN page instead of being shown.
  // Other refusals appear in the wallet's own words.
  const { isBusy, send } = useTransfer(purse, {
    refusal: (message) => (message.includes(PIN_WANTED) ? askForPin() : showAlert(message)),
    failure: (failure) => showFailure(failure, { header: t('auth.oops_text') }),
  });

  // The balance is checked first, so nobody enters a PIN for money they don't have. With a balance
  // of 300.00, 300.01 brings the alert, 300 and 250 ask for the PIN, and 249.99 is sent at once.
  function confirm() {
    // The balance may be text like "20.00", hence Number. Only a larger amount is stopped, so the
    // whole balance can be sent.
    if (amount.value > Number(balance)) return systemAlert('', t('ewallet.transfer_alert_input_amount'));
    if (amount.value >= PIN_FROM) return askForPin();
    void send(order);
  }

  return (
    <WalletPage
      title={t('transfer_text')}
      frameId={AMOUNT_FRAME}
      isBusy={isBusy}
      footer={<Button.ActionButton buttonText={t('ewallet.confirm_transfer')} onPress={confirm} />}
    >
      <Text role="heading" style={styles.title}>
        {t('ewallet.transfer_to')}
      </Text>
      <RecipientCard recipient={selectedContact} />
      <AmountField amount={amount} onChange={setAmount} />
      <Text style={styles.limit}>{`${t('ewallet.transfer_up_to')}${balance}`}</Text>
    </WalletPage>
  );
}

const createStyles = ({ color, fonts }: Theme) =>
  StyleSheet.create({
    title: fonts.largeBold,
    limit: { ...fonts.smallRegular, color: color.quietText },
  });
