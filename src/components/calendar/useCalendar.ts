/*
 * Keeps a calendar's month, chosen days and nightly rates, and reports to the caller when a day is
 * pressed or the month is turned. Props seed the state once and later replace parts of it when the
 * days they name change. Each render refills the shown month in a shared map of rates, from which
 * a press reads its rate and a report reads the whole stay. The callbacks keep their identity and
 * take props, state and styles from one ref, which has to be current before they read it.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { useCallback, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import type { CalendarProps, CalendarSelection } from './calendarProps';
import { addMonths, dayStart, getDaysInMonth, type YearMonth } from './calendarUtils';
import type { ChosenDays } from './dayLook';
import type { CalendarStyles } from './makeStyles';
import { type NightlyRate, ratesOfStay } from './nightlyRates';
import { pressDay } from './selection';

interface CalendarState {
  month: YearMonth;
  chosen: ChosenDays;
}

export const startOfDay = (date: Dayjs) => date.startOf('day').valueOf();

/**
 * A missing date and null both become null here, so a caller that must tell them apart has to test
 * the prop itself.
 */
const toDay = (date: Dayjs | null | undefined) => (date ? startOfDay(date) : null);

const monthOf = (date: Dayjs): YearMonth => ({ currentMonth: date.month(), currentYear: date.year() });

/**
 * An omitted end date counts as today, while an explicit null leaves the range open. With a start
 * on the 10th and today the 12th, the range is 10 to 12; with a start on the 15th the end is
 * dropped, as it is when ranges are not allowed.
 */
function firstState(props: CalendarProps): CalendarState {
  const start = toDay(props.selectedStartDate);
  const end = toDay(props.selectedEndDate === undefined ? dayjs() : props.selectedEndDate);
  const isRange = props.allowRangeSelection && start !== null && end !== null && end >= start;
  return { month: monthOf(props.initialDate ?? dayjs()), chosen: { start, end: isRange ? end : null } };
}

/** The month shown, the days chosen and the rates drawn so far, with what changes them. */
export function useCalendar(props: CalendarProps, styles: CalendarStyles) {
  const [state, setState] = useState(() => firstState(props));
  const recorded = useRef(new Map<number, NightlyRate>()).current;

  // The caller's dates count when they change; until then the guest's own choice stands.
  const passed = {
    initial: toDay(props.initialDate),
    start: toDay(props.selectedStartDate),
    end: toDay(props.selectedEndDate),
  };
  const [lastPassed, setLastPassed] = useState(passed);
  const isOther = (name: keyof typeof passed) => passed[name] !== lastPassed[name];
  // Compares day starts, so a new date object for the same day changes nothing. Setting state
  // during render makes React render again at once; without storing the passed days first, the
  // difference would persist and the renders would never stop.
  if (isOther('initial') || isOther('start') || isOther('end')) {
    setLastPassed(passed);
    const isMoved = isOther('initial') && props.initialDate;
    // A date that changes to null does not clear the guest's choice. Once either date changes to a
    // real day, both ends are taken from the props.
    const isRechosen = (isOther('start') && passed.start !== null) || (isOther('end') && passed.end !== null);
    setState({
      month: isMoved ? monthOf(isMoved) : state.month,
      chosen: isRechosen ? { start: passed.start, end: passed.end } : state.chosen,
    });
  }

  // Every drawing asks the caller again: its rates arrive month by month, and it keeps only the last month's.
  const { currentMonth, currentYear } = state.month;
  // Earlier months stay in the map, so a stay from 30 January to 2 February still finds its
  // January nights after the month is turned. Without a rate callback each day gets 0, which
  // counts as a rate and not as missing.
  for (let day = 1; day <= getDaysInMonth(currentMonth, currentYear); day++) {
    const date = dayStart(currentYear, currentMonth, day);
    recorded.set(date, props.getRateForDate ? props.getRateForDate(dayjs(date)) : 0);
  }

  // The cells get handlers that never change, which read what is current when they are called.
  const latest = useRef({ props, state, styles });
  latest.current = { props, state, styles };

  // Updates the ref before React renders, so a report or a second turn in the same event already
  // builds on the new state.
  const change = useCallback((next: Partial<CalendarState>) => {
    latest.current.state = { ...latest.current.state, ...next };
    setState(latest.current.state);
  }, []);

  const reportDates = useCallback(() => {
    const { props, state, styles } = latest.current;
    const { start, end } = state.chosen;
    const selection: CalendarSelection = {
      selectedStartDate: start === null ? null : dayjs(start),
      selectedEndDate: end === null ? null : dayjs(end),
      ...state.month,
      styles,
    };
    if (props.onDateChange) props.onDateChange(selection, ratesOfStay(recorded, start, end));
    else console.debug('onDateChange() not provided');
  }, [recorded]);

  // Lets the mount effect report the first choice without listing the callback as a dependency.
  const reportFirstDates = useEffectEvent(reportDates);
  useEffect(() => reportFirstDates(), []);

  const handleOnPressDay = useCallback(
    (day: number) => {
      const { props, state } = latest.current;
      const { allowRangeSelection = false, isRateCalendar = false } = props;
      const date = dayStart(state.month.currentYear, state.month.currentMonth, day);
      const chosen = pressDay(state.chosen, date, recorded.get(date), {
        allowRangeSelection,
        isRateCalendar,
      });
      if (!chosen) return;
      // The order matters: the report reads the ref that this call has just updated.
      change({ chosen });
      reportDates();
    },
    [change, recorded, reportDates],
  );

  const turnMonth = useCallback(
    (step: 1 | -1) => {
      // Starts from the ref rather than the rendered month, so two quick turns move two months.
      const month = addMonths(latest.current.state.month, step);
      change({ month });
      const { props } = latest.current;
      props.onMonthChange?.(dayjs(dayStart(month.currentYear, month.currentMonth, 1)));
      if (props.isRateCalendar) (step === 1 ? props.onNextPress : props.onPreviousPress)?.();
    },
    [change],
  );
  const handleOnPressPrevious = useCallback(() => turnMonth(-1), [turnMonth]);
  const handleOnPressNext = useCallback(() => turnMonth(1), [turnMonth]);

  // Clears both days but keeps the month, and does not call onDateChange.
  useImperativeHandle(
    props.ref,
    () => ({ resetSelections: () => change({ chosen: { start: null, end: null } }) }),
    [change],
  );

  return { ...state, recorded, turnMonth, handleOnPressDay, handleOnPressPrevious, handleOnPressNext };
}
