/*
 * Carries a member's money from the float to e-Cash at a slot machine, in steps that must follow
 * one another: scan, registration, PIN, redemption, then status requests until the queue is done.
 * The three maps hold what one step leaves for the next: the scanned machine, the proof of the PIN
 * and the transfer itself. Redemption only reserves the amount, by way of the `queued` state that
 * `freeFloat` looks at. The balances change later, when a timer calls `finish`.
 */
import { randomUUID } from 'node:crypto';
import { type Answer, ok, type Procedure, refuse } from '../adapter';
import { decipher } from '../credentials';
import type { Member } from '../members/members';
import { type Movement, movementsOf, moveToEcash, newId, readAmount } from './accounts';
import { type Course, findSlotCode } from './slotCodes';

/** The most that one transfer may move. */
const LARGEST_TRANSFER = 1000;
/** The app gives the member two minutes; the system is a little more patient. */
const TRANSACTION_TIME = 180_000;

/**
 * Milliseconds in the queue. The zeros for `full` and `ended` are never waited for: redemption
 * refuses the first before it sets a timer, and an ended code is refused at the scan. `Record`
 * still wants a value for every course.
 */
const QUEUE_TIMES: Record<Course, number> = { quick: 2500, slow: 120_000, declined: 1500, full: 0, ended: 0 };
const ASK_AGAIN_AFTER = 1000;

/**
 * Goes from `registered` to `queued`, then to `moved` or `declined`, and never back. `limit` is
 * worked out at registration and stays as it was. The movement's amount is 0 until the transfer is
 * queued, and negative from then on.
 */
type Transfer = {
  member: Member;
  token: string;
  course: Course;
  limit: number;
  begunAt: number;
  movement: Movement;
  state: 'registered' | 'queued' | 'moved' | 'declined';
};

const transfers = new Map<string, Transfer>();
/** The machine whose code a member scanned last. */
const scanned = new Map<Member, { location: string; course: Course }>();
/** Until when a member's PIN counts; one transfer uses it up. */
const pinProofs = new Map<Member, number>();

/** What the member can still move: money in the queue is spoken for. */
export const freeFloat = (member: Member) =>
  [...transfers.values()]
    .filter((transfer) => transfer.member === member && transfer.state === 'queued')
    .reduce((rest, { movement }) => rest + movement.amount, member.cashless.float);

export const ecashQrVerification: Procedure = ({ member, params }) => {
  const code = findSlotCode(params.qrString);
  if (!code) return refuse('This is not the QR code of a slot machine.', '这不是角子机的二维码。');
  // A code for the course `ended` is issued with an end one millisecond in the past, so it lands
  // here even when scanned at once.
  if (code.endsAt < Date.now())
    return refuse(
      '<b>This QR code has expired.</b> Please scan the new one on the machine.',
      '<b>此二维码已过期。</b>请扫描机器上的新二维码。',
    );
  // Replaces the member's earlier scan. Registration reads this entry and doesn't look at the
  // code's end again.
  scanned.set(member, code);
  const vipStatus = member.gamingCredits.vip > 0 ? 'VIP' : 'NONVIP';
  return ok(undefined, { slotLocationNumber: code.location, vipStatus, isSlotQr: true });
};

export const redemptionEnquiryAndRegistration: Procedure = ({ member, params }) => {
  const machine = scanned.get(member);
  if (!machine || machine.location !== params.locationCode)
    return refuse('Please scan the machine’s QR code first.', '请先扫描机器上的二维码。');
  // With a float of 1200 and 500 in the queue, the limit is 700; with a float of 5000 and an empty
  // queue it is 1000.
  const limit = Math.min(LARGEST_TRANSFER, freeFloat(member));
  if (limit <= 0) return refuse('You have no amount ready for Top-Up.', '您没有可充值的金额。');
  // Not yet among the member's movements: redemption adds it, so a transfer given up before that
  // leaves no entry there.
  const movement: Movement = {
    id: newId('ST'),
    at: new Date(),
    type: 'Slot Transfer',
    status: 'In Queue',
    amount: 0,
    place: { area: 'Sky Casino', machine: machine.location },
  };
  const token = randomUUID();
  const { course } = machine;
  transfers.set(movement.id, {
    member,
    token,
    course,
    limit,
    begunAt: Date.now(),
    movement,
    state: 'registered',
  });
  return ok(undefined, { transferlimit: limit, transactiontoken: token, trxid: movement.id });
};

