import type { EcashTopupResult, EcashTransferStatus } from './api';

/** Anything but "SLOT" shows the member's code for a gaming table. */
export type ECashVerificationParams = { from?: 'SLOT' | 'TABLE' };

/** A slot machine, as its scanned code was answered. */
export type ECashTopUpParams = { slotNumber: string; balanceType: string; isSlotQr: unknown };

/** A registered transfer to a slot machine. */
export type ECashPinVerificationParams = ECashTopUpParams & {
  transactiontoken: string;
  trxid: string;
  amount: number;
  /** Seconds left for the whole transaction. */
  timer: number;
};

export type ECashSummaryParams = ECashPinVerificationParams & {
  result: EcashTransferStatus;
  from: 'ECASH';
  referenceNo: string;
};

declare module '../../navigation/params' {
  interface RouteParams {
    'ecash-verification-screen': ECashVerificationParams | undefined;
    'ecash-float-topup-screen': { min: number; max: number };
    'ecash-receipt-screen': {
      result: EcashTopupResult;
      amount: number;
      referenceNo: string;
      /** The gateway took the money, whatever the casino answered. */
      isPaid?: boolean;
      /** The gateway's own words. */
      error?: string;
    };
    'ecash-topup-screen': ECashTopUpParams;
    'ecash-pin-verification-screen': ECashPinVerificationParams;
    'ecash-summary-screen': ECashSummaryParams;
  }
}
