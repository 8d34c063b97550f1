import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { goBack } from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { pause } from '../../../utils/waiting/pause';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { GetEVoucherInquiry, GetIssueVoucher } from '../api';
import { hasNewVoucher, issueStatus } from './issuedVoucher';
import { forgetOffers, loadOffers } from './loadOffers';
import type { OfferCard } from './offerRecords';
import { tellsOfVouchers } from './storedOffers';

type Outcome = { kind: 'issued' | 'refused' | 'failed' | 'unclear'; words?: string };

/** The voucher service books a redemption a moment after its answer. */
const BEFORE_RELOAD = 500;
const BEFORE_MESSAGE = 2000;

/** The offers whose redemption has no answer yet, which a member who left the page could send again. */
const underWay = new Set<string>();

/** Redeems an offer once, tells what came of it and leaves the page. */
export function useRedemption(offer: OfferCard) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const memberId = useAppSelector(({ user }) => String(user.memberid ?? ''));
  const [isLoading, setIsLoading] = useState(false);

  /** The answer got lost, so the member's vouchers tell: a new one may take a while to be listed. */
  async function findOut(before: unknown): Promise<Outcome> {
    for (const wait of [BEFORE_RELOAD, BEFORE_MESSAGE]) {
      await pause(wait);
      await GetEVoucherInquiry(dispatch, memberId);
      const after = store.getState().membership.inquiryData;
      if (after === before || ![before, after].every(tellsOfVouchers)) return { kind: 'unclear' };
      if (hasNewVoucher(before, after)) return { kind: 'issued' };
    }
    return { kind: 'failed' };
  }

  async function issue(benefitCodes: string[]): Promise<Outcome> {
    const before = store.getState().membership.inquiryData;
    try {
      const reply = await GetIssueVoucher(memberId, offer.EventCode, benefitCodes);
      const status = issueStatus(reply);
      // A success without a word about the voucher is as good as a lost answer.
      if (!status && isTrue(reply.success)) return findOut(before);
      if (!status) return { kind: 'failed', words: getErrorMessage(reply) };
      return { kind: status.isIssued ? 'issued' : 'refused', words: status.description };
    } catch {
      return findOut(before);
    }
  }

  function tell({ kind, words }: Outcome, leave: () => void) {
    const [title, text] = {
      issued: [t('my_rewards.success_prompt_header'), t('my_rewards.success_prompt_message')],
      refused: [t('alert_error_text'), words || t('auth.went_wrong')],
      failed: [t('alert_error_text'), words || t('auth.went_wrong')],
      unclear: [t('alert_error_text'), t('my_rewards.unclear_prompt_message')],
    }[kind];
    systemAlert(title, text, [{ text: t('ok_text'), onPress: leave }], { cancelable: false });
  }

  async function redeem(benefitCodes: string[]) {
    const isOpen = begin();
    const redemption = `${memberId} ${offer.EventCode}`;
    if (underWay.has(redemption)) return tell({ kind: 'unclear' }, goBack);
    const isStillThere = forThisSignIn();
    setIsLoading(true);
    underWay.add(redemption);
    const outcome = await issue(benefitCodes);
    underWay.delete(redemption);
    if (!isStillThere()) return;
    if (outcome.kind !== 'failed') {
      forgetOffers(dispatch);
      await pause(BEFORE_RELOAD);
      if (!isStillThere()) return;
      void loadOffers(dispatch, memberId);
      await pause(BEFORE_MESSAGE - BEFORE_RELOAD);
      if (!isStillThere()) return;
    }
    if (isOpen()) setIsLoading(false);
    // A member who has left the page meanwhile stays where they are.
    tell(outcome, () => isOpen() && goBack());
  }

  return { isLoading, redeem };
}
