import { useTranslation } from 'react-i18next';
import type { RoomRecord } from '../../../api/bookingEngine/hotels';
import { Marked } from '../../../components/layout/Marked';
import { getHotelName } from '../../../utils/trips/hotelNames';
import { RoomListingCard } from './RoomListingCard';
import { toRoomInfo } from './roomInfo';

interface RoomCardsProps {
  rooms: readonly RoomRecord[];
  /** Known already; else each room's code tells. */
  hotelName?: string;
  onPress: (room: RoomRecord) => void;
  /** By which the screen knows each card, in automation ids. */
  cardId: string;
}

export function RoomCards({ rooms, hotelName, onPress, cardId }: RoomCardsProps) {
  // Redraws when the language changes.
  useTranslation();
  return rooms.map((row) => {
    const room = toRoomInfo(row);
    return (
      <Marked key={room.ppid} name={cardId}>
        <RoomListingCard
          room={room}
          preHeader={hotelName ?? getHotelName(room.hotelCode)}
          onPress={() => onPress(row)}
        />
      </Marked>
    );
  });
}
