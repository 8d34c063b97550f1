/*
 * Tests the two contact hooks against the real store, with requests, navigation and alerts
 * replaced by mocks. A test sets the answers of the server, calls the hook as a page would, and
 * then looks at what was sent, which page was opened and what the alert said. Buttons of an alert
 * are pressed by calling the handler recorded with them. The store is shared by the tests, so what
 * one of them dispatches is still there for the next.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import * as navigation from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { useContactChange } from './useContactChange';
import { useContactSync } from './useContactSync';

jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
/**
 * Spied on at the prototype, so that it catches the requests of whichever adapter instance the
 * services use.
 */
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const goTo = jest.spyOn(navigation, 'goTo').mockReturnValue(undefined);

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
/**
 * Compares the route's name alone, so that other properties of the route don't matter to a test.
 */
const route = (routeName: string) => expect.objectContaining({ routeName });

// Forgets the recorded calls but keeps the implementations: goTo still returns undefined without
// navigating, and an answer set with mockResolvedValue outlives its test.
beforeEach(() => jest.clearAllMocks());

// In the second row the code has four digits, +1809, and must not be cut to +1. The third has no
// code at all: the number stays whole, with its leading zero, and +60 is assumed. None can be
// confirmed, as nothing has been typed yet.
it.each([
  ['+60125550102', '+60', '125550102'],
  ['+18095550102', '+1809', '5550102'],
  ['0125550102', '+60', '0125550102'],
])('splits the present number %s', (mobile, countryCode, number) => {
  const { result } = renderHook(() => useContactChange({ type: 'mobile', mobile }), { wrapper });
  expect(result.current).toMatchObject({ countryCode, number, canConfirm: false });
});

it('has the code sent to the new number, again after a lost connection', async () => {
  const params = { type: 'mobile', mobile: '+60125550102', ic: 'P1', screen: 'updateProfileScreen' } as const;
  const { result } = renderHook(() => useContactChange(params), { wrapper });
  act(() => result.current.enterNumber('+60 12-555 0777'));
  expect(result.current).toMatchObject({ number: '125550777', canConfirm: true });

  // The first request fails, so the alert offers to repeat it; its first button is pressed further
  // down.
  send.mockRejectedValueOnce(new Error('Please check your Internet connection.'));
  await act(() => result.current.requestCode());
  expect(result.current.isBusy).toBe(false);
  send.mockResolvedValueOnce({ success: true, msg: 'Sent', result: { otpExpiry: 90 } });
  // Switched on before the button is pressed, so that the pause before the repeat runs on the fake
  // clock; 500 ms are enough to get past it.
  jest.useFakeTimers();
  jest.mocked(systemAlert).mock.lastCall?.[2]?.[0].onPress?.();
  await act(() => jest.advanceTimersByTimeAsync(500));
  jest.useRealTimers();
  expect(send).toHaveBeenLastCalledWith('requestOTP', {
    mobile: '+60125550777',
    actionType: '19',
    oneId: '',
  });
  // The code page must get the contact, the page to return to and the server's own message and
  // expiry time.
  expect(goTo).toHaveBeenCalledWith(
    route('otp-view-screen'),
    expect.objectContaining({
      action: 'changeEmailPhone',
      mobile: '+60125550777',
      screen: 'updateProfileScreen',
      message: 'Sent',
      otpExpiry: 90,
    }),
  );
});

it('lets the member enter a code that came although its answer was lost', async () => {
  const { result } = renderHook(() => useContactChange({ type: 'email' }), { wrapper });
  const ask = () => act(() => result.current.requestCode());
  act(() => result.current.enterEmail('new@example.com'));
  send.mockRejectedValueOnce(new Error('Please check your Internet connection.'));
  await ask();
  // Stays the answer to each further request. The single answer set later goes before it once, and
  // then this one returns.
  send.mockResolvedValue({ success: false, msg: 'Please wait 59 seconds' });
  await ask();
  const [, words, buttons] = jest.mocked(systemAlert).mock.lastCall ?? [];
  expect(words).toBe('Please wait 59 seconds');
  buttons?.find(({ text }) => text === 'Enter OTP')?.onPress?.();
  expect(goTo).toHaveBeenCalledWith(
    route('otp-view-screen'),
    expect.objectContaining({ email: 'new@example.com', otpSentPlatform: 'email' }),
  );

  // A refusal other than the request to wait brings an alert with only two arguments, hence no
  // button to the code page.
  send.mockResolvedValueOnce({ success: false, msg: 'This email address is already registered.' });
  await ask();
  expect(jest.mocked(systemAlert).mock.lastCall).toEqual(['', 'This email address is already registered.']);
  // The lost answer belonged to the former address. For this one no code can be under way, so the
  // same words come without the button.
  act(() => result.current.enterEmail('other@example.com'));
  await ask();
  expect(jest.mocked(systemAlert).mock.lastCall).toEqual(['', 'Please wait 59 seconds']);
});

it('shows the contact that was chosen of two, and lets the member choose again after a refusal', async () => {
  // The first name is there to show that the sync changes the contact and leaves the rest of the
  // profile alone.
  store.dispatch(UserActions.updateProfileInfo({ mobile: '+60111111111', firstName: 'IVAN' }));
  const contacts = { orgContact: '+60111111111', drsContact: '+60122222222' };
  const { result } = renderHook(() => useContactSync({ types: 'mobile', result: contacts }), { wrapper });

  send.mockResolvedValueOnce({ success: false, msg: 'Taken' });
  await act(() => result.current.sync());
  // DRS was never chosen by hand: it is preselected because that account has a contact.
  expect(send.mock.lastCall?.[1]).toMatchObject({ contactType: 'mobile', syncSource: 'DRS' });
  expect(goTo).not.toHaveBeenCalled();

  // Going to the other contact and back shows that the choice is still open after the refusal.
  act(() => result.current.choose('ORG'));
  act(() => result.current.choose('DRS'));
  send.mockResolvedValueOnce({ success: true });
  await act(() => result.current.sync());
  expect(store.getState().user.profile).toMatchObject({ mobile: '+60122222222', firstName: 'IVAN' });
  expect(goTo).toHaveBeenCalledWith(route('reward-account-success-screen'), expect.anything());
});
