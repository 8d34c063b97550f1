/*
 * Draws one day of an itinerary as a stretch of a vertical line with a dot, a heading and a card
 * for each entry. Pressing an entry opens its detail screen with the whole item as parameter; a
 * day without entries gets a single card that leads to booking instead. The component holds no
 * state, and its stretches join up when days are stacked directly below one another.
 */
import dayjs from 'dayjs';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { goTo } from '../../../navigation/goTo';
import { BOOKING_STACK_NAV, HOME_STACK_NAV } from '../../../navigation/routes';
import { Images } from '../../../theme/images';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { automationId } from '../../../utils/automationId';
import { isHotelItem, type TripTimelineItem } from '../../../utils/trips/tripItems';
import { MyTripTimelineCard } from './MyTripTimelineCard';

interface MyTripTimeLineProps {
  /** The weekday. */
  title: string;
  /**
   * Follows the title after a comma, in a lighter face: "Wednesday" and "30 Dec" read "Wednesday,
   * 30 Dec".
   */
  titleSuffix: string;
  /**
   * Left out, it counts as an empty list and so brings up the booking card.
   */
  events?: TripTimelineItem[];
}

/**
 * A hotel item's time is shown as it stands, an event's is formatted: 14:05 becomes "02:05 pm". A
 * missing event time stays undefined, so that dayjs doesn't put the present time in its place.
 */
const timeOf = (item: TripTimelineItem) =>
  isHotelItem(item) ? item.ProductTime : item.ProductTime && dayjs(item.ProductTime).format('hh:mm a');

/** One day of a trip. A day without a plan invites to make one. */
export function MyTripTimeLine({ title, titleSuffix, events = [] }: MyTripTimeLineProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  return (
    <View {...automationId('MyTripTimeLine.View01')} style={styles.day}>
      <View style={styles.line} />
      <View style={styles.dot} />
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
        <Text style={styles.suffix}>{`, ${titleSuffix}`}</Text>
      </Text>
      {events.map((item, index) => (
        <MyTripTimelineCard
          key={index}
          image={Images.myTipRed}
          preHeader={timeOf(item)}
          header={item.header}
          desc={isHotelItem(item) ? item.desc : undefined}
          onPress={() => goTo(HOME_STACK_NAV.myTripsDetailScreen, { data: item })}
        />
      ))}
      {events.length === 0 && (
        <MyTripTimelineCard
          image={Images.bookingLogoWhite}
          rightImage={Images.rightWhite}
          fullMessage={t('myTrips.noActivityPlannedForDay')}
          onPress={() => goTo(BOOKING_STACK_NAV.bookingTab)}
        />
      )}
    </View>
  );
}

/**
 * Line and dot both derive from this. The line starts at 10 / 2 - 1 = 4 and is 2 wide, so its
 * middle lies at 5, as does the dot's.
 */
const DOT = 10;

/**
 * The dot reaches from 5 to 15, so its middle is at 10, where the line begins. The line's bottom
 * of -10 carries it past this day to the point where the next day's line starts.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    day: { gap: spacing.single, paddingBottom: spacing.wide, paddingLeft: spacing.wide },
    line: {
      position: 'absolute',
      top: DOT,
      bottom: -DOT,
      left: DOT / 2 - 1,
      width: 2,
      backgroundColor: color.lightGrey,
    },
    dot: {
      position: 'absolute',
      top: 5,
      left: 0,
      width: DOT,
      height: DOT,
      borderRadius: DOT / 2,
      backgroundColor: color.mediumGrey,
    },
    title: fonts.mediumBold,
    suffix: fonts.mediumLight,
  });
