/*
 * Draws a question followed by an underlined link, and leaves the press to its caller. The intro
 * page opens a web view from it, while the sharer's dialog opens an external page.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';

export function FaqLine({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.line}>
      <Text style={styles.text}>{t('digitalKey.question')}</Text>
      <Button.LinkButton underline buttonText={t('digitalKey.faq')} onPress={onPress} />
    </View>
  );
}

/**
 * The gap applies between columns, so a link that wraps to a second line gets no extra space above
 * it.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    line: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'center',
      columnGap: spacing.single,
    },
    text: fonts.smallRegular,
  });
