import { useTranslation } from 'react-i18next';
import { useInFront } from '../../utils/waiting/useInFront';
import { offerWayOn } from '../failureDialog';

/** Opens the page that takes a code which has just been sent, or offers it to a guest who has gone elsewhere meanwhile. */
export function useCodePage() {
  const { t } = useTranslation();
  const isInFront = useInFront();
  return (message: string, open: () => void) => {
    if (isInFront()) open();
    else offerWayOn(message || t('otp.otp_sent'), t('otp.enterOtp'), open);
  };
}
