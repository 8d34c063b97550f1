/*
 * Runs the whole way of a transfer, from the PIN to its end, with the casino's calls replaced and
 * the payment services real. Each test sets what the PIN check, the request and the status
 * questions answer, submits, and then moves a fake clock through the queue. What counts is whether
 * the request goes out again, and what the member is told, on the page or after leaving it.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import * as navigation from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { renewShownAmounts } from '../../../services/renewal';
import { createStore, store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { beginNextSignIn } from '../../../utils/waiting/currentSignIn';
import { getTransferRequestStatus, redeemAndTransferCredit, VerifyEcashPin } from '../api';
import { useTransfer } from './useTransfer';

jest.mock('../api', () => ({
  VerifyEcashPin: jest.fn(),
  redeemAndTransferCredit: jest.fn(),
  getTransferRequestStatus: jest.fn(),
}));
jest.mock('../../../services/renewal', () => ({ renewShownAmounts: jest.fn() }));
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
const mockShowFailure = jest.fn();
jest.mock('../../../components/dialogs/useFailureAlert', () => ({ useFailureAlert: () => mockShowFailure }));

const checkPin = jest.mocked(VerifyEcashPin);
const askFor = jest.mocked(redeemAndTransferCredit);
const askStatus = jest.mocked(getTransferRequestStatus);
const mockClosePage = jest.fn();
jest.mock('../../../navigation/useClosePage', () => ({ useClosePage: () => mockClosePage }));
const replaceWith = jest.spyOn(navigation, 'replaceWith').mockReturnValue(undefined);

const YES = { success: '1' };
/**
 * The casino's own interval of 1000 ms takes the place of the usual 2000, so a queued transfer is
 * asked about each second.
 */
const QUEUED = { ...YES, requestInQueue: true, requeryInterval: 1000 };
const NO = { success: false, msg: 'No' };

const params = {
  slotNumber: '0142',
  balanceType: 'VIP',
  isSlotQr: true,
  transactiontoken: 'T',
  trxid: 'ST1',
  amount: 50,
  timer: 90,
};

async function submit(pin = '2468') {
  const ownStore = createStore();
  const view = renderHook(() => useTransfer(params), {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={ownStore}>{children}</Provider>,
  });
  // The PIN is set in an `act` of its own, because `submit` uses the PIN of the render it comes
  // from. Reading `result.current` again then gives the one that knows it.
  act(() => view.result.current.setPin(pin));
  // The promise is not waited for, as it may hang on timers that only `pass` moves.
  await act(async () => void view.result.current.submit());
  return view;
}
/**
 * The async form also lets promises settle between timers, which a chain of questions and pauses
 * needs.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

/** Each test has a member of its own, as a payment without an answer is remembered. */
let members = 0;

beforeEach(() => {
  members += 1;
  store.dispatch(UserActions.loginSuccess(`${members}`));
  jest.useFakeTimers();
  // This forgets calls but keeps set answers, so the PIN check and the request get their accepting
  // ones again below.
  jest.clearAllMocks();
  checkPin.mockResolvedValue(YES);
  askFor.mockResolvedValue(YES);
});
afterEach(() => jest.useRealTimers());

it('lets the member type a wrong PIN again, in the time that is left', async () => {
  checkPin.mockResolvedValueOnce(NO);
  const { result } = await submit();
  // Nothing has been asked for yet, so the member's time runs on.
  expect(result.current).toMatchObject({ pin: '', isBusy: false, isTimed: true });
  expect(askFor).not.toHaveBeenCalled();
});

it('asks for a refused transfer again under the same number, without a time limit', async () => {
  askFor.mockResolvedValueOnce(NO);
  askStatus.mockResolvedValue(YES);
  const { result } = await submit();
  // The request did go out this time, and `isTimed` stays false even though the member can type
  // again.
  expect(result.current).toMatchObject({ pin: '', isBusy: false, isTimed: false });
  act(() => result.current.setPin('2468'));
  await act(async () => void result.current.submit());
  // The same `trxid` and token go out again, so both requests are for one registered transfer.
  expect(askFor.mock.calls[1]).toEqual(askFor.mock.calls[0]);
});

