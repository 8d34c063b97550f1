/*
 * Runs the amount field through focus, typing and blur, then checks the number it holds and the
 * text it shows. Zero, negative and comma-grouped input end as 0.00.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useTransferAmount } from './useTransferAmount';

it.each([
  ['1234.5', 1234.5, '1,234.50'],
  ['10.29', 10.29, '10.29'],
  ['0', 0, '0.00'],
  ['-500', 0, '0.00'],
  ['1,000', 0, '0.00'],
])('takes "%s" as %d and shows %s', (typed, amount, shown) => {
  const { result } = renderHook(useTransferAmount);
  act(() => result.current.focus());
  act(() => result.current.change(typed));
  act(() => result.current.blur());
  expect(result.current).toMatchObject({ amount, text: shown });
});
