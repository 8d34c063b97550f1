/*
 * Holds a new e-mail address or mobile number while it is typed, tells whether it can be
 * confirmed, and asks for a code to be sent to it. The present contact fills the fields at first.
 * Sending goes through the shared code request, which is given callbacks for its outcomes: opening
 * the code page, showing a refusal or offering a repeat. The code page gets the request's data
 * along, since nothing is stored here.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useStore } from 'react-redux';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { withoutDialCode } from '../../../components/forms/inputs/FormEmailMobileInput';
import { AppConfig } from '../../../config/appConfig';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { REQUEST_OTP } from '../../../services/account/oneTimePasswords';
import { useCodeRequest } from '../../../services/account/useCodeRequest';
import { showFailureDialog } from '../../../services/failureDialog';
import type { RootState } from '../../../store/store';
import { getMobileDetail } from '../../../utils/member/profileData';
import { isValidEmail, isValidMobile } from '../../../utils/text/validation';
import type { ChangeEmailMobileParams } from './params';

const { changeEmailMobile: actionType } = AppConfig.otpActionTypes;
const action = 'changeEmailPhone';
const { phoneNumberMaxLength } = AppConfig.inputRules;

/** Has a code sent to the new contact; the page that takes the code stores the contact. */
export function useContactChange({ type, ic = '', screen, ...present }: ChangeEmailMobileParams) {
  const store = useStore<RootState>();
  const tellFailure = useLostConnection();
  const { isBusy, requestCode } = useCodeRequest();
  const [email, setEmail] = useState(present.email ?? '');
  // The defaults apply when the split finds no country code: 0125550102 then stays whole beside
  // +60. The initial split runs at the first render only.
  const [{ countryCode = '+60', number = present.mobile ?? '' }, setMobile] = useState(() =>
    getMobileDetail(present.mobile ?? ''),
  );
  const [hasTyped, setHasTyped] = useState(false);

  const mobile = countryCode + number;
  const isValid = type === 'email' ? isValidEmail(email) : isValidMobile(mobile);

  // Hands itself on as the repeat after a failure. It closes over the values of its render, so the
  // repeat sends the contact that failed, whatever has been typed since.
  function sendCode() {
    Keyboard.dismiss();
    const { oneid: oneId } = store.getState().user.customerdetails;
    const request = { email, mobile, type, ic };
    return requestCode({
      action,
      contact: type === 'email' ? email : mobile,
      send: () => REQUEST_OTP(email, mobile, type, actionType, ic, oneId),
      // The order of the spreads counts: `sent` may replace the platform set before it, while the
      // request's own fields replace equal names in `sent`.
      openPage: (sent, message) =>
        goTo(PROFILE_STACK_NAV.otpViewScreen, {
          otpSentPlatform: type,
          ...sent,
          ...request,
          action,
          screen,
          message,
          requestData: { ...request, actionType, oneId },
        }),
      // A refusal without words still has to show something, so it falls back to the general
      // dialog.
      tellRefusal: (message) => (message ? systemAlert('', message) : showFailureDialog()),
      tellFailure: (error) => tellFailure(error, sendCode),
    });
  }

  return {
    email,
    enterEmail(text: string) {
      setHasTyped(true);
      setEmail(text.replace(/\s/g, ''));
    },
    countryCode,
    chooseCountryCode: (code: string) => setMobile({ full: '', number, countryCode: code }),
    number,
    enterNumber(text: string) {
      setHasTyped(true);
      // The dial code goes before the other signs, as long as the plus is still there. With +60,
      // "+60 12-555 0777" ends as 125550777; the digits are then cut to the longest length
      // allowed.
      const digits = withoutDialCode(text, countryCode).replace(/\D/g, '');
      setMobile({ full: '', countryCode, number: digits.slice(0, phoneNumberMaxLength) });
    },
    /** The present contact alone is no change. */
    canConfirm: hasTyped && isValid,
    isBusy,
    requestCode: sendCode,
  };
}
