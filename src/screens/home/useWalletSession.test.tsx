/*
 * Runs the wallet hook against adapter answers set by the test, first without balances and then
 * with one. The flags are put into the store before rendering, because the hook opens the wallet
 * as soon as it is usable.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import type { ApiStatus } from '../../store/apiStatus';
import { HomeActions } from '../../store/homeSlice';
import { store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { useWalletSession } from './useWalletSession';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The hook asks for the focus, which needs a navigator; the test renders without one.
  useIsFocused: () => true,
}));

it('shows no empty wallet for an answer without balances, and can open it again', async () => {
  const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
  const answer = (item: object) => send.mockResolvedValue({ isSuccessful: true, success: true, item });
  store.dispatch(HomeActions.setApiStatus({ ewallet: { active: 1 } } as unknown as ApiStatus));
  // Status 2 is what the hook takes as activated; together with the active flag it triggers the
  // first opening.
  store.dispatch(UserActions.updateProfileInfo({ eWalletStatus: 2 }));
  answer({ accessToken: 'signed' });
  const { result } = renderHook(useWalletSession, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => undefined);
  expect(result.current.hasFailed).toBe(true);
  expect(store.getState().ewallet.ewallet).toBeNull();

  answer({ accessToken: 'signed', balance: [{ pointType: 'SLCC', amount: 35000 }] });
  await act(async () => result.current.retry());
  expect(result.current.hasFailed).toBe(false);
  // The point type SLCC becomes the purse ZC, and 35000 is shown as "350.00", a hundredth of it.
  expect(store.getState().ewallet.ewallet).toMatchObject([{ id: 'ZC', amount: '350.00' }]);
});
