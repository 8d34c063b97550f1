import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { changeLanguage, inLanguage, LANGUAGES } from '../../i18n/i18n';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { useAlert } from '../dialogs/AlertProvider';

/** Switches between English and Chinese; it names the other language. */
export function TopLanguageComponent() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const showAlert = useAlert();
  const next = inLanguage(LANGUAGES.mandarin, LANGUAGES.en);
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() => changeLanguage(next).catch(() => showAlert())}
        style={styles.button}
      >
        <Text style={styles.text}>{t('nextLanguage')}</Text>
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
