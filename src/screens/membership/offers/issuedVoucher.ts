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

const serialsOf = (inquiryReply: unknown) =>
  listOf(voucherInquiry(inquiryReply).EVoucher).map(({ SerialNo, RefNo }: OfferRecord) => SerialNo || RefNo);

/** Whether a voucher has come between two lists of them. */
export function hasNewVoucher(before: unknown, after: unknown) {
  const known = new Set(serialsOf(before));
  return serialsOf(after).some((serial) => !known.has(serial));
}
