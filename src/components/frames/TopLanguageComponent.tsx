import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { changeLanguage, LANGUAGES, shownLanguage } from '../../i18n/i18n';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';

const CODES = Object.values(LANGUAGES);

/** Switches to the next language; each language's text names the one that follows it. */
export function TopLanguageComponent() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const next = CODES[(CODES.indexOf(shownLanguage()) + 1) % CODES.length];
  return (
    <View style={styles.row}>
      <TouchableOpacity accessibilityRole="button" onPress={() => changeLanguage(next)} style={styles.button}>
        {/* It grows as far as the titles that it stands beside. */}
        <Text maxFontSizeMultiplier={1.1} style={styles.text}>
          {t('nextLanguage')}
        </Text>
      </TouchableOpacity>
    </View>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      justifyContent: 'flex-end',
      width: '100%',
      paddingHorizontal: spacing.single,
    },
    button: { alignItems: 'flex-end', justifyContent: 'center', minWidth: 44, minHeight: 44 },
    text: fonts.largeRegularOnPrimary,
  });
