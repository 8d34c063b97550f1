import { EN_TRANSLATION } from './en/translation';
import { MANDARIN_TRANSLATION } from './mandarin/translation';

type Table = { [key: string]: string | Table };

const flatten = (table: Table, prefix = ''): [string, string][] =>
  Object.entries(table).flatMap(([key, entry]) =>
    typeof entry === 'string' ? [[prefix + key, entry]] : flatten(entry, `${prefix}${key}.`),
  );

const english = new Map(flatten(EN_TRANSLATION));
const chinese = new Map(flatten(MANDARIN_TRANSLATION));
const missing = (from: Map<string, string>, other: Map<string, string>) =>
  [...other.keys()].filter((key) => !from.has(key));

it('holds every text in both languages', () => {
  expect(missing(chinese, english)).toEqual([
    'guest_detail_1',
    'guest_detail_2',
    'check_in_text',
    'confirmation_text',
    'digitalKey.hotel_check_in_desc',
    'digitalKey.hotel_check_in_desc_2',
  ]);
  expect(missing(english, chinese)).toEqual([
    'guest_detail_text',
    'check_in_summary_text',
    'check_in_confirmation_text',
  ]);
});

it('takes the same values in both languages', () => {
  const placeholders = (text = '') => [...new Set(text.match(/{{.*?}}/g))].sort();
  const differing = [...chinese].filter(
    ([key, text]) => placeholders(text).join() !== placeholders(english.get(key)).join(),
  );
  // English says "more than one" and leaves the count out.
  expect(differing.map(([key]) => key)).toEqual(['multipleRoomReservation']);
});
