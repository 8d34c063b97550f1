/*
 * Writes the member's purses and the selected purse to the store. After a transaction, the
 * balances it reports are merged into the purses already there, and the whole list is dispatched
 * anew.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { AppConfig } from '../../config/appConfig';
import { EwalletActions, type WalletPurse } from '../../store/ewalletSlice';
import { store } from '../../store/store';
import { fromCents } from '../../utils/money/amounts';
import type { EwalletTransaction } from './client';

export const UPDATE_EWALLET_LIST = (dispatch: Dispatch, purses: WalletPurse[]) =>
  void dispatch(EwalletActions.updateEwalletList(purses));

export const UPDATE_SELECTED_EWALLET = (dispatch: Dispatch, purse: WalletPurse | null) =>
  void dispatch(EwalletActions.updateSelectedEwallet(purse));

/** Shows what the purses hold since a transaction. Some transactions don't tell. */
export function refreshPurses(dispatch: Dispatch, { pointAfter }: Pick<EwalletTransaction, 'pointAfter'>) {
  const purses = store.getState().ewallet.ewallet;
  if (!purses || !pointAfter) return;
  const refreshed = purses.map((purse) => {
    // The wallet keys its balances by its own purse ids, so the app's id is translated first.
    const amount = pointAfter[AppConfig.ewalletId[purse.id]];
    // A balance of 0 is a number and replaces the old amount; a purse without a reported balance
    // stays as it was.
    return typeof amount === 'number' ? { ...purse, amount: fromCents(amount) } : purse;
  });
  UPDATE_EWALLET_LIST(dispatch, refreshed);
}
