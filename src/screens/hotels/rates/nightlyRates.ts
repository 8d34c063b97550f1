import type { Dayjs } from 'dayjs';
import { GetCalendarByPPID } from '../../../api/bookingEngine/roomRates';
import type { EngineCurrency } from '../../../api/bookingEngine/session';
import { engineMember, paymentCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import type { RoomInfo } from '../rooms/roomInfo';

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
