/*
 * Runs the wallet hook against the real store, with the loading itself replaced, to check when it
 * asks for offers and what it tells the page when they don't come.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { ApiStatus } from '../../../store/apiStatus';
import { HomeActions } from '../../../store/homeSlice';
import { MembershipActions } from '../../../store/membershipSlice';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { beginNextSignIn } from '../../../utils/waiting/currentSignIn';
import { forgetOffers, loadOffers } from './loadOffers';
import { useOfferWallet } from './useOfferWallet';

// With focus doing nothing, the load on entering the page stays out of the counts.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.fn(),
}));
// `forgetOffers` stays real, as the last test needs it to empty the store.
jest.mock('./loadOffers', () => ({
  ...jest.requireActual('./loadOffers'),
  loadOffers: jest.fn(async () => true),
}));

afterEach(() => jest.useRealTimers());

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

it.each([
  ['loads what was pulled for', () => {}, 1],
  ['loads nothing for a member who has signed out', beginNextSignIn, 0],
])('%s after the page has closed', async (_, leave, loads) => {
  jest.useFakeTimers();
  jest.mocked(loadOffers).mockClear();
  store.dispatch(UserActions.updateMemberId('10045821'));
  const { result, unmount } = renderHook(useOfferWallet, { wrapper });
  act(() => result.current.refresh());
  // The second pull clears the timer of the first, so two pulls make one load. The timer outlives
  // the page, and 5000 ms is just its delay.
  act(() => result.current.refresh());
  unmount();
  leave();
  await jest.advanceTimersByTimeAsync(5000);
  expect(loadOffers).toHaveBeenCalledTimes(loads);
});

it('offers another try when a redemption ends over the open list and the new one doesn’t come', async () => {
  store.dispatch(
    HomeActions.setApiStatus({ offerwallet: { vcvs: { active: true } } } as unknown as ApiStatus),
  );
  store.dispatch(MembershipActions.entitlementSuccess({ result: '0' }));
  const { result } = renderHook(useOfferWallet, { wrapper });
  expect(result.current).toMatchObject({ isOutdated: false, hasFailed: false });
  // This answer is for the load that the hook starts by itself once the held offers are gone. The
  // old list remains as `shown`, hence outdated and failed together.
  jest.mocked(loadOffers).mockResolvedValueOnce(false);
  await act(async () => forgetOffers(store.dispatch));
  expect(result.current).toMatchObject({ isOutdated: true, hasFailed: true });
});
