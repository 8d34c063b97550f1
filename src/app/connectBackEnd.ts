import { connectClient } from '../api/mfpAdapterRequest';
import { CredentialCache } from '../services/credentialCache';
import { ErrorLogService } from '../services/errorLog';
import { store } from '../store/store';
import { UserActions } from '../store/userSlice';
import { getErrorMessage } from '../utils/errorMessage';

connectClient({
  readSessionId: CredentialCache.getLoggedInSessionId,
  async endSession(answer) {
    // The message signs the member out; the sign-in screen shows it.
    store.dispatch(UserActions.setSessionExpiredMessage(getErrorMessage(answer)));
    await CredentialCache.setLoggedInSessionId('');
  },
  logError: (message) => void ErrorLogService.logError(message),
});
