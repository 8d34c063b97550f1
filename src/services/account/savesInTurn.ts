import { inTime } from '../../utils/waiting/inTime';
import { memberQueue } from '../../utils/waiting/memberQueue';

/** So long a crowded network may take to answer. */
const PATIENCE = 15_000;

/** For changed details. A request always holds all of them: sent side by side, a late one would bring old values back. */
export const saveInTurn = memberQueue();

/** Ends once everything is saved, or after a moment. */
export const finishSaves = () =>
  inTime(
    saveInTurn(async () => undefined),
    PATIENCE,
    'Still saving',
  ).catch(() => undefined);
