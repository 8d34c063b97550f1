import i18n from '../../i18n/i18n';
import { systemAlert } from '../../platform/systemAlert';
import { getErrorMessage } from '../../utils/errorMessage';

/** The casino's words for what it refused. They may hold tags, which the phone's alert would show. */
export const showRefusal = (answer: { msg?: string | null; msgZH?: string | null }) =>
  systemAlert(
    i18n.t('ecash.alertTitle'),
    getErrorMessage(answer).replace(/<[^>]*>/g, '') || i18n.t('auth.went_wrong'),
  );
