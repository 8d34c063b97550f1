/*
 * Renders the code screen with the real hook, store and alert provider, while the request adapter,
 * page navigation and the system alert are replaced. Each test opens the screen with its own route
 * params, queues one server answer for each press of "Verify", and moves fake time on so that
 * countdowns and promises can run. The mocks read shared variables when they are called, so a test
 * can change the params or send the member elsewhere halfway through.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { type AdapterResponse, MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { AlertProvider } from '../../../components/dialogs/AlertProvider';
import * as navigation from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { createStore } from '../../../store/store';
import type { OtpScreenParams } from '../params';
import { OtpScreen } from './OtpScreen';

/**
 * The "mock" prefix lets Jest's hoisted factories refer to this variable. It is read at render
 * time, so it must be set before the screen is drawn.
 */
let mockParams: OtpScreenParams;
const mockClosePage = jest.fn();
jest.mock('../../../navigation/useClosePage', () => ({ useClosePage: () => mockClosePage }));
/**
 * Read at each call and not captured, so changing it takes effect on the next tick or answer
 * without a new render.
 */
let mockIsInFront: boolean;
jest.mock('../../../utils/waiting/useInFront', () => ({ useInFront: () => () => mockIsInFront }));
jest.mock('../../../navigation/useParams', () => ({ useParams: () => mockParams }));
// The library stays real except for two hooks, which would otherwise need a navigation container
// around the screen.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ canGoBack: () => true, goBack: jest.fn() }),
  useIsFocused: () => true,
}));

jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
/**
 * Spying on the prototype catches requests from whichever adapter instance sends them.
 */
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const goTo = jest.spyOn(navigation, 'goTo').mockReturnValue(undefined);

/**
 * With the metrics given, the provider draws its children at once and need not wait for a native
 * measurement.
 */
const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * Action "21" leads to the card-linking check. No nextResend is given, so the wait for another
 * code is the default 60 seconds, while the code itself lasts 90.
 */
const LINKING: OtpScreenParams = {
  action: '21',
  type: 'mobile',
  mobile: '+60123',
  ic: 'P1',
  otpExpiry: 90,
  requestData: { mobile: '+60123', type: 'mobile', actionType: '21', ic: 'P1' },
};

/**
 * The async variant lets pending promises settle between timers, and act applies the state changes
 * that follow.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function open(params: OtpScreenParams) {
  mockParams = params;
  render(
    <AlertProvider>
      <Provider store={createStore()}>
        <SafeAreaProvider initialMetrics={METRICS}>
          <OtpScreen />
        </SafeAreaProvider>
      </Provider>
    </AlertProvider>,
  );
  await pass(0);
}

/**
 * The answer is queued for the next request only; later ones get the default from beforeEach. The
 * typed "12a3 4567" loses its letter and space and is cut to "123456".
 */
async function verify(answer: AdapterResponse | Error) {
  if (answer instanceof Error) send.mockRejectedValueOnce(answer);
  else send.mockResolvedValueOnce(answer);
  fireEvent.changeText(screen.getByLabelText('Enter OTP here'), '12a3 4567');
  fireEvent.press(screen.getByRole('button', { name: 'Verify' }));
  await pass(600);
}

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps the implementations, so goTo still leads nowhere.
  jest.clearAllMocks();
  mockIsInFront = true;
  // The member's record, without a linked card.
  send.mockResolvedValue({ success: true, result: {} });
});
afterEach(() => jest.useRealTimers());

it('closes at the third refused code; a lost connection does not count', async () => {
  await open(LINKING);
  await verify({ success: false, msg: 'Wrong code' });
  expect(send.mock.calls[0][1]).toMatchObject({ otp: '123456', mobile: '+60123' });
  await verify(new Error('Please check your Internet connection.'));
  await verify({ success: false, msg: 'Wrong code' });
  expect(mockClosePage).not.toHaveBeenCalled();

  // Refusals counted so far are two, as the rejected request went to the catch branch. This one is
  // the third and closes the page.
  await verify({ success: false, msg: 'Wrong for the last time' });
  expect(mockClosePage).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Wrong for the last time')).toBeTruthy();
});

