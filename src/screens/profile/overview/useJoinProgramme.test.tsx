/*
 * Checks what stands between the member and the sign-up: a filled cart and an incomplete profile.
 * Store and alert provider are the real ones, while navigation and requests are mocked. `join`
 * sets the store and calls the hook's function; `answer` then presses a button of the latest
 * native alert.
 */
import { act, renderHook, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { AlertProvider } from '../../../components/dialogs/AlertProvider';
import { goTo } from '../../../navigation/goTo';
import { HomeActions } from '../../../store/homeSlice';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { useJoinProgramme } from './useJoinProgramme';

jest.mock('../../../navigation/goTo', () => ({ goTo: jest.fn() }));
const alert = jest.spyOn(Alert, 'alert');
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');

const PROFILE = { email: 'b@example.com', mobile: '+60125550102', firstName: 'BEN', dob: '19920903' };

/**
 * Each call writes both the cart and the profile anew, so no state of an earlier round remains.
 * The '5' turns up again as `otcid` in the request that clears the cart.
 */
function join({ hasCart = false, dob = PROFILE.dob } = {}) {
  store.dispatch(HomeActions.passOtcid('', hasCart ? '5' : '', ''));
  store.dispatch(UserActions.updateProfileInfo({ ...PROFILE, dob }));
  const { result } = renderHook(useJoinProgramme, { wrapper: AlertProvider });
  act(() => result.current());
}

/**
 * If no button has this text, nothing is pressed and nothing fails here; the expectations that
 * follow have to notice it.
 */
const answer = (button: string) => {
  const buttons = alert.mock.lastCall?.[2] ?? [];
  act(() => buttons.find(({ text }) => text === button)?.onPress?.());
};

beforeEach(() => {
  jest.clearAllMocks();
  send.mockResolvedValue({ isSuccessful: true, success: true });
});

it('opens the sign-up at once when there is no cart', () => {
  join();
  expect(goTo).toHaveBeenCalledWith(expect.objectContaining({ routeName: 'ewallet-activation-screen' }), {
    action: 'signUpEwallet',
  });
});

it('asks before it clears a cart', () => {
  join({ hasCart: true });
  answer('Cancel');
  expect(send).not.toHaveBeenCalled();
  expect(goTo).not.toHaveBeenCalled();

  join({ hasCart: true });
  // Nothing is awaited after this press, so the sign-up must open without waiting for the
  // request's answer.
  answer('Proceed');
  expect(send).toHaveBeenCalledWith('LogOutRemoveTempCart', expect.objectContaining({ otcid: '5' }));
  expect(goTo).toHaveBeenCalled();
});

it('wants a complete profile', async () => {
  join({ dob: '' });
  expect(await screen.findByText(/Please complete your details/)).toBeOnTheScreen();
  expect(goTo).not.toHaveBeenCalled();
});
