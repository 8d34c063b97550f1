/*
 * Lays out a loaded balance: the sum of both accounts on top, its two parts below, amounts still
 * waiting, then the top-up button and the ways onward. The amounts come ready from the parent,
 * while the feature flags are read here from the store. Together they decide whether the button
 * opens the next screen, tells why it can't, or stays shut. The same flags go on to the transfer
 * block, which also learns whether the float holds anything.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { CardWithHeader } from '../../../components/cards/CardWithHeader';
import { InfoPopover } from '../../../components/dialogs/InfoPopover';
import { Divider } from '../../../components/layout/Divider';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { useTheme, useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { EcashBalanceTile } from './EcashBalanceTile';
import { readFeatures } from './features';
import { TransferBlock } from './TransferBlock';
import type { Balance } from './useBalance';

/** The amounts in the account, and what can be done with them. */
export function AccountView({ balance }: { balance: Balance }) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  const features = readFeatures(useAppSelector(({ home }) => home.apiStatus?.eCash));
  const { floatTopup } = features;
  const { leastTopUp: min, mostTopUp: max } = balance;
  // An amount the casino left out was read as 0, so a missing maximum closes the top-up even when
  // the minimum is 0 too. A minimum of 50 with a maximum of 30 is closed by the second test, since
  // no amount fits both.
  const isLimitReached = max <= 0 || max < min;

  // An explained feature stays pressable even at the limit, and a press then gives the reason
  // without leaving the page. Otherwise the limit disables the button, so min and max reach the
  // next screen only as a range that holds an amount.
  const openTopUp = () => {
    if (floatTopup.isExplained) floatTopup.explain();
    else goTo(PROFILE_STACK_NAV.ecashFloatTopupScreen, { min, max });
  };

  return (
    <>
      <CardWithHeader
        headerStyle={styles.cardHeader}
        headerComponent={
          <EcashBalanceTile
            displayName={t('ecash.totalBalanceToday')}
            displayNameTextProps={{ numberOfLines: 2 }}
            value={balance.ecash + balance.float}
          />
        }
      >
        <EcashBalanceTile displayName={t('ecash.e_cash')} value={balance.ecash} />
        <Divider />
        <EcashBalanceTile displayName={t('ecash.amountReadyForTopup')} value={balance.float} />
      </CardWithHeader>
      {balance.pendingVerification > 0 && (
        <EcashBalanceTile
          displayName={t('ecash.pendingVerification')}
          value={balance.pendingVerification}
          backgroundColor={theme.color.warning}
          tileStyle={styles.waiting}
          iconButton={
            <InfoPopover label={t('ecash.pendingVerification')}>
              {t('ecash.pendingVerificationInfo')}
            </InfoPopover>
          }
        />
      )}
      {balance.pendingRefund > 0 && (
        <EcashBalanceTile
          displayName={t('refundInProgress')}
          value={balance.pendingRefund}
          backgroundColor={theme.color.danger}
          tileStyle={styles.waiting}
          iconButton={<InfoPopover label={t('refundInProgress')}>{t('refundInProgressInfo')}</InfoPopover>}
        />
      )}
      {isLimitReached && <Text style={styles.limit}>{t('ecash.transaction_max')}</Text>}
      <ActionButtonV2
        buttonText={t('ecash.transferAmountForTopup')}
        disabled={!(floatTopup.isOn && !isLimitReached) && !floatTopup.isExplained}
        onPress={openTopUp}
        buttonStyle={styles.button}
      />
      <Divider />
      <TransferBlock features={features} hasFloat={balance.float > 0} />
    </>
  );
}

/**
 * The tile applies waiting after its own style, so 80% replaces its full width.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    cardHeader: { paddingVertical: 0 },
    waiting: { width: '80%', marginBottom: spacing.double, borderRadius: 4 },
    limit: { ...fonts.smallRegular, color: color.primary, textAlign: 'center' },
    button: { paddingHorizontal: spacing.wide },
  });
