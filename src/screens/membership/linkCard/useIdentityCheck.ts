/*
 * Keeps an identity number as it is typed, sends it to the card lookup and passes a found card on
 * to `contactAuthScreen`. The text lives in state for the field and in a ref for `verify`.
 */
import { useRef, useState } from 'react';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { RETRIEVE_CARDS_BY_NRIC } from '../../../services/account/cards';
import { showFailureDialog } from '../../../services/failureDialog';
import { store } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { formatIdentityNumber } from '../../../utils/member/identityDocument';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { isValidPassport } from '../../../utils/text/validation';
import { useInFront } from '../../../utils/waiting/useInFront';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';

/** Malaysian and Singaporean cards have the form of a passport number too. */
const isIdentityNumber = (entry: string) => isValidPassport(entry.replaceAll('-', ''));

/** Looks for the card that is registered with an identity number. A code to its contact then links it. */
export function useIdentityCheck() {
  const tellFailure = useLostConnection();
  const begin = useLatestOnly();
  const isInFront = useInFront();
  const [entry, setEntry] = useState(() => store.getState().user.profile?.nricPassport ?? '');
  // A number taken over from the profile may be sent without the format check. The first keystroke
  // ends that, and `isIdentityNumber` decides from then on.
  const [isKept, setIsKept] = useState(entry !== '');
  const [isBusy, setIsBusy] = useState(false);
  // "Retry" sends what the field holds by then.
  const latestEntry = useRef(entry);

  // The ref is written first, so the field and a later request hold the same formatted text.
  const type = (text: string) => {
    latestEntry.current = formatIdentityNumber(text);
    setEntry(latestEntry.current);
    setIsKept(false);
  };

  async function verify() {
    const isCurrent = begin();
    const ic = latestEntry.current;
    setIsBusy(true);
    try {
      const sessionId = store.getState().user.profile?.sessionId ?? '';
      const result = await RETRIEVE_CARDS_BY_NRIC(sessionId, ic);
      // An answer to an overtaken request is dropped here, before it can navigate or alert.
      if (!isCurrent()) return;
      if (isTrue(result.success)) {
        // A member who has moved elsewhere meanwhile isn't pulled to the next page.
        if (isInFront()) goTo(PROFILE_STACK_NAV.contactAuthScreen, { ic, action: 'nricLinkCard', result });
      } else {
        const message = getErrorMessage(result);
        if (message) systemAlert('', message);
        else showFailureDialog();
      }
    } catch (error) {
      if (isCurrent()) tellFailure(error, verify);
    }
    // An overtaken request must leave the flag alone, since the newer one is still running.
    if (isCurrent()) setIsBusy(false);
  }

  return { entry, type, canVerify: isKept || isIdentityNumber(entry), isBusy, verify };
}
