import { act, renderHook } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { type AdapterResponse, MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { useCodeTopUp } from './useCodeTopUp';

jest.mock('../../../navigation/resetTabs', () => ({ endOnHomePage: jest.fn() }));
const alert = jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, [ok] = []) => ok?.onPress?.());
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');

const USED = { error: { message: 'This top-up code was used.' } };
const topUp = { id: 'T1', type: 'TOPUP', status: 'SUCCESS', total: 5000 };

/** Opens the page anew and redeems the code, which the wallet answers so. */
async function redeem(code: string, answer: object | 'lost', presses = 1) {
  send.mockImplementation(async (procedure) => {
    if (procedure === 'PinCodeTopup' && answer === 'lost') throw new Error('No answer');
    const own = { PinCodeTopup: answer as object, TransactionHistory: { items: [topUp] } }[procedure];
    return { isSuccessful: true, success: true, ...own } as AdapterResponse;
  });
  const { result, unmount } = renderHook(useCodeTopUp);
  act(() => result.current.enterCode(code));
  await act(() => Promise.all(Array.from({ length: presses }, result.current.redeem)));
  unmount();
}

beforeEach(() => jest.clearAllMocks());

it('sends a code once when pressed twice', async () => {
  await redeem('1111222233334444', { item: { ...topUp, id: 'T0' } }, 2);
  expect(send.mock.calls.filter(([procedure]) => procedure === 'PinCodeTopup')).toHaveLength(1);
  expect(endOnHomePage).toHaveBeenCalledTimes(1);
});

it.each([
  ['was lost', '1111222233335555', 'lost' as const],
  ['didn’t come from the wallet', '1111222233336666', { isSuccessful: false }],
  ['tells nothing', '1111222233338888', {}],
])('shows the money of a code whose answer %s to a member who comes again', async (_, code, first) => {
  topUp.id = code;
  await redeem(code, first);
  expect(endOnHomePage).not.toHaveBeenCalled();
  await redeem(code, USED);
  expect(endOnHomePage).toHaveBeenCalledWith(
    expect.anything(),
    expect.objectContaining({ result: { item: topUp } }),
  );
  expect(alert).toHaveBeenCalledTimes(1);
});

it('refuses a used code that it hasn’t sent', async () => {
  await redeem('1111222233337777', USED);
  expect(endOnHomePage).not.toHaveBeenCalled();
  expect(alert.mock.lastCall?.[1]).toBe(USED.error.message);
});
