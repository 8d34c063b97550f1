/*
 * Holds the first answer open at the alert, to prove that the system's question waits for it, then
 * asks a second time.
 */
import { systemAlert } from '../systemAlert';
import { mayReadContacts } from './contactsPermission.android';

jest.mock('../systemAlert', () => ({ systemAlert: jest.fn() }));
const { PermissionsAndroid } = jest.requireActual<typeof import('react-native')>('react-native');

it('tells what happens to the contacts before the first question, and not again at each visit', async () => {
  const told = jest.mocked(systemAlert);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  const ask = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('never_ask_again');
  const reason = { title: 'Contacts', message: 'Their numbers are sent.' };

  const answer = mayReadContacts(reason);
  // Lets the pending permission check and storage read finish, so that the alert has been reached.
  await new Promise(setImmediate);
  expect(told).toHaveBeenCalledWith('Contacts', 'Their numbers are sent.', expect.anything());
  expect(ask).not.toHaveBeenCalled();
  // Presses the button by hand; the mocked alert never does, and `answer` would stay pending.
  told.mock.lastCall?.[2]?.[0].onPress?.();
  expect(await answer).toBe(false);
  expect(ask).toHaveBeenCalledTimes(1);

  // The flag stored by the first visit still holds: the alert stays at one call while the request
  // goes to two.
  await mayReadContacts(reason);
  expect(told).toHaveBeenCalledTimes(1);
  expect(ask).toHaveBeenCalledTimes(2);
});
