import { watchIsolation } from '../platform/device/network';
import { systemAlert } from '../platform/systemAlert';
import { store } from '../store/store';
import { askUntilAnswered } from '../utils/waiting/askUntilAnswered';
import { forThisSignIn, whenSignInEnds } from '../utils/waiting/currentSignIn';
import { pause } from '../utils/waiting/pause';

/*
 * Whatever a guest changes for good (an order, a transfer, a password) goes through here, so that it is made a single
 * time and told truly, though its answer gets lost, the page is left, or the session ends. Only what the card gateway
 * takes (`useGatewayCharge`) and the payment of a check-in (`useCheckInPayment`) are followed there.
 */

/** What the other side said to a change. Whoever can't read an answer throws: then nobody knows. */
export type Reply<Done, Refusal> = { done: Done } | { refusal: Refusal };

type Change<Done, Refusal, Before> = {
  /** What is changed, with all that tells it from another change of the kind. */
  key: string;
  /**
   * Reads what was there before, by which the look-up tells this change from an earlier one like it. It runs before
   * the first try only. When it fails, the look-up is given nothing.
   */
  recall?: () => Promise<Before>;
  send: () => Promise<Reply<Done, Refusal>>;
  /**
   * Finds out whether a change without an answer was made: what it has led to, or nothing when it surely wasn't made.
   * It throws while nobody can tell.
   */
  lookUp: (before: Before | undefined) => Promise<Done | undefined>;
  /** A refusal may mean that an earlier try has worked, before a restart of the app perhaps: the look-up decides. */
  checksRefusals?: boolean;
  /** How often "no" is asked again before it counts, where a change is listed a moment after it was made. */
  rechecks?: number;
  /** Whether a call that failed may have got through; any may, when this is left out. */
  mayHaveArrived?: (failure: unknown) => boolean;
  /** For what names a secret, or what the next sign-in tells by itself: nothing of it is remembered after that. */
  endsWithSignIn?: boolean;
  /** Changes that must not be made side by side share one: see `oneAfterAnother`. */
  inTurn?: <T>(work: () => Promise<T>) => Promise<T>;
  /** Told when the session ends before the member could be told what came of it: words, with a title or without. */
  notice?: SignedOutNotice;
};

export type SignedOutNotice = { title?: string; text: string };

export type Outcome<Done, Refusal> =
  | { kind: 'done'; done: Done }
  /** It surely wasn't made: the other side's refusal, or the error of a call that never got through. */
  | { kind: 'refused'; failure: Refusal | Error }
  /** Nobody can tell. The next try finds out first. */
  | { kind: 'unclear' }
  /** Nothing is left to do: the member has gone, or has asked for the same again and hears of it there. */
  | { kind: 'dropped' };

type Attempt = {
  underWay?: Promise<Outcome<unknown, unknown>>;
  /** An earlier try has no answer yet. */
  isOpen: boolean;
  before?: unknown;
  /** How often the member has asked; the last one hears the outcome. */
  calls: number;
};

/** Of each member, until it is known what came of them. */
const attempts = new Map<string, Attempt>();

const idOf = (key: string) => `${store.getState().user.memberid ?? ''} ${key}`;

const RECHECK_AFTER = 2_000;

/**
 * Makes a change a single time. It runs on when the page closes, which only decides where to go then: tell the outcome
 * all the same.
 *
 *     const outcome = await settleOnce({ key: `redeem ${code}`, send, lookUp, notice });
 *     if (outcome.kind === 'done') showVoucher(outcome.done);
 */
export async function settleOnce<Done, Refusal, Before = undefined>(
  change: Change<Done, Refusal, Before>,
): Promise<Outcome<Done, Refusal>> {
  const memberId = store.getState().user.memberid;
  const isStillIn = forThisSignIn();
  const id = idOf(change.key);
  const attempt: Attempt = attempts.get(id) ?? { isOpen: false, calls: 0 };
  attempts.set(id, attempt);
  attempt.calls += 1;
  const call = attempt.calls;
  const { inTurn = (work) => work() } = change;
  attempt.underWay ??= inTurn(() => settle(change, attempt, isStillIn)).then((outcome) => {
    attempt.underWay = undefined;
    const forget = () => attempts.delete(id);
    if (outcome.kind !== 'unclear' || isHopeless(change, attempt)) forget();
    else if (change.endsWithSignIn) whenSignInEnds(forget);
    return outcome;
  });
  const outcome = (await attempt.underWay) as Outcome<Done, Refusal>;
  if (call !== attempt.calls) return { kind: 'dropped' };
  if (isStillIn()) return outcome;
  const mayBeMade = outcome.kind === 'done' || outcome.kind === 'unclear';
  if (change.notice && mayBeMade) tellSignedOut(change.notice, memberId);
  return { kind: 'dropped' };
}

