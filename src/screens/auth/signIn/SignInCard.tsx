/*
 * Draws the sign-in form and turns input into patches for the form that useSignIn holds. The login
 * method picks the first field: a membership number, or one field that takes a phone number or an
 * address. Each edit goes up through change() and comes back as the form prop, and isComplete()
 * then decides whether the password can be sent. The sensor button ends in signInByBiometrics, and
 * the links lead to the screens for a forgotten password and a new account.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { FormInput } from '../../../components/forms/FormInput';
import { FIELD_EDGE, GlassCard } from '../../../components/frames/GlassCard';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { BiometricAuthComponent } from './BiometricAuthComponent';
import { enterContact, isComplete } from './signInForm';
import type { useSignIn } from './useSignIn';

/**
 * Picked from the hook's return type, so a change to what the hook returns shows up here as a type
 * error instead of letting the two drift apart.
 */
type SignInCardProps = Pick<
  ReturnType<typeof useSignIn>,
  'form' | 'change' | 'isBusy' | 'biometryType' | 'signInByPassword' | 'signInByBiometrics'
>;

const { inputType } = AppConfig;

export function SignInCard({
  form,
  change,
  isBusy,
  biometryType,
  signInByPassword,
  signInByBiometrics,
}: SignInCardProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The membership field drops everything but digits, so '1004-5821' is held as '10045821'. The
  // contact field goes through enterContact(), which may also switch the login method between
  // 'mobile' and 'email'; both keep the same field on screen. The keyboard's submit key does not
  // pass through the button, so onSubmitEditing repeats the tests for a complete form and a
  // running request.
  return (
    <GlassCard look="clear">
      {form.loginMethod === 'memberId' ? (
        <FormInput.FormTextInput
          value={form.memberId}
          placeholder={t('input.membershipId')}
          inputType={inputType.memberId}
          keyboardType="number-pad"
          onChangeText={(text) => change({ memberId: text.replace(/\D/g, '') })}
        />
      ) : (
        <>
          <FormInput.FormEmailMobileInput
            value={form.emailMobile}
            countryCode={form.countryCode}
            placeholder={t('input.phoneEmail')}
            onChangeCountryCode={(countryCode) => change({ countryCode })}
            onChangeText={(text) => change(enterContact(text, form.countryCode))}
          />
          <Text style={styles.hint}>{t('authScreen.mobileInputHint')}</Text>
        </>
      )}
      <FormInput.FormTextInput
        password
        value={form.password}
        placeholder={t('input.password_text')}
        inputType={inputType.password}
        autoCapitalize="none"
        autoCorrect={false}
        onChangeText={(password) => change({ password })}
        returnKeyType="go"
        onSubmitEditing={() => isComplete(form) && !isBusy && signInByPassword()}
      />
      <Button.LinkButton
        buttonText={`${t('authScreen.forgotPassword_text')}?`}
        textStyle={styles.link}
        onPress={() => goTo(AUTH_NAV.forgotPasswordScreen)}
      />
      <Button.ActionButton
        buttonStyle={FIELD_EDGE}
        buttonText={t('authScreen.login_text')}
        disabled={!isComplete(form)}
        isLoading={isBusy}
        onPress={signInByPassword}
      />
      <BiometricAuthComponent biometryType={biometryType} onAuthenticated={signInByBiometrics} />
      <View style={styles.signUp}>
        <Text style={styles.text}>{t('authScreen.noAccount')}</Text>
        <Button.LinkButton
          noDebounce
          bold
          underline
          buttonText={t('authScreen.letsCreateAccount')}
          textStyle={styles.link}
          onPress={() => goTo(AUTH_NAV.signupScreen)}
        />
      </View>
    </GlassCard>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    hint: { ...fonts.smallRegularOnPrimary, paddingHorizontal: spacing.double, textAlign: 'center' },
    link: { color: color.onPrimary },
    signUp: { alignItems: 'center', marginTop: spacing.double },
    text: { ...fonts.mediumRegularOnPrimary, textAlign: 'center' },
  });
