/*
 * Draws the form for a prepaid code and leaves the state and the work to useCodeTopUp. What is
 * typed goes into the hook through enterCode and comes back as code, so the field shows the
 * cleaned digits and not the raw typing. The footer button stays disabled until isComplete holds,
 * then runs redeem, and isBusy is handed to WalletPage while the code is being redeemed.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TextInput } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { noOutline } from '../../../components/forms/noOutline';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { WalletPage } from '../WalletPage';
import { useCodeTopUp } from './useCodeTopUp';

/** Tops the cash purse up with a prepaid code. */
export function EWalletTopupPinScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { code, enterCode, isComplete, isBusy, redeem } = useCodeTopUp();
  return (
    <WalletPage
      title={t('ewallet.pincode_topup')}
      isBusy={isBusy}
      frameId={isBusy ? ['ShowsDateSelectionView', 'Loader01'] : undefined}
      footer={
        <Button.ActionButton buttonText={t('top_up_ewallet')} disabled={!isComplete} onPress={redeem} />
      }
    >
      <Text style={styles.caption}>{t('ewallet.pincode_caption')}</Text>
      <TextInput
        accessibilityLabel={t('ewallet.pincode_caption')}
        keyboardType="number-pad"
        autoCapitalize="none"
        autoComplete="off"
        value={code}
        onChangeText={enterCode}
        style={styles.field}
      />
    </WalletPage>
  );
}

/**
 * noOutline is spread last, so its keys win over the same keys set above it.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    caption: { ...fonts.mediumRegular, textAlign: 'center' },
    field: {
      ...fonts.largeRegular,
      minHeight: 52,
      paddingHorizontal: spacing.double,
      borderWidth: 1,
      borderColor: color.mediumGrey,
      borderRadius: 12,
      textAlign: 'center',
      ...noOutline,
    },
  });
