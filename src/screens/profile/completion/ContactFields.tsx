/*
 * Shows the mobile number, the e-mail address and a masked password as fields that lead to another
 * page when pressed. The contacts come from the profile in the store, so a change stored there
 * shows here without any callback. Mobile number and e-mail address open the same page, told apart
 * by `type`, while the password has a page in another tab. Each of them is given the name of the
 * page to come back to.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { FormInput } from '../../../components/forms/FormInput';
import { goTo, openInItsTab } from '../../../navigation/goTo';
import { HOME_STACK_NAV, PROFILE_STACK_NAV } from '../../../navigation/routes';
import { LabelledField } from '../../../personalDetails/LabelledField';
import { VerificationMark } from '../../../personalDetails/VerificationMark';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';

/** Where the pages that open from here lead back to. */
const screen = 'updateProfileScreen';

export function ContactFields({ edge }: { edge: number }) {
  const { t } = useTranslation();
  // Without a profile the empty object lets the next line work: both contacts become empty strings
  // and both verification flags stay undefined.
  const profile = useAppSelector(({ user }) => user.profile) ?? {};
  // The identity number isn't shown here; it travels as `ic` to the page that changes a contact,
  // which needs it for its code request.
  const { email = '', mobile = '', nricPassport: ic = '', emailVerified, mobileVerified } = profile;
  const { changeEmailMobileScreen } = HOME_STACK_NAV;
  return (
    <>
      <LabelledField
        edge={edge}
        label={t('profile.mobile_text')}
        mark={<VerificationMark contact={mobile} flag={mobileVerified} />}
      >
        <Field
          edge={edge}
          value={mobile}
          placeholder={t('profile.mobile_text')}
          onPress={() => goTo(changeEmailMobileScreen, { type: 'mobile', mobile, ic, screen })}
        />
      </LabelledField>
      <LabelledField
        edge={edge}
        label={t('profile.email_text')}
        mark={<VerificationMark contact={email} flag={emailVerified} />}
      >
        <Field
          edge={edge}
          value={email}
          placeholder={t('profile.email_text')}
          onPress={() => goTo(changeEmailMobileScreen, { type: 'email', email, ic, screen })}
        />
      </LabelledField>
      <LabelledField edge={edge} label={t('input.password_text')}>
        <Field
          edge={edge}
          password
          value="**********"
          placeholder={t('input.password_text')}
          onPress={() => openInItsTab(PROFILE_STACK_NAV.updatePasswordScreen, { screen })}
        />
      </LabelledField>
    </>
  );
}

/**
 * Derived from the input itself, so that its props can be passed through unchanged; `edge` is
 * taken out first, as it belongs to the View around it.
 */
type FieldProps = ComponentProps<typeof FormInput.FormTouchableTextInput> & { edge: number };

/** With the margin that the other fields of the form keep themselves. */
const Field = ({ edge, ...props }: FieldProps) => (
  <View style={{ margin: edge }}>
    <FormInput.FormTouchableTextInput rightIcon={Images.editIcon} {...props} />
  </View>
);
