/*
 * Checks when a second send of the same single-use thing counts as repeated. The tries share the
 * service's module-wide set of unanswered keys, so what one try leaves behind decides the next
 * result.
 */
import { store } from '../store/store';
import { UserActions } from '../store/userSlice';
import { callInVain } from '../utils/requests/inVain';
import { sendSingleUse } from './singleUse';

const lost = () => Promise.reject(new Error('Lost'));
const isRepeated = async () => (await sendSingleUse('PIN', async () => 'refused')).isRepeated;

it.each([
  ['had no answer', lost, true],
  ['never left the phone', () => Promise.reject(callInVain(new Error('Offline'))), false],
  ['was answered', async () => 'refused', false],
  ['is still under way', () => new Promise(() => {}), true],
])('tells a repeated try from one after another that %s', async (_, send, expected) => {
  // This answered send removes any key that the previous case left in the set.
  await isRepeated();
  void sendSingleUse<unknown>('PIN', send).catch(() => undefined);
  // The send under way never settles, so the test waits one turn of the event loop instead, enough
  // for the rejected ones to be handled.
  await new Promise(setImmediate);
  expect(await isRepeated()).toBe(expected);
});

it('knows whose try had no answer', async () => {
  await sendSingleUse('PIN', lost).catch(() => undefined);
  store.dispatch(UserActions.loginSuccess('10045821', ''));
  expect(await isRepeated()).toBe(false);
});
