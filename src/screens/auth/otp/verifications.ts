import type { Dispatch } from '@reduxjs/toolkit';
import i18n from '../../../i18n/i18n';
import { goTo, goToFirst } from '../../../navigation/goTo';
import { AUTH_NAV, HOME_STACK_NAV, PROFILE_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { DUPLICATE_CONTACT, LINK_CARDS } from '../../../services/account/cards';
import { showRefreshedProfile } from '../../../services/account/memberRecord';
import { ACTIVE_CONTACT, verifyOtpChgPwd } from '../../../services/account/oneTimePasswords';
import { rememberContacts } from '../../../services/account/signInResult';
import { UPDATE_EMAIL, UPDATE_MOBILE, UPDATE_PROFILE_INFO } from '../../../services/account/storeUpdates';
import { AppAnalytics } from '../../../services/analytics';
import { offerWayOn } from '../../../services/failureDialog';
import type { UserState } from '../../../store/userSlice';
import { CHANGE_PASSWORD_TYPE } from '../../../utils/credentials/changePasswordType';
import { isTrue } from '../../../utils/isTrue';
import { VERIFIED } from '../../../utils/member/verified';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { register } from '../api';
import type { OtpAction, OtpScreenParams } from '../params';
import type { SignUpRequest } from '../signUpRequest';

export type Verification = {
  params: OtpScreenParams;
  code: string;
  readUser: () => UserState;
  dispatch: Dispatch;
  /** Whether the member is still looking at the page: nobody else is led on. */
  isInFront: () => boolean;
  /** False once the member of this moment has signed out. */
  isStillThere: () => boolean;
};

/** Gives the words of a refusal, which may be none (""); undefined once the member has moved on. */
type Verify = (verification: Verification) => Promise<string | undefined>;

const resetPassword: Verify = async ({ params, code, isInFront }) => {
  const { email = '', mobile = '', type = '' } = params;
  const answer = await verifyOtpChgPwd(email, mobile, type, code);
  if (!isTrue(answer.success)) return getErrorMessage(answer);
  const { pendingRequestCode } = answer.result ?? {};
  // Without this proof no new password would be taken.
  if (!pendingRequestCode) throw new Error('The answer proves no verified code.');
  if (!isInFront()) return;
  goTo(AUTH_NAV.newPasswordScreen, {
    mode: CHANGE_PASSWORD_TYPE.RESET,
    dataObject: { type, mobile, email },
    pendingRequestCode,
    message: getErrorMessage(answer),
  });
};

const signUp: Verify = async ({ params, code, isInFront, isStillThere }) => {
  const request = params.requestData as SignUpRequest;
  const answer = await register(request, code);
  const isOpened = isTrue(answer.success);
  void AppAnalytics.currentInstance.trackEvent(
    `Signup via ${request.type} ${isOpened ? 'success' : 'failed'}`,
  );
  if (!isOpened) return getErrorMessage(answer);
  // The page would cover the app of somebody who has signed in meanwhile.
  if (!isStillThere()) return;
  if (!isInFront()) {
    const created = i18n.t(request.sendTo ? 'signup.accountCreated.krx' : 'signup.accountCreated.org');
    offerWayOn(created, i18n.t('button.login_now'), () => goTo(AUTH_NAV.signinScreen));
    return;
  }
  // The pages of the sign-up close; the sign-in screen lies under the last one.
  goTo(AUTH_NAV.signinScreen);
  goTo(AUTH_NAV.signupSuccessScreen, { ...answer, action: params.action, isSignUpKRX: request.sendTo });
};

const linkCard: Verify = async ({ params, code, readUser, dispatch, isInFront, isStillThere }) => {
  const { type, email, mobile, ic } = params;
  const { customerdetails, profile } = readUser();
  const answer = await LINK_CARDS(
    { type, email, mobile, nricPassport: ic, oneId: customerdetails.oneid, code },
    profile?.sessionId,
  );
  const duplicate = (['mobile', 'email'] as const).find(
    (contact) => Number(answer.code) === DUPLICATE_CONTACT[contact],
  );
  if (!duplicate && !isTrue(answer.success)) return getErrorMessage(answer);
  if (!isStillThere()) return;
  if (answer.result) showRefreshedProfile(dispatch, answer.result);
  const linked = i18n.t('linkcard.header');
  if (duplicate) {
    const chooseContact = () =>
      goTo(PROFILE_STACK_NAV.ContactAuthDuplicateScreen, { types: duplicate, result: answer.result });
    if (isInFront()) chooseContact();
    else offerWayOn(getErrorMessage(answer) || linked, i18n.t('input.continue_text'), chooseContact);
  } else if (isInFront()) goTo(PROFILE_STACK_NAV.rewardAccountSuccessScreen, params);
  else systemAlert('', linked);
};

/** The wallet checks the code when the new PIN is registered. */
const choosePin: Verify = async ({ params, code }) => {
  goTo(PROFILE_STACK_NAV.securePinScreen, { otp: code, action: params.action });
  return undefined;
};

const changeContact: Verify = async ({ params, code, readUser, dispatch, isInFront, isStillThere }) => {
  const { type = '', email = '', mobile = '', screen } = params;
  const { customerdetails, profile: before } = readUser();
  const answer = await ACTIVE_CONTACT(email, mobile, type, customerdetails.oneid, code, before?.sessionId);
  if (!isTrue(answer.success)) return getErrorMessage(answer);
  if (!isStillThere()) return;
  // Personal details may have been saved meanwhile.
  const { profile } = readUser();
  if (type === 'email') {
    UPDATE_EMAIL(dispatch, email);
    UPDATE_PROFILE_INFO(dispatch, { ...profile, email, emailVerified: VERIFIED });
    void rememberContacts({ email });
  } else {
    UPDATE_MOBILE(dispatch, mobile);
    UPDATE_PROFILE_INFO(dispatch, { ...profile, mobile, mobileVerified: VERIFIED });
    void rememberContacts({ mobile });
  }
  if (!isInFront())
    systemAlert('', i18n.t('profile.contact_confirmed', { contact: type === 'email' ? email : mobile }));
  else if (screen === 'updateProfileScreen') goTo(HOME_STACK_NAV.updateProfileScreen);
  else if (screen === 'ewalletProfileScreen') goTo(HOME_STACK_NAV.ewalletProfileScreen);
  else goToFirst();
};

/** What "Verify" does, by the flow that the code belongs to. */
export const VERIFICATIONS: Record<OtpAction, Verify> = {
  '18': signUp,
  '21': linkCard,
  '22': resetPassword,
  SET_PIN: choosePin,
  FORGET_PIN: choosePin,
  changeEmailPhone: changeContact,
};

/** Added to a refusal that may only mean that the try before has worked. The wallet tells of its PIN elsewhere. */
export const MAY_HAVE_WORKED = {
  '18': 'otp.account_may_be_open',
  '21': 'otp.profile_may_show_it',
  '22': 'otp.code_may_be_used',
  SET_PIN: undefined,
  FORGET_PIN: undefined,
  changeEmailPhone: 'otp.profile_may_show_it',
} as const;
