import { GetRoomListByHid } from '../api/bookingEngine/hotels';
import type { EngineCurrency } from '../api/bookingEngine/session';
import { engineMember } from '../services/engine/engineMember';
import { store } from '../store/store';
import { readRooms } from './roomInfo';
import type { RoomDetails } from './stay';

type RoomSearch = RoomDetails & {
  hotelID: string;
  /** In which the rooms are priced. */
  currency: EngineCurrency;
  /** Asks for one rate plan only. */
  ppid?: string;
};

/** The engine's answer with the rooms of a hotel that are free for a stay. */
export async function findRooms({ START_DATE, END_DATE, roomCount, hotelID, currency, ppid }: RoomSearch) {
  const answer = await GetRoomListByHid({
    ...engineMember(store.getState()),
    ...currency,
    checkindate: START_DATE,
    checkoutdate: END_DATE,
    noofroom: roomCount,
    hotelID,
    ppid,
  });
  return { ...answer, rooms: readRooms(answer) };
}
