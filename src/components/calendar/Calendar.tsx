/*
 * Puts a month calendar together from weekday names, a header and a grid of days. `useCalendar`
 * keeps the shown month and the chosen days and supplies the handlers; `Calendar` passes these to
 * the header, the grid and the swipe hook, and turns its props into the rules the grid goes by.
 * Styles are made first, because `useCalendar` takes them as input.
 */
import { useMemo, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { automationId } from '../../utils/automationId';
import { useFrameWidth } from '../frames/useFrameWidth';
import type { RangeDuration } from './availability';
import type { CalendarProps } from './calendarProps';
import { MONTHS, WEEKDAYS, WEEKDAYS_MON } from './calendarUtils';
import { DaysGridView } from './DaysGridView';
import { HeaderControls } from './HeaderControls';
import { type CalendarLooks, makeStyles } from './makeStyles';
import { startOfDay, useCalendar } from './useCalendar';
import { useMonthSwipe } from './useMonthSwipe';
import { Weekdays } from './Weekdays';

/**
 * A duration is either one number for every start day or a list of entries by start date. A list
 * becomes a map: an entry for 10 January with `minDuration` 3 is stored as 3 under `startOfDay` of
 * that date, and of two entries with the same key the later one stays. A number or `undefined`
 * passes through as it is.
 */
const byStart = <T extends { date: CalendarProps['minDate'] & {} }>(
  durations: number | T[] | undefined,
  daysOf: (entry: T) => number,
): RangeDuration | undefined =>
  typeof durations === 'object'
    ? new Map(durations.map((entry) => [startOfDay(entry.date), daysOf(entry)]))
    : durations;

/** One month to choose a day from, or the first and last day of a stay, with the nights' prices if wanted. */
export function Calendar(props: CalendarProps) {
  // A caller's own `months` is indexed by `currentMonth` below, so it needs the same order as
  // `MONTHS`.
  const { allowRangeSelection = false, isRateCalendar = false, months = MONTHS, minDate, maxDate } = props;

  const styles = useCalendarStyles(props);
  const { month, chosen, recorded, turnMonth, ...handlers } = useCalendar(props, styles);
  // The hook is called even when swiping is off, as hooks must run on every render; the flag goes
  // in as an argument instead.
  const swipeHandlers = useMonthSwipe(props.enableSwipe ?? false, props.swipeConfig, turnMonth);
  // Read on the first render only: a later `disabledDates` isn't looked at while this calendar
  // stays mounted. A missing prop gives an empty set.
  const [disabledDates] = useState(() => new Set(props.disabledDates?.map(startOfDay)));
  // Built again only when the caller passes another array. A missing prop stays `undefined`, which
  // keeps "no list given" apart from an empty list.
  const enabledDates = useMemo(() => props.enabledDates && new Set(props.enabledDates), [props.enabledDates]);

  return (
    <View {...automationId('Calendar.index.Swiper01')} {...swipeHandlers} style={props.style}>
      <View {...automationId('Calendar.index.View01')}>
        <Weekdays
          weekdays={props.weekdays ?? (props.startFromMonday ? WEEKDAYS_MON : WEEKDAYS)}
          styles={styles}
        />
        <HeaderControls
          {...month}
          months={months}
          styles={styles}
          onPrevious={handlers.handleOnPressPrevious}
          onNext={handlers.handleOnPressNext}
        />
        <DaysGridView
          month={month}
          monthName={`${months[month.currentMonth]} ${month.currentYear}`}
          chosen={chosen}
          rules={{
            allowRangeSelection,
            minDate: minDate && startOfDay(minDate),
            maxDate: maxDate && startOfDay(maxDate),
            disabledDates,
            enabledDates,
            minRangeDuration: byStart(props.minRangeDuration, (entry) => entry.minDuration),
            maxRangeDuration: byStart(props.maxRangeDuration, (entry) => entry.maxDuration),
            maxRangeSelectionDays: props.maxRangeSelectionDays ?? 7,
          }}
          recorded={recorded}
          isRateCalendar={isRateCalendar}
          startFromMonday={props.startFromMonday}
          customDatesStyles={props.customDatesStyles}
          styles={styles}
          onPressDay={handlers.handleOnPressDay}
        />
      </View>
    </View>
  );
}

/**
 * Works out the scale and the looks, and keeps the finished styles until one of them or
 * `isRateCalendar` changes.
 */
function useCalendarStyles(props: CalendarProps) {
  const frameWidth = useFrameWidth();
  const { height: windowHeight } = useWindowDimensions();
  const { width = frameWidth, height = windowHeight, scaleFactor = 375, isRateCalendar = false } = props;
  // The shorter side counts, so a low, wide window doesn't blow up the cells. A frame 390 wide in
  // a window 844 high gives 390 / 375 = 1.04, and a larger `scaleFactor` makes everything smaller.
  const scale = Math.min(width, height) / scaleFactor;

  // Compared by content, since a caller that writes its styles inline would otherwise redraw every cell.
  const looks = JSON.stringify({
    selectedDayColor: props.selectedDayColor,
    selectedDayTextColor: props.selectedDayTextColor,
    todayBackgroundColor: props.todayBackgroundColor,
    selectedRangeStyle: props.selectedRangeStyle,
    selectedRangeStartStyle: props.selectedRangeStartStyle,
    selectedRangeEndStyle: props.selectedRangeEndStyle,
    selectedDayStyle: props.selectedDayStyle,
    todayTextStyle: props.todayTextStyle,
    textStyle: props.textStyle,
    weekdaysTextStyle: props.weekdaysTextStyle,
    weekdayWrapperStyle: props.weekdayWrapperStyle,
    headerTextStyle: props.headerTextStyle,
    controlWrapperStyle: props.controlWrapperStyle,
    controlStyle: props.controlStyle,
  } satisfies CalendarLooks);
  // The string serves as the memo key: equal looks give an equal string and thus the same styles
  // object. The looks are read back from it rather than from `props`, so the result depends on
  // nothing outside the list below. Only values that survive JSON get through, and looks left
  // `undefined` drop out. A new look has to be added to the object above, or it would never reach
  // `makeStyles`.
  return useMemo(
    () => makeStyles(scale, isRateCalendar, JSON.parse(looks) as CalendarLooks),
    [scale, isRateCalendar, looks],
  );
}
