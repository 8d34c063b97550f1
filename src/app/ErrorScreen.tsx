/*
 * Shows a failed start and offers a way on. The hook useStartupError supplies the text keys, the
 * busy flag and the action; this screen translates the keys and lays them out. RootStack lists it
 * while home.initError holds a text, so it goes away when the store clears that text and needs no
 * navigation call of its own.
 */
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '../components/buttons/Button';
import { AppInfoText } from '../components/frames/AppInfoText';
import { Spacer } from '../components/layout/Spacer';
import { Images } from '../theme/images';
import { useTheme, useThemeAwareObject } from '../theme/ThemeProvider';
import type { Theme } from '../theme/theme';
import { useStartupError } from './useStartupError';

/** Phones lower than this have no room above the picture. */
const LOW = 700;

export function ErrorScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  // A window 800 high gets 200 above the picture, one 667 high gets none. The hook renders the
  // screen again when the window changes its size.
  const { height } = useWindowDimensions();
  // Zero where the device reserves no strip at the bottom; the theme's double spacing then takes
  // its place and is not added to it.
  const { bottom } = useSafeAreaInsets();
  const { content, isBusy, act } = useStartupError();
  return (
    <ScrollView
      bounces={false}
      style={styles.scroll}
      contentContainerStyle={[
        styles.page,
        { paddingTop: height < LOW ? 0 : height / 4, paddingBottom: bottom || theme.spacing.double },
      ]}
    >
      <Image source={Images.errorMountainIconGrey} resizeMode="contain" style={styles.picture} />
      <Spacer />
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {t(content.title)}
        </Text>
        {content.message && <Text style={styles.message}>{t(content.message)}</Text>}
      </View>
      <View style={styles.button}>
        <Button.ActionButton buttonText={t(content.button)} isLoading={isBusy} onPress={act} />
      </View>
      <View style={styles.info}>
        <AppInfoText style={{ color: theme.color.darkGrey }} />
      </View>
    </ScrollView>
  );
}

/**
 * The growing page fills at least the window, so the automatic margin pushes the app info to the
 * lower edge. When the content is taller, that margin shrinks to nothing and the padding keeps the
 * gap. The button's left margin of 5% lines it up with the texts, which are centred at 90% of the
 * width.
 */
const createStyles = (theme: Theme) =>
  StyleSheet.create({
    scroll: { backgroundColor: theme.color.background },
    page: {
      flexGrow: 1,
      alignItems: 'center',
      paddingHorizontal: theme.spacing.double,
    },
    picture: { width: '60%', height: 200 },
    texts: { width: '90%', gap: theme.spacing.single },
    title: theme.fonts.xlargeBold,
    message: theme.fonts.largeRegular,
    button: { alignSelf: 'flex-start', marginLeft: '5%', marginTop: theme.spacing.double },
    info: { marginTop: 'auto', paddingTop: theme.spacing.double },
  });
