import { showAmount, toAmountText, toCents } from './amounts';

it('rounds to the cent without losing one', () => {
  expect(['10.29', 0.005, 4.35].map(toCents)).toEqual([1029, 1, 435]);
  expect(toAmountText('1250.5')).toBe('1250.50');
});

it('shows thousands and two decimals', () => {
  expect(['1234.5', 0.5, 1250, 'none'].map(showAmount)).toEqual(['1,234.50', '0.50', '1,250.00', '0.00']);
});
