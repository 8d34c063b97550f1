import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { MfpAdapterRequest } from '../../../api/mfpAdapterRequest';
import { systemAlert } from '../../../platform/systemAlert';
import { MembershipActions } from '../../../store/membershipSlice';
import { store } from '../../../store/store';
import { UserActions } from '../../../store/userSlice';
import { beginNextSignIn } from '../../../utils/waiting/currentSignIn';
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
const issueReply = (code: string, text: string) => ({
  IssueVoucherResponse: {
    IssueVoucherResult: {
      IssueVoucher: { Status: { StatusCode: { CDATA: code }, StatusDescription: { CDATA: text } } },
    },
  },
});

const openOffer = (EventCode: string) =>
  renderHook(() => useRedemption({ EventCode, OfferCardType: 'findPromotionEntitlements' }), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });

beforeEach(() => {
  jest.useFakeTimers();
  store.dispatch(UserActions.updateMemberId('10045821'));
});
afterEach(() => jest.useRealTimers());

it.each([
  { case: 'an issued voucher', issue: issueReply('0', 'OK'), title: 'Your redemption is successful!' },
  { case: 'a refusal', issue: issueReply('7', 'Expired.'), title: 'Error', text: 'Expired.' },
  {
    case: 'an adapter that is down',
    issue: { success: false, msg: 'Later.' },
    title: 'Error',
    text: 'Later.',
  },
  {
    case: 'a lost answer, the voucher issued',
    after: vouchers('1', '2'),
    title: 'Your redemption is successful!',
  },
  { case: 'a lost request', after: vouchers('1'), title: 'Error', text: 'Something went wrong' },
  { case: 'a lost answer without any word since', title: 'Error', text: 'find out whether' },
  {
    case: 'a lost answer, the vouchers before it unknown',
    before: { success: true },
    after: vouchers('1'),
    title: 'Error',
    text: 'find out whether',
  },
])('tells of $case', async ({ case: name, issue, before = vouchers('1'), after, title, text = '' }) => {
  store.dispatch(MembershipActions.inquirySuccess(before));
  let hasSent = false;
  send.mockImplementation(async (procedure) => {
    if (procedure === 'IssueVoucher') hasSent = true;
    const answers: Record<string, object | undefined> = {
      IssueVoucher: issue,
      EVoucherInquiry: hasSent ? after : before,
    };
    const answer = answers[procedure];
    if (!answer) throw new Error('lost');
    return { ...answer };
  });
  const { result } = openOffer(name);
  await act(async () => {
    void result.current.redeem([]);
    await jest.advanceTimersByTimeAsync(40_000);
  });
  expect(systemAlert).toHaveBeenLastCalledWith(
    title,
    expect.stringContaining(text),
    expect.anything(),
    expect.anything(),
  );
  expect(result.current.isLoading).toBe(false);
});

it('tells of a redemption whose member is signed out before the offers are loaded again', async () => {
  send.mockImplementation(async (procedure) =>
    procedure === 'IssueVoucher' ? issueReply('0', 'OK') : vouchers('1'),
  );
  const { result } = openOffer('SIGNED OUT');
  await act(async () => {
    void result.current.redeem([]);
    await jest.advanceTimersByTimeAsync(100);
  });
  jest.mocked(systemAlert).mockClear();
  act(() => void store.dispatch(UserActions.setSessionExpiredMessage('Your session has expired.')));
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(systemAlert).toHaveBeenCalledTimes(1);
  expect(systemAlert).toHaveBeenCalledWith('Your redemption is successful!', expect.any(String));
});

it('takes the voucher of one offer for that of no other', async () => {
  let serials = ['1'];
  let isAway = false;
  const issued: unknown[] = [];
  send.mockImplementation(async (procedure, { eventCode } = {}) => {
    if (procedure !== 'IssueVoucher') {
      if (isAway) throw new Error('lost');
      return vouchers(...serials);
    }
    isAway = eventCode === 'COFFEE' && issued.length === 0;
    if (isAway) throw new Error('lost');
    issued.push(eventCode);
    serials = [...serials, `of ${eventCode}`];
    return issueReply('0', 'OK');
  });
  const redeem = async (code: string) => {
    const { result } = openOffer(code);
    await act(async () => {
      void result.current.redeem([]);
      await jest.advanceTimersByTimeAsync(60_000);
    });
    return jest.mocked(systemAlert).mock.lastCall?.[0];
  };
  expect(await redeem('COFFEE')).toBe('Error');
  isAway = false;
  expect(await redeem('DRINK')).toBe('Your redemption is successful!');
  expect(await redeem('COFFEE')).toBe('Your redemption is successful!');
  expect(issued).toEqual(['DRINK', 'COFFEE']);
});

it('sends a redemption once, though the member left the page and came again before its answer', async () => {
  send.mockClear();
  send.mockImplementation((procedure) =>
    procedure === 'IssueVoucher' ? new Promise(() => {}) : Promise.resolve(vouchers('1')),
  );
  const redemptions = () => send.mock.calls.filter(([procedure]) => procedure === 'IssueVoucher').length;
  const press = (result: ReturnType<typeof openOffer>['result']) =>
    act(async () => {
      void result.current.redeem([]);
      await jest.advanceTimersByTimeAsync(100);
    });
  for (const { result, unmount } of [openOffer('TEA'), openOffer('TEA')]) {
    await press(result);
    unmount();
  }
  expect(redemptions()).toBe(1);

  // The next member of this phone has not redeemed it.
  beginNextSignIn();
  store.dispatch(UserActions.updateMemberId('10045822'));
  const { result } = openOffer('TEA');
  await press(result);
  expect(redemptions()).toBe(2);
});
