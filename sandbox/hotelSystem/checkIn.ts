/*
 * Checks guests in and out, by hand or by waiting, and reports where a stay stands. The wrapped
 * handlers receive a stay from forCheckIn or aboutStay and answer with ok() or a refusal.
 * Automatic check-in has no timer here: getCheckInStatus tries it on the member's stays at each
 * call, so repeated asking drives it. The stay's own wantsAutoCheckIn and searchingSince carry the
 * wait from one call to the next.
 */
import { type Answer, type MemberCall, ok } from '../adapter';
import { localTime, today } from '../engine/days';
import { type Member, memberIdOf } from '../members/members';
import { amountDue, isPaid } from './charges';
import { assignRoom, earlyCharge, floorOf, isAfterCheckInTime, releaseRoom, towerOf } from './rooms';
import {
  aboutStay,
  checkedInAlready,
  checkInAt,
  checkOutAt,
  forCheckIn,
  isTooEarly,
  refuseStay,
  type Stay,
  setPhase,
  staysOf,
  tooEarly,
  unknownStay,
} from './stays';

/** A guest who waits for the automatic check-in needs no room until then. */
export const requestAutoCheckIn = forCheckIn((stay, { params }) => {
  stay.wantsAutoCheckIn = params.requestAutoCheckIn === 'true';
  // Forgets an earlier search, so that a new request waits the full SEARCH_TIME again.
  stay.searchingSince = undefined;
  if (stay.wantsAutoCheckIn) releaseRoom(stay);
  return ok();
});

export const checkInGuest = forCheckIn((stay) => {
  if (stay.phase !== 'reserved') return checkedInAlready();
  if (isTooEarly(stay)) return tooEarly();
  // A room that is assigned but not clean is refused in the same way as no room.
  if (!stay.assigned || !stay.isRoomClean)
    return refuseStay(
      'Your room is not ready yet. Please try again later.',
      '您的客房尚未就绪，请稍后再试。',
    );
  // With nothing due, isPaid is not asked, so a stay without charges needs no payment.
  if (Number(amountDue(stay)) > 0 && !isPaid(stay))
    return refuseStay('Please pay the charges of your stay first.', '请先支付您的住宿费用。');
  setPhase(stay, 'checkedIn');
  return ok();
});

/** Seconds that the hotel takes to find a room by itself. */
const SEARCH_TIME = 5;

function runAutoCheckIn(stay: Stay) {
  // An open or cancelled stay is passed over here, even if its guest still waits.
  const isWaiting = stay.wantsAutoCheckIn && stay.phase === 'reserved' && stay.status === 'guaranteed';
  if (!isWaiting || !isAfterCheckInTime(stay)) return;
  // Set by the first call after check-in time and kept by later ones. If that is 15:00:00, a call
  // at 15:00:03 still returns below, and one at 15:00:05 goes on when the room is clean.
  stay.searchingSince ??= Date.now();
  if (Date.now() - stay.searchingSince < SEARCH_TIME * 1000 || !stay.isRoomClean) return;
  // Without a room the stay remains reserved, and the next call tries again at once, because
  // searchingSince is kept.
  if (assignRoom(stay)) setPhase(stay, 'checkedIn');
}

const roomRecord = (stay: Stay, { language }: MemberCall) => ({
  PropertyCode: stay.hotel.code,
  FolioID: Number(stay.folioId),
  // The moment, where the list of stays has what the hotel's clock shows.
  CheckInDateTime: new Date(checkInAt(stay)).toISOString(),
  CheckOutDateTime: new Date(checkOutAt(stay)).toISOString(),
  BookingDateTime: localTime(stay.bookedAt),
  RoomAssignedDateTime: stay.assigned ? localTime(new Date()) : '',
  RoomData: {
    HotelName: stay.hotel.name.en,
    RoomTypeName: stay.room.name[language],
    RoomTypeCode: stay.room.code,
    RoomNumber: stay.assigned?.number ?? '',
    RoomTowerName: stay.assigned ? towerOf(stay.assigned.number) : '',
    RoomFloorCode: stay.assigned ? floorOf(stay.assigned.number) : '',
  },
  GuestNames: stay.guests.map(({ name }) => name),
  EarlyCheckInCharge: { Amount: earlyCharge(stay) },
  ServiceCounter: 'Reception',
  ServerTime: String(Date.now()),
});

export const getCheckedInRoom = aboutStay((stay, call) => {
  if (stay.phase !== 'checkedIn')
    return refuseStay('You have not checked in to this stay.', '您尚未办理此预订的入住手续。');
  return ok(roomRecord(stay, call));
});

/**
 * Sort ranks for currentStay; the lowest comes first.
 */
const ORDER = { checkedIn: 0, reserved: 1, checkedOut: 2 };

/** The stay that a guest's key page is about: one that is under way, else one that waits, else the last. */
function currentStay(member: Member) {
  return staysOf(member)
    .filter(({ phase, status, from, to, wantsAutoCheckIn }) => {
      const isPresent = from <= today() && to >= today() && status !== 'cancelled';
      // A checked-in stay counts whatever its dates are. A reserved one counts only if its guest
      // asked for automatic check-in.
      return phase === 'checkedIn' || (isPresent && (phase === 'checkedOut' || wantsAutoCheckIn));
    })
    .sort((one, other) => ORDER[one.phase] - ORDER[other.phase])[0];
}

export function getCheckInStatus(call: MemberCall): Answer {
  const { member } = call;
  // Runs before the stay is picked, so that the answer already shows a check-in made by this very
  // call.
  staysOf(member).forEach(runAutoCheckIn);
  const stay = currentStay(member);
  if (!stay) return refuseStay('You have no stay to check in to.', '您没有可办理入住的预订。');
  const memberId = memberIdOf(member);
  return ok({
    ...roomRecord(stay, call),
    isCheckedIn: stay.phase !== 'reserved',
    isRoomAssigned: !!stay.assigned,
    isQrVerified: stay.isQrVerified,
    isKeyRetrieved: memberId in stay.keys,
    isAfterCheckInTime: isAfterCheckInTime(stay),
    isCheckedOut: stay.phase === 'checkedOut',
    isPaying: stay.payment?.state === 'pending',
    requestedAutoCheckIn: stay.wantsAutoCheckIn,
    GuestType: stay.guests.find((guest) => guest.memberId === memberId)?.type ?? 'MG',
  });
}

export const checkOutGuest = aboutStay((stay, { params }) => {
  if (stay.assigned?.number !== params.roomNo) return unknownStay();
  if (stay.phase !== 'checkedIn')
    return refuseStay('You are not checked in to this room.', '您未入住此客房。');
  setPhase(stay, 'checkedOut');
  return ok();
});
