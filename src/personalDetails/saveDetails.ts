import i18n from '../i18n/i18n';
import { systemAlert } from '../platform/systemAlert';
import type { AccountProfile } from '../services/account/accountTypes';
import { showRefreshedProfile } from '../services/account/memberRecord';
import { saveInTurn } from '../services/account/savesInTurn';
import { showFailureDialog } from '../services/failureDialog';
import { store } from '../store/store';
import { isTrue } from '../utils/isTrue';
import { getErrorMessage, isLostConnection } from '../utils/requests/errorMessage';
import { forThisSignIn } from '../utils/waiting/currentSignIn';
import { pause } from '../utils/waiting/pause';
import { type Details, detailsOf } from './details';
import { UPDATE_PROFILE } from './updateProfile';

const RETRY_DELAY = 500;

export type SaveOptions = {
  /** Names the member by the id of their account too, as the wallet's form does. */
  sendsOneId?: boolean;
};

function send(changes: Partial<Details>, { sendsOneId }: SaveOptions) {
  const profile: AccountProfile | undefined = store.getState().user.profile;
  return UPDATE_PROFILE({
    oneId: (sendsOneId && profile?.oneId) || '',
    mobile: profile?.mobile ?? '',
    ...detailsOf(profile),
    ...changes,
  });
}

const askToRetry = () =>
  new Promise<void>((onPress) =>
    systemAlert(i18n.t('auth.oops_text'), i18n.t('connectionLost'), [
      { text: i18n.t('retry_text'), onPress: () => onPress() },
    ]),
  );

async function sendTwiceIfLost(changes: Partial<Details>, options: SaveOptions, isStillThere: () => boolean) {
  try {
    return await send(changes, options);
  } catch (error) {
    if (!isLostConnection(error) || !isStillThere()) throw error;
    await askToRetry();
    await pause(RETRY_DELAY);
    if (!isStillThere()) throw error;
    return send(changes, options);
  }
}

/**
 * Saves changed details, after whatever is still being saved, and shows the account as the service keeps it.
 * The member may leave the page meanwhile; failures are told wherever they are then. Gives why the change isn't saved,
 * in the shown language, or nothing.
 */
export function saveDetails(
  changes: Partial<Details>,
  options: SaveOptions = {},
): Promise<string | undefined> {
  const isStillThere = forThisSignIn();
  return saveInTurn(async () => {
    const before = store.getState().user.profile;
    try {
      const answer = await sendTwiceIfLost(changes, options, isStillThere);
      if (!isStillThere()) return;
      if (!isTrue(answer.success)) {
        const problem = getErrorMessage(answer) || i18n.t('auth.went_wrong');
        systemAlert('', problem);
        return problem;
      }
      keep({ ...before, ...changes, ...answer.result }, before);
    } catch (error) {
      if (!isStillThere()) return;
      const problem = i18n.t(isLostConnection(error) ? 'connectionLost' : 'auth.went_wrong');
      showFailureDialog(problem);
      return problem;
    }
    // What still waited when its member left isn't sent, and there is nobody to be told.
  }).catch(() => undefined);
}

/** The record may have changed since the request, by a new e-mail address for one: then only the details are new. */
function keep(kept: AccountProfile, before: AccountProfile | undefined) {
  const { profile } = store.getState().user;
  showRefreshedProfile(store.dispatch, profile === before ? kept : { ...profile, ...detailsOf(kept) });
}
