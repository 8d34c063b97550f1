import { connectClient } from '../api/mfpAdapterRequest';
import i18n from '../i18n/i18n';
import { wasAccountDeleted } from '../services/account/lostDeletion';
import { AppAnalytics } from '../services/analytics';
import { CredentialCache } from '../services/credentialCache';
import { ErrorLogService } from '../services/errorLog';
import { store } from '../store/store';
import { UserActions } from '../store/userSlice';
import { getErrorMessage } from '../utils/requests/errorMessage';
import { forThisSignIn } from '../utils/waiting/currentSignIn';

connectClient({
  readSessionId: CredentialCache.getLoggedInSessionId,
  async endSession(answer) {
    const isStillThere = forThisSignIn();
    void AppAnalytics.currentInstance.resetUser();
    // First, so that the answers to other calls don't end the same session again.
    await CredentialCache.setLoggedInSessionId('').catch(() => undefined);
    const message = (await wasAccountDeleted().catch(() => false))
      ? i18n.t('profile.account_deleted')
      : getErrorMessage(answer);
    // The message signs the member out; the sign-in screen shows it.
    if (isStillThere())
      store.dispatch(UserActions.setSessionExpiredMessage(message || i18n.t('org.login_expired')));
  },
  logError: (message) => void ErrorLogService.logError(message),
});
