import { getItem, removeItem } from '../../platform/storage/plainStorage';
import { askUntilAnswered } from '../../utils/waiting/askUntilAnswered';
import { forThisSignIn } from '../../utils/waiting/currentSignIn';
import { forgetMember, noteOfMember } from './deletion';
import { isAccountThere } from './session';

/**
 * Whether the session that has just ended went with the account, whose deletion had no answer. The phone then forgets
 * the member.
 */
export async function wasAccountDeleted() {
  const isStillThere = forThisSignIn();
  const note = await noteOfMember();
  const hotelId = await getItem(note).catch(() => null);
  if (hotelId === null) return false;
  const isThere = await askUntilAnswered(isAccountThere, isStillThere);
  if (isThere === undefined || !isStillThere()) return false;
  await (isThere ? removeItem(note).catch(() => undefined) : forgetMember(hotelId));
  return !isThere;
}
