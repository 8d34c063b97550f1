import type { Dispatch } from '@reduxjs/toolkit';
import type { AdapterResponse } from '../../../api/mfpAdapterRequest';
import { goTo, goToFirst } from '../../../navigation/goTo';
import { AUTH_NAV, HOME_STACK_NAV, PROFILE_STACK_NAV } from '../../../navigation/routes';
import type { AccountProfile, AccountResponse } from '../../../services/account/accountTypes';
import { DUPLICATE_CONTACT, LINK_CARDS } from '../../../services/account/cards';
import { showRefreshedProfile } from '../../../services/account/memberRecord';
import { ACTIVE_CONTACT, verifyOtpChgPwd } from '../../../services/account/oneTimePasswords';
import { retrieveMemberInfo } from '../../../services/account/session';
import { rememberContacts } from '../../../services/account/signInResult';
import { UPDATE_EMAIL, UPDATE_MOBILE, UPDATE_PROFILE_INFO } from '../../../services/account/storeUpdates';
import { AppAnalytics } from '../../../services/analytics';
import type { Reply } from '../../../services/settleOnce';
import type { UserState } from '../../../store/userSlice';
import { CHANGE_PASSWORD_TYPE } from '../../../utils/credentials/changePasswordType';
import { isTrue } from '../../../utils/isTrue';
import { isVerified, VERIFIED } from '../../../utils/member/verified';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import type { OtpAction, OtpScreenParams } from '../params';
import { registerOnce, showSignedUp } from '../signUp/registerOnce';
import type { SignUpRequest } from '../signUpRequest';
import { readRedemption, redeemCode } from './redeemCode';

export type Verification = {
  params: OtpScreenParams;
  code: string;
  readUser: () => UserState;
  dispatch: Dispatch;
  /** False once the member has left the page. */
  isOpen: () => boolean;
};

/** Gives the words of a refusal, which may be none (""); undefined once the member has moved on. */
type Verify = (verification: Verification) => Promise<string | undefined>;

const resetPassword: Verify = async ({ params, code, isOpen }) => {
  const { email = '', mobile = '', type = '' } = params;
  const answer = await verifyOtpChgPwd(email, mobile, type, code);
  if (!isTrue(answer.success)) return getErrorMessage(answer);
  const { pendingRequestCode } = answer.result ?? {};
  // Without this proof no new password would be taken.
  if (!pendingRequestCode) throw new Error('The answer proves no verified code.');
  if (!isOpen()) return;
  goTo(AUTH_NAV.newPasswordScreen, {
    mode: CHANGE_PASSWORD_TYPE.RESET,
    dataObject: { type, mobile, email },
    pendingRequestCode,
    message: getErrorMessage(answer),
  });
};

const signUp: Verify = async ({ params, code }) => {
  const request = params.requestData as SignUpRequest;
  const outcome = await registerOnce(request, code);
  void AppAnalytics.currentInstance.trackEvent(
    `Signup via ${request.type} ${outcome.kind === 'done' ? 'success' : 'failed'}`,
  );
  // Nothing when somebody has signed in meanwhile: the page would cover their app.
  const redeemed = readRedemption(outcome);
  if (redeemed?.refusal !== undefined) return redeemed.refusal;
  if (redeemed) showSignedUp(request, redeemed.done);
};

/** A code works once: after a lost answer, or a refusal, the member's record tells whether it has done its work. */
async function recordIf(isDone: (profile: AccountProfile) => boolean) {
  const record = await retrieveMemberInfo();
  if (!isTrue(record.success) || !record.result) throw new Error('Nothing is known of the member.');
  return isDone(record.result) ? record : undefined;
}

const bareContact = (contact: string) => contact.replace(/[\s+]/g, '').toLowerCase();

const duplicateOf = ({ code }: AccountResponse) =>
  (['mobile', 'email'] as const).find((contact) => Number(code) === DUPLICATE_CONTACT[contact]);

/** The answer to a linked card, which asks for one primary contact when card and account have two. */
function linkedAnswer(record: AccountResponse, card: { mobile?: string; email?: string }): AccountResponse {
  const duplicate = (['mobile', 'email'] as const).find((contact) => {
    const [held, ofCard] = [record.result?.[contact], card[contact]];
    return held && ofCard && bareContact(held) !== bareContact(ofCard);
  });
  if (!duplicate) return record;
  const contacts = { orgContact: record.result?.[duplicate], drsContact: card[duplicate] };
  return { ...record, code: DUPLICATE_CONTACT[duplicate], result: { ...record.result, ...contacts } };
}

const linkCard: Verify = async ({ params, code, readUser, dispatch }) => {
  const { type, email, mobile, ic } = params;
  const user = readUser();
  const redeemed = await redeemCode({
    key: `link card ${email} ${mobile}`,
    send: async (): Promise<Reply<AccountResponse, AccountResponse>> => {
      const answer = await LINK_CARDS(
        { type, email, mobile, nricPassport: ic, oneId: user.customerdetails.oneid, code },
        user.profile?.sessionId,
      );
      return duplicateOf(answer) || isTrue(answer.success) ? { done: answer } : { refusal: answer };
    },
    lookUp: async () => {
      const record = await recordIf(({ linkedKRX }) => isTrue(linkedKRX) && !isTrue(user.profile?.linkedKRX));
      return record && linkedAnswer(record, { email, mobile });
    },
  });
  if (!redeemed?.done) return redeemed?.refusal;
  const answer = redeemed.done;
  if (answer.result) showRefreshedProfile(dispatch, answer.result);
  const duplicate = duplicateOf(answer);
  if (duplicate)
    goTo(PROFILE_STACK_NAV.ContactAuthDuplicateScreen, { types: duplicate, result: answer.result });
  else goTo(PROFILE_STACK_NAV.rewardAccountSuccessScreen, params);
};

/** The wallet checks the code when the new PIN is registered. */
const choosePin: Verify = async ({ params, code }) => {
  goTo(PROFILE_STACK_NAV.securePinScreen, { otp: code, action: params.action });
  return undefined;
};

const changeContact: Verify = async ({ params, code, readUser, dispatch, isOpen }) => {
  const { type = '', email = '', mobile = '', screen } = params;
  const user = readUser();
  const sessionId = user.profile?.sessionId;
  const isStored = (record: AccountProfile) =>
    type === 'email'
      ? record.email === email && isVerified(record.emailVerified)
      : record.mobile === mobile && isVerified(record.mobileVerified);
  const redeemed = await redeemCode({
    key: `contact ${type === 'email' ? email : mobile}`,
    send: async (): Promise<Reply<true, AdapterResponse>> => {
      const answer = await ACTIVE_CONTACT(email, mobile, type, user.customerdetails.oneid, code, sessionId);
      return isTrue(answer.success) ? { done: true } : { refusal: answer };
    },
    lookUp: async () => (await recordIf(isStored)) && true,
  });
  if (!redeemed?.done) return redeemed?.refusal;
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
