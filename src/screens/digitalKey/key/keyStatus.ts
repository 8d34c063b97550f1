import type { CheckInStatusFlags } from '../../../store/digitalKeySlice';

const isStaying = ({ isCheckOuted, isCheckedIn, isRoomAssigned }: CheckInStatusFlags) =>
  !isCheckOuted && isCheckedIn && isRoomAssigned;

export const hasKey = (status: CheckInStatusFlags) =>
  isStaying(status) && status.isQrVerified && status.isKeyRetrieved;

/** The main guest has activated the key, which whoever shares the room may fetch too. */
export const isForSharer = (status: CheckInStatusFlags) =>
  isStaying(status) && status.isQrVerified && !status.isKeyRetrieved && !status.isMainGuest;

/** The guest has to wait, or to scan the hotel's code, before there is a key. */
export const isOnItsWay = (status: CheckInStatusFlags) => {
  const { isRequestedAutoCheckIn, isCheckOuted, isCheckedIn, isRoomAssigned, isQrVerified, isKeyRetrieved } =
    status;
  const hasNothing = !isCheckOuted && !isCheckedIn && !isRoomAssigned && !isQrVerified && !isKeyRetrieved;
  return (!!isRequestedAutoCheckIn && hasNothing) || (isStaying(status) && !isQrVerified && !isKeyRetrieved);
};
