/*
 * Shows one room with its nightly prices and lets the guest change the stay, book the room or go
 * on to another one. The chosen stay and the loaded rates feed both the calendar and the booking,
 * so the nights checked are the nights shown. The number of rooms added so far travels with the
 * route params, whether the guest goes back to the list or opens another room. Failures while
 * opening another room are reported here, with a retry for server errors.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BookingPage } from '../../../booking/BookingPage';
import type { RoomInfo } from '../../../booking/roomInfo';
import type { Stay } from '../../../booking/stay';
import { useBookingMessage } from '../../../booking/useBookingMessage';
import { BottomBookingButton } from '../../../components/frames/BottomBookingButton';
import { ImageWithLoader } from '../../../components/layout/ImageWithLoader';
import { Marked } from '../../../components/layout/Marked';
import { useParams } from '../../../navigation/useParams';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { isServerError } from '../../../utils/requests/errorMessage';
import { commaFunction } from '../../../utils/text/numbers';
import { useRetryLater } from '../../../utils/waiting/useRetryLater';
import { BookingDialogs } from '../addRoom/BookingDialogs';
import { ADD_ROOM_SCREENS } from '../addRoom/useAddRoom';
import { useRoomBooking } from '../addRoom/useRoomBooking';
import { hotelNameOf } from '../hotelName';
import { RoomCards } from '../rooms/RoomCards';
import { roomRibbon } from '../rooms/roomRibbon';
import { showRooms } from '../rooms/showRooms';
import { useOpenRoom } from '../rooms/useOpenRoom';
import { RoomRateCalendar } from './RoomRateCalendar';
import { useNightlyRates } from './useNightlyRates';

/** A room with its rate plan: the price of every night, and the way to the cart. */
export function HotelDetailViewScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const params = useParams('hotel-detail-tab');
  const { roomInfo, roomDetails, hotelDetails, roomList, calendarJSON } = params;
  // When this comes out empty, the heading over the other rooms falls back to a general text.
  const hotelName = hotelNameOf(hotelDetails);

  // The route's dates are only the start. Later changes live in this state and leave roomDetails
  // as it was, which is why the stay is passed to the booking separately.
  const [stay, setStay] = useState<Stay>({ start: roomDetails.START_DATE, end: roomDetails.END_DATE });
  const { rates, isLoading, loadMonth } = useNightlyRates(calendarJSON, 'phone');
  const booking = useRoomBooking(ADD_ROOM_SCREENS.roomDetail, {
    ...params,
    room: roomInfo,
    stay,
    rates,
  });
  // Carries the new count in place of the route's own. With two rooms wanted and one added,
  // currentRoom is 1, so the next screen books its room as the second instead of starting over.
  const progress = { ...params, currentRoom: booking.addedRooms };
  const { isOpening, openRoom } = useOtherRooms(progress);

  // The back button goes through showRooms with the progress, so the list learns of rooms added
  // here. The booking button stays disabled while the stay has no end, as add and its checks would
  // then do nothing.
  return (
    <BookingPage
      id="HotelDetailView"
      title={roomInfo.roomName}
      header={{ backButtonFunction: () => showRooms(progress), ...roomRibbon(progress) }}
      isLoading={isLoading || isOpening || booking.isBusy}
      hasBookingBar
      overlay={
        <>
          <Marked name="HotelDetailView.BottomBookingButton01">
            <BottomBookingButton
              title={t('room_booking')}
              disabled={!stay.end || booking.isBusy}
              onPress={booking.book}
            />
          </Marked>
          <BookingDialogs booking={booking} />
        </>
      }
    >
      <View style={styles.picture}>
        <ImageWithLoader source={{ uri: roomInfo.roomImage }} />
      </View>
      <View style={styles.texts}>
        <RoomPriceLine room={roomInfo} />
        {!!roomInfo.description && <Text style={styles.description}>{roomInfo.description}</Text>}
        <Text role="heading" style={styles.header}>
          {t('booking.detail_rate_text', { roomName: roomInfo.roomName })}
        </Text>
      </View>
      <RoomRateCalendar
        screen="HotelDetailView"
        stay={stay}
        onChange={setStay}
        rates={rates}
        onMonthChange={(month) => loadMonth(roomInfo, month)}
      />
      <View style={styles.rooms}>
        <Text role="heading" style={styles.header}>
          {hotelName ? t('more_rooms_text') + hotelName : t('rooms_text')}
        </Text>
        <RoomCards
          rooms={roomList}
          hotelName={hotelName}
          onPress={openRoom}
          cardId="HotelDetailView.RoomListingCard01"
        />
      </View>
    </BookingPage>
  );
}

/**
 * Takes the progress and not the plain route params, so that a room opened from here knows how
 * many are already added.
 */
function useOtherRooms(params: Parameters<typeof useOpenRoom>[0]) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('phone');
  const retryLater = useRetryLater();

  return useOpenRoom(params, {
    look: 'phone',
    // Only a server error offers to try again, by running the handed-in retry after the message is
    // closed. Other failures just ask the guest to try again.
    onFailure: (failure, retry) => {
      if (!isServerError(failure)) return showMessage({ text: t('auth.please_try_again') });
      showMessage({
        header: t('hotels_text'),
        text: t('connectionLost'),
        button: t('retry_text'),
        onClose: retryLater(retry),
      });
    },
  });
}

/** The lowest price of the stay, in what the guest pays with. */
function RoomPriceLine({ room }: { room: RoomInfo }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const { isPaymentByVP, dccode } = useAppSelector(({ home }) => home);
  // The two prices are separate members of the room, and neither is converted into the other here.
  const price = isPaymentByVP ? room.priceInVP : room.priceInCurrency;
  if (price === '') return null;
  // A currency price gets two decimals before the separators, so 1200 is passed on as 1200.00. A
  // VP price is passed on as it came.
  const text = isPaymentByVP
    ? `${commaFunction(price)} VP`
    : `${commaFunction(Number(price).toFixed(2))} ${dccode}`;
  // A price of 0 is still shown as a price, while -1 and below mean sold out, in line with the
  // limit in hasBlockedNight. Text that is no number also ends up as sold out, because NaN fails
  // the comparison.
  return <Text style={styles.price}>{Number(price) > -1 ? text : t('sold_out')}</Text>;
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    picture: { height: 310 },
    texts: { gap: spacing.single, padding: spacing.wide, paddingBottom: spacing.single },
    price: fonts.largeBoldPrimary,
    description: fonts.mediumRegular,
    header: { ...fonts.largeBold, marginTop: spacing.single },
    rooms: { gap: spacing.double, padding: spacing.wide },
  });
