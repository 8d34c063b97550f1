/*
 * Draws a counter for each rate and a button that takes the chosen tickets on. The rows are parsed
 * into rates, and useTicketCounts keeps counts and times by a rate's position, which the counters
 * and CombinedTimes use to read and change them. A press joins the chosen tickets with order for
 * addTickets, or hands the first chosen kind to onBook if the caller gave one.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BookingPage } from '../../../booking/BookingPage';
import { GuestCounter } from '../../../components/forms/GuestCounter';
import { BottomBookingButton } from '../../../components/frames/BottomBookingButton';
import { EmptyNotice } from '../../../components/layout/EmptyNotice';
import { Marked } from '../../../components/layout/Marked';
import { useAppSelector } from '../../../store/hooks';
import { useThemeAwareObject } from '../../../theme/ThemeProvider';
import type { Theme } from '../../../theme/theme';
import type { ChosenTickets, TicketOrder } from '../addTickets';
import type { TicketFlow } from '../flows';
import { readTicketRates } from '../ticketRates';
import { useAddTickets } from '../useAddTickets';
import { CombinedTimes } from './CombinedTimes';
import { useTicketCounts } from './useTicketCounts';

interface TicketCountPageProps {
  flow: TicketFlow;
  /** The rates of the chosen day and time, as the engine sent them. */
  rateRows: readonly object[];
  /**
   * The tickets are left out because the page fills them in from the counts at the press.
   */
  order: Omit<TicketOrder, 'tickets'>;
  /** Takes the tickets on, in place of adding them to the cart. They are then all of one kind. */
  onBook?: (tickets: ChosenTickets) => void;
  /** What the tickets are for. */
  children: ReactNode;
}

/** The last page of every ticket: how many of each kind, and the way into the cart. */
export function TicketCountPage({ flow, rateRows, order, onBook, children }: TicketCountPageProps) {
  const { t } = useTranslation();
  const styles = useThemeAwareObject(createStyles);
  const exchangerate = useAppSelector(({ home }) => home.exchangerate);
  // The initialiser runs on the first render alone, so later changes of rateRows aren't taken up.
  // The positions under which the counts are kept thus stay steady.
  const [rates] = useState(() => readTicketRates(rateRows));
  const counts = useTicketCounts(rates, flow.highestCount);
  const { isAdding, addTickets } = useAddTickets(flow);

  // Names the page and, as a prefix, its booking button. The id in onChoose below is that of a
  // time and hides this one.
  const id = `${flow.id}TicketSelectionView`;
  // A counter's top is the smaller of the flow's highest count and the seats left: 10 and 4 give
  // 4, and an unknown number of seats gives 10. With onBook, a counter is enabled while its own
  // count equals the total: after two of the first kind the total is 2, so the second kind, at 0,
  // is off. This is why chosen[0] can stand for the whole choice.
  return (
    <BookingPage
      id={id}
      title={t(flow.countsTitle).trim()}
      isLoading={isAdding}
      hasBookingBar
      overlay={
        <Marked name={`${id}.BottomBookingButton01`}>
          <BottomBookingButton
            title={t(flow.bookText)}
            disabled={counts.total === 0 || isAdding}
            onPress={() =>
              onBook ? onBook(counts.chosen[0]) : addTickets({ ...order, tickets: counts.chosen })
            }
          />
        </Marked>
      }
    >
      <View style={styles.page}>
        {children}
        {rates.length === 0 && <EmptyNotice />}
        {rates.map((rate, index) => (
          <GuestCounter
            key={index}
            fieldName={String(index)}
            preHeader={rate.label}
            count={counts.countOf(index)}
            maxNo={Math.min(flow.highestCount, rate.seatsLeft ?? flow.highestCount)}
            enabled={!counts.isFull && (!onBook || counts.total === counts.countOf(index))}
            seatbalance={rate.seatsLeft}
            priceInCurrency={rate.price || undefined}
            exchangerate={exchangerate}
            incrementAction={() => counts.raise(index)}
            decrementAction={() => counts.lower(index)}
            addonComponent={
              counts.countOf(index) > 0 ? (
                <CombinedTimes
                  parts={rate.parts}
                  timeIds={counts.timesOf(index)}
                  onChoose={(part, id) => counts.chooseTime(index, part, id)}
                />
              ) : undefined
            }
          />
        ))}
      </View>
    </BookingPage>
  );
}

/**
 * flexGrow lets the content fill the page when there are few rates or none.
 */
const createStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    page: { flexGrow: 1, gap: spacing.double, padding: spacing.wide },
  });
