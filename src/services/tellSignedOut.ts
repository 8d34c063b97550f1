import { systemAlert } from '../platform/systemAlert';
import { store } from '../store/store';

/**
 * A word for a member whose session ended before the outcome was told: who hears nothing may pay again. It isn't
 * meant for somebody else who has signed in meanwhile.
 */
export function tellSignedOut(text: string, memberId: string | null) {
  const { loggedIn, memberid } = store.getState().user;
  if (!loggedIn || memberid === memberId) systemAlert('', text);
}
