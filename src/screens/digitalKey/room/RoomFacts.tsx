/*
 * Shows the facts of a checked-in room in two blocks that CheckInRoomDetails puts one above the
 * other. RoomPlace gives reservation number, tower, floor and room number; RoomStay gives room
 * type and times, each through Fact. Both take the whole room and format it while rendering.
 */
import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import type { CheckedInRoomData } from '../../../store/checkinRecords';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { processFloorNoString } from './floorText';

/**
 * The two blocks share this prefix, so the numbering runs on from one to the other: Text01 to
 * Text03 in RoomPlace, Text04 to Text06 in RoomStay. A number used twice would make the ids
 * ambiguous.
 */
const idOf = (element: string) => automationId(`CheckInRoomDetailsComponent.${element}`);

type RoomProps = { room: CheckedInRoomData };

/** Where the room is. */
export function RoomPlace({ room }: RoomProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // In English "21" becomes "21st" and the word for floor. The text is built even without a floor,
  // and would then be that word alone; so the line below tests room.Floor itself, and leaves out
  // the comma when tower or floor is missing.
  const floor = `${processFloorNoString(room.Floor)} ${t('floor_text')}`;
  return (
    <View {...idOf('View01')} style={styles.row}>
      <View style={styles.wide}>
        <Text {...idOf('Text01')} style={styles.text}>{`${t('rsvn_no')} ${room.FolioID}`}</Text>
        <Text {...idOf('Text02')} style={styles.text}>
          {[room.Tower, room.Floor && floor].filter(Boolean).join(', ')}
        </Text>
      </View>
      <View style={styles.number}>
        <Text style={styles.label}>{t('room_number_text')}</Text>
        <Text {...idOf('Text03')} style={styles.roomNo}>
          {room.RoomNo}
        </Text>
      </View>
    </View>
  );
}

/** What kind of room it is, and from when to when. */
export function RoomStay({ room }: RoomProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <>
      <Fact id="Text04" label={t('digitalKey.room_type')} value={room.RoomTypeName} />
      <View style={styles.row}>
        <Fact id="Text05" label={t('room_checkin_text')} value={dateTime(room.CheckInDateTime)} />
        <Fact id="Text06" label={t('room_checkout_text')} value={dateTime(room.CheckOutDateTime)} />
      </View>
    </>
  );
}

/**
 * Day, short month, year and 24-hour time, as in "01 May 2024 15:00". Text that dayjs cannot read
 * comes out as "Invalid Date", and undefined would be taken for the present moment, so the room
 * must carry both times.
 */
const dateTime = (text: string) => dayjs(text).format('DD MMM YYYY HH:mm');

/**
 * The id goes on the value and not on the label, so that a test reads the bare value.
 */
function Fact({ id, label, value }: { id: string; label: string; value: string }) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <View style={styles.wide}>
      <Text style={styles.label}>{label}</Text>
      <Text {...idOf(id)} style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: spacing.single },
    wide: { flex: 1, gap: spacing.single / 2 },
    number: { alignItems: 'flex-end' },
    text: fonts.mediumRegular,
    label: fonts.smallRegular,
    value: fonts.mediumBold,
    roomNo: fonts.xlargeBold,
  });
