import { goTo } from '../../navigation/goTo';
import { endOnHomePage } from '../../navigation/resetTabs';
import { HOME_STACK_NAV } from '../../navigation/routes';
import { store } from '../../store/store';
import { markCheckedIn } from '../myTrips';
import { GET_CHECKIN_FOLIO_INFO, SET_CHECKIN_FOLIO_INFO } from './checkIn';

/** Opens the room of a stay that is checked in, or the queue while there is none. */
export async function openRoom(folio: string, isWanted: () => boolean, open: typeof goTo = goTo) {
  const room = await GET_CHECKIN_FOLIO_INFO(folio);
  if (!isWanted()) return;
  // A check-in that came by itself is news to the list.
  markCheckedIn(store.dispatch, [folio]);
  if (!room) return endOnHomePage(HOME_STACK_NAV.checkInQueueScreen);
  SET_CHECKIN_FOLIO_INFO(store.dispatch, room);
  open(HOME_STACK_NAV.checkInConfirmationScreen);
}
