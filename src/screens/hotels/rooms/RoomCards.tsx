import { useTranslation } from 'react-i18next';
import type { RoomRecord } from '../../../api/bookingEngine/hotels';
import { getHotelName } from '../search/hotelNames';
import { RoomListingCard } from './RoomListingCard';
import { toRoomInfo } from './roomInfo';

interface RoomCardsProps {
  rooms: readonly RoomRecord[];
  /** Known already; else each room's code tells. */
  hotelName?: string;
  onPress: (room: RoomRecord) => void;
}

export function RoomCards({ rooms, hotelName, onPress }: RoomCardsProps) {
  const { i18n } = useTranslation();
  return rooms.map((row) => {
    const room = toRoomInfo(row);
    return (
      <RoomListingCard
        key={room.ppid}
        room={room}
        preHeader={hotelName ?? getHotelName(room.hotelCode, i18n.language)}
        onPress={() => onPress(row)}
      />
    );
  });
}
