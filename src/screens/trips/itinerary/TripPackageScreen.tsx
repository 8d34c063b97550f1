/*
 * Shows a single trip from the route's parameters: its dates on top, then a card with the timeline
 * of each day and a button that leads to the booking tab. The days come from itineraryDays and the
 * heading from tripDates, both working on the same group of bookings, so the two agree on where
 * the trip starts and ends.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { goToTab } from '../../../navigation/goTo';
import { MAIN_TAB_NAV } from '../../../navigation/routes';
import { useParams } from '../../../navigation/useParams';
import { Images } from '../../../theme/images';
import { SHADOWS } from '../../../theme/shadows';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { LoadBanner } from '../LoadBanner';
import { TripPage } from '../TripPage';
import { itineraryDays, tripDates } from './itineraryDays';
import { MyTripTimeLine } from './MyTripTimeLine';

/** One trip, day by day. */
export function TripPackageScreen() {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const trip = useParams('trip-package-screen');
  // The initializer runs on the first render alone, so later renders reuse the same days and their
  // Dayjs objects.
  const [days] = useState(() => itineraryDays(trip));

  // Each day goes to the timeline already formatted, weekday and date apart, and its time in
  // milliseconds serves as the key. A day between arrival and departure has an empty list, which
  // the timeline turns into an invitation to book.
  return (
    <TripPage title={t('itinerary_text')}>
      <LoadBanner />
      <Text style={styles.dates}>{tripDates(trip.index)}</Text>
      <View style={styles.card}>
        {days.map(({ day, items }) => (
          <MyTripTimeLine
            key={day.valueOf()}
            title={day.format('dddd')}
            titleSuffix={day.format('DD MMM')}
            events={items}
          />
        ))}
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => goToTab(MAIN_TAB_NAV.bookingTab)}
          style={styles.add}
        >
          <Image source={Images.addMoreRoundPlusRed} resizeMode="contain" style={styles.plus} />
          <Text style={styles.addText}>{t('myTrips.add_to_your_trip')}</Text>
        </TouchableOpacity>
      </View>
    </TripPage>
  );
}

/**
 * The plus is 24 wide and moved left by 7, so its middle lies at 12 - 7 = 5, right below the
 * middle of the timeline's dots. A change of the dot's size has to be matched here.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    dates: fonts.largeBold,
    card: { padding: spacing.double, borderRadius: 16, backgroundColor: color.background, ...SHADOWS.low },
    add: { flexDirection: 'row', alignItems: 'center', gap: spacing.single, minHeight: 44 },
    plus: { width: 24, height: 24, marginLeft: -7 },
    addText: { ...fonts.mediumBold, color: color.primary },
  });
