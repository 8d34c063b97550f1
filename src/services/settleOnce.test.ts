/*
 * Runs settleOnce against a small imitation of the other side, whose list of made changes shows
 * whether something was made once, twice or not at all. Tests choose how a request fares
 * (answered, lost on the way back, never arrived, late) and whether the list can be read
 * afterwards, then compare the outcome with that list. Calls with the same key build on each
 * other, because a change in doubt is kept and decides what the next call does. Changes on one
 * list also wait for each other and must not take each other's rows as proof.
 */
import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { systemAlert } from '../platform/systemAlert';
import { store } from '../store/store';
import { UserActions } from '../store/userSlice';
import { beginNextSignIn } from '../utils/waiting/currentSignIn';
import { type Reply, settleOnce } from './settleOnce';

jest.mock('../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

type Send = () => Promise<Reply<string, string>>;

let lists = 0;
let members = 0;

/** The other side: a list of what was made, with a connection that can be cut on the way there and back. */
function service() {
  // A list name of its own for each service, so that turns and doubts of one test don't touch the
  // list of another.
  lists += 1;
  const made: string[] = [];
  const state = { losesAnswers: 0, isAway: false, refusesSecond: false };
  const send: Send = async () => {
    if (state.isAway) throw new Error('cut');
    if (state.refusesSecond && made.length > 0) return { refusal: 'was made before' };
    // The row is added before the answer can get lost. That is the case which matters: made, but
    // the caller sees an error. Rows are numbered by their place, so "made 2" after one older row
    // is the first change sent.
    made.push(`made ${made.length + 1}`);
    if (state.losesAnswers > 0) {
      state.losesAnswers -= 1;
      throw new Error('lost');
    }
    return { done: made[made.length - 1] };
  };
  const traces = {
    list: `list ${lists}`,
    read: jest.fn(async () => {
      if (state.isAway) throw new Error('cut');
      return [...made];
    }),
    idOf: (name: string) => name,
    rechecks: 2,
    // Takes the first row it is handed, whatever its name. Telling own rows from foreign ones is
    // thus left to the watch on the list.
    find: ([name]: string[]) => (name ? { done: name, rows: [name] } : undefined),
  };
  /** Gets through and cuts the connection behind it, so that nobody can tell. */
  const sendAndCut: Send = async () => {
    state.losesAnswers = 1;
    return send().finally(() => {
      // With the list out of reach as well, the look-up can't settle the matter, and the change
      // stays "open".
      state.isAway = true;
    });
  };
  return { made, state, send, sendAndCut, traces };
}

const neverArrives: Send = async () => Promise.reject(new Error('cut'));
const neverArrivesAndCuts =
  (state: { isAway: boolean }): Send =>
  async () => {
    state.isAway = true;
    throw new Error('cut');
  };
const late =
  (seconds: number, send: Send): Send =>
  () =>
    new Promise((resolve) => setTimeout(() => resolve(send()), seconds * 1_000));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(systemAlert).mockClear();
  // Attempts are kept by member and key. A new member lets tests use keys such as "tea" again
  // without meeting old doubts.
  members += 1;
  store.dispatch(UserActions.loginSuccess(`${members}`));
});
afterEach(() => jest.useRealTimers());

const settled = async <T>(promise: Promise<T>) => {
  // Long enough for slow requests and the looks after them. The clock adds up over calls: six in a
  // row make 540 seconds, still within the 600 in which a "missing" change is looked for.
  await jest.advanceTimersByTimeAsync(90_000);
  return promise;
};

it('finds a change whose answer was lost, and tells it from an earlier one', async () => {
  const { made, state, send, traces } = service();
  // This row is there before the change is sent, so it can't be the proof. The answer must be
  // "made 2".
  made.push('an earlier one');
  state.losesAnswers = 1;
  expect(await settled(settleOnce({ key: 'a', send, traces }))).toEqual({ kind: 'done', done: 'made 2' });
});

it('tells of an earlier try that had worked and sends nothing; the next press makes another', async () => {
  const { made, state, send, sendAndCut, traces } = service();
  expect(await settled(settleOnce({ key: 'b', send: sendAndCut, traces }))).toEqual({ kind: 'unclear' });
  // Still cut off, so the look before sending gives no result. The call ends there, and a working
  // `send` isn't used.
  expect(await settled(settleOnce({ key: 'b', send, traces }))).toEqual({ kind: 'unclear' });
  state.isAway = false;
  const earlier = { kind: 'earlier', done: 'made 1' };
  expect(await settled(settleOnce({ key: 'b', send, traces }))).toEqual(earlier);
  expect(made).toHaveLength(1);
  // Telling of "made 1" has ended the doubt, so the same key now stands for a new change.
  expect(await settled(settleOnce({ key: 'b', send, traces }))).toEqual({ kind: 'done', done: 'made 2' });
});

