/*
 * Puts the member's bookings in a list under a header with a refresh button, or a notice in their
 * place when the feature is switched off. Events and hotels come from the store, while one shared
 * load object tells how far fetching has come and offers refresh and retry. From there the data
 * runs one way: stays that are over are dropped, the rest is grouped by day, and the chips decide
 * which rows are drawn. Opening a stay takes time, so the screen covers itself with a loader
 * meanwhile.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { RefreshButton } from '../../../components/buttons/RefreshButton';
import { LightStatusBar } from '../../../components/frames/LightStatusBar';
import { PageHeader } from '../../../components/frames/PageHeader';
import { TopImageBackground } from '../../../components/frames/TopImageBackground';
import { useBottomInset } from '../../../components/frames/useBottomInset';
import { BulletLine } from '../../../components/layout/BulletLine';
import { EmptyNotice } from '../../../components/layout/EmptyNotice';
import { Loader } from '../../../components/layout/Loader';
import { createTripFilters } from '../../../constants/tripFilters';
import { useAppSelector } from '../../../store/hooks';
import { Images } from '../../../theme/images';
import { useTheme, useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { useResortToday } from '../../../utils/dates/resortDay';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { getAllBooking } from '../../../utils/trips/trips';
import { MissingTrips } from '../MissingTrips';
import { NoTrips } from '../NoTrips';
import { FilterChips } from './FilterChips';
import { filterOf, isShown, pressFilter } from './filters';
import { LoadLine } from './LoadLine';
import { TripRow } from './TripRow';
import { dayTitle, groupByDay, isOver } from './tripDays';
import { useOpenStay } from './useOpenStay';
import { useTripLoad } from './useTripLoad';

/** All that the member has booked, by day. */
export function MyTripsScreenV2() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const styles = useThemeAwareObject(createStyles);
  // Undefined while the store has no status, hence the empty object given to getErrorMessage
  // below.
  const feature = useAppSelector(({ home }) => home.apiStatus?.mytrips);
  const isOpen = isTrue(feature?.active);
  // Called once and handed down, so that the button, the progress line and the list speak of the
  // same load.
  const load = useTripLoad();
  // Kept at this level rather than in the list, so the loader can cover the whole sheet.
  const { openStay, isOpening } = useOpenStay();

  return (
    <TopImageBackground source={Images.myTripsImage}>
      <View style={styles.page}>
        <LightStatusBar />
        <PageHeader
          headerText={t('navbar.my_trips')}
          headerTextStyle={styles.title}
          backIconColor={theme.color.white}
          rightActionStyle={styles.refresh}
          rightAction={
            <RefreshButton
              disabled={!isOpen || !load.canRefresh}
              onPress={load.refresh}
              textStyle={styles.refreshText}
            />
          }
        />
        <View style={styles.sheet}>
          {isOpen ? (
            <>
              <LoadLine isComplete={load.isComplete} />
              <TripList load={load} onOpenStay={openStay} />
            </>
          ) : (
            <EmptyNotice text={getErrorMessage(feature ?? {}) || t('error.backShortly')} />
          )}
          {isOpening && <Loader.FulLScreenLoader opacity={0.7} />}
        </View>
      </View>
    </TopImageBackground>
  );
}

interface TripListProps {
  /**
   * Typed by the hook's own result, so a change there is checked here as well.
   */
  load: ReturnType<typeof useTripLoad>;
  onOpenStay: ReturnType<typeof useOpenStay>['openStay'];
}

function TripList({ load, onOpenStay }: TripListProps) {
  const styles = useThemeAwareObject(createStyles);
  // Days are compared as text, which works because year, month and day stand in that order with
  // leading zeros: "2026-12-30" <= "2026-12-31" marks a row as begun. Another format would break
  // both that test and isOver.
  const today = useResortToday().format('YYYY-MM-DD');
  const bottom = useBottomInset();
  const events = useAppSelector(({ home }) => home.eventData);
  const hotels = useAppSelector(({ home }) => home.hotelData);
  // The function itself is passed, so the filters are created on the first render only. They live
  // as long as this list does and start afresh when it is mounted again.
  const [filters, setFilters] = useState(createTripFilters);
  // A stay remains through its day of departure: one that ends on 30 December goes on the 31st. A
  // stay without a departure date is kept.
  const stays = hotels?.filter((stay) => !isOver(stay, today));
  // Grouped before the chips are applied, so the count of days doesn't depend on them. The chips
  // therefore remain in the header even when they hide each row, and the choice can be undone.
  const days = load.isActive ? groupByDay(getAllBooking(events, stays)) : [];

  // The notice of no trips waits for a load that is complete and hasn't failed; before that an
  // empty list proves nothing. After a failure the header offers a retry, above whatever trips are
  // there. Pulling down refreshes, but its spinner is kept still and transparent.
  return (
    <FlatList
      data={days}
      keyExtractor={({ day }) => day}
      renderItem={({ item: { day, trips } }) => (
        <View style={styles.day}>
          {!!dayTitle(day) && (
            <BulletLine role="heading" aria-level={2} style={styles.dayTitle}>
              {dayTitle(day)}
            </BulletLine>
          )}
          {trips
            .filter((trip) => isShown(filters, trip))
            .map((trip, index) => (
              <TripRow
                key={index}
                trip={trip}
                color={filterOf(filters, trip)?.color}
                hasBegun={day <= today}
                onOpenStay={onOpenStay}
              />
            ))}
        </View>
      )}
      ListHeaderComponent={
        load.hasFailed || days.length > 0 ? (
          <View style={styles.header}>
            {load.hasFailed && <MissingTrips onRetry={load.retry} />}
            {days.length > 0 && (
              <FilterChips filters={filters} onPress={(id) => setFilters(pressFilter(filters, id))} />
            )}
          </View>
        ) : null
      }
      ListEmptyComponent={!load.hasFailed && load.isComplete ? <NoTrips /> : null}
      // The line above tells of the progress.
      refreshControl={<RefreshControl refreshing={false} tintColor="transparent" onRefresh={load.refresh} />}
      style={styles.list}
      contentContainerStyle={[styles.rows, { paddingBottom: bottom + styles.rows.padding }]}
    />
  );
}

/**
 * The sheet hides its overflow so that rows are clipped at the rounded corners. The list reads
 * rows.padding as a number to add the bottom inset, so it must stay a single value under that
 * name.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, width: '100%' },
    title: { color: color.white },
    refresh: { width: 'auto' },
    refreshText: { color: color.white },
    sheet: {
      flex: 1,
      marginTop: spacing.single,
      paddingTop: spacing.double,
      borderTopLeftRadius: 24,
      borderTopRightRadius: 24,
      overflow: 'hidden',
      backgroundColor: color.background,
    },
    list: { flex: 1 },
    rows: { flexGrow: 1, gap: spacing.double, padding: spacing.double, paddingTop: spacing.single },
    header: { gap: spacing.double },
    day: { gap: spacing.single },
    dayTitle: fonts.smallBold,
  });
