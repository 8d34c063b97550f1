import i18n from '../i18n/i18n';
import type { TextKey } from '../i18n/textKeys';
import { goTo, goToFirst, openInItsTab } from '../navigation/goTo';
import { BOOKING_STACK_NAV, HOME_STACK_NAV, PROFILE_STACK_NAV } from '../navigation/routes';
import { systemAlert } from '../platform/systemAlert';
import type { MemberProfile } from '../store/userSlice';
import { isTrue } from '../utils/isTrue';
import { isVerified } from '../utils/member/verified';

/**
 * A page that tells the guest why the booking can't go on; the texts are translation keys. Without them it asks
 * the member to sign in again.
 */
export type MembershipPromptParams = {
  title: TextKey;
  headerTextId?: TextKey;
  subheaderTextId?: TextKey;
  /** What the member wanted to do, as a word of the message. */
  content?: TextKey;
  buttonTextId?: TextKey;
  onButtonPress?: () => void;
};

declare module '../navigation/params' {
  interface RouteParams {
    'membership-prompt-tab': MembershipPromptParams;
  }
}

export function showBookingSystemBusyErrorScreen(buttonTextId: TextKey = 'profile.back_to_home') {
  goTo(BOOKING_STACK_NAV.membershipPromptTab, {
    title: 'booking_text',
    headerTextId: 'auth.oops_text',
    subheaderTextId: 'error.booking_system_busy',
    buttonTextId,
    onButtonPress: () => {
      // Whoever comes back to the booking tab later finds its first screen, not this page.
      goToFirst();
      openInItsTab(HOME_STACK_NAV.homeScreen);
    },
  });
}

const NEEDED_FIELDS = ['firstName', 'lastName', 'dob', 'nationality', 'nricPassport', 'country'] as const;

function promptFor(text: TextKey, update: () => void) {
  systemAlert(
    i18n.t('auth.oops_text'),
    i18n.t(text),
    [{ text: i18n.t('org.later_text') }, { text: i18n.t('org.update_now_text'), onPress: update }],
    { cancelable: false },
  );
}

/**
 * Asks a member without a rewards card to complete the profile, and tells whether it did. A ticket needs
 * a verified e-mail address only (`forBooking`), a room the whole profile.
 */
export function requiredProfileUpdate(profile?: MemberProfile | null, forBooking = false): boolean {
  if (!profile?.editableFields || isTrue(profile.linkedKRX)) return false;
  const { email } = profile;
  const hasVerifiedEmail = Boolean(email) && isVerified(profile.emailVerified);
  if (forBooking) {
    if (hasVerifiedEmail) return false;
    promptFor('org.verify_email_for_booking', () =>
      goTo(HOME_STACK_NAV.changeEmailMobileScreen, { type: 'email', email }),
    );
    return true;
  }
  if (hasVerifiedEmail && NEEDED_FIELDS.every((field) => profile[field])) return false;
  promptFor('org.profile_incomplete_prompt_text', () => goTo(PROFILE_STACK_NAV.profileScreen));
  return true;
}
