import type { Dispatch } from '@reduxjs/toolkit';
import { refreshPoints } from '../../../services/account/session';
import type { Reply } from '../../../services/payments/openPayments';
import { payOnce } from '../../../services/payments/payOnce';
import { isTrue } from '../../../utils/isTrue';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { pause } from '../../../utils/waiting/pause';
import { GetIssueVoucher, type VoucherIssueReply } from '../api';
import { issueStatus } from './issuedVoucher';
import { forgetOffers, loadOffers } from './loadOffers';
import type { OfferCard } from './offerRecords';
import { offerTitle } from './offerTexts';

/** The voucher service books a redemption a moment after its answer. */
const BEFORE_RELOAD = 500;

/** The offers as they are since a redemption. */
async function reloadOffers(dispatch: Dispatch, memberId: string, isStillIn: () => boolean) {
  await pause(BEFORE_RELOAD);
  if (!isStillIn()) return;
  // Not earlier: the list asks anew as soon as it lacks them.
  forgetOffers(dispatch);
  void loadOffers(dispatch, memberId);
  refreshPoints(dispatch);
}

async function issueVoucher(
  memberId: string,
  { EventCode }: OfferCard,
  benefitCodes: string[],
): Promise<Reply<true, VoucherIssueReply>> {
  const reply = await GetIssueVoucher(memberId, EventCode, benefitCodes);
  const status = issueStatus(reply);
  if (!status && isTrue(reply.success)) throw new Error('Nothing was said of the voucher.');
  return status?.isIssued ? { done: true } : { refusal: reply };
}

/** Redeems an offer once. */
export async function redeemOffer(
  dispatch: Dispatch,
  memberId: string,
  offer: OfferCard,
  benefitCodes: string[],
) {
  const isStillIn = forThisSignIn();
  const reply = await payOnce({
    payment: { kind: 'redemption', to: offer.EventCode, name: offerTitle(offer) },
    send: () => issueVoucher(memberId, offer, benefitCodes),
  });
  // A service that is down has left the offers as they were.
  if (!reply || 'done' in reply || issueStatus(reply.refusal))
    await reloadOffers(dispatch, memberId, isStillIn);
  return reply;
}
