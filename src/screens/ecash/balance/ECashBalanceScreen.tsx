import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { IconButton } from '../../../components/buttons/IconButton';
import { RoundSymbolButton } from '../../../components/buttons/RoundSymbolButton';
import { CardWithHeader } from '../../../components/cards/CardWithHeader';
import { InfoPopover } from '../../../components/dialogs/InfoPopover';
import { Divider } from '../../../components/layout/Divider';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useTheme, useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { EcashPage } from '../EcashPage';
import { FloatTopupTutorialPrompt } from '../tutorial/FloatTopupTutorialPrompt';
import { useTutorial } from '../tutorial/useTutorial';
import { EcashBalanceTile } from './EcashBalanceTile';
import { readFeatures } from './features';
import { TransferBlock } from './TransferBlock';
import { useBalance } from './useBalance';

const { FIRSTECASH } = AppConfig.eCash;

/** The e-cash account: what is in it, and the ways to move money. */
export function ECashBalanceScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  const features = readFeatures(useAppSelector(({ home }) => home.apiStatus?.eCash));
  const { isLoading, balance, isLimitReached } = useBalance();
  const tutorial = useTutorial(FIRSTECASH, { isShownOnce: true });
  const { floatTopup } = features;

  const openTopUp = () => {
    if (floatTopup.isExplained) return floatTopup.explain();
    const { leastTopUp: min, mostTopUp: max } = balance;
    goTo(PROFILE_STACK_NAV.ecashFloatTopupScreen, { min, max });
  };

  return (
    <EcashPage
      title={t('eCashTitle')}
      actions={[
        <RoundSymbolButton
          key="tutorial"
          symbol="?"
          aria-label={t('ecash.tutorialLabel')}
          onPress={tutorial.toggle}
        />,
        <IconButton
          key="history"
          iconImage={Images.receiptIconRed}
          iconStyle={styles.receipt}
          spokenLabel={t('accountCard.transactionHistory')}
          onPress={() => goTo(PROFILE_STACK_NAV.ecashTransactionHistoryScreen)}
        />,
      ]}
    >
      {isLoading ? (
        <LoaderV2 />
      ) : (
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
              iconButton={
                <InfoPopover label={t('refundInProgress')}>{t('refundInProgressInfo')}</InfoPopover>
              }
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
      )}
      <FloatTopupTutorialPrompt toShowTutorialModal={tutorial.isShown} onClosePressed={tutorial.toggle} />
    </EcashPage>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    receipt: { width: 24, height: 24 },
    cardHeader: { paddingVertical: 0 },
    waiting: { width: '80%', marginBottom: spacing.double, borderRadius: 4 },
    limit: { ...fonts.smallRegular, color: color.primary, textAlign: 'center' },
    button: { paddingHorizontal: spacing.wide },
  });
