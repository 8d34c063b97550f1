import type { VoucherIssueReply } from '../api';

/** What the voucher service says of a redemption: undefined when the reply tells nothing of it. */
export function issueStatus(reply: VoucherIssueReply | Error) {
  const status =
    reply instanceof Error ? undefined : reply.IssueVoucherResponse?.IssueVoucherResult?.IssueVoucher?.Status;
  const code = status?.StatusCode?.CDATA;
  if (!status || code === undefined) return undefined;
  return { isIssued: Number(code) === 0, description: status.StatusDescription?.CDATA ?? '' };
}
