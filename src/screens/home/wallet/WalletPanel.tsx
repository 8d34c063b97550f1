/*
 * Chooses what stands in the wallet's place from the selected purse in the store and the caller's
 * `hasFailed`. With a purse it is the action bar, fed with the member's photo and rank; without
 * one it is the message with a retry button, or else the skeleton. Loading belongs to the caller,
 * who learns of a retry through `onRetry`.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { memberPhoto } from '../../../components/contact/memberPhoto';
import { SpokenText } from '../../../components/layout/SpokenText';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import { EWalletActionComponent } from './EWalletActionComponent';
import { EWalletSkeleton } from './EWalletSkeleton';
import { createWalletBarStyles } from './walletBarStyles';

interface WalletPanelProps {
  /**
   * Counts only while no purse is selected.
   */
  hasFailed: boolean;
  onRetry: () => void;
}

/** The wallet bar, or what stands in its place while the wallet is not open. */
export function WalletPanel({ hasFailed, onRetry }: WalletPanelProps) {
  const purse = useAppSelector(({ ewallet }) => ewallet.selectedewallet);
  const picture = useAppSelector(({ user }) => user.customerdetails.PROFILEPICTURE);
  // Becomes 0 below when it is missing or isn't a number, since `Number` gives NaN then.
  const rank = useAppSelector(({ user }) => user.customerdetails.REPORT.CustomerTierPointRank);

  // The purse is asked about first, so a failure doesn't take away a bar that can be shown.
  if (!purse) return hasFailed ? <WalletDown onRetry={onRetry} /> : <EWalletSkeleton />;
  return (
    <EWalletActionComponent
      type={purse}
      guestprofileImage={memberPhoto(picture)}
      cardTypeRank={Number(rank) || 0}
    />
  );
}

function WalletDown({ onRetry }: Pick<WalletPanelProps, 'onRetry'>) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createWalletBarStyles);
  return (
    <View style={[styles.bar, styles.down]}>
      <SpokenText role="alert" style={styles.downText}>
        {t('error.backShortly')}
      </SpokenText>
      <Button.LinkButton buttonText={t('retry')} onPress={onRetry} buttonStyle={styles.retry} />
    </View>
  );
}
