import type { Dispatch } from '@reduxjs/toolkit';
import type { CheckinReservation, HotelTaxItem } from '../../store/checkinRecords';
import { CheckinActions } from '../../store/checkinSlice';
import { plain, plainRows } from '../../utils/requests/plainValues';
import { askForResult, dispatchForThisStay } from './client';
import { stayKey } from './reservation';

export const SET_TOURISM_TAX = (dispatch: Dispatch, tax: HotelTaxItem | null) =>
  dispatch(CheckinActions.getTourismTaxInfo(tax));

export const SET_SUSTAINABILITY_CHARGE = (dispatch: Dispatch, fee: HotelTaxItem | null) =>
  dispatch(CheckinActions.getSustainabilityChargeInfo(fee));

/** The store's setter of each kind of tax, by its request code. */
const setters: Record<string, typeof SET_TOURISM_TAX | undefined> = {
  TT: SET_TOURISM_TAX,
  SC: SET_SUSTAINABILITY_CHARGE,
};

/** A kind that the answer lacks stays in the store as it was. */
const hotelTaxes = (procedure: string) => async (dispatch: Dispatch, reservation: CheckinReservation) => {
  const write = dispatchForThisStay(dispatch);
  const result = (await askForResult(procedure, stayKey(reservation))) as { DataDetail?: unknown };
  const taxes = plainRows<HotelTaxItem>(result.DataDetail);
  for (const tax of taxes) setters[tax.RequestCode]?.(write, { ...tax, TotalVpAmount: tax.TotalAmount });
  return taxes;
};

export const GET_HOTEL_TAX_INFO = hotelTaxes('GetHotelTaxInfo');
/** For stays that were merged. */
export const GET_MULTINIGHT_HOTEL_TAX_INFO = hotelTaxes('GetMultiNightHotelTaxInfo');

/** Points are charged for whole ringgit only. */
const wholePart = (amount: string | undefined) => Number.parseInt(amount ?? '', 10) || 0;

/** Several stays have a row each, whose whole ringgit are added up. */
function sumOf(rows: HotelTaxItem[]) {
  const total = rows.reduce((sum, { TotalAmount }) => sum + wholePart(TotalAmount), 0);
  return { ...rows[0], TotalAmount: total.toFixed(2) };
}

const tourismTax = (procedure: string) => async (dispatch: Dispatch, reservation: CheckinReservation) => {
  const write = dispatchForThisStay(dispatch);
  const result = await askForResult(procedure, stayKey(reservation));
  const tax = Array.isArray(result) ? sumOf(plainRows(result)) : plain<HotelTaxItem>(result);
  SET_TOURISM_TAX(write, { ...tax, TotalVpAmount: String(wholePart(tax.TotalAmount)) });
};

export const GET_TOURISM_TAX_INFO = tourismTax('GetTourismTaxInfo');
export const GET_MULTINIGHT_TOURISM_TAX_INFO = tourismTax('GetMultiNightTourismTaxInfo');
