/*
 * Follows the top-up hook past the payment, with the gateway, both reports and the alerts mocked.
 * Each test starts a top-up of 250, ends the charge with a chosen outcome and reads which alerts
 * the member got. The main rule under test is that whoever has paid is told not to pay again when
 * a report fails, even after leaving the page or the session.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { type ChargeOutcome, useGatewayCharge } from '../../../booking/useGatewayCharge';
import * as navigation from '../../../navigation/goTo';
import { removeAllOfApp } from '../../../platform/storage/plainStorage';
import { systemAlert } from '../../../platform/systemAlert';
import { tellOpenPayments } from '../../../services/payments/payOnce';
import { createStore } from '../../../store/store';
import { beginNextSignIn } from '../../../utils/waiting/currentSignIn';
import {
  type EcashTopupResult,
  FundTransactionRegistration,
  transactionPaymentService,
  updatePaymentStatus,
} from '../api';
import { useFloatTopUp } from './useFloatTopUp';

jest.mock('../api', () => ({
  FundTransactionRegistration: jest.fn(),
  transactionPaymentService: jest.fn(),
  updatePaymentStatus: jest.fn(),
}));
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
jest.mock('../../../services/content/contentUrls', () => ({
  contentAddress: async () => 'https://casino.test/paid',
}));
// charge only says that the gateway has taken the payment; no outcome follows until a test calls
// end.
jest.mock('../../../booking/useGatewayCharge', () => ({
  ...jest.requireActual('../../../booking/useGatewayCharge'),
  useGatewayCharge: jest.fn(() => ({ charge: () => true })),
}));

const replaceWith = jest.spyOn(navigation, 'replaceWith').mockReturnValue(undefined);
/**
 * The first report after the charge; when it is refused, the second one, tellCasino, is not made.
 */
const tellBooks = jest.mocked(updatePaymentStatus);
const tellCasino = jest.mocked(transactionPaymentService);
const NO = { success: false, msg: 'Please try again.' };

/**
 * Reads the text of each alert and leaves its title unchecked.
 */
const alerts = () => jest.mocked(systemAlert).mock.calls.map(([, text]) => text);
const WARNING = /Please don’t pay again\.\s+Reference Number: FT1/;

async function topUp() {
  const onPaid = jest.fn();
  const store = createStore();
  const view = renderHook(() => useFloatTopUp(onPaid), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
  await act(() => view.result.current.topUp(250));
  // Takes the handler from the hook's latest render, as the gateway would, and passes the same
  // reference number that the registration gave out.
  const end = (outcome: ChargeOutcome) =>
    act(async () => jest.mocked(useGatewayCharge).mock.lastCall?.[0](outcome, { referenceNo: 'FT1' }));
  return { ...view, onPaid, end };
}

beforeEach(async () => {
  await removeAllOfApp();
  jest.clearAllMocks();
  jest
    .mocked(FundTransactionRegistration)
    .mockResolvedValue({ success: 1, trxid: 'FT1', transactiontoken: 'T' });
  // clearAllMocks keeps a mocked answer, so without this a refusal set by one test would reach the
  // next.
  tellBooks.mockResolvedValue({ success: 1 });
});

it('warns whoever has paid not to pay again when the first report is refused', async () => {
  tellBooks.mockResolvedValue(NO);
  const { result, onPaid, end } = await topUp();
  await end('paid');
  expect(alerts()).toEqual([expect.stringMatching(WARNING)]);
  expect(onPaid).toHaveBeenCalledTimes(1);
  expect(result.current.isBusy).toBe(false);
  // The promise is not awaited: the mocked alert presses no button, so the question stays
  // unanswered.
  await act(async () => void result.current.topUp(250));
  expect(alerts().at(-1)).toMatch('Do you want to make it again?');
  expect(tellCasino).not.toHaveBeenCalled();
});

it('says no more than the casino does when nothing was paid', async () => {
  tellBooks.mockResolvedValue(NO);
  const { onPaid, end } = await topUp();
  await end('cancelled');
  expect(alerts()).toEqual([NO.msg]);
  expect(onPaid).not.toHaveBeenCalled();
});

it.each([
  ['refused', () => Promise.resolve(NO), WARNING],
  ['lost', () => Promise.reject(new Error('lost')), WARNING],
  ['accepted', () => Promise.resolve({ success: 1, status: 1 }), /successfully/],
] as [string, () => Promise<EcashTopupResult>, RegExp][])(
  'tells a member who has left the page of a %s report of their payment',
  async (_, answer, text) => {
    const { unmount, end } = await topUp();
    // Holds the answer back until after the unmount. As answer runs only then, the lost report
    // can't reject before the hook is waiting for it.
    let settle = () => {};
    tellCasino.mockReturnValue(
      new Promise<void>((resolve) => {
        settle = resolve;
      }).then(answer),
    );
    await end('paid');
    unmount();
    await act(async () => settle());
    expect(alerts()).toEqual([expect.stringMatching(text)]);
    // The receipt must not replace the page the member has gone on to.
    expect(replaceWith).not.toHaveBeenCalled();
  },
);

it('tells who has paid of it at the next sign-in when the session ends with the report', async () => {
  // The next sign-in begins while the report is under way, so the refusal comes back to a session
  // that has ended and must not be shown there.
  tellBooks.mockImplementation(async () => {
    beginNextSignIn();
    return NO;
  });
  const { end } = await topUp();
  await end('paid');
  expect(alerts()).toEqual([]);
  // The payment was left open, so it is told of here, with its amount and reference number.
  await tellOpenPayments();
  expect(alerts()).toEqual([expect.stringMatching(/RM 250.00 has had no confirmation.*FT1/s)]);
});
