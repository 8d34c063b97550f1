import './connectBackEnd';
import { MfpAdapterRequest } from '../api/mfpAdapterRequest';
import { AppAnalytics } from '../services/analytics';
import { CredentialCache } from '../services/credentialCache';
import { store } from '../store/store';
import { UserActions } from '../store/userSlice';

it('signs out a member whose session has ended, also when the server gives no words', async () => {
  global.fetch = jest.fn(async (address: string) => ({
    status: 200,
    text: async () =>
      address.endsWith('/token') ? '{"access_token":"granted"}' : '{"success":false,"isSessionExpired":true}',
  })) as unknown as typeof fetch;
  const resetUser = jest.spyOn(AppAnalytics.currentInstance, 'resetUser');
  await CredentialCache.setLoggedInSessionId('s-1');
  store.dispatch(UserActions.loginSuccess('4102', 2));

  await new MfpAdapterRequest('orgAdapter').sendRequest('retrieveMemberInfo');
  expect(store.getState().user).toMatchObject({
    loggedIn: false,
    sessionExpiredMessage: 'Your session has expired. Please log in again.',
  });
  expect(await CredentialCache.getLoggedInSessionId()).toBeFalsy();
  expect(resetUser).toHaveBeenCalled();
});
