import type { Adapter } from '../adapter';
import type { Member } from '../members/members';
import { canMove, draft, fail, type Movement, move, type WalletTransaction } from './ledger';
import { ownerOfCode } from './paymentCode';
import { noSuchPayment, type Wording, walletItem, wrongPin } from './replies';
import { forWallet } from './session';

/** From this sum on, in minor units, the member's payment PIN is asked for. */
export const PIN_FROM = 25_000;

type Charge = { owner: Member; movement: Movement; transaction: WalletTransaction };

/** What became of each payment code that was used. A code is good for one charge. */
const charges = new Map<string, Charge>();

/** Codes that phones show, or have just shown: they keep asking about them. */
const shown = new Map<string, { owner: Member; at: number }>();
const SHOWN_MS = 15_000;

export const shownCodes = () =>
  [...shown]
    .filter(([code, { at }]) => !charges.has(code) && Date.now() - at < SHOWN_MS)
    .map(([code, { owner }]) => ({ code, owner }));

function settle({ owner, movement, transaction }: Charge) {
  if (canMove(owner, movement)) return move(owner, movement, transaction);
  return fail(owner, transaction, ['Your balance is not enough for this payment.', '您的余额不足以支付。']);
}

/** Uses a payment code for one movement, and gives what became of it; or says why the code can't be used. */
export function chargeCode(code: string, movement: Movement): WalletTransaction | Wording {
  if (charges.has(code)) return ['This code has been used.', '此付款码已被使用。'];
  const owner = ownerOfCode(code);
  if (!owner) return ['This code is not valid or has expired.', '此付款码无效或已过期。'];

  const charge = { owner, movement, transaction: draft(movement) };
  charges.set(code, charge);
  if (charge.transaction.total < PIN_FROM || !canMove(owner, movement)) return settle(charge);
  charge.transaction.status = 'PENDING_PIN';
  return charge.transaction;
}

const chargeOf = (code: string | undefined, member: Member) => {
  const charge = charges.get(code ?? '');
  return charge?.owner === member ? charge : undefined;
};

export const walletPayments: Adapter = {
  name: 'eWalletAdapterDEV',
  procedures: {
    /** The answer has no item until somebody has used the code. */
    GetTransactionByQR: forWallet(({ member, params: { id = '' } }) => {
      shown.set(id, { owner: member, at: Date.now() });
      return walletItem(chargeOf(id, member)?.transaction);
    }),
  },
  open: {
    /** Completes a payment that waits for its PIN; one that has ended is only told again. */
    InsertTransactionPin: forWallet(({ member, params: { id, pin } }) => {
      const charge = chargeOf(id, member);
      if (!charge) return noSuchPayment();
      if (charge.transaction.status !== 'PENDING_PIN') return walletItem(charge.transaction);
      return pin && pin === member.wallet.pin ? walletItem(settle(charge)) : wrongPin();
    }),
  },
  reset: () => {
    charges.clear();
    shown.clear();
  },
};
