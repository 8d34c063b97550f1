import type { RoomInfo } from '../../../booking/roomInfo';
import { Marked } from '../../../components/layout/Marked';
import { getHotelName } from '../../../utils/trips/hotelNames';
import { RoomListingCard } from './RoomListingCard';

interface RoomCardsProps {
  rooms: readonly RoomInfo[];
  /** Where it isn't known, each room's code tells. */
  hotelName: string;
  onPress: (room: RoomInfo) => void;
  /** By which the screen knows each card, in automation ids. */
  cardId: string;
}

export const RoomCards = ({ rooms, hotelName, onPress, cardId }: RoomCardsProps) =>
  // The engine repeats its ids.
  rooms.map((room, index) => (
    <Marked key={index} name={cardId}>
      <RoomListingCard
        room={room}
        preHeader={hotelName || getHotelName(room.hotelCode)}
        onPress={() => onPress(room)}
      />
    </Marked>
  ));
