import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TextInput } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { hiddenText } from '../../../components/forms/hiddenText';
import { noOutline } from '../../../components/forms/noOutline';
import { typeableText } from '../../../components/forms/typeableText';
import { Loader } from '../../../components/layout/Loader';
import { useParams } from '../../../navigation/useParams';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { EcashPage } from '../EcashPage';
import { TimeBanner } from './TimeBanner';
import { useTransactionWindow } from './useTransactionWindow';
import { useTransfer } from './useTransfer';

/** The lengths that an e-Cash PIN may have. */
const PIN_LENGTHS = [4, 6];

/** Takes the e-Cash PIN for a transfer, and waits for its end. */
export function ECashPinVerificationScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const params = useParams('ecash-pin-verification-screen');
  const { pin, setPin, submit, isBusy, isTimed, isUnderWay } = useTransfer(params);
  const secondsLeft = useTransactionWindow(params.timer, { isRunning: isTimed, isUnderWay });
  const title = `${t('pleaseEnter')}\n${t('ecashPin')}`;

  if (isBusy) return <Loader.FulLScreenLoader />;
  return (
    <EcashPage title={t('eCashTitle')}>
      <TimeBanner secondsLeft={secondsLeft} />
      <Text style={styles.note}>{t('pin_view')}</Text>
      <Text style={styles.title}>{title}</Text>
      <TextInput
        aria-label={t('ecashPin').trim()}
        value={pin}
        onChangeText={(text) => setPin(typeableText(text, 'number-pad'))}
        secureTextEntry
        keyboardType="number-pad"
        autoComplete="off"
        maxLength={8}
        style={[styles.pin, pin !== '' && hiddenText]}
      />
      <ActionButtonV2
        buttonText={t('submit_text')}
        disabled={!PIN_LENGTHS.includes(pin.length)}
        onPress={() => void submit()}
      />
    </EcashPage>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    note: { ...fonts.mediumRegular, padding: spacing.wide, textAlign: 'center' },
    title: { ...fonts.largeBold, textAlign: 'center' },
    pin: {
      ...fonts.xlargeBold,
      width: 220,
      minHeight: 52,
      marginVertical: spacing.wide,
      borderBottomWidth: 1,
      borderBottomColor: color.darkGrey,
      textAlign: 'center',
      ...noOutline,
    },
  });
