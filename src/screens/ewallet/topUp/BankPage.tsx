import { Linking, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import { PRIVATE_PAGE } from '../../../platform/links/privatePage';
import type { BankPageProps } from './BankPage.types';

const isWebPage = (address: string) => /^(https?|about):/i.test(address);

/** The page on which the member pays at the bank. It may lead to the bank's own app. */
export function BankPage({ url, onAddress, onLost }: BankPageProps) {
  return (
    <WebView
      {...PRIVATE_PAGE}
      source={{ uri: url }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url: address }) => {
        if (isWebPage(address)) return true;
        // Whether an app would open it can't be asked: phones deny all that the app's manifest doesn't name.
        Linking.openURL(address).catch(() => undefined);
        return false;
      }}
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
