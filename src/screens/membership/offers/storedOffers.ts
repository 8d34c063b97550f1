import type { HeldOffers } from './loadOffers';
import {
  type EntitlementResponse,
  getOfferWalletCategoryDetailsNoEarnRedeem,
  type OfferWalletCategories,
} from './offerCategories';

type VoucherInquiry = { EVoucher?: unknown };
type VoucherAnswer = { Inquiry?: { EVoucherInquiry?: { VoucherInquiry?: VoucherInquiry | '' } } };
type VoucherReply = {
  EVoucherInquiryResponse?: VoucherAnswer;
  EVoucherInquiryHistoryResponse?: VoucherAnswer;
};

/** The vouchers of a reply about those that are still good, or about those that were used. */
export function voucherInquiry(reply: unknown): VoucherInquiry {
  const { EVoucherInquiryResponse, EVoucherInquiryHistoryResponse } = (reply ?? {}) as VoucherReply;
  const answer = EVoucherInquiryResponse ?? EVoucherInquiryHistoryResponse;
  return answer?.Inquiry?.EVoucherInquiry?.VoucherInquiry || {};
}

function entitlementResponse(data: unknown): EntitlementResponse {
  const { result } = (data ?? {}) as { result?: unknown };
  if (!data || (result !== undefined && Number(result) === 0)) return [];
  return {
    FindPromotionEntitlementsResponse: { FindPromotionEntitlementsResult: data },
    isSuccessful: true,
  };
}

/** The sections of what the store holds of the member's offers. */
export const storedOffers = ({
  entitlementData,
  inquiryData,
  historyData,
}: HeldOffers): OfferWalletCategories['categories'] =>
  getOfferWalletCategoryDetailsNoEarnRedeem(
    entitlementResponse(entitlementData),
    voucherInquiry(historyData).EVoucher,
    voucherInquiry(inquiryData),
  ).categories;