it('is done at once when a code is sent again that had worked', async () => {
  const { made, state, send, sendAndCut, traces } = service();
  const lookUp = async () => (await traces.read())[0];
  expect(await settled(settleOnce({ key: 'code', send: sendAndCut, lookUp }))).toEqual({ kind: 'unclear' });
  state.isAway = false;
  // With `lookUp` there is no watch, and a change found before sending counts as "done" instead of
  // "earlier": a code works once, so it can't be meant a second time.
  expect(await settled(settleOnce({ key: 'code', send, lookUp }))).toEqual({ kind: 'done', done: 'made 1' });
  expect(made).toHaveLength(1);
});

describe('a proof serves one change', () => {
  it('when one was never made and another is made beside it', async () => {
    const { made, send, traces } = service();
    const both = [
      settleOnce({ key: 'tea', send: late(30, neverArrives), traces }),
      settleOnce({ key: 'drink', send, traces }),
    ];
    expect(await settled(Promise.all(both))).toMatchObject([{ kind: 'refused' }, { kind: 'done' }]);
    expect(made).toHaveLength(1);
  });

  it.each([
    ['an answer that names it', true],
    ['an answer that doesn’t', false],
  ])('when one is open while another is made with %s', async (_, isNamed) => {
    const { made, state, send, traces } = service();
    const change = { key: 'tea', send: neverArrivesAndCuts(state), traces };
    expect(await settled(settleOnce(change))).toEqual({ kind: 'unclear' });
    state.isAway = false;
    const sendNamed: Send = async () => {
      const reply = await send();
      // With `trace` the row is claimed by its name. Without it, `claimNew` has to find the row in
      // the list. Either way "made 1" is taken, and "tea" must not be told that it was made.
      return 'done' in reply && isNamed ? { ...reply, trace: reply.done } : reply;
    };
    await settled(settleOnce({ key: 'drink', send: sendNamed, traces }));
    expect(await settled(settleOnce({ key: 'tea', send, traces }))).toEqual({ kind: 'done', done: 'made 2' });
    expect(made).toHaveLength(2);
  });

  it('when both have lost their answers', async () => {
    const { state, send, sendAndCut, traces } = service();
    await settled(settleOnce({ key: 'tea', send: sendAndCut, traces }));
    state.isAway = false;
    expect(await settled(settleOnce({ key: 'drink', send: neverArrives, traces }))).toMatchObject({
      kind: 'refused',
    });
    // "made 1" was listed before "drink" was sent, so it proved nothing for "drink" and is still
    // free for "tea".
    expect(await settled(settleOnce({ key: 'tea', send, traces }))).toMatchObject({ kind: 'earlier' });
  });

  it('when one was never made and the other has lost its answer', async () => {
    const { made, state, send, sendAndCut, traces } = service();
    await settled(settleOnce({ key: 'tea', send: neverArrivesAndCuts(state), traces }));
    state.isAway = false;
    expect(await settled(settleOnce({ key: 'drink', send: sendAndCut, traces }))).toEqual({
      kind: 'unclear',
    });
    state.isAway = false;
    // "drink" was sent later and is open too, so "made 1" may belong to either. The doubt of "tea"
    // becomes "missing", which allows a new try later.
    expect(await settled(settleOnce({ key: 'tea', send, traces }))).toEqual({ kind: 'unclear' });
    expect(await settled(settleOnce({ key: 'drink', send, traces }))).toMatchObject({ kind: 'earlier' });
    // 360 seconds after it was first sent, "tea" is still looked for, once. "drink" has claimed
    // "made 1" by now, so nothing is found and "tea" is sent.
    expect(await settled(settleOnce({ key: 'tea', send, traces }))).toEqual({ kind: 'done', done: 'made 2' });
    expect(made).toHaveLength(2);
  });

  it('when it is listed only after the next change was asked for', async () => {
    const { made, send, traces } = service();
    const listed: string[] = [];
    traces.read.mockImplementation(async () => [...listed]);
    const sendUnlisted: Send = async () => {
      // The answer comes a second before the row. "drink" has to wait for the `rest` of "tea", in
      // which the row is claimed; otherwise it would turn up during the looks of "drink" and pass
      // for its own.
      setTimeout(() => listed.push(...made), 1_000);
      return send();
    };
    const both = [
      settleOnce({ key: 'tea', send: sendUnlisted, traces }),
      settleOnce({ key: 'drink', send: neverArrives, traces }),
    ];
    expect(await settled(Promise.all(both))).toMatchObject([{ kind: 'done' }, { kind: 'refused' }]);
  });
});

