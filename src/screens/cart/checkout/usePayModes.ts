import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { GetPayMode, type PayModeOption } from '../../../api/bookingEngine/payment';
import { readText } from '../../../api/bookingEngine/records';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import type { PayChoice } from './payment';

/** Stands in the list until the ways to pay have arrived. */
const RETRIEVING = 'Retrieving...';

const labelOf = (option: PayModeOption) => readText(option, 'a:pmDisplayDesc');

/**
 * The ways to pay in a currency, and the chosen one. They are asked for once they are needed, and again when the
 * currency changes.
 */
export function usePayModes(currency: string, isNeeded: boolean) {
  const { t } = useTranslation();
  const showFailure = useFailureAlert();
  const beginLoad = useLatestOnly();
  const [loaded, setLoaded] = useState<{ currency: string; options: PayModeOption[] }>();
  const [choice, setChoice] = useState<PayChoice>();
  const [isRetrieving, setIsRetrieving] = useState(false);
  const options = loaded?.currency === currency ? loaded.options : [];

  const getPayMode = async () => {
    const isCurrent = beginLoad();
    setIsRetrieving(true);
    try {
      const { result } = await GetPayMode(currency);
      if (!result) throw new Error('The engine gave no ways to pay.');
      if (!isCurrent()) return;
      setLoaded({ currency, options: result });
    } catch {
      if (isCurrent()) showFailure(undefined, { header: t('booking_show') });
    }
    if (!isCurrent()) return;
    // What was chosen before is no way to pay in this list, or in none.
    setChoice(undefined);
    setIsRetrieving(false);
  };

  const isMissing = isNeeded && options.length === 0;
  const load = useEffectEvent(getPayMode);
  useEffect(() => {
    if (isMissing) void load();
  }, [isMissing]);

  const labels = options.length > 0 ? options.map(labelOf) : [RETRIEVING];
  const choosePayMode = (label: string) => {
    setChoice({ label, options: options.filter((option) => labelOf(option) === label) });
    if (options.length === 0) void getPayMode();
  };

  return { labels, choice, isRetrieving, choosePayMode };
}
