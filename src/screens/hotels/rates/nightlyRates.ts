import type { Dayjs } from 'dayjs';
import { readText } from '../../../api/bookingEngine/records';
import { GetCalendarByPPID, type RateCalendarDayRecord } from '../../../api/bookingEngine/roomRates';
import type { EngineCurrency } from '../../../api/bookingEngine/session';
import type { RoomInfo } from '../../../booking/roomInfo';
import { engineMember, paymentCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';

export type RatedRoom = Pick<RoomInfo, 'hotelID' | 'ppid' | 'productID' | 'rateCode'>;

/** The prices of a rate plan in the months from one day to another. */
export const getNightlyRates = (
  { hotelID, ppid, productID, rateCode }: RatedRoom,
  from: Dayjs,
  to: Dayjs,
  currency: EngineCurrency = paymentCurrency(store.getState()),
) =>
  GetCalendarByPPID({
    ...engineMember(store.getState()),
    ...currency,
    checkindate: from.startOf('month'),
    checkoutdate: to.endOf('month'),
    hotelID,
    ppid,
    roomproductid: productID,
    ratecode: rateCode,
  });

export const codesOf = (night: RateCalendarDayRecord | undefined) => ({
  roomTypeCode: readText(night, 'a:RoomTypeCode'),
  rateCode: readText(night, 'a:pprdRateCode', 'a:PPrdRateCode'),
});

/** The night that tells whose rates these are: the placeholders among them lack the rate code. */
export const leadNight = (nights: readonly RateCalendarDayRecord[] = []) =>
  nights.find((night) => codesOf(night).rateCode) ?? nights.at(0);
