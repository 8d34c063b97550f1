/*
 * Checks what single actions of the member change, without a form or a store. Whole results are
 * compared, so a field that is changed needlessly fails a case as much as one that is missing.
 */
import { chooseCountry, chooseNationality, type Details, enterIdentityNumber, enterName } from './details';

// The century of a two-digit year depends on today. In 2026, 1926 is 100 years back, so "26"
// becomes 2026; 1927 is 99 years back, so "27" stays 1927.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 25) }));
afterEach(() => jest.useRealTimers());

it.each<[string, Partial<Details>, Partial<Details>]>([
  ['a name', enterName('firstName', 'Mei  Lin 7é'), { firstName: 'Mei Lin ' }],
  ['a Malaysian with a card', chooseNationality('Malaysia', '880417-10-5012'), { nationality: 'Malaysia' }],
  [
    'a Malaysian with a passport',
    chooseNationality('Malaysia', 'P1234567'),
    { nationality: 'Malaysia', nricPassport: '' },
  ],
  ['a foreigner', chooseNationality('Japan', 'P1234567'), { nationality: 'Japan' }],
  ['Malaysia', chooseCountry('Malaysia'), { country: 'Malaysia', state: 'W.PERSEKUTUAN' }],
  ['another country', chooseCountry('Japan'), { country: 'Japan', state: 'OTHERS' }],
])('changes together what belongs together: %s', (_case, changes, expected) => {
  expect(changes).toEqual(expected);
});

// The formatted number needs a hyphen before a date is looked for: thirteen digits and a passport
// get none. Month 13 and 30 February fail later, as dates.
it.each([
  ['900101-14-5566', '900101-14-5566', '19900101'],
  ['260203145566', '260203-14-5566', '20260203'],
  ['270203145566', '270203-14-5566', '19270203'],
  ['901301145566', '901301-14-5566', undefined],
  ['900230145566', '900230-14-5566', undefined],
  ['9001011455667', '9001011455667', undefined],
  ['p 123/45-6', 'p123456', undefined],
])('reads the date of birth in the identity number %s', (text, nricPassport, dob) => {
  expect(enterIdentityNumber(text, true)).toEqual({ nricPassport, ...(dob !== undefined && { dob }) });
  expect(enterIdentityNumber(text, false)).toEqual({ nricPassport });
});
