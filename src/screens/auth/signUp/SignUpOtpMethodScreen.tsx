/*
 * Lets the member choose between email and mobile and then asks for the code to be sent. The
 * sign-up data arrives as navigation parameters, the choice is held here, and submitting hands
 * both to the sendCode() of useSignUpCode(), which also supplies the busy flag.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { PageTemplate } from '../../../components/frames/PageTemplate';
import { useParams } from '../../../navigation/useParams';
import { systemAlert } from '../../../platform/systemAlert';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { useSignUpCode } from './useSignUpCode';

/** A rewards-card sign-up names both contacts: the member says which one gets the code. */
export function SignUpOtpMethodScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { requestData } = useParams('signup-otp-method-screen');
  // Undefined until the member picks, so neither contact is marked at first.
  const [sendTo, setSendTo] = useState<'email' | 'mobile'>();
  const { isBusy, sendCode } = useSignUpCode((message) => systemAlert('', message));
  // The submit handler copies requestData and adds sendTo, which leaves the route's own parameters
  // unchanged.
  return (
    <PageTemplate.OtpMethodSelectionPageTemplate
      headerText={t('otp.otpAuthenticationMethod')}
      captionText={
        <Text style={styles.caption}>
          {t('profile.verify_to_signup1')} <Text style={styles.one}>{t('misc.one').toUpperCase()}</Text>{' '}
          {t('profile.verify_to_signup2')}
        </Text>
      }
      email={requestData.email}
      mobile={requestData.mobile}
      selectedMethod={sendTo}
      isLoading={isBusy}
      onPressEmail={() => setSendTo('email')}
      onPressMobile={() => setSendTo('mobile')}
      onPressSubmit={() => sendCode({ ...requestData, sendTo })}
    />
  );
}

const createStyles = ({ fonts }: Theme) =>
  StyleSheet.create({ caption: fonts.mediumRegularOnPrimary, one: fonts.mediumBoldSecondary });
