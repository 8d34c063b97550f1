/*
 * Runs the password hook against the real store with stubbed requests. It checks when the form can
 * be sent, and what remains of it after a success, a refusal, a lost answer, a failed encryption
 * step or a member who has left the page. `open` renders the hook and fills it in; the tests then
 * call `update` and look at the request, the alerts and the state.
 */
import { act, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { AlertProvider } from '../../../components/dialogs/AlertProvider';
import * as navigation from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import * as crypto from '../../../utils/credentials/credentialCrypto';
import { usePasswordUpdate } from './usePasswordUpdate';

jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
/**
 * The prefix `mock` is needed: Jest moves `jest.mock` calls above the imports and lets their
 * factories use outer variables only with such a name. The value is read when the inner function
 * is called, so a test can still set it beforehand.
 */
let mockIsInFront: boolean;
jest.mock('../../../utils/waiting/useInFront', () => ({ useInFront: () => () => mockIsInFront }));
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const replaceWith = jest.spyOn(navigation, 'replaceWith').mockReturnValue(undefined);

/**
 * The hook needs both: `useAlert` the alert provider, and `useStore` the Redux one.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <AlertProvider>
    <Provider store={store}>{children}</Provider>
  </AlertProvider>
);
const NEW = 'Mountain#42';

/**
 * Without a third argument the confirmation matches the new password. All three entries happen in
 * one `act` on the same `result.current`, so each has to build on the one before it instead of on
 * the rendered state.
 */
function open(old: string, next: string, confirmation = next) {
  const { result } = renderHook(() => usePasswordUpdate('updateProfileScreen'), { wrapper });
  act(() => {
    result.current.enter('old', old);
    result.current.enter('new', next);
    result.current.enter('confirmation', confirmation);
  });
  return result;
}

beforeEach(() => {
  jest.clearAllMocks();
  mockIsInFront = true;
});

// Each row after the first spoils one thing: an old password of 7 characters where 8 are needed, a
// new one without a special character, one with a space, and a confirmation that differs only in
// its capital letter.
it.each([
  ['Guest-1234', NEW, NEW, true],
  ['Guest-1', NEW, NEW, false],
  ['Guest-1234', 'Mountain42', 'Mountain42', false],
  ['Guest-1234', 'Mountain #42', 'Mountain #42', false],
  ['Guest-1234', NEW, NEW.toLowerCase(), false],
])('old "%s", new "%s", again "%s": can be sent is %s', (old, next, confirmation, canUpdate) => {
  expect(open(old, next, confirmation).current.canUpdate).toBe(canUpdate);
});

it('names the mobile number of a member without an e-mail address, and keeps no password afterwards', async () => {
  // The store is shared by the whole file and not reset, so this profile is still there for the
  // tests that run afterwards.
  store.dispatch(UserActions.updateProfileInfo({ email: '', mobile: '+60125550102', sessionId: 's1' }));
  const form = open('Guest-1234', NEW);
  send.mockResolvedValueOnce({ success: true });
  await act(() => form.current.update());
  const request = send.mock.lastCall?.[1];
  expect(request).toMatchObject({ type: 'update', mobile: '60125550102', sessionId: 's1' });
  // An empty address has to be left out of the request altogether, not sent as an empty text.
  expect(request).not.toHaveProperty('email');
  expect(form.current.passwords).toEqual({ old: '', new: '', confirmation: '' });
  expect(replaceWith).toHaveBeenCalledWith(expect.anything(), {
    mode: 'update',
    screen: 'updateProfileScreen',
  });
});

it('is ready for another try when a password can’t be protected', async () => {
  jest.spyOn(crypto, 'credentialCrypto').mockResolvedValueOnce({ code: 500, result: 'No key' } as never);
  const form = open('Guest-1234', NEW);
  await act(() => form.current.update());
  expect(systemAlert).toHaveBeenCalledWith('Oops!', 'No key');
  // `canUpdate` can only be true if the typed passwords are still there, so this also checks that
  // they were kept.
  expect(form.current).toMatchObject({ isBusy: false, canUpdate: true });
});

it('moves nobody who has left the page, and tells them that the new password holds', async () => {
  mockIsInFront = false;
  const form = open('Guest-1234', NEW);
  send.mockResolvedValueOnce({ success: true });
  await act(() => form.current.update());
  expect(await screen.findByText(/Password Updated Successfully/)).toBeTruthy();
  expect(replaceWith).not.toHaveBeenCalled();
  expect(form.current.isBusy).toBe(false);
});

it('keeps what was typed after a lost answer, and says at a refusal that the first try may have worked', async () => {
  const form = open('Guest-1234', NEW);
  send.mockRejectedValueOnce(new Error('Please check your Internet connection.'));
  await act(() => form.current.update());
  expect(await screen.findByText(/No confirmation came/)).toBeTruthy();
  expect(form.current).toMatchObject({ canUpdate: true, isBusy: false });
  // An answer that says no, unlike the rejection above, which brought no answer at all. Only
  // because that first try stayed open does the refusal get its extra sentence.
  send.mockResolvedValueOnce({ success: false, msg: 'Your current password is incorrect.' });
  await act(() => form.current.update());
  expect(await screen.findByText(/is incorrect. Your earlier try may have worked/)).toBeTruthy();
});
