import type { PurseId } from '../../services/wallet/client';
import type { WalletPurse } from '../../store/ewalletSlice';
import type { CustomerDetails } from '../../store/userSlice';
import type { OtpAction } from '../auth/params';
import type { EwalletUser } from './api';
import type { TransactionAnswer } from './receipt/readReceipt';

export type EwalletReceiptParams = {
  result: TransactionAnswer;
  /** The purse that was used. */
  typeEwallet?: PurseId;
  type?: 'transfer';
};

/** The amount is in ringgit. */
export type TransferOrder = { selectedContact: EwalletUser; inputAmount: number };

/** The PIN completes a payment that a code has begun, or signs a transfer. */
export type EWalletEnterPinParams =
  | { from?: undefined; transaction: string; id?: string }
  | { from: 'transfer'; item: TransferOrder; type: PurseId };

export type EWalletTransferParams = { amount: { type: WalletPurse } };
export type EWalletTransferQrParams = { maxAmount: string; type: WalletPurse['id'] };
export type EWalletTransferToParams = EWalletTransferQrParams & { item: EwalletUser };

/** The code that proved a contact of the member, and what it was asked for. */
export type SecurePinParams = { otp: string; action: OtpAction };

declare module '../../navigation/params' {
  interface RouteParams {
    'ewallet-profile-screen': { props: CustomerDetails; action: string; from: string } | undefined;
    'ewallet-transfer-screen': EWalletTransferParams;
    'ewallet-transfer-qr-screen': EWalletTransferQrParams;
    'ewallet-transfer-to-screen': EWalletTransferToParams;
    'ewallet-enter-pin-screen': EWalletEnterPinParams;
    'ewallet-receipt-screen': EwalletReceiptParams;
    'ewallet-transaction-history-screen': { walletType: string };
    /** Called with the code of the chosen period, and a purse id or "" for all purses. */
    'ewallet-transaction-history-sort-screen': { sortFuntion: (period: number, purse: string) => void };
    'secure-pin-screen': SecurePinParams;
  }
}
