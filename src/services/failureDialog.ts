import i18n from '../i18n/i18n';
import { systemAlert } from '../platform/systemAlert';

/** The system dialog for whatever went wrong: in the server's words, else in general ones. */
export const showFailureDialog = (words?: string) =>
  systemAlert(i18n.t('auth.oops_text'), words || i18n.t('auth.went_wrong'));

/** A message that also offers where to go next. */
export const offerWayOn = (message: string, wayOn: string, go: () => void) =>
  systemAlert('', message, [
    { text: i18n.t('button.close_text'), style: 'cancel' },
    { text: wayOn, onPress: go },
  ]);
