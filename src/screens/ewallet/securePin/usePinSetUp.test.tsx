/*
 * Runs usePinSetUp against a faked adapter and checks which procedures are sent, what the member
 * is told and where the app goes. Tests put answers into a shared table by procedure name, and a
 * procedure without an entry succeeds. The store is the real one, so choosePin first gives it a
 * known profile. Navigation is replaced by spies, since no navigator is mounted.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { type AdapterResponse, MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { AlertProvider } from '../../../components/dialogs/AlertProvider';
import * as navigation from '../../../navigation/goTo';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { usePinSetUp } from './usePinSetUp';

const answers: Record<string, unknown> = {};
/** The procedure whose next answer gets lost. */
let losesOneOf = '';
/**
 * The entry is read before the loss is checked, so a getter in answers runs as if something
 * happened while the request was under way. A loss clears its own mark, so that the next try gets
 * an answer.
 */
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest').mockImplementation(async (procedure) => {
  const answer = answers[procedure] ?? { success: true, isSuccessful: true };
  if (answer instanceof Error) throw answer;
  if (procedure === losesOneOf) {
    losesOneOf = '';
    throw lost;
  }
  return answer as AdapterResponse;
});
const goToFirst = jest.spyOn(navigation, 'goToFirst').mockReturnValue(undefined);
const dispatch = jest.spyOn(navigation.navigationRef, 'dispatch').mockReturnValue(undefined);
const calls = (procedure: string) => send.mock.calls.filter(([name]) => name === procedure).length;

/**
 * Delivered and yet refused: isSuccessful is true, and only the error tells that the PIN wasn't
 * taken.
 */
const usedCode = { isSuccessful: true, error: { message: 'The OTP is invalid.' } };
const lost = new Error('Please check your Internet connection.');
/**
 * Has no sessionId, so the first test can show that the one in the store survives the refresh.
 */
const profile = { oneId: '41', eWalletStatus: 2, linkedCards: [{ cardId: '30001234', cardType: '31A' }] };

function choosePin(pin = '246802', confirmation = pin) {
  store.dispatch(UserActions.updateProfileInfo({ sessionId: 'kept', eWalletStatus: 0 }));
  const { result } = renderHook(() => usePinSetUp({ otp: '123456', action: 'SET_PIN' }), {
    wrapper: AlertProvider,
  });
  // The entries need a render of their own before confirm, which reads the pin and confirmation of
  // the render that it belongs to. For the same reason confirm is looked up in result.current at
  // each call.
  act(() => {
    result.current.enterPin(pin);
    result.current.enterConfirmation(confirmation);
  });
  return { form: result, confirm: () => act(async () => result.current.confirm()) };
}

beforeEach(() => {
  // Clears the recorded calls but keeps the fake implementations, which are set only once for the
  // file.
  jest.clearAllMocks();
  for (const procedure of Object.keys(answers)) delete answers[procedure];
  answers.activateEwallet = { isSuccessful: true, success: true, result: profile };
});

it('sets the PIN, activates the wallet, and keeps the session', async () => {
  await choosePin().confirm();
  expect(send).toHaveBeenCalledWith(
    'ProfileRegisterPaymentPin',
    expect.objectContaining({ pin: '246802', verificationCode: '123456' }),
    undefined,
  );
  expect(store.getState().user).toMatchObject({
    memberid: '30001234',
    profile: { eWalletStatus: 2, sessionId: 'kept' },
  });
  expect(goToFirst).toHaveBeenCalled();
});

it('activates no wallet for whoever signs in meanwhile', async () => {
  // Gives undefined after signing out, so the fake falls back to its successful answer: the PIN is
  // accepted, but the member has gone.
  const leave = () => void store.dispatch(UserActions.logout());
  // It has to be enumerable for Object.keys to find it in beforeEach, and configurable for delete
  // to remove it there.
  Object.defineProperty(answers, 'ProfileRegisterPaymentPin', {
    get: leave,
    configurable: true,
    enumerable: true,
  });
  await choosePin().confirm();
  expect(calls('ProfileRegisterPaymentPin')).toBe(1);
  expect(calls('activateEwallet')).toBe(0);
});

it('tells why the wallet was not activated, and stays', async () => {
  answers.activateEwallet = { isSuccessful: true, success: false, msg: 'The wallet is being serviced.' };
  await choosePin().confirm();
  expect(await screen.findByText(/being serviced/)).toBeOnTheScreen();
  expect(goToFirst).not.toHaveBeenCalled();
});

// The first pair agrees but is too short; in the second only the confirmation is.
it.each([
  ['12345', '12345'],
  ['246802', '24680'],
])('waits for two entries of six digits: %s, %s', (pin, confirmation) => {
  expect(choosePin(pin, confirmation).form.current.canConfirm).toBe(false);
});

// Both entries have six digits, so only the comparison in confirm can stop them.
it('sends nothing when the entries differ', async () => {
  await choosePin('246802', '246803').confirm();
  expect(await screen.findByText(/must be same/)).toBeOnTheScreen();
  expect(send).not.toHaveBeenCalled();
});

it('leads back to where another code can be had after a refused one', async () => {
  answers.ProfileRegisterPaymentPin = usedCode;
  await choosePin().confirm();
  fireEvent.press(await screen.findByRole('button', { name: 'OK' }));
  // A count of 2 takes away this page and the one that took the code.
  await waitFor(() =>
    expect(dispatch).toHaveBeenCalledWith(expect.objectContaining({ type: 'POP', payload: { count: 2 } })),
  );
  expect(calls('activateEwallet')).toBe(0);
});

it('says after a lost answer that the refused second try may mean a PIN that is set', async () => {
  const { confirm } = choosePin();
  losesOneOf = 'ProfileRegisterPaymentPin';
  await confirm();
  expect(await screen.findByText(/No confirmation came/)).toBeOnTheScreen();
  // The lost answer left no PIN noted as registered, so the second confirm sends the registration
  // again, and its refusal gets the added warning.
  answers.ProfileRegisterPaymentPin = usedCode;
  await confirm();
  expect(
    await screen.findByText(/OTP is invalid. Your earlier try may have set your new PIN/),
  ).toBeOnTheScreen();
});

it('activates again without the used code when only the activation has failed', async () => {
  answers.activateEwallet = { isSuccessful: false };
  const { confirm } = choosePin();
  await confirm();
  expect(goToFirst).not.toHaveBeenCalled();
  answers.activateEwallet = { isSuccessful: true, success: true, result: profile };
  await confirm();
  // Still one registration after two confirms: the second found the same PIN registered and went
  // straight to the activation.
  expect(calls('ProfileRegisterPaymentPin')).toBe(1);
  expect(goToFirst).toHaveBeenCalled();
});
