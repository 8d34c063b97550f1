/*
 * Runs useOnlineTopUp with the adapter mocked and follows an order to its receipt, its alert or
 * its silence. The order helper brings each test to the open bank page, and the test then ends
 * that page by an address, by closing it or by unmounting. Where the page tells no result, the
 * shared history list is what the wallet can still report. Every test signs in a new member and
 * starts with an empty history and a purse of points.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { type AdapterResponse, MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { AlertProvider } from '../../../components/dialogs/AlertProvider';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { EwalletActions, type WalletPurse } from '../../../store/ewalletSlice';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { useOnlineTopUp } from './useOnlineTopUp';

jest.mock('../../../navigation/resetTabs', () => ({ endOnHomePage: jest.fn() }));
/**
 * Presses the first button at once, so code that waits for the alert to be answered goes on.
 */
const alert = jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, [ok] = []) => ok?.onPress?.());
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');

const POINTS: WalletPurse = { id: 'VP', title: 'Valmora Points (VP)', amount: '5.00' };
/**
 * Totals are in cents: 1029 is the RM 10.29 that the order helper asks for, which lets the history
 * entry match the order.
 */
const PAID = { type: 'INAPP_TOPUP', status: 'SUCCESS', total: 1029, transactedAt: '' };
const DECLINED = { ...PAID, status: 'FAILED', error: { descriptions: { EN: 'Declined by your bank' } } };

/**
 * Builds the address on which a payment ends. The status stands right before '&data', so a success
 * holds 'SUCCESS&data' and a failure holds 'FAILED', the two marks that readBankReturn looks for.
 */
const addressOf = (transaction: object) => {
  const data = Buffer.from(JSON.stringify(transaction)).toString('base64');
  return `https://pay.example/?${'status' in transaction && transaction.status}&data=${data}`;
};

const UNCONFIRMED = /^Your top-up of RM 10.29 has had no confirmation yet/;

let history: object[];
let members = 0;

/** Orders a top-up of RM 10.29, whose page is then open. */
async function order() {
  const { result } = renderHook(useOnlineTopUp, { wrapper: AlertProvider });
  // The order's promise is dropped on purpose: it stays open as long as the bank's page does, and
  // awaiting it here would never return.
  await act(async () => void result.current.order(10.29));
  expect(result.current.bankPage).toBe('https://bank.example/1');
  return result;
}

const shownTransaction = () =>
  jest
    .mocked(endOnHomePage)
    .mock.calls.map(([, params]) => (params as { result: object } | undefined)?.result);

beforeEach(() => {
  jest.clearAllMocks();
  history = [];
  members += 1;
  store.dispatch(UserActions.loginSuccess(`${members}`));
  store.dispatch(EwalletActions.updateEwalletList([POINTS]));
  // The answers are built anew for each request, so a test can still replace history after it has
  // ordered. Procedures without an entry get a bare success.
  send.mockImplementation(async (procedure) => {
    const answers: Record<string, object> = {
      Topup: { item: { paymentRedirectUrl: 'https://bank.example/1' } },
      TransactionHistory: { items: history },
    };
    return { isSuccessful: true, success: true, ...answers[procedure] } as AdapterResponse;
  });
});

it('shows one receipt and the new balance, however often the page tells its address', async () => {
  const topUp = await order();
  expect(send).toHaveBeenCalledWith('Topup', expect.objectContaining({ amount: 1029 }), undefined);
  const transaction = { ...PAID, id: 'A', pointAfter: { SLCC: 123456 } };
  // The login page is no end and changes nothing. The second address ends the page, and its repeat
  // in the same act comes before the hook is drawn again, so only the cleared ref in useBankPage
  // can stop a second receipt.
  await act(async () => {
    topUp.current.followBankPage('https://bank.example/login');
    topUp.current.followBankPage(addressOf(transaction));
    topUp.current.followBankPage(addressOf(transaction));
  });
  expect(shownTransaction()).toEqual([{ item: { transaction } }]);
  // 123456 cents become '1234.56'. The purse of points stays in the list, and the cash purse is
  // added behind it and selected.
  const cash = { id: 'ZC', title: 'ZinCash (ZC)', amount: '1234.56' };
  expect(store.getState().ewallet).toMatchObject({ ewallet: [POINTS, cash], selectedewallet: cash });
});