/**
 * Without knowing what was there before, no later look-up tells more than this one: the member, who was asked to see
 * for themselves, must be able to try again.
 */
const isHopeless = ({ recall }: { recall?: unknown }, { before }: Attempt) =>
  recall !== undefined && before === undefined;

/**
 * For whoever shows the member what changes have led to, such as the cart. Call it before asking for that, and what it
 * gives once the answer shows: who has seen it and asks for the same again wants another.
 */
export function beginLookAt(keyStart: string) {
  const start = `${store.getState().user.memberid ?? ''} ${keyStart}`;
  const open = [...attempts].filter(([id, { underWay }]) => id.startsWith(start) && !underWay);
  return () => {
    for (const [id, attempt] of open) if (!attempt.underWay) attempts.delete(id);
  };
}

async function settle<Done, Refusal, Before>(
  change: Change<Done, Refusal, Before>,
  attempt: Attempt,
  isWanted: () => boolean,
): Promise<Outcome<Done, Refusal>> {
  if (attempt.isOpen) {
    const earlier = await findOut(change, attempt, isWanted);
    if (earlier === 'unknown') return { kind: 'unclear' };
    if (earlier) return { kind: 'done', ...earlier };
  }
  if (!attempt.isOpen && change.recall) attempt.before = await change.recall().catch(() => undefined);
  if (!isWanted()) return { kind: 'dropped' };

  let failure: Refusal | Error;
  let hasLeft = true;
  const endWatch = watchIsolation();
  try {
    const reply = await change.send().finally(() => {
      hasLeft = !endWatch();
    });
    if ('done' in reply) return { kind: 'done', done: reply.done };
    failure = reply.refusal;
    if (!attempt.isOpen) {
      const made =
        change.checksRefusals && (await change.lookUp(attempt.before as Before).catch(() => undefined));
      return made ? { kind: 'done', done: made } : { kind: 'refused', failure };
    }
    // After a lost answer a refusal may only say that the change was made before.
  } catch (error) {
    failure = error as Refusal | Error;
    hasLeft &&= change.mayHaveArrived?.(error) !== false;
    if (!attempt.isOpen && !hasLeft) return { kind: 'refused', failure };
    attempt.isOpen = true;
  }
  const found = await findOut(change, attempt, isWanted);
  if (found === 'unknown') return { kind: 'unclear' };
  return found ? { kind: 'done', ...found } : { kind: 'refused', failure };
}

async function findOut<Done, Refusal, Before>(
  { lookUp, rechecks = 0 }: Change<Done, Refusal, Before>,
  { before }: Attempt,
  isWanted: () => boolean,
): Promise<{ done: Done } | undefined | 'unknown'> {
  for (let left = rechecks; ; left -= 1) {
    const answer = await askUntilAnswered(
      async () => ({ done: await lookUp(before as Before | undefined) }),
      isWanted,
    );
    if (!answer) return 'unknown';
    if (answer.done !== undefined) return { done: answer.done };
    // Whoever is signed out is told of nothing.
    if (!isWanted()) return 'unknown';
    if (left <= 0) return undefined;
    await pause(RECHECK_AFTER);
  }
}

/**
 * A word for a member whose session ended before the outcome was told: who hears nothing may pay again. It isn't
 * meant for somebody else who has signed in meanwhile.
 */
export function tellSignedOut({ title = '', text }: SignedOutNotice, memberId: string | null) {
  const { loggedIn, memberid } = store.getState().user;
  if (!loggedIn || memberid === memberId) systemAlert(title, text);
}

/** Whether a change of the present member has no answer yet. */
export const isUnsettled = (key: string) => !!attempts.get(idOf(key))?.isOpen;