export const verifyEcashPin: Procedure = ({ member, params }) => {
  const pin = decipher(params.ecashPin);
  // The first test matters for a member without a PIN: a missing PIN must not count as equal to a
  // missing entry.
  if (!member.cashless.pin || pin !== member.cashless.pin)
    return refuse('Incorrect e-Cash PIN. Please try again.', 'e-Cash PIN码不正确，请重试。');
  pinProofs.set(member, Date.now() + TRANSACTION_TIME);
  return ok();
};

/**
 * An unknown id, a wrong token and another member's transfer all give undefined, so the caller's
 * answer doesn't tell them apart.
 */
const findTransfer = (id: string | undefined, token: string | undefined, member: Member) => {
  const transfer = transfers.get(id ?? '');
  return transfer?.member === member && transfer.token === token ? transfer : undefined;
};
const unknownTransfer = (): Answer => refuse('This transfer is not known.', '找不到此转账。');

/**
 * Runs once for each queued transfer. Leaving `queued` ends the reservation, and the money moves
 * in the same synchronous run, so no request sees it counted twice or as free again. A movement of
 * -250 calls `moveToEcash` with 250. When declined, the balances stay as they are and the amount
 * is free once more.
 */
function finish(transfer: Transfer) {
  const { member, movement, course } = transfer;
  transfer.state = course === 'declined' ? 'declined' : 'moved';
  movement.at = new Date();
  movement.status = transfer.state === 'moved' ? 'Successful' : 'Unsuccessful';
  if (transfer.state === 'moved') moveToEcash(member, -movement.amount);
}

/** Puts a transfer into the queue. Asking again changes nothing, so that no money is moved twice. */
export const redeemAndTransferCredit: Procedure = ({ member, params }) => {
  const transfer = findTransfer(params.transactionId, params.transactionToken, member);
  if (!transfer) return unknownTransfer();
  // Has to come before the PIN check: the first request used up the proof, and a repeated one
  // would otherwise be refused.
  if (transfer.state !== 'registered') return ok();
  if ((pinProofs.get(member) ?? 0) < Date.now())
    return refuse('Please enter your e-Cash PIN again.', '请重新输入您的e-Cash PIN码。');
  // Used up before the remaining checks, so after a refusal for the amount or a full queue the
  // member enters the PIN again. The transfer itself stays `registered` and can be retried within
  // its time.
  pinProofs.delete(member);
  if (transfer.begunAt + TRANSACTION_TIME < Date.now())
    return refuse('This transfer has timed out. Please begin a new one.', '此转账已超时，请重新开始。');
  const amount = readAmount(params.transferAmount);
  // The float is looked at again, as another transfer may have joined the queue since
  // registration. With a limit of 700 and 400 queued meanwhile, at most 300 can go.
  if (!(amount <= Math.min(transfer.limit, freeFloat(member))))
    return refuse('The amount is above your limit for this transfer.', '金额超出您此次转账的上限。');
  if (transfer.course === 'full')
    return refuse(
      'The queue for transfers is <b>full</b>. Nothing was transferred; please try again in a moment.',
      '转账队伍<b>已满</b>，并未转出任何款项，请稍后再试。',
    );
  Object.assign(transfer.movement, { amount: -amount, at: new Date() });
  // From here on `freeFloat` takes the amount off. It adds the movement's amount, which is why
  // that has to be negative.
  transfer.state = 'queued';
  movementsOf(member).push(transfer.movement);
  // `unref` lets the process end without waiting for the timer, which for `slow` would be two
  // minutes.
  setTimeout(() => finish(transfer), QUEUE_TIMES[transfer.course]).unref();
  return ok();
};

export const getTransferRequestStatus: Procedure = ({ member, params }) => {
  const transfer = findTransfer(params.transactionId, params.transactionToken, member);
  if (!transfer) return unknownTransfer();
  const { state, movement } = transfer;
  // Still `registered` means that redemption was refused or never asked for.
  if (state === 'registered')
    return refuse(
      'Your transfer was not carried out, and no money has moved. Please try again.',
      '您的转账未执行，款项没有变动。请重试。',
    );
  if (state === 'queued')
    return ok(undefined, { requestInQueue: true, requeryInterval: ASK_AGAIN_AFTER, status: 0 });
  // Status 0 stands for a declined transfer here and for a waiting one above; `requestInQueue`
  // tells them apart. The balance is read after `finish` has run, so it includes the amount moved.
  return ok(undefined, {
    requestInQueue: false,
    status: state === 'moved' ? 1 : 0,
    paymentCompletedTime: movement.at.toISOString(),
    ecashbal: member.eCash,
    errormessages: state === 'moved' ? '' : 'The machine did not take the credit.',
  });
};

export function forgetTransfers() {
  transfers.clear();
  scanned.clear();
  pinProofs.clear();
}
