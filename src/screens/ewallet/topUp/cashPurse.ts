import type { Dispatch } from '@reduxjs/toolkit';
import type { EwalletTransaction } from '../../../services/wallet/client';
import { UPDATE_EWALLET_LIST, UPDATE_SELECTED_EWALLET } from '../../../services/wallet/purses';
import { store } from '../../../store/store';
import { toPurses } from '../../../utils/money/purses';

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
