import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { GetPayMode, type PayModeOption } from '../../api/bookingEngine/payment';
import { readText } from '../../api/bookingEngine/records';
import { useAlert } from '../../components/AlertProvider';
import { errorHtmlWithHeader } from '../../utils/errorMessage';
import { useLatestOnly } from '../../utils/latestOnly';
import { POINTS } from './cartTotals';
import type { PayChoice } from './payment';

/** Stands in the list until the ways to pay have arrived. */
const RETRIEVING = 'Retrieving...';

const labelOf = (option: PayModeOption) => readText(option, 'a:pmDisplayDesc');

/** The ways to pay in a currency, and the chosen one. */
export function usePayModes(dccode: string) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const beginLoad = useLatestOnly();
  const [options, setOptions] = useState<PayModeOption[]>([]);
  const [choice, setChoice] = useState<PayChoice>();

  const getPayMode = async () => {
    if (dccode === POINTS) return;
    const isCurrent = beginLoad();
    try {
      const { result } = await GetPayMode(dccode);
      if (!Array.isArray(result)) throw new Error('The engine gave no ways to pay.');
      if (!isCurrent()) return;
      setOptions(result);
      // What was chosen before the list came is no way to pay.
      setChoice((current) => (current?.options.length ? current : undefined));
    } catch {
      if (isCurrent()) showAlert(errorHtmlWithHeader(t('auth.went_wrong'), t('booking_show')));
    }
  };

  const labels = options.length > 0 ? options.map(labelOf) : [RETRIEVING];
  const choosePayMode = (label: string) =>
    setChoice({ label, options: options.filter((option) => labelOf(option) === label) });

  return { labels, choice, choosePayMode, getPayMode, hasPayModes: options.length > 0 };
}
