/*
 * Shows the member's trips as rows that each open the page of one group. useTripLoad sees to the
 * loading, while the bookings themselves are read from the store and grouped at each render, so a
 * source that answers later adds its trips without further steps. The loader gives way as soon as
 * events or hotels are there or the load has failed. A failure puts its notice above the rows that
 * could be loaded.
 */
import { useTranslation } from 'react-i18next';
import { RefreshControl, StyleSheet, Text } from 'react-native';
import { ActionButtonV2 } from '../../../components/buttons/ActionButtonV2';
import { ContactDetailButton } from '../../../components/contact/ContactDetailButton';
import { LoaderV2 } from '../../../components/layout/LoaderV2';
import { goTo, goToTab } from '../../../navigation/goTo';
import { HOME_STACK_NAV, MAIN_TAB_NAV } from '../../../navigation/routes';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useTheme, useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { getAllBooking, getIteraryJson, type ItineraryGroup } from '../../../utils/trips/trips';
import { tripDates } from '../itinerary/itineraryDays';
import { LoadBanner } from '../LoadBanner';
import { useTripLoad } from '../list/useTripLoad';
import { MissingTrips } from '../MissingTrips';
import { NoTrips } from '../NoTrips';
import { TripPage } from '../TripPage';

/** The earlier list of trips, a row for each span of days. No route leads here. */
export function MyTripsScreen() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  // Five seconds of quiet replace the hook's default of twenty. A pull within them loads nothing
  // and starts the five seconds again.
  const { isActive, hasFailed, refresh, retry } = useTripLoad(5_000);
  const events = useAppSelector(({ home }) => home.eventData);
  const hotels = useAppSelector(({ home }) => home.hotelData);
  // An empty array counts as an answer, since only a missing list is falsy: with `events` as []
  // and no hotels yet, the loader is already gone. The test for a failure is needed because both
  // lists may then stay missing.
  const isLoading = useAppSelector(
    ({ home }) => isActive && home.tripLoad !== 'failed' && !events && !hotels,
  );
  // While the hook is inactive this is an empty list, even if the store still holds bookings.
  const trips = (isActive && getIteraryJson(getAllBooking(events, hotels))) || [];

  // `refreshing` is fixed at false, so the pull control doesn't follow the load. An active member
  // without trips sees NoTrips only if nothing failed; after a failure an empty list may just be
  // an incomplete one, so MissingTrips stands alone.
  return (
    <TripPage
      title={t('navbar.my_trips')}
      refreshControl={
        <RefreshControl refreshing={false} onRefresh={refresh} tintColor={theme.color.primary} />
      }
    >
      <LoadBanner />
      {isLoading ? (
        <LoaderV2 />
      ) : (
        <>
          {hasFailed && <MissingTrips onRetry={retry} />}
          {isActive && trips.length === 0 ? !hasFailed && <NoTrips /> : <TripRows trips={trips} />}
          <ActionButtonV2
            buttonText={t(isActive && trips.length === 0 ? 'button.next_text' : 'myTrips.book_a_new_trip')}
            onPress={() => goToTab(MAIN_TAB_NAV.bookingTab)}
            buttonStyle={{ alignSelf: 'center', width: '50%' }}
          />
        </>
      )}
    </TripPage>
  );
}

function TripRows({ trips }: { trips: ItineraryGroup[] }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The joined dates are the key of a row, so no two groups may have the same `tripDate` values.
  // `index` carries the whole group and not its position in the list.
  return (
    <>
      <Text {...automationId('MyTrips.Text01')} style={styles.count}>
        {`${t('myTrips.you_have')} `}
        <Text style={styles.number}>{trips.length}</Text>
        {`${t('myTrips.ge')} ${t('myTrips.upcoming_trips')}`}
      </Text>
      {trips.map((trip) => (
        <ContactDetailButton
          key={trip.tripDate.join()}
          title={tripDates(trip)}
          leftIcon={Images.myTipRed}
          onPress={() => goTo(HOME_STACK_NAV.tripPackageScreen, { index: trip, type: trip.type })}
        />
      ))}
    </>
  );
}

const createStyles = ({ color, fonts }: Theme) =>
  StyleSheet.create({
    count: fonts.mediumRegular,
    number: { ...fonts.mediumBold, color: color.primary },
  });
