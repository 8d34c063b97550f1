import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { PRIVATE_PAGE } from '../../../platform/links/privatePage';
import type { BankPageProps } from './BankPage.types';

/** The page on which the member pays at the bank. */
export function BankPage({ url, onAddress, onLost }: BankPageProps) {
  return (
    <WebView
      {...PRIVATE_PAGE}
      source={{ uri: url }}
      originWhitelist={['https://*', 'http://*']}
      domStorageEnabled
      setSupportMultipleWindows={false}
      startInLoadingState
      onError={onLost}
      // A phone short of memory ends the page while the guest is in the bank's app, and would show a blank one.
      onContentProcessDidTerminate={onLost}
      onRenderProcessGone={onLost}
      onNavigationStateChange={({ url: address }) => onAddress(address)}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
