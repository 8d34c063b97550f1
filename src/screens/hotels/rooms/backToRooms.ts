import { bookingStep, resetBookingStack } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import type { RoomListParams } from '../params';

/** The way back from a room, however many others were looked at on the way. */
export const backToRooms = ({ roomDetails, hotelDetails, roomList, isPromo, currentRoom }: RoomListParams) =>
  resetBookingStack(
    bookingStep(BOOKING_STACK_NAV.calendarTab),
    bookingStep(BOOKING_STACK_NAV.roomListTab, { roomDetails, hotelDetails, roomList, isPromo, currentRoom }),
  );
