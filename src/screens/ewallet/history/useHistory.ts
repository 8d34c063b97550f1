import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFailureAlert } from '../../../components/dialogs/useFailureAlert';
import { AppConfig } from '../../../config/appConfig';
import { systemAlert } from '../../../platform/systemAlert';
import {
  type EwalletTransaction,
  ewalletErrorText,
  isDelivered,
  type PurseId,
} from '../../../services/wallet/client';
import { GetWalletHistory } from '../../../services/wallet/history';
import { useLatestOnly } from '../../../utils/waiting/useLatestOnly';
import { periodBounds } from './periods';
import { addPage } from './transactionRows';

/** A purse by any of its names; "" and "Display All" are all purses. */
const toPurseId = (filter: string) =>
  (filter === 'Display All' ? '' : (AppConfig.ewalletId[filter as 'ZC'] ?? filter)) as PurseId | '';

/** "emptied" while the member chooses something else. */
type Status = 'emptied' | 'loading' | 'loadingMore' | 'failed' | 'ready';

/** The member's transactions of one period and purse, page by page. */
export function useHistory() {
  const { t } = useTranslation();
  const showFailure = useFailureAlert();
  const begin = useLatestOnly();
  const [rows, setRows] = useState<EwalletTransaction[]>([]);
  const [status, setStatus] = useState<Status>('loading');
  const choice = useRef<{ period: number; purse: PurseId | '' }>({ period: 0, purse: '' });
  const cursor = useRef('');

  async function loadPage() {
    // An answer for an earlier choice must not mix its rows into the new list.
    const isCurrent = begin();
    const { period, purse } = choice.current;
    setStatus(cursor.current ? 'loadingMore' : 'loading');
    try {
      const answer = await GetWalletHistory(...periodBounds(period), purse, cursor.current);
      if (!isCurrent()) return;
      if (!answer.error && isDelivered(answer)) {
        cursor.current = answer.cursor ?? '';
        setRows((kept) => addPage(kept, answer.items));
        return setStatus('ready');
      }
      if (answer.error) systemAlert('', ewalletErrorText(answer.error));
      else showFailure(answer, { header: t('auth.oops_text') });
    } catch (error) {
      if (!isCurrent()) return;
      showFailure(error, { header: t('auth.oops_text') });
    }
    setStatus('failed');
  }

  function clear() {
    begin();
    cursor.current = '';
    setRows([]);
    setStatus('emptied');
  }

  function updateStateFromSort(period: number, filter: string) {
    clear();
    choice.current = { period, purse: toPurseId(filter) };
    void loadPage();
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => updateStateFromSort(0, 'Display All'), []);

  return {
    rows,
    status,
    clear,
    updateStateFromSort,
    /** The page that is missing, or the first one of the present choice. */
    reload: () => void loadPage(),
    loadMore() {
      if (status === 'ready' && cursor.current) void loadPage();
    },
  };
}
