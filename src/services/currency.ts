/*
 * Carries the preferred currency between the device's storage, the booking engine's list and the
 * store. Only the code is read from storage; applyPreferredCurrency finds the engine's row for it,
 * which supplies the rate and the ids, and hands the result to setPreferredCurrency.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { engine } from '../api/bookingEngine/client';
import type { EngineRecord } from '../api/bookingEngine/records';
import { StorageKeys } from '../config/storageKeys';
import { getItem, setItem } from '../platform/storage';
import { HomeActions, type PreferredCurrency } from '../store/homeSlice';
import { type FlatEngineRecord, flattenAll, rowsOf } from '../utils/engineRows';

/**
 * These names both pick the fields out of the engine's rows and, through `as const`, type the keys
 * of a row.
 */
const CURRENCY_FIELDS = ['a:dcCode', 'a:paymentid', 'a:dcMyrExchangeRate', 'a:DPMID', 'a:DCID'] as const;
type CurrencyField = (typeof CURRENCY_FIELDS)[number];

/** A selectable currency as the booking engine lists it. */
export type CurrencyRecord = EngineRecord<CurrencyField>;

const DEFAULT_CURRENCY: PreferredCurrency = {
  dccode: 'MYR',
  paymentid: '2',
  exchangerate: '1.0000',
  dpmid: '1',
  dcid: '1',
};

export const GetCurrencyCode = () => engine.sendRequest<CurrencyRecord[]>('GetCurrencyCode');

/**
 * With `||` an empty stored text leads to the default code as well, not only a missing one.
 */
export const getCachedPreferredCurrency = async () =>
  (await getItem(StorageKeys.preferredCurrency)) || DEFAULT_CURRENCY.dccode;

/**
 * An undefined `currency` selects the default. The store changes first, so it doesn't wait for the
 * storage write.
 */
export async function setPreferredCurrency(
  dispatch: Dispatch,
  currency: PreferredCurrency = DEFAULT_CURRENCY,
) {
  const { dccode, paymentid, exchangerate, dpmid, dcid } = currency;
  dispatch(HomeActions.setCurrencyCode(dccode, paymentid, exchangerate, dpmid, dcid));
  await setItem(StorageKeys.preferredCurrency, dccode);
}

const toPreferredCurrency = (row: FlatEngineRecord<CurrencyField>): PreferredCurrency => ({
  dccode: row['a:dcCode'],
  paymentid: row['a:paymentid'],
  exchangerate: row['a:dcMyrExchangeRate'],
  dpmid: row['a:DPMID'],
  dcid: row['a:DCID'],
});

/** Puts the currency that the member chose into the store, with the engine's present rate. */
export async function applyPreferredCurrency(dispatch: Dispatch, isStillWanted: () => boolean) {
  // Stays undefined when either request fails or no row has the stored code; setPreferredCurrency
  // then takes its default.
  let chosen: PreferredCurrency | undefined;
  try {
    const [code, answer] = await Promise.all([getCachedPreferredCurrency(), GetCurrencyCode()]);
    const rows = flattenAll(rowsOf(answer), CURRENCY_FIELDS);
    const row = rows.find((candidate) => candidate['a:dcCode'] === code);
    chosen = row && toPreferredCurrency(row);
  } catch {
    // Without a list the default currency serves.
  }
  // Asked after the wait, since the caller's situation may have changed meanwhile; a no leaves
  // both store and storage as they are.
  if (isStillWanted()) await setPreferredCurrency(dispatch, chosen);
}
