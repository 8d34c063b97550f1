/*
 * Draws the root of the app: a grey window, a centred frame in it, and inside the frame the
 * providers that the screens rely on, with the navigator innermost. The three side-effect imports
 * run in the order written, before the modules imported below them are loaded, so moving them down
 * would change what those modules find. The error boundary wraps the providers too, so a failure
 * while one of them renders also ends in the fallback.
 */
import './dates';
import './textSelection';
// The first page asks for texts before any module names the texts.
import '../i18n/i18n';
import { Dimensions, Platform, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AlertProvider } from '../components/dialogs/AlertProvider';
import { MAX_FRAME_WIDTH } from '../components/frames/useFrameWidth';
import { ErrorBoundary } from '../navigation/ErrorBoundary';
import { SystemAlertHost } from '../platform/systemAlert';
import { store } from '../store/store';
import { ThemeProvider } from '../theme/ThemeProvider';
import { DEFAULT_THEME } from '../theme/theme';
import { BrokenApp } from './BrokenApp';
import { GatewayPage } from './GatewayPage';
import { RootNavigator } from './RootNavigator';

/** A browser measures its margins only once something is drawn; without these nothing would be, at first. */
const FIRST_METRICS = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

export function App() {
  return (
    <View style={styles.window}>
      <View style={styles.frame}>
        <ErrorBoundary name="app" renderFallback={(retry) => <BrokenApp onRetry={retry} />}>
          <ThemeProvider>
            <AlertProvider>
              <Provider store={store}>
                <SafeAreaProvider initialMetrics={FIRST_METRICS}>
                  <RootNavigator />
                </SafeAreaProvider>
              </Provider>
            </AlertProvider>
            <GatewayPage />
            <SystemAlertHost />
          </ThemeProvider>
        </ErrorBoundary>
      </View>
    </View>
  );
}

/**
 * In a browser window wider than MAX_FRAME_WIDTH the frame stops growing and the grey window shows
 * on both sides; on phones no limit applies.
 */
const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: DEFAULT_THEME.color.lightGrey },
  frame: {
    flex: 1,
    width: '100%',
    maxWidth: Platform.OS === 'web' ? MAX_FRAME_WIDTH : undefined,
    overflow: 'hidden',
    backgroundColor: DEFAULT_THEME.color.background,
  },
});
