import { act, renderHook } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { Provider } from 'react-redux';
import { type AdapterResponse, MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { endOnHomePage } from '../../../navigation/resetTabs';
import { EwalletActions } from '../../../store/ewalletSlice';
import { store } from '../../../store/store';
import { useTransfer } from './useTransfer';

jest.mock('../../../navigation/resetTabs', () => ({ endOnHomePage: jest.fn() }));
jest.mock('../../../utils/waiting/pause', () => ({ pause: async () => undefined }));
const alert = jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, [ok] = []) => ok?.onPress?.());
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const tell = { refusal: jest.fn(), failure: jest.fn() };

const transfer = { id: 'T1', type: 'TRANSFER', status: 'SUCCESS', total: 1029, pointAfter: { SLCC: 971 } };
/** Stands for an answer that never comes. */
const lost = {};
const order = { selectedContact: { id: 'U1', name: 'HANA SATO' }, inputAmount: 10.29 };

const show = () =>
  renderHook(() => useTransfer(tell), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

/** Sends RM 10.29, with what the wallet answers to each procedure. */
async function sendWith(answers: Record<string, object>) {
  send.mockImplementation(async (procedure) => {
    const answer = answers[procedure];
    if (answer === lost) throw new Error('The request failed. Please check your Internet connection.');
    return { isSuccessful: true, ...(procedure === 'retrieveSessionInfo' && { success: true }), ...answer };
  });
  const { result } = show();
  await act(() => result.current.send(order, 'SLCC'));
  return result;
}

const timesSent = () => send.mock.calls.filter(([procedure]) => procedure === 'TransferFund').length;

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(EwalletActions.updateEwalletList([{ id: 'ZC', title: '', amount: '20.00' }]));
});

it('shows the receipt and the new balance', async () => {
  await sendWith({ TransferFund: { item: { transaction: transfer } } });
  expect(send.mock.lastCall?.[1]).toMatchObject({ recipientID: 'U1', amount: 1029, pin: '' });
  expect(store.getState().ewallet.ewallet?.[0].amount).toBe('9.71');
  expect(endOnHomePage).toHaveBeenCalledTimes(1);
});

it.each([
  ['shows the receipt', { item: { transaction: transfer } }, 1],
  ['keeps a refusal back', { error: { message: 'Please enter your PIN (E0049)' } }, 0],
])('%s once the member has left the page', async (_, answer, receipts) => {
  let reply: (answer: AdapterResponse) => void = () => {};
  send.mockImplementation(async (procedure) =>
    procedure === 'TransferFund' ? new Promise((resolve) => (reply = resolve)) : { success: true },
  );
  const { result, unmount } = show();
  await act(async () => void result.current.send(order, 'SLCC'));
  unmount();
  await act(async () => reply({ isSuccessful: true, ...answer }));
  expect(endOnHomePage).toHaveBeenCalledTimes(receipts);
  expect(tell.refusal).not.toHaveBeenCalled();
});

it('finds a transfer whose answer got lost, but takes no earlier one for it', async () => {
  const later = { ...transfer, id: 'T2' };
  const history = { items: [{ ...transfer, orders: [{ option: 'CREDIT' }] }] };
  const answers = { TransferFund: lost, TransactionHistory: history };
  await sendWith(answers);
  expect(endOnHomePage).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledTimes(1);

  history.items.unshift({ ...later, orders: [{ option: 'CREDIT' }] });
  await sendWith(answers);
  expect(endOnHomePage).toHaveBeenCalledWith(
    expect.anything(),
    expect.objectContaining({ result: { item: { transaction: expect.objectContaining({ id: 'T2' }) } } }),
  );
  expect(timesSent()).toBe(2);
});

it.each([
  ['tells nothing', {}],
  ['doesn’t come from the wallet', { isSuccessful: false }],
])('takes an answer that %s for a lost one', async (_, answer) => {
  await sendWith({ TransferFund: answer, TransactionHistory: { items: [] } });
  expect(endOnHomePage).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledTimes(1);
});

it.each([
  ['shows no such transfer', { items: [] }, /show no such transfer/],
  ['can’t be reached', lost, /may have been made/],
])('warns of a second transfer when the history %s', async (_, history, words) => {
  const { current } = await sendWith({ TransferFund: lost, TransactionHistory: history });
  expect(alert).toHaveBeenCalledWith(
    expect.anything(),
    expect.stringMatching(words),
    expect.anything(),
    expect.anything(),
  );
  expect(current.isBusy).toBe(false);
  expect(tell.failure).not.toHaveBeenCalled();
});

it('doesn’t take as much money for somebody else for a transfer whose answer got lost', async () => {
  const other = { ...transfer, id: 'T3', recipientName: 'BEN LIM' };
  await sendWith({ TransferFund: lost, TransactionHistory: { items: [other] } });
  expect(endOnHomePage).not.toHaveBeenCalled();
  expect(alert.mock.lastCall?.[1]).toMatch(/may have been made/);
});

it('sends once when pressed twice', async () => {
  send.mockImplementation(async () => ({
    isSuccessful: true,
    success: true,
    item: { transaction: transfer },
  }));
  const { result } = show();
  await act(() => Promise.all([result.current.send(order, 'SLCC'), result.current.send(order, 'SLCC')]));
  expect(timesSent()).toBe(1);
});

it('plainly fails when the transfer had not gone out', async () => {
  await sendWith({ retrieveSessionInfo: lost });
  expect(tell.failure).toHaveBeenCalledWith(expect.any(Error));
  expect(timesSent()).toBe(0);
});
