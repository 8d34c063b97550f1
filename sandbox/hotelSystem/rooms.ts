/*
 * Finds a room for a stay that is still reserved and keeps it there. The hold is just the
 * `assigned` record on a stay in the shared `stays` list, so whether a door is free is worked out
 * from that list at each request. An availability call only looks, a search writes the hold
 * through `assignRoom`, and a release clears it. Searching and unassigning are refused once the
 * phase is no longer 'reserved'.
 */
import { type Answer, type MemberCall, ok } from '../adapter';
import { localTime } from '../engine/days';
import { engineRow, readList, type Text } from '../engine/wire';
import {
  type AssignedRoom,
  aboutStay,
  checkedInAlready,
  checkInAt,
  forCheckIn,
  refuseStay,
  type Stay,
  stays,
  staysOf,
  wholeStay,
} from './stays';

const EARLY_CHECK_IN = 50;
const EARLY_CODE = 'ECI';
const PREASSIGN_CODE = 'PRA';

type Feature = { code: string; name: Text; price: number; isBedding?: boolean; isGone?: boolean };

const features: Feature[] = [
  { code: 'KNG', name: { en: 'King-size bed', zh: '特大双人床' }, price: 0, isBedding: true },
  { code: 'TWN', name: { en: 'Twin beds', zh: '两张单人床' }, price: 0, isBedding: true },
  { code: 'HFL', name: { en: 'High floor', zh: '高楼层' }, price: 20 },
  { code: 'VIE', name: { en: 'Room with a view', zh: '景观客房' }, price: 35.5 },
  { code: 'BAL', name: { en: 'Balcony', zh: '阳台' }, price: 60, isGone: true },
];

const requestCodeOf = ({ code }: Feature) => `SR${code}`;

export function getRoomFeatures({ language }: MemberCall): Answer {
  const DataDetail = features.map((feature) =>
    engineRow(
      {
        SelectGroup: feature.isBedding ? '1' : '2',
        RoomFeatureCode: feature.code,
        SpecialRequestCode: requestCodeOf(feature),
        FeatureDesc: feature.name[language],
        Amount: feature.price.toFixed(2),
        Quantity: feature.isGone ? '0' : '5',
      },
      '',
    ),
  );
  return ok({ DataDetail });
}

/** The doors of a room type: a floor has 20, and small types have as many as the booking engine sells. */
function doorsOf({ hotel, room }: Stay) {
  // A type with 14 or more entries in `fullOn` gets no doors. Otherwise a count of 1 or 2 is taken
  // as it is, and anything above becomes 400 doors on 20 floors.
  const isSoldNightly = room.fullOn.length < 14;
  const count = isSoldNightly ? (room.count > 2 ? 400 : room.count) : 0;
  // In the first type, index 0 gives 10301 and index 399 gives 12220. `towerOf` and `floorOf` cut
  // the number at fixed places, so they rely on a tower of one digit.
  const tower = hotel.rooms.indexOf(room) + 1;
  return Array.from(
    { length: count },
    (_, index) =>
      `${tower}${String(Math.floor(index / 20) + 3).padStart(2, '0')}${String((index % 20) + 1).padStart(2, '0')}`,
  );
}

export const towerOf = (number: string) => `Tower ${number[0]}`;
export const floorOf = (number: string) => String(Number(number.slice(1, 3)));

/**
 * The day of departure doesn't count as a night: a stay until the 12th and one from the 12th can
 * share a door. Merged parts of the wanted stay don't block it, and a checked-out stay frees its
 * door at once.
 */
function isTaken(number: string, wanted: Stay) {
  const nights = wholeStay(wanted);
  return stays.some(
    (other) =>
      !nights.includes(other) &&
      other.hotel === wanted.hotel &&
      other.assigned?.number === number &&
      other.phase !== 'checkedOut' &&
      nights.some(({ from, to }) => other.from < to && from < other.to),
  );
}

const freeDoor = (stay: Stay) =>
  stay.isHotelFull ? undefined : doorsOf(stay).find((number) => !isTaken(number, stay));

/**
 * With `??` a tester's false also wins over the clock.
 */
export const isAfterCheckInTime = (stay: Stay) =>
  stay.isAfterCheckInTime ?? localTime(new Date()) >= checkInAt(stay);
export const earlyCharge = (stay: Stay) => (isAfterCheckInTime(stay) ? 0 : EARLY_CHECK_IN);

/** Gives a stay a room, if there is one; a room that it holds already stays its own. */
export function assignRoom(stay: Stay, chosen: AssignedRoom['features'] = []) {
  const number = stay.assigned?.number ?? freeDoor(stay);
  // The number is kept, but charge and features are set anew at each call: a search before 3 pm on
  // the first day costs 50, and a repeat after 3 pm costs 0 for the same room.
  stay.assigned = number ? { number, earlyCharge: earlyCharge(stay), features: chosen } : undefined;
  return stay.assigned;
}

const noRoom = () =>
  refuseStay(
    'Sorry, no room of your type is ready at the moment. Please try again later.',
    '抱歉，您预订的房型目前没有空房，请稍后再试。',
  );

/** Asked by room type alone, so it looks at the caller's stays of that type. */
export function getRoomAvailability({ params, member }: MemberCall): Answer {
  const types = readList(params.roomTypeList);
  const wanted = staysOf(member).filter(
    (stay) =>
      stay.phase === 'reserved' && stay.hotel.code === params.propertyCode && types.includes(stay.room.code),
  );
  // Holds nothing, so a later search can still be refused. Without a matching stay `some` is
  // false, which also ends in the refusal.
  return wanted.some((stay) => stay.assigned || freeDoor(stay)) ? ok() : noRoom();
}

/** The charge, and a row for the later nights, which cost nothing. */
const chargeRows = (Amount: number, RequestCode: string) => [
  { Amount, RequestCode },
  { Amount: 0, RequestCode },
];

export const searchRoom = forCheckIn((stay, { params }) => {
  if (stay.phase !== 'reserved') return checkedInAlready();
  const codes = readList(params.roomFeatureList);
  const chosen = features.filter(({ code }) => codes.includes(code));
  const room = assignRoom(
    stay,
    chosen.map((feature) => ({ code: requestCodeOf(feature), price: feature.price })),
  );
  if (!room) return noRoom();
  return ok({
    RoomNo: [room.number],
    EarlyCheckInCharge: chargeRows(room.earlyCharge, EARLY_CODE),
    ...(stay.preassignCharge !== undefined && {
      PreassignCharge: chargeRows(stay.preassignCharge, PREASSIGN_CODE),
    }),
  });
});

/** A room that the hotel has chosen itself stays with the guest. */
export function releaseRoom(stay: Stay) {
  // Compared with undefined because a charge of 0 still means that the hotel chose the room.
  if (stay.preassignCharge === undefined && stay.phase === 'reserved') stay.assigned = undefined;
}

export const unassignRoom = aboutStay((stay) => {
  if (stay.phase !== 'reserved') return checkedInAlready();
  releaseRoom(stay);
  return ok();
});
