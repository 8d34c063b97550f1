import type { ApiStatus } from '../../../store/apiStatus';
import { missingOffers, offersToLoad } from './loadOffers';

const apiStatus = {
  offerwallet: { vcvs: { active: true }, evoucher: { active: true } },
} as unknown as ApiStatus;

it('shows a success that tells of no vouchers as none, and asks again on the next visit', () => {
  const held = {
    entitlementData: { result: '0' },
    inquiryData: { success: true },
    historyData: { success: true, EVoucherInquiryHistoryResponse: {} },
  };
  expect(missingOffers(held, apiStatus)).toEqual([]);
  expect(offersToLoad(held, apiStatus)).toEqual(['inquiryData']);
});
