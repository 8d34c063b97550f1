import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { beginNextSignIn } from '../../../utils/waiting/currentSignIn';
import { loadOffers } from './loadOffers';
import { useOfferWallet } from './useOfferWallet';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.fn(),
}));
jest.mock('./loadOffers', () => ({
  ...jest.requireActual('./loadOffers'),
  loadOffers: jest.fn(async () => true),
}));

afterEach(() => jest.useRealTimers());

it.each([
  ['loads what was pulled for', () => {}, 1],
  ['loads nothing for a member who has signed out', beginNextSignIn, 0],
])('%s after the page has closed', async (_, leave, loads) => {
  jest.useFakeTimers();
  jest.mocked(loadOffers).mockClear();
  store.dispatch(UserActions.updateMemberId('10045821'));
  const { result, unmount } = renderHook(useOfferWallet, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  act(() => result.current.refresh());
  act(() => result.current.refresh());
  unmount();
  leave();
  await jest.advanceTimersByTimeAsync(5000);
  expect(loadOffers).toHaveBeenCalledTimes(loads);
});
