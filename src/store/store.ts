import { configureStore, type Middleware, type UnknownAction } from '@reduxjs/toolkit';
import { beginNextSignIn } from '../utils/waiting/currentSignIn';
import { appStateReducer } from './appStateSlice';
import { bookingReducer } from './bookingSlice';
import { checkinReducer } from './checkinSlice';
import { digitalKeyReducer } from './digitalKeySlice';
import { ewalletReducer } from './ewalletSlice';
import { homeReducer } from './homeSlice';
import { membershipReducer } from './membershipSlice';
import { isSignedOut } from './signedOut';
import { UserActions, userReducer } from './userSlice';

/** Answers begun for one member must not reach the store of the next. */
const countSignIns: Middleware =
  ({ getState }) =>
  (next) =>
  (action) => {
    const known = action as UnknownAction;
    // A refresh of the profile reports the same success again, for the member who is there already.
    const isNewMember = known.type === UserActions.loginSuccess.type && !getState().user.loggedIn;
    if (isSignedOut(known) || isNewMember) beginNextSignIn();
    return next(action);
  };

export const createStore = () =>
  configureStore({
    reducer: {
      user: userReducer,
      home: homeReducer,
      ewallet: ewalletReducer,
      booking: bookingReducer,
      membership: membershipReducer,
      digitalKey: digitalKeyReducer,
      checkin: checkinReducer,
      appState: appStateReducer,
    },
    // The checks walk through whole engine answers at every action, which stalls development builds.
    middleware: (defaults) =>
      defaults({ serializableCheck: false, immutableCheck: false }).concat(countSignIns),
  });

export const store = createStore();

export type RootState = ReturnType<typeof store.getState>;
export type AppDispatch = typeof store.dispatch;
