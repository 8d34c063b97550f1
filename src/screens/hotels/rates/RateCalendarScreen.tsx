/*
 * Lets the guest pick a room type and a rate plan of a hotel, see the prices by day and book. A
 * new pick loads its rates for the current stay, and each answer may also bring the room type and
 * rate codes that later requests and the booking need. Those codes are kept apart from the rates,
 * so an answer without them does no harm. The booking room is put together from the chosen type,
 * plan, codes and rates on each render.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import type { RateCalendarDayRecord } from '../../../api/bookingEngine/roomRates';
import { BookingPage } from '../../../booking/BookingPage';
import type { Stay } from '../../../booking/stay';
import { BottomBookingButton } from '../../../components/frames/BottomBookingButton';
import { Marked } from '../../../components/layout/Marked';
import { useParams } from '../../../navigation/useParams';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { BookingDialogs } from '../addRoom/BookingDialogs';
import { ADD_ROOM_SCREENS } from '../addRoom/useAddRoom';
import { useRoomBooking } from '../addRoom/useRoomBooking';
import { hotelNameOf } from '../hotelName';
import { roomRibbon } from '../rooms/roomRibbon';
import { showRooms } from '../rooms/showRooms';
import { codesOf, leadNight } from './nightlyRates';
import { PlanPicker } from './PlanPicker';
import { RoomRateCalendar } from './RoomRateCalendar';
import { useNightlyRates } from './useNightlyRates';
import { type RoomPlan, type RoomType, useRoomPlans } from './useRoomPlans';

/** Compares all rooms and rate plans of a hotel by day. */
export function RateCalendarScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const params = useParams('rate-calendar-tab');
  const { roomDetails, hotelDetails, calendarJSON } = params;
  const { hotelID } = hotelDetails;

  const [stay, setStay] = useState<Stay>({ start: roomDetails.START_DATE, end: roomDetails.END_DATE });
  const { rates, isLoading, load, loadMonth, forget } = useNightlyRates(calendarJSON, 'app');
  // The codes start from the answer that came with the route, which is read for the first render
  // only.
  const [codes, setCodes] = useState(() => codesOf(leadNight(calendarJSON.result)));

  // Takes the type and plan as arguments because showRates asks for a new pick while this render
  // still holds the former one.
  const ratedRoom = (type: RoomType, { ppid }: RoomPlan) => ({
    hotelID,
    ppid,
    productID: type.productID,
    rateCode: codes.rateCode,
  });
  /** Every answer tells the codes; after a lost one they stay as they were. */
  const keepCodes = (night?: RateCalendarDayRecord) => {
    const { roomTypeCode, rateCode } = codesOf(night);
    // Each code falls back on its own, so an answer with only a rate code replaces that one and
    // keeps the known room type code.
    setCodes((known) => ({
      roomTypeCode: roomTypeCode || known.roomTypeCode,
      rateCode: rateCode || known.rateCode,
    }));
  };
  // Reads type, which is declared below by the very call that receives this function. useRoomPlans
  // must therefore not call it while rendering, only later.
  const showRates = async (chosen: RoomType, plan: RoomPlan) => {
    forget();
    // The room type code belongs to the former type. It is cleared before the load, or keepCodes
    // would hold on to it if the answer brought none. Another plan of the same type keeps it.
    if (chosen.productID !== type.productID) setCodes((known) => ({ ...known, roomTypeCode: '' }));
    // With only a first day chosen, the rates are asked for that single day.
    keepCodes(await load(ratedRoom(chosen, plan), stay.start, stay.end ?? stay.start));
  };
  const { types, type, plans, plan, isLoading: isLoadingPlans, ...choose } = useRoomPlans(params, showRates);

  // Without a plan the room has placeholder values, but the booking button is disabled then.
  // isComp looks at the first night alone and needs a price of exactly 0; a night not loaded yet
  // does not count as free.
  const booking = useRoomBooking(ADD_ROOM_SCREENS.rateCalendar, {
    ...params,
    room: {
      ppid: plan?.ppid ?? '',
      productID: type.productID,
      canSelectDate: plan?.canSelectDate ?? false,
      isMYOB: type.isMYOB,
      isComp: rates[stay.start.valueOf()]?.price === 0,
      roomTypeCode: codes.roomTypeCode,
    },
    stay,
    rates,
  });
  // Passes on how many rooms are added, so that the room list and the ribbon go on from there.
  const progress = { ...params, currentRoom: booking.addedRooms };

  // The calendar is keyed by type and plan, so another pick mounts a new one. Turning its month
  // loads more rates, and that answer goes through keepCodes as well.
  return (
    <BookingPage
      id="RateCalendar"
      title={t('rate_calendar')}
      header={{ backButtonFunction: () => showRooms(progress), ...roomRibbon(progress) }}
      isLoading={isLoading || isLoadingPlans || booking.isBusy}
      hasBookingBar
      overlay={
        <>
          <Marked name="RateCalendar.BottomBookingButton01">
            <BottomBookingButton
              title={t('room_booking')}
              disabled={!plan || !stay.end || booking.isBusy}
              onPress={booking.book}
            />
          </Marked>
          <BookingDialogs booking={booking} />
        </>
      }
    >
      <View style={styles.choices}>
        <Text role="heading" style={styles.hotel}>
          {hotelNameOf(hotelDetails)}
        </Text>
        <Marked name="RateCalendar.Dropdown01">
          <PlanPicker options={types} value={type} onChange={choose.chooseType} />
        </Marked>
        <Marked name="RateCalendar.Dropdown02">
          <PlanPicker
            options={plans}
            value={plan}
            placeholder={t('booking.no_package_data')}
            onChange={choose.choosePlan}
          />
        </Marked>
      </View>
      {plan && (
        <RoomRateCalendar
          key={`${type.productID} ${plan.ppid}`}
          screen="RateCalendar"
          stay={stay}
          onChange={setStay}
          rates={rates}
          onMonthChange={(month) => loadMonth(ratedRoom(type, plan), month).then(keepCodes)}
        />
      )}
    </BookingPage>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    choices: { gap: spacing.double, padding: spacing.wide },
    hotel: fonts.largeBold,
  });
