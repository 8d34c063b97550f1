/*
 * Checks the sums and wording of the cart totals on small carts made by hand. A test that needs a
 * cart builds whole lines with line, naming just the fields that matter to it, and wraps them with
 * group where groups are wanted. Nothing is mocked and no state is shared.
 */
import type { CartLine } from '../../utils/engine/cartRows';
import { calculateCartPayableCashAndVP, noticesOf, renderTotalCheckOutPrice, sumOf } from './cartTotals';

const line = (fields: Partial<Record<keyof CartLine, string>>) =>
  ({
    'a:ProductID': 'TP1',
    'a:ProductName': 'Sky Ferry',
    'a:ProductType': 'Adult',
    'a:Rate1': '25',
    'a:ProductQuantity': '2',
    'a:isPackage': 'false',
    'a:dcCode1': 'MYR',
    'a:DPMID1': '1',
    ...fields,
  }) as unknown as CartLine;
const group = (...details: CartLine[]) => ({ 'a:OTCSMID': details[0]['a:ProductID'], details });

it('adds up money and points apart, with a row for each line', () => {
  // The quantity of 2 comes from the defaults, so the points make 120 × 2 = 240 and the money 45.5
  // × 2 = 91. cartTotal adds both to 331, whatever their unit.
  const points = line({ 'a:DPMID1': '2', 'a:Rate1': '120' });
  const cash = line({ 'a:Rate1': '45.5', 'a:ProductType': 'Child' });
  const totals = calculateCartPayableCashAndVP([group(points), group(cash)]);
  expect(totals).toEqual({
    cartTotal: 331,
    vpTotal: 240,
    cashTotal: 91,
    cartSummaryItems: [
      { title: 'Sky Ferry (Adult)', amount: 240, currency: 'VP' },
      { title: 'Sky Ferry (Child)', amount: 91, currency: 'MYR' },
    ],
  });
  expect(renderTotalCheckOutPrice(totals.cashTotal, totals.vpTotal, 'SGD')).toBe('240.00 VP + 91.00 SGD');
});

// 10.006 becomes 1001 cents before it is multiplied, so three cost 30.03 and not 30.02. Summing in
// cents also gives exactly 0.3, where 0.2 + 0.1 in floating point does not.
it.each([
  ['a package counts once', [line({ 'a:isPackage': 'true', 'a:ProductQuantity': '3', 'a:Rate1': '50' })], 50],
  ['each line has its own count', [line({}), line({ 'a:Rate1': '30', 'a:ProductQuantity': '1' })], 80],
  ['a rate is rounded first', [line({ 'a:Rate1': '10.006', 'a:ProductQuantity': '3' })], 30.03],
  ['cents do not drift', [line({ 'a:Rate1': '0.1' }), line({ 'a:Rate1': '0.05' })], 0.3],
  ['no lines', [], 0],
])('%s', (_, lines, sum) => {
  expect(sumOf(lines)).toBe(sum);
});

it.each([
  [0, 0, ''],
  [12.5, 0, '12.50 MYR'],
  [0, 300, '300.00 VP'],
])('writes the grand total of %p and %p as "%s"', (cash, points, text) => {
  expect(renderTotalCheckOutPrice(cash, points, 'MYR')).toBe(text);
});

it('lists the notices of each family once, in the order of the cart', () => {
  const [hotel, show, park] = ['HO1', 'SH1', 'TP1'].map((id) => group(line({ 'a:ProductID': id })));
  expect(noticesOf([show, hotel, show]).map((key) => key.split('.')[1])).toEqual([
    'shows',
    'shows',
    'shows',
    'shows',
    'hotels',
  ]);
  expect(noticesOf([park])).toEqual([]);
});
