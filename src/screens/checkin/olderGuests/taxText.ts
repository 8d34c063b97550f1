/*
 * Picks one of three translations for the taxes due and fills in their amounts.
 */
import type { TFunction } from 'i18next';
import type { HotelTaxItem } from '../../../store/checkinRecords';

/**
 * A null item gives NaN, which isn't above 0, so it isn't due.
 */
const isDue = (tax: HotelTaxItem | null): tax is HotelTaxItem => Number(tax?.TotalAmount) > 0;

/**
 * `20.00` becomes `20`, and `3.50` stays.
 */
const short = (amount = '') => amount.replace('.00', '');

/** What has to be paid besides the room; empty when nothing is. */
export function taxText(t: TFunction, tourismTax: HotelTaxItem | null, fee: HotelTaxItem | null) {
  const amounts = {
    tt: short(tourismTax?.TotalAmount),
    ttVp: short(tourismTax?.TotalVpAmount),
    sc: short(fee?.TotalAmount),
    scVp: short(fee?.TotalVpAmount),
  };
  if (isDue(tourismTax)) return t(isDue(fee) ? 'tax_both' : 'tax_tt_only', amounts);
  return isDue(fee) ? t('tax_sc_only', amounts) : '';
}
