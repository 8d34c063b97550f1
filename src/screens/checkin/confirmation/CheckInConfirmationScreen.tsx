/*
 * Shows the last check-in step from the folio held in the store: where the room is, its type and
 * times, and the ways to get a key. The hotel's name picks a logo and a key card picture from a
 * constant table, and the picture is handed on to the key choice. The screen fetches nothing
 * itself, so the folio must be in the store before it opens.
 */
import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { HOTEL_LOGO_KEYCARD } from '../../../constants/hotelKeyCards';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { CheckinCard } from '../CheckinCard';
import { CheckinPage } from '../CheckinPage';
import { LabelledValue } from '../LabelledValue';
import { floorOrdinal } from './floorOrdinal';
import { KeyChoice } from './KeyChoice';

/**
 * The line break puts the time under the day, so that two of these fit side by side; an arrival at
 * three in the afternoon reads 15:00 on the second line.
 */
const dateAndTime = (text: string) => dayjs(text).format('DD MMM YYYY\nHH:mm');

/** Step 3 of the online check-in: the room, and how to get into it. */
export function CheckInConfirmationScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const room = useAppSelector((state) => state.checkin.checkinFolioInfo);
  // Without a folio nothing is drawn. The return has to stay below the hooks, which React needs to
  // run in the same order on every render.
  if (!room) return null;
  // The names must match exactly. Without a match the logo is left out and the key card goes on as
  // undefined, which the key choice accepts.
  const hotel = HOTEL_LOGO_KEYCARD.find(({ hotelName }) => hotelName === room.HotelName);

  // Steps count from 0, so 2 marks the third. No onBack is passed, so the page shows no back
  // button, and the button at the end leads home instead.
  return (
    <CheckinPage step={2}>
      <CheckinCard>
        {hotel && <Image alt={room.HotelName} source={hotel.logo} resizeMode="contain" style={styles.logo} />}
        <View style={styles.row}>
          <View style={styles.place}>
            <Text style={styles.text}>{`${t('rsvn_number_text')} ${room.FolioID}`}</Text>
            <Text style={styles.text}>{room.Tower}</Text>
            {!!room.Floor && (
              <Text style={styles.text}>{`${floorOrdinal(room.Floor)} ${t('floor_text')}`}</Text>
            )}
          </View>
          <View style={styles.number}>
            <Text style={styles.text}>{t('room_number_text')}</Text>
            <Text style={styles.roomNo}>{room.RoomNo}</Text>
          </View>
        </View>
      </CheckinCard>
      <CheckinCard>
        <LabelledValue label={t('digitalKey.room_type')} value={room.RoomTypeName} />
        <View style={styles.row}>
          <LabelledValue label={t('room_checkin_text')} value={dateAndTime(room.CheckInDateTime)} />
          <LabelledValue label={t('room_checkout_text')} value={dateAndTime(room.CheckOutDateTime)} />
        </View>
      </CheckinCard>
      <KeyChoice propertyCode={room.PropertyCode} keyCard={hotel?.keyCard} />
      <ActionButton
        primary
        large
        buttonText={t('back_to_home_text')}
        onPress={() => goTo(HOME_STACK_NAV.homeScreen)}
        buttonStyle={styles.button}
      />
    </CheckinPage>
  );
}

/**
 * The place may shrink and the number may not, so a long tower name wraps while the room number
 * keeps its width.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    logo: { alignSelf: 'center', width: 160, height: 56 },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.double },
    place: { flexShrink: 1, gap: spacing.single / 2 },
    number: { alignItems: 'flex-end' },
    text: fonts.mediumRegular,
    roomNo: fonts.xlargeBold,
    button: { alignSelf: 'center' },
  });
