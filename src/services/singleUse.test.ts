import { callInVain } from '../utils/requests/inVain';
import { beginNextSignIn } from '../utils/waiting/currentSignIn';
import { sendSingleUse } from './singleUse';

const lost = () => Promise.reject(new Error('Lost'));
const isRepeated = async () => (await sendSingleUse('PIN', async () => 'refused')).isRepeated;

it.each([
  ['had no answer', lost, true],
  ['never left the phone', () => Promise.reject(callInVain(new Error('Offline'))), false],
  ['was answered', async () => 'refused', false],
  ['is still under way', () => new Promise(() => {}), true],
])('tells a repeated try from one after another that %s', async (_, send, expected) => {
  beginNextSignIn();
  void sendSingleUse<unknown>('PIN', send).catch(() => undefined);
  await new Promise(setImmediate);
  expect(await isRepeated()).toBe(expected);
});

it('forgets with the sign-in what had no answer', async () => {
  await sendSingleUse('PIN', lost).catch(() => undefined);
  beginNextSignIn();
  expect(await isRepeated()).toBe(false);
});
