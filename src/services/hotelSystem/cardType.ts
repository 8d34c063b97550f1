import { store } from '../../store/store';
import { engineMember } from '../engine/engineMember';
import { ensureEngineSession } from '../engine/engineSession';

const heldType = () => engineMember(store.getState()).cardtypecode;

/** The member's type of card. Where the profile lacks it, the booking engine names it with its session. */
export async function cardTypeOfMember() {
  if (!heldType()) await ensureEngineSession(store.dispatch);
  return heldType();
}
