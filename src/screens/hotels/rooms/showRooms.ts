import type { RoomDetails } from '../../../booking/stay';
import { bookingStep, resetBookingStack } from '../../../navigation/bookingStack';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import type { RoomListParams } from '../params';

const { calendarTab, roomListTab } = BOOKING_STACK_NAV;

/** A fresh search that keeps the guest's stay. */
const searchFor = ({ START_DATE, END_DATE }: RoomDetails) =>
  bookingStep(calendarTab, { stay: { start: START_DATE, end: END_DATE } });

export const searchAgain = (roomDetails: RoomDetails) => resetBookingStack(searchFor(roomDetails));

/** The list of rooms with their search beneath, whatever else was looked at on the way. */
export const showRooms = ({ roomDetails, hotelDetails, roomList, isPromo, currentRoom }: RoomListParams) =>
  resetBookingStack(
    searchFor(roomDetails),
    bookingStep(roomListTab, { roomDetails, hotelDetails, roomList, isPromo, currentRoom }),
  );
