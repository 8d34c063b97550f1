/*
 * Renders a PIN form and hands the typed PIN to one of two flows, picked by the `from` parameter
 * of the route. A transfer goes to `useTransfer` with its purse and order, and other routes carry
 * a payment code for `usePinPayment`. Both flows share `PinPage`, which owns the typed PIN and
 * checks its length before the flow gets to see it. The flow gives back a busy flag, which puts
 * the loader over the form while a request runs.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { PinField } from '../../../components/forms/PinField';
import { TitledPage } from '../../../components/frames/TitledPage';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { PAYMENT_PIN } from '../../../constants/paymentPin';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { systemAlert } from '../../../platform/systemAlert';
import { showFailureDialog } from '../../../services/failureDialog';
import type { PurseId } from '../../../services/wallet/client';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { TransferOrder } from '../params';
import { useTransfer } from '../transfer/useTransfer';
import { usePinPayment } from './usePinPayment';

/** Takes the payment PIN and completes with it what the member has begun. */
export function EWalletEnterPinScreen() {
  const params = useParams('ewallet-enter-pin-screen');
  // The choice is made between components and not between hooks, since React needs the same hooks
  // on every render. This way just the hook of the chosen flow runs.
  return params.from === 'transfer' ? (
    <TransferPinPage {...params} />
  ) : (
    <PaymentPinPage code={params.transaction} />
  );
}

function TransferPinPage({ item, type }: { item: TransferOrder; type: PurseId }) {
  // The hook leaves the wording to its caller: a refusal brings its own message, while a failure
  // opens the dialog without one.
  const { isBusy, send } = useTransfer(type, {
    refusal: (message) => systemAlert('', message),
    failure: () => showFailureDialog(),
  });
  return <PinPage isBusy={isBusy} onConfirm={(pin) => send(item, pin)} />;
}

function PaymentPinPage({ code }: { code: string }) {
  const { isBusy, pay } = usePinPayment(code);
  // `pay` needs no handlers here, because the hook shows the receipt, the refusal or the retry
  // itself.
  return <PinPage isBusy={isBusy} onConfirm={pay} />;
}

function PinPage({ isBusy, onConfirm }: { isBusy: boolean; onConfirm: (pin: string) => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Lives outside the loader and isn't cleared after an attempt, so a member whose PIN was refused
  // finds it still typed in.
  const [pin, setPin] = useState('');
  // The keyboard's submit key and the button both come through here. Just the lower bound is
  // checked, as the field's `maxLength` keeps the upper one.
  const confirm = () =>
    pin.length < PAYMENT_PIN.least ? systemAlert('', t('ewallet.pin_length')) : onConfirm(pin);
  const resetPin = () => goTo(HOME_STACK_NAV.contactAuthActivationScreen, { action: 'FORGET_PIN' });

  return (
    <ViewWithLoader isLoading={isBusy}>
      <TitledPage title="">
        <View style={styles.content}>
          <Text role="heading" style={styles.title}>
            {t('enter_six_digit')}
          </Text>
          <Image source={Images.keyIcon} resizeMode="contain" style={styles.key} />
          <PinField
            label={t('enter_six_digit')}
            maxLength={PAYMENT_PIN.most}
            pin={pin}
            onChange={setPin}
            onSubmitEditing={confirm}
          />
          <Button.ActionButton
            buttonText={t('settingsCard.confirm_text').toUpperCase()}
            buttonStyle={styles.confirm}
            onPress={confirm}
          />
          <Button.LinkButton buttonText={t('forget_pin')} textStyle={styles.forgotten} onPress={resetPin} />
        </View>
      </TitledPage>
    </ViewWithLoader>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: spacing.wide, padding: spacing.wide },
    title: fonts.largeBoldPrimary,
    key: { width: 96, height: 96, tintColor: color.primary },
    confirm: { alignSelf: 'stretch' },
    forgotten: { color: color.quietText },
  });
