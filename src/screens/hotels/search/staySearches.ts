import {
  GetPromotionDetailByCode,
  GetRoomListByHid,
  GetValidHotelList,
} from '../../../api/bookingEngine/hotels';
import { readText } from '../../../api/bookingEngine/records';
import i18n from '../../../i18n/i18n';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { engineMember, memberCurrency, paymentCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import { getHotelList } from '../../../utils/engine/engineRows';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { addZeroToFront } from '../../../utils/text/numbers';
import type { BookingCalendarParams, RoomDetails } from '../params';
import { searchAgain, showRooms } from '../rooms/showRooms';
import { completeHotel } from './completeHotel';
import { inCurrency } from './promotionPrices';

/*
 * The three searches for a stay. Each gives the function that shows what was found, or tells why nothing was: whoever
 * has left the search by then isn't bothered with it.
 */

type Tell = (text: string) => void;

export async function searchPromotion(roomDetails: RoomDetails, code: string, tell: Tell) {
  const state = store.getState();
  const member = engineMember(state);
  const answer = await GetPromotionDetailByCode({
    ...member,
    ...datesOf(roomDetails),
    memberid: addZeroToFront(member.memberid),
    code,
  });
  if (!isTrue(answer.success)) return () => tell(getErrorMessage(answer));
  const [first] = answer.result ?? [];
  if (!first) return () => tell(i18n.t('auth.invalid_promocode'));
  const hotel = { hotelName: '', hotelID: readText(first, 'b:HotelID') };
  const rooms = (answer.result ?? []).map((room) => inCurrency(room, state.home.exchangerate));
  return () => showRooms({ roomDetails, hotelDetails: hotel, roomList: rooms, isPromo: true });
}

export async function searchRooms(
  roomDetails: RoomDetails,
  { hotelID = '', hotel = '', ppid }: BookingCalendarParams,
  tell: Tell,
) {
  const findRooms = () => {
    const state = store.getState();
    return GetRoomListByHid({
      ...engineMember(state),
      ...memberCurrency(state),
      ...datesOf(roomDetails),
      hotelID,
      ppid,
      noofroom: roomDetails.roomCount,
    });
  };
  const answer = await findRooms();
  const [first] = answer.result ?? [];
  if (isTrue(answer.success) && first) {
    const hotelDetails = completeHotel({ hotelName: hotel, hotelID }, first);
    return () => showRooms({ roomDetails, hotelDetails, roomList: answer.result ?? [], findRooms });
  }
  return () => {
    tell(isTrue(answer.success) ? i18n.t('no_record_found') : getErrorMessage(answer));
    searchAgain(roomDetails);
  };
}

export function findHotels(roomDetails: RoomDetails) {
  const state = store.getState();
  return GetValidHotelList({
    ...engineMember(state),
    ...paymentCurrency(state),
    ...datesOf(roomDetails),
    noofroom: roomDetails.roomCount,
  });
}

export async function searchHotels(roomDetails: RoomDetails, tell: Tell) {
  // The currency of the answer's prices, though another one may be chosen before it arrives.
  const selectedDCCode = store.getState().home.dccode;
  const answer = await findHotels(roomDetails);
  if (!isTrue(answer.success)) return () => tell(getErrorMessage(answer));
  const hotelList = getHotelList(answer);
  return () =>
    addToBookingStack(
      bookingStep(BOOKING_STACK_NAV.hotelListTab, { roomDetails, hotelList, selectedDCCode }),
    );
}

const datesOf = ({ START_DATE, END_DATE }: RoomDetails) => ({
  checkindate: START_DATE,
  checkoutdate: END_DATE,
});
