/*
 * Shows mobile number, email and password as rows that look like fields but open another page when
 * pressed. The values come from the signed-in user's profile in the store; number and email are
 * masked for display, while the page that changes them receives the full value. Each row sits in a
 * labelled field, and the two contacts also carry a mark for their verification.
 */
import { useTranslation } from 'react-i18next';
import { Image, Text, TouchableOpacity } from 'react-native';
import { HitArea } from '../../../components/buttons/HitArea';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import { componentObjID } from '../../../utils/automationId';
import { getMaskedEmail, getMaskedPhone } from '../../../utils/masking';
import { createBoxStyles } from './boxStyles';
import { LabelledField } from './LabelledField';
import { VerificationMark } from './VerificationMark';

/** What is changed on pages of its own, because it takes a proof. */
export function ContactRows() {
  const { t } = useTranslation();
  // Without a profile the three values fall back to '', so the rows still render and show their
  // labels. The rest keeps the verification flags, which may be undefined.
  const {
    email = '',
    mobile = '',
    nricPassport: ic = '',
    ...profile
  } = useAppSelector(({ user }) => user.profile) ?? {};
  const { changeEmailMobileScreen, updatePasswordScreen } = PROFILE_STACK_NAV;
  return (
    <>
      <LabelledField
        label={t('profile.mobile_text')}
        mark={<VerificationMark contact={mobile} flag={profile.mobileVerified} />}
      >
        <Row
          name="Mobile"
          label={t('profile.mobile_text')}
          text={mobile && getMaskedPhone(mobile)}
          onPress={() => goTo(changeEmailMobileScreen, { type: 'mobile', mobile, ic })}
        />
      </LabelledField>
      <LabelledField
        label={t('profile.email_text')}
        mark={<VerificationMark contact={email} flag={profile.emailVerified} />}
      >
        <Row
          name="Email"
          label={t('profile.email_text')}
          text={email && getMaskedEmail(email)}
          onPress={() => goTo(changeEmailMobileScreen, { type: 'email', email, ic })}
        />
      </LabelledField>
      <LabelledField label={t('input.password_text')}>
        <Row
          name="Password"
          label={t('input.password_text')}
          text="**********"
          onPress={() => goTo(updatePasswordScreen)}
        />
      </LabelledField>
    </>
  );
}

/**
 * Widens the touch area by 6 above and below without moving the layout. Touchable and hit area
 * share the one value, so they can't drift apart.
 */
const ABOVE_AND_BELOW = { top: 6, bottom: 6 };

interface RowProps {
  /** Of the automation id. */
  name: string;
  /**
   * Used twice: read out before the text, and shown in its place when that is empty.
   */
  label: string;
  /**
   * Already masked by the caller. For the password it is a fixed row of ten asterisks, which says
   * nothing about the real length.
   */
  text: string;
  onPress: () => void;
}

/**
 * An empty text turns the label into a placeholder: for email '' the row shows the email label in
 * the placeholder style. The icon has an empty `alt`, as the row's own accessibility label already
 * says what is pressed.
 */
function Row({ name, label, text, onPress }: RowProps) {
  const styles = useThemeAwareObject(createBoxStyles);
  return (
    <TouchableOpacity
      accessibilityLabel={`${label} ${text}`}
      {...componentObjID(['ProfileCard', 'Input', name])}
      accessible
      accessibilityRole="button"
      hitSlop={ABOVE_AND_BELOW}
      onPress={onPress}
      style={styles.box}
    >
      <HitArea hitSlop={ABOVE_AND_BELOW} />
      <Text numberOfLines={1} style={[styles.text, !text && styles.placeholder]}>
        {text || label}
      </Text>
      <Image alt="" source={Images.editIcon} resizeMode="contain" style={styles.icon} />
    </TouchableOpacity>
  );
}
