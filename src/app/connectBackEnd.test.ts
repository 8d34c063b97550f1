/*
 * Checks what the import of connectBackEnd wires up: an answer that reports an ended session must
 * sign the member out in the store, forget the session and reset the analytics. Requests run
 * through the app's own client, and only fetch is replaced, by answers chosen per procedure.
 */
import './connectBackEnd';
import { MfpAdapterRequest } from '../api/mfpAdapterRequest';
import { deleteAccount } from '../services/account/deletion';
import { AppAnalytics } from '../services/analytics';
import { CredentialCache } from '../services/credentialCache';
import { store } from '../store/store';
import { UserActions } from '../store/userSlice';

/** Gives each procedure's answer, as a text; one without an answer breaks off. */
function answerWith(answers: Record<string, string>) {
  // The last part of the address names the procedure, and "token" for the token call. A missing
  // entry throws as fetch does without a connection.
  global.fetch = jest.fn(async (address: string) => {
    const text = answers[address.split('/').at(-1) ?? ''];
    if (!text) throw new TypeError('Failed to fetch');
    return { status: 200, text: async () => text };
  }) as unknown as typeof fetch;
}

const TOKEN = '{"access_token":"granted"}';
/**
 * Carries no message, so the fallback text of connectBackEnd has to appear.
 */
const ENDED = '{"success":false,"isSessionExpired":true}';

// The store is shared by the tests and each one ends signed out, so the member is signed in anew.
beforeEach(async () => {
  await CredentialCache.setLoggedInSessionId('s-1');
  await CredentialCache.setLastLoginEmail('ben@example.com');
  store.dispatch(UserActions.loginSuccess('4102', 2));
});

it('signs out a member whose session has ended, also when the server gives no words', async () => {
  answerWith({ token: TOKEN, retrieveMemberInfo: ENDED });
  const resetUser = jest.spyOn(AppAnalytics.currentInstance, 'resetUser');

  await new MfpAdapterRequest('orgAdapter').sendRequest('retrieveMemberInfo');
  expect(store.getState().user).toMatchObject({
    loggedIn: false,
    sessionExpiredMessage: 'Your session has expired. Please log in again.',
  });
  expect(await CredentialCache.getLoggedInSessionId()).toBeFalsy();
  expect(resetUser).toHaveBeenCalled();
});

it.each([
  ['went with a deleted account', '{"success":false,"code":401}', 'Your account has been deleted.', null],
  ['ended by itself', '{"success":false,"code":250}', expect.stringContaining('expired'), 'ben@example.com'],
])(
  'finds out, after a deletion without an answer, that the session %s',
  async (_, signIn, message, email) => {
    // The deletion itself has no entry and breaks off. The session then proves ended, and the
    // sign-in's code decides: 401 means a deleted account and clears the email, 250 keeps it.
    answerWith({ token: TOKEN, retrieveSessionInfo: ENDED, authenticateBioV2: signIn });
    await deleteAccount();
    expect(store.getState().user).toMatchObject({ loggedIn: false, sessionExpiredMessage: message });
    expect(await CredentialCache.getLastLoginEmail()).toBe(email);
  },
);
