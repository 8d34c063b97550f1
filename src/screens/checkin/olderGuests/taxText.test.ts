/*
 * Checks the English sentence for the four combinations of due and zero amounts. Whole amounts
 * lose their `.00`, while `3.50` keeps its decimals; the points equal the money throughout.
 */
import i18n from '../../../i18n/i18n';
import { taxText } from './taxText';

const tax = (TotalAmount: string) => ({
  RequestCode: '',
  NoOfNights: '2',
  UnitPrice: '',
  TotalAmount,
  TotalVpAmount: TotalAmount,
});

it.each([
  ['20.00', '3.50', 'You are required to pay RM20/20VP Tourism Tax and RM3.50/3.50VP Sustainability Fee'],
  ['20.00', '0.00', 'You are required to pay RM20/20VP Tourism Tax'],
  ['0.00', '6.00', 'You are required to pay RM6/6VP Sustainability Fee'],
  ['0.00', '0.00', ''],
])('tells of a tax of %s and a fee of %s', (tourismTax, fee, text) =>
  expect(taxText(i18n.t, tax(tourismTax), tax(fee))).toBe(text),
);
