import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { type OtpRequestResult, REQUEST_OTP } from '../../../services/account/oneTimePasswords';
import { askForCode, offerCodePage } from '../../../services/account/sentCodes';
import { showFailureDialog } from '../../../services/failureDialog';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { ContactAuthParams } from '../params';
import { usePinCode } from './usePinCode';
import { type Contacts, NO_CONTACTS, useWalletContacts } from './useWalletContacts';

const { linkCards, zinSetPIN } = AppConfig.otpActionTypes;

type Method = 'email' | 'mobile';

function givenContacts({ action, email = '', mobile = '', result }: ContactAuthParams): Contacts {
  if (action === 'linkCards') return { email, mobile };
  const found = action === 'nricLinkCard' ? result?.result : undefined;
  return found ? { email: found.email ?? '', mobile: found.mobile ?? '' } : NO_CONTACTS;
}

/** The choice of a contact before a card is linked, or before the payment PIN of a linked card is set. */
export function useContactAuth(params: ContactAuthParams) {
  const { t } = useTranslation();
  const tellFailure = useLostConnection();
  const isLinking = params.action === 'linkCards' || params.action === 'nricLinkCard';
  const walletContacts = useWalletContacts(!isLinking);
  const contacts = isLinking ? givenContacts(params) : (walletContacts ?? NO_CONTACTS);
  const [method, setMethod] = useState<Method>();
  const [isLinkBusy, setIsLinkBusy] = useState(false);
  const begin = useLatestOnly();
  const pinCode = usePinCode({
    refusal: (message) => systemAlert('', message || t('auth.went_wrong')),
    failure: showFailureDialog,
  });

  async function sendLinkCode(type: Method) {
    const { email, mobile } = contacts;
    const { ic = '' } = params;
    const isCurrent = begin();
    const openCodePage = (sent: OtpRequestResult = {}, message = '') => {
      const request = { email, mobile, ic, type };
      const requestData = { ...request, actionType: linkCards, action: linkCards };
      goTo(PROFILE_STACK_NAV.otpViewScreen, {
        otpSentPlatform: type,
        ...params,
        ...request,
        ...sent,
        action: linkCards,
        message,
        requestData,
      });
    };
    setIsLinkBusy(true);
    try {
      const { answer, earlier } = await askForCode(linkCards, contacts[type], () =>
        REQUEST_OTP(email, mobile, type, linkCards, ic),
      );
      if (!isCurrent()) return;
      const message = getErrorMessage(answer);
      const refusal = message || t('auth.went_wrong');
      if (isTrue(answer.success)) openCodePage(answer.result, message);
      else if (!offerCodePage(earlier, refusal, openCodePage)) systemAlert('', refusal);
    } catch (error) {
      if (!isCurrent()) return;
      tellFailure(error, () => sendLinkCode(type));
    }
    setIsLinkBusy(false);
  }

  return {
    ...contacts,
    method,
    choose: (next: Method) => contacts[next] && setMethod(next),
    isBusy: !walletContacts || isLinkBusy || pinCode.isBusy,
    confirm() {
      if (!method) return;
      if (isLinking) return sendLinkCode(method);
      return pinCode.send(method, contacts[method], zinSetPIN, { nextResend: 60, otpExpiry: 300 });
    },
  };
}
