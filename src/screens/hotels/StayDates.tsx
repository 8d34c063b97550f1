/*
 * Shows the first and last day of a stay side by side, each rolling through a list of labels from
 * `getDateRoller`. The arrival rolls from the day shown before to the new one, so that earlier day
 * is kept in state. The departure rolls from the start of the stay to its end and needs no memory.
 * Each day starts its own animation when its labels change.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { type NumberAnimatorHandle, NumberAnimatorV2 } from '../../components/NumberAnimatorV2';
import { useThemeAwareObject } from '../../theme/ThemeProvider';
import type { Theme } from '../../theme/theme';
import { getDateRoller } from '../../utils/bookingDates';
import type { Stay } from './stayDates';

/** The days of arrival and departure, which roll to the days that are chosen next. */
export function StayDates({ start, end }: Stay) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  // At first both ends are the same day. Going from the 5th to the 8th makes it 5 to 8, and
  // choosing the 6th next makes it 8 to 6.
  const [arrival, setArrival] = useState({ from: start, to: start });
  // React lets a component set its own state while rendering and renders it again before its
  // children. The check ends that loop, and as `isSame` compares dates and not objects, an equal
  // date in a new object rolls nothing.
  if (!arrival.to.isSame(start)) setArrival({ from: arrival.to, to: start });

  return (
    <View style={styles.row}>
      <StayDay title={t('room_checkin_text')} labels={getDateRoller(arrival.from, arrival.to)} />
      <StayDay title={t('room_checkout_text')} labels={getDateRoller(start, end)} />
    </View>
  );
}

/**
 * `labels` ends with the day to land on, the only one that is read aloud, so the list needs at
 * least one entry.
 */
function StayDay({ title, labels }: { title: string; labels: string[] }) {
  const styles = useThemeAwareObject(createStyles);
  const roller = useRef<NumberAnimatorHandle>(null);
  // Stands in for the array as the effect's dependency: a new array with the same days would start
  // the roll again.
  const text = labels.join();
  // biome-ignore lint/correctness/useExhaustiveDependencies: it rolls whenever the labels change
  useEffect(() => roller.current?.startAnimation(), [text]);

  return (
    <View role="group" aria-label={`${title} ${labels.at(-1)}`} accessible style={styles.box}>
      <Text aria-hidden style={styles.title}>
        {title}
      </Text>
      {/* The days that roll past are for the eye only. */}
      <View aria-hidden>
        <NumberAnimatorV2
          ref={roller}
          values={labels}
          canPerformInitialAnimation={false}
          textStyle={styles.day}
        />
      </View>
    </View>
  );
}

const createStyles = ({ color, fonts, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: spacing.double },
    box: {
      flex: 1,
      alignItems: 'center',
      gap: spacing.single / 2,
      paddingVertical: spacing.single + 4,
      borderRadius: 12,
      backgroundColor: color.danger,
    },
    title: { ...fonts.smallRegular, color: color.mediumGrey },
    day: fonts.largeBold,
  });
