/*
 * Checks how an add whose answer was lost is settled by looking into the cart. The fake engine's
 * cart is a plain list of rows that tests fill and that the add under test reads back, while a
 * flag cuts the connection. Timers are fake, so that waiting costs no time. Every test begins with
 * cart 80 and two groups of rows in it.
 */
import dayjs from 'dayjs';
import { HomeActions } from '../store/homeSlice';
import { store } from '../store/store';
import { UserActions } from '../store/userSlice';
import { addToCart, beginCartView } from './changeCart';
import type { Wanted } from './findAdded';

type Row = Record<string, [string]>;

/** The engine's cart, on a connection that can be cut behind the phone's back. */
let mockCart: Row[] = [];
/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names begin with `mock`. Both are read at each request, so later assignments count.
 */
let mockIsAway = false;
jest.mock('../api/platformClient', () => ({
  sendResourceRequest: async () => {
    if (mockIsAway) throw new Error('away');
    return { isSuccessful: true, success: true, result: mockCart };
  },
}));

/**
 * Builds a row as the engine sends it, each value in a list under a prefixed name. `more` is
 * spread last and wins: `{ SSCHID: '71' }` replaces the 70.
 */
const row = (group: number, ppid: string, count: number, more: Record<string, string> = {}): Row =>
  Object.fromEntries(
    Object.entries({
      OTCSMID: String(group),
      ProductID: 'HO1',
      PPID: ppid,
      ProductQuantity: String(count),
      CheckInDate: '2027-03-05T00:00:00',
      CheckOutDate: '2027-03-05T00:00:00',
      SSCHID: '70',
      ...more,
    }).map(([name, value]) => [`a:${name}`, [value]]),
  );

const day = dayjs('2027-03-05');
const gondola: Wanted = { lines: [{ ppid: '11', count: 2 }], day, scheduleId: '70' };
const family = { ...gondola, lines: [...gondola.lines, { ppid: '12', count: 1 }] };
/**
 * Two nights, from March 5 to 7, which is the check-out date in `nights`.
 */
const stay: Wanted = { lines: [{ ppid: '5', count: 1 }], roomId: 'HO1', day, until: day.add(2, 'day') };
const nights = { CheckOutDate: '2027-03-07T00:00:00', SSCHID: '0' };

/** Puts rows into the cart when it is asked to, and loses the answer, and with `isAway` the connection. */
const add = (wanted: Wanted, rows: Row[], isAway = false) => {
  const request = jest.fn(async () => {
    // Decided before the rows go in: an add to an empty cart gets its answer, any other loses it.
    const isLost = mockCart.length > 0;
    // A new list, as the old one may already have been handed out as the cart before the add.
    mockCart = [...mockCart, ...rows];
    mockIsAway = isAway;
    if (isLost) throw new Error('lost');
    return {
      success: true,
      result: [{ 'a:OTCID': ['80'], 'a:OTCSMID': ['1'], 'a:IPAddress': ['10.0.0.1'] }],
    };
  });
  return { request, outcome: addToCart({ wanted, request }) };
};

async function settled<T>(promise: Promise<T>) {
  // A minute of fake time lets pauses and repeated looks at the cart run out before the result is
  // awaited.
  await jest.advanceTimersByTimeAsync(60_000);
  return promise;
}

beforeEach(() => {
  jest.useFakeTimers();
  mockIsAway = false;
  // Group 2 equals the `gondola` tickets on purpose: rows that were there before the add must not
  // pass for its success.
  mockCart = [row(1, '9', 1), row(2, '11', 2)];
  store.dispatch(UserActions.loginSuccess(`${Math.random()}`));
  store.dispatch(HomeActions.updateOcSession('77', 'Mob.1', 'SIGNATURE', '3', 'C', '196'));
  store.dispatch(HomeActions.passOtcid('2', '80', '10.0.0.1'));
});
afterEach(() => jest.useRealTimers());

