import type { Dispatch } from '@reduxjs/toolkit';
import { engine } from '../../api/bookingEngine/client';
import type { EngineRecord } from '../../api/bookingEngine/records';
import { StorageKeys } from '../../config/storageKeys';
import { getItem, setItem } from '../../platform/storage/plainStorage';
import { HomeActions, type PreferredCurrency } from '../../store/homeSlice';
import { store } from '../../store/store';
import { type FlatEngineRecord, flattenAll, rowsOf } from '../../utils/engine/engineRows';
import { isTrue } from '../../utils/isTrue';
import { RESORT_CURRENCY } from '../../utils/money/currency';

const CURRENCY_FIELDS = ['a:dcCode', 'a:dclDisplayDesc', 'a:dcMyrExchangeRate', 'a:DPMID', 'a:DCID'] as const;
type CurrencyField = (typeof CURRENCY_FIELDS)[number] | 'a:paymentid';

/** A selectable currency as the booking engine lists it. */
export type CurrencyRecord = EngineRecord<CurrencyField>;

export type Currency = PreferredCurrency & { name: string };

export const DEFAULT_CURRENCY: Currency = {
  name: 'Malaysian Ringgit',
  dccode: RESORT_CURRENCY,
  paymentid: '2',
  exchangerate: '1.0000',
  dpmid: '1',
  dcid: '1',
};

export const GetCurrencyCode = () => engine.sendRequest<CurrencyRecord[]>('GetCurrencyCode');

export const getCachedPreferredCurrency = async () =>
  (await getItem(StorageKeys.preferredCurrency)) || DEFAULT_CURRENCY.dccode;

/** Bookings are priced in it from now on. The member's choice stays what it was. */
export function putCurrencyInForce(dispatch: Dispatch, currency: PreferredCurrency = DEFAULT_CURRENCY) {
  const { dccode, paymentid, exchangerate, dpmid, dcid } = currency;
  dispatch(HomeActions.setCurrencyCode(dccode, paymentid, exchangerate, dpmid, dcid));
}

export async function setPreferredCurrency(
  dispatch: Dispatch,
  currency: PreferredCurrency = DEFAULT_CURRENCY,
) {
  putCurrencyInForce(dispatch, currency);
  await setItem(StorageKeys.preferredCurrency, currency.dccode);
}

const toCurrency = (row: FlatEngineRecord<CurrencyField>): Currency => ({
  name: row['a:dclDisplayDesc'],
  dccode: row['a:dcCode'],
  paymentid: row['a:paymentid'],
  exchangerate: row['a:dcMyrExchangeRate'],
  dpmid: row['a:DPMID'],
  dcid: row['a:DCID'],
});

/** What the booking engine can price in, points included. Fails when it names nothing. */
async function listCurrencies() {
  const answer = await GetCurrencyCode();
  const currencies = flattenAll(rowsOf(answer), CURRENCY_FIELDS, ['a:paymentid']).map(toCurrency);
  if (!isTrue(answer.success) || currencies.length === 0) throw new Error('The engine named no currency.');
  return currencies;
}

/**
 * Puts the currency that the member chose in force, with the engine's present rate, and gives all that can be
 * chosen; nothing when the engine doesn't tell.
 */
export async function applyPreferredCurrency(dispatch: Dispatch, isStillWanted: () => boolean) {
  const currencies = await listCurrencies().catch(() => undefined);
  // Not before: the member may choose another one while the list is on its way.
  const code = await getCachedPreferredCurrency().catch(() => DEFAULT_CURRENCY.dccode);
  // A cart keeps the currency in which it was begun.
  if (!isStillWanted() || store.getState().home.otcid) return currencies;

  const chosen = currencies?.find(({ dccode }) => dccode === code);
  // Without an answer the default serves for now, and the member's choice is kept for later.
  if (chosen || !currencies) putCurrencyInForce(dispatch, chosen);
  else await setPreferredCurrency(dispatch).catch(() => undefined);
  return currencies;
}
