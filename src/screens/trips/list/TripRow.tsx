/*
 * Draws one booking of the list, either a ticket or a stay, on a shared row with a coloured left
 * edge. A ticket opens its detail screen directly, whereas a stay is handed back to the screen
 * through onOpenStay. Whether a stay can be pressed depends on CheckedIn, which has three states
 * here: true, false and not yet known. The same field chooses the status line once the day of the
 * stay has come.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BulletLine } from '../../../components/layout/BulletLine';
import { goTo } from '../../../navigation/goTo';
import { HOME_STACK_NAV } from '../../../navigation/routes';
import { Images } from '../../../theme/images';
import { SHADOWS } from '../../../theme/shadows';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { hotelOfStay } from '../../../utils/trips/hotelNames';
import { toEventItem } from '../../../utils/trips/tripItems';
import type { TripEvent, TripHotel } from '../../../utils/trips/trips';
import type { Trip } from './tripDays';

interface TripRowProps {
  trip: Trip;
  /**
   * Undefined when no filter matches the booking's kind; the edge then keeps its light grey.
   */
  color?: string;
  /** Its day has come; a stay then tells whether the guest has checked in. */
  hasBegun: boolean;
  /**
   * Gets the stay as it came from the store, unlike a ticket, which is converted for its screen.
   */
  onOpenStay: (stay: TripHotel) => void;
}

/**
 * The test of kind narrows the union, so past this line the trip can only be a stay.
 */
export function TripRow({ trip, color, hasBegun, onOpenStay }: TripRowProps) {
  if (trip.kind === 'event') return <EventRow event={trip.event} color={color} />;
  const { stay } = trip;
  return <StayRow {...{ stay, color, hasBegun }} onPress={() => onOpenStay(stay)} />;
}

interface RowProps {
  /** Of the edge that tells the kind of booking. */
  color?: string;
  /** A row without it leads nowhere. */
  onPress?: () => void;
  /**
   * Stacked in the column that takes the width left over by the arrow.
   */
  children: ReactNode;
}

/**
 * The presence of onPress decides three things together: the button role, whether presses are
 * taken, and the arrow. A row that leads nowhere thus doesn't look or sound like a button.
 */
function Row({ color, onPress, children }: RowProps) {
  const styles = useThemeAwareObject(createStyles);
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.row, color !== undefined && { borderLeftColor: color }]}
    >
      <View style={styles.texts}>{children}</View>
      {onPress && <Image source={Images.rightRed} style={styles.arrow} />}
    </TouchableOpacity>
  );
}

/** Tells the tickets of one visit apart: each has a seat, or the number that stands under its code. */
const ticketDetails = ({ ProductType, ShowSeat, TPBarCode }: TripEvent) =>
  [ProductType, ShowSeat?.trim() || TPBarCode?.trim()].filter(Boolean).join(' · ');

function EventRow({ event, color }: { event: TripEvent; color?: string }) {
  const styles = useThemeAwareObject(createStyles);
  // The item is converted on press, not on each render. Under the name stand the type and the
  // seat, or the bar code if the seat is blank: "Adult", "  " and "123" give "Adult · 123".
  return (
    <Row color={color} onPress={() => goTo(HOME_STACK_NAV.myTripsDetailScreen, { data: toEventItem(event) })}>
      <Text style={styles.name}>{event.ProductName}</Text>
      <Text style={styles.detail}>{ticketDetails(event)}</Text>
    </Row>
  );
}

interface StayRowProps {
  stay: TripHotel;
  color?: string;
  /**
   * False for a coming day, which hides the status line but doesn't affect pressing.
   */
  hasBegun: boolean;
  onPress: () => void;
}

function StayRow({ stay, color, hasBegun, onPress }: StayRowProps) {
  const styles = useThemeAwareObject(createStyles);
  // Compared with undefined rather than tested for truth, because a guest who hasn't checked in
  // yet, with false, must still be able to open the stay.
  return (
    <Row color={color} onPress={stay.CheckedIn === undefined ? undefined : onPress}>
      <Text style={styles.name}>{hotelOfStay(stay)}</Text>
      <Text style={styles.detail}>{stay.ProductType}</Text>
      {hasBegun && <CheckInStatus isCheckedIn={stay.CheckedIn} />}
    </Row>
  );
}

/** Undefined while the hotels' own system doesn't know the stay. */
function CheckInStatus({ isCheckedIn }: { isCheckedIn?: boolean }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // Has to come first: undefined is falsy too and would otherwise be shown as an invitation to
  // check in.
  if (isCheckedIn === undefined)
    return <BulletLine style={styles.syncing}>{t('myTrips.data_syncing')}</BulletLine>;
  return isCheckedIn ? (
    <BulletLine style={styles.checkedIn}>{t('myTrips.checked_in')}</BulletLine>
  ) : (
    <BulletLine style={styles.checkInNow}>{t('myTrips.checkin_now')}</BulletLine>
  );
}

/**
 * The grey of the left edge is the fallback; Row puts a given colour after it in the style list,
 * and so over it.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.double,
      minHeight: 64,
      paddingHorizontal: spacing.double,
      paddingVertical: spacing.single,
      borderLeftWidth: 5,
      borderLeftColor: color.lightGrey,
      borderRadius: 8,
      backgroundColor: color.background,
      ...SHADOWS.low,
    },
    texts: { flex: 1, gap: 2 },
    name: fonts.mediumBold,
    detail: fonts.smallRegular,
    arrow: { width: 8, height: 17 },
    checkedIn: { ...fonts.smallBold, color: color.success },
    checkInNow: { ...fonts.smallBold, color: color.primary },
    syncing: { ...fonts.smallRegular, color: color.quietText },
  });
