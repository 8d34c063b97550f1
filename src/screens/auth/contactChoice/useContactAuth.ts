/*
 * Holds the chosen contact and sends a code to it in one of two ways, depending on the action in
 * the parameters. For linking a card, the contacts come from those parameters and the request goes
 * through `requestCode`; for the payment PIN they come from the wallet account and `usePinCode`
 * sends it. Both show a refusal in the same alert and lead to the same page.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { REQUEST_OTP } from '../../../services/account/oneTimePasswords';
import { useCodeRequest } from '../../../services/account/useCodeRequest';
import { showFailureDialog } from '../../../services/failureDialog';
import type { ContactAuthParams } from '../params';
import { usePinCode } from './usePinCode';
import { type Contacts, NO_CONTACTS, useWalletContacts } from './useWalletContacts';

const { linkCards, zinSetPIN } = AppConfig.otpActionTypes;

type Method = 'email' | 'mobile';

/**
 * A card found by its holder's ID brings the contacts in the search result, where a null or
 * missing one becomes an empty string. Without a result there are none to choose from.
 */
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
  // Hooks must run at each render, so linking passes false here instead of skipping the call.
  const walletContacts = useWalletContacts(!isLinking);
  const contacts = isLinking ? givenContacts(params) : (walletContacts ?? NO_CONTACTS);
  const [method, setMethod] = useState<Method>();
  const { isBusy: isLinkBusy, requestCode } = useCodeRequest();
  const tellRefusal = (message?: string) => systemAlert('', message || t('auth.went_wrong'));
  const pinCode = usePinCode({
    refusal: tellRefusal,
    failure: showFailureDialog,
  });

  // The page's `action` is set after the spread parameters, so a route opened with 'nricLinkCard'
  // still passes on the action type for linking.
  function sendLinkCode(type: Method) {
    const { email, mobile } = contacts;
    const { ic = '' } = params;
    const request = { email, mobile, ic, type };
    return requestCode({
      action: linkCards,
      contact: contacts[type],
      send: () => REQUEST_OTP(email, mobile, type, linkCards, ic),
      openPage: (sent, message) =>
        goTo(PROFILE_STACK_NAV.otpViewScreen, {
          otpSentPlatform: type,
          ...params,
          ...request,
          ...sent,
          action: linkCards,
          message,
          requestData: { ...request, actionType: linkCards, action: linkCards },
        }),
      tellRefusal,
      // Trying again repeats the whole request with the `type` of this attempt, without reading
      // `method` anew.
      tellFailure: (error) => tellFailure(error, () => sendLinkCode(type)),
    });
  }

  return {
    ...contacts,
    method,
    // An empty contact is falsy, so choosing it keeps the earlier choice.
    choose: (next: Method) => contacts[next] && setMethod(next),
    isBusy: !walletContacts || isLinkBusy || pinCode.isBusy,
    confirm() {
      if (!method) return;
      if (isLinking) return sendLinkCode(method);
      return pinCode.send(method, contacts[method], zinSetPIN, { nextResend: 60, otpExpiry: 300 });
    },
  };
}
