import i18n from '../../i18n/i18n';
import { getRoomImageUrl } from '../engine/engineImage';
import { getMaskedEmail, getMaskedNRIC, getMaskedPhone, performTextMasking } from '../member/masking';
import { getFilteredName, getUserFirstName, getUserLastName } from '../member/memberNames';
import { errorHtmlWithHeader, getErrorMessage, isNetworkError } from '../requests/errorMessage';
import { stringifyObjectVal } from '../requests/requestValues';
import { filterCharacters } from './htmlCharacters';
import { addZeroToFront, commaFunction, parseFloatString, splitToSmallNumbers } from './numbers';

it.each([
  [getMaskedEmail('anna@example.com'), 'a****a@example.com'],
  [getMaskedPhone('+60123456789'), '+60****6789'],
  [getMaskedPhone('123456789'), '****6789'],
  [getMaskedNRIC('900101145566'), '9****6'],
  [performTextMasking('A'), 'A'],
  [getFilteredName('Tan   Mei-Ling é 2'), 'Tan Mei-Ling  '],
  [getFilteredName('Seán “Jack” O’Brien'), 'Sen "Jack" O\'Brien'],
  [getUserFirstName('Mei Ling [Tan]'), 'Mei Ling'],
  [getUserLastName('Mei Ling [Tan]'), 'Tan'],
  [getUserLastName('Mei Ling'), ''],
  [filterCharacters('Tom &amp;amp; Jerry &lt;3 &amp; &quot;co&quot;'), 'Tom &amp; Jerry <3 & "co"'],
  [filterCharacters(['it&apos;s', 'x']), "it's"],
  [addZeroToFront(42), '0000000042'],
  [addZeroToFront('123456789012'), '123456789012'],
  [commaFunction('1234567.50'), '1,234,567.50'],
  [commaFunction(999), '999'],
  [commaFunction(-1000), '-1,000'],
  [parseFloatString('12.5 MYR'), '12.50'],
  [parseFloatString('abc'), 'NaN'],
  [errorHtmlWithHeader('text'), 'text'],
  [errorHtmlWithHeader('text', 'Hotels'), '<b>Hotels</b><br><br>text'],
  [getRoomImageUrl({ 'a:RoomImage': ['https://example.com/a.jpg'] }), 'https://example.com/a.jpg'],
  [getRoomImageUrl({ 'a:RoomImage': '', 'b:RoomImage': 'b.jpg' }), '/NuvariGale_OutdoorTP_WR/b.jpg'],
  [getRoomImageUrl({}), ''],
])('gives %p', (actual, expected) => {
  expect(actual).toBe(expected);
});

it('halves an amount step by step', () => {
  expect(splitToSmallNumbers('100')).toEqual(['12.50', '0.00', '25.00', '50.00', '100.00']);
  expect(splitToSmallNumbers('0.00')).toEqual(['0.00']);
});

it('sends every value as text', () => {
  const record = { none: undefined, nil: null, empty: '', zero: 0, off: false, list: [1, null, 'b'] };
  expect(stringifyObjectVal(record)).toEqual({
    none: 'undefined',
    nil: 'null',
    empty: '',
    zero: '0',
    off: 'false',
    list: '1,,b',
  });
});

it("picks the server's message in the shown language", async () => {
  const answer = { msg: 'Sold out', msgZH: '售罄' };
  await i18n.changeLanguage('mandarin');
  expect([getErrorMessage(answer), getErrorMessage({ msg: 'Sold out', msgZH: '' })]).toEqual([
    '售罄',
    'Sold out',
  ]);
  await i18n.changeLanguage('en');
  expect([getErrorMessage(answer), getErrorMessage({})]).toEqual(['Sold out', '']);
});

it('tells a lost connection by its words', () => {
  expect(isNetworkError('Unable to resolve HOST')).toBe(true);
  expect(isNetworkError('Internal Server Error')).toBe(false);
});
