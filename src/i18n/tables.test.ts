/*
 * Compares the table of each other language with the English one, by keys and by placeholders.
 * Both are first flattened to maps from dotted key to text, so nested groups and dotted keys are
 * treated alike. Differences that are accepted are listed in `KNOWN`, and the test asks for
 * exactly those.
 */
import { EN_TRANSLATION } from './en/translation';
import { LANGUAGES } from './languages';
import { TEXTS } from './texts';

type Table = { [key: string]: string | Table };

/**
 * Carries the path down in `prefix`: `{ button: { close_text: 'Close' } }` becomes
 * `[['button.close_text', 'Close']]`. A group itself yields no entry, so an empty one leaves no
 * trace.
 */
const flatten = (table: Table, prefix = ''): [string, string][] =>
  Object.entries(table).flatMap(([key, entry]) =>
    typeof entry === 'string' ? [[prefix + key, entry]] : flatten(entry, `${prefix}${key}.`),
  );

const english = new Map(flatten(EN_TRANSLATION));
/**
 * Taken from `LANGUAGES`, so a language that is added there is tested without a change here.
 */
const others = Object.values(LANGUAGES)
  .filter((code) => code !== 'en')
  .map((code) => [code, new Map(flatten(TEXTS[code].translation as Table))] as const);

type Differences = { missing: string[]; foreign: string[]; otherValues: string[] };
/**
 * The lists follow the order of the keys in the tables, because `toEqual` compares arrays position
 * by position.
 */
const KNOWN: Partial<Record<string, Differences>> = {
  mandarin: {
    missing: [
      'guest_detail_1',
      'guest_detail_2',
      'check_in_text',
      'confirmation_text',
      'digitalKey.hotel_check_in_desc',
      'digitalKey.hotel_check_in_desc_2',
    ],
    foreign: ['guest_detail_text', 'check_in_summary_text', 'check_in_confirmation_text'],
    // English says "more than one" and leaves the count out.
    otherValues: ['multipleRoomReservation'],
  },
};

/**
 * Gives the keys of `other` that `from` lacks. The test calls it both ways round: once for what a
 * language is missing, once for what English does not know.
 */
const keysMissing = (from: Map<string, string>, other: Map<string, string>) =>
  [...other.keys()].filter((key) => !from.has(key));
/**
 * The set drops repeats and the sorting drops the order, so "{{b}} {{a}} {{a}}" gives
 * "{{a}},{{b}}" and a translation may move or repeat a value. A text without placeholders gives
 * '', and so does a key that English lacks, through the default.
 */
const placeholders = (text = '') => [...new Set(text.match(/{{.*?}}/g))].sort().join();

it.each(others)('holds every text in %s, with the values of the English one', (code, texts) => {
  const differences: Differences = {
    missing: keysMissing(texts, english),
    foreign: keysMissing(english, texts),
    otherValues: [...texts]
      .filter(([key, text]) => placeholders(text) !== placeholders(english.get(key)))
      .map(([key]) => key),
  };
  // Works in both directions: a new difference fails, and so does an entry in `KNOWN` that no
  // longer applies. A language without an entry has to match English fully.
  expect(differences).toEqual(KNOWN[code] ?? { missing: [], foreign: [], otherValues: [] });
});
