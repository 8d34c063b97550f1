/*
 * Loads an address in a native web view, with a spinner over it until the first load ends and a
 * retry notice if loading fails. The address is normalised first, and without a usable one the
 * frame stays empty. Each navigation then passes a check that keeps web pages in the view and
 * hands other addresses to the system.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { openExternalApp } from '../../platform/links/openExternalApp';
import { pageAddress } from '../../platform/links/pageAddress';
import { PRIVATE_PAGE } from '../../platform/links/privatePage';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { RetryNotice } from '../layout/RetryNotice';
import { Spinner } from '../layout/Spinner';
import { toWebAddress, type WebFrameProps } from './WebFrame.types';

/** A web page inside the app. Its telephone and e-mail links open outside; no other kind of address does. */
export function WebFrame({ url, injectedJavaScript, style }: WebFrameProps) {
  const styles = useThemeAwareObject(createStyles);
  // A failed load ends too, so the spinner also gives way to the retry notice. It isn't set back,
  // and later pages load without a spinner.
  const [hasLoaded, setHasLoaded] = useState(false);
  const view = useRef<WebView>(null);
  // Undefined for blank text, a leading slash or a scheme other than http and https; neither view
  // nor spinner is drawn then.
  const address = toWebAddress(url);

  // With `setSupportMultipleWindows` off, Android opens links meant for a new window in this same
  // view.
  return (
    <View style={[styles.frame, style]}>
      {address !== undefined && (
        <WebView
          {...PRIVATE_PAGE}
          ref={view}
          source={{ uri: pageAddress(address) }}
          injectedJavaScript={injectedJavaScript}
          onLoadEnd={() => setHasLoaded(true)}
          renderError={() => (
            <View style={styles.notice}>
              <RetryNotice onRetry={() => view.current?.reload()} />
            </View>
          )}
          // The list must let everything through: what it stops is handed to the system unchecked.
          originWhitelist={['*']}
          onShouldStartLoadWithRequest={({ url: next }) => {
            // `about:` has to pass as well, because blank and inline frames within a page load
            // under it.
            if (/^(https?:|about:)/i.test(next)) return true;
            // For a `tel:` link the system gets the address, and returning false leaves the
            // current page where it is.
            openExternalApp('Link', next);
            return false;
          }}
          setSupportMultipleWindows={false}
          setBuiltInZoomControls={false}
          style={styles.page}
        />
      )}
      {address !== undefined && !hasLoaded && <Spinner size="large" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const createStyles = ({ color }: Theme) =>
  StyleSheet.create({
    frame: { flex: 1, overflow: 'hidden', backgroundColor: color.white },
    page: { backgroundColor: color.white },
    notice: { ...StyleSheet.absoluteFill, backgroundColor: color.white },
  });
