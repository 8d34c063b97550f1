import { GetPromotionDetailByCode, GetValidHotelList } from '../../../api/bookingEngine/hotels';
import { findRooms } from '../../../booking/findRooms';
import { readRooms } from '../../../booking/roomInfo';
import type { RoomDetails } from '../../../booking/stay';
import i18n from '../../../i18n/i18n';
import { addToBookingStack, bookingStep } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { engineMember, memberCurrency, paymentCurrency } from '../../../services/engine/engineMember';
import { store } from '../../../store/store';
import { getHotelList } from '../../../utils/engine/engineRows';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { addZeroToFront } from '../../../utils/text/numbers';
import { getHotelName } from '../../../utils/trips/hotelNames';
import type { BookingCalendarParams } from '../params';
import { searchAgain, showRooms } from '../rooms/showRooms';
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
  // A code may bring a voucher in place of rooms, which has no rate plan.
  const found = readRooms(answer).filter(({ ppid }) => ppid);
  const rooms = found.map((room) => inCurrency(room, state.home.exchangerate));
  if (rooms.length === 0) return () => tell(i18n.t('auth.invalid_promocode'));
  const hotelDetails = { hotelName: '', hotelID: rooms[0].hotelID };
  return () => showRooms({ roomDetails, hotelDetails, roomList: rooms, isPromo: true });
}

export async function searchRooms(
  roomDetails: RoomDetails,
  { hotelID = '', hotel = '', ppid }: BookingCalendarParams,
  tell: Tell,
) {
  const currency = memberCurrency(store.getState());
  const answer = await findRooms({ ...roomDetails, hotelID, currency, ppid });
  const [first] = answer.rooms;
  if (isTrue(answer.success) && first) {
    // An offer of one rate plan comes with its title, not with the hotel's name.
    const hotelName = (ppid && getHotelName(first.hotelCode)) || hotel;
    const hotelDetails = { hotelName, hotelID, hotelCode: first.hotelCode };
    return () => showRooms({ roomDetails, hotelDetails, roomList: answer.rooms });
  }
  return () => {
    tell(isTrue(answer.success) ? i18n.t('no_record_found') : getErrorMessage(answer));
    searchAgain(roomDetails);
  };
}

export async function searchHotels(roomDetails: RoomDetails, tell: Tell) {
  const state = store.getState();
  // The currency of the answer's prices, though another one may be chosen before it arrives.
  const selectedDCCode = state.home.dccode;
  const answer = await GetValidHotelList({
    ...engineMember(state),
    ...paymentCurrency(state),
    ...datesOf(roomDetails),
    noofroom: roomDetails.roomCount,
  });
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
