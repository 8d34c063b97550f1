import dayjs from 'dayjs';
import { EARLY_CHECKIN_CUTOFF } from '../../constants/checkinCodes';
import { resortClock } from '../../utils/dates/resortDay';

/** Whether it is too late to pay for being early today. */
export function isEarlyCheckInOver() {
  const { HOUR, MINUTE } = EARLY_CHECKIN_CUTOFF;
  const now = dayjs(resortClock());
  return now.hour() * 60 + now.minute() >= HOUR * 60 + MINUTE;
}