it.each<[string, Wanted, Row[], boolean]>([
  ['the tickets', gondola, [row(3, '11', 2)], true],
  ['both kinds of tickets', family, [row(3, '12', 1), row(3, '11', 2)], true],
  ['a stay by its nights', stay, [row(3, '5', 1, nights), row(3, '5', 1, nights)], true],
  ['only what was there before', gondola, [], false],
  ['other tickets', gondola, [row(3, '9', 2)], false],
  ['fewer tickets', gondola, [row(3, '11', 1)], false],
  ['one kind of two', family, [row(3, '11', 2)], false],
  ['two kinds in place of one', gondola, [row(3, '12', 1), row(3, '11', 2)], false],
  ['another time', gondola, [row(3, '11', 2, { SSCHID: '71' })], false],
  ['another day', gondola, [row(3, '11', 2, { CheckInDate: '2027-03-06T00:00:00' })], false],
  ['a longer stay', stay, [row(3, '5', 1, { ...nights, CheckOutDate: '2027-03-08T00:00:00' })], false],
  ['another room of the rate plan', stay, [row(3, '5', 1, { ...nights, ProductID: 'HO2' })], false],
])('after a lost answer, finds %s in the cart', async (_, wanted, rows, isFound) => {
  const { outcome } = add(wanted, rows);
  // What is found carries group 3, that of the new rows, and not the 2 that the store began with.
  expect(await settled(outcome)).toMatchObject(
    isFound ? { kind: 'done', done: { otcid: '80', otcsmid: '3' } } : { kind: 'refused' },
  );
});

it('tells of what an earlier try had added, and adds a further one at the next press', async () => {
  // The tickets do get into the cart as group 3, but with the connection gone nobody can look, so
  // the outcome stays unclear.
  const first = add(gondola, [row(3, '11', 2)], true);
  expect(await settled(first.outcome)).toEqual({ kind: 'unclear' });

  // Something else goes into the cart meanwhile, and the guest looks at it.
  mockIsAway = false;
  expect(await settled(add(stay, [row(4, '5', 1, nights)]).outcome)).toMatchObject({ kind: 'done' });
  beginCartView()(mockCart);
  const again = add(gondola, [row(5, '11', 2)]);
  // Nothing is sent, as group 3 already holds these tickets. The group named is 4, the latest in
  // the cart, not that of the tickets.
  expect(await settled(again.outcome)).toMatchObject({ kind: 'earlier', done: { otcsmid: '4' } });
  expect(again.request).not.toHaveBeenCalled();

  // The earlier add has been told of once, so the same wish now counts as a new one and is sent.
  const further = add(gondola, [row(5, '11', 2)]);
  expect(await settled(further.outcome)).toMatchObject({ kind: 'done' });
  expect(further.request).toHaveBeenCalled();
});

it('takes the pass of one holder for that of no other', async () => {
  // The holder is the only difference between the two wishes; the cart's rows don't show it.
  const passOf = (holder: string): Wanted => ({ ...gondola, details: [holder] });
  const lost = addToCart({
    wanted: passOf('Ann'),
    // Cuts the connection without putting anything into the cart, unlike `add`.
    request: async () => {
      mockIsAway = true;
      throw new Error('lost');
    },
  });
  expect(await settled(lost)).toEqual({ kind: 'unclear' });
  mockIsAway = false;
  expect(await settled(add(passOf('Bob'), [row(3, '11', 2)]).outcome)).toMatchObject({ kind: 'done' });
  const again = add(passOf('Ann'), [row(4, '11', 2)]);
  // Bob's row fits Ann's wish in all that a row shows. It must still not count as hers, so her
  // request is sent.
  expect(await settled(again.outcome)).toMatchObject({ kind: 'done' });
  expect(again.request).toHaveBeenCalled();
});

it('puts two things that are added at the same time into one cart', async () => {
  store.dispatch(HomeActions.passOtcid('', '', ''));
  // Empty, so that the first add gets its answer and with it the cart number 80.
  mockCart = [];
  const first = add(gondola, [row(1, '11', 2)]);
  // Called within the second request, so it returns the number known when that is sent: 80 if it
  // waited for the first, an empty one if not.
  const cartOfSecond = jest.fn(() => store.getState().home.otcid);
  const second = addToCart({ wanted: stay, request: async () => ({ success: false, msg: cartOfSecond() }) });
  await settled(Promise.all([first.outcome, second]));
  expect(cartOfSecond).toHaveReturnedWith('80');
});
