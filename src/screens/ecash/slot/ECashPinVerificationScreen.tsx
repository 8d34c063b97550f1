/*
 * Asks for the PIN of a registered transfer while a banner shows the seconds left. useTransfer
 * holds the PIN and sends it, and its isTimed and isUnderWay steer the countdown of
 * useTransactionWindow, so it has to be called first. While isBusy is true a loader takes the
 * place of the whole page.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { PinField } from '../../../components/forms/PinField';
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
  // The PIN is kept by the hook and not by the field, which is unmounted while the loader shows.
  // Submitting is possible at four or six characters; with five the button is disabled.
  const { pin, setPin, submit, isBusy, isTimed, isUnderWay } = useTransfer(params);
  const secondsLeft = useTransactionWindow(params.timer, { isRunning: isTimed, isUnderWay });
  const title = `${t('pleaseEnter')}\n${t('ecashPin')}`;

  // Stands after all the hooks, which React needs to run in the same order on every render, so the
  // countdown hook runs behind the loader too.
  if (isBusy) return <Loader.FulLScreenLoader />;
  return (
    <EcashPage title={t('eCashTitle')}>
      <TimeBanner secondsLeft={secondsLeft} />
      <Text style={styles.note}>{t('pin_view')}</Text>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.pin}>
        <PinField label={t('ecashPin').trim()} maxLength={8} pin={pin} onChange={setPin} />
      </View>
      <ActionButtonV2
        buttonText={t('submit_text')}
        disabled={!PIN_LENGTHS.includes(pin.length)}
        onPress={() => void submit()}
      />
    </EcashPage>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    note: { ...fonts.mediumRegular, padding: spacing.wide, textAlign: 'center' },
    title: { ...fonts.largeBold, textAlign: 'center' },
    pin: { width: '100%', padding: spacing.wide },
  });
