/*
 * Builds the one style sheet that the calendar's components share. Sizes are worked out from the
 * scale and the kind of calendar, then a few base styles (text, circle, band) are made and reused
 * under several names. The caller's looks are mostly spread after the defaults, so they win where
 * both set the same property. Each call returns a new sheet, and memoised cells compare it by
 * identity, so it should be kept between renders.
 */
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colorPalette, commonFontBook, fontBook } from '../../theme/styleTables';

/** What a caller may change about the calendar's looks. */
export interface CalendarLooks {
  selectedDayColor?: string;
  /**
   * Colours the number of a range's end and of the days between. Without it the end is white and
   * the days between are dark grey.
   */
  selectedDayTextColor?: string;
  todayBackgroundColor?: string;
  /**
   * Replaces the pale default as a whole: a style without a backgroundColor leaves the band in the
   * full selectedDayColor.
   */
  selectedRangeStyle?: StyleProp<ViewStyle>;
  selectedRangeStartStyle?: StyleProp<ViewStyle>;
  selectedRangeEndStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to the chosen day in single mode; the ends of a range have their own styles above.
   */
  selectedDayStyle?: StyleProp<ViewStyle>;
  todayTextStyle?: StyleProp<TextStyle>;
  /**
   * The base for day numbers, blocked days and the month's name. The rate line takes only its
   * colour, and blocked days keep their own grey.
   */
  textStyle?: StyleProp<TextStyle>;
  weekdaysTextStyle?: StyleProp<TextStyle>;
  weekdayWrapperStyle?: StyleProp<ViewStyle>;
  headerTextStyle?: StyleProp<TextStyle>;
  controlWrapperStyle?: StyleProp<ViewStyle>;
  controlStyle?: StyleProp<ImageStyle>;
}

/**
 * Derived from the sheet, so the style names that Day looks up are checked against the keys that
 * exist here.
 */
export type CalendarStyles = ReturnType<typeof makeStyles>;

const BLOCKED_DAY = '#BBBBBB';
const STRIKE_LINE = '#000000';
/**
 * Rows count from 0, so the first row of a month takes the first colour.
 */
const STRIPES = [colorPalette.valmoraWhite, colorPalette.qrGrey];

/** The calendar's sheet. Its sizes are those of a screen 375 points wide, times `scale`; font sizes stay. */
export function makeStyles(scale: number, isRateCalendar: boolean, looks: CalendarLooks) {
  // Rounds up to whole points: at a scale of 1.25, a base of 30 gives 37.5 and so 38.
  const size = (base: number) => Math.ceil(base * scale);
  // Also the height of the day line and thus of the band, and the base for centring the strike
  // line: with 30, its top is 14.5 and its 1 point of height straddles the middle.
  const circle = size(30);
  // At a scale of 1 a rate calendar may be 7 * 55 = 385 points wide, more than a 375 point screen,
  // so there the full width of the row sets the limit.
  const cellWidth = size(isRateCalendar ? 55 : 50);
  const {
    selectedDayColor = colorPalette.valmoraRed,
    selectedDayTextColor = colorPalette.valmoraWhite,
    selectedRangeStyle = { backgroundColor: 'rgba(236,27,56,0.4)' },
  } = looks;

  // Flattened first because a style prop may be an array or nested, and spreading an array would
  // copy its indexes instead of its properties.
  const text: TextStyle = {
    ...fontBook.bodyBold,
    fontSize: 15,
    lineHeight: 19,
    color: colorPalette.darkGrey,
    ...StyleSheet.flatten(looks.textStyle),
  };
  const dayCircle: ViewStyle = {
    width: circle,
    height: circle,
    borderRadius: circle / 2,
    alignItems: 'center',
    justifyContent: 'center',
  };
  // Taken out of the layout so that it does not push the circle aside; Day and EmptyDay render it
  // before the circle, which therefore lies on top. The half bands reuse it and move one edge to
  // the middle.
  const band: ViewStyle = {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    right: 0,
    backgroundColor: selectedDayColor,
    ...StyleSheet.flatten(selectedRangeStyle),
  };
  return StyleSheet.create({
    // A row never outgrows its place: on narrow ones the seven columns share what there is.
    row: { flexDirection: 'row', alignSelf: 'center', width: '100%', maxWidth: 7 * cellWidth },
    cell: { flex: 1, height: size(isRateCalendar ? 68 : 40) },
    cellContent: isRateCalendar ? { flex: 1, paddingTop: 5 } : { flex: 1, justifyContent: 'center' },
    evenRow: { backgroundColor: STRIPES[0] },
    oddRow: { backgroundColor: STRIPES[1] },
    columnLine: { position: 'absolute', top: 0, bottom: 0, right: 0, width: 1 },

    dayLine: { height: circle, alignItems: 'center' },
    band,
    bandToTheRight: { ...band, left: '50%' },
    bandToTheLeft: { ...band, right: '50%' },
    dayCircle,
    today: {
      borderWidth: 1,
      borderColor: colorPalette.lightGrey,
      backgroundColor: looks.todayBackgroundColor ?? 'transparent',
    },
    selectedDay: { backgroundColor: selectedDayColor, ...StyleSheet.flatten(looks.selectedDayStyle) },
    onlyDayOfRange: { backgroundColor: selectedDayColor },
    rangeStart: {
      backgroundColor: selectedDayColor,
      ...StyleSheet.flatten(looks.selectedRangeStartStyle),
    },
    rangeEnd: { backgroundColor: selectedDayColor, ...StyleSheet.flatten(looks.selectedRangeEndStyle) },

    number: text,
    todayNumber: { ...StyleSheet.flatten(looks.todayTextStyle) },
    // The band between the ends is too pale for white.
    numberBetween: { color: looks.selectedDayTextColor ?? colorPalette.darkGrey },
    endNumber: { color: selectedDayTextColor },
    startNumber: { color: colorPalette.valmoraWhite },
    blockedNumber: { ...text, color: BLOCKED_DAY },
    strikeLine: {
      position: 'absolute',
      top: circle / 2 - 0.5,
      width: 20,
      height: 1,
      backgroundColor: STRIKE_LINE,
    },
    rate: {
      ...commonFontBook.lightFont,
      fontSize: 15,
      color: text.color,
      textAlign: 'center',
      marginTop: 5,
    },
    strongRate: { ...commonFontBook.boldFont, fontWeight: 'normal', color: colorPalette.valmoraRed },

    weekdays: {
      paddingTop: 8,
      flexDirection: 'row',
      alignSelf: 'center',
      width: '100%',
      maxWidth: 7 * cellWidth,
      ...StyleSheet.flatten(looks.weekdayWrapperStyle),
    },
    weekday: {
      ...commonFontBook.lightFont,
      flex: 1,
      fontSize: 14,
      lineHeight: 21.5,
      color: colorPalette.calendarWeekdayGrey,
      textAlign: 'center',
      ...StyleSheet.flatten(looks.weekdaysTextStyle),
    },

    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginHorizontal: 26,
      paddingTop: 20,
      ...StyleSheet.flatten(looks.controlWrapperStyle),
    },
    month: { width: size(180) },
    monthText: { ...text, textAlign: 'center', ...StyleSheet.flatten(looks.headerTextStyle) },
    // The targets reach up into the space above the row; the days below it are targets themselves.
    control: {
      minWidth: 44,
      minHeight: 44,
      marginTop: -16,
      paddingBottom: 3,
      alignItems: 'center',
      justifyContent: 'flex-end',
    },
    arrow: { width: 22, height: 22, resizeMode: 'contain', ...StyleSheet.flatten(looks.controlStyle) },
  });
}
