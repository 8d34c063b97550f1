/*
 * Fills the window with the splash picture and puts the app info at its lower edge. RootNavigator
 * shows it until the fonts, the language, the first-launch mark and the start's answer or error
 * are there, then replaces it with the stack.
 */
import { StatusBar } from 'expo-status-bar';
import { ImageBackground, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppInfoText } from '../components/frames/AppInfoText';
import { Images } from '../theme/images';
import { useThemeAwareObject } from '../theme/ThemeProvider';
import type { Theme } from '../theme/theme';

export function SplashScreen() {
  const styles = useThemeAwareObject(createStyles);
  // The light status bar holds only while this is mounted; afterwards RootNavigator's automatic
  // style applies again.
  return (
    <ImageBackground source={Images.splashScreen} imageStyle={styles.picture} style={styles.page}>
      <StatusBar style="light" />
      <SafeAreaView style={styles.content}>
        <AppInfoText />
      </SafeAreaView>
    </ImageBackground>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    // Otherwise it keeps its own size, which fits one phone.
    picture: { width: '100%', height: '100%' },
    content: {
      flex: 1,
      justifyContent: 'flex-end',
      alignItems: 'center',
      paddingBottom: theme.spacing.single,
    },
  });
