/*
 * Lets the member choose an amount, up to the limit that comes with the registration, agree to the
 * terms and go on to the PIN page. The time window starts when the page opens, and closes it if
 * the member is too slow or the app leaves the front. The registration gives the limit for this
 * page, and the rest of what it holds goes on unread to the next one.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { replaceWith } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { AmountCard } from '../amount/AmountCard';
import { LimitButton } from '../amount/LimitButton';
import { useAmount } from '../amount/useAmount';
import { EcashPage } from '../EcashPage';
import { TermsBox } from '../TermsBox';
import { TimeBanner } from './TimeBanner';
import { useTransactionWindow } from './useTransactionWindow';
import { useTransferRegistration } from './useTransferRegistration';

/** Seconds for the whole transfer, the PIN included. */
const TRANSACTION_TIME = 120;

/** How much goes from the float into the e-Cash at a slot machine. */
export function ECashTopUpScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const params = useParams('ecash-topup-screen');
  const secondsLeft = useTransactionWindow(TRANSACTION_TIME);
  const { limit, ...transaction } = useTransferRegistration(params);
  const { amount, isUsable, choose, fieldProps } = useAmount(0, limit);
  const [hasAgreed, setHasAgreed] = useState(false);

  // The PIN page takes the place of this one and gets the seconds that are left, not a fresh
  // window: after 45 seconds here, `timer` is 75. The spreads come first, so `amount` and `timer`
  // win over fields of the same name.
  const proceed = () =>
    replaceWith(PROFILE_STACK_NAV.ecashPinVerificationScreen, {
      ...params,
      ...transaction,
      amount,
      timer: secondsLeft,
    });

  return (
    <EcashPage title={t('eCashTitle')}>
      <TimeBanner secondsLeft={secondsLeft} />
      <AmountCard fieldProps={fieldProps} />
      <LimitButton label={t('ecash.maxTopupAmount')} amount={limit} onChoose={choose} />
      <View style={styles.terms}>
        <TermsBox onChange={setHasAgreed} />
      </View>
      <ActionButtonV2 buttonText={t('proceed')} disabled={!hasAgreed || !isUsable} onPress={proceed} />
    </EcashPage>
  );
}

const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ terms: { width: '100%', padding: spacing.wide } });
