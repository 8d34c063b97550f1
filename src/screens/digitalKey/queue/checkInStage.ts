/*
 * Boils the flags of a stay's check-in status down to one stage, and maps some of the stages to
 * the route they lead on to. stageOf tests the flags in a fixed order and returns at the first
 * that decides. NEXT_ROUTE is partial: a stage without an entry gives undefined, which
 * useCheckInQueue takes as a reason to wait.
 */
import { CHECKIN_STATUS_CODE } from '../../../constants/checkinCodes';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import type { CheckInStatusFlags } from '../../../store/digitalKeySlice';

export type CheckInStage = keyof typeof CHECKIN_STATUS_CODE;

/** What a guest waits for. */
export function stageOf(status: CheckInStatusFlags): CheckInStage {
  // CheckInStage is made of the table's keys while these are its values, so a value returned here
  // has to be spelled like a key.
  const { YET_TO_OBTAIN_KEY, DIGITAL_KEY_UNLOCK, SCAN_QR_CODE, REQ_MG_SCAN_QR_CODE } = CHECKIN_STATUS_CODE;
  const { FINDING_ROOM, CHECKIN_REQ_ACCEPTED_BEFORE_3PM_MG, CHECKIN_REQ_ACCEPTED_BEFORE_3PM_TW } =
    CHECKIN_STATUS_CODE;

  // Comes before isCheckedIn, so that a stay with both flags counts as checked out.
  if (status.isCheckOuted) return YET_TO_OBTAIN_KEY;
  if (status.isCheckedIn) {
    if (status.isQrVerified) return status.isKeyRetrieved ? DIGITAL_KEY_UNLOCK : YET_TO_OBTAIN_KEY;
    return status.isMainGuest ? SCAN_QR_CODE : REQ_MG_SCAN_QR_CODE;
  }
  if (!status.isRequestedAutoCheckIn) return YET_TO_OBTAIN_KEY;
  // Reached only with a request made and no check-in yet; before 3pm the stage depends on who
  // asks, after it no longer.
  if (status.isCurrentTimeAfter3pm) return FINDING_ROOM;
  return status.isMainGuest ? CHECKIN_REQ_ACCEPTED_BEFORE_3PM_MG : CHECKIN_REQ_ACCEPTED_BEFORE_3PM_TW;
}

const { digitalKeyScreen, checkinPostPaymentScreen } = HOME_STACK_NAV;

/** Where a stage leads on to; in the others the guest waits. */
export const NEXT_ROUTE: Partial<
  Record<CheckInStage, typeof digitalKeyScreen | typeof checkinPostPaymentScreen>
> = {
  YET_TO_OBTAIN_KEY: digitalKeyScreen,
  DIGITAL_KEY_UNLOCK: digitalKeyScreen,
  SCAN_QR_CODE: checkinPostPaymentScreen,
  REQ_MG_SCAN_QR_CODE: checkinPostPaymentScreen,
};
