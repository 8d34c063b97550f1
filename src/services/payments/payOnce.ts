import { watchIsolation } from '../../platform/device/network';
import { store } from '../../store/store';
import { mayHaveArrived } from '../../utils/requests/inVain';
import { askUntilAnswered } from '../../utils/waiting/askUntilAnswered';
import { forThisSignIn, guardThisSignIn } from '../../utils/waiting/currentSignIn';
import { inTime } from '../../utils/waiting/inTime';
import { pause } from '../../utils/waiting/pause';
import { renewShownAmounts } from '../renewal';
import { KINDS } from './kinds';
import {
  keyOf,
  noteOpenPayment,
  type OpenPayment,
  type Payment,
  type Reply,
  readOpenPayments,
} from './openPayments';
import { askWhetherToRepeat, tellMade, tellUnconfirmed } from './paymentAlerts';

/*
 * In doubt the guest decides. The app tells what it was told, or what one look shows for certain; else it says that no
 * confirmation came and where to see for oneself, and asks before the same is paid again. It repeats no payment itself.
 */

/** How long a look may keep a guest waiting. */
const PATIENCE = 8_000;

const look = <Found>(find: () => Promise<Found>) =>
  inTime(askUntilAnswered(find, forThisSignIn()), PATIENCE, 'Nobody knows yet').catch(() => undefined);

/** Looks for a payment of which the guest hasn't heard, and tells them if it was made. */
async function tellIfMade(payment: OpenPayment, text: Parameters<typeof tellMade>[0]) {
  const isStillIn = forThisSignIn();
  const proof = await look(async () => KINDS[payment.kind].find?.(payment));
  if (!proof || !isStillIn()) return false;
  const forget = await noteOpenPayment(payment);
  await forget();
  tellMade(text, payment, proof);
  return true;
}

/** Says that no confirmation came. The note stays, so that the guest is asked before they pay the same again. */
export async function leaveOpen(payment: Payment) {
  await noteOpenPayment({ ...payment, isTold: true });
  tellUnconfirmed(payment);
}

/** Call it when a member is there: tells what became of payments during which the app or the session ended. */
export async function tellOpenPayments() {
  const isStillIn = forThisSignIn();
  for (const payment of await readOpenPayments()) {
    if ((await tellIfMade(payment, 'payments.made')) || payment.isTold) continue;
    if (!isStillIn()) return;
    await leaveOpen(payment);
  }
}

/** Whether to go on with a payment: not without a question while the same one has had no confirmation. */
export async function mayPay(payment: Payment) {
  const isStillIn = forThisSignIn();
  const earlier = (await readOpenPayments()).find((other) => keyOf(other) === keyOf(payment));
  if (!earlier) return true;
  if ((await tellIfMade(earlier, 'payments.made_earlier')) || !isStillIn()) return false;
  return askWhetherToRepeat(earlier);
}

type Order<Done, Refusal> = {
  payment: Payment;
  /** Whoever can't read an answer throws: then nobody knows, unless the failure is marked by `callInVain`. */
  send: () => Promise<Reply<Done, Refusal>>;
  /** One look for what a payment without an answer has led to. */
  lookUp?: (payment: OpenPayment) => Promise<Done | undefined>;
};

/** Lists show a payment a moment after it was made. */
const LISTED_AFTER = 2_000;

const underWay = new Set<string>();

/**
 * Pays, and gives the answer; nothing when nothing is left to do. Then the guest has decided against it, knows that no
 * confirmation came, or has signed out and hears of it at the next sign-in.
 */
export async function payOnce<Done, Refusal>(
  order: Order<Done, Refusal>,
): Promise<Reply<Done, Refusal | Error> | undefined> {
  const key = `${store.getState().user.memberid} ${keyOf(order.payment)}`;
  if (underWay.has(key)) return void tellUnconfirmed(order.payment);
  underWay.add(key);
  try {
    return await pay(order);
  } finally {
    underWay.delete(key);
    renewShownAmounts();
  }
}

async function pay<Done, Refusal>({ payment, send, lookUp }: Order<Done, Refusal>) {
  const isStillIn = forThisSignIn();
  const refuseNextMember = guardThisSignIn();
  if (!(await mayPay(payment)) || !isStillIn()) return undefined;
  const begun = { ...payment, begunAt: Date.now() };
  const forget = await noteOpenPayment(begun);
  let reply = await answerOf(async () => {
    refuseNextMember();
    return send();
  });
  if (!reply && lookUp && isStillIn()) {
    await pause(LISTED_AFTER);
    const done = await look(() => lookUp(begun));
    reply = done && { done };
  }
  if (reply && (isStillIn() || 'refusal' in reply)) await forget();
  if (!isStillIn()) return undefined;
  if (!reply) await leaveOpen(begun);
  return reply;
}

/** Nothing when the answer is lost, so that nobody knows. A failure that led to nothing is as good as a refusal. */
async function answerOf<Done, Refusal>(send: Order<Done, Refusal>['send']) {
  const endWatch = watchIsolation();
  const answer = await send().then(
    (reply) => ({ reply }),
    // What the check of the session fails with is its answer, and no Error.
    (failure) => ({ failure }),
  );
  const wasIsolated = endWatch();
  if ('reply' in answer) return answer.reply;
  return wasIsolated || !mayHaveArrived(answer.failure) ? { refusal: answer.failure as Error } : undefined;
}
