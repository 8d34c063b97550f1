/*
 * Draws one day of the month grid: a numbered circle inside a Cell, with a rate line below it when
 * a rate is given. A blocked day returns early as a disabled view with no press handler. For any
 * other day, chosenAs is looked up in three tables that give the style names of its circle, number
 * and band, and a press hands the day number to onPress.
 */
import { memo } from 'react';
import { Pressable, type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { spokenChoice } from '../buttons/spokenChoice';
import { Cell, type CellPlace } from './Cell';
import type { DayRole } from './dayLook';

/** Further styles for a single day: its cell, its circle and its number. */
export interface CustomDayStyle {
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface DayProps extends CellPlace {
  day: number;
  /** The whole date, to be spoken. */
  label: string;
  chosenAs: DayRole;
  isToday: boolean;
  isBlocked: boolean;
  isStruckOut: boolean;
  /** The rate line of a rate calendar. */
  rate?: string;
  isRateStrong: boolean;
  custom?: CustomDayStyle;
  /**
   * Compared by identity, like styles and custom: a new function on each render would make memo
   * redraw every day.
   */
  onPress: (day: number) => void;
}

/**
 * The values are keys of the calendar's style sheet. A day between the ends has no circle, since
 * the band alone marks it.
 */
const CIRCLES = {
  none: null,
  between: null,
  single: 'selectedDay',
  openStart: 'rangeStart',
  start: 'rangeStart',
  end: 'rangeEnd',
  onlyDay: 'onlyDayOfRange',
} as const;

const NUMBERS = {
  none: null,
  between: 'numberBetween',
  single: 'startNumber',
  openStart: 'startNumber',
  start: 'startNumber',
  end: 'endNumber',
  onlyDay: 'startNumber',
} as const;

/**
 * The half bands meet the full ones at the cell edges. For a range from 10 to 13, day 10 fills its
 * right half, 11 and 12 their whole width, and 13 its left half.
 */
const BANDS = {
  none: null,
  between: 'band',
  single: null,
  openStart: null,
  start: 'bandToTheRight',
  end: 'bandToTheLeft',
  onlyDay: null,
} as const;

/** One day. It takes plain values only, so that a press or a new rate redraws just the cells that change. */
export const Day = memo(function Day(props: DayProps) {
  const {
    day,
    label,
    chosenAs,
    isToday,
    isBlocked,
    isStruckOut,
    rate,
    isRateStrong,
    custom,
    onPress,
    ...place
  } = props;
  const { styles } = place;

  // This comes before the look of the selection, so a blocked day shows no rate, no today ring and
  // no custom style.
  if (isBlocked) {
    return (
      <Cell {...place}>
        <View role="button" aria-disabled aria-label={label} style={styles.cellContent}>
          <View style={styles.dayLine}>
            <View style={styles.dayCircle}>
              <Text maxFontSizeMultiplier={1.2} style={styles.blockedNumber}>
                {day}
              </Text>
              {isStruckOut && <View style={styles.strikeLine} />}
            </View>
          </View>
        </View>
      </Cell>
    );
  }

  const circle = CIRCLES[chosenAs];
  const band = BANDS[chosenAs];
  const number = NUMBERS[chosenAs];
  // Later entries win in the style arrays below: custom styles override those of today, and the
  // styles of the role override both.
  return (
    <Cell {...place} style={custom?.containerStyle}>
      <Pressable
        role="button"
        aria-label={rate === undefined ? label : `${label}, ${rate}`}
        {...spokenChoice(chosenAs !== 'none')}
        // Not disabled: the day that has just been chosen would lose the focus, and say nothing of it.
        onPress={() => chosenAs !== 'end' && onPress(day)}
        style={styles.cellContent}
      >
        <View style={styles.dayLine}>
          {band && <View style={styles[band]} />}
          <View style={[styles.dayCircle, isToday && styles.today, custom?.style, circle && styles[circle]]}>
            <Text
              maxFontSizeMultiplier={1.2}
              style={[
                styles.number,
                isToday && styles.todayNumber,
                custom?.textStyle,
                number && styles[number],
              ]}
            >
              {day}
            </Text>
          </View>
        </View>
        {rate !== undefined && (
          <Text
            numberOfLines={1}
            adjustsFontSizeToFit
            maxFontSizeMultiplier={1.2}
            style={[styles.rate, isRateStrong && styles.strongRate]}
          >
            {rate}
          </Text>
        )}
      </Pressable>
    </Cell>
  );
});
