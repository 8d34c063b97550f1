import { COUNTRY_DIAL_CODES } from '../../constants/countryDialCodes';

type DialCode = { code: string; name: { en: string } };

/** The countries by name; one with several dial codes has an entry for each. */
export const DIAL_CODES: readonly DialCode[] = Object.entries(COUNTRY_DIAL_CODES).flatMap(([en, codes]) =>
  codes.map((digits) => ({ code: `+${digits}`, name: { en } })),
);

const longestFirst = [...new Set(DIAL_CODES.map(({ code }) => code))].sort(
  (one, other) => other.length - one.length,
);

/** The dial code at the front of a number: "+1809", not the "+1" within it. */
export const findDialCode = (number: string) => longestFirst.find((code) => number.startsWith(code));
