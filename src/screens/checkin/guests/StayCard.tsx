/*
 * Shows the stay that the caller hands in: logo, reservation number, room type, and the day and
 * time of arrival and departure. It only displays, without any state or store of its own.
 */
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, Text, View } from 'react-native';
import { HOTEL_LOGO_KEYCARD } from '../../../constants/hotelKeyCards';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { formatEngineDay, readEngineDate } from '../../../utils/dates/bookingDates';
import type { CheckInItem } from '../../../utils/trips/tripItems';
import { CheckinCard } from '../CheckinCard';

/** The stay that is being checked in. */
export function StayCard({ stay }: { stay: CheckInItem }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // The header has to equal a listed hotel name exactly. Where none matches, the logo is left out
  // and the rest of the card stays as it is.
  const logo = HOTEL_LOGO_KEYCARD.find(({ hotelName }) => hotelName === stay.header)?.logo;
  // Both days share one layout through these pairs. The label is the React key, so the two
  // translations must differ.
  const days = [
    [t('room_checkin_text'), stay.checkInDate],
    [t('room_checkout_text'), stay.checkOutDate],
  ];
  // The time is written on a 24-hour clock, so 3 pm reads 15:00. A date that can't be read leaves
  // that line blank.
  return (
    <CheckinCard>
      <View style={styles.top}>
        {logo && (
          <Image source={logo} accessibilityLabel={stay.header} resizeMode="contain" style={styles.logo} />
        )}
        <View style={styles.number}>
          <Text style={styles.label}>{t('rsvn_number_text')}</Text>
          <Text style={styles.value}>{stay.FolioID}</Text>
        </View>
      </View>
      <Text style={styles.room}>{stay.roomType}</Text>
      <View style={styles.days}>
        {days.map(([label, date]) => (
          <View key={label} style={styles.day}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.value}>{formatEngineDay(date)}</Text>
            <Text style={styles.label}>{readEngineDate(date)?.format('HH:mm')}</Text>
          </View>
        ))}
      </View>
    </CheckinCard>
  );
}

/**
 * The automatic margin keeps the number at the right even without a logo, where space-between
 * would put a lone item at the left.
 */
const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    top: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.double,
    },
    logo: { width: 140, height: 48 },
    number: { alignItems: 'flex-end', marginLeft: 'auto' },
    room: fonts.largeBold,
    days: { flexDirection: 'row', gap: spacing.double },
    day: { flex: 1, gap: 2 },
    label: { ...fonts.smallRegular, color: color.quietText },
    value: fonts.mediumBold,
  });