it('asks which contact is to stay when another record holds one', async () => {
  const result = { orgContact: 'a@example.com' };
  await open(LINKING);
  await verify({ success: false, code: 221, result });
  expect(goTo).toHaveBeenCalledWith(expect.objectContaining({ routeName: 'contact-auth-duplicate-screen' }), {
    types: 'email',
    result,
  });
  // Well past the 90 seconds of the code: the accepted check has stopped the countdown, so nothing
  // closes the page under the next one.
  await pass(200_000);
  expect(mockClosePage).not.toHaveBeenCalled();
});

it('keeps the code after a lost answer, and then says that the first try may have worked', async () => {
  await open(LINKING);
  await verify(new Error('Please check your Internet connection.'));
  expect(screen.getByText(/No confirmation came/)).toBeTruthy();
  expect(screen.getByDisplayValue('123456')).toBeTruthy();
  // The first refusal after a lost answer gets the added sentence. It settles the matter, so the
  // refusal after it is shown plain.
  await verify({ success: false, msg: 'Wrong code.' });
  expect(screen.getByText('Wrong code. If your earlier try has worked, your profile shows it.')).toBeTruthy();
  await verify({ success: false, msg: 'Wrong code.' });
  expect(screen.getByText('Wrong code.')).toBeTruthy();
});

it('sends another code after the wait, with new times, and closes when that expires', async () => {
  await open(LINKING);
  expect(screen.getByText(/1:30/)).toBeTruthy();
  await pass(60_000);
  send.mockResolvedValueOnce({ success: true, result: { otpExpiry: 120 } });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await pass(200);
  expect(send).toHaveBeenLastCalledWith('requestOTP', {
    mobile: '+60123',
    actionType: '21',
    nricPassport: 'P1',
  });
  // The first code had 30 seconds left when the new one was asked for. Surviving 100 more shows
  // that the countdown began again at 120.
  await pass(100_000);
  expect(mockClosePage).not.toHaveBeenCalled();
  await pass(21_000);
  expect(mockClosePage).toHaveBeenCalledTimes(1);
  expect(screen.getByText('OTP verification timeout')).toBeTruthy();
});

it('moves nobody who has gone elsewhere: a linked card is told, an expired code when they are back', async () => {
  await open(LINKING);
  mockIsInFront = false;
  await pass(100_000);
  expect(mockClosePage).not.toHaveBeenCalled();
  // The countdown kept ticking after zero, so the first tick after the return closes the page.
  mockIsInFront = true;
  await pass(1_500);
  expect(mockClosePage).toHaveBeenCalledTimes(1);

  mockIsInFront = false;
  const result = { orgContact: 'a@example.com' };
  await verify({ success: false, code: 221, msg: 'Please choose your primary contact.', result });
  expect(goTo).not.toHaveBeenCalled();
  const [, message, buttons] = jest.mocked(systemAlert).mock.lastCall ?? [];
  expect(message).toBe('Please choose your primary contact.');
  // The last button of the alert carries the way on, and goTo runs only when it is pressed.
  buttons?.at(-1)?.onPress?.();
  expect(goTo).toHaveBeenCalledTimes(1);
});

it('leaves the code of a payment PIN to the wallet', async () => {
  await open({ action: 'FORGET_PIN', otpSentPlatform: 'EMAIL' });
  expect(screen.getByText('Verify your email')).toBeTruthy();
  // The answer queued here is never fetched, because this flow hands the code to the PIN page
  // without a request.
  await verify({});
  expect(send).not.toHaveBeenCalled();
  expect(goTo).toHaveBeenCalledWith(expect.objectContaining({ routeName: 'secure-pin-screen' }), {
    otp: '123456',
    action: 'FORGET_PIN',
  });
});
