/*
 * Opens wallet sessions, guards the procedures that need one, and sets the payment PIN. `Auth`
 * puts a fresh token into `tokens`, and `forWallet` turns the token of a later call back into its
 * member before the wrapped procedure runs. The keys told with the session are derived from the
 * member, so payment codes can be checked without storing anything. A PIN is set in two calls:
 * `RequestOTP` sends a one-time code, and `ProfileRegisterPaymentPin` redeems it.
 */
import { createHash, randomUUID } from 'node:crypto';
import { PAYMENT_PIN } from '../../src/constants/paymentPin';
import type { Adapter, OpenProcedure, Procedure } from '../adapter';
import { type Member, members } from '../members/members';
import { redeemCode, sendCode } from '../oneTimeCodes';
import { balancesOf, purseIds } from './ledger';
import { noWalletSession, walletError, walletItem } from './replies';

/**
 * Each `Auth` adds a token and leaves the earlier ones valid, so a member may hold several.
 */
const tokens = new Map<string, Member>();

/** A procedure that works on the member whose wallet session has the call's token; nobody may use another's. */
export const forWallet =
  (answer: Procedure): OpenProcedure =>
  (call) => {
    const holder = tokens.get(call.params.token ?? '');
    // An open procedure may come without a signed-in member, and then the token alone decides.
    // When there is one, it must be the token's holder.
    if (!holder || (call.member && call.member !== holder)) return noWalletSession();
    return answer({ ...call, member: holder });
  };

/** The number by which payment codes and transfers name a member. */
export const userKeyOf = (member: Member) => `88${member.oneId.slice(-16)}`;

/**
 * The position of a letter is its value, and `fromBase32` reads the keys back by it, so the order
 * must not change.
 */
export const BASE32 = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';

/** Base32 key of the one-time number in the member's payment code. */
export function secretKeyOf(member: Member) {
  const bytes = [...createHash('sha256').update(`wallet ${member.oneId}`).digest()];
  // One letter for each of the 32 hash bytes: a byte of 200 gives 200 % 32 = 8, the letter I. Read
  // back at five bits a letter, the key has 160 bits or 20 bytes.
  return bytes.map((byte) => BASE32[byte % 32]).join('');
}

/**
 * "+60125550101" and "60125550101" both become "125550101"; a number without the country code
 * stays as it is.
 */
export const nationalNumber = (mobile: string) => mobile.replace(/^\+?60/, '');

const profileOf = (member: Member) => ({
  userKey: userKeyOf(member),
  secretKey: secretKeyOf(member),
  user: { email: member.email, phoneNumber: nationalNumber(member.mobile) },
  balance: purseIds.map((pointType) => ({ pointType, amount: balancesOf(member)[pointType] })),
});

const Auth: Procedure = ({ member }) => {
  if (!member.card)
    return walletError('Please link a card to use the e-wallet.', '请先关联会员卡以使用电子钱包。');
  const accessToken = randomUUID();
  tokens.set(accessToken, member);
  return walletItem({ accessToken, ...profileOf(member) });
};

const isOwnContact = (member: Member, destination: string) =>
  [member.email.toLowerCase(), member.mobile.replace('+', '')].includes(destination.toLowerCase());

const pinActions = ['SET_PIN', 'FORGET_PIN'];

/** The wallet's session, and the payment PIN with its one-time codes. */
export const walletSession: Adapter = {
  name: 'eWalletAdapterDEV',
  procedures: {
    Auth,
    Profile: forWallet(({ member }) => walletItem(profileOf(member))),
    ProfileRegisterPaymentPin: forWallet(({ member, params }) => {
      const { pin = '', verificationCode } = params;
      const { least, most } = PAYMENT_PIN;
      // The form of the PIN is checked before any code is redeemed.
      if (!/^\d+$/.test(pin) || pin.length < least || pin.length > most)
        return walletError(
          `The PIN must have ${least} to ${most} digits.`,
          `密码必须为${least}至${most}位数字。`,
        );
      // The call doesn't say where the code was sent or for which purpose, so both contacts are
      // tried with both actions; `some` stops at the first that fits.
      const isProved = [member.email, member.mobile].some((contact) =>
        pinActions.some((action) => redeemCode(contact, action, verificationCode)),
      );
      if (!isProved) return walletError('The OTP is invalid or has expired.', '验证码无效或已过期。');
      member.wallet.pin = pin;
      return walletItem({});
    }),
  },
  open: {
    RequestOTP: forWallet(({ member, params }) => {
      const { destination = '', channel, type = '' } = params;
      if (!isOwnContact(member, destination) || !pinActions.includes(type))
        return walletError('The OTP could not be sent to this contact.', '无法发送验证码至此联系方式。');
      sendCode(destination, type);
      return walletItem(
        { destination, channel },
        { msg: `An OTP has been sent to ${destination}.`, msgZH: `验证码已发送至 ${destination}。` },
      );
    }),
  },
  // Members are compared as objects: a token goes when its member is no longer in the list, and
  // sessions of members who are still there live on.
  reset: () => {
    for (const [token, member] of tokens) if (!members.includes(member)) tokens.delete(token);
  },
};
