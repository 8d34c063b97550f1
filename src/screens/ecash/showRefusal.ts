import i18n from '../../i18n/i18n';
import { systemAlert } from '../../platform/systemAlert';
import { getErrorMessage } from '../../utils/requests/errorMessage';

type Refusal = { msg?: string | null; msgZH?: string | null } | Error;

/** The casino's words for what it refused. They may hold tags, which the phone's alert would show. */
export const refusalWords = (refusal: Refusal) =>
  refusal instanceof Error ? '' : getErrorMessage(refusal).replace(/<[^>]*>/g, '');

/** Tells what the casino refused, and whatever else the member must know. */
export function showRefusal(answer: Refusal, more = '') {
  const words = refusalWords(answer) || i18n.t('auth.went_wrong');
  systemAlert(i18n.t('ecash.alertTitle'), more ? `${words}\n\n${more}` : words);
}
