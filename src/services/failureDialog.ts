import i18n from '../i18n/i18n';
import { systemAlert } from '../platform/systemAlert';

/** The system dialog for whatever went wrong: in the server's words, else in general ones. */
export const showFailureDialog = (words?: string) =>
  systemAlert(i18n.t('auth.oops_text'), words || i18n.t('auth.went_wrong'));
