import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BookingFailure } from '../../booking/bookingSteps';
import { useAnswerInFront } from '../../booking/useAnswerInFront';
import { useBookingMessage } from '../../booking/useBookingMessage';
import type { TextKey } from '../../i18n/textKeys';
import { useLatestOnly } from '../../utils/waiting/useLatestOnly';

/**
 * Asks the engine for what the next screen shows, then opens it. A failure is told over the present screen, which
 * stays as it is.
 */
export function useTicketStep(title: TextKey) {
  const { t } = useTranslation();
  const showMessage = useBookingMessage('app');
  const beginStep = useLatestOnly();
  const answerInFront = useAnswerInFront();
  const [isPreparing, setIsPreparing] = useState(false);

  /** `prepare` gives the function that opens the next screen. */
  const takeStep = async (prepare: () => Promise<() => void>) => {
    const isWanted = beginStep();
    setIsPreparing(true);
    const showOutcome = await answerInFront(prepare).catch((failure: unknown) => () => {
      const text = failure instanceof BookingFailure ? failure.text : '';
      showMessage({ header: t(title), text });
    });
    if (!isWanted()) return;
    setIsPreparing(false);
    showOutcome();
  };

  return { isPreparing, takeStep };
}
