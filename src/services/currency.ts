import type { Dispatch } from '@reduxjs/toolkit';
import { engine } from '../api/bookingEngine/client';
import { StorageKeys } from '../config/storageKeys';
import { getItem, setItem } from '../platform/storage';
import { HomeActions, type PreferredCurrency } from '../store/homeSlice';

/** A selectable currency as the booking engine lists it. */
export type CurrencyRecord = Record<
  'a:dcCode' | 'a:paymentid' | 'a:dcMyrExchangeRate' | 'a:DPMID' | 'a:DCID',
  [string]
> &
  Record<string, unknown>;

const DEFAULT_CURRENCY: PreferredCurrency = {
  dccode: 'MYR',
  paymentid: '2',
  exchangerate: '1.0000',
  dpmid: '1',
  dcid: '1',
};

export const GetCurrencyCode = () => engine.sendRequest<CurrencyRecord[]>('GetCurrencyCode');

export const getCachedPreferredCurrency = async () =>
  (await getItem(StorageKeys.preferredCurrency)) || DEFAULT_CURRENCY.dccode;

export async function setPreferredCurrency(
  dispatch: Dispatch,
  currency: PreferredCurrency = DEFAULT_CURRENCY,
) {
  const { dccode, paymentid, exchangerate, dpmid, dcid } = currency;
  dispatch(HomeActions.setCurrencyCode(dccode, paymentid, exchangerate, dpmid, dcid));
  await setItem(StorageKeys.preferredCurrency, dccode);
}

export const toPreferredCurrency = (row: CurrencyRecord): PreferredCurrency => ({
  dccode: row['a:dcCode'][0],
  paymentid: row['a:paymentid'][0],
  exchangerate: row['a:dcMyrExchangeRate'][0],
  dpmid: row['a:DPMID'][0],
  dcid: row['a:DCID'][0],
});

/** Puts the currency that the member chose into the store, with the engine's present rate. */
export async function applyPreferredCurrency(dispatch: Dispatch, isStillWanted: () => boolean) {
  let chosen: PreferredCurrency | undefined;
  try {
    const [code, { result }] = await Promise.all([getCachedPreferredCurrency(), GetCurrencyCode()]);
    const row = result?.find((candidate) => candidate['a:dcCode'][0] === code);
    chosen = row && toPreferredCurrency(row);
  } catch {
    // Without a list the default currency serves.
  }
  if (isStillWanted()) await setPreferredCurrency(dispatch, chosen);
}
