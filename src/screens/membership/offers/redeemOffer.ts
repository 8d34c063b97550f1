import type { Dispatch } from '@reduxjs/toolkit';
import i18n from '../../../i18n/i18n';
import { type Earlier, type Outcome, settleOnce } from '../../../services/settleOnce';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { GetEVoucherInquiry, GetIssueVoucher, type VoucherIssueReply } from '../api';
import { issueStatus, serialsOf } from './issuedVoucher';
import { tellsOfVouchers } from './storedOffers';

type Redemption = { memberId: string; eventCode?: string; benefitCodes: string[] };

export type RedemptionOutcome = Outcome<true, VoucherIssueReply> | Earlier<true>;

/** What the voucher service said against a redemption. */
export const refusalWords = (failure: VoucherIssueReply | Error) =>
  failure instanceof Error ? '' : (issueStatus(failure)?.description ?? getErrorMessage(failure));

/** A service that is down, or never heard of it, has left the member's offers as they were. */
export const mayHaveChangedOffers = (outcome: RedemptionOutcome) =>
  outcome.kind !== 'refused' || (!(outcome.failure instanceof Error) && !!issueStatus(outcome.failure));

async function readSerials(dispatch: Dispatch, memberId: string) {
  const vouchers = await GetEVoucherInquiry(dispatch, memberId);
  if (!tellsOfVouchers(vouchers)) throw new Error('Nothing is known of the vouchers.');
  return serialsOf(vouchers);
}

/** Redeems an offer a single time: after a lost answer the member's vouchers tell whether a new one has come. */
export const redeemOffer = (dispatch: Dispatch, { memberId, eventCode, benefitCodes }: Redemption) =>
  settleOnce<true, VoucherIssueReply, string>({
    key: `redemption ${eventCode}`,
    send: async () => {
      const reply = await GetIssueVoucher(memberId, eventCode, benefitCodes);
      const status = issueStatus(reply);
      if (!status && isTrue(reply.success)) throw new Error('Nothing was said of the voucher.');
      return status?.isIssued ? { done: true } : { refusal: reply };
    },
    traces: {
      list: 'vouchers',
      read: () => readSerials(dispatch, memberId),
      idOf: (serial) => serial,
      rechecks: 1,
      // An offer may give several.
      find: (serials) => (serials.length > 0 ? { done: true, rows: serials } : undefined),
    },
    notice: { text: i18n.t('my_rewards.unclear_prompt_message') },
  });
