/*
 * Checks what payOnce and tellOpenPayments send, return and tell when a payment is answered, loses
 * its answer, hangs, or is overtaken by a sign-out. The alert and the look into the history are
 * mocks, while the store and the notes of open payments run unmocked, so notes carry over from one
 * step of a test to the next. Steps therefore build on each other: a first payment leaves a note,
 * and the following call meets it. Fake time has to be moved on before a result is awaited.
 */
import * as storage from '../../platform/storage/plainStorage';
import { systemAlert } from '../../platform/systemAlert';
import { store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { callInVain } from '../../utils/requests/inVain';
import type { EwalletTransaction } from '../wallet/client';
import { findTransaction } from '../wallet/history';
import type { Payment, Reply } from './openPayments';
import { payOnce, tellOpenPayments } from './payOnce';

jest.mock('../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
jest.mock('../wallet/history', () => ({ findTransaction: jest.fn() }));

const alerts = jest.mocked(systemAlert);
const findInHistory = jest.mocked(findTransaction);

let members = 0;

// A new member for each test keeps it clear of what others leave behind: a payment that hangs
// stays in `underWay` for good, under a key that begins with the member's id.
beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick'] });
  jest.clearAllMocks();
  findInHistory.mockResolvedValue(undefined);
  store.dispatch(UserActions.logout());
  members += 1;
  store.dispatch(UserActions.loginSuccess(`M${members}`));
});
afterEach(() => jest.useRealTimers());

const TRANSFER: Payment = { kind: 'transfer', amount: 'RM 10.00', to: '7', name: 'Mei' };
const IN_HISTORY = { id: '1', transactedAt: '2026-12-28T18:02:00' } as EwalletTransaction;
const pays = jest.fn(async () => ({ done: 'receipt' }));
/**
 * A plain error without the mark of `callInVain` counts as a lost answer, so the payment may have
 * been made.
 */
const losesAnswer = jest.fn(async () => Promise.reject(new Error('lost')));
const hangs = () => new Promise<never>(() => {});

async function settled<T>(promise: Promise<T>) {
  // Covers the waits inside a payment: up to 8 seconds of looking before it, 2 seconds until it is
  // listed and 8 more of looking after it. A question left open would still hang here, as it waits
  // for a press.
  await jest.advanceTimersByTimeAsync(60_000);
  return promise;
}
const pay = (send: () => Promise<Reply<string, string>>, more = {}) =>
  settled(payOnce({ payment: TRANSFER, send, ...more }));
const lastText = () => alerts.mock.lastCall?.[1];
/**
 * The third argument of the alert holds its buttons. In the question, 0 cancels and 1 pays again.
 */
const press = (index: number) => alerts.mock.lastCall?.[2]?.[index].onPress?.();

it('gives the answer, of which nobody is told again', async () => {
  expect(await pay(pays)).toEqual({ done: 'receipt' });
  // The same payment passes without a question, because the first answer has removed its note.
  expect(await pay(async () => ({ refusal: 'No' }))).toEqual({ refusal: 'No' });
  await settled(tellOpenPayments());
  expect(alerts).not.toHaveBeenCalled();
});

it('looks for a payment whose answer got lost', async () => {
  expect(await pay(losesAnswer, { lookUp: async () => 'found receipt' })).toEqual({ done: 'found receipt' });
  expect(alerts).not.toHaveBeenCalled();
});

it('says when no confirmation came, and asks before the same is paid again', async () => {
  expect(await pay(losesAnswer)).toBeUndefined();
  expect(lastText()).toMatch('Your transfer of RM 10.00 to Mei has had no confirmation yet. Please check');

  // Not through `pay`, which would wait for the result before a button could be pressed. The 20
  // seconds let the look into the history end, so that the question is up.
  const declined = payOnce({ payment: TRANSFER, send: pays });
  await jest.advanceTimersByTimeAsync(20_000);
  expect(lastText()).toMatch('Do you want to make it again?');
  press(0);
  expect(await declined).toBeUndefined();
  expect(pays).not.toHaveBeenCalled();

  // Declining has left the note in place, so the question comes a second time.
  const repeated = payOnce({ payment: TRANSFER, send: pays });
  await jest.advanceTimersByTimeAsync(20_000);
  press(1);
  expect(await settled(repeated)).toEqual({ done: 'receipt' });
});

