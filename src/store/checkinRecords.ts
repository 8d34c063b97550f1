/*
 * What the hotels' system (PMS) tells of a stay, as the store and the screens hold it. The one-element lists
 * in which most of its values arrive are taken off by its client, in `services/hotelSystem`.
 */

/** The stay that is being checked in. Dates are local, "YYYY-MM-DDTHH:mm:ss". */
export type CheckinReservation = {
  PropertyCode: string;
  /** The reservation's number. */
  FolioID: string;
  BookingDateTime: string;
  CheckInDateTime: string;
  CheckOutDateTime: string;
  /** The room type's code. */
  RoomType: string;
  hotelName?: string;
  roomTypeName?: string;
  /** A `HOUSE_KEEPING_STATUS`; known once the reservation was asked for. */
  HKStatus?: string;
  /** A `PRE_ASSIGN_ROOM_STATUS`; known once the reservation was asked for. */
  PreassignRoom?: string;
};

/** A guest of the check-in form. The first one is the main guest, the second a sharer. */
export type CheckinGuest = {
  /** The rewards card's id; a sharer without one is none. */
  user_id: string;
  salutation: string;
  first_name: string;
  last_name: string;
  /** Identity card or passport, in full. */
  id_no: string;
  nationality: string;
  countryCode?: string;
  mobile_number: string;
  /** "DD/MM/YYYY" */
  dob: string;
  country: string;
  state: string;
  phoneErrorMessage?: string | null;
  acknowledgedVaxDeclaration: boolean;
  isCompSuspended?: unknown;
  isBarred?: unknown;
};

/** Amounts are ringgit; the code names the charge in what is sent with a payment. */
export type CheckinChargeRow = { Amount: number; RequestCode: string };

export type AssignedRoomData = {
  /** Absent or "" while no room is assigned. */
  RoomNo?: string;
  /** For checking in before the standard time; an amount of 0 means no charge. Absent after a release. */
  EarlyCheckInCharge?: CheckinChargeRow;
  EarlyCheckInVpCharge?: number;
  /** For a room that was assigned before the check-in; its amount may be 0. */
  PreassignCharge?: CheckinChargeRow;
};

/** Tourism tax ("TT") or sustainability fee ("SC"). */
export type HotelTaxItem = {
  RequestCode: string;
  NoOfNights: string;
  UnitPrice: string;
  TotalAmount: string;
  TotalVpAmount?: string;
};

export type RoomFeatureOption = {
  /** "1" is a bedding option, free of charge; "2" a special request, which may carry a charge. */
  SelectGroup: string;
  RoomFeatureCode: string;
  SpecialRequestCode: string;
  FeatureDesc: string;
  Amount: string;
  /** "0" means that none is left. */
  Quantity: string;
  VpAmount?: string;
};

/** The room of a stay that is checked in, or waits for it. */
export type CheckedInRoomData = {
  PropertyCode: string;
  FolioID: string;
  CheckInDateTime: string;
  CheckOutDateTime: string;
  BookingDateTime: string;
  RoomAssignedDateTime: string;
  /** "" while no room is assigned, as all up to `Floor`. */
  HotelName: string;
  RoomTypeName: string;
  RoomTypeCode: string;
  RoomNo: string;
  Tower: string;
  Floor: string;
  GuestNames: unknown;
  EarlyCheckInCharge?: { Amount: number };
  EarlyCheckInVpCharge?: number;
  ServiceCounter: unknown;
  /** Milliseconds. */
  ServerTime: number;
};
