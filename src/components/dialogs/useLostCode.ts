import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { systemAlert } from '../../platform/systemAlert';

/**
 * The answer to a request for a one-time code may get lost although the code arrives. Another one is then refused
 * for a while: the member is told so, and can enter the one that came.
 */
export function useLostCode() {
  const { t } = useTranslation();
  const lostTo = useRef<string>(undefined);
  return {
    /** Call it when the request for a code to this contact broke off. */
    mayArriveAt(contact?: string) {
      lostTo.current = contact;
    },
    /** Tells a refusal together with the way to the page that takes the code; false when no code can have come. */
    offerPage(contact: string | undefined, refusal: string, openPage: () => void) {
      if (!contact || lostTo.current !== contact) return false;
      systemAlert('', refusal, [
        { text: t('button.close_text'), style: 'cancel' },
        { text: t('otp.enterOtp'), onPress: openPage },
      ]);
      return true;
    },
  };
}