it('sends nothing when the earlier payment turns out to be made, and pays another without a question', async () => {
  await pay(losesAnswer);
  alerts.mockClear();
  // Another recipient gives another key, so the open note for "7" doesn't hold this payment up.
  expect(await settled(payOnce({ payment: { ...TRANSFER, to: '8' }, send: pays }))).toEqual({
    done: 'receipt',
  });
  expect(alerts).not.toHaveBeenCalled();

  findInHistory.mockResolvedValue(IN_HISTORY);
  pays.mockClear();
  expect(await pay(pays)).toBeUndefined();
  expect(lastText()).toBe(
    'Your transfer of RM 10.00 to Mei had already gone through. It has not been made again.\n\n28 Dec 2026, 6:02 pm',
  );
  expect(pays).not.toHaveBeenCalled();
  // Telling of the earlier payment has removed its note, so the next press is a new payment and is
  // sent.
  expect(await pay(pays)).toEqual({ done: 'receipt' });
});

it('tells at the next start what became of a payment during which the app ended', async () => {
  void payOnce({ payment: TRANSFER, send: hangs });
  // Time for the note to be written and the request to go out, as if the app ended in between.
  await jest.advanceTimersByTimeAsync(1000);
  await settled(tellOpenPayments());
  expect(lastText()).toMatch('no confirmation yet');
  alerts.mockClear();
  // The note now has `isTold`, which stops a second "no confirmation". It is still looked up, so
  // good news would come through.
  await settled(tellOpenPayments());
  expect(alerts).not.toHaveBeenCalled();

  const other = { ...TRANSFER, to: '8' };
  void payOnce({ payment: other, send: hangs });
  await jest.advanceTimersByTimeAsync(1000);
  findInHistory.mockResolvedValue(IN_HISTORY);
  await settled(tellOpenPayments());
  expect(lastText()).toMatch('was successful');
});

it('tells a member whose session ended at their next sign-in, and nobody else', async () => {
  const answer = payOnce({
    payment: TRANSFER,
    send: async () => {
      // The answer arrives after the sign-out. `pay` keeps the note then, since nobody has heard
      // the result, and that note is what the member is told from later.
      store.dispatch(UserActions.logout());
      return { done: 'receipt' };
    },
  });
  expect(await settled(answer)).toBeUndefined();
  store.dispatch(UserActions.loginSuccess('somebody else'));
  await settled(tellOpenPayments());
  expect(alerts).not.toHaveBeenCalled();
  store.dispatch(UserActions.logout());
  store.dispatch(UserActions.loginSuccess(`M${members}`));
  await settled(tellOpenPayments());
  expect(lastText()).toMatch('no confirmation yet');
});

it.each([
  ['a failure', new Error('No session')],
  ['an answer', { success: false, msg: 'No session' }],
])('takes a payment that never left the phone for refused: %s', async (_, reason) => {
  const failure = callInVain(reason);
  expect(await pay(() => Promise.reject(failure))).toEqual({ refusal: failure });
  // A refusal removes the note, so the next try is sent without a question.
  expect(await pay(pays)).toEqual({ done: 'receipt' });
});

it('asks nobody about a payment of a member who has signed out meanwhile', async () => {
  await pay(losesAnswer);
  alerts.mockClear();
  // Signs out in the middle of the look and finds nothing. Without the check after it, the
  // question would come up for somebody who has gone.
  findInHistory.mockImplementation(async () => void store.dispatch(UserActions.logout()));
  expect(await pay(pays)).toBeUndefined();
  expect(alerts).not.toHaveBeenCalled();
});

it('pays nothing for a member who goes at the last moment', async () => {
  pays.mockClear();
  // The note is written after the last check of the sign-in in `pay`, so this sign-out falls into
  // the gap before sending. There the guard from `guardThisSignIn` has to stop the request.
  jest
    .spyOn(storage, 'setItem')
    .mockImplementationOnce(async () => void store.dispatch(UserActions.logout()));
  expect(await pay(pays)).toBeUndefined();
  expect(pays).not.toHaveBeenCalled();
});

it('pays once when the button is pressed twice', async () => {
  pays.mockClear();
  const first = payOnce({ payment: TRANSFER, send: pays });
  // The first call enters its key in `underWay` before its first await, so the second finds it
  // there even without a pause between them.
  const second = payOnce({ payment: TRANSFER, send: pays });
  expect(await settled(Promise.all([first, second]))).toEqual([{ done: 'receipt' }, undefined]);
  expect(pays).toHaveBeenCalledTimes(1);
});
