/*
 * Shows the current month and year between two arrow buttons. One helper makes all three labels by
 * stepping from the month in the props: -1 and 1 for the arrows, 0 for the heading. The component
 * holds no month itself; a press only calls back, and the heading changes when new props arrive.
 */
import { memo } from 'react';
import { Image, Pressable, View } from 'react-native';
import { Images } from '../../theme/images';
import { automationId } from '../../utils/automationId';
import { SpokenText } from '../layout/SpokenText';
import { addMonths, type YearMonth } from './calendarUtils';
import type { CalendarStyles } from './makeStyles';

interface HeaderControlsProps extends YearMonth {
  /**
   * Indexed by a month counted from 0, so it needs twelve names, January first.
   */
  months: string[];
  styles: CalendarStyles;
  onPrevious: () => void;
  onNext: () => void;
}

/** The month shown, between two arrows that are spoken as the months they lead to. */
export const HeaderControls = memo(function HeaderControls(props: HeaderControlsProps) {
  const { months, styles, onPrevious, onNext } = props;
  const labelAfter = (step: number) => {
    // The step may cross a year: from January 2025, -1 gives month 0 - 1, which the Date in
    // addMonths turns into December 2024.
    const { currentMonth, currentYear } = addMonths(props, step);
    return `${months[currentMonth]} ${currentYear}`;
  };

  return (
    <View {...automationId('Calendar.HeaderControls.View01')} style={styles.header}>
      <Pressable role="button" aria-label={labelAfter(-1)} onPress={onPrevious} style={styles.control}>
        <Image source={Images.leftArrowRed} style={styles.arrow} />
      </Pressable>
      <View {...automationId('Calendar.HeaderControls.View02')} style={styles.month}>
        <SpokenText
          {...automationId('Calendar.HeaderControls.Text01')}
          role="heading"
          aria-live="polite"
          maxFontSizeMultiplier={1.2}
          style={styles.monthText}
        >
          {labelAfter(0)}
        </SpokenText>
      </View>
      <Pressable role="button" aria-label={labelAfter(1)} onPress={onNext} style={styles.control}>
        <Image source={Images.rightArrowRed} style={styles.arrow} />
      </Pressable>
    </View>
  );
});
