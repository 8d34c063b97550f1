import type { EwalletTransaction } from '../../../services/wallet/client';

/** The bank's page has come to its end, with or without a readable result. */
type BankReturn = { transaction?: EwalletTransaction };

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;

/** Reads the address that the bank's page ends on; undefined for all others. */
export function readBankReturn(address: string): BankReturn | undefined {
  if (!address.includes('SUCCESS&data') && !address.includes('FAILED')) return undefined;
  const [, data] = /^.*data=([^&#]*)/s.exec(address) ?? [];
  try {
    const bytes = Uint8Array.from(atob(decodeURIComponent(data ?? '')), (letter) => letter.charCodeAt(0));
    const transaction: unknown = JSON.parse(new TextDecoder().decode(bytes));
    return isRecord(transaction) ? { transaction: transaction as EwalletTransaction } : {};
  } catch {
    return {};
  }
}
