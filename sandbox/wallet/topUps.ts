import { randomInt, randomUUID } from 'node:crypto';
import type { Adapter, Call } from '../adapter';
import type { Member } from '../members/members';
import { draft, fail, type Movement, move, type WalletTransaction } from './ledger';
import { walletError, walletItem } from './replies';
import { forWallet } from './session';

/** A top-up that waits for the member's bank, or has ended. */
export type TopUpOrder = {
  member: Member;
  amount: number;
  language: Call['language'];
  transaction?: WalletTransaction;
};

/** By the ids that the payment pages' addresses hold. */
const orders = new Map<string, TopUpOrder>();
export const findOrder = (id: unknown) => orders.get(String(id));

/** What can be paid online, in minor units. */
const LOWEST = 2000;
const HIGHEST = 150_000;

/** Ends an order as the bank says. One that has ended stays as it is, however often its page is sent. */
export function settleOrder(order: TopUpOrder, isPaid: boolean) {
  const { member, amount } = order;
  const movement: Movement = { type: 'INAPP_TOPUP', purse: 'SLCC', amount, storeName: 'Online banking' };
  order.transaction ??= isPaid
    ? move(member, movement)
    : fail(member, draft(movement), ['Your bank has declined the payment.', '您的银行拒绝了此付款。']);
  return order.transaction;
}

/** What each top-up code is worth. A code leaves the list when it is used. */
const codes = new Map<string, number>();

/** Prints a top-up code on paper: the wallet itself never tells one. */
export function sellCode(amount: number) {
  const code = String(randomInt(10 ** 7, 10 ** 8)) + String(randomInt(10 ** 7, 10 ** 8));
  codes.set(code, amount);
  return code;
}

export const walletTopUps: Adapter = {
  name: 'eWalletAdapterDEV',
  procedures: {
    Topup: forWallet(({ member, params, origin, language }) => {
      const amount = /^\d{1,9}$/.test(params.amount ?? '') ? Number(params.amount) : 0;
      if (amount < LOWEST || amount > HIGHEST)
        return walletError('This amount can’t be topped up.', '无法充值此金额。');
      const id = randomUUID();
      orders.set(id, { member, amount, language });
      return walletItem({ paymentRedirectUrl: `${origin}/bank/pay?order=${id}` });
    }),
    PinCodeTopup: forWallet(({ member, params: { code = '' } }) => {
      const amount = codes.get(code);
      if (!amount)
        return walletError('This top-up code is not valid or was used.', '此充值码无效或已被使用。');
      codes.delete(code);
      return walletItem(move(member, { type: 'TOPUP', purse: 'SLCC', amount, storeName: 'Top-up code' }));
    }),
  },
  reset: () => {
    orders.clear();
    codes.clear();
  },
};
