/*
 * Renders the hook with the real store and a stubbed adapter request, and checks that a
 * confirmation resends the credentials of the sign-in that raised the question.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { AlertProvider } from '../../../components/dialogs/AlertProvider';
import { store } from '../../../store/store';
import { useSignIn } from './useSignIn';

const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');

const wrapper = ({ children }: { children: ReactNode }) => (
  <AlertProvider>
    <Provider store={store}>{children}</Provider>
  </AlertProvider>
);

it('confirms the sign-in that was asked about, whatever the fields hold by then', async () => {
  const { result } = renderHook(useSignIn, { wrapper });
  // Sets the login method directly, as change() does not classify the text.
  const enter = (emailMobile: string) =>
    act(async () => result.current.change({ loginMethod: 'email', emailMobile, password: 'Guest-1234' }));
  await enter('ben@example.com');
  // Makes attempt() open the prompt, whose confirm() holds on to the first address.
  send.mockResolvedValueOnce({ success: false, code: 250, msg: 'Signed in on another device.' });
  await act(() => result.current.signInByPassword());

  // The fields now hold another address; a confirm() that read the form would send this one.
  await enter('aisha@example.com');
  send.mockResolvedValueOnce({ success: false, msg: 'Please try again.' });
  await act(async () => result.current.confirmPrompt());
  expect(send.mock.lastCall?.[1]).toMatchObject({ email: 'ben@example.com', isContinueLogin: true });
});
