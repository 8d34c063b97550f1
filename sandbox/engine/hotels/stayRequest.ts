import type { Params } from '../../adapter';
import { nightsOf, readDay, today } from '../days';

/** The stay that a request asks for; nothing when its dates make none. */
export function readStay({ checkindate, checkoutdate, checkinDate, checkoutDate, noofroom }: Params) {
  const from = readDay(checkindate ?? checkinDate);
  const to = readDay(checkoutdate ?? checkoutDate);
  if (!from || !to || from < today() || from >= to) return undefined;
  return { from, to, nights: nightsOf(from, to), rooms: Number(noofroom) || 1 };
}
