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
  /** It wasn't made: the other side's refusal, or the error of a call that has led to nothing so far. */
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
  /** How often the member has asked; the last one hears the outcome. */
  calls: number;
  /** Of the last try. "open": it has no answer. "missing": it has led to nothing so far, but may still arrive. */
  doubt?: 'open' | 'missing';
  sentAt: number;
  isSending?: boolean;
  watch?: TraceWatch<unknown>;
  /** What the next change of the list has to wait for. */
  rest?: Promise<void>;
};

/** Of each member, until it is known what came of them. */
const attempts = new Map<string, Attempt>();

const idOf = (key: string) => `${store.getState().user.memberid ?? ''} ${key}`;

const RECHECK_AFTER = 2_000;
/** No request arrives later than this. */
const LATEST_ARRIVAL = 10 * 60_000;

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
  attempt.underWay ??= takeTurn(attempt, () => settle(attempt, change, isStillIn)).then((outcome) => {
    if (isStillIn()) {
      attempt.underWay = undefined;
      if (!attempt.doubt) attempts.delete(id);
    }
    return outcome;
  });
  const outcome = (await attempt.underWay) as Outcome<Done, Refusal> | Earlier<Done>;
  if (call !== attempt.calls) return { kind: 'dropped' };
  if (isStillIn()) return outcome;
  if (change.notice && outcome.kind !== 'refused' && outcome.kind !== 'dropped')
    tellSignedOut(change.notice, memberId);
  return { kind: 'dropped' };
}

/** What one list shows is changed one after the other. */
function takeTurn<T>(attempt: Attempt, run: () => Promise<T>) {
  const list = attempt.watch?.list;
  if (!list) return run();
  const outcome = inTurn(list, run);
  void inTurn(list, async () => attempt.rest);
  return outcome;
}

/**
 * The attempt of this sign-in. What an earlier one has left in doubt is still looked for, but nobody waits for its
 * promises. A change that can be made once only tells by itself whether it was made: nothing of it is kept that long.
 */
function takeUp<Done, Row>(id: string, proof: Proof<Done, Row>): Attempt {
  const signIn = currentSignIn();
  const kept = attempts.get(id);
  if (kept?.signIn === signIn) return kept;
  if (kept?.doubt) return Object.assign(kept, { signIn, underWay: undefined });
  const attempt: Attempt = { signIn, calls: 0, sentAt: 0 };
  if ('traces' in proof) attempt.watch = watchTraces(store.getState().user.memberid, proof.traces);
  else whenSignInEnds(() => attempts.delete(id));
  attempts.set(id, attempt);
  return attempt;
}

async function settle<Done, Refusal, Row>(
  attempt: Attempt,
  change: Change<Done, Refusal> & Proof<Done, Row>,
  isWanted: () => boolean,
): Promise<Outcome<Done, Refusal> | Earlier<Done>> {
  const { doubt, sentAt, watch } = attempt;
  const wasInDoubt = doubt === 'open' || (doubt === 'missing' && Date.now() < sentAt + LATEST_ARRIVAL);
  if (wasInDoubt) {
    const earlier = await findOut(attempt, change, isWanted);
    if (earlier === 'unknown') return { kind: 'unclear' };
    if (earlier) return { kind: watch ? 'earlier' : 'done', ...earlier };
    // The request of an earlier sign-in is still under way.
    if (attempt.isSending) return { kind: 'unclear' };
  } else await watch?.begin(!doubtsBeside(attempt).some((other) => other.doubt === 'open'));
  if (!isWanted()) return { kind: 'dropped' };

  Object.assign(attempt, { doubt: 'open', sentAt: Date.now(), isSending: true });
  const reply = await send(change);
  attempt.isSending = false;
  if ('done' in reply) {
    // Nobody hears of it any more, unless the next try finds it.
    if (!isWanted()) return { kind: 'unclear' };
    attempt.doubt = undefined;
    if (reply.trace) watch?.claim([reply.trace]);
    else
      attempt.rest = watch?.claimNew(isWanted).catch(() => {
        for (const other of doubtsBeside(attempt)) other.watch?.loseTrack();
      });
    return { kind: 'done', done: reply.done };
  }
  const { failure, hasLeft } = reply;
  // After a lost answer, a refusal may only say that the change was made before.
  if (!wasInDoubt && !hasLeft) {
    attempt.doubt = undefined;
    return { kind: 'refused', failure };
  }
  const found = await findOut(attempt, change, isWanted);
  if (found === 'unknown') return { kind: 'unclear' };
  return found ? { kind: 'done', ...found } : { kind: 'refused', failure };
}

/** A failure comes with whether the change may have been made all the same. */
async function send<Done, Refusal>(change: Change<Done, Refusal>) {
  const endWatch = watchIsolation();
  try {
    const reply = await change.send();
    endWatch();
    return 'done' in reply ? reply : { failure: reply.refusal, hasLeft: false };
  } catch (error) {
    const wasIsolated = endWatch();
    return { failure: error as Refusal | Error, hasLeft: !wasIsolated && mayHaveArrived(error) };
  }
}

/** What a try without an answer has led to; nothing when there is no trace of it. */
async function findOut<Done, Row>(
  attempt: Attempt,
  proof: Proof<Done, Row>,
  isWanted: () => boolean,
): Promise<{ done: Done } | undefined | 'unknown'> {
  const watch = attempt.watch as TraceWatch<Done> | undefined;
  const look = async () => {
    if (!('lookUp' in proof)) {
      const later = doubtsBeside(attempt).filter(
        ({ doubt, sentAt }) => doubt === 'open' && sentAt > attempt.sentAt,
      );
      return watch?.find(later.flatMap((other) => other.watch ?? []));
    }
    const done = await proof.lookUp();
    return done === undefined ? undefined : { done, ids: [] };
  };
  for (let left = attempt.doubt === 'open' && watch ? watch.rechecks : 0; ; left -= 1) {
    const answer = await askUntilAnswered(async () => ({ found: await look() }), isWanted);
    // After the end of the session an answer may only mean that nobody is signed in, or somebody else.
    if (!answer || !isWanted()) return 'unknown';
    const { found } = answer;
    if (found || left <= 0) {
      // Also when it can't be told: the member, who is asked to see for themselves, must be able to try again.
      attempt.doubt = found || !watch ? undefined : 'missing';
      if (found === 'unsure') return 'unknown';
      if (found) watch?.claim(found.ids);
      return found && { done: found.done };
    }
    await pause(RECHECK_AFTER);
  }
}

/** Other changes in doubt that the same list shows. */
const doubtsBeside = ({ watch: own }: Attempt) =>
  [...attempts.values()].filter(({ doubt, watch }) => doubt && watch !== own && watch?.place === own?.place);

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
export const earlierText = (sentence: string) => i18n.t('nothing_sent_now', { sentence });

/**
 * A word for a member whose session ended before the outcome was told: who hears nothing may pay again. It isn't
 * meant for somebody else who has signed in meanwhile.
 */
export function tellSignedOut({ title = '', text }: SignedOutNotice, memberId: string | null) {
  const { loggedIn, memberid } = store.getState().user;
  if (!loggedIn || memberid === memberId) systemAlert(title, text);
}

/** Whether a change of the present member has no answer yet. */
export const isUnsettled = (key: string) => !!attempts.get(idOf(key))?.doubt;