// A lost answer doesn't show whether the request arrived, so both cases must go on to ask for the
// status.
it.each([
  ['that was accepted', () => askFor.mockResolvedValueOnce(YES)],
  ['whose answer got lost', () => askFor.mockRejectedValueOnce(new Error('lost'))],
])('follows a transfer %s to its end', async (_, prepare) => {
  prepare();
  const done = { ...YES, requestInQueue: false, status: 1 };
  // Three questions are needed: the first finds the queue, the second gets lost and is repeated,
  // and the third gives the end.
  askStatus.mockResolvedValueOnce(QUEUED).mockRejectedValueOnce(new Error('lost')).mockResolvedValue(done);
  await submit();
  await pass(5);
  expect(askStatus).toHaveBeenCalledTimes(3);
  expect(replaceWith).toHaveBeenCalledWith(
    expect.anything(),
    expect.objectContaining({ result: done, referenceNo: 'ST1', amount: 50, from: 'ECASH' }),
  );
});

it('shows the last answer of a queue that doesn’t move, and asks before the same goes there again', async () => {
  askStatus.mockResolvedValue(QUEUED);
  await submit();
  // A transfer is followed for 59 seconds. At 57 the page must still wait, and at 62 the last
  // status, still queued, is shown.
  await pass(57);
  expect(replaceWith).not.toHaveBeenCalled();
  await pass(5);
  expect(replaceWith).toHaveBeenCalledTimes(1);

  // The first transfer is remembered as open, so the same payment now brings a question before
  // anything goes out.
  const { result, unmount } = await submit();
  await pass(1);
  const [, question, answers] = jest.mocked(systemAlert).mock.lastCall ?? [];
  expect(question).toMatch('Do you want to make it again?');
  // The member hasn't agreed yet, so no money can be moving on account of this second try.
  expect(result.current.isUnderWay).toBe(false);
  unmount();
  // Agreeing after the page has gone must not send anything: the callback of `moveCredit` throws
  // first, and the one call counted below is that of the first transfer.
  answers?.[1].onPress?.();
  await pass(1);
  expect(askFor).toHaveBeenCalledTimes(1);
});

it.each([
  ['answered', () => askFor.mockResolvedValueOnce(YES)],
  ['unanswered', () => askFor.mockRejectedValueOnce(new Error('lost'))],
])('doesn’t take one refused status of a transfer that was %s for its end', async (_, prepare) => {
  prepare();
  // A refused status is thrown like a lost one, so the question is put again and the second answer
  // ends the transfer.
  askStatus.mockResolvedValueOnce(NO).mockResolvedValue({ ...YES, requestInQueue: false, status: 1 });
  await submit();
  await pass(10);
  expect(replaceWith).toHaveBeenCalledTimes(1);
});

it.each([
  ['no status comes', () => askStatus.mockRejectedValue(new Error('lost'))],
  ['each status is refused', () => askStatus.mockResolvedValue(NO)],
])('calls a transfer open, and names it, when %s', async (_, prepare) => {
  prepare();
  await submit();
  await pass(60);
  // The alert has to name amount, machine and reference, so that the member can ask about this
  // very transfer. The `s` flag lets the pattern run over line breaks.
  expect(jest.mocked(systemAlert).mock.lastCall?.[1]).toMatch(/RM 50.00.*0142 has had no confirmation.*ST1/s);
  expect(mockShowFailure).not.toHaveBeenCalled();
  expect(mockClosePage).toHaveBeenCalledTimes(1);
});

it('names the transfer to a member who has left the page, and has the present e-Cash shown', async () => {
  askStatus.mockResolvedValueOnce(QUEUED).mockResolvedValue({ ...YES, requestInQueue: false, status: 1 });
  const { unmount } = await submit();
  unmount();
  await pass(5);
  // The page is gone and can't show the result, so the amounts are renewed and an alert tells it
  // instead.
  expect(jest.mocked(renewShownAmounts)).toHaveBeenCalledTimes(1);
  const words = 'Your transfer of RM 50.00 to the slot machine 0142 was successful.';
  expect(systemAlert).toHaveBeenCalledWith('', words);
});

it('follows a transfer no longer than its member is there', async () => {
  askStatus.mockResolvedValue(QUEUED);
  await submit();
  // The next sign-in begins after the first status question. Following has to stop there, or one
  // member's transfer would be told to another.
  beginNextSignIn();
  await pass(60);
  expect(askStatus).toHaveBeenCalledTimes(1);
});
