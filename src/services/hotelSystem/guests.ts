import type { Dispatch } from '@reduxjs/toolkit';
import { MfpAdapterRequest } from '../../api/mfpAdapterRequest';
import i18n from '../../i18n/i18n';
import type { CheckinGuest, CheckinReservation } from '../../store/checkinRecords';
import { CheckinActions } from '../../store/checkinSlice';
import { isTrue } from '../../utils/isTrue';
import { plainRows, toText } from '../../utils/requests/plainValues';
import { ask, HotelSystemError, hasSucceeded, inTurn, order } from './client';
import { stayKey } from './reservation';

const memberSystem = new MfpAdapterRequest('v1_5teskadapter');

/** The member and guest look-ups have a title for their alerts. */
const askWithTitle = async <Result>(...request: Parameters<typeof ask>) => {
  try {
    return await ask<Result>(...request);
  } catch {
    throw new HotelSystemError(i18n.t('auth.went_wrong'), true, i18n.t('auth.oops_text'));
  }
};

/** A card holder, as the guest form needs one. */
export type CheckinMemberDetail = {
  customerName: string;
  icPassportNo: string;
  /** "DD/MM/YYYY" */
  dateOfBirth: string;
  customerTitle: string;
  nationality: string;
  /** With its country code; absent when the member has no telephone. */
  telephone?: string;
  country: string;
  state: string;
  /** The card doesn't allow its holder to check in as the main guest. */
  isCheckInDisabled: boolean;
  isCompSuspended?: unknown;
  isBarred?: unknown;
};

type Row = Record<string, string>;
type MemberAnswer = {
  CUSTOMERPROFILE?: Record<string, unknown> & {
    Telephones?: { Telephone?: unknown };
    Addresses?: { Address?: unknown };
  };
  DISABLE_CHECKIN?: unknown;
  REPORT?: { isCompSuspended?: unknown; isBarred?: unknown };
};

/** Looks a card holder up by the card's number. */
export async function GET_GUEST_DETAIL(memberId: string): Promise<CheckinMemberDetail> {
  const answer = await askWithTitle<MemberAnswer>(
    'nodeGetMemberDetailHome',
    { memberid: memberId },
    memberSystem,
  );
  const profile = answer.result?.CUSTOMERPROFILE;
  if (!hasSucceeded(answer) || !profile)
    throw new HotelSystemError(i18n.t('err_invalid_member_id2'), false, i18n.t('err_invalid_member_id1'));
  const [telephone] = plainRows<Row>(profile.Telephones?.Telephone);
  const [address] = plainRows<Row>(profile.Addresses?.Address);
  return {
    customerName: toText(profile.CustomerName),
    icPassportNo: toText(profile.ICPassportNo),
    dateOfBirth: toText(profile.DateOfBirth),
    customerTitle: toText(profile.CustomerTitle),
    nationality: toText(profile.NATIONALITY),
    telephone: toText(telephone?.TelNumber) || undefined,
    country: toText(address?.Country),
    state: toText(address?.State),
    isCheckInDisabled: isTrue(answer.result?.DISABLE_CHECKIN),
    isCompSuspended: answer.result?.REPORT?.isCompSuspended,
    isBarred: answer.result?.REPORT?.isBarred,
  };
}

/** Whether the member is already checked in at this hotel. */
export async function GET_CHECKIN_STATUS(memberId: string, propertyCode: string) {
  const answer = await askWithTitle<{ isCheckedIn?: unknown }>('CheckMainGuestCheckedIn', {
    memberid: memberId,
    propertyCode,
  });
  if (!hasSucceeded(answer))
    throw new HotelSystemError(i18n.t('auth.went_wrong'), false, i18n.t('auth.oops_text'));
  return { isCheckedIn: isTrue(answer.result?.isCheckedIn) };
}

/** A guest who is registered for the stay; the type is a `GUEST_TYPE`. */
export type PmsGuestRow = { GuestType: string; KRXNumber: string; ContactNumber: string };

export async function GET_GUEST_INFO(reservation: CheckinReservation) {
  const answer = await askWithTitle('GetGuestInfo', stayKey(reservation));
  if (!hasSucceeded(answer)) throw new HotelSystemError('');
  return plainRows<PmsGuestRow>(answer.result);
}

/** The guests as the system takes them: a JSON list. */
export type GuestInfoWireList = string;

type GuestForm = {
  /** The member's identity number. */
  icPassportNo: string;
  /** "1" when the member is the main guest, else "0". */
  isRegisterGuest: '0' | '1';
  guestListString: GuestInfoWireList;
  formGuestList: CheckinGuest[];
};

export async function UPDATE_GUEST_INFO(
  dispatch: Dispatch,
  reservation: CheckinReservation,
  { icPassportNo, isRegisterGuest, guestListString, formGuestList }: GuestForm,
) {
  // Not with the answer: the guest may have changed the list by then.
  dispatch(CheckinActions.updateGuestInfo(formGuestList));
  await inTurn(() =>
    order('UpdateGuestInfo', {
      ...stayKey(reservation),
      nricPassport: icPassportNo,
      isRegisterGuest,
      bookingDateTime: reservation.BookingDateTime,
      checkOutDateTime: reservation.CheckOutDateTime,
      checkInDateTime: reservation.CheckInDateTime,
      guestInfo: guestListString,
    }),
  );
}

export const SET_GUEST_INFO = (dispatch: Dispatch, guests: CheckinGuest[]) =>
  dispatch(CheckinActions.setGuestInfo(guests));

export const SET_IS_MAIN_GUEST = (dispatch: Dispatch, isMainGuest: boolean) =>
  dispatch(CheckinActions.setIsMainGuest(isMainGuest));

export const SET_UPDATE_GUEST_ERROR = (dispatch: Dispatch, hasFailed: boolean) =>
  dispatch(CheckinActions.setUpdateGuestError(hasFailed));
