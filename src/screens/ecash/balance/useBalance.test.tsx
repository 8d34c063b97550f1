/*
 * Runs the balance hook with the real store and a mocked enquiry, and checks that it asks again on
 * a return to the app and after a transfer, but not while another page is in front. The order
 * counts: each step changes the mocked answer first and then gives the hook a reason to ask.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { GetAccountEnquiryService } from '../../../services/casino';
import { renewShownAmounts } from '../../../services/renewal';
import { store } from '../../../store/store';
import { useBalance } from './useBalance';

jest.mock('../../../services/casino', () => ({ GetAccountEnquiryService: jest.fn() }));
/**
 * Jest lifts jest.mock above the imports and lets its factory use such outer variables only if
 * their names begin with mock.
 */
let mockIsInFront = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // An ordinary effect takes the place of gaining focus: it runs on mount and makes the first
  // enquiry.
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect(effect, [effect]),
  useIsFocused: () => mockIsInFront,
}));
const listen = jest.spyOn(AppState, 'addEventListener');

it('shows what the account holds when the member is back or a transfer has ended, on this page only', async () => {
  const enquiry = jest.mocked(GetAccountEnquiryService);
  enquiry.mockResolvedValue({ success: 1, floatBalance: 500, ecashBalance: 1250 });
  const { result, rerender } = renderHook(useBalance, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const comeBack = () =>
    act(async () => {
      for (const state of ['background', 'active'] satisfies AppStateStatus[])
        for (const [, hear] of listen.mock.calls) hear(state);
    });
  await act(async () => {});
  enquiry.mockResolvedValue({ success: 1, floatBalance: 380, ecashBalance: 1370 });
  await comeBack();
  expect(result.current.state).toMatchObject({ balance: { float: 380, ecash: 1370 } });

  enquiry.mockResolvedValue({ success: 1, floatBalance: 280, ecashBalance: 1470 });
  await act(async () => renewShownAmounts());
  expect(result.current.state).toMatchObject({ balance: { float: 280, ecash: 1470 } });

  mockIsInFront = false;
  // The hook took isInFront from its last render, so it needs a new one to see the change.
  rerender({});
  await comeBack();
  // Mount, return and renewal make three; the return behind another page adds none.
  expect(enquiry).toHaveBeenCalledTimes(3);
});
