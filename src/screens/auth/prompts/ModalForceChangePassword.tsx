/*
 * Makes a member choose a new password, in a dialog with two stages. useForcedChange holds the
 * entry and the state of the request; while hasChanged is false the entry stage is drawn, and
 * afterwards a congratulation takes its place, whose button calls onFinish. PromptFrame gives both
 * stages the same modal, heading and scrolling card. Neither stage draws a button that dismisses
 * it.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { KeyboardAvoidingView, Platform, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { FrameModal } from '../../../components/dialogs/FrameModal';
import { FormInput } from '../../../components/forms/FormInput';
import { FIELD_EDGE } from '../../../components/frames/GlassCard';
import { Spinner } from '../../../components/layout/Spinner';
import { AppConfig } from '../../../config/appConfig';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { componentLabelID } from '../../../utils/automationId';
import { isValidEnhancedPassword } from '../../../utils/text/validation';
import { PasswordRuleChecklist } from '../password/PasswordRuleChecklist';
import { useForcedChange } from './useForcedChange';

interface ModalForceChangePasswordProps {
  /** After the change: the member signs in again. */
  onFinish: () => void;
  /** Every prompt of the queue gets one; this prompt can't be declined. */
  onClose: () => void;
}

const OWNER = 'ModalForceChangePassword';
/**
 * Without a part the id stands for the dialog itself, from ['ModalForceChangePassword']; with
 * 'Text01' the list is ['ModalForceChangePassword', 'Text01'].
 */
const idOf = (part?: string) => componentLabelID(part ? [OWNER, part] : [OWNER]);
/**
 * The policy text is translated in five pieces, so that the even ones, 2 and 4, can be bold inside
 * one flowing text. Each number completes a translation key, as 2 gives new_password_policy_msg2,
 * and "as const" keeps the numbers as literal types in those keys. A further piece needs both its
 * number here and its translation.
 */
const POLICY = [1, 2, 3, 4, 5] as const;

export function ModalForceChangePassword({ onFinish }: ModalForceChangePasswordProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The same password feeds the field, the checklist and the check that enables the button. While
  // isBusy is true a spinner stands in place of the button, so a second press can't start another
  // save.
  const { password, setPassword, isBusy, hasChanged, save } = useForcedChange();

  // The keys 'changed' and 'entry' differ, so React mounts a new frame instead of updating the old
  // one. The congratulation therefore starts at the top of its scroll view, not where the entry
  // stage was left.
  if (hasChanged)
    return (
      <PromptFrame key="changed" title={t('auth.congratulation_text')}>
        <Text {...idOf('Text02')} style={styles.text}>
          <Text {...idOf('Text03')}>{t('auth.password_update_success')}</Text>
        </Text>
        <View {...idOf('View05')}>
          <Button.ActionButton buttonText={t('auth.login_again')} onPress={onFinish} />
        </View>
      </PromptFrame>
    );

  return (
    <PromptFrame key="entry" title={t('auth.enter_new_password')}>
      <Text {...idOf('Text02')} style={styles.text}>
        {POLICY.map((piece) => (
          <Text key={piece} style={piece % 2 === 0 && styles.bold}>
            {t(`auth.passwordValidation.new_password_policy_msg${piece}`)}
          </Text>
        ))}
      </Text>
      <View {...idOf('Input01')}>
        <FormInput.FormTextInput
          password
          inputType={AppConfig.inputType.password}
          value={password}
          placeholder={t('auth.placeHolders.new_password')}
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={setPassword}
        />
      </View>
      <Text style={styles.bold}>{t('auth.password_must_contain')}</Text>
      <PasswordRuleChecklist password={password} owner={OWNER} />
      <View {...idOf('View05')} style={FIELD_EDGE}>
        {isBusy ? (
          <Spinner size="large" />
        ) : (
          <Button.ActionButton
            buttonText={t('update_text')}
            disabled={!isValidEnhancedPassword(password)}
            onPress={save}
          />
        )}
      </View>
    </PromptFrame>
  );
}

/**
 * Both stages pass through here, so the keyboard handling and the outer ids are the same for each.
 * Taps are set to "handled" because otherwise the first tap on a button with the keyboard open
 * would only close the keyboard.
 */
function PromptFrame({ title, children }: { title: string; children: ReactNode }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <FrameModal {...idOf()}>
      {/* On Android every modal makes room by itself. */}
      <KeyboardAvoidingView
        {...idOf('View01')}
        behavior="padding"
        enabled={Platform.OS === 'ios'}
        style={styles.backdrop}
      >
        <View {...idOf('View02')} role="dialog" aria-modal style={styles.card}>
          {/* It can't be put aside, so its button must be within reach above a keyboard and in large letters. */}
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <Text {...idOf('Text01')} role="heading" style={styles.title}>
              {title}
            </Text>
            {children}
          </ScrollView>
        </View>
      </KeyboardAvoidingView>
    </FrameModal>
  );
}

/**
 * The card may grow to the height that the padded backdrop leaves and no further, which makes
 * longer content scroll; the hidden overflow clips it to the rounded corners.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    backdrop: {
      flex: 1,
      justifyContent: 'center',
      padding: spacing.double,
      backgroundColor: color.backdrop,
    },
    card: { maxHeight: '100%', borderRadius: 24, overflow: 'hidden', backgroundColor: color.white },
    content: { gap: spacing.double, padding: spacing.double, paddingTop: spacing.wide },
    title: { ...fonts.largeBold, textAlign: 'center' },
    text: { ...fonts.mediumRegular, textAlign: 'center' },
    bold: fonts.smallBold,
  });
