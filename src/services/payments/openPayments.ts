import { getItem, setItem } from '../../platform/storage/plainStorage';
import { store } from '../../store/store';
import { oneAfterAnother } from '../../utils/waiting/oneAfterAnother';

/*
 * The phone notes whatever costs money or points before it begins, until the guest has heard how it ended: also when
 * the app or the session ends meanwhile, as they would pay again otherwise.
 */

export type PaymentKind = 'purchase' | 'transfer' | 'topUp' | 'floatTopUp' | 'slotTransfer' | 'redemption';

/** By what the guest would repeat. */
export type Payment = {
  kind: PaymentKind;
  /** The sum as the guest reads it. An offer has none. */
  amount?: string;
  /** The id of the recipient, machine or offer; for a cart what is in it. */
  to?: string;
  /** Its name, as the guest knows it. */
  name?: string;
  /** The number by which the other side knows the payment, once there is one. */
  reference?: string;
};

/** What the other side said to a payment. */
export type Reply<Done, Refusal> = { done: Done } | { refusal: Refusal };

export type OpenPayment = Payment & {
  begunAt: number;
  /** The guest knows that no confirmation came. */
  isTold?: boolean;
};

/** By then everybody has looked for themselves. */
const FORGOTTEN_AFTER = 6 * 60 * 60_000;

const keyOfMember = () => `openPayments${store.getState().user.memberid ?? ''}` as const;
const inTurn = oneAfterAnother();

/** Payments with the same key are one payment, made twice. */
export const keyOf = ({ kind, amount, to }: Payment) => JSON.stringify([kind, amount, to]);

async function read(key: ReturnType<typeof keyOfMember>): Promise<OpenPayment[]> {
  const kept: OpenPayment[] = JSON.parse((await getItem(key).catch(() => null)) ?? '[]');
  return kept.filter(({ begunAt }) => Date.now() - begunAt < FORGOTTEN_AFTER);
}

/** Those of the present member. */
export const readOpenPayments = () => inTurn(() => read(keyOfMember()));

/**
 * Notes a payment, or what is known of it since. Call what it gives once the guest hears how it ended, also after they
 * have signed out.
 */
export async function noteOpenPayment(payment: Payment & Partial<OpenPayment>) {
  const key = keyOfMember();
  const write = (...notes: OpenPayment[]) =>
    inTurn(async () => {
      const others = (await read(key)).filter((other) => keyOf(other) !== keyOf(payment));
      await setItem(key, JSON.stringify([...others, ...notes])).catch(() => undefined);
    });
  await write({ begunAt: Date.now(), ...payment });
  return () => write();
}
