import type { MembershipState } from '../../../store/membershipSlice';
import {
  type EntitlementResponse,
  type EntitlementResult,
  getOfferWalletCategoryDetails,
  getOfferWalletCategoryDetailsNoEarnRedeem,
  type OfferSections,
  type VoucherInquiry,
} from './offerCategories';

export type HeldOffers = Pick<MembershipState, 'entitlementData' | 'inquiryData' | 'historyData'>;

type VoucherAnswer = { Inquiry?: { EVoucherInquiry?: { VoucherInquiry?: VoucherInquiry | '' } } };
type EVoucherInquiryReply = { EVoucherInquiryResponse?: VoucherAnswer };
type EVoucherHistoryReply = { EVoucherInquiryHistoryResponse?: VoucherAnswer };

function voucherAnswer(reply: unknown) {
  const { EVoucherInquiryResponse, EVoucherInquiryHistoryResponse } = (reply ?? {}) as EVoucherInquiryReply &
    EVoucherHistoryReply;
  return EVoucherInquiryResponse ?? EVoucherInquiryHistoryResponse;
}

/** An answer without a word about vouchers doesn't say for certain that there are none. */
export const tellsOfVouchers = (reply: unknown) => voucherAnswer(reply) !== undefined;

/** The vouchers of a reply about those that are still good, or about those that were used. */
export const voucherInquiry = (reply: unknown): VoucherInquiry =>
  voucherAnswer(reply)?.Inquiry?.EVoucherInquiry?.VoucherInquiry || {};

function entitlementResponse(data: unknown): EntitlementResponse {
  const { result } = (data ?? {}) as EntitlementResult;
  const hasOffers = !!data && (result === undefined || Number(result) !== 0);
  return {
    ...(hasOffers && { FindPromotionEntitlementsResponse: { FindPromotionEntitlementsResult: data } }),
    isSuccessful: true,
  };
}

/** The sections of what the store holds of the member's offers. */
export function storedOffers(
  { entitlementData, inquiryData, historyData }: HeldOffers,
  isEarnRedeemOn: boolean,
): Partial<OfferSections> {
  const build = isEarnRedeemOn ? getOfferWalletCategoryDetails : getOfferWalletCategoryDetailsNoEarnRedeem;
  return build(
    entitlementResponse(entitlementData),
    voucherInquiry(historyData).EVoucher,
    voucherInquiry(inquiryData),
  ).categories;
}
