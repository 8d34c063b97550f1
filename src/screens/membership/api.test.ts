/*
 * Exercises the offer wallet's calls against the real store, with only the sending of requests
 * replaced. The cases look at what the store holds after an answer that succeeds, is refused, is
 * lost or comes too late, and at what is sent when a voucher is issued.
 */
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import { MembershipActions } from '../../store/membershipSlice';
import { store } from '../../store/store';
import { beginNextSignIn } from '../../utils/waiting/currentSignIn';
import {
  GetEVoucherInquiry,
  GetFindEarnNRedeemEntitlements,
  GetImageFileByFileName,
  GetIssueVoucher,
} from './api';

/**
 * Spying on the prototype also covers the adapters that the module created while it was loading.
 */
const send = jest.spyOn(MfpAdapterRequest.prototype, 'sendRequest');
const held = () => store.getState().membership;
const { dispatch } = store;

// The store is shared by the tests, so what one leaves behind is cleared before the next.
beforeEach(() => {
  dispatch(MembershipActions.logout());
  send.mockReset();
});

it('keeps the offers that are held when the next answer is refused or lost, and hears that there are none', async () => {
  send.mockResolvedValueOnce({ success: true, result: 'offers' });
  await GetFindEarnNRedeemEntitlements(dispatch, '10045821');
  // A refusal without a result returns before any dispatch, so the first offers stay.
  send.mockResolvedValueOnce({ success: false });
  await GetFindEarnNRedeemEntitlements(dispatch, '10045821');
  send.mockResolvedValueOnce({ success: true, result: 'for points' });
  await GetFindEarnNRedeemEntitlements(dispatch, '10045821', 'VCDR');
  expect(held()).toMatchObject({ entitlementData: 'offers', earnredeemData: 'for points' });
  send.mockRejectedValueOnce(new Error('lost'));
  await GetFindEarnNRedeemEntitlements(dispatch, '10045821');
  // A lost request clears the offers for points even though it was sent without the filter.
  expect(held()).toMatchObject({ entitlementData: 'offers', earnredeemData: null });
  send.mockResolvedValueOnce({ success: true });
  await GetFindEarnNRedeemEntitlements(dispatch, '10045821');
  // Success without a result is stored as a result of "0", which replaces the old offers.
  expect(held().entitlementData).toEqual({ result: '0' });
});

it('shows the next member nothing of the last', async () => {
  // The next sign-in begins while the request is under way, so its answer belongs to the member
  // before.
  send.mockImplementationOnce(async () => {
    beginNextSignIn();
    return { success: true };
  });
  await GetEVoucherInquiry(dispatch, '10045821');
  expect(held().inquiryData).toBeNull();
});

it('keeps a picture once, and none that the service refuses', async () => {
  send.mockResolvedValue({ isSuccessful: true, success: true, imageString: 'abc' });
  // Both calls run at the same time for one name, and a single entry must remain.
  await Promise.all([1, 2].map(() => GetImageFileByFileName(dispatch, 'a.jpg')));
  send.mockResolvedValue({ isSuccessful: true, success: false });
  await GetImageFileByFileName(dispatch, 'b.jpg');
  expect(held().imageData).toEqual([{ fileName: 'a.jpg', imageString: 'abc' }]);
});

it('redeems the first of several event codes', async () => {
  send.mockResolvedValue({});
  await GetIssueVoucher('10045821', ['E1', 'E2']);
  expect(send).toHaveBeenCalledWith('IssueVoucher', expect.objectContaining({ eventCode: 'E1' }));
});
