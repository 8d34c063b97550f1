import dayjs from 'dayjs';
import i18n from '../../../i18n/i18n';
import { systemAlert } from '../../../platform/systemAlert';
import { earlierText } from '../../../services/settleOnce';
import type { Traces } from '../../../services/traces';
import { type EwalletTransaction, isDelivered, type PurseId } from '../../../services/wallet/client';
import { showAmount } from '../../../utils/money/amounts';
import { GetWalletHistory } from '../api';
import { toWalletTime } from './periods';

/**
 * The newest transactions of a purse since a moment, and of the day before: a phone's clock may be set by hand, hours
 * away from the wallet's. It throws when the history gives no answer.
 */
export async function readHistory(purse: PurseId, start: Date) {
  const bounds = [dayjs(start).subtract(1, 'day'), dayjs().add(1, 'day')];
  const [startAt, endAt] = bounds.map(toWalletTime);
  const answer = await GetWalletHistory(startAt, endAt, purse);
  if (!isDelivered(answer) || answer.error) throw new Error('The history gave no answer');
  return answer.items ?? [];
}

type WalletTraces = Traces<EwalletTransaction, EwalletTransaction>;

type Sought = Pick<WalletTraces, 'recall'> & {
  purse: PurseId;
  rechecks?: number;
  /** Whether kind and sum agree. */
  isAlike: (transaction: EwalletTransaction) => boolean;
  /** Whether what else is known agrees too. */
  isIt?: (transaction: EwalletTransaction) => boolean;
};

/** How a purse's history tells of a transaction whose answer got lost. */
export const walletTraces = ({
  purse,
  recall,
  rechecks = 2,
  isAlike,
  isIt = () => true,
}: Sought): WalletTraces => ({
  list: `history of ${purse}`,
  read: (since) => readHistory(purse, since),
  idOf: ({ id }) => id,
  rechecks,
  recall,
  find(rows) {
    const alike = rows.filter(isAlike);
    const found = alike.find(isIt);
    if (found) return { done: found, rows: [found] };
    return alike.length > 0 ? 'unsure' : undefined;
  },
});

/** Tells that the transaction of an earlier try went through, with the time of its receipt. */
export function tellEarlierTransaction(
  text: 'ewallet.earlier_transfer' | 'ewallet.earlier_topup',
  { total, transactedAt }: EwalletTransaction,
) {
  const moment = dayjs(transactedAt);
  const time = moment.format(moment.isSame(dayjs(), 'day') ? 'h:mm a' : 'DD MMM YYYY, h:mm a');
  systemAlert('', earlierText(i18n.t(text, { amount: `RM ${showAmount(total / 100)}`, time })));
}
