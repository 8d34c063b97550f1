import { randomUUID } from 'node:crypto';
import { type Answer, ok, type Procedure, refuse } from '../adapter';
import { findPayment } from '../engine/cart/gateway';
import { type Member, members } from '../members/members';
import { LEAST_TOP_UP, largestTopUp, type Movement, movementsOf, newId, payIn, readAmount } from './accounts';

/** Money on its way from the member's bank into the float. */
type TopUp = { member: Member; token: string; amount: number; movement: Movement; isPaid: boolean };

const topUps = new Map<string, TopUp>();

function record({ member, movement }: TopUp) {
  const movements = movementsOf(member);
  if (!movements.includes(movement)) movements.push(movement);
}

/** Credits what the gateway holds: its word counts, not the app's, and it counts once. */
function settle(topUp: TopUp) {
  const { member, amount, movement } = topUp;
  const asked = { referenceNo: movement.id, amount: amount.toFixed(2), currency: 'MYR' };
  if (topUp.isPaid || !findPayment(asked, 'paid')) return;
  topUp.isPaid = true;
  Object.assign(movement, { at: new Date(), status: payIn(member, amount) });
  record(topUp);
}

/** Credits what was paid although the app never came back to tell. */
export function settleTopUps(member: Member) {
  for (const topUp of topUps.values()) if (topUp.member === member) settle(topUp);
}

export const fundTransactionRegistration: Procedure = ({ member, params }) => {
  settleTopUps(member);
  const amount = readAmount(params.topUpAmount);
  const largest = largestTopUp(member);
  if (!(amount >= LEAST_TOP_UP))
    return refuse(`Please transfer at least MYR ${LEAST_TOP_UP}.`, `每次最少须转入 MYR ${LEAST_TOP_UP}。`);
  if (amount > largest)
    return refuse(`You can transfer up to MYR ${largest} at present.`, `您目前最多可转入 MYR ${largest}。`);
  const movement = { id: newId('FT'), at: new Date(), type: 'Float Top-Up', status: 'Unsuccessful', amount };
  const token = randomUUID();
  topUps.set(movement.id, { member, token, amount, movement, isPaid: false });
  return ok(undefined, { transactiontoken: token, trxid: movement.id });
};

const unknownTopUp = (): Answer => refuse('This top-up is not known.', '找不到此充值交易。');

const findTopUp = (id: string | undefined, member: Member) => {
  const topUp = topUps.get(id ?? '');
  return topUp?.member === member ? topUp : undefined;
};

/** Hears from the app how a payment ended, and answers what has become of the money. */
export const transactionPaymentService: Procedure = ({ member, params }) => {
  const topUp = findTopUp(params.transactionId, member);
  if (!topUp || topUp.token !== params.transactionToken) return unknownTopUp();
  settle(topUp);
  const { movement, isPaid } = topUp;
  record(topUp);
  return ok(undefined, {
    status: isPaid ? (movement.status === 'Pending' ? 2 : 1) : 0,
    paymentCompletedTime: movement.at.toISOString(),
  });
};

/** Takes note of the gateway's result. The money itself is a matter between casino and gateway. */
export const updatePaymentStatus: Procedure = ({ member, params }) =>
  findTopUp(params.referenceNo, member) ? ok() : unknownTopUp();

export function forgetTopUps() {
  for (const [id, { member }] of topUps) if (!members.includes(member)) topUps.delete(id);
}
