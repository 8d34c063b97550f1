/*
 * Checks how useNightlyRates merges the prices of a further month into those it already has. The
 * request is replaced by a mock, so each test sets the engine's answer, calls loadMonth and
 * compares the rates before and after.
 */
import { act, renderHook } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { systemAlert } from '../../../platform/systemAlert';
import { getNightlyRates } from './nightlyRates';
import { useNightlyRates } from './useNightlyRates';

jest.mock('./nightlyRates', () => ({ getNightlyRates: jest.fn() }));
jest.mock('../../../platform/systemAlert', () => ({ systemAlert: jest.fn() }));

/**
 * The mocked request ignores the room, so these values only satisfy the type.
 */
const room = { hotelID: '11', ppid: '5', productID: 'HO1', rateCode: 'SUP01' };
/**
 * Builds an answer with one priced night. The years lie far ahead because loadMonth sends no
 * request for a month that has passed.
 */
const answerFor = (day: string) => ({
  isSuccessful: true,
  success: true,
  result: [
    {
      'a:dtStayDate': [`${day}T00:00:00`],
      'a:prhmRate1': ['350.00'],
      'a:PPID': ['5'],
      'a:PPRDID': ['5'],
      'a:ppdProductID': ['HO1'],
    },
  ],
});

it('leaves out placeholders, which stand for days of other months', async () => {
  const { result } = renderHook(() => useNightlyRates(answerFor('2099-02-01'), 'phone'));
  const before = result.current.rates;
  const [placeholder] = answerFor('2099-02-01').result;
  const january = answerFor('2099-01-31');
  // The placeholder has the date of the known night, 1 February, but a price of -1. If it were
  // read, it would replace the 350 in the merge.
  jest.mocked(getNightlyRates).mockResolvedValue({
    ...january,
    result: [{ ...placeholder, 'a:prhmRate1': ['-1'], 'a:IsDummy': ['true'] }, ...january.result],
  });
  await act(async () => result.current.loadMonth(room, dayjs('2099-01-01')));
  expect(result.current.rates).toMatchObject(before);
  // The known 1 February and the loaded 31 January.
  expect(Object.keys(result.current.rates)).toHaveLength(2);
});

it('keeps the known prices when the answer for a month has none', async () => {
  const { result } = renderHook(() => useNightlyRates(answerFor('2099-01-05'), 'phone'));
  const before = result.current.rates;
  expect(Object.keys(before)).toHaveLength(1);
  // The answer reports success but has no result at all, unlike one with an empty list.
  jest.mocked(getNightlyRates).mockResolvedValue({ isSuccessful: true, success: true });
  await act(async () => result.current.loadMonth(room, dayjs('2099-02-01')));
  expect(systemAlert).toHaveBeenCalled();
  expect(result.current.rates).toEqual(before);
  // The flag must fall on this way out too, or the page would stay in its loading state.
  expect(result.current.isLoading).toBe(false);
});
