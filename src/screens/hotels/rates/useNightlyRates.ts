import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAnswerInFront } from '../../../booking/useAnswerInFront';
import { type MessageLook, useBookingMessage } from '../../../booking/useBookingMessage';
import { resortToday } from '../../../utils/dates/resortDay';
import { type RateCalendarMap, transformRateCalendarJSONToAppData } from '../../../utils/engine/engineRows';
import { isTrue } from '../../../utils/isTrue';
import { getErrorMessage } from '../../../utils/requests/errorMessage';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { RateCalendarAnswer } from '../params';
import { getNightlyRates, leadNight, type RatedRoom } from './nightlyRates';

/** The engine adds placeholders without a price, some for days of the months before and after. */
const readRates = (answer: RateCalendarAnswer) =>
  transformRateCalendarJSONToAppData({
    ...answer,
    result: answer.result?.filter((night) => !isTrue(night['a:IsDummy'])),
  });

/** The prices by night of the room that a calendar shows, fetched as the guest turns the months. */
export function useNightlyRates(first: RateCalendarAnswer, look: MessageLook) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage(look);
  const beginLoad = useLatestOnly();
  const answerInFront = useAnswerInFront();
  const [rates, setRates] = useState<RateCalendarMap>(() => readRates(first));
  const [isLoading, setIsLoading] = useState(false);

  const load = async (room: RatedRoom, from: Dayjs, to: Dayjs) => {
    const isWanted = beginLoad();
    setIsLoading(true);
    try {
      const answer = await answerInFront(() => getNightlyRates(room, from, to));
      if (!isWanted()) return;
      if (!isTrue(answer.success)) return void showMessage({ text: getErrorMessage(answer) });
      // Read before the state changes: rows that can't be read fail here, not in the drawing of the page.
      const loaded = readRates(answer);
      setRates((known) => ({ ...known, ...loaded }));
      return leadNight(answer.result);
    } catch {
      if (isWanted()) showMessage({ text: t('auth.please_try_again') });
    } finally {
      if (isWanted()) setIsLoading(false);
    }
  };

  /** Months that have passed have no prices. */
  const loadMonth = async (room: RatedRoom, month: Dayjs) =>
    month.isBefore(resortToday(), 'month') ? undefined : load(room, month, month);

  return { rates, isLoading, load, loadMonth, forget: () => setRates({}) };
}
