import { createReducer, type Dispatch } from '@reduxjs/toolkit';
import { createActions } from './actions';

/** A home-screen shortcut as the operating system reports it. */
export type QuickActionItem = {
  type: string;
  title?: string;
  subtitle?: string;
  icon?: string;
  userInfo?: { url?: string };
};

/** The shortcut that started or woke the app and was not yet acted on; it outlives a sign-out. */
export type QuickActionState = { quickActionData: QuickActionItem | null };

const initialState: QuickActionState = { quickActionData: null };

export const AppStateActions = createActions({
  setQuickActionData: (quickActionData: QuickActionItem) => ({ quickActionData }),
  clearQuickActionData: () => ({}),
});

export const appStateReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(AppStateActions.setQuickActionData, (_, { quickActionData }) => ({ quickActionData }))
    .addCase(AppStateActions.clearQuickActionData, () => initialState);
});

export function setQuickActionData(dispatch: Dispatch, item?: QuickActionItem | null) {
  if (item) dispatch(AppStateActions.setQuickActionData(item));
}

export function clearQuickActionData(dispatch: Dispatch) {
  dispatch(AppStateActions.clearQuickActionData());
}
