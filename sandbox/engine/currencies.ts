import type { Params } from '../adapter';
import { engineRow, type Text } from './wire';

export type Currency = { id: string; code: string; name: Text; rate: number; paymentId?: string };

const MYR: Currency = {
  id: '1',
  code: 'MYR',
  name: { en: 'Malaysian Ringgit', zh: '马来西亚令吉' },
  rate: 1,
  paymentId: '2',
};

/** `rate` is the price of one unit in MYR. Foreign currencies have no payment id. */
export const currencies: Currency[] = [
  MYR,
  { id: '2', code: 'SGD', name: { en: 'Singapore Dollar', zh: '新加坡元' }, rate: 3.3 },
  { id: '3', code: 'USD', name: { en: 'US Dollar', zh: '美元' }, rate: 4.2 },
];

export const POINTS = 'VP';

/** How a rate is paid. */
export type PayMode = '1' | '2';
export const CASH: PayMode = '1';
export const IN_POINTS: PayMode = '2';

export const payModeOf = ({ dpmid, dccode }: Params): PayMode =>
  dpmid === IN_POINTS || dccode === POINTS ? IN_POINTS : CASH;

/** The currency that a request asks for, by code or id. Points requests fall back to MYR for cash amounts. */
export const currencyOf = ({ dccode, dcid }: Params): Currency =>
  currencies.find(({ code }) => code === dccode) ?? currencies.find(({ id }) => id === dcid) ?? MYR;

export const toMoney = (myr: number, currency: Currency) => Math.round((myr / currency.rate) * 100) / 100;

/** An amount as rates carry it: cash in the currency, points as they are. */
export const amountText = (amount: number, mode: PayMode, currency: Currency) =>
  mode === IN_POINTS ? String(amount) : toMoney(amount, currency).toFixed(2);

/** Every selectable currency, points included. */
export const currencyRows = () =>
  [
    ...currencies.map((currency) => ({ ...currency, mode: CASH })),
    { id: '6', code: POINTS, name: { en: POINTS, zh: POINTS }, rate: 1, paymentId: '7', mode: IN_POINTS },
  ].map(({ id, code, name, rate, paymentId, mode }) =>
    engineRow({
      DCID: id,
      ErrorCode: 0,
      dcCode: code,
      dcMyrExchangeRate: rate.toFixed(4),
      dcRateQuoteID: 0,
      dclDisplayDesc: name.en,
      paymentid: paymentId,
      DPMID: mode,
    }),
  );
