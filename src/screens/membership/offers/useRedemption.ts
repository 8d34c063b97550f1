import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { goBack } from '../../../navigation/goTo';
import { systemAlert } from '../../../platform/systemAlert';
import { refreshPoints } from '../../../services/account/session';
import { earlierText, tellSignedOut } from '../../../services/settleOnce';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { pause } from '../../../utils/waiting/pause';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { forgetOffers, loadOffers } from './loadOffers';
import type { OfferCard } from './offerRecords';
import { offerTitle } from './offerTexts';
import { mayHaveChangedOffers, type RedemptionOutcome, redeemOffer, refusalWords } from './redeemOffer';

/** The voucher service books a redemption a moment after its answer. */
const BEFORE_RELOAD = 500;
const BEFORE_MESSAGE = 2000;

/** Redeems an offer once, tells what came of it and leaves the page. */
export function useRedemption(offer: OfferCard) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const begin = useLatestOnly();
  const memberId = useAppSelector(({ user }) => String(user.memberid ?? ''));
  const [isLoading, setIsLoading] = useState(false);

  function textsOf(outcome: RedemptionOutcome): [title: string, text: string] {
    if (outcome.kind === 'done')
      return [t('my_rewards.success_prompt_header'), t('my_rewards.success_prompt_message')];
    if (outcome.kind === 'earlier') return ['', earlierText(t('my_rewards.earlier_redemption'))];
    const words =
      outcome.kind === 'refused' ? refusalWords(outcome.failure) : t('my_rewards.unclear_prompt_message');
    return [t('alert_error_text'), words || t('auth.went_wrong')];
  }

  async function redeem(benefitCodes: string[]) {
    const isOpen = begin();
    const isStillThere = forThisSignIn();
    setIsLoading(true);
    const outcome = await redeemOffer(dispatch, { memberId, eventCode: offer.EventCode, benefitCodes });
    if (outcome.kind === 'dropped') return;
    const [title, words] = textsOf(outcome);
    // Elsewhere, and beside what came of another offer, it must be said which one is meant.
    const text = isOpen() ? words : [offerTitle(offer), words].filter(Boolean).join('\n\n');
    if (mayHaveChangedOffers(outcome)) {
      forgetOffers(dispatch);
      await pause(BEFORE_RELOAD);
      if (!isStillThere()) return tellSignedOut({ title, text }, memberId);
      void loadOffers(dispatch, memberId);
      refreshPoints(dispatch);
      await pause(BEFORE_MESSAGE - BEFORE_RELOAD);
      if (!isStillThere()) return tellSignedOut({ title, text }, memberId);
    }
    if (isOpen()) setIsLoading(false);
    // A member who has left the page meanwhile stays where they are.
    const leave = () => isOpen() && goBack();
    systemAlert(title, text, [{ text: t('ok_text'), onPress: leave }], { cancelable: false });
  }

  return { isLoading, redeem };
}
