/*
 * Lets members find each other and send money from purse to purse. The lookups, by phone number,
 * by code or by the last transfer, hand out ids made by recipientIdOf, and TransferFund finds the
 * recipient by the same id. A transfer books one movement for each side and then notes the
 * recipient, which is what the lookup of the last one reads. That note lives in memory only, keyed
 * by the member object itself.
 */
import { memberRecord } from '../accounts/memberRecord';
import type { Adapter, Call } from '../adapter';
import { type Member, memberIdOf, members } from '../members/members';
import { canMove, isPurse, move } from './ledger';
import { PIN_FROM } from './payments';
import { walletError, walletItem, walletItems, wrongPin } from './replies';
import { forWallet, nationalNumber, userKeyOf } from './session';

const hasWallet = (member: Member) => member.wallet.status === 2 && !!member.card;

/** The id by which a transfer names who gets it. */
const recipientIdOf = (member: Member) => `U${member.oneId}`;
const nameOf = (member: Member) => `${member.firstName} ${member.lastName}`;

/** What members may see of each other. */
function asUser(member: Member, language: Call['language']) {
  const { REPORT } = memberRecord(member, member.card!);
  return {
    id: recipientIdOf(member),
    name: nameOf(member),
    countryCode: '60',
    phoneNumber: nationalNumber(member.mobile),
    picture: '',
    krxid: memberIdOf(member),
    status: language === 'zh' ? REPORT.CustomerCardTypeDescCH : REPORT.CustomerCardTypeDescEN,
  };
}

/** Address books write numbers with or without the country code, and with blanks and dashes. */
const bareNumber = (text: string) => nationalNumber(text.replace(/[^\d+]/g, '')).replace(/^0/, '');

/** Whom each member sent money last. */
const lastRecipients = new WeakMap<Member, Member>();

export const walletTransfers: Adapter = {
  name: 'eWalletAdapterDEV',
  procedures: {
    TransferGetFriend: forWallet(({ member, params: { phoneNumbers = '' }, language }) => {
      const numbers = phoneNumbers.split(',').map(bareNumber);
      // Goes through the members and not through the numbers, so a number sent twice gives one
      // friend and an unknown number gives none.
      const friends = members.filter(
        (one) => one !== member && hasWallet(one) && numbers.includes(nationalNumber(one.mobile)),
      );
      return walletItems(friends.map((friend) => asUser(friend, language)));
    }),
    GetRecentTransferUser: forWallet(({ member, language }) => {
      const last = lastRecipients.get(member);
      return walletItem(last && members.includes(last) ? asUser(last, language) : undefined);
    }),
    GetFriendsByID: forWallet(({ member, params: { id }, language }) => {
      // A code holds the key from userKeyOf, which is not the id that TransferFund takes. The
      // answer's user carries that one.
      const friend = members.find((one) => userKeyOf(one) === id && hasWallet(one));
      if (!friend) return walletError('This code belongs to no e-wallet.', '此二维码不属于任何电子钱包。');
      return friend === member ? toOneself() : walletItem({ user: asUser(friend, language) });
    }),
    TransferFund: forWallet(({ member, params }) => {
      const { recipientID, walletType: purse, pin } = params;
      const recipient = members.find((one) => recipientIdOf(one) === recipientID && hasWallet(one));
      if (!recipient || !isPurse(purse))
        return walletError('The recipient has no e-wallet.', '收款人没有电子钱包。');
      if (recipient === member) return toOneself();
      // Only one to nine digits count. "-5", "50.5" or an absent amount becomes 0 and is refused
      // below, so the minus sign is added here alone.
      const amount = /^\d{1,9}$/.test(params.amount ?? '') ? Number(params.amount) : 0;
      if (!amount) return walletError('The amount is not valid.', '金额无效。');
      if (!canMove(member, { purse, amount: -amount }))
        return walletError('Your balance is not enough for this transfer.', '您的余额不足以转账。');
      if (amount >= PIN_FROM && !pin)
        return walletError('Please enter your payment PIN. (E0049)', '请输入您的支付密码。(E0049)');
      // A PIN that was sent must be right even for an amount that needs none.
      if (pin && pin !== member.wallet.pin) return wrongPin();

      // All checks stand above this line, because nothing takes a movement back. For 2500 the
      // sender gets -2500 and the recipient 2500 in the same purse, and the sender's movement is
      // the answer.
      const transaction = move(member, {
        type: 'TRANSFER',
        purse,
        amount: -amount,
        recipientName: nameOf(recipient),
      });
      move(recipient, { type: 'TRANSFER', purse, amount, recipientName: nameOf(member) });
      lastRecipients.set(member, recipient);
      return walletItem({ transaction });
    }),
  },
};

/**
 * Stands below its callers, which is fine because they run only once the module has loaded.
 */
const toOneself = () => walletError('You can’t transfer to yourself.', '您不能转账给自己。');
