import type { Dispatch } from '@reduxjs/toolkit';
import i18n from '../../../i18n/i18n';
import { type Outcome, type Reply, settleOnce } from '../../../services/settleOnce';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { GetEVoucherInquiry, GetIssueVoucher, type VoucherIssueReply } from '../api';
import { hasNewVoucher, issueStatus } from './issuedVoucher';
import { tellsOfVouchers } from './storedOffers';

type Redemption = { memberId: string; eventCode?: string; benefitCodes: string[] };

export type RedemptionOutcome = Outcome<true, VoucherIssueReply>;

/** What the voucher service said against a redemption. */
export const refusalWords = (failure: VoucherIssueReply | Error) =>
  failure instanceof Error ? '' : (issueStatus(failure)?.description ?? getErrorMessage(failure));

/** A service that is down, or never heard of it, has left the member's offers as they were. */
export const mayHaveChangedOffers = (outcome: RedemptionOutcome) =>
  outcome.kind !== 'refused' || (!(outcome.failure instanceof Error) && !!issueStatus(outcome.failure));

/** Redeems an offer a single time: after a lost answer the member's vouchers tell whether a new one has come. */
export function redeemOffer(dispatch: Dispatch, { memberId, eventCode, benefitCodes }: Redemption) {
  const readVouchers = async () => {
    const vouchers = await GetEVoucherInquiry(dispatch, memberId);
    if (!tellsOfVouchers(vouchers)) throw new Error('Nothing is known of the vouchers.');
    return vouchers;
  };
  return settleOnce({
    key: `redemption ${eventCode}`,
    recall: () =>
      readVouchers().catch((error) => {
        const { inquiryData } = store.getState().membership;
        return tellsOfVouchers(inquiryData) ? inquiryData : Promise.reject(error);
      }),
    send: async (): Promise<Reply<true, VoucherIssueReply>> => {
      const reply = await GetIssueVoucher(memberId, eventCode, benefitCodes);
      const status = issueStatus(reply);
      if (!status && isTrue(reply.success)) throw new Error('Nothing was said of the voucher.');
      return status?.isIssued ? { done: true } : { refusal: reply };
    },
    lookUp: async (before) => {
      const after = await readVouchers();
      if (!before) throw new Error('An older voucher may pass for the new one.');
      return hasNewVoucher(before, after) || undefined;
    },
    rechecks: 1,
    notice: { text: i18n.t('my_rewards.unclear_prompt_message') },
  });
}
