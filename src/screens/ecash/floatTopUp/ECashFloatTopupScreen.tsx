/*
 * Takes a float top-up from the typed amount to the payment gateway. One hook keeps the amount
 * within its limits, another runs the payment, and the screen joins them: the button opens a
 * notice, and closing the notice starts the payment. The payment hook's handlers feed the gateway
 * component, which stays mounted beside the form. While a payment runs, a spinner takes the form's
 * place.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { Checkbox } from '../../../components/forms/Checkbox';
import { Divider } from '../../../components/layout/Divider';
import { Spinner } from '../../../components/layout/Spinner';
import { useParams } from '../../../navigation/useParams';
import { IPay } from '../../../platform/payment/paymentGateway';
import { AppAnalytics } from '../../../services/analytics';
import { fontBook } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { componentObjID } from '../../../utils/automationId';
import { AmountCard } from '../amount/AmountCard';
import { LimitButton } from '../amount/LimitButton';
import { useAmount } from '../amount/useAmount';
import { EcashPage } from '../EcashPage';
import { TermsBox } from '../TermsBox';
import { FundsNotice } from './FundsNotice';
import { useFloatTopUp } from './useFloatTopUp';

const { trackEvent } = AppAnalytics.currentInstance;

/** Pays money from the member's bank into the float. */
export function ECashFloatTopupScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The account view put these limits into the route, so they are those of the balance shown there
  // and are not asked for anew.
  const { min, max } = useParams('ecash-float-topup-screen');
  const { amount, isUsable, choose, fieldProps } = useAmount(min, max);
  // Kept apart from the agreement to the terms, since the button needs both ticks as well as a
  // usable amount.
  const [hasDeclared, setHasDeclared] = useState(false);
  const [hasAgreed, setHasAgreed] = useState(false);
  const [isNoticeOpen, setIsNoticeOpen] = useState(false);
  // The callback runs once the member has paid, even if the report of it is refused, and sets the
  // amount back to 0. A cancelled payment leaves the amount as it was.
  const { topUp, isBusy, gatewayHandlers } = useFloatTopUp(() => choose(0));

  const openNotice = () => {
    // Not awaited, here and on closing, so the payment doesn't wait for analytics.
    void trackEvent('eCash Click Topup to Float');
    setIsNoticeOpen(true);
  };
  // Closing the notice is the step that starts the payment, so topUp belongs here and not in the
  // form's button.
  const closeNotice = () => {
    void trackEvent('eCash Click close prepayment prompt');
    setIsNoticeOpen(false);
    void topUp(amount);
  };

  return (
    <EcashPage title={t('ecash.transferAmountForTopup')}>
      <View {...componentObjID(['ECashIpayView'])}>
        <IPay {...gatewayHandlers} />
      </View>
      {isBusy && <Spinner size="large" style={styles.spinner} />}
      {/* The form keeps what was typed and ticked while it is out of sight. */}
      <View style={isBusy ? styles.away : styles.form}>
        <AmountCard fieldProps={fieldProps} />
        <Text style={styles.small}>{t('ecash.float_mini_title')}</Text>
        <LimitButton label={t('ecash.minTransferAmount')} amount={min} onChoose={choose} />
        <LimitButton
          label={t('ecash.maxTransferAmount')}
          note={t('ecash.subjectToFpxLimit')}
          amount={max}
          onChoose={choose}
        />
        <View style={styles.declarations}>
          <Checkbox onChecked={() => setHasDeclared(true)} onUnchecked={() => setHasDeclared(false)}>
            <Text style={styles.declaration}>{t('ecash.ecashFloatAgreement')}</Text>
          </Checkbox>
          <TermsBox onChange={setHasAgreed} />
        </View>
        <Divider />
        <ActionButtonV2
          buttonText={t('accountCard.eCashTopUp')}
          disabled={!hasDeclared || !hasAgreed || !isUsable}
          onPress={openNotice}
        />
      </View>
      {isNoticeOpen && <FundsNotice onClose={closeNotice} />}
    </EcashPage>
  );
}

/**
 * The checkbox gets no checked value from the screen, so away hides the form by display:
 * unmounting it would drop the tick while hasDeclared stayed true.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    spinner: { marginTop: 160 },
    form: { alignItems: 'center', gap: spacing.single, width: '100%' },
    away: { display: 'none' },
    small: { ...fonts.smallRegular, color: color.quietText, textAlign: 'center' },
    declarations: { gap: spacing.double, width: '100%', padding: spacing.wide },
    declaration: { ...fontBook.bodyRegular, flex: 1, marginLeft: spacing.single },
  });
