/*
 * Draws the password rules as items that are ticked or not. Each render runs the rules of
 * PASSWORD_RULES against the given password, so the list keeps no state and follows the entry as
 * the parent passes it on. It only shows the outcome: the screens that use it decide through
 * isValidEnhancedPassword whether a password may be saved.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { componentLabelID } from '../../../utils/automationId';
import { PASSWORD_RULES } from '../../../utils/credentials/passwordRules';

interface PasswordRuleChecklistProps {
  password: string;
  /** The component part of the automation ids. */
  owner?: string;
}

/** Ticks off the rules while the member types. */
export function PasswordRuleChecklist({ password, owner }: PasswordRuleChecklistProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Without an owner this gives an empty object, and spreading that adds no props. With one, the
  // parts follow it in order, as in ['ModalForceChangePassword', label, 'Text01'].
  const idOf = (...parts: string[]) => (owner ? componentLabelID([owner, ...parts]) : {});
  return (
    <View {...idOf('View04')} style={styles.list}>
      {PASSWORD_RULES.map(({ text, isMet }) => {
        // The translated label also becomes part of the automation ids, so those change with the
        // language, while the React key stays the untranslated text.
        const label = t(text);
        const isDone = isMet(password);
        return (
          <View key={text} role="checkbox" aria-label={label} aria-checked={isDone} style={styles.rule}>
            <View {...idOf(label, 'View01')}>
              <Image
                {...idOf(label, isDone ? 'Image01' : 'View02')}
                source={isDone ? Images.tickIconGreen : Images.tickIconRed}
                resizeMode="contain"
                style={styles.icon}
              />
            </View>
            <Text {...idOf(label, 'Text01')} style={styles.text}>
              {label}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    list: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.single },
    rule: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.single,
      width: '50%',
      paddingRight: spacing.single,
    },
    icon: { width: 18, height: 18 },
    text: { ...fonts.smallRegular, flexShrink: 1 },
  });
