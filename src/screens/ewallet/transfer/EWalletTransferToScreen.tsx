import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { noOutline } from '../../../components/forms/noOutline';
import { typeableText } from '../../../components/forms/typeableText';
import { CollapsableNavbar } from '../../../components/frames/CollapsableNavbar';
import { PageTopNavigation } from '../../../components/frames/PageTopNavigation';
import { Divider } from '../../../components/layout/Divider';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { AppConfig } from '../../../config/appConfig';
import { goTo, navigationRef } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { systemAlert } from '../../../platform/systemAlert';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { RecipientCard } from './RecipientCard';
import { useTransfer } from './useTransfer';
import { useTransferAmount } from './useTransferAmount';

/** From this amount on the wallet wants the payment PIN. */
const PIN_FROM = 250;
/** Marks the refusal of a transfer that wants it earlier. */
const PIN_WANTED = 'E0049';

/** Asks how much the recipient shall get, and sends it. */
export function EWalletTransferToScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { item: selectedContact, maxAmount, type } = useParams('ewallet-transfer-to-screen');
  const balance = useAppSelector(
    ({ ewallet }) => ewallet.ewallet?.find(({ id }) => id === type)?.amount ?? maxAmount,
  );
  const showAlert = useAlert();
  const { amount, text, change, focus, blur } = useTransferAmount();
  const order = { selectedContact, inputAmount: amount };
  const purse = AppConfig.ewalletId[type];
  const askForPin = () =>
    goTo(HOME_STACK_NAV.ewalletEnterPinScreen, { from: 'transfer', item: order, type: purse });
  const { isBusy, send } = useTransfer({
    refusal: (message) => (message.includes(PIN_WANTED) ? askForPin() : showAlert(message)),
    failure: useFailureAlert(),
  });

  function confirm() {
    if (amount > Number(balance)) return systemAlert('', t('ewallet.transfer_alert_input_amount'));
    if (amount >= PIN_FROM) return askForPin();
    void send(order, purse);
  }

  return (
    <ViewWithLoader isLoading={isBusy}>
      <CollapsableNavbar
        scrollEnabled={false}
        headerElm={PageTopNavigation}
        headerHeight={70}
        headerProps={{ label: t('transfer_text'), navigation: navigationRef }}
      >
        <View style={styles.page}>
          <Text role="heading" style={styles.title}>
            {t('ewallet.transfer_to')}
          </Text>
          <RecipientCard recipient={selectedContact} />
          <View>
            <View style={styles.amountRow}>
              <Text style={styles.currency}>RM</Text>
              <TextInput
                accessibilityLabel={t('ewallet.enter_preffered_amount')}
                {...automationId('ECashBalanceView.TextInput01')}
                keyboardType="numeric"
                placeholder={t('ewallet.enter_preffered_amount')}
                value={text}
                onFocus={focus}
                onBlur={blur}
                onSubmitEditing={blur}
                onChangeText={(typed) => change(typeableText(typed, 'numeric'))}
                style={styles.amount}
              />
            </View>
            <Divider />
            <Text style={styles.limit}>{`${t('ewallet.transfer_up_to')}${balance}`}</Text>
          </View>
          <Button.ActionButton
            buttonText={t('ewallet.confirm_transfer')}
            buttonStyle={styles.confirm}
            onPress={confirm}
          />
        </View>
      </CollapsableNavbar>
    </ViewWithLoader>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flexGrow: 1, gap: spacing.wide, padding: spacing.wide },
    title: fonts.largeBold,
    amountRow: { flexDirection: 'row', alignItems: 'center', gap: spacing.single },
    currency: fonts.xlargeBold,
    amount: { ...fonts.xlargeBold, lineHeight: undefined, flex: 1, minHeight: 56, padding: 0, ...noOutline },
    limit: { ...fonts.smallRegular, marginTop: spacing.single, color: color.quietText },
    confirm: { marginTop: 'auto' },
  });
