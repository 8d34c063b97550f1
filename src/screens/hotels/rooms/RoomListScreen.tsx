/*
 * Lists the rooms found for a stay, each as a card that opens the room, under a row that shows the
 * dates and leads to a new search or to the filters. The rooms arrive ready in the navigation
 * params, so nothing is fetched for drawing the list. Opening a room and opening the rate calendar
 * are left to two hooks, and the page shows its loader while either is busy. An empty list gives a
 * notice in place of the cards.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { BookingPage } from '../../../booking/BookingPage';
import type { RoomDetails } from '../../../booking/stay';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { EmptyNotice } from '../../../components/layout/EmptyNotice';
import { Marked } from '../../../components/layout/Marked';
import { goTo } from '../../../navigation/goTo';
import { BOOKING_STACK_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId, componentObjID } from '../../../utils/automationId';
import { formatDateToLongString } from '../../../utils/dates/bookingDates';
import { hotelNameOf } from '../hotelName';
import { RateCalenderView } from '../rates/RateCalenderView';
import { useOpenRateCalendar } from '../rates/useOpenRateCalendar';
import { RoomCards } from './RoomCards';
import { roomRibbon } from './roomRibbon';
import { searchAgain } from './showRooms';
import { useOpenRoom } from './useOpenRoom';

/** The rooms of a hotel with their rate plans, for a stay. */
export function RoomListScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const params = useParams('room-list-tab');
  // The filter screen gets only roomDetails and hotelDetails of these, not the list. A set isPromo
  // hides the way to the rate calendar.
  const { roomDetails, hotelDetails, roomList, isPromo } = params;
  const showMessage = useBookingMessage('app');
  // One hook serves all the cards: RoomCards calls openRoom with the room that was pressed.
  const { isOpening, openRoom } = useOpenRoom(params, {
    look: 'app',
    // Only tells of the failure; the list stays as it is, and the guest can press a card again.
    onFailure: () => showMessage({ text: t('auth.went_wrong') }),
  });
  // Called even when the row for it is hidden, because hooks can't be called conditionally. The
  // row needs a list with rooms, since the calendar is opened with the prices of the first one.
  const rateCalendar = useOpenRateCalendar(params);
  // Used for the calendar row and for the cards. If it is empty, RoomCards looks up a name by each
  // room's code.
  const hotelName = hotelNameOf(hotelDetails);

  return (
    <BookingPage
      id="RoomList"
      title={t('rooms_text')}
      header={roomRibbon(params)}
      isLoading={isOpening || rateCalendar.isOpening}
      loaderOpacity={0.8}
    >
      <View {...componentObjID(['RoomList', 'View01'])} style={styles.stayRow}>
        <Pressable
          {...automationId('RoomList.TouchableOpacity01')}
          role="button"
          onPress={() => searchAgain(roomDetails)}
          style={styles.stay}
        >
          <Text {...automationId('RoomList.Text01')} style={styles.stayText}>
            {stayText(roomDetails)}
          </Text>
        </Pressable>
        <Marked name="RoomList.ActionButton01">
          <ActionButton
            primary
            medium
            buttonText={t('filters_text')}
            automationID="RoomList_filters"
            onPress={() => goTo(BOOKING_STACK_NAV.filterTab, { roomDetails, hotelDetails })}
          />
        </Marked>
      </View>
      <View {...componentObjID(['RoomList', 'View02'])} style={styles.list}>
        {!isPromo && roomList.length > 0 && (
          <Marked name="RoomList.RateCalenderView01">
            <RateCalenderView hotelName={hotelName} onPress={rateCalendar.open} />
          </Marked>
        )}
        {roomList.length === 0 && <EmptyNotice />}
        <RoomCards
          rooms={roomList}
          hotelName={hotelName}
          onPress={openRoom}
          cardId="RoomList.RoomListingCard02"
        />
      </View>
    </BookingPage>
  );
}

/**
 * The stay as the text that can be pressed to search again.
 */
function stayText({ START_DATE, END_DATE, roomCount }: RoomDetails) {
  const days = formatDateToLongString(START_DATE, END_DATE).trim();
  // The number is added only when there is more than one room: two rooms give the days followed by
  // ", 2 rooms", while one room gives the days alone.
  return roomCount > 1 ? `${days}, ${roomCount} rooms` : days;
}

/**
 * The dates take the width that the filter button leaves, and their minHeight of 44 keeps a single
 * line of text easy to press.
 */
const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    stayRow: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.double,
      paddingHorizontal: spacing.wide,
      paddingTop: spacing.single,
    },
    stay: { flex: 1, justifyContent: 'center', minHeight: 44 },
    stayText: fonts.mediumBoldPrimary,
    list: { flexGrow: 1, gap: spacing.double, padding: spacing.wide, paddingTop: spacing.double },
  });