it('looks for a request that arrives late before it sends another', async () => {
  const { made, send, traces } = service();
  const change = { key: 'late', traces };
  expect(await settled(settleOnce({ ...change, send: neverArrives }))).toMatchObject({ kind: 'refused' });
  // Stands for the first request getting through after all. "refused" has left the doubt
  // "missing", so the next call looks before it sends.
  made.push('late');
  expect(await settled(settleOnce({ ...change, send }))).toEqual({ kind: 'earlier', done: 'late' });
  expect(await settled(settleOnce({ ...change, send }))).toEqual({ kind: 'done', done: 'made 2' });
});

it('asks to look for oneself, but only once, when an older one may pass for the change', async () => {
  const { made, state, send, traces } = service();
  made.push('an earlier one');
  state.losesAnswers = 1;
  // The list can't be read at the start, so nobody knows that "an earlier one" is old. With "made
  // 2" beside it the look is unsure, hence "unclear".
  traces.read.mockRejectedValueOnce(new Error('cut'));
  expect(await settled(settleOnce({ key: 'c', send, traces }))).toEqual({ kind: 'unclear' });
  // An unsure look turns the doubt into "missing", so the member isn't held up for ever: this
  // press sends.
  expect(await settled(settleOnce({ key: 'c', send, traces }))).toEqual({ kind: 'done', done: 'made 3' });
});

describe('after the next sign-in of the member', () => {
  it('nobody waits for what is still under way, but it is looked for', async () => {
    const { made, state, send, traces } = service();
    state.losesAnswers = 1;
    const hangs: Send = async () => {
      await send().catch(() => undefined);
      // The old promise never settles. The new sign-in drops it from the attempt but keeps the
      // doubt, and so finds "made 1" at its first look, within a second.
      return new Promise(() => {});
    };
    void settleOnce({ key: 'd', send: hangs, traces });
    await jest.advanceTimersByTimeAsync(1_000);
    beginNextSignIn();
    const again = settleOnce({ key: 'd', send, traces });
    await jest.advanceTimersByTimeAsync(1_000);
    expect(await again).toEqual({ kind: 'earlier', done: 'made 1' });
    expect(made).toHaveLength(1);
  });

  it('nothing is sent while the earlier request may still be made', async () => {
    const { made, send, traces } = service();
    void settleOnce({ key: 'slow', send: late(40, send), traces });
    await jest.advanceTimersByTimeAsync(1_000);
    beginNextSignIn();
    const again = settleOnce({ key: 'slow', send, traces });
    // Three looks take about 4 seconds and find nothing, as the request is made only at 40.
    // `isSending` is still set, so the call ends as "unclear" instead of sending a second one.
    await jest.advanceTimersByTimeAsync(10_000);
    expect(await again).toEqual({ kind: 'unclear' });
    await jest.advanceTimersByTimeAsync(40_000);
    expect(await settled(settleOnce({ key: 'slow', send, traces }))).toMatchObject({ kind: 'earlier' });
    expect(made).toHaveLength(1);
  });

  it('a change is named that was answered when nobody was there to hear it', async () => {
    const { send, traces } = service();
    const sendAndEnd: Send = async () => {
      // The session ends before the change is made. Its answer then doesn't clear the doubt, which
      // is why the next call finds the row.
      beginNextSignIn();
      return send();
    };
    expect(await settled(settleOnce({ key: 'unheard', send: sendAndEnd, traces }))).toEqual({
      kind: 'dropped',
    });
    expect(await settled(settleOnce({ key: 'unheard', send, traces }))).toMatchObject({ kind: 'earlier' });
  });

  it('what had still waited for its turn disturbs nothing', async () => {
    const { send, traces } = service();
    void settleOnce({ key: 'first', send: late(5, neverArrives), traces });
    // Never had its turn, so it has no doubt, and the next sign-in gets a fresh attempt. The old
    // try must neither send nor remove that attempt, or "made 1" would be made twice or lost from
    // sight.
    void settleOnce({ key: 'second', send, traces });
    await jest.advanceTimersByTimeAsync(1_000);
    beginNextSignIn();
    const losesAnswer: Send = async () => {
      await send();
      return late(10, neverArrives)();
    };
    expect(await settled(settleOnce({ key: 'second', send: losesAnswer, traces }))).toEqual({
      kind: 'done',
      done: 'made 1',
    });
  });

  it('nothing is left of a change that can be made once only', async () => {
    const lookUp = jest.fn().mockRejectedValue(new Error('cut'));
    const { send } = service();
    expect(await settled(settleOnce({ key: 'secret', send: neverArrives, lookUp }))).toEqual({
      kind: 'unclear',
    });
    // The end of the sign-in deletes an attempt that has a `lookUp`, though it was still open. The
    // next call therefore sends at once without looking.
    beginNextSignIn();
    lookUp.mockClear();
    expect(await settled(settleOnce({ key: 'secret', send, lookUp }))).toMatchObject({ kind: 'done' });
    expect(lookUp).not.toHaveBeenCalled();
  });
});

