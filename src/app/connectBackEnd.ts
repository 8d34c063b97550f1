import { connectClient } from '../api/mfpAdapterRequest';
import i18n from '../i18n/i18n';
import { AppAnalytics } from '../services/analytics';
import { CredentialCache } from '../services/credentialCache';
import { ErrorLogService } from '../services/errorLog';
import { store } from '../store/store';
import { UserActions } from '../store/userSlice';
import { getErrorMessage } from '../utils/requests/errorMessage';
import { forThisSignIn } from '../utils/waiting/currentSignIn';

/**
 * Loaded only when it is needed, to keep the start short. No screen may import the same file: a browser would then look
 * for it among what comes with the first screen of the tabs.
 */
async function wasAccountDeleted() {
  try {
    return await (await import('../services/account/lostDeletion')).wasAccountDeleted();
  } catch {
    return false;
  }
}

connectClient({
  readSessionId: CredentialCache.getLoggedInSessionId,
  async endSession(answer) {
    const isStillThere = forThisSignIn();
    void AppAnalytics.currentInstance.resetUser();
    // First, so that the answers to other calls don't end the same session again.
    await CredentialCache.setLoggedInSessionId('').catch(() => undefined);
    const message = (await wasAccountDeleted()) ? i18n.t('profile.account_deleted') : getErrorMessage(answer);
    // The message signs the member out; the sign-in screen shows it.
    if (isStillThere())
      store.dispatch(UserActions.setSessionExpiredMessage(message || i18n.t('org.login_expired')));
  },
  logError: (message) => void ErrorLogService.logError(message),
});
