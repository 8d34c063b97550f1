import type { VoucherIssueReply } from '../api';
import { listOf, type OfferRecord } from './offerRecords';
import { voucherInquiry } from './storedOffers';

/** What the voucher service says of a redemption: undefined when the reply tells nothing of it. */
export function issueStatus(reply: VoucherIssueReply) {
  const status = reply.IssueVoucherResponse?.IssueVoucherResult?.IssueVoucher?.Status;
  const code = status?.StatusCode?.CDATA;
  if (!status || code === undefined) return undefined;
  return { isIssued: Number(code) === 0, description: status.StatusDescription?.CDATA ?? '' };
}

/** The numbers of a member's vouchers, by which they are told apart: none says for which offer it was issued. */
export const serialsOf = (inquiryReply: unknown) =>
  listOf(voucherInquiry(inquiryReply).EVoucher).map(
    ({ SerialNo, RefNo }: OfferRecord) => SerialNo || RefNo || '',
  );
