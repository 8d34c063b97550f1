/*
 * Runs the hook with a real store, while the requests, the navigation and the system alert are
 * replaced. Each test opens the hook with a route's parameters, chooses a contact and confirms,
 * then looks at the request sent and the page opened. Between them they cover linking a card,
 * setting the payment PIN and leaving before the answer.
 */
import { act, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { type AdapterResponse, MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import * as navigation from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { createStore } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import type { ContactAuthParams } from '../params';
import { useContactAuth } from './useContactAuth';

jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const goTo = jest.spyOn(navigation, 'goTo').mockReturnValue(undefined);

async function open(params: ContactAuthParams) {
  const store = createStore();
  store.dispatch(UserActions.loginSuccess('4104', 2));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useContactAuth(params), { wrapper });
  // Lets promises started by the first render settle, such as the lookup of the wallet's contacts,
  // before a test reads the result.
  await act(async () => undefined);
  return result;
}

const otpScreen = expect.objectContaining({ routeName: 'otp-view-screen' });

// Clears the recorded calls but keeps implementations, so the answers set in the PIN test remain
// in place for the test after it.
beforeEach(() => jest.clearAllMocks());

it('sends the code for a found card to its own contact, again after a lost connection', async () => {
  const found = { success: true, result: { email: 'card@example.com', mobile: '' } };
  const choice = await open({ action: 'nricLinkCard', ic: 'P1', result: found });
  // The found card has no mobile number, so this choice must have no effect.
  act(() => void choice.current.choose('mobile'));
  expect(choice.current.method).toBeUndefined();
  act(() => void choice.current.choose('email'));

  send.mockRejectedValueOnce(new Error('Please check your Internet connection.'));
  await act(async () => choice.current.confirm());
  // The third argument holds the buttons of the alert about the lost connection; pressing the
  // first one below tries again.
  const [, , buttons] = jest.mocked(systemAlert).mock.calls[0];
  expect(goTo).not.toHaveBeenCalled();

  send.mockResolvedValueOnce({ success: true, msg: 'Sent', result: { otpExpiry: 90 } });
  // Switched on before the press, so that timers started by the new attempt are fake ones and 500
  // ms can pass at once.
  jest.useFakeTimers();
  buttons?.[0].onPress?.();
  await act(() => jest.advanceTimersByTimeAsync(500));
  jest.useRealTimers();
  expect(send).toHaveBeenLastCalledWith('requestOTP', {
    email: 'card@example.com',
    actionType: '21',
    nricPassport: 'P1',
  });
  expect(goTo).toHaveBeenCalledWith(
    otpScreen,
    expect.objectContaining({ action: '21', type: 'email', otpExpiry: 90, message: 'Sent', result: found }),
  );
});

it('sends the code for the payment PIN to the contact of the wallet account', async () => {
  // Answers by the name of the procedure: 'Auth' supplies the wallet's contacts and 'RequestOTP'
  // confirms the code.
  send.mockImplementation(async (procedure) => {
    if (procedure === 'Auth')
      return { isSuccessful: true, item: { user: { email: 'w@example.com', phoneNumber: '123456789' } } };
    if (procedure === 'RequestOTP')
      return { isSuccessful: true, item: { destination: '60123456789', channel: 'SMS' } };
    return { success: true };
  });
  // The contacts passed here differ from the wallet's on purpose: for this action the hook must
  // ignore them. The wallet's '123456789' is expected back with 60 in front.
  const choice = await open({ action: 'preActivate', email: 'other@example.com', mobile: '+60999' });
  expect(choice.current).toMatchObject({ email: 'w@example.com', mobile: '60123456789' });

  act(() => void choice.current.choose('mobile'));
  await act(async () => choice.current.confirm());
  expect(send).toHaveBeenLastCalledWith(
    'RequestOTP',
    expect.objectContaining({ channel: 'SMS', destination: '60123456789', type: 'SET_PIN' }),
    expect.anything(),
  );
  // The answer holds no expiry, so the 300 comes from the timings that `confirm` passes along.
  expect(goTo).toHaveBeenCalledWith(
    otpScreen,
    expect.objectContaining({ action: 'SET_PIN', otpSentTo: '60123456789', otpExpiry: 300 }),
  );
});

it('opens nothing for a member who has gone back meanwhile', async () => {
  const choice = await open({ action: 'linkCards', email: 'card@example.com' });
  act(() => void choice.current.choose('email'));
  let answer: (sent: AdapterResponse) => void = () => undefined;
  send.mockReturnValueOnce(
    new Promise<AdapterResponse>((resolve) => {
      // Keeps the answer in the test's hands, so that it can arrive after the hook is unmounted.
      answer = resolve;
    }),
  );
  await act(async () => void choice.current.confirm());
  screen.unmount();
  await act(async () => answer({ success: true, result: {} }));
  expect(goTo).not.toHaveBeenCalled();
});
