import type { Purse } from '../../store/ewalletSlice';
import { fromCents } from './amounts';

const PURSES: Record<string, Pick<Purse, 'id' | 'title'> | undefined> = {
  SLCC: { id: 'ZC', title: 'ZinCash (ZC)' },
  VP: { id: 'VP', title: 'Valmora Points (VP)' },
  SLRC: { id: 'ZT', title: 'ZinTreats (ZT)' },
};

/** The wallet's balances, which come in minor units, as the purses that the app shows. */
export const toPurses = (balances: readonly { pointType: string; amount: number }[] = []): Purse[] =>
  balances.flatMap(({ pointType, amount }) => {
    const purse = PURSES[pointType];
    return purse ? [{ ...purse, amount: fromCents(amount) }] : [];
  });
