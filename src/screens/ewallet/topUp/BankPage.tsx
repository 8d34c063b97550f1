import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { BankPageProps } from './BankPage.types';

/** The page on which the member pays at the bank. */
export const BankPage = ({ url, onAddress }: BankPageProps) => (
  <WebView
    source={{ uri: url }}
    originWhitelist={['https://*', 'http://*']}
    domStorageEnabled
    setSupportMultipleWindows={false}
    onNavigationStateChange={({ url: address }) => onAddress(address)}
    style={styles.page}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 } });
