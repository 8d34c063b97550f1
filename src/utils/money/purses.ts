import type { WalletPurse } from '../../store/ewalletSlice';
import { listOf } from '../requests/plainValues';
import { fromCents } from './amounts';

/** The app's purses by the wallet's names. */
export const PURSES: Record<string, Pick<WalletPurse, 'id' | 'title'> | undefined> = {
  SLCC: { id: 'ZC', title: 'ZinCash (ZC)' },
  VP: { id: 'VP', title: 'Valmora Points (VP)' },
  SLRC: { id: 'ZT', title: 'ZinTreats (ZT)' },
};

/** The wallet's balances, which come in minor units, as the purses that the app shows. */
export const toPurses = (balances: unknown): WalletPurse[] =>
  listOf<{ pointType: string; amount: number }>(balances).flatMap(({ pointType, amount }) => {
    const purse = PURSES[pointType];
    return purse ? [{ ...purse, amount: fromCents(amount) }] : [];
  });
