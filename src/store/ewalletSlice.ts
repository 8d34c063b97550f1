/*
 * Holds the member's purses, the one that is selected, and the last reported outcome with its
 * message. A new list leaves the selection as it is. The list action has a second listener, the
 * user slice, which copies the balances into the profile; the outcome actions share their types
 * with the booking slice and change its state too.
 */
import { createReducer } from '@reduxjs/toolkit';
import { createActions, typesOf } from './actions';
import { resetWhenSignedOut } from './signedOut';

/**
 * `amount` is decimal text such as "10.00"; the user slice passes it through `Number`, so it must
 * hold no currency sign or thousands separator.
 */
export type WalletPurse = { id: 'ZC' | 'ZT' | 'VP'; title: string; amount: string };

export type EwalletState = {
  response: boolean | null;
  msg: string | null;
  ewallet: WalletPurse[] | null;
  selectedewallet: WalletPurse | null;
};

const initialState: EwalletState = { response: null, msg: null, ewallet: null, selectedewallet: null };

export const EwalletActions = createActions({
  responseSuccess: (message: string) => ({ message }),
  responseFailure: (message: string) => ({ message }),
  logout: () => ({}),
  updateEwalletList: (ewallet: WalletPurse[] | null) => ({ ewallet }),
  updateSelectedEwallet: (selectedewallet: WalletPurse | null) => ({ selectedewallet }),
});

export const ewalletReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(EwalletActions.responseSuccess, (state, { message }) => ({
      ...state,
      response: true,
      msg: message,
    }))
    .addCase(EwalletActions.responseFailure, (state, { message }) => ({
      ...state,
      response: false,
      msg: message,
    }))
    .addCase(EwalletActions.updateEwalletList, (state, { ewallet }) => ({ ...state, ewallet }))
    .addCase(EwalletActions.updateSelectedEwallet, (state, { selectedewallet }) => ({
      ...state,
      selectedewallet,
    }));
  resetWhenSignedOut(builder, initialState);
});

export const ResetTypes = typesOf(EwalletActions);
