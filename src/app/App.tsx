import './dates';
import './connectBackEnd';
import './textSelection';
// The first page asks for texts before any module names the texts.
import '../i18n/i18n';
import { Platform, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AlertProvider } from '../components/AlertProvider';
import { MAX_FRAME_WIDTH } from '../components/useFrameWidth';
import { SystemAlertHost } from '../platform/systemAlert';
import { store } from '../store/store';
import { ThemeProvider } from '../theme/ThemeProvider';
import { DEFAULT_THEME } from '../theme/theme';
import { GatewayPage } from './GatewayPage';
import { RootNavigator } from './RootNavigator';

export function App() {
  return (
    <View style={styles.window}>
      <View style={styles.frame}>
        <ThemeProvider>
          <AlertProvider>
            <Provider store={store}>
              <SafeAreaProvider>
                <RootNavigator />
              </SafeAreaProvider>
            </Provider>
          </AlertProvider>
          <GatewayPage />
          <SystemAlertHost />
        </ThemeProvider>
      </View>
    </View>
  );
}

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
