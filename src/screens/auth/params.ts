import type { AccountResponse } from '../../services/account/accountTypes';
import type { FoundCards } from '../../services/account/cards';
import type { OtpRequestResult } from '../../services/account/oneTimePasswords';
import type { PinAction } from '../../services/wallet/activation';
import type { SignUpRequest } from './signUpRequest';

/** The flow that a code belongs to: an action code of the account service, a wallet action or a new contact. */
export type OtpAction = '18' | '21' | '22' | PinAction | 'changeEmailPhone';

/** What a screen that has had a code sent hands to the screen that takes it. */
export type OtpScreenParams = OtpRequestResult & {
  action: OtpAction;
  /** The server's words, in the shown language. */
  message?: string;
  /** "email", or "phone" / "mobile" for a mobile number. */
  type?: string;
  email?: string;
  /** With its country code. */
  mobile?: string;
  /** Identity-card or passport number. */
  ic?: string;
  /** Where a member goes after a changed contact. */
  screen?: string;
  /** The request that sent the code, for "Try again". */
  requestData?: SignUpRequest | CodeRequest;
  dataObject?: SignUpRequest;
  [passedOn: string]: unknown;
};

export type CodeRequest = {
  email?: string | null;
  mobile?: string | null;
  type: string;
  actionType: string;
  ic?: string;
  oneId?: string;
  [passedOn: string]: unknown;
};

export type SignUpSuccessParams = {
  msg?: string;
  msgZH?: string;
  isSignUpKRX?: string;
  action?: string;
  /** "upgradeToKRX" when a signed-in member has got a rewards card. */
  type?: string;
  [answered: string]: unknown;
};

export type NewPasswordParams = {
  mode: 'reset';
  dataObject: { type: string; mobile: string; email: string };
  /** Proves the code that was checked before. */
  pendingRequestCode: string;
  message?: string;
};

export type PasswordUpdatedSuccessParams = { mode?: string; screen?: string };

export type ContactAuthActivationParams = { action: PinAction; mobile?: string; email?: string };

export type ContactAuthParams = {
  action: 'linkCards' | 'nricLinkCard' | 'preActivate';
  email?: string;
  mobile?: string;
  ic?: string;
  /** Of "nricLinkCard": the whole answer about the found card. */
  result?: AccountResponse<FoundCards>;
  message?: string;
  actionType?: string;
  cardId?: string;
};

export type EWalletActivationParams = { action?: string; screen?: string };

export type EWalletTermConditionParams = {
  webUrl?: { en: string; mandarin: string };
  privacyPolicy?: boolean;
  /** Runs in the loaded page. */
  injectedJavaScript?: string;
};

declare module '../../navigation/params' {
  interface RouteParams {
    'signin-screen': undefined;
    'forgot-password-screen': undefined;
    'signup-screen': undefined;
    'auth-otp-screen': OtpScreenParams;
    'otp-view-screen': OtpScreenParams;
    'signup-otp-method-screen': { requestData: SignUpRequest };
    'signup-success-screen': SignUpSuccessParams | undefined;
    'new-password-screen': NewPasswordParams;
    'new-password-success-screen': undefined;
    'password-updated-success-screen': PasswordUpdatedSuccessParams | undefined;
    'contact-auth-activation-screen': ContactAuthActivationParams;
    'contact-auth-screen': ContactAuthParams;
    'ewallet-activation-screen': EWalletActivationParams | undefined;
    'ewallet-termcondition-screen': EWalletTermConditionParams | undefined;
  }
}
