/*
 * Keeps the member's choice between two contacts and sends it to the server. After a success the
 * chosen contact goes into the stored profile and the success page opens; after a refusal or a
 * failure the choice stays as it was and can be sent again. The list of sources also sets the type
 * of the choice and the order in which a page shows the options.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';
import { useLostConnection } from '../../../components/dialogs/useLostConnection';
import { goTo } from '../../../navigation/goTo';
import { PROFILE_STACK_NAV } from '../../../navigation/routes';
import { systemAlert } from '../../../platform/systemAlert';
import { SYNC_CONTACTS } from '../../../services/account/cards';
import { showRefreshedProfile } from '../../../services/account/memberRecord';
import { showFailureDialog } from '../../../services/failureDialog';
import type { RootState } from '../../../store/store';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { forThisSignIn } from '../../../utils/waiting/currentSignIn';
import { useInFront } from '../../../utils/waiting/useInFront';
import type { ContactAuthDuplicateParams } from './params';

/** The online account and the rewards account. */
export const SOURCES = ['ORG', 'DRS'] as const;
export type Source = (typeof SOURCES)[number];

/** The choice between the contacts of two accounts that have just been joined. */
export function useContactSync({ types, result }: ContactAuthDuplicateParams) {
  const store = useStore<RootState>();
  const tellFailure = useLostConnection();
  // A missing contact becomes an empty string, which counts as "none" both in the preselection
  // below and on the page.
  const contacts = { ORG: String(result?.orgContact ?? ''), DRS: String(result?.drsContact ?? '') };
  const [chosen, choose] = useState<Source>(contacts.DRS ? 'DRS' : 'ORG');
  const [isBusy, setIsBusy] = useState(false);
  const isInFront = useInFront();

  async function sync() {
    // Taken before the request and asked after it, so that an answer meant for an earlier sign-in
    // doesn't change the profile of the present one.
    const isStillThere = forThisSignIn();
    setIsBusy(true);
    try {
      const answer = await SYNC_CONTACTS(types, chosen);
      if (!isStillThere()) return;
      const message = getErrorMessage(answer);
      if (isTrue(answer.success)) {
        const { profile } = store.getState().user;
        // Later spreads win: the chosen contact replaces the stored one, and fields that the
        // server returns replace both. Other fields, such as the first name, stay.
        showRefreshedProfile(store.dispatch, { ...profile, [types]: contacts[chosen], ...answer.result });
        // The profile is updated even if the member has left this page; only the move to the
        // success page is then left out.
        if (isInFront()) goTo(PROFILE_STACK_NAV.rewardAccountSuccessScreen, { message });
        if (message) systemAlert('', message);
      } else if (message) systemAlert('', message);
      else showFailureDialog();
    } catch (error) {
      if (isStillThere()) tellFailure(error, sync);
    }
    setIsBusy(false);
  }

  return { contacts, chosen, choose, isBusy, sync };
}
