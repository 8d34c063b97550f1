/*
 * Shows `PASSWORD_RULES` as a checklist for the password that it is given. It keeps no state:
 * every render asks each rule's `isMet` again, so the ticks follow the parent's text field. A
 * rule's `text` is both its translation key and its React key, so no two rules may share one.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Images } from '../../../theme/images';
import { fontBook } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { PASSWORD_RULES } from '../../../utils/credentials/passwordRules';

/** A line for each rule, ticked off while the member types. */
export function PasswordRules({ password }: { password: string }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.rules}>
      {PASSWORD_RULES.map(({ text, isMet }) => {
        const isDone = isMet(password);
        return (
          <View key={text} role="checkbox" aria-label={t(text)} aria-checked={isDone} style={styles.rule}>
            {isDone ? (
              <Image source={Images.checkIconGrey} resizeMode="contain" style={styles.box} />
            ) : (
              <View style={[styles.box, styles.empty]} />
            )}
            <Text style={isDone ? styles.met : fontBook.bodyNewLightRed}>{t(text)}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * `box` gives the tick and the empty square the same 20 by 20, so a line doesn't move when its
 * rule is met. In `met` the colour must come after the spread font, or the font's own colour could
 * win.
 */
const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    rules: {
      gap: spacing.single,
      margin: spacing.single,
      padding: spacing.single,
      borderRadius: 16,
      // The red of open rules is hard to read on the card.
      backgroundColor: color.background,
    },
    rule: { flexDirection: 'row', alignItems: 'center', gap: spacing.single },
    box: { width: 20, height: 20 },
    empty: { borderWidth: 1, borderColor: color.mediumGrey },
    met: { ...fontBook.bodyNewRegularRed, color: color.success },
  });
