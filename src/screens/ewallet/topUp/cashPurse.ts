import type { Dispatch } from '@reduxjs/toolkit';
import { EwalletActions } from '../../../store/ewalletSlice';
import { store } from '../../../store/store';
import { toPurses } from '../../../utils/money/purses';
import type { EwalletTransaction } from '../api';

/** Shows what the cash purse holds since a top-up, and selects it. Some top-ups don't tell. */
export function showToppedUpPurse(
  dispatch: Dispatch,
  { pointAfter }: Pick<EwalletTransaction, 'pointAfter'>,
) {
  if (pointAfter?.SLCC === undefined) return;
  const [cash] = toPurses([{ pointType: 'SLCC', amount: pointAfter.SLCC }]);
  const others = (store.getState().ewallet.ewallet ?? []).filter(({ id }) => id !== cash.id);
  dispatch(EwalletActions.updateSelectedEwallet(cash));
  dispatch(EwalletActions.updateEwalletList([...others, cash]));
}
