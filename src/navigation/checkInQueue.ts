import { forThisSignIn } from '../utils/signIn';
import { goTo, goToFirst } from './goTo';
import { HOME_STACK_NAV } from './routes';

/** The home page has to be there before the queue opens over it. */
const HOME_FIRST_MS = 800;

/** Leaves a check-in for the queue, from which the way back leads home. */
export function openCheckInQueue() {
  const isStillThere = forThisSignIn();
  goToFirst();
  setTimeout(() => isStillThere() && goTo(HOME_STACK_NAV.checkInQueueScreen), HOME_FIRST_MS);
}
