import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { systemAlert } from '../platform/systemAlert';
import { store } from '../store/store';
import { UserActions } from '../store/userSlice';
import { beginNextSignIn } from '../utils/waiting/currentSignIn';
import { type Reply, settleOnce } from './settleOnce';

jest.mock('../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

/** The other side: a list of what was made, with a connection that can be cut on the way there and back. */
function service() {
  const made: string[] = [];
  const state = { losesAnswers: 0, isAway: false, refusesSecond: false };
  return {
    made,
    state,
    async send(): Promise<Reply<string, string>> {
      if (state.isAway) throw new Error('cut');
      if (state.refusesSecond && made.length > 0) return { refusal: 'was made before' };
      made.push(`made ${made.length + 1}`);
      if (state.losesAnswers > 0) {
        state.losesAnswers -= 1;
        throw new Error('lost');
      }
      return { done: made[made.length - 1] };
    },
    async lookUp(before: number | undefined): Promise<string | undefined> {
      if (state.isAway) throw new Error('cut');
      if (before === undefined) throw new Error('nobody knows what was there');
      return made[before];
    },
    recall: async () => made.length,
  };
}

let keys = 0;
const keyOf = () => {
  keys += 1;
  return `test ${keys}`;
};

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(UserActions.loginSuccess('1'));
});
afterEach(() => jest.useRealTimers());

const settled = async <T>(promise: Promise<T>) => {
  await jest.advanceTimersByTimeAsync(60_000);
  return promise;
};

it('finds a change whose answer was lost, and tells it from an earlier one', async () => {
  const other = service();
  other.made.push('an earlier one');
  other.state.losesAnswers = 1;
  const outcome = await settled(settleOnce({ key: keyOf(), ...other }));
  expect(outcome).toEqual({ kind: 'done', done: 'made 2' });
});

it('keeps a change open that nobody can tell of, and looks before the next try', async () => {
  const other = service();
  const key = keyOf();
  const goAway = async () => {
    const reply = other.send();
    other.state.isAway = true;
    return reply;
  };
  other.state.losesAnswers = 1;
  expect(await settled(settleOnce({ key, ...other, send: goAway }))).toEqual({ kind: 'unclear' });
  expect(await settled(settleOnce({ key, ...other }))).toEqual({ kind: 'unclear' });
  other.state.isAway = false;
  expect(await settled(settleOnce({ key, ...other }))).toEqual({ kind: 'done', done: 'made 1' });
  expect(await settled(settleOnce({ key, ...other }))).toEqual({ kind: 'done', done: 'made 2' });
});

it('lets the next try go ahead when nothing will ever tell of the last one', async () => {
  const other = service();
  const key = keyOf();
  other.state.losesAnswers = 1;
  const recall = async () => Promise.reject(new Error('cut'));
  expect(await settled(settleOnce({ key, ...other, recall }))).toEqual({ kind: 'unclear' });
  expect(await settled(settleOnce({ key, ...other, recall }))).toEqual({ kind: 'done', done: 'made 2' });
});

it('looks for a change of before the next sign-in, but for one that ends with it', async () => {
  const other = service();
  const line = { ...other, send: async () => Promise.reject(new Error('lost')) };
  const [lasting, ending] = [{ key: keyOf() }, { key: keyOf(), endsWithSignIn: true }];
  const lookUp = jest.fn().mockRejectedValue(new Error('cut'));
  for (const change of [lasting, ending])
    expect(await settled(settleOnce({ ...line, ...change, lookUp }))).toEqual({ kind: 'unclear' });
  beginNextSignIn();
  lookUp.mockReset().mockResolvedValue('made before');
  expect(await settled(settleOnce({ ...other, ...lasting, lookUp }))).toMatchObject({ done: 'made before' });
  expect(await settled(settleOnce({ ...other, ...ending, lookUp }))).toMatchObject({ done: 'made 1' });
});

it('sends a change again that surely was not made', async () => {
  const other = service();
  const key = keyOf();
  const cut = async () => Promise.reject(new Error('cut'));
  expect(await settled(settleOnce({ key, ...other, send: cut }))).toEqual({
    kind: 'refused',
    failure: new Error('cut'),
  });
  expect(await settled(settleOnce({ key, ...other }))).toEqual({ kind: 'done', done: 'made 1' });
});

it.each([
  ['all the time', [false], 'refused'],
  ['until a moment before the answer', [false, true], 'unclear'],
])('knows that nothing has left a phone without a network %s', async (_, states, kind) => {
  jest.mocked(NetInfo.addEventListener).mockImplementationOnce((listener) => {
    for (const isConnected of states) listener({ isConnected } as NetInfoState);
    return jest.fn();
  });
  const other = service();
  other.state.isAway = true;
  expect(await settled(settleOnce({ key: keyOf(), ...other }))).toMatchObject({ kind });
});

it('asks again before it believes that a change was not made', async () => {
  const other = service();
  other.state.losesAnswers = 1;
  const lookUp = jest.fn(other.lookUp).mockResolvedValueOnce(undefined);
  const outcome = await settled(settleOnce({ key: keyOf(), ...other, lookUp, rechecks: 1 }));
  expect(outcome).toEqual({ kind: 'done', done: 'made 1' });
});

it('believes a refusal after a lost answer only when the look-up agrees', async () => {
  const other = service();
  const key = keyOf();
  other.state.losesAnswers = 1;
  other.state.refusesSecond = true;
  const lookUp = jest.fn(other.lookUp).mockRejectedValue(new Error('cut'));
  expect(await settled(settleOnce({ key, ...other, lookUp }))).toEqual({ kind: 'unclear' });
  // The history that says "no" lags behind the refusal.
  lookUp.mockReset().mockResolvedValueOnce(undefined).mockImplementation(other.lookUp);
  expect(await settled(settleOnce({ key, ...other, lookUp }))).toEqual({ kind: 'done', done: 'made 1' });
});

it('makes a change once that is asked for twice, and tells whoever asked last', async () => {
  const other = service();
  const key = keyOf();
  const both = [settleOnce({ key, ...other }), settleOnce({ key, ...other })];
  await settled(Promise.all(both));
  expect(other.made).toHaveLength(1);
  expect(await Promise.all(both)).toEqual([{ kind: 'dropped' }, { kind: 'done', done: 'made 1' }]);
});

it.each([
  ['was made', 1, true],
  ['has no answer', 2, true],
  ['was refused', 0, false],
])('after the end of the session it tells of a change that %s', async (_, ending, isTold) => {
  const notice = { text: 'Look at your history before you pay again.' };
  const other = service();
  const send = async (): Promise<Reply<string, string>> => {
    beginNextSignIn();
    store.dispatch(UserActions.setSessionExpiredMessage('Your session has expired.'));
    if (ending === 2) throw new Error('lost');
    return ending === 1 ? other.send() : { refusal: 'expired' };
  };
  jest.mocked(systemAlert).mockClear();
  expect(await settled(settleOnce({ key: keyOf(), ...other, send, notice }))).toEqual({ kind: 'dropped' });
  expect(jest.mocked(systemAlert).mock.calls).toEqual(isTold ? [['', notice.text]] : []);
});
