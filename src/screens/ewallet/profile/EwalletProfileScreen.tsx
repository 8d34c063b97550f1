/*
 * Lays out the member's details with the means to correct them, and ends in two ways: accepting
 * starts the activation, rejecting goes back. A single details form ties the parts together: the
 * fields edit it, while the card links and `useActivation` wait for it to be saved before they go
 * on. The name and the card number come straight from the store, so they follow a profile that is
 * refreshed while the page is open.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '../../../components/buttons/Button';
import { memberPhoto } from '../../../components/contact/memberPhoto';
import { ProfileAvatar } from '../../../components/contact/ProfileAvatar';
import { TitledPage } from '../../../components/frames/TitledPage';
import { ViewWithLoader } from '../../../components/layout/ViewWithLoader';
import { LEGAL_LINKS } from '../../../config/legalLinks';
import { inLanguage } from '../../../i18n/i18n';
import { goBack, goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { ContactRows } from '../../../personalDetails/ContactRows';
import { DetailFields } from '../../../personalDetails/DetailFields';
import { REQUIRED_DETAILS } from '../../../personalDetails/details';
import { useDetailsForm } from '../../../personalDetails/useDetailsForm';
import type { AccountProfile } from '../../../services/account/accountTypes';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { withoutBrackets } from '../../../utils/member/memberNames';
import { checkMemberType, MEMBER_TYPE } from '../../../utils/member/memberType';
import { CardLinks } from './CardLinks';
import { useActivation } from './useActivation';

/** The details that the wallet will hold, for review before it is activated. */
export function EwalletProfileScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Must stay the one form of this page. A second instance would have edits of its own, and
  // waiting on it would miss what was typed in these fields.
  const form = useDetailsForm({ afterWrongNumber: 'restore', readsBirthDate: true, sendsOneId: true });
  // `isBusy` is true from the first render, as the hook loads the profile when the page opens.
  const { isBusy, accept } = useActivation(form);
  const profile = useAppSelector(({ user }) => user.profile) ?? {};
  // The form's values are spread last and win over the stored ones. With a stored last name of ''
  // and 'Lim' in the form, the page counts as complete before anything is saved.
  const all = { ...profile, ...form.details };
  // An empty string counts as missing, just as an absent field does. Clearing a required field
  // therefore disables the accept button at once.
  const isComplete = REQUIRED_DETAILS.every((field) => all[field]);

  return (
    <ViewWithLoader isLoading={isBusy}>
      <TitledPage title={t('profile.profile_text')} bar={{ showBack: false, popup: true }} headerHeight={56}>
        <View style={styles.page}>
          <Identity />
          <CardLinks waitUntilSaved={form.waitUntilSaved} />
          <ContactRows screen="ewalletProfileScreen" />
          <DetailFields form={form} hasPencils lastNameNote={inLanguage('(Family Name)', '')} />
          <Consent />
          <Button.ActionButton
            buttonText={t('profile.accept_text').toUpperCase()}
            disabled={!isComplete}
            onPress={accept}
          />
          <Button.LinkButton buttonText={t('profile.reject_and_close_text').toUpperCase()} onPress={goBack} />
        </View>
      </TitledPage>
    </ViewWithLoader>
  );
}

/**
 * Shows the card number for KRX members alone, taken from the first linked card. The optional
 * chaining leaves the number blank when the list is missing or empty, where plain access would
 * throw.
 */
function Identity() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const profile = useAppSelector(({ user }) => user.profile) ?? {};
  // The cast has no effect at run time: without a profile `fullName` is undefined, and the guest
  // text stands in when no name is left.
  const { fullName } = profile as AccountProfile;
  // `REPORT` may be absent, and the avatar then gets rank 0. `customerdetails` itself has to
  // exist, since it is destructured without a fallback.
  const { PROFILEPICTURE: photo, REPORT: report } = useAppSelector(({ user }) => user.customerdetails);
  return (
    <View style={styles.identity}>
      <ProfileAvatar profileImage={memberPhoto(photo)} cardTypeRank={report?.CustomerTierPointRank ?? 0} />
      <Text role="heading" style={styles.name}>
        {withoutBrackets(fullName) || t('guest_text')}
      </Text>
      {checkMemberType({ profile }) === MEMBER_TYPE.KRX && (
        <Text style={styles.cardId}>KRXID: {profile.linkedCards?.[0]?.cardId}</Text>
      )}
    </View>
  );
}

/**
 * Builds one sentence from translated pieces. The links are `Text` inside `Text`, so they wrap
 * along with the words around them, which separate touchable views wouldn't do.
 */
function Consent() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // One route serves both links: with a web address and the `privacyPolicy` flag it is opened for
  // the privacy policy, and without parameters for the terms.
  const { ewalletTermCondition } = HOME_STACK_NAV;
  return (
    <Text style={styles.consent}>
      {t('profile.by_submitting1')}
      <Text
        role="link"
        style={styles.link}
        onPress={() => goTo(ewalletTermCondition, { webUrl: LEGAL_LINKS.pdpa, privacyPolicy: true })}
      >
        {t('settingsCard.privacy_policy_text')}
      </Text>
      {t('linkcard.and_text')}
      <Text role="link" style={styles.link} onPress={() => goTo(ewalletTermCondition)}>
        {t('settingsCard.terms_services_text')}
      </Text>
    </Text>
  );
}

/**
 * In `consent`, `fontFamily` has to follow the spread font, or the font's own family could replace
 * the italic one.
 */
const createStyles = ({ color, fontFamily, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { gap: spacing.double, padding: spacing.wide },
    identity: { alignItems: 'center', gap: spacing.single },
    name: { ...fonts.largeBold, textAlign: 'center' },
    cardId: fonts.mediumBoldPrimary,
    consent: {
      ...fonts.smallRegular,
      fontFamily: fontFamily.regularItalic,
      color: color.quietText,
      textAlign: 'center',
    },
    link: { color: color.primary, textDecorationLine: 'underline' },
  });
