/*
 * Changes a member's password on the server. The new password is first turned into a protected
 * form, and nothing is sent if that is refused. The kind of change then decides which proof and
 * identifiers travel along, and every kind ends in the same changePassword request.
 */
import { CHANGE_PASSWORD_TYPE } from '../../utils/credentials/changePasswordType';
import { credentialCrypto } from '../../utils/credentials/credentialCrypto';
import { CredentialCache } from '../credentialCache';
import { showFailureDialog } from '../failureDialog';
import { accountAdapter } from './accountAdapter';
import { contactOf } from './oneTimePasswords';

type PasswordChangeType = (typeof CHANGE_PASSWORD_TYPE)[keyof typeof CHANGE_PASSWORD_TYPE];

/** A password that can't be protected is refused here, with an alert. */
async function protectOrRefuse(password: string) {
  const protectedForms = await credentialCrypto(password);
  if (protectedForms.code === 200) return protectedForms.result.encryptedHashText;
  showFailureDialog(protectedForms.result);
  return undefined;
}

/** Gives no answer when a password was refused before sending; the member has been told. */
export async function CHANGE_PASSWORD(
  type: PasswordChangeType,
  method: string,
  mobile: string,
  email: string,
  password: string,
  oneId = '',
  oldPassword = '',
  sessionId = '',
  pendingRequestCode = '',
) {
  const newPassword = await protectOrRefuse(password);
  // Stops before the old password is looked at, so a refused new password leads to one alert, not
  // two.
  if (!newPassword) return undefined;
  const contact = contactOf(method, email, mobile);

  if (type === CHANGE_PASSWORD_TYPE.RESET)
    return accountAdapter.sendRequest('changePassword', {
      type,
      ...contact,
      newPassword,
      pendingRequestCode,
    });
  // The session comes from the credential cache here; the sessionId argument counts only for the
  // last kind of change below.
  if (type === CHANGE_PASSWORD_TYPE.FORCE)
    return accountAdapter.sendRequest('changePassword', {
      newPassword,
      sessionId: await CredentialCache.getLoggedInSessionId(),
      type,
    });

  // Reset and forced changes have returned by now, so neither needs an old password.
  const currentPassword = await protectOrRefuse(oldPassword);
  if (!currentPassword) return undefined;
  return accountAdapter.sendRequest('changePassword', {
    oneId,
    type,
    ...contact,
    newPassword,
    currentPassword,
    sessionId,
  });
}
