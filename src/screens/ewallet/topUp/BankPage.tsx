import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { EmptyNotice } from '../../../components/layout/EmptyNotice';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { BankPageProps } from './BankPage.types';

/** The page on which the member pays at the bank. */
export function BankPage({ url, onAddress }: BankPageProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <WebView
      source={{ uri: url }}
      originWhitelist={['https://*', 'http://*']}
      domStorageEnabled
      setSupportMultipleWindows={false}
      startInLoadingState
      // Loading a page again could pay again.
      renderError={() => (
        <View style={styles.notice}>
          <EmptyNotice text={t('ewallet.topup_unconfirmed')} />
        </View>
      )}
      onNavigationStateChange={({ url: address }) => onAddress(address)}
      style={styles.page}
    />
  );
}

const createStyles = ({ color }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    notice: { ...StyleSheet.absoluteFill, backgroundColor: color.background },
  });
