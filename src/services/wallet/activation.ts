import { accountAdapter } from '../account/accountAdapter';
import type { AccountProfile, AccountResponse } from '../account/accountTypes';
import { ask, type EwalletResponse } from './client';

export type EwalletOtpResult = { destination?: string; channel?: string };
export type PinAction = 'SET_PIN' | 'FORGET_PIN';

/** Sends a code for the payment PIN. The wallet checks it when the PIN is registered. */
export const RequestOTP = (channel: string, destination: string, type: PinAction) =>
  ask<EwalletOtpResult>('RequestOTP', { channel, destination, type }, { noAuth: true });

export const RegisterPaymentPIN = (pin: string, verificationCode: string) =>
  ask('ProfileRegisterPaymentPin', { pin, verificationCode });

type PreActivation = { cardLinked?: unknown; cardId?: string; email?: string; mobile?: string };

export const PRE_ACTIVATE_EWALLET = (sessionId: string) =>
  accountAdapter.sendRequest<PreActivation>('preActivateEwallet', { sessionId });

/** The wallet's refusals come in `error`. */
export const ACTIVATE_EWALLET = (): Promise<AccountResponse & Pick<EwalletResponse, 'error'>> =>
  accountAdapter.sendRequest<AccountProfile>('activateEwallet');
