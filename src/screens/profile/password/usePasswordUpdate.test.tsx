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
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const replaceWith = jest.spyOn(navigation, 'replaceWith').mockReturnValue(undefined);

const wrapper = ({ children }: { children: ReactNode }) => (
  <AlertProvider>
    <Provider store={store}>{children}</Provider>
  </AlertProvider>
);
const NEW = 'Mountain#42';

function open(old: string, next: string, confirmation = next) {
  const { result } = renderHook(() => usePasswordUpdate('updateProfileScreen'), { wrapper });
  act(() => {
    result.current.enter('old', old);
    result.current.enter('new', next);
    result.current.enter('confirmation', confirmation);
  });
  return result;
}

beforeEach(() => jest.clearAllMocks());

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
  store.dispatch(UserActions.updateProfileInfo({ email: '', mobile: '+60125550102', sessionId: 's1' }));
  const form = open('Guest-1234', NEW);
  send.mockResolvedValueOnce({ success: true });
  await act(() => form.current.update());
  const request = send.mock.lastCall?.[1];
  expect(request).toMatchObject({ type: 'update', mobile: '60125550102', sessionId: 's1' });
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
  expect(form.current).toMatchObject({ isBusy: false, canUpdate: true });
});

it.each([
  ['the new password holds', { success: false, code: 250 }, true],
  ['the old one still holds', { success: false, code: 401 }, false],
])('finds out after a lost answer that %s', async (_, signIn, isChanged) => {
  const form = open('Guest-1234', NEW);
  send.mockRejectedValueOnce(new Error('Please check your Internet connection.'));
  await act(() => form.current.update());
  send.mockResolvedValueOnce({ success: false, msg: 'Your current password is incorrect.' });
  send.mockResolvedValueOnce(signIn);
  await act(() => form.current.update());
  expect(send.mock.lastCall?.[0]).toBe('loginV2');
  expect(replaceWith).toHaveBeenCalledTimes(isChanged ? 1 : 0);
  if (!isChanged) expect(await screen.findByText(/current password is incorrect/)).toBeTruthy();
});

it('doesn’t call the old password wrong when an earlier new one may hold', async () => {
  const form = open('Guest-1234', NEW);
  send.mockRejectedValueOnce(new Error('Please check your Internet connection.'));
  await act(() => form.current.update());
  act(() => form.current.enter('new', 'Valley#4242'));
  send.mockResolvedValueOnce({ success: false, msg: 'Your current password is incorrect.' });
  await act(() => form.current.update());
  expect(await screen.findByText(/Please use the new password at your next login/)).toBeTruthy();
});