it('asks nothing about an order that never led to the bank', async () => {
  // Only the first request hangs; later ones get the usual answers. The first order is thus left
  // before it has an address, and the second must run through without an alert about it.
  send.mockReturnValueOnce(new Promise(() => {}));
  const { result, unmount } = renderHook(useOnlineTopUp, { wrapper: AlertProvider });
  await act(async () => void result.current.order(10.29));
  unmount();
  const topUp = await order();
  await act(async () => topUp.current.followBankPage(addressOf(PAID)));
  expect(shownTransaction()).toHaveLength(1);
  expect(alert).not.toHaveBeenCalled();
});

it('shows the receipt of a payment that doesn’t tell the new balance', async () => {
  const topUp = await order();
  // The status alone makes this a paid top-up. Without pointAfter there is no balance to store, so
  // the purses stay as they were.
  await act(async () => topUp.current.followBankPage(addressOf({ ...PAID, id: 'B', pointAfter: null })));
  expect(shownTransaction()).toHaveLength(1);
  expect(store.getState().ewallet.ewallet).toEqual([POINTS]);
});

it('gives back the form with the reason of a declined payment', async () => {
  const topUp = await order();
  // FAILED with no pointAfter counts as a refusal, so the history isn't needed and the alert gives
  // the bank's own reason.
  await act(async () => topUp.current.followBankPage(addressOf({ ...DECLINED, id: 'C', pointAfter: null })));
  expect(topUp.current.bankPage).toBeUndefined();
  expect(alert.mock.lastCall?.[1]).toBe('Declined by your bank');
  expect(endOnHomePage).not.toHaveBeenCalled();
});

it.each([
  ['the page is closed', (topUp: ReturnType<typeof useOnlineTopUp>) => topUp.closeBankPage()],
  [
    'its result can’t be read',
    (topUp: ReturnType<typeof useOnlineTopUp>) => topUp.followBankPage('https://pay.example/FAILED'),
  ],
])('looks into the history when %s', async (id, end) => {
  // The fake clock must be in place before the order, so that the waits of the search run on it.
  // In this first round the history is empty, and the search ends unconfirmed.
  jest.useFakeTimers();
  const topUp = await order();
  await act(async () => {
    end(topUp.current);
    await jest.advanceTimersByTimeAsync(20_000);
  });
  expect(alert.mock.lastCall?.[1]).toMatch(UNCONFIRMED);
  expect(topUp.current).toMatchObject({ isBusy: false, bankPage: undefined });
  expect(endOnHomePage).not.toHaveBeenCalled();

  // A different member keeps the second round apart from the unconfirmed first one. The case's
  // name is part of the id, so the two cases differ as well.
  store.dispatch(UserActions.loginSuccess(`somebody else, ${id}`));
  const next = await order();
  const transaction = { ...PAID, id };
  // The first entry has another total, 500 in place of 1029, and must be passed over for the one
  // that fits the order.
  history = [{ ...transaction, id: 'other', total: 500 }, transaction];
  await act(async () => {
    end(next.current);
    await jest.advanceTimersByTimeAsync(20_000);
  });
  expect(shownTransaction()).toEqual([{ item: { transaction } }]);
  jest.useRealTimers();
});

it('says that nothing is confirmed when the page is left at the bank', async () => {
  jest.useFakeTimers();
  const { result, unmount } = renderHook(useOnlineTopUp, { wrapper: AlertProvider });
  await act(async () => void result.current.order(10.29));
  // Unmounting ends the bank's page without a result, through the cleanup in useBankPage. The
  // search goes on without the screen, and its outcome is still told.
  unmount();
  await act(() => jest.advanceTimersByTimeAsync(20_000));
  expect(alert.mock.lastCall?.[1]).toMatch(UNCONFIRMED);
  jest.useRealTimers();
});
