/*
 * Lets somebody who has forgotten the password choose phone or email, enter that contact and ask
 * for a code. The form, its readiness and the request belong to useForgotPassword; the page turns
 * taps and typing into changes of that form. Below it stands a support block that opens a web page
 * and shares no state with the form.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { ModalWebViewV2 } from '../../../components/dialogs/ModalWebViewV2';
import { FormInput } from '../../../components/forms/FormInput';
import { FIELD_EDGE, GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { AppConfig } from '../../../config/appConfig';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { SegmentedControl } from '../SegmentedControl';
import { useForgotPassword } from './useForgotPassword';

/**
 * The order must match the captions of the segmented control, because positions are translated
 * both ways: index 1 selects "email", and "email" highlights index 1.
 */
const METHODS = ['phone', 'email'] as const;

export function ForgotPasswordScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { form, change, selectMethod, canContinue, isBusy, requestCode } = useForgotPassword();
  // Decides the input's mode, value and placeholder, and also which field typing writes to, so
  // these cannot drift apart. The input is keyed by the method as well, so a switch mounts a new
  // one and carries over no inner state.
  const isMobile = form.otpMethod === 'phone';
  return (
    <PicturePage header={<PageComponent.PageHeader headerText={t('forgotPassword.header')} />}>
      <Text style={styles.caption}>{t('forgotPassword.caption')}</Text>
      <SegmentedControl
        captions={[t('otp.channel.mobile'), t('otp.channel.email')]}
        selected={METHODS.indexOf(form.otpMethod)}
        onSelect={(index) => selectMethod(METHODS[index])}
      />
      <GlassCard>
        <FormInput.FormEmailMobileInput
          key={form.otpMethod}
          inputMode={isMobile ? 'mobile' : 'email'}
          value={isMobile ? form.mobile : form.email}
          countryCode={form.countryCode}
          placeholder={t(isMobile ? 'input.phoneNumber' : 'input.emailAddress')}
          onChangeCountryCode={(countryCode) => change({ countryCode })}
          onChangeText={(text) => {
            // Spaces are removed anywhere in the text, not just at the ends: "12 345 678" is
            // stored as "12345678". Other signs, such as hyphens, stay.
            const contact = text.replace(/\s/g, '');
            change(isMobile ? { mobile: contact } : { email: contact });
          }}
        />
        <Button.ActionButton
          buttonStyle={FIELD_EDGE}
          buttonText={t('input.continue_text')}
          disabled={!canContinue}
          isLoading={isBusy}
          onPress={requestCode}
        />
      </GlassCard>
      <Support />
    </PicturePage>
  );
}

function Support() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The web view is mounted only while this is true, so closing it discards the page and the next
  // opening starts anew.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.support}>
      <Image source={Images.tavi_thumbnail} resizeMode="cover" style={styles.assistant} />
      <Text style={styles.caption}>{t('forgotPassword.additionalSupport')}</Text>
      <Button.ActionButton outline buttonText={t('forgotPassword.cta')} onPress={() => setIsOpen(true)} />
      {isOpen && <ModalWebViewV2 url={AppConfig.api.taviURL} onClose={() => setIsOpen(false)} />}
    </View>
  );
}

/**
 * The assistant's radius of 44 is half of its 88 side, which makes the picture round; change them
 * together.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    caption: { ...fonts.mediumRegularOnPrimary, lineHeight: 22, textAlign: 'center' },
    support: { alignItems: 'center', marginTop: spacing.double, gap: spacing.single },
    assistant: { width: 88, height: 88, borderRadius: 44, backgroundColor: color.white },
  });
