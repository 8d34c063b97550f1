import { createReducer } from '@reduxjs/toolkit';
import { createActions, typesOf } from './actions';
import { resetWhenSignedOut } from './signedOut';

export type Purse = { id: 'ZC' | 'ZT' | 'VP'; title: string; amount: string };

export type EwalletState = {
  response: boolean | null;
  msg: string | null;
  ewallet: Purse[] | null;
  selectedewallet: Purse | null;
};

const initialState: EwalletState = { response: null, msg: null, ewallet: null, selectedewallet: null };

export const EwalletActions = createActions({
  responseSuccess: (message: string) => ({ message }),
  responseFailure: (message: string) => ({ message }),
  logout: () => ({}),
  updateEwalletList: (ewallet: Purse[] | null) => ({ ewallet }),
  updateSelectedEwallet: (selectedewallet: Purse | null) => ({ selectedewallet }),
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
