/*
 * Answers the wallet's transaction history, ten rows a page, from the ledger's transactions and a
 * set of invented older ones. The older rows are worked back from the present balances, so that
 * top-up, award and payments add up to what the member held at first. They are built when a
 * member's history is first asked for and then kept, because each draft gets a random id and the
 * paging cursor is such an id.
 */
import type { Adapter } from '../adapter';
import type { Member } from '../members/members';
import { balancesOf, draft, type Movement, transactionsOf, type WalletTransaction } from './ledger';
import { walletError, walletItems } from './replies';
import { forWallet } from './session';

const PAGE = 10;
const DAY = 24 * 3600_000;

/** Shops, what was paid there in minor units, and how many days ago. */
const payments: [string, number, number][] = [
  ['Cloud Nine Café', 1850, 0.02],
  ['Skyhall Arcade', 3000, 1],
  ['Peak Noodle Bar', 2640, 2],
  ['Cable Car Kiosk', 900, 5],
  ['Cloud Nine Café', 1420, 9],
  ['Summit Bakery', 760, 12],
  ['Highland Gifts', 4590, 16],
  ['Peak Noodle Bar', 3180, 21],
  ['Skyhall Arcade', 2000, 27],
  ['Summit Bakery', 1130, 33],
  ['Pine Tea House', 2280, 40],
  ['Highland Gifts', 8900, 52],
  ['Cloud Nine Café', 1640, 61],
  ['Peak Noodle Bar', 2950, 74],
];

/**
 * The draft never goes through `move`, so no balance changes and `pointAfter` stays null.
 */
const past = (movement: Movement, days: number): WalletTransaction => ({
  ...draft(movement),
  status: 'SUCCESS',
  transactedAt: new Date(Date.now() - days * DAY).toISOString(),
});

/** What a wallet held before its first transaction here, told as if it had been earned and spent. */
function earlierOf(member: Member) {
  // Net sum that successful transactions brought into a purse; failed ones carry orders too but
  // moved nothing. With 33750 left after one payment of 1250 it gives -1250, so the purse began
  // with 33750 + 1250 = 35000.
  const movedHere = (purse: Movement['purse']) =>
    transactionsOf(member)
      .filter(({ status }) => status === 'SUCCESS')
      .flatMap(({ orders }) => orders)
      .filter(({ walletType }) => walletType === purse)
      .reduce((sum, { amount, option }) => sum + (option === 'DEBIT' ? amount : -amount), 0);
  const { SLCC, SLRC } = balancesOf(member);
  const cash = SLCC - movedHere('SLCC');
  const treats = SLRC - movedHere('SLRC');
  const spent = payments.reduce((sum, [, amount]) => sum + amount, 0);
  const rows: WalletTransaction[] = [];
  if (treats > 0)
    rows.push(past({ type: 'AWARD', purse: 'SLRC', amount: treats, storeName: 'Welcome treats' }, 35));
  if (cash <= 0) return rows;
  // The payments add up to 37240, so opening cash of 35000 needs a top-up of 72240. It is dated 80
  // days back, before the oldest payment at 74, so the told balance never dips below zero.
  const topUp: Movement = { type: 'INAPP_TOPUP', purse: 'SLCC', amount: cash + spent, storeName: '' };
  return [
    ...rows,
    past({ ...topUp, storeName: 'Online banking' }, 80),
    ...payments.map(([storeName, amount, days]) =>
      past({ type: 'QUICKPAY', purse: 'SLCC', amount: -amount, storeName }, days),
    ),
  ];
}

const earlier = new WeakMap<Member, WalletTransaction[]>();

/** Newest first. */
function historyOf(member: Member) {
  const before = earlier.get(member) ?? earlierOf(member);
  earlier.set(member, before);
  const timeOf = ({ transactedAt }: WalletTransaction) => Date.parse(transactedAt);
  // Sorting is needed even within the ledger: a payment that waited for its PIN keeps the time of
  // its draft but is added only when it settles. The spread makes a new array, so the ledger's own
  // order stays.
  return [...transactionsOf(member), ...before].sort((one, other) => timeOf(other) - timeOf(one));
}

export const walletHistory: Adapter = {
  name: 'eWalletAdapterDEV',
  procedures: {
    /** `parameters` is a query: walletTypes, startAt, endAt, status (several) and cursor. */
    TransactionHistory: forWallet(({ member, params: { parameters = '' } }) => {
      const query = new URLSearchParams(parameters);
      const [start, end] = ['startAt', 'endAt'].map((name) => Date.parse(query.get(name) ?? ''));
      // A missing or unreadable date parses to NaN, and one NaN makes the sum NaN.
      if (Number.isNaN(start + end)) return walletError('The period is not valid.', '时间范围无效。');
      const purse = query.get('walletTypes');
      const statuses = query.getAll('status');
      const rows = historyOf(member).filter(({ transactedAt, status, orders }) => {
        const at = Date.parse(transactedAt);
        const isOfPurse = !purse || orders.some(({ walletType }) => walletType === purse);
        // Both ends of the period count. A query that names no status matches no row, while one
        // without a purse matches every purse.
        return at >= start && at <= end && isOfPurse && statuses.includes(status);
      });
      // The id of the last row that was told: what happens meanwhile moves no page.
      const first = rows.findIndex(({ id }) => id === query.get('cursor')) + 1;
      // Without a known cursor `findIndex` gives -1, so `first` is 0 and the first page is told.
      // Twenty rows make two pages, and the second already ends with a null cursor.
      const items = rows.slice(first, first + PAGE);
      const hasMore = rows.length > first + PAGE;
      return walletItems(items, { cursor: hasMore ? items.at(-1)?.id : null });
    }),
  },
};
