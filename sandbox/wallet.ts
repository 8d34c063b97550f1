/*
 * Plays the e-wallet's server: its session, the member's profile and the payment PIN. `Auth` turns
 * the signed-in member into an access token, and the other procedures find the member by that
 * token alone, so they refuse until `Auth` has run. To set a PIN, a client first requests a
 * one-time code and then sends it along with the new PIN.
 */
import { createHash, randomUUID } from 'node:crypto';
import type { Adapter, Answer, Params, Procedure } from './adapter';
import { type Member, members } from './members';
import { redeemCode, sendCode } from './oneTimeCodes';

/**
 * Wallet sessions by access token. Each `Auth` adds one, and earlier tokens of the same member
 * stay valid until a reset drops them.
 */
const tokens = new Map<string, Member>();

/** An answer of the wallet: it reports refusals in a record of its own. */
const walletError = (message: string, messageZH: string): Answer => ({
  isSuccessful: true,
  error: {
    message,
    messages: { EN: message, CN: messageZH },
    descriptions: { EN: message, CN: messageZH },
  },
});
const walletItem = (item: unknown, more: object = {}): Answer => ({
  isSuccessful: true,
  item,
  ...more,
});

/** The member whose wallet session has the access token that came with a call. */
const walletMember = ({ token }: Params) => tokens.get(token ?? '');

const noWalletSession = () =>
  walletError('Your e-wallet session has expired. Please try again.', '您的电子钱包连线已过期，请重试。');

/** The number by which payment codes and transfers name a member. */
const userKeyOf = (member: Member) => `88${member.oneId.slice(-16)}`;

/** Base32 key of the one-time number in the member's payment code. */
function secretKeyOf(member: Member) {
  const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
  const bytes = [...createHash('sha256').update(`wallet ${member.oneId}`).digest()];
  // The digest's 32 bytes give 32 characters; a byte of 77 leaves 13, an "N". The key depends on
  // `oneId` alone, so every profile of a member carries the same one.
  return bytes.map((byte) => alphabet[byte % 32]).join('');
}

/** Every balance in minor units; a point counts as one ringgit. */
const walletBalances = (member: Member) => ({
  SLCC: member.wallet.cash,
  VP: Math.round(member.points * 100),
  SLRC: member.wallet.treats,
});

/**
 * "+6012345678" and "6012345678" both become "12345678"; a number without the country code stays
 * as it is.
 */
const nationalNumber = (mobile: string) => mobile.replace(/^\+?60/, '');

const profileOf = (member: Member) => ({
  userKey: userKeyOf(member),
  secretKey: secretKeyOf(member),
  user: { email: member.email, phoneNumber: nationalNumber(member.mobile) },
  balance: Object.entries(walletBalances(member)).map(([pointType, amount]) => ({ pointType, amount })),
});

const Auth: Procedure = ({ member }) => {
  if (!member.card)
    return walletError('Please link a card to use the e-wallet.', '请先关联会员卡以使用电子钱包。');
  const accessToken = randomUUID();
  tokens.set(accessToken, member);
  return walletItem({ accessToken, ...profileOf(member) });
};

/**
 * The mobile number is compared without its "+", so a destination has to come without one.
 */
const isOwnContact = (member: Member, destination: string) =>
  [member.email.toLowerCase(), member.mobile.replace('+', '')].includes(destination.toLowerCase());

const pinActions = ['SET_PIN', 'FORGET_PIN'];

/** The wallet's session, and the payment PIN with its one-time codes. */
export const walletAdapter: Adapter = {
  name: 'eWalletAdapterDEV',
  procedures: {
    Auth,
    Profile: ({ params }) => {
      const member = walletMember(params);
      return member ? walletItem(profileOf(member)) : noWalletSession();
    },
    ProfileRegisterPaymentPin: ({ params }) => {
      const member = walletMember(params);
      if (!member) return noWalletSession();
      const { pin = '', verificationCode } = params;
      // Checked before the code, so that a malformed PIN never reaches `redeemCode`.
      if (!/^\d{6,8}$/.test(pin))
        return walletError('The PIN must have 6 to 8 digits.', '密码必须为六至八位数字。');
      // The call doesn't say where the code was sent or for which action, so up to four pairs are
      // tried, stopping at the first that fits.
      const isProved = [member.email, member.mobile].some((contact) =>
        pinActions.some((action) => redeemCode(contact, action, verificationCode)),
      );
      if (!isProved) return walletError('The OTP is invalid or has expired.', '验证码无效或已过期。');
      member.wallet.pin = pin;
      return walletItem({});
    },
  },
  open: {
    RequestOTP: ({ params }) => {
      const member = walletMember(params);
      if (!member) return noWalletSession();
      const { destination = '', channel, type = '' } = params;
      if (!isOwnContact(member, destination) || !pinActions.includes(type))
        return walletError('The OTP could not be sent to this contact.', '无法发送验证码至此联系方式。');
      sendCode(destination, type);
      return walletItem(
        { destination, channel },
        { msg: `An OTP has been sent to ${destination}.`, msgZH: `验证码已发送至 ${destination}。` },
      );
    },
  },
  reset: () => {
    // Compares objects, not their contents: a session ends once its member's own object is no
    // longer in the list.
    for (const [token, member] of tokens) if (!members.includes(member)) tokens.delete(token);
  },
};
