import { act, renderHook, waitFor } from '@testing-library/react-native';
import { GetPayMode } from '../../../api/bookingEngine/payment';
import { usePayModes } from './usePayModes';

jest.mock('../../../api/bookingEngine/payment', () => ({ GetPayMode: jest.fn() }));
const mockShowAlert = jest.fn();
jest.mock('../../../components/dialogs/AlertProvider', () => ({ useAlert: () => mockShowAlert }));

const getPayMode = jest.mocked(GetPayMode);
const listOf = (...labels: string[]) => ({ result: labels.map((label) => ({ 'a:pmDisplayDesc': [label] })) });

beforeEach(() => getPayMode.mockReset());

it('asks for nothing until there is something to pay, and anew for another currency', async () => {
  getPayMode.mockResolvedValueOnce(listOf('Card', 'Bank') as never);
  const { result, rerender } = renderHook(
    ({ currency, isNeeded }: { currency: string; isNeeded: boolean }) => usePayModes(currency, isNeeded),
    { initialProps: { currency: 'MYR', isNeeded: false } },
  );
  expect(getPayMode).not.toHaveBeenCalled();
  rerender({ currency: 'MYR', isNeeded: true });
  await waitFor(() => expect(result.current.labels).toEqual(['Card', 'Bank']));
  act(() => result.current.choosePayMode('Bank'));
  expect(result.current.choice?.options).toHaveLength(1);

  getPayMode.mockResolvedValueOnce(listOf('Card') as never);
  rerender({ currency: 'SGD', isNeeded: true });
  await waitFor(() => expect(result.current.labels).toEqual(['Card']));
  expect(getPayMode).toHaveBeenLastCalledWith('SGD');
  expect(result.current.choice).toBeUndefined();
});

it('asks again when the guest looks for ways to pay that never came', async () => {
  getPayMode.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(listOf('Card') as never);
  const { result } = renderHook(() => usePayModes('MYR', true));
  expect(result.current.isRetrieving).toBe(true);
  await waitFor(() => expect(result.current.isRetrieving).toBe(false));
  expect(mockShowAlert).toHaveBeenCalled();
  act(() => result.current.choosePayMode(result.current.labels[0]));
  await waitFor(() => expect(result.current.labels).toEqual(['Card']));
  expect(result.current.choice).toBeUndefined();
});
