/*
 * Draws the sign-up form for both kinds of account, online and rewards card, and leaves the form's
 * state and the sending to useSignUp. An edit goes through change, which merges a few fields into
 * the form, and the new form comes back as props of the inputs. The kind decides the caption, the
 * header and the fields above the passwords, while the password inputs are shared by both. The
 * screen itself holds just the consent and the address of a web page opened over the form.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { Modal } from '../../../components/dialogs/Modal';
import { FormInput } from '../../../components/forms/FormInput';
import { FIELD_EDGE, GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { TopLanguageComponent } from '../../../components/frames/TopLanguageComponent';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { CardHolderFields } from './CardHolderFields';
import { ConsentBoxes } from './ConsentBoxes';
import { enterContact } from './signUpForm';
import { useSignUp } from './useSignUp';

/**
 * The contact input doesn't write its text straight into one field: enterContact also files it as
 * e-mail address or mobile number. Because of that, a contact typed for an online account is
 * already filled in when the visitor switches to the card form. ConsentBoxes has the kind as its
 * key, so a switch mounts new boxes instead of carrying the old ones over to other terms.
 */
export function SignUpScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { form, change, kind, switchKind, isBusy, submit } = useSignUp();
  // Starts as false, which keeps the create button disabled until ConsentBoxes reports a consent
  // through onChange.
  const [hasConsented, setHasConsented] = useState(false);
  // The address that the web modal shows. An empty text means that no page is open, so closing the
  // modal sets it back to that.
  const [page, setPage] = useState('');
  const isCard = kind === 'card';

  return (
    <PicturePage
      source={Images.loginBg}
      header={
        <PageComponent.PageHeader
          headerText={isCard ? t('brand.valmoraRewards') : t('signup.createAccount')}
          rightAction={<TopLanguageComponent />}
        />
      }
    >
      <Text style={styles.caption}>{t(isCard ? 'signup.signupDescKRX' : 'signup.signupDescORG')}</Text>
      <GlassCard look="clear">
        {isCard ? (
          <CardHolderFields form={form} change={change} />
        ) : (
          <FormInput.FormEmailMobileInput
            value={form.emailMobile}
            countryCode={form.countryCode}
            placeholder={t('input.phoneEmail')}
            onChangeCountryCode={(countryCode) => change({ countryCode })}
            onChangeText={(text) => change(enterContact(form, text))}
          />
        )}
        {(['password', 'confirmPassword'] as const).map((field) => (
          <FormInput.FormTextInput
            key={field}
            password
            inputType="password"
            value={form[field]}
            placeholder={t(field === 'password' ? 'input.password_text' : 'input.confirmPassword')}
            autoCapitalize="none"
            autoCorrect={false}
            onChangeText={(text) => change({ [field]: text })}
          />
        ))}
        <Button.LinkButton
          bold
          underline
          textStyle={styles.link}
          buttonText={t('signup.signupFor', {
            signupType: t(isCard ? 'brand.onlineAccount' : 'brand.valmoraRewards'),
          })}
          onPress={switchKind}
        />
        <ConsentBoxes key={kind} kind={kind} onChange={setHasConsented} onOpenPage={setPage} />
        <Button.ActionButton
          buttonStyle={FIELD_EDGE}
          buttonText={t('signup.createAccountButton')}
          disabled={!hasConsented}
          isLoading={isBusy}
          onPress={submit}
        />
        <View style={styles.signIn}>
          <Text style={styles.text}>{t('signup.haveAccount')}</Text>
          <Button.LinkButton
            bold
            underline
            textStyle={styles.link}
            buttonText={t('signup.signInCta')}
            onPress={() => goTo(AUTH_NAV.signinScreen)}
          />
        </View>
      </GlassCard>
      {page !== '' && <Modal.ModalWebView url={page} onClose={() => setPage('')} />}
    </PicturePage>
  );
}

/**
 * The texts lie directly on the picture or on the clear card, hence the onPrimary fonts and link
 * colour.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    caption: { ...fonts.mediumRegularOnPrimary, paddingHorizontal: spacing.single, textAlign: 'center' },
    link: { color: color.onPrimary },
    signIn: { alignItems: 'center' },
    text: fonts.mediumRegularOnPrimary,
  });
