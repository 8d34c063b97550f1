import { connectClient } from '../api/mfpAdapterRequest';
import i18n from '../i18n/i18n';
import { AppAnalytics } from '../services/analytics';
import { CredentialCache } from '../services/credentialCache';
import { ErrorLogService } from '../services/errorLog';
import { store } from '../store/store';
import { UserActions } from '../store/userSlice';
import { getErrorMessage } from '../utils/requests/errorMessage';

connectClient({
  readSessionId: CredentialCache.getLoggedInSessionId,
  async endSession(answer) {
    void AppAnalytics.currentInstance.resetUser();
    // The message signs the member out; the sign-in screen shows it.
    store.dispatch(
      UserActions.setSessionExpiredMessage(getErrorMessage(answer) || i18n.t('org.login_expired')),
    );
    await CredentialCache.setLoggedInSessionId('');
  },
  logError: (message) => void ErrorLogService.logError(message),
});
