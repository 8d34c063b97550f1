/*
 * Redeems through the real hook, `redeemOffer` and store, with just the adapter request and the
 * system alert replaced. Each test scripts the reply to `IssueVoucher`, lets fake time run and
 * then looks at the alerts shown or the procedures sent. Other procedures belong to the reload
 * that follows a redemption.
 */
import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { systemAlert } from '../../../platform/systemAlert';
import type { ApiStatus } from '../../../store/apiStatus';
import { HomeActions } from '../../../store/homeSlice';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { useRedemption } from './useRedemption';

jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');

const vouchers = (...serials: string[]) => ({
  success: true,
  EVoucherInquiryResponse: {
    Inquiry: {
      EVoucherInquiry: { VoucherInquiry: { EVoucher: serials.map((SerialNo) => ({ SerialNo })) } },
    },
  },
});
/**
 * The code decides between issued and refused: '0' counts as issued, '7' as a refusal whose text
 * is shown to the member.
 */
const issueReply = (code: string, text: string) => ({
  IssueVoucherResponse: {
    IssueVoucherResult: {
      IssueVoucher: { Status: { StatusCode: { CDATA: code }, StatusDescription: { CDATA: text } } },
    },
  },
});

const openOffer = (EventCode: string) =>
  renderHook(
    () => useRedemption({ EventCode, Description: 'Free tea', OfferCardType: 'findPromotionEntitlements' }),
    {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    },
  );

/** Each test has a member of its own, as a redemption without an answer is remembered. */
let members = 0;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  members += 1;
  // The hook takes the member's id from the store, so the sign-in must come before it is rendered.
  store.dispatch(UserActions.loginSuccess(`${members}`));
});
afterEach(() => jest.useRealTimers());

// The adapter that is down gives no voucher status, so its `msg` is shown. The last two rows end
// alike: a success without a status makes `issueVoucher` throw, just as a lost answer does. The
// hook is then given no reply and shows nothing itself, so the untitled alert comes from the
// payment step beneath it.
it.each([
  ['an issued voucher', issueReply('0', 'OK'), 'Your redemption is successful!', ''],
  ['a refusal', issueReply('7', 'Expired.'), 'Error', 'Expired.'],
  ['an adapter that is down', { success: false, msg: 'Later.' }, 'Error', 'Later.'],
  ['a lost answer', undefined, '', 'Your redemption of “Free tea” has had no confirmation yet.'],
  ['an answer without a word', { success: true }, '', 'has had no confirmation yet.'],
])('tells of %s', async (_, issue, title, text) => {
  send.mockImplementation(async (procedure) => {
    if (procedure !== 'IssueVoucher') return vouchers('1');
    if (!issue) throw new Error('lost');
    return { ...issue };
  });
  const { result } = openOffer('TEA');
  await act(async () => {
    // Not awaited, since the promise settles only as the fake clock moves: a redemption that went
    // through still pauses 500 ms before the offers are reloaded.
    void result.current.redeem([]);
    await jest.advanceTimersByTimeAsync(40_000);
  });
  expect(jest.mocked(systemAlert).mock.calls).toHaveLength(1);
  // Title and text only; the buttons that follow them are left out.
  expect(jest.mocked(systemAlert).mock.lastCall?.slice(0, 2)).toEqual([title, expect.stringContaining(text)]);
  expect(result.current.isLoading).toBe(false);
});

it('leaves the offers of the next member alone', async () => {
  const offerwallet = { active: true, vcvs: { active: true } };
  store.dispatch(HomeActions.setApiStatus({ offerwallet } as unknown as ApiStatus));
  send.mockImplementation(async (procedure) => {
    if (procedure === 'IssueVoucher') {
      // The member changes while the request is under way, so the check that `redeemOffer` took
      // before sending fails after its pause.
      store.dispatch(UserActions.logout());
      store.dispatch(UserActions.loginSuccess('next'));
    }
    return issueReply('0', 'OK');
  });
  const { result } = openOffer('TEA');
  await act(async () => {
    void result.current.redeem([]);
    await jest.advanceTimersByTimeAsync(5_000);
  });
  // Time has run well past the 500 ms pause, so a reload for the new member would show here as
  // further procedures.
  expect(send.mock.calls.map(([procedure]) => procedure)).toEqual(['IssueVoucher']);
});

it('redeems an offer without confirmation again once the member says so', async () => {
  let issued = 0;
  send.mockImplementation(async (procedure) => {
    if (procedure !== 'IssueVoucher') return vouchers('1');
    issued += 1;
    if (issued === 1) throw new Error('lost');
    return issueReply('0', 'OK');
  });
  const { result } = openOffer('TEA');
  const redeem = () =>
    act(async () => {
      void result.current.redeem([]);
      await jest.advanceTimersByTimeAsync(40_000);
    });
  await redeem();
  // The second try sends nothing, as the first has had no answer: it asks the member instead, and
  // `issued` stays at 1.
  await redeem();
  expect(issued).toBe(1);
  await act(async () => {
    // Presses the second button of the latest alert, the one that lets the redemption be sent
    // again.
    jest.mocked(systemAlert).mock.lastCall?.[2]?.[1].onPress?.();
    await jest.advanceTimersByTimeAsync(40_000);
  });
  expect(issued).toBe(2);
  expect(jest.mocked(systemAlert).mock.lastCall?.[0]).toBe('Your redemption is successful!');
});
