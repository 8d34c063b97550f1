/*
 * Greets a guest once, on the first launch, in the phone's language and in full screen. The
 * language is worked out when the module loads; mounting the screen then hands it to the rest of
 * the app, stores the mark that firstScreen.ts reads at the next start, and begins the timer. When
 * the timer ends, setIsFirstLaunch(false) makes RootStack take the screen off its list.
 */
import { useEffect } from 'react';
import { Image, ImageBackground, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StorageKeys } from '../config/storageKeys';
import { changeLanguage, LANGUAGES } from '../i18n/i18n';
import type { InEachLanguage } from '../i18n/languages';
import { setFullScreen } from '../platform/device/fullScreen';
import { setItem } from '../platform/storage/plainStorage';
import { Images } from '../theme/images';
import { useThemeAwareObject } from '../theme/ThemeProvider';
import type { Theme } from '../theme/theme';
import { componentObjID } from '../utils/automationId';

const SHOWN_FOR = 5_000;

/** These lines follow the phone's language: the member has not chosen one yet. */
const LINES: InEachLanguage<{ locale: string; greeting: string; appName: string }> = {
  en: { locale: 'en', greeting: 'Welcome to the new', appName: 'Solvane Valmora Mobile App' },
  mandarin: { locale: 'zh', greeting: '欢迎使用全新的', appName: 'KVL手机App' },
};
const phoneLocale = Intl.DateTimeFormat().resolvedOptions().locale;
/**
 * A locale such as "zh-Hans-CN" contains "zh" and gives Mandarin, "en-GB" gives English, and
 * "ms-MY" matches neither and falls back to English.
 */
const phoneLanguage =
  Object.values(LANGUAGES).find((code) => phoneLocale.includes(LINES[code].locale)) ?? LANGUAGES.en;

export function WelcomeScreen({ setIsFirstLaunch }: { setIsFirstLaunch: (isFirstLaunch: boolean) => void }) {
  const styles = useThemeAwareObject(createStyles);
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  // Taken from LINES and not from the translations, so the greeting is right even before
  // changeLanguage has finished.
  const { greeting, appName } = LINES[phoneLanguage];

  // The setter must keep its identity between renders: a new one would run the cleanup and start
  // the wait from the beginning. The cleanup also leaves full screen when the screen goes before
  // its time is up.
  useEffect(() => {
    setFullScreen(true);
    if (phoneLanguage !== LANGUAGES.en) void changeLanguage(phoneLanguage);
    // Written at once and not when the timer ends, so closing the app during the greeting does not
    // bring it back next time.
    setItem(StorageKeys.isNotFirstLaunch, 'true').catch(() => {
      // The welcome then shows once more.
    });
    const timer = setTimeout(() => setIsFirstLaunch(false), SHOWN_FOR);
    return () => {
      clearTimeout(timer);
      setFullScreen(false);
    };
  }, [setIsFirstLaunch]);

  // The two parts take 75% and 31% of the height and so overlap by 6%: at 800 they are 600 and 248
  // high and share 48. The picture therefore shows behind the rounded corners of the lower part.
  return (
    <View style={styles.page}>
      <ImageBackground
        source={Images.valmoraSplash}
        resizeMode="stretch"
        style={{ width: '100%', height: height * 0.75, paddingTop: Math.max(80, top) }}
        {...componentObjID(['WelcomeScreen', 'ImageBackground'])}
      >
        <Image
          source={Images.valmoraSplashLogo}
          resizeMode="contain"
          style={styles.logo}
          {...componentObjID(['WelcomeScreen', 'Image'])}
        />
      </ImageBackground>
      <ImageBackground source={Images.splashRedBottom} style={[styles.bottom, { height: height * 0.31 }]}>
        <Text
          style={[styles.greeting, phoneLanguage === LANGUAGES.mandarin && styles.large]}
          {...componentObjID(['WelcomeScreen', 'Text'])}
        >
          {greeting}
        </Text>
        <Text style={styles.appName} {...componentObjID(['WelcomeScreen', 'Text'])}>
          {appName}
        </Text>
      </ImageBackground>
    </View>
  );
}

/**
 * The large style must follow greeting in the style array to win; it brings the Mandarin greeting
 * to the size of the app's name.
 */
const createStyles = (theme: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: theme.color.background },
    logo: { alignSelf: 'center', width: '60%', height: 120 },
    bottom: {
      position: 'absolute',
      bottom: 0,
      width: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      gap: theme.spacing.single,
      overflow: 'hidden',
      borderTopLeftRadius: 40,
      borderTopRightRadius: 40,
    },
    greeting: { ...theme.fonts.largeRegularOnPrimary, textAlign: 'center' },
    large: { fontSize: 26, lineHeight: 32 },
    appName: {
      ...theme.fonts.largeBoldOnPrimary,
      fontSize: 26,
      lineHeight: 32,
      width: '80%',
      textAlign: 'center',
    },
  });
