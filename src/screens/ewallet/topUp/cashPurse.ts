import type { Dispatch } from '@reduxjs/toolkit';
import { store } from '../../../store/store';
import { toPurses } from '../../../utils/money/purses';
import { type EwalletTransaction, UPDATE_EWALLET_LIST, UPDATE_SELECTED_EWALLET } from '../api';

/** Shows what the cash purse holds since a top-up, and selects it. Some top-ups don't tell. */
export function showToppedUpPurse(
  dispatch: Dispatch,
  { pointAfter }: Pick<EwalletTransaction, 'pointAfter'>,
) {
  if (pointAfter?.SLCC === undefined) return;
  const [cash] = toPurses([{ pointType: 'SLCC', amount: pointAfter.SLCC }]);
  const others = (store.getState().ewallet.ewallet ?? []).filter(({ id }) => id !== cash.id);
  UPDATE_SELECTED_EWALLET(dispatch, cash);
  UPDATE_EWALLET_LIST(dispatch, [...others, cash]);
}
