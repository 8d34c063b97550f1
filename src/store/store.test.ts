/*
 * Runs the real store with all its reducers and its middleware, and checks the rules that span
 * several slices: what a sign-out removes, what it leaves, and which actions reach more than one
 * slice. Each test builds a store of its own, so no state leaks from one to the next.
 */
import { forThisSignIn } from '../utils/waiting/currentSignIn';
import type { ApiStatus } from './apiStatus';
import { AppStateActions } from './appStateSlice';
import { BookingActions } from './bookingSlice';
import { DigitalKeyActions } from './digitalKeySlice';
import { EwalletActions } from './ewalletSlice';
import { HomeActions } from './homeSlice';
import { MembershipActions } from './membershipSlice';
import { createStore } from './store';
import { UserActions } from './userSlice';

const flags = { init: { version: ['2.2.3'] } } as ApiStatus;

/**
 * Builds a store with both kinds of data: the phone's own (flags, currency, quick action) and the
 * member's (session, purses, image). `untouched` is the home state before any dispatch, without
 * `apiStatus`, to compare with later.
 */
function storeOfMember() {
  const store = createStore();
  const { apiStatus: _, ...untouched } = store.getState().home;
  store.dispatch(HomeActions.setApiStatus(flags));
  store.dispatch(HomeActions.setCurrencyCode('SGD', '3', '0.3', '2', '2'));
  store.dispatch(UserActions.loginSuccess('10045821'));
  store.dispatch(HomeActions.updateOcSession('77', 'Mob1', 'mid', '1', 'G', '196'));
  store.dispatch(EwalletActions.updateEwalletList([{ id: 'VP', title: 'Points', amount: '10.00' }]));
  store.dispatch(MembershipActions.downloadImageSuccess({ fileName: 'a', imageString: 'x' }));
  store.dispatch(AppStateActions.setQuickActionData({ type: 'Profile' }));
  return { store, untouched };
}

// The sign-out is sent by the booking slice on purpose: `logout` has the same type in each slice,
// so one dispatch has to empty them all.
it.each([
  ['a sign-out from any slice', BookingActions.logout(), ''],
  ['an expired session', UserActions.setSessionExpiredMessage('Signed in elsewhere'), 'Signed in elsewhere'],
])('leaves nothing of the member after %s', (_, action, message) => {
  const { store, untouched } = storeOfMember();
  // Must be taken after the sign-in above and before the dispatch, because both move the store on
  // to another sign-in.
  const isStillThere = forThisSignIn();

  store.dispatch(action);

  const { home, user, ewallet, membership, appState } = store.getState();
  expect(user).toMatchObject({ loggedIn: false, memberid: null, sessionExpiredMessage: message });
  expect(ewallet.ewallet).toBeNull();
  expect(membership.imageData).toEqual([]);
  // The phone's own settings stay: the flags keep the app off the splash screen.
  expect(home).toEqual({
    ...untouched,
    apiStatus: flags,
    dccode: 'SGD',
    paymentid: '3',
    exchangerate: '0.3',
    dpmid: '2',
    dcid: '2',
  });
  expect(appState.quickActionData).toEqual({ type: 'Profile' });
  expect(isStillThere()).toBe(false);
});

it('keeps the member signed in when the expiry message is cleared', () => {
  const { store } = storeOfMember();
  // An empty message has the type of an expiry but does not count as one; it only removes the
  // notice.
  store.dispatch(UserActions.setSessionExpiredMessage(''));
  expect(store.getState().user.loggedIn).toBe(true);
});

it('keeps the identity number when a later profile has none', () => {
  const { store } = storeOfMember();
  store.dispatch(UserActions.updateIc('900101-14-5566'));
  // The empty number is filtered out against the held one, while the new `VP` is taken over.
  store.dispatch(UserActions.getCustomerProfile({ VP: '120', CUSTOMERPROFILE: { ICPassportNo: '' } }));
  expect(store.getState().user.customerdetails).toMatchObject({
    icPassportNumber: '900101-14-5566',
    ICPassportNo: '900101-14-5566',
    VP: '120',
  });
});

it('shares the outcome types of the wallet and the booking slice', () => {
  const { store } = storeOfMember();
  // Sent through the wallet's creator, yet read from the booking state.
  store.dispatch(EwalletActions.responseFailure('declined'));
  expect(store.getState().booking).toEqual({ response: false, msg: 'declined' });
});

it('flips the key tab at every press', () => {
  const { store } = storeOfMember();
  // Two presses are needed, as a reducer that merely set the flag to true would pass the first
  // check.
  store.dispatch(DigitalKeyActions.setDigitalKeyTabPressed());
  expect(store.getState().digitalKey.digitalKeyTabPressed).toBe(true);
  store.dispatch(DigitalKeyActions.setDigitalKeyTabPressed());
  expect(store.getState().digitalKey.digitalKeyTabPressed).toBe(false);
});
