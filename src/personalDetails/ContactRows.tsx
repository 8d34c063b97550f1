/*
 * Shows the member's mobile number and email as two rows, each with a mark for its verification.
 * The contacts come from the stored profile and are masked for display only: a press sends the
 * full contact, along with the identity number, to the page that changes it. Both rows open the
 * same page, and `type` tells it which contact is meant.
 */
import { useTranslation } from 'react-i18next';
import { goTo } from '../navigation/goTo';
import { PROFILE_STACK_NAV } from '../navigation/routes';
import { useAppSelector } from '../store/hooks';
import { getMaskedEmail, getMaskedPhone } from '../utils/member/masking';
import { DetailRow } from './DetailRow';
import { LabelledField } from './LabelledField';
import { VerificationMark } from './VerificationMark';

/** What is changed on pages of its own, because it takes a proof. `screen` gets the member back afterwards. */
export function ContactRows({ screen }: { screen?: string }) {
  const { t } = useTranslation();
  // With no profile the rows still draw. A missing contact becomes an empty text, which skips the
  // masking and leaves the row to show its label.
  const {
    email = '',
    mobile = '',
    nricPassport: ic = '',
    ...profile
  } = useAppSelector(({ user }) => user.profile) ?? {};
  const { changeEmailMobileScreen } = PROFILE_STACK_NAV;
  return (
    <>
      <LabelledField
        label={t('profile.mobile_text')}
        mark={<VerificationMark contact={mobile} flag={profile.mobileVerified} />}
      >
        <DetailRow
          name="Mobile"
          label={t('profile.mobile_text')}
          text={mobile && getMaskedPhone(mobile)}
          onPress={() => goTo(changeEmailMobileScreen, { type: 'mobile', mobile, ic, screen })}
        />
      </LabelledField>
      <LabelledField
        label={t('profile.email_text')}
        mark={<VerificationMark contact={email} flag={profile.emailVerified} />}
      >
        <DetailRow
          name="Email"
          label={t('profile.email_text')}
          text={email && getMaskedEmail(email)}
          onPress={() => goTo(changeEmailMobileScreen, { type: 'email', email, ic, screen })}
        />
      </LabelledField>
    </>
  );
}
