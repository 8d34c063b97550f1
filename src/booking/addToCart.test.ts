import { HomeActions } from '../store/homeSlice';
import { store } from '../store/store';
import { UserActions } from '../store/userSlice';
import { addToCart } from './addToCart';
import { engine } from './fakeEngine';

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
  const { ipsession } = store.getState().home;
  expect(await addToCart(lose)).toEqual({ kind: 'lost' });
  expect(store.getState().home.ipsession).not.toBe(ipsession);
});

it('waits for the number of a new cart, and for nothing else', async () => {
  store.dispatch(HomeActions.passOtcid('', '', ''));
  let answer = () => {};
  const hangs = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const first = addToCart(() => hangs.then(() => inCart('81')));
  const sentWith: string[] = [];
  const second = addToCart(async () => {
    sentWith.push(kept());
    return inCart('81');
  });
  await new Promise(process.nextTick);
  expect(sentWith).toEqual([]);
  answer();
  await Promise.all([first, second]);
  expect(sentWith).toEqual(['81']);

  void addToCart(() => new Promise(() => {}));
  expect(await addToCart(async () => inCart('81'))).toMatchObject({ isOtherCart: false });
});
