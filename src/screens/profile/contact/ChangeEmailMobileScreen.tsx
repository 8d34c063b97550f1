/*
 * Lets the member type a new e-mail address or a new mobile number, depending on the `type` in the
 * route's parameters, and asks for a code to be sent there. The texts, the icon and the input all
 * follow from that one value. What has been typed, the check of it and the request live in the
 * contact-change hook; the screen only draws that state. Confirming is possible once the hook says
 * so, and the loader covers the time of the request.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TextInput, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { FormInput } from '../../../components/forms/FormInput';
import { FormPill } from '../../../components/forms/inputs/FormPill';
import { createFormStyles } from '../../../components/forms/inputs/formStyles';
import { CountryCodeDropdown } from '../../../components/forms/selects/CountryCodeDropdown';
import { GlassCard } from '../../../components/frames/GlassCard';
import { PageComponent } from '../../../components/frames/PageComponent';
import { PicturePage } from '../../../components/frames/PicturePage';
import { TopLanguageComponent } from '../../../components/frames/TopLanguageComponent';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { colorPalette } from '../../../theme/styleTables';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { useContactChange } from './useContactChange';

/** Takes a new e-mail address or mobile number and has a code sent there. */
export function ChangeEmailMobileScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const params = useParams('change-email-mobile-screen');
  // Called once here and handed down to the mobile field. A second call there would have a state
  // of its own, and the button would not see the number typed.
  const form = useContactChange(params);
  // The type knows just two kinds, so whatever isn't an e-mail address is handled as a mobile
  // number in the branches below.
  const isEmail = params.type === 'email';
  return (
    <PicturePage
      header={
        <PageComponent.PageHeader
          headerText={t(isEmail ? 'profile.enter_your_email' : 'profile.enter_your_mobile')}
          rightAction={<TopLanguageComponent />}
        />
      }
    >
      <ViewWithLoader isLoading={form.isBusy} style={styles.loader}>
        <Text style={styles.caption}>
          {t(isEmail ? 'profile.please_verify_email' : 'profile.please_verify_mobile')}
        </Text>
        <GlassCard style={styles.row}>
          <Image
            source={isEmail ? Images.orgIconEmail : Images.orgIconMobile}
            resizeMode="contain"
            style={styles.icon}
          />
          <View style={styles.field}>
            {isEmail ? (
              <FormInput.FormTextInput
                textAlignment
                value={form.email}
                placeholder={t('input.emailAddress')}
                autoCapitalize="none"
                autoCorrect={false}
                autoComplete="email"
                keyboardType="email-address"
                onChangeText={form.enterEmail}
              />
            ) : (
              <MobileField form={form} />
            )}
          </View>
        </GlassCard>
        <Button.ActionButton
          buttonStyle={styles.button}
          buttonText={t('settingsCard.confirm_text').toUpperCase()}
          disabled={!form.canConfirm}
          onPress={form.requestCode}
        />
      </ViewWithLoader>
    </PicturePage>
  );
}

/**
 * Country code and number are two values of the form, drawn inside one pill. The input shows the
 * number as the form has tidied it: with +60 chosen, "+60 12-555 0777" becomes 125550777. The type
 * of `form` is taken from the hook, so a change there is checked here too.
 */
function MobileField({ form }: { form: ReturnType<typeof useContactChange> }) {
  const { t } = useTranslation();
  // This is a plain TextInput, so it has to be given the text style of the other form fields. The
  // style of its own comes second in the list and wins where both set the same property.
  const shared = useThemeAwareObject(createFormStyles);
  const styles = useThemeAwareObject(createStyles);
  return (
    <FormPill rounded>
      <CountryCodeDropdown value={form.countryCode} onChange={form.chooseCountryCode} />
      <TextInput
        aria-label={t('input.phoneNumber')}
        value={form.number}
        placeholder={t('input.phoneNumber')}
        placeholderTextColor={colorPalette.mediumGrey}
        keyboardType="phone-pad"
        autoComplete="tel"
        onChangeText={form.enterNumber}
        style={[shared.text, styles.number]}
      />
    </FormPill>
  );
}

/**
 * The loader is transparent so that it doesn't lay a colour of its own over the page behind it.
 * The button's automatic top margin takes up the free height above it, which moves the button to
 * the lower end when the content is short.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    loader: { backgroundColor: 'transparent' },
    caption: { ...fonts.mediumRegularOnPrimary, textAlign: 'center' },
    row: { flexDirection: 'row', alignItems: 'center', paddingLeft: spacing.double },
    icon: { width: 32, height: 32 },
    field: { flex: 1 },
    number: { marginHorizontal: spacing.single, textAlign: 'left' },
    button: { marginTop: 'auto' },
  });
