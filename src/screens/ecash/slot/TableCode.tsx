/*
 * Shows the member's code as a large QR code between two lines of text. The hook fetches the code,
 * watches its time and closes the page, so this component only draws what it gets.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { LargeCode } from '../../../components/qr/LargeCode';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { useTableCode } from './useTableCode';

/** The member's code, for the dealer of a gaming table. */
export function TableCode() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const code = useTableCode();
  // There is no code until the answer has come, nor after a refused or failed request, while an
  // alert is up over the loader.
  if (!code) return <LoaderV2 />;
  return (
    <View style={styles.page}>
      <Text style={styles.text}>{t('ecash.qrVerification_1')}</Text>
      <LargeCode value={code} label={t('profileScreen.my_qr_code')} />
      <Text style={styles.text}>{t('ecash.qrVerification_2')}</Text>
    </View>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.wide,
      padding: spacing.wide,
    },
    text: { ...fonts.mediumRegular, textAlign: 'center' },
  });
