/*
 * Checks that focus on the screen leads to an e-cash request whose answer replaces the balance in
 * the store, here 1250.00 by 1750.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { usePoints } from './usePoints';

/**
 * Jest lifts the mock above the imports, and lets its factory use outer variables only when their
 * names begin with "mock".
 */
let mockComeToFront = () => {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // The effect is kept instead of run, so the test chooses the moment of focus.
  useFocusEffect: (effect: () => void) => {
    mockComeToFront = effect;
  },
}));

it('asks for the e-Cash when the profile comes to the front', async () => {
  const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
  store.dispatch(
    UserActions.getCustomerProfile({
      CUSTOMERPROFILE: { CustomerID: '10045821', TIERINFO: { IsCasino: '1' } },
      REPORT: { ECash: '1250.00' },
    }),
  );
  renderHook(usePoints, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  send.mockResolvedValue({ success: 1, ecashBalance: 1750 });
  mockComeToFront();
  // The hook does not wait for its requests, so the test has to.
  await waitFor(() => expect(Number(store.getState().user.customerdetails.REPORT.ECash)).toBe(1750));
});
