import { useState } from 'react';
import type { ChosenTickets } from '../addTickets';
import type { TicketRate } from '../ticketRates';

type Choice = { count: number; timeIds: string[] };

const firstTimes = ({ parts }: TicketRate) => parts.map(({ times }) => times[0]?.id ?? '');
const none: Choice = { count: 0, timeIds: [] };

/** How many tickets of each rate the guest wants, and the times of those that are combined. */
export function useTicketCounts(rates: TicketRate[], highestCount: number) {
  const [choices, setChoices] = useState<Record<number, Choice>>({});
  const choiceOf = (index: number) => choices[index] ?? none;
  const total = Object.values(choices).reduce((sum, { count }) => sum + count, 0);

  const change = (index: number, next: (choice: Choice) => Partial<Choice>) =>
    setChoices((all) => {
      const choice = all[index] ?? none;
      return { ...all, [index]: { ...choice, ...next(choice) } };
    });

  return {
    total,
    isFull: total >= highestCount,
    countOf: (index: number) => choiceOf(index).count,
    /** One time for each part; further tickets of a rate are for the times of the first. */
    timesOf: (index: number) => choiceOf(index).timeIds,
    raise: (index: number) =>
      change(index, ({ count, timeIds }) => ({
        count: count + 1,
        timeIds: count === 0 ? firstTimes(rates[index]) : timeIds,
      })),
    lower: (index: number) => change(index, ({ count }) => ({ count: Math.max(0, count - 1) })),
    chooseTime: (index: number, part: number, id: string) =>
      change(index, ({ timeIds }) => ({ timeIds: timeIds.map((old, at) => (at === part ? id : old)) })),
    /** In the order of the rates, whichever was pressed first. */
    chosen: rates.flatMap((rate, index): ChosenTickets[] => {
      const { count, timeIds } = choiceOf(index);
      return count > 0 ? [{ rate, count, timeIds }] : [];
    }),
  };
}
