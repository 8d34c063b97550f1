/*
 * Leads from the booking button to the cart. A press first shows a prompt for an isMYOB room, then
 * the stay and the profile are checked, and the room is either added at once or after a ticket day
 * has been picked. Two rooms without a ticket take two presses, and the count of added rooms tells
 * the first from the second. The screens hand that count on when they move to another room.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { RoomInfo } from '../../../booking/roomInfo';
import type { Stay } from '../../../booking/stay';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { requiredProfileUpdate } from '../../../services/bookingPrompts';
import { store } from '../../../store/store';
import { getNoOfNights } from '../../../utils/dates/bookingDates';
import type { RateCalendarMap } from '../../../utils/engine/engineRows';
import type { RoomListParams } from '../params';
import { hasBlockedNight } from './blockedNights';
import { type ADD_ROOM_SCREENS, useAddRoom } from './useAddRoom';
import { usePackageTicket } from './usePackageTicket';

type BookableRoom = Pick<
  RoomInfo,
  'ppid' | 'productID' | 'roomTypeCode' | 'isMYOB' | 'canSelectDate' | 'isComp'
>;

type RoomBooking = Pick<RoomListParams, 'roomDetails' | 'hotelDetails' | 'currentRoom'> & {
  room: BookableRoom;
  stay: Stay;
  rates: RateCalendarMap;
};

/** Everything between the press of the booking button and the cart. */
export function useRoomBooking(
  screen: (typeof ADD_ROOM_SCREENS)[keyof typeof ADD_ROOM_SCREENS],
  { roomDetails, hotelDetails, currentRoom = 0, room, stay, rates }: RoomBooking,
) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage(screen.look);
  const { isAdding, addRoom } = useAddRoom(screen);
  const ticketChoice = usePackageTicket();
  const [isOpeningTicket, setIsOpeningTicket] = useState(false);
  // Only the starting value comes from the route: with currentRoom 1 of 2, the next room added is
  // already the second.
  const [addedRooms, setAddedRooms] = useState(currentRoom);
  const [isMyobPromptVisible, setIsMyobPromptVisible] = useState(false);
  const [isAcknowledged, setIsAcknowledged] = useState(false);

  const add = async (withTicket: boolean) => {
    if (!stay.end) return;
    // A ticket is picked once, for all rooms; otherwise two rooms are added one by one.
    const isFirstOfTwo = !withTicket && roomDetails.roomCount === 2 && addedRooms === 0;
    const choice = {
      ...room,
      checkIn: stay.start,
      checkOut: stay.end,
      roomCount: withTicket ? roomDetails.roomCount : 1,
      hotelID: hotelDetails.hotelID,
      hotelCode: hotelDetails.hotelCode ?? '',
      ticket: withTicket ? ticketChoice.picked : undefined,
    };
    // A failed attempt leaves the count alone, so the next press tries the same room again, still
    // as the first of two.
    if (await addRoom(choice, isFirstOfTwo)) setAddedRooms((count) => count + 1);
  };

  const openTicket = async () => {
    setIsOpeningTicket(true);
    try {
      await ticketChoice.open(room.ppid, stay);
    } catch {
      showMessage({ header: t('auth.oops_text'), text: t('auth.went_wrong') });
    }
    // Reached after a failure as well, since the catch above swallows it; otherwise the screen
    // would stay busy.
    setIsOpeningTicket(false);
  };

  const checkAndAdd = () => {
    if (!stay.end) return;
    // Blocked nights are checked before the profile, and both before a ticket is opened or a room
    // added.
    if (hasBlockedNight(stay, rates)) return showMessage({ text: t('auth.invalid_dateselected') });
    if (requiredProfileUpdate(store.getState().user.profile)) return;
    // Only a one-night stay gets the ticket choice: 5 to 6 January opens it, 5 to 7 January adds
    // the room directly.
    if (room.canSelectDate && getNoOfNights(stay.start, stay.end) === 1) openTicket();
    else add(false);
  };

  return {
    isBusy: isAdding || isOpeningTicket,
    addedRooms,
    book: () => (room.isMYOB ? setIsMyobPromptVisible(true) : checkAndAdd()),
    myob: {
      isVisible: isMyobPromptVisible,
      isAcknowledged,
      toggle: () => setIsAcknowledged(!isAcknowledged),
      cancel: () => {
        setIsMyobPromptVisible(false);
        setIsAcknowledged(false);
      },
      confirm: () => {
        setIsMyobPromptVisible(false);
        checkAndAdd();
      },
    },
    ticketChoice,
    confirmTicket: () => {
      // Closing clears the ticket but not the picked value, which add reads from this same render,
      // so the choice still goes along.
      ticketChoice.close();
      add(true);
    },
  };
}
