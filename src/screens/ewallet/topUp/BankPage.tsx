import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import type { BankPageProps } from './BankPage.types';

/** The page on which the member pays at the bank. */
export function BankPage({ url, onAddress, onLost }: BankPageProps) {
  return (
    <WebView
      source={{ uri: url }}
      originWhitelist={['https://*', 'http://*']}
      domStorageEnabled
      setSupportMultipleWindows={false}
      startInLoadingState
      onError={onLost}
      onNavigationStateChange={({ url: address }) => onAddress(address)}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
