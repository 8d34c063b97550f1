/*
 * Takes texts from the camera, lets the first one through and sends it to the casino. An accepted
 * code leads on to the top-up page with the slot number and balance type from the answer, a
 * refused one is explained and closes the page. A broken call can be tried again with the same
 * text.
 */
import { useRef, useState } from 'react';
import { replaceWith } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { useClosePage } from '../../../navigation/useClosePage';
import { isTrue } from '../../../utils/isTrue';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { ecashQrVerification } from '../api';
import { showRefusal } from '../showRefusal';
import { useBrokenCall } from '../useBrokenCall';
import { useCashMember } from '../useCashMember';

/** Has the casino check the first code that the camera reads. */
export function useSlotVerification() {
  const { cardId } = useCashMember();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const closePage = useClosePage();
  const tellBroken = useBrokenCall();
  // A ref changes at once, while state waits for the next render, so a second reading in between
  // is dropped too.
  const hasRead = useRef(false);
  const [isVerifying, setIsVerifying] = useState(false);

  const verify = async (qrString: string) => {
    const isCurrent = begin();
    setIsVerifying(true);
    try {
      const answer = await ecashQrVerification(cardId, qrString);
      if (!isCurrent()) return;
      // A member who has gone to another page meanwhile must not be pulled to the top-up page.
      if (!isInFront()) return closePage();
      if (isTrue(answer.success))
        return replaceWith(PROFILE_STACK_NAV.ecashTopUpScreen, {
          slotNumber: answer.slotLocationNumber ?? '',
          balanceType: answer.vipStatus ?? '',
          isSlotQr: answer.isSlotQr,
        });
      showRefusal(answer);
      closePage();
    } catch (error) {
      // This calls `verify` and not `readCode`, which would drop the text because `hasRead` is
      // already set.
      if (isCurrent()) tellBroken(error, () => void verify(qrString));
    }
  };

  const readCode = (text: string) => {
    if (hasRead.current) return;
    hasRead.current = true;
    void verify(text);
  };
  return { isVerifying, readCode };
}
