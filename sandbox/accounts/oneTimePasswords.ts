/*
 * Sends one-time codes and redeems those for password resets and the e-wallet. A request has to
 * name a contact, meet no objection and be past the resend wait before a code goes out. Codes are
 * kept by contact and action, so whoever redeems one must name the same pair.
 */
import { type Call, type OpenProcedure, ok, type Procedure, refuse } from '../adapter';
import {
  codeActions,
  codeLifeSeconds,
  redeemCode,
  resendSeconds,
  secondsToResend,
  sendCode,
} from '../oneTimeCodes';
import { sessionExpired, sessionIdOf } from '../sessions';
import {
  type Contact,
  contactOf,
  destinationOf,
  findByContact,
  isDocumentTaken,
  isTaken,
  textOf,
} from './contacts';
import { isCardContact } from './linkedCards';
import { allowReset } from './passwords';
import { refusals } from './refusals';

/** The reason why no code goes to this contact, if there is one. */
function objection(action: string, contact: Contact, { member, params }: Call) {
  if (action === codeActions.register) {
    // No owner is passed, so any account that holds the contact blocks the sign-up.
    if (isTaken(contact)) return refusals.taken(contact);
    return isDocumentTaken(textOf(params, 'nricPassport')) ? refusals.documentTaken() : undefined;
  }
  if (action === codeActions.resetPassword)
    return findByContact(contact)
      ? undefined
      : refuse('No account is registered with these details.', '没有以此资料注册的帐号。');

  // Sign-up and reset are settled above because they work without a session; everything below
  // needs the member.
  if (!member) return sessionExpired(sessionIdOf(params));
  if (action === codeActions.changeContact)
    return isTaken(contact, member) ? refusals.taken(contact) : undefined;
  if (action === codeActions.linkCards) return isCardContact(member, contact) ? undefined : refusals.noCard();
  // The contact must lead back to this very member, so a number known only from a waiting card is
  // refused.
  if (action === codeActions.activateWallet)
    return findByContact(contact) === member ? undefined : refusals.noContact();
  return refuse('This request is not supported.', '不支持此请求。');
}

const requestOTP: OpenProcedure = (call) => {
  const contact = destinationOf(call.params);
  if (!contact) return refusals.noContact();
  const action = textOf(call.params, 'actionType');
  // Runs before the resend wait, so a contact that may not have a code is told the reason and not
  // a waiting time.
  const refused = objection(action, contact, call);
  if (refused) return refused;

  const wait = secondsToResend(contact.value, action);
  if (wait > 0)
    return refuse(
      `Please wait ${wait} seconds before requesting another OTP.`,
      `请在 ${wait} 秒后再索取验证码。`,
    );
  sendCode(contact.value, action);
  const result = {
    otpSentTo: contact.value,
    otpSentPlatform: contact.kind,
    nextResend: resendSeconds,
    otpExpiry: codeLifeSeconds,
  };
  return ok(result, {
    msg: `An OTP has been sent to ${contact.value}.`,
    msgZH: `验证码已发送至 ${contact.value}。`,
  });
};

const verifyOTPChgPwd: OpenProcedure = ({ params }) => {
  const contact = contactOf(params);
  const member = contact && findByContact(contact);
  // An unknown contact and a wrong code get the same answer, and without a member no code is
  // redeemed.
  if (!member || !redeemCode(contact.value, codeActions.resetPassword, params.otp))
    return refusals.wrongCode();
  return ok(
    { pendingRequestCode: allowReset(member) },
    { msg: 'Your OTP is verified.', msgZH: '验证码已确认。' },
  );
};

const verifyOTPForEwallet: Procedure = ({ params }) => {
  const contact = contactOf(params);
  // Without a contact nothing is redeemed, and the answer is that of a wrong code.
  const isRight = contact && redeemCode(contact.value, codeActions.activateWallet, params.otp);
  return isRight ? ok() : refusals.wrongCode();
};

export const oneTimePasswordProcedures = {
  open: { requestOTP, verifyOTPChgPwd },
  procedures: { verifyOTPForEwallet },
};
