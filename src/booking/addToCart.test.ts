/*
 * Runs adds against a fake engine and the real store, to see which cart number the store holds
 * afterwards and how adds that overlap wait for each other. Every test begins with a new member id
 * and cart 80; those that need a first add empty the cart's ids themselves.
 */
import { HomeActions } from '../store/homeSlice';
import { store } from '../store/store';
import { UserActions } from '../store/userSlice';
import { beginNextSignIn } from '../utils/waiting/currentSignIn';
import { addToCart } from './addToCart';
import { engine } from './fakeEngine';

// Client and test share one fake module, so that a reset here reaches what answers the requests.
jest.mock('../api/platformClient', () => jest.requireActual('./fakeEngine'));

const inCart = (otcid: string) => ({
  success: true,
  result: [{ 'a:OTCID': [otcid], 'a:OTCSMID': ['3'], 'a:IPAddress': ['10.0.0.1'] }],
});
const lose = () => Promise.reject(new Error('lost'));
const kept = () => store.getState().home.otcid;

beforeEach(() => {
  engine.reset({});
  store.dispatch(UserActions.loginSuccess(`${Math.random()}`));
  store.dispatch(HomeActions.updateOcSession('77', 'Mob.1', 'SIGNATURE', '3', 'C', '196'));
  store.dispatch(HomeActions.passOtcid('2', '80', '10.0.0.1'));
});

// A cart counts as another one only if there was one before: 80 to 81 does, an empty number to 81
// doesn't.
it.each([
  ['the cart that it was meant for', '80', '80', false],
  ['another one, as that has expired', '80', '81', true],
  ['a first one', '', '81', false],
])('keeps the cart that an add comes back with: %s', async (_, before, after, isOtherCart) => {
  store.dispatch(HomeActions.passOtcid('2', before, '10.0.0.1'));
  expect(await addToCart(async () => inCart(after))).toMatchObject({ isOtherCart, cart: { otcid: after } });
  expect(kept()).toBe(after);
});

it('keeps a cart whose add has no answer, and leaves one behind whose number never came', async () => {
  expect(await addToCart(lose)).toEqual({ kind: 'lost' });
  expect(kept()).toBe('80');
  store.dispatch(HomeActions.passOtcid('', '', ''));
  // With no cart number, a lost add also renews the session, which shows in a changed `ipsession`.
  const { ipsession } = store.getState().home;
  expect(await addToCart(lose)).toEqual({ kind: 'lost' });
  expect(store.getState().home.ipsession).not.toBe(ipsession);
});

describe('while an earlier add is under way', () => {
  let answer = () => {};
  const answered = () =>
    new Promise<void>((resolve) => {
      // The promise runs this at once, so `answer` is ready as soon as `answered()` has returned.
      answer = resolve;
    });
  const sentWith: string[] = [];
  const addNext = () =>
    addToCart(async () => {
      // Notes the store's cart number at the moment of sending, not when the add was asked for.
      sentWith.push(kept());
      return inCart('81');
    });

  beforeEach(() => {
    sentWith.length = 0;
  });

  it('the next one waits for the number of a new cart', async () => {
    store.dispatch(HomeActions.passOtcid('', '', ''));
    const isAnswered = answered();
    const first = addToCart(() => isAnswered.then(() => inCart('81')));
    const second = addNext();
    // Lets all pending promise steps run; an add that didn't wait would have been sent by now.
    await new Promise(setImmediate);
    expect(sentWith).toEqual([]);
    answer();
    await Promise.all([first, second]);
    expect(sentWith).toEqual(['81']);
  });

  it('nothing goes into the cart of the member who signs in meanwhile', async () => {
    const isAnswered = answered();
    void addToCart(() => isAnswered.then(() => inCart('80')));
    const second = addNext();
    // Comes before the first answer, while the second add still waits for its turn.
    beginNextSignIn();
    answer();
    expect(await second).toEqual({ kind: 'lost' });
    expect(sentWith).toEqual([]);
  });
});
