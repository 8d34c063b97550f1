/*
 * Tests which prompt a member sees after signing in and what each answer leads to. The helper open
 * fills a real store with a profile, renders ModalList around the text 'Notice' and moves the
 * clock past the password prompt's delay. Requests are answered through the send spy and alerts
 * are caught by a mock. Time moves only through pass, so a check on the outcome of a request needs
 * it first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { systemAlert } from '../../../platform/systemAlert';
import { CredentialCache } from '../../../services/credentialCache';
import { createStore } from '../../../store/store';
import { type MemberProfile, UserActions } from '../../../store/userSlice';
import { ModalList } from './ModalList';

jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
/**
 * The spy sits on the prototype, so it also catches requests from instances that the services
 * create themselves.
 */
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const signOut = jest.fn();
/**
 * The async form lets promises settle between timers, and act applies the state changes that
 * follow.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const consent = () => screen.queryByText('Accept');
const newPassword = () => screen.queryByText('Enter Your New Password');

async function open(profile: MemberProfile) {
  const store = createStore();
  store.dispatch(UserActions.loginSuccess('4104', 2));
  store.dispatch(UserActions.updateProfileInfo(profile));
  render(
    <Provider store={store}>
      <ModalList requiredPromptOnClose={signOut}>
        <Text>Notice</Text>
      </ModalList>
    </Provider>,
  );
  // ModalList queues the password prompt 500 ms after mounting, so 600 ms is enough for both
  // prompts to be waiting.
  await pass(600);
  return store;
}

beforeEach(async () => {
  jest.clearAllMocks();
  await CredentialCache.setLoggedInSessionId('s-1');
  // The clock is replaced only after the session id is stored, so that the awaited call can't hang
  // on a timer that nobody advances.
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it('asks for the consent, then for the new password', async () => {
  await open({ pdps: 'N', pwForceChanged: '1' });
  // Both answers are owed by now, yet only the head of the queue is drawn.
  expect(newPassword()).toBeNull();
  send.mockResolvedValue({ success: true });
  fireEvent.press(screen.getByText('Accept'));
  await pass(600);
  expect(consent()).toBeNull();
  expect(newPassword()).toBeTruthy();
  expect(screen.queryByText('Notice')).toBeNull();
});

it('keeps asking for a consent that was not recorded', async () => {
  await open({ pdps: 'N' });
  // A request that fails and one that is refused must end alike: the consent is still asked for,
  // with one alert each, two in all.
  for (const answer of [Promise.reject(new Error('offline')), Promise.resolve({ success: false })]) {
    send.mockReturnValueOnce(answer);
    fireEvent.press(screen.getByText('Accept'));
    await pass(100);
    expect(consent()).toBeTruthy();
  }
  expect(systemAlert).toHaveBeenCalledTimes(2);
  fireEvent.press(screen.getByText('Decline'));
  expect(signOut).toHaveBeenCalled();
});

it.each<[string, MemberProfile, () => void]>([
  ['the consent', { pdps: 'N' }, () => fireEvent.press(screen.getByText('Accept'))],
  [
    'a new password',
    { pdps: 'Y', pwForceChanged: 1 },
    () => {
      fireEvent.changeText(screen.getByLabelText('New Password'), 'Mountain#42');
      fireEvent.press(screen.getByText('Update'));
    },
  ],
])('leaves it to the sign-in screen to tell that the session has ended at %s', async (_, profile, answer) => {
  const store = await open(profile);
  // The store learns of the ended session before the failed answer arrives, so the prompt has to
  // keep quiet about that failure.
  send.mockImplementationOnce(async () => {
    store.dispatch(UserActions.setSessionExpiredMessage('Please sign in again'));
    return { success: false, isSessionExpired: true, msg: 'Please sign in again' };
  });
  answer();
  await pass(600);
  expect(send).toHaveBeenCalledTimes(1);
  expect(systemAlert).not.toHaveBeenCalled();
});

it('asks a member who owes nothing for nothing', async () => {
  await open({ pdps: 'Y', pwForceChanged: 2 });
  // The second query counts only when the first gives null, so the result is null just when
  // neither prompt is shown.
  expect(consent() ?? newPassword()).toBeNull();
  expect(screen.getByText('Notice')).toBeTruthy();
});
