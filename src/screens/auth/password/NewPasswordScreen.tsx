/*
 * Shows the form for choosing a new password: two hidden entries, a checklist that follows the
 * first one, and a button that saves. The page holds no state of its own; useNewPassword owns both
 * entries, so each keystroke goes to the hook and comes back as a new value for the fields and the
 * checklist. The button stays disabled until the hook reports canSave, and save then picks the
 * page or dialog that follows.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { FormInput } from '../../../components/forms/FormInput';
import { FIELD_EDGE, GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { AppConfig } from '../../../config/appConfig';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { PasswordRuleChecklist } from './PasswordRuleChecklist';
import { useNewPassword } from './useNewPassword';

export function NewPasswordScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // canSave needs a valid password and an identical confirmation, so 'Mountain#42' beside
  // 'Mountain#4' keeps the button disabled.
  const { password, setPassword, confirmation, setConfirmation, canSave, isBusy, save } = useNewPassword();
  // Both entries share these props because they are compared exactly: a capital or a correction
  // put in by the keyboard could make them differ. "as const" keeps 'none' a literal type, which
  // would otherwise widen to string.
  const field = {
    password: true,
    inputType: AppConfig.inputType.password,
    autoCapitalize: 'none',
    autoCorrect: false,
  } as const;
  return (
    <PicturePage
      header={
        <PageComponent.PageHeader backIcon={false} headerText={t('auth.passwordValidation.enterNewPwd')} />
      }
    >
      <Text style={styles.caption}>{t('auth.new_password_policy_msg')}</Text>
      <GlassCard style={styles.card}>
        <FormInput.FormTextInput
          {...field}
          value={password}
          placeholder={t('auth.placeHolders.new_password')}
          onChangeText={setPassword}
        />
        <FormInput.FormTextInput
          {...field}
          value={confirmation}
          placeholder={t('profileCard.confirm_new_password_text')}
          onChangeText={setConfirmation}
        />
        <View style={styles.rules}>
          <Text style={styles.rulesTitle}>{t('auth.password_must_contain')}</Text>
          <PasswordRuleChecklist password={password} />
        </View>
        <Button.ActionButton
          buttonStyle={FIELD_EDGE}
          buttonText={t('profileCard.update_password_text')}
          disabled={!canSave}
          isLoading={isBusy}
          onPress={save}
        />
      </GlassCard>
    </PicturePage>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    caption: { ...fonts.mediumRegularOnPrimary, textAlign: 'center' },
    card: { gap: spacing.single, padding: spacing.double },
    rules: { ...FIELD_EDGE, gap: spacing.single },
    rulesTitle: fonts.smallBold,
  });
