/*
 * Checks the wallet calls from the outside, by looking at what reaches the adapter when its
 * request method is replaced with a mock. The cases cover the session check before a transfer, a
 * payment that skips it, a logout in the middle of a call, and the query of the history. The last
 * one works on the real store and checks how balances are merged.
 */
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { setItem } from '../../platform/storage/vault';
import { GetWalletHistory } from '../../services/wallet/history';
import { refreshPurses } from '../../services/wallet/purses';
import { EwalletActions } from '../../store/ewalletSlice';
import { store } from '../../store/store';
import { UserActions } from '../../store/userSlice';
import { GetTransactionByQRwithPIN, TransferFund } from './api';

/**
 * Set on the prototype, so it catches requests of every adapter instance.
 */
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');

beforeEach(async () => {
  // Resetting also drops recorded calls, which the counts and lastCall below depend on.
  send.mockReset().mockResolvedValue({ isSuccessful: true, success: true });
  await setItem('EWalletAccessToken', 'signed');
});

it('sends nothing to the wallet when the member’s session has ended', async () => {
  const ended = { success: false, msg: 'Please sign in again' };
  send.mockResolvedValue(ended);
  await expect(TransferFund('U1', 1234, 'SLRC')).rejects.toBe(ended);
  // The one call is the session check; the transfer itself would have been a second.
  expect(send).toHaveBeenCalledTimes(1);
});

it('completes a payment without a look at the session', async () => {
  await GetTransactionByQRwithPIN('code', '123456');
  const record = { token: 'signed', id: 'code', pin: '123456' };
  expect(send.mock.calls).toEqual([['InsertTransactionPin', record, { noAuth: true }]]);
});

it('sends nothing with the token of whoever holds the phone next', async () => {
  const payment = GetTransactionByQRwithPIN('code', '123456');
  // Dispatched before the payment is awaited, so the member leaves while the call is still under
  // way.
  store.dispatch(UserActions.logout());
  await expect(payment).rejects.toThrow('The member has left');
  expect(send).not.toHaveBeenCalled();
});

it.each([
  ['SLCC', 'page 2', '?walletTypes=SLCC&startAt=A&endAt=B', '&cursor=page 2'],
  ['', undefined, '?startAt=A&endAt=B', ''],
] as const)('asks for the history of "%s" at %s', async (purse, cursor, begin, end) => {
  await GetWalletHistory('A', 'B', purse, cursor);
  const status = '&status=SUCCESS&status=FULLY_REFUNDED&status=PARTIALLY_REFUNDED';
  // An empty purse leaves out walletTypes altogether, and the cursor goes after the statuses.
  expect(send.mock.lastCall?.[1]).toEqual({ token: 'signed', parameters: begin + status + end });
});

it('shows the balances after a transaction, and keeps those that it doesn’t tell', () => {
  const cash = { id: 'ZC', title: 'Cash', amount: '20.00' } as const;
  const points = { id: 'VP', title: 'Points', amount: '5.00' } as const;
  store.dispatch(EwalletActions.updateEwalletList([cash, points]));

  refreshPurses(store.dispatch, { pointAfter: null });
  expect(store.getState().ewallet.ewallet).toEqual([cash, points]);
  // The answer counts in minor units and by purse code: 1050 for SLCC becomes "10.50" on the ZC
  // entry, while points keep their 5.00.
  refreshPurses(store.dispatch, { pointAfter: { SLCC: 1050 } });
  expect(store.getState().ewallet.ewallet).toEqual([{ ...cash, amount: '10.50' }, points]);
});
