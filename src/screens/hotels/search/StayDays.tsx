/*
 * Shows the arrival and departure of a stay as two days that roll into place. Arrival needs the
 * day shown before, which is kept in state; departure needs none, as it rolls from the arrival
 * day.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { RollingDay } from '../../../booking/RollingDay';
import type { Stay } from '../../../booking/stay';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { getDateRoller } from '../../../utils/dates/bookingDates';

/** The days of arrival and departure, which roll to the days that are chosen next. `screen` is for automation ids. */
export function StayDays({ start, end, screen }: Stay & { screen: string }) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const [arrival, setArrival] = useState({ from: start, to: start });
  // Setting state while rendering spares a frame with the old day, and the comparison by date
  // stops the repeat. If the start goes from the 3rd to the 5th and then the 8th, the pairs are 3
  // to 5 and 5 to 8.
  if (!arrival.to.isSame(start)) setArrival({ from: arrival.to, to: start });

  return (
    <View style={styles.row}>
      <RollingDay
        title={t('room_checkin_text')}
        labels={getDateRoller(arrival.from, arrival.to)}
        ids={{ title: `${screen}.Text01`, day: `${screen}.NumberAnimator01` }}
      />
      <RollingDay
        title={t('room_checkout_text')}
        labels={getDateRoller(start, end)}
        ids={{ title: `${screen}.Text02`, day: `${screen}.NumberAnimator02` }}
      />
    </View>
  );
}

const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ row: { flexDirection: 'row', gap: spacing.double } });
