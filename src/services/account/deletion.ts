import { watchIsolation } from '../../platform/device/network';
import { removeItem, setItem } from '../../platform/storage/plainStorage';
import { store } from '../../store/store';
import { isTrue } from '../../utils/isTrue';
import { askUntilAnswered } from '../../utils/waiting/askUntilAnswered';
import { forThisSignIn } from '../../utils/waiting/currentSignIn';
import { CredentialCache } from '../credentialCache';
import { putCurrencyInForce } from '../engine/currency';
import { hotelIdOf } from '../hotelSystem/memberGuest';
import { removeStoredKey } from '../hotelSystem/storedRoom';
import { DELETE_PROFILE } from './memberDetails';
import { checkLoginSession } from './session';

/**
 * Where the phone notes a deletion that has no answer yet, with the number by which the hotels know the member. An
 * account takes its session with it: the next call, perhaps after a restart, is told only that the session has ended.
 */
export const noteOfMember = async () =>
  `accountDeletion${(await CredentialCache.getLoggedInOneId().catch(() => null)) ?? ''}` as const;

/** Takes a member off the phone whose account is gone. */
export async function forgetMember(hotelId = hotelIdOf(store.getState().user)) {
  // Its record, by which the key is found, goes with the rest.
  await removeStoredKey(hotelId).catch(() => undefined);
  await CredentialCache.clear().catch(() => undefined);
  putCurrencyInForce(store.dispatch);
}

/** The answer; nothing while nobody can tell whether the account is still there. */
async function sendDeletion(isStillThere: () => boolean) {
  const endWatch = watchIsolation();
  const answer = await DELETE_PROFILE().catch((error: Error) => error);
  const wasIsolated = endWatch();
  if (!(answer instanceof Error) || wasIsolated) return answer;
  // A session that goes on belongs to an account that is there. One that has ended signs the member out, who is told
  // why by `wasAccountDeleted`.
  return askUntilAnswered(() => checkLoginSession().then(() => answer), isStillThere);
}

/** Deletes the member's account, and what this phone knows of them. Gives nothing while nobody can tell. */
export async function deleteAccount() {
  const isStillThere = forThisSignIn();
  const hotelId = hotelIdOf(store.getState().user);
  const note = await noteOfMember();
  await setItem(note, hotelId).catch(() => undefined);
  const answer = await sendDeletion(isStillThere);
  if (answer && !(answer instanceof Error) && isTrue(answer.success)) {
    if (isStillThere() || !store.getState().user.loggedIn) await forgetMember(hotelId);
  } else if (answer && isStillThere()) await removeItem(note).catch(() => undefined);
  return answer;
}