it('sends a change again that surely was not made', async () => {
  const { send, traces } = service();
  expect(await settled(settleOnce({ key: 'e', send: neverArrives, traces }))).toEqual({
    kind: 'refused',
    failure: new Error('cut'),
  });
  expect(await settled(settleOnce({ key: 'e', send, traces }))).toEqual({ kind: 'done', done: 'made 1' });
});

it.each([
  ['all the time', [false], 'refused'],
  ['until a moment before the answer', [false, true], 'unclear'],
])('knows that nothing has left a phone without a network %s', async (_, states, kind) => {
  jest.mocked(NetInfo.addEventListener).mockImplementationOnce((listener) => {
    // Cut off throughout, the request can't have left, so it is refused without a look. One moment
    // of connection is enough to make it doubtful, and as the list is away too, it stays
    // "unclear".
    for (const isConnected of states) listener({ isConnected } as NetInfoState);
    return jest.fn();
  });
  const { state, send, traces } = service();
  state.isAway = true;
  expect(await settled(settleOnce({ key: `network ${kind}`, send, traces }))).toMatchObject({ kind });
});

it('asks again before it believes that a change was not made', async () => {
  const { state, send, traces } = service();
  state.losesAnswers = 1;
  // The first empty list is read before sending, the second by the first look. The recheck 2
  // seconds later sees "made 1".
  traces.read.mockResolvedValueOnce([]).mockResolvedValueOnce([]);
  expect(await settled(settleOnce({ key: 'f', send, traces }))).toEqual({ kind: 'done', done: 'made 1' });
});

it('believes a refusal after a lost answer only when the look-up agrees', async () => {
  const { state, send, sendAndCut, traces } = service();
  state.refusesSecond = true;
  expect(await settled(settleOnce({ key: 'g', send: sendAndCut, traces }))).toEqual({ kind: 'unclear' });
  state.isAway = false;
  // The list lags behind the refusal.
  for (let look = 0; look < 3; look += 1) traces.read.mockResolvedValueOnce([]);
  expect(await settled(settleOnce({ key: 'g', send, traces }))).toEqual({ kind: 'done', done: 'made 1' });
});

it('makes a change once that is asked for twice, and tells whoever asked last', async () => {
  const { made, send, traces } = service();
  const both = [settleOnce({ key: 'h', send, traces }), settleOnce({ key: 'h', send, traces })];
  // Both calls share one run. The first no longer holds the latest call number when it ends, so it
  // hears "dropped".
  expect(await settled(Promise.all(both))).toEqual([{ kind: 'dropped' }, { kind: 'done', done: 'made 1' }]);
  expect(made).toHaveLength(1);
});

it.each([
  ['was made', 1, true],
  ['has no answer', 2, true],
  ['was refused', 0, false],
])('after the end of the session it tells of a change that %s', async (_, ending, isTold) => {
  const notice = { text: 'Look at your history before you pay again.' };
  const { send, traces } = service();
  const sendAndEnd: Send = async () => {
    beginNextSignIn();
    store.dispatch(UserActions.setSessionExpiredMessage('Your session has expired.'));
    if (ending === 2) throw new Error('lost');
    return ending === 1 ? send() : { refusal: 'expired' };
  };
  const change = { key: `end ${ending}`, send: sendAndEnd, traces, notice };
  expect(await settled(settleOnce(change))).toEqual({ kind: 'dropped' });
  // Made or unanswered, the member might pay again without knowing, so the notice is shown. After
  // a refusal nothing was made, and there is nothing to warn of.
  expect(jest.mocked(systemAlert).mock.calls).toEqual(isTold ? [['', notice.text]] : []);
});
