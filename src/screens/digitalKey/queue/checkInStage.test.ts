/*
 * Checks stageOf row by row: each set of status flags must give exactly one stage.
 */
import type { CheckInStatusFlags } from '../../../store/digitalKeySlice';
import { type CheckInStage, stageOf } from './checkInStage';

/**
 * Rows name only the flags that matter; the rest are undefined and so count as false.
 */
type Flags = Partial<CheckInStatusFlags>;
/**
 * Later keys win over spread ones, so a row can switch off a single flag of this base.
 */
const checkedIn = { isCheckedIn: true, isQrVerified: true, isKeyRetrieved: true };
const requested = { isRequestedAutoCheckIn: true };

// After a request, the time flag decides first; before 3pm, isMainGuest splits MG from TW.
it.each<[Flags, CheckInStage]>([
  [{}, 'YET_TO_OBTAIN_KEY'],
  [{ ...checkedIn, isCheckOuted: true }, 'YET_TO_OBTAIN_KEY'],
  [checkedIn, 'DIGITAL_KEY_UNLOCK'],
  [{ ...checkedIn, isKeyRetrieved: false }, 'YET_TO_OBTAIN_KEY'],
  [{ ...checkedIn, isQrVerified: false, isMainGuest: true }, 'SCAN_QR_CODE'],
  [{ ...checkedIn, isQrVerified: false }, 'REQ_MG_SCAN_QR_CODE'],
  [{ ...requested, isCurrentTimeAfter3pm: true, isMainGuest: true }, 'FINDING_ROOM'],
  [{ ...requested, isMainGuest: true }, 'CHECKIN_REQ_ACCEPTED_BEFORE_3PM_MG'],
  [requested, 'CHECKIN_REQ_ACCEPTED_BEFORE_3PM_TW'],
])('takes %j as %s', (flags, stage) => expect(stageOf(flags as CheckInStatusFlags)).toBe(stage));
