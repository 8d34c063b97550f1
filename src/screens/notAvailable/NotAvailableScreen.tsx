/*
 * Fills the page with a picture, a title, a hint and one button that goes back in the navigation.
 * It takes no props and keeps no state, so a route needs to hand it nothing. The words come from
 * the translations, the colours, fonts and gaps from the theme.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Button } from '../../components/buttons/Button';
import { goBack } from '../../navigation/goTo';
import { Images } from '../../theme/images';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

/** Stands in for every route whose screen is still to be built. */
export function NotAvailableScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.page}>
      <Image source={Images.errorMountainIconGrey} style={styles.picture} resizeMode="contain" />
      <Text role="heading" style={styles.title}>
        {t('page_not_available_text')}
      </Text>
      <Text style={styles.message}>{t('page_not_available_hint')}</Text>
      <Button.ActionButton buttonText={t('button.go_back')} onPress={goBack} />
    </View>
  );
}

/**
 * Kept outside the component, so that the theme hook gets the same function at each render and not
 * a new one.
 */
const createStyles = (theme: Theme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: theme.spacing.double,
      padding: theme.spacing.wide,
      backgroundColor: theme.color.background,
    },
    picture: { width: 160, height: 120 },
    title: { ...theme.fonts.largeBold, textAlign: 'center' },
    message: { ...theme.fonts.mediumRegular, textAlign: 'center' },
  });
