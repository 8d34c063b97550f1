/*
 * Keeps the sign-up form and the chosen kind of account, and decides what a tap on the create
 * button leads to. A problem ends in an alert; otherwise an online account has its code sent at
 * once, while a card goes to the screen for the code's method first.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAlert } from '../../../components/dialogs/AlertProvider';
import { goTo } from '../../../navigation/goTo';
import { AUTH_NAV } from '../../../navigation/routes';
import { passwordRulesHtml } from './passwordRulesHtml';
import { type AccountKind, EMPTY_FORM, findProblem, requestOf, type SignUpForm } from './signUpForm';
import { useSignUpCode } from './useSignUpCode';

export function useSignUp() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const { isBusy, sendCode } = useSignUpCode(showAlert);
  const [form, setForm] = useState(EMPTY_FORM);
  const [kind, setKind] = useState<AccountKind>('online');

  // Merges into the latest state, so two changes before the next render don't undo each other.
  const change = (fields: Partial<SignUpForm>) => setForm((held) => ({ ...held, ...fields }));

  function submit() {
    const problem = findProblem(form, kind);
    // Comes before the general alert, because this problem is told as a list of rules in HTML.
    if (problem?.text === 'validation.passwordInvalid') return showAlert(passwordRulesHtml(t));
    if (problem) return showAlert(t(problem.text, problem.field && { fieldName: t(problem.field) }));
    const request = requestOf(form, kind);
    if (kind === 'card') return goTo(AUTH_NAV.signUpOtpMethodScreen, { requestData: request });
    return sendCode(request);
  }

  return {
    form,
    change,
    kind,
    switchKind: () => setKind(kind === 'online' ? 'card' : 'online'),
    isBusy,
    submit,
  };
}
