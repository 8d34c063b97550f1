import type { Dispatch } from '@reduxjs/toolkit';
import { goTo, goToFirst } from '../../../navigation/goTo';
import { AUTH_NAV, HOME_STACK_NAV, PROFILE_STACK_NAV } from '../../../navigation/routes';
import type { AccountProfile } from '../../../services/account/accountTypes';
import { showRefreshedProfile } from '../../../services/account/memberRecord';
import { retrieveMemberInfo } from '../../../services/account/session';
import { UPDATE_EMAIL, UPDATE_MOBILE, UPDATE_PROFILE_INFO } from '../../../services/account/storeUpdates';
import { AppAnalytics } from '../../../services/analytics';
import type { UserState } from '../../../store/userSlice';
import { CHANGE_PASSWORD_TYPE } from '../../../utils/credentials/changePasswordType';
import { isTrue } from '../../../utils/isTrue';
import { isVerified, VERIFIED } from '../../../utils/member/verified';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { ACTIVE_CONTACT, DUPLICATE_CONTACT, LINK_CARDS, register, verifyOtpChgPwd } from '../api';
import type { OtpAction, OtpScreenParams } from '../params';
import type { SignUpRequest } from '../signUpRequest';

export type Verification = {
  params: OtpScreenParams;
  code: string;
  readUser: () => UserState;
  dispatch: Dispatch;
  /** False once the member has signed out or the session has expired. */
  isStillThere: () => boolean;
  /** False once the member has left the page. */
  isOpen: () => boolean;
};

/** Gives the words of a refusal, which may be none (""); undefined once the member has moved on. */
type Verify = (verification: Verification) => Promise<string | undefined>;

const resetPassword: Verify = async ({ params, code, isOpen }) => {
  const { email = '', mobile = '', type = '' } = params;
  const answer = await verifyOtpChgPwd(email, mobile, type, code);
  if (!isTrue(answer.success)) return getErrorMessage(answer);
  if (!isOpen()) return;
  goTo(AUTH_NAV.newPasswordScreen, {
    mode: CHANGE_PASSWORD_TYPE.RESET,
    dataObject: { type, mobile, email },
    pendingRequestCode: answer.result?.pendingRequestCode ?? '',
    message: getErrorMessage(answer),
  });
};

const signUp: Verify = async ({ params, code }) => {
  const request = params.requestData as SignUpRequest;
  const answer = await register(request, code);
  const outcome = isTrue(answer.success) ? 'success' : 'failed';
  void AppAnalytics.currentInstance.trackEvent(`Signup via ${request.type} ${outcome}`);
  if (outcome === 'failed') return getErrorMessage(answer);
  // The pages of the sign-up close; the sign-in screen lies under the last one.
  goTo(AUTH_NAV.signinScreen);
  goTo(AUTH_NAV.signupSuccessScreen, { ...answer, action: params.action, isSignUpKRX: request.sendTo });
};

/**
 * A code works once. When the answer to it got lost, the member's record tells whether the code has done its work:
 * it then stands in for the answer.
 */
async function answerFromRecord(error: unknown, isDone: (profile: AccountProfile) => boolean) {
  const record = await retrieveMemberInfo().catch(() => undefined);
  if (isTrue(record?.success) && record?.result && isDone(record.result)) return record;
  throw error;
}

const linkCard: Verify = async ({ params, code, readUser, dispatch, isStillThere }) => {
  const { type, email, mobile, ic } = params;
  const user = readUser();
  const answer = await LINK_CARDS(
    { type, email, mobile, nricPassport: ic, oneId: user.customerdetails.oneid, code },
    user.profile?.sessionId,
  ).catch((error) =>
    answerFromRecord(error, ({ linkedKRX }) => isTrue(linkedKRX) && !isTrue(user.profile?.linkedKRX)),
  );
  if (!isStillThere()) return;
  const duplicate = (['mobile', 'email'] as const).find(
    (contact) => Number(answer.code) === DUPLICATE_CONTACT[contact],
  );
  if (!duplicate && !isTrue(answer.success)) return getErrorMessage(answer);
  if (answer.result) showRefreshedProfile(dispatch, answer.result);
  if (duplicate)
    goTo(PROFILE_STACK_NAV.ContactAuthDuplicateScreen, { types: duplicate, result: answer.result });
  else goTo(PROFILE_STACK_NAV.rewardAccountSuccessScreen, params);
};

/** The wallet checks the code when the new PIN is registered. */
const choosePin: Verify = async ({ params, code }) => {
  goTo(PROFILE_STACK_NAV.securePinScreen, { otp: code, action: params.action });
  return undefined;
};

const changeContact: Verify = async ({ params, code, readUser, dispatch, isStillThere, isOpen }) => {
  const { type = '', email = '', mobile = '', screen } = params;
  const user = readUser();
  const sessionId = user.profile?.sessionId;
  const isStored = (record: AccountProfile) =>
    type === 'email'
      ? record.email === email && isVerified(record.emailVerified)
      : record.mobile === mobile && isVerified(record.mobileVerified);
  const answer = await ACTIVE_CONTACT(email, mobile, type, user.customerdetails.oneid, code, sessionId).catch(
    (error) => answerFromRecord(error, isStored),
  );
  if (!isStillThere()) return;
  if (!isTrue(answer.success)) return getErrorMessage(answer);
  // Personal details may have been saved meanwhile.
  const { profile } = readUser();
  if (type === 'email') {
    UPDATE_EMAIL(dispatch, email);
    UPDATE_PROFILE_INFO(dispatch, { ...profile, email, emailVerified: VERIFIED });
  } else {
    UPDATE_MOBILE(dispatch, mobile);
    UPDATE_PROFILE_INFO(dispatch, { ...profile, mobile, mobileVerified: VERIFIED });
  }
  if (!isOpen()) return;
  if (screen === 'updateProfileScreen') goTo(HOME_STACK_NAV.updateProfileScreen);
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
