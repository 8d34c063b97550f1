/*
 * Keeps the last reported outcome as a flag and its message, which are replaced together; the
 * wallet's outcome actions carry the same types and so land here too, and a sign-out or an expired
 * session sets both back to null.
 */
import { createReducer } from '@reduxjs/toolkit';
import { createActions, typesOf } from './actions';
import { resetWhenSignedOut } from './signedOut';

export type BookingState = { response: boolean | null; msg: string | null };

const initialState: BookingState = { response: null, msg: null };

export const BookingActions = createActions({
  responseSuccess: (message: string) => ({ message }),
  responseFailure: (message: string) => ({ message }),
  logout: () => ({}),
});

export const bookingReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(BookingActions.responseSuccess, (_, { message }) => ({ response: true, msg: message }))
    .addCase(BookingActions.responseFailure, (_, { message }) => ({ response: false, msg: message }));
  resetWhenSignedOut(builder, initialState);
});

export const ResetTypes = typesOf(BookingActions);
