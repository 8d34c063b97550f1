import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { CredentialCache } from '../../../services/credentialCache';
import { createStore } from '../../../store/store';
import { type MemberProfile, UserActions } from '../../../store/userSlice';
import { ModalList } from './ModalList';

const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const signOut = jest.fn();
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

const consent = () => screen.queryByText('Accept');
const newPassword = () => screen.queryByText('Enter Your New Password');

async function open(profile: MemberProfile) {
  const store = createStore();
  store.dispatch(UserActions.loginSuccess('4104', 2));
  store.dispatch(UserActions.updateProfileInfo(profile));
  render(
    <Provider store={store}>
      <ModalList requiredPromptOnClose={signOut} />
    </Provider>,
  );
  await pass(600);
  return store;
}

beforeEach(async () => {
  await CredentialCache.setLoggedInSessionId('s-1');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

it('asks for the consent, then for the new password', async () => {
  await open({ pdps: 'N', pwForceChanged: '1' });
  expect(newPassword()).toBeNull();
  send.mockResolvedValue({ success: true });
  fireEvent.press(screen.getByText('Accept'));
  await pass(600);
  expect(consent()).toBeNull();
  expect(newPassword()).toBeTruthy();
});

it('keeps asking for a consent that was not recorded', async () => {
  const store = await open({ pdps: 'N' });
  send.mockRejectedValueOnce(new Error('offline'));
  fireEvent.press(screen.getByText('Accept'));
  await pass(100);
  expect(consent()).toBeTruthy();

  send.mockResolvedValueOnce({ success: false });
  fireEvent.press(screen.getByText('Accept'));
  await pass(100);
  expect(consent()).toBeNull();
  act(() => void store.dispatch(UserActions.updateHasNewNotification(true)));
  expect(consent()).toBeTruthy();
  fireEvent.press(screen.getByText('Decline'));
  expect(signOut).toHaveBeenCalled();
});

it('asks a member who owes nothing for nothing', async () => {
  await open({ pdps: 'Y', pwForceChanged: 2 });
  expect(consent() ?? newPassword()).toBeNull();
});
