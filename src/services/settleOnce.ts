import i18n from '../i18n/i18n';
import { watchIsolation } from '../platform/device/network';
import { systemAlert } from '../platform/systemAlert';
import { store } from '../store/store';
import { mayHaveArrived } from '../utils/requests/inVain';
import { askUntilAnswered } from '../utils/waiting/askUntilAnswered';
import { currentSignIn, forThisSignIn, whenSignInEnds } from '../utils/waiting/currentSignIn';
import { inTurn } from '../utils/waiting/inTurn';
import { pause } from '../utils/waiting/pause';
import { type Traces, type TraceWatch, watchTraces } from './traces';

/*
 * Whatever a guest changes for good (an order, a transfer, a password) goes through here, so that it is made a single
 * time and told truly, though its answer gets lost, the page is left, or the session ends. Only what the card gateway
 * takes (`useGatewayCharge`) and the payment of a check-in (`useCheckInPayment`) are followed there.
 */

/**
 * What the other side said to a change. Whoever can't read an answer throws: then nobody knows, unless the failure is
 * marked by `callInVain`. An answer may name the row that the change has in its list of traces.
 */
export type Reply<Done, Refusal> = { done: Done; trace?: string } | { refusal: Refusal };

type Change<Done, Refusal> = {
  /** What is changed, with all that tells it from another change of the kind. */
  key: string;
  send: () => Promise<Reply<Done, Refusal>>;
  /** Told when the session ends before the member could be told what came of it. */
  notice?: SignedOutNotice;
};

/** For a change that can be made once only, as a code works once. */
type ByLookUp<Done> = {
  /**
   * Gives what a change without an answer has led to, or nothing when it surely wasn't made. It throws while nobody can
   * tell.
   */
  lookUp: () => Promise<Done | undefined>;
};

/** For one that can be made again and again, such as a transfer. */
type ByTraces<Done, Row> = { traces: Traces<Row, Done> };

type Proof<Done, Row> = ByLookUp<Done> | ByTraces<Done, Row>;

export type SignedOutNotice = { title?: string; text: string };

export type Outcome<Done, Refusal> =
  | { kind: 'done'; done: Done }
  /** It surely wasn't made: the other side's refusal, or the error of a call that never got through. */
  | { kind: 'refused'; failure: Refusal | Error }
  /** Nobody can tell. The next try finds out first. */
  | { kind: 'unclear' }
  /** Nothing is left to do: the member has gone, or has asked for the same again and hears of it there. */
  | { kind: 'dropped' };

/** The try before this one had worked after all, and nothing was sent now: say so by `earlierText`. */
export type Earlier<Done> = { kind: 'earlier'; done: Done };

type Attempt = {
  signIn: number;
  underWay?: Promise<Outcome<unknown, unknown> | Earlier<unknown>>;
  /** A try has no answer yet. */
  isOpen: boolean;
  /** How often the member has asked; the last one hears the outcome. */
  calls: number;
  /** Its place among all that was sent. */
  sent: number;
  list?: string;
  watch?: TraceWatch<unknown>;
};

/** Of each member, until it is known what came of them. */
const attempts = new Map<string, Attempt>();

const idOf = (key: string) => `${store.getState().user.memberid ?? ''} ${key}`;

let sentSoFar = 0;

const RECHECK_AFTER = 2_000;

/**
 * Makes a change a single time. It runs on when the page closes, which only decides where to go then: tell the outcome
 * all the same.
 *
 *     const outcome = await settleOnce({ key: `redeem ${code}`, send, lookUp, notice });
 *     if (outcome.kind === 'done') showVoucher(outcome.done);
 */
export async function settleOnce<Done, Refusal>(
  change: Change<Done, Refusal> & ByLookUp<Done>,
): Promise<Outcome<Done, Refusal>>;
export async function settleOnce<Done, Refusal, Row>(
  change: Change<Done, Refusal> & ByTraces<Done, Row>,
): Promise<Outcome<Done, Refusal> | Earlier<Done>>;
export async function settleOnce<Done, Refusal, Row>(
  change: Change<Done, Refusal> & Proof<Done, Row>,
): Promise<Outcome<Done, Refusal> | Earlier<Done>> {
  const memberId = store.getState().user.memberid;
  const isStillIn = forThisSignIn();
  const id = idOf(change.key);
  const attempt = takeUp(id, change);
  attempt.calls += 1;
  const call = attempt.calls;
  const run = () => settle(id, attempt, change, isStillIn);
  attempt.underWay ??= (attempt.list ? inTurn(attempt.list, run) : run()).then((outcome) => {
    attempt.underWay = undefined;
    if (outcome.kind !== 'unclear' || !attempt.isOpen) forget(id, attempt);
    return outcome;
  });
  const outcome = (await attempt.underWay) as Outcome<Done, Refusal> | Earlier<Done>;
  if (call !== attempt.calls) return { kind: 'dropped' };
  if (isStillIn()) return outcome;
  if (change.notice && outcome.kind !== 'refused' && outcome.kind !== 'dropped')
    tellSignedOut(change.notice, memberId);
  return { kind: 'dropped' };
}

const forget = (id: string, attempt: Attempt) => void (isLatest(id, attempt) && attempts.delete(id));

/** False once the member has signed in again and asked for the same: what is found then belongs to that attempt. */
const isLatest = (id: string, attempt: Attempt) => attempts.get(id) === attempt;

