/*
 * Asks for the upgrade, fetches the member's record anew and then shows the outcome. The outcome
 * rests on both answers, since a record with a card proves an upgrade that the first answer
 * denies. A success opens the success page if this page is in front, and an alert otherwise.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { UPGRADE_TO_KRX } from '../../../services/account/cards';
import { showRefreshedProfile } from '../../../services/account/memberRecord';
import { retrieveMemberInfo } from '../../../services/account/session';
import { useAppDispatch } from '../../../store/hooks';
import { isTrue } from '../../../utils/isTrue';
import { checkMemberType, MEMBER_TYPE } from '../../../utils/member/memberType';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useInFront } from '../../../utils/waiting/useInFront';

/** Gives an online account a rewards card. */
export function useUpgrade(screen?: string) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const tellFailure = useLostConnection();
  const isInFront = useInFront();
  const [isBusy, setIsBusy] = useState(false);

  /** The upgrade stands whether or not the new record can be fetched. */
  async function refresh(isStillThere: () => boolean) {
    // A failed fetch becomes undefined here. If it were thrown, the caller would report a
    // completed upgrade as a failure.
    const answer = await retrieveMemberInfo().catch(() => undefined);
    const profile = isTrue(answer?.success) ? answer?.result : undefined;
    // Asked again after the wait, so that the record of one member isn't shown to another who has
    // signed in since.
    if (profile && isStillThere()) showRefreshedProfile(dispatch, profile);
    return profile;
  }

  async function callUpgradeToKRX() {
    // Taken before the first wait, so that it stands for the sign-in under which the button was
    // pressed.
    const isStillThere = forThisSignIn();
    setIsBusy(true);
    try {
      const answer = await UPGRADE_TO_KRX();
      const message = getErrorMessage(answer);
      // The record is fetched after a refusal too, because the next step looks for the card in it.
      const profile = isStillThere() ? await refresh(isStillThere) : undefined;
      // A refusal may come from an earlier request that has worked, though its answer was lost.
      const isUpgraded = isTrue(answer.success) || checkMemberType({ profile }) === MEMBER_TYPE.KRX;
      // An ended session has its own message.
      if (!isStillThere()) return;
      if (!isUpgraded) systemAlert('', message || t('auth.went_wrong'));
      else if (!isInFront()) systemAlert('', message || t('linkcard.header'));
      else {
        const type = 'upgradeToKRX';
        goTo(PROFILE_STACK_NAV.rewardAccountSuccessScreen, {
          type,
          message,
          krxLinked: profile?.linkedKRX,
          screen,
        });
      }
    } catch (error) {
      if (!isStillThere()) return;
      tellFailure(error, callUpgradeToKRX);
    }
    // Reached after a success, a refusal or a failure. When the sign-in has ended, both paths
    // return before it.
    setIsBusy(false);
  }
  return { isBusy, callUpgradeToKRX };
}
