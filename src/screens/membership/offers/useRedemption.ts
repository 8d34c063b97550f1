/*
 * Carries a redemption from the tap to the alert that ends it. `redeem` hands the offer and the
 * chosen benefits to `redeemOffer`, turns the reply into a title and a text, and closes the page
 * once the member confirms.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useClosePage } from '../../../navigation/useClosePage';
import { systemAlert } from '../../../platform/systemAlert';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { VoucherIssueReply } from '../api';
import { issueStatus } from './issuedVoucher';
import type { OfferCard } from './offerRecords';
import { offerTitle } from './offerTexts';
import { redeemOffer } from './redeemOffer';

/** What the voucher service said against a redemption. */
const refusalWords = (refusal: VoucherIssueReply | Error) =>
  issueStatus(refusal)?.description ?? (refusal instanceof Error ? '' : getErrorMessage(refusal));

/** Redeems an offer, tells what came of it and leaves the page. */
export function useRedemption(offer: OfferCard) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const closePage = useClosePage();
  const memberId = useAppSelector(({ user }) => String(user.memberid ?? ''));
  const [isLoading, setIsLoading] = useState(false);

  async function redeem(benefitCodes: string[]) {
    const isOpen = begin();
    setIsLoading(true);
    // Where the offers are reloaded, this includes the pause before it, so the page stays in its
    // loading state until the old offers are dropped.
    const reply = await redeemOffer(dispatch, memberId, offer, benefitCodes);
    if (isOpen()) setIsLoading(false);
    // Without a reply there is no outcome to tell, and the page stays open.
    if (!reply) return;
    // An `Error` gives no words of its own, and a status may have an empty description; both fall
    // through to the general text.
    const [title, words] =
      'done' in reply
        ? [t('my_rewards.success_prompt_header'), t('my_rewards.success_prompt_message')]
        : [t('alert_error_text'), refusalWords(reply.refusal) || t('auth.went_wrong')];
    // Elsewhere it must be said which offer is meant, and a member who is there stays where they are.
    const text = isOpen() && isInFront() ? words : [offerTitle(offer), words].filter(Boolean).join('\n\n');
    // Asked when the button is pressed, not when the alert appears, as the member may have left in
    // between; closing then would take away another page.
    const leave = () => isOpen() && closePage();
    systemAlert(title, text, [{ text: t('ok_text'), onPress: leave }], { cancelable: false });
  }

  return { isLoading, redeem };
}