/**
 * The attempt of this sign-in. What an earlier one has left open is still looked for, but its requests are not waited
 * for. A change that can be made once only tells by itself whether it was made: nothing of it is kept that long.
 */
function takeUp<Done, Row>(id: string, proof: Proof<Done, Row>): Attempt {
  const signIn = currentSignIn();
  const kept = attempts.get(id);
  if (kept?.signIn === signIn) return kept;
  const attempt: Attempt = { signIn, isOpen: false, calls: 0, sent: kept?.sent ?? 0 };
  if ('traces' in proof) {
    attempt.list = proof.traces.list;
    attempt.watch = kept?.watch ?? watchTraces(store.getState().user.memberid, proof.traces);
    attempt.isOpen = kept?.isOpen ?? false;
  } else whenSignInEnds(() => forget(id, attempt));
  // Whoever asked then hears of it here.
  if (kept) kept.calls += 1;
  attempts.set(id, attempt);
  return attempt;
}

async function settle<Done, Refusal, Row>(
  id: string,
  attempt: Attempt,
  change: Change<Done, Refusal> & Proof<Done, Row>,
  isWanted: () => boolean,
): Promise<Outcome<Done, Refusal> | Earlier<Done>> {
  const { isOpen: wasOpen, watch } = attempt;
  if (wasOpen) {
    const earlier = await findOut(id, attempt, change, isWanted);
    if (earlier === 'unknown') return { kind: 'unclear' };
    if (earlier) return { kind: watch ? 'earlier' : 'done', ...earlier };
  } else await watch?.begin(openBeside(id, attempt).length === 0);
  if (!isWanted()) return { kind: 'dropped' };

  attempt.isOpen = true;
  sentSoFar += 1;
  attempt.sent = sentSoFar;
  let failure: Refusal | Error;
  let hasLeft = true;
  const endWatch = watchIsolation();
  try {
    const reply = await change.send().finally(() => {
      hasLeft = !endWatch();
    });
    if ('done' in reply) {
      noteTrace(id, attempt, reply.trace);
      return { kind: 'done', done: reply.done };
    }
    failure = reply.refusal;
    hasLeft = false;
  } catch (error) {
    failure = error as Refusal | Error;
    hasLeft &&= mayHaveArrived(error);
  }
  // After a lost answer, a refusal may only say that the change was made before.
  attempt.isOpen = wasOpen || hasLeft;
  if (!attempt.isOpen) return { kind: 'refused', failure };
  const found = await findOut(id, attempt, change, isWanted);
  if (found === 'unknown') return { kind: 'unclear' };
  return found ? { kind: 'done', ...found } : { kind: 'refused', failure };
}

/** What a try without an answer has led to; nothing when it surely wasn't made. */
async function findOut<Done, Row>(
  id: string,
  attempt: Attempt,
  proof: Proof<Done, Row>,
  isWanted: () => boolean,
): Promise<{ done: Done } | undefined | 'unknown'> {
  const look = async () => {
    if ('lookUp' in proof) {
      const done = await proof.lookUp();
      return done === undefined ? undefined : { done, ids: [] };
    }
    const found = await (attempt.watch as TraceWatch<Done>).find();
    if (!found || found === 'unsure') return found;
    for (const later of openBeside(id, attempt, attempt.sent))
      if (await later.mayOwn(found.ids)) return 'unsure';
    return found;
  };
  for (let left = attempt.watch?.rechecks ?? 0; ; left -= 1) {
    const answer = await askUntilAnswered(async () => ({ found: await look() }), isWanted);
    // After the end of the session, "no" may only mean that nobody is signed in.
    if (!answer || (!answer.found && !isWanted())) return 'unknown';
    const { found } = answer;
    if (found === 'unsure') {
      // The member, who is asked to see for themselves, must be able to try again.
      attempt.isOpen = false;
      return 'unknown';
    }
    if (found) {
      if (isLatest(id, attempt)) attempt.watch?.claim(found.ids);
      return { done: found.done };
    }
    if (left <= 0) return undefined;
    await pause(RECHECK_AFTER);
  }
}

/** Other changes of the list without an answer, for which a row of this one could pass; or only those sent later. */
const openBeside = (id: string, { list }: Attempt, after = 0) =>
  [...attempts].flatMap(([otherId, { isOpen, watch, ...other }]) =>
    otherId !== id && other.list === list && isOpen && watch && other.sent >= after ? [watch] : [],
  );

function noteTrace(id: string, attempt: Attempt, trace?: string) {
  const { list, watch } = attempt;
  if (!list || !watch || !isLatest(id, attempt)) return;
  if (trace) return watch.claim([trace]);
  const others = openBeside(id, attempt);
  if (others.length === 0) return;
  void inTurn(list, async () => watch.claim(await watch.findAll())).catch(() => {
    for (const other of others) other.loseTrack();
  });
}

/**
 * Sends what works once only, such as a code: its refusal may mean that an earlier try has worked, before a restart of
 * the app perhaps.
 */
export async function sendOrFind<Done, Refusal>(
  send: () => Promise<Reply<Done, Refusal>>,
  lookUp: () => Promise<Done | undefined>,
): Promise<Reply<Done, Refusal>> {
  const reply = await send();
  if ('done' in reply) return reply;
  const done = await lookUp().catch(() => undefined);
  return done === undefined ? reply : { done };
}

/** Says that the try before had worked. It takes one sentence on what that has led to. */
export const earlierText = (sentence: string) => `${sentence} ${i18n.t('nothing_sent_now')}`;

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
