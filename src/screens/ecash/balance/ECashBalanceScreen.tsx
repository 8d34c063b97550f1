/*
 * Shows the e-cash account page and picks its content by the state of the enquiry: a loader, a
 * notice with a retry, or the account itself. The balance hook does the asking, and the account
 * view is mounted only once there is a balance to hand it. The tutorial and the history can be
 * opened in each of these states.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { IconButton } from '../../../components/buttons/IconButton';
import { RoundSymbolButton } from '../../../components/buttons/RoundSymbolButton';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { RetryNotice } from '../../../components/layout/RetryNotice';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { Images } from '../../../theme/images';
import { EcashPage } from '../EcashPage';
import { FloatTopupTutorialPrompt } from '../tutorial/FloatTopupTutorialPrompt';
import { useTutorial } from '../tutorial/useTutorial';
import { AccountView } from './AccountView';
import { useBalance } from './useBalance';

const { FIRSTECASH } = AppConfig.eCash;

/** The e-cash account: what is in it, and the ways to move money. */
export function ECashBalanceScreen() {
  const { t } = useTranslation();
  // Each enquiry first sets the status back to loading, so the account view is taken away and
  // built anew with the fresh amounts.
  const { state, enquire } = useBalance();
  // One toggle both opens the tutorial from the question mark and closes it from the prompt.
  const tutorial = useTutorial(FIRSTECASH, { isShownOnce: true });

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
      {state.status === 'loading' && <LoaderV2 />}
      {state.status === 'refused' && <RetryNotice onRetry={() => void enquire()} />}
      {state.status === 'ready' && <AccountView balance={state.balance} />}
      <FloatTopupTutorialPrompt toShowTutorialModal={tutorial.isShown} onClosePressed={tutorial.toggle} />
    </EcashPage>
  );
}

const styles = StyleSheet.create({ receipt: { width: 24, height: 24 } });
