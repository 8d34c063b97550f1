import { ask, type EwalletTransaction, type PurseId, sendSigned } from '../../services/wallet/client';

/** Somebody who can be sent money. */
export type EwalletUser = {
  id: string;
  name?: string;
  countryCode?: string;
  /** Without the country code. */
  phoneNumber?: string;
  /** PNG as base64. */
  picture?: string | null;
  /** The member id. */
  krxid?: string;
  status?: string;
};

export type EwalletTopupOrder = { paymentRedirectUrl?: string };

/** Begins an online top-up of so many minor units. */
export const Topup = (amount: number) => ask<EwalletTopupOrder>('Topup', { amount });

export const PinTopup = (code: string) => ask<EwalletTransaction>('PinCodeTopup', { code });

/** Takes phone numbers joined by commas, and gives those who have a wallet. */
export const GetFriend = (phoneNumbers: string) => ask<EwalletUser>('TransferGetFriend', { phoneNumbers });

export const GetRecentTransferUser = () => ask<EwalletUser>('GetRecentTransferUser');

/** Takes what a member's transfer code says. */
export const GetFriendById = (id: string) => ask<{ user?: EwalletUser }>('GetFriendsByID', { id });

export type TransferResult = { transaction?: EwalletTransaction };

/** Sends so many minor units from one of the member's purses. */
export const TransferFund = (recipientID: string, amount: number, walletType: PurseId, pin = '') =>
  ask<TransferResult>('TransferFund', { recipientID, amount, currencyType: 'MYR', walletType, pin });

/** Asks what became of a payment code; the answer has no item until somebody has used it. */
export const GetTransactionByQR = (id: string) => ask<EwalletTransaction>('GetTransactionByQR', { id });

/** Completes a payment that waits for its PIN. Sending it again pays nothing again. */
export const GetTransactionByQRwithPIN = (id: string, pin: string) =>
  sendSigned<EwalletTransaction>('InsertTransactionPin', { id, pin }, { noAuth: true });
