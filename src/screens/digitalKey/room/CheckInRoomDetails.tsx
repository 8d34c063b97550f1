/*
 * Draws the card of a room: place and stay from RoomFacts on top, the hotel's key card below. The
 * pictures come from the hotel's entry in the key card constants, and bluetoothStatus merely picks
 * one of its two signs. The component holds no state, so a change of either prop is all that
 * alters it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { findCheckInContent } from '../../../constants/hotelKeyCards';
import type { CheckedInRoomData } from '../../../store/checkinRecords';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { RoomPlace, RoomStay } from './RoomFacts';

interface CheckInRoomDetailsProps {
  checkinRoomData: CheckedInRoomData;
  /** Lights the sign on the key card. */
  bluetoothStatus: boolean;
}

/** The room whose door the phone opens, with the hotel's key card. */
export function CheckInRoomDetails({ checkinRoomData, bluetoothStatus }: CheckInRoomDetailsProps) {
  const styles = useThemeAwareObject(createStyles);
  // Looked up by name and property code together; the entry also tells by isSquare which shape its
  // art has.
  const hotel = findCheckInContent(checkinRoomData.HotelName, checkinRoomData.PropertyCode);
  return (
    <View style={styles.card}>
      <RoomPlace room={checkinRoomData} />
      <RoomStay room={checkinRoomData} />
      <View style={styles.keyCard}>
        <Image
          alt={hotel.hotelName}
          source={hotel.hotelImage}
          resizeMode="cover"
          style={[styles.art, hotel.isSquare && styles.square]}
        />
        <Image
          source={bluetoothStatus ? hotel.bluetoothActive : hotel.bluetoothInactive}
          resizeMode="contain"
          style={styles.bluetooth}
        />
      </View>
    </View>
  );
}

/**
 * square follows art in the style list and overrides its width alone: 279 by 176 becomes 176 by
 * 176. keyCard centres itself and so shrinks to the picture, which keeps the absolutely placed
 * bluetooth sign in the picture's corner at either width.
 */
const createStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    card: { gap: spacing.double, padding: spacing.double, borderRadius: 24, backgroundColor: color.white },
    keyCard: { alignSelf: 'center' },
    art: { width: 279, height: 176, borderRadius: 12 },
    square: { width: 176 },
    bluetooth: { position: 'absolute', top: spacing.single, right: spacing.single, width: 20, height: 27 },
  });
