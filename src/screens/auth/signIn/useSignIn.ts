/*
 * Runs the sign-in form: holds its fields, sends a password or sensor sign-in and handles the
 * answer. Both ways go through attempt(), which gives its send function a flag that says whether
 * the member has confirmed ending another session. When the service asks for that confirmation,
 * attempt() stores a prompt whose confirm() calls it again with the same send function and the
 * flag set. Other refusals and errors become an alert.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { setItem } from '../../../platform/storage/plainStorage';
import { type AccountResponse, CONFIRM_SIGN_IN } from '../../../services/account/accountTypes';
import { authenticateBio, login } from '../../../services/account/session';
import { AppAnalytics } from '../../../services/analytics';
import { CredentialCache } from '../../../services/credentialCache';
import { useAppDispatch } from '../../../store/hooks';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { BIOMETRY_KINDS } from './biometryKinds';
import { readRememberedIdentifier } from './rememberedIdentifier';
import { credentialsOf, EMPTY_FORM, type SignInForm } from './signInForm';
import { useBiometryType } from './useBiometryType';

/** The service's question before it ends a session elsewhere, and the sign-in that it was asked about. */
type Prompt = { message: string; confirm: () => Promise<void> };

/** The form and the two ways to sign in. The navigator leaves the screen once the store has the member. */
export function useSignIn() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const dispatch = useAppDispatch();
  const biometryType = useBiometryType();
  const [form, setForm] = useState(EMPTY_FORM);
  const [isBusy, setIsBusy] = useState(false);
  const [prompt, setPrompt] = useState<Prompt>();

  // Merges into the latest state, so two patches in a row do not undo each other's fields.
  const change = (fields: Partial<SignInForm>) => setForm((held) => ({ ...held, ...fields }));

  useEffect(() => {
    readRememberedIdentifier().then(
      (remembered) => setForm((held) => ({ ...held, ...remembered })),
      () => undefined,
    );
  }, []);

  /** Sends a sign-in. The button stays busy after a success, until the navigator replaces the screen. */
  async function attempt(send: (isContinueLogin: boolean) => Promise<AccountResponse>, isConfirmed = false) {
    setIsBusy(true);
    try {
      const answer = await send(isConfirmed);
      if (isTrue(answer.success) && answer.result) return;
      // A success that carries no result is treated as an error.
      if (isTrue(answer.success)) showAlert(t('error.defaultErrorMessage'));
      else if (Number(answer.code) === CONFIRM_SIGN_IN)
        setPrompt({ message: getErrorMessage(answer), confirm: () => attempt(send, true) });
      else showAlert(getErrorMessage(answer));
    } catch {
      showAlert(t('error.defaultErrorMessage'));
    }
    setIsBusy(false);
  }

  function signInByPassword() {
    // Taken at the press and kept by the closure, so that a confirmation sends these even when the
    // fields have changed since.
    const credentials = credentialsOf(form);
    return attempt(async (isContinueLogin) => {
      const answer = await login(dispatch, { ...credentials, isContinueLogin });
      // The home screen greets the member with a notice once.
      await setItem('loginNoticePrompt', 'true').catch(() => undefined);
      if (!isTrue(answer.success))
        void AppAnalytics.currentInstance.trackEvent(`Login via ${credentials.type} failed`);
      return answer;
    });
  }

  async function signInByBiometrics() {
    // Without a stored token no request is sent, and the member gets a message that names the
    // sensor, or the general 'Biometrics' label while no type is known.
    if (!(await CredentialCache.getBiometriceLoginToken())) {
      const sensor = t(BIOMETRY_KINDS[biometryType ?? 'Biometrics'].label);
      showAlert(t('authScreen.enabledBiometrics', { biometryType: sensor }));
      return;
    }
    await attempt((isContinueLogin) => authenticateBio(dispatch, { isContinueLogin }));
  }

  return {
    form,
    change,
    isBusy,
    biometryType,
    prompt,
    // A chosen tab starts from EMPTY_FORM, so the password and any typed identifier are gone.
    // Index 0 starts as 'mobile', and enterContact() turns that into 'email' once an address is
    // typed.
    selectTab: (index: number) =>
      setForm({ ...EMPTY_FORM, loginMethod: index === 0 ? 'mobile' : 'memberId' }),
    signInByPassword,
    signInByBiometrics,
    // The prompt is not cleared here, so it stays up while the request runs; closePrompt() takes
    // it away.
    confirmPrompt: () => prompt?.confirm(),
    closePrompt: () => setPrompt(undefined),
  };
}
