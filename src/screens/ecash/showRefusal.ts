import i18n from '../../i18n/i18n';
import { systemAlert } from '../../platform/systemAlert';
import { getErrorMessage } from '../../utils/requests/errorMessage';

/**
 * The casino's words for what it refused, and whatever else the member must know. The words may hold tags, which the
 * phone's alert would show.
 */
export function showRefusal(answer: { msg?: string | null; msgZH?: string | null }, more = '') {
  const words = getErrorMessage(answer).replace(/<[^>]*>/g, '') || i18n.t('auth.went_wrong');
  systemAlert(i18n.t('ecash.alertTitle'), more ? `${words}\n\n${more}` : words);
}
