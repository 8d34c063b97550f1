/*
 * Shows the page on which a day, and where needed a time, is chosen, and hands the choice on
 * together with its rates. The calendar and the picker report to useTicketDay, which holds the day
 * and time that the page draws. The button becomes active once that choice is complete. Pressing
 * it asks useTicketRates for the rates, and onNext follows only when rows come back; otherwise the
 * guest stays on the page.
 */
import type { Dayjs } from 'dayjs';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { BookingPage } from '../../../booking/BookingPage';
import { PaymentMethodToggle } from '../../../booking/PaymentMethodToggle';
import { RollingDay } from '../../../booking/RollingDay';
import { ActionButton } from '../../../components/buttons/ActionButton';
import { Calendar } from '../../../components/calendar/Calendar';
import { Marked } from '../../../components/layout/Marked';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import { useResortToday } from '../../../utils/dates/resortDay';
import type { TicketFlow } from '../flows';
import type { TicketDay } from '../ticketDays';
import { PerformancePicker, SlotPicker } from './TimePicker';
import { useTicketDay } from './useTicketDay';
import { useTicketRates } from './useTicketRates';

/** The chosen day with the schedule id that books it, and its rates as the engine sent them. */
export type DayWithRates = {
  day: Date;
  scheduleId: string;
  /**
   * Empty when the day has no code.
   */
  scheduleCode: string;
  /** The chosen time in words. */
  time: string;
  /**
   * At least one row: loadRates treats an empty list as a failure and doesn't call back with it.
   */
  rates: object[];
};

interface TicketDatePageProps {
  flow: TicketFlow;
  product: { tpid: string; pid: string };
  days: TicketDay[];
  /** The day to begin with, in place of the first on sale. */
  startDay?: Dayjs;
  onNext: (choice: DayWithRates) => void;
  /** What the tickets are for. */
  children: ReactNode;
}

/** The page of every ticket on which a day is chosen, and a time if it has several. */
export function TicketDatePage({ flow, product, days, startDay, onNext, children }: TicketDatePageProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const today = useResortToday();
  // Kept as state so that the calendar gets the same array of timestamps on every render. Later
  // changes of the days don't reach it.
  const [onSale] = useState(() => days.map(({ day }) => day.valueOf()));
  const choice = useTicketDay(days, flow.firstTime, startDay);
  const { isLoading, loadRates } = useTicketRates(flow);
  const { day, time } = choice;
  const times = day?.times;
  const Picker = flow.isShow ? PerformancePicker : SlotPicker;

  const goOn = () => {
    if (!day) return;
    // Fixed at the press, so that the rates and the choice given to onNext belong together even if
    // another day is picked while they load. The id of a time goes before that of its day: a day
    // with id "A" and a chosen time with id "B" asks for the rates of "B", and without a time it
    // asks for those of "A".
    const chosen = {
      day: day.day.toDate(),
      scheduleId: time?.id ?? day.scheduleId,
      scheduleCode: day.scheduleCode ?? '',
      time: time?.label ?? '',
    };
    loadRates({ ...product, tpdate: chosen.day, sschid: chosen.scheduleId }, (rates) =>
      onNext({ ...chosen, rates }),
    );
  };

  const id = `${flow.id}DateSelectionView`;
  // While no day on sale is chosen, the calendar still opens at startDay. The picker is keyed by
  // the day, so another day mounts a new one and carries over no inner state of the old list.
  return (
    <BookingPage id={id} title={t(flow.datesTitle ?? flow.title)} isLoading={isLoading}>
      <View style={styles.part}>
        {children}
        <Text role="heading" style={styles.title}>
          {t('show_date_select')}
        </Text>
      </View>
      <Marked name={`${id}.Calendar01`}>
        <Calendar
          initialDate={day?.day ?? startDay}
          minDate={today}
          enabledDates={onSale}
          selectedStartDate={day?.day ?? startDay}
          onDateChange={({ selectedStartDate }) => selectedStartDate && choice.chooseDay(selectedStartDate)}
        />
      </Marked>
      <View style={styles.part}>
        <View style={styles.day}>
          <RollingDay title={t('your_selected_date')} labels={choice.labels} />
        </View>
        <PaymentMethodToggle />
        {times && <Picker key={day.day.valueOf()} times={times} chosen={time} onChoose={choice.chooseTime} />}
        <ActionButton
          primary
          large
          buttonText={t(flow.nextText)}
          automationID={flow.nextId}
          disabled={!choice.isComplete || isLoading}
          onPress={goOn}
          buttonStyle={styles.button}
        />
      </View>
    </BookingPage>
  );
}

const createStyles = ({ fonts, spacing }: Theme) =>
  StyleSheet.create({
    part: { gap: spacing.double, paddingHorizontal: spacing.wide, paddingVertical: spacing.double },
    title: fonts.mediumBold,
    day: { flexDirection: 'row' },
    button: { alignSelf: 'center' },
  });
