import { COUNTRY_DIAL_CODES } from '../../constants/countryDialCodes';

const HOME = 'Malaysia';

/** The countries of the world by name, the resort's own first. */
export const COUNTRY_NAMES: readonly string[] = [
  HOME,
  ...Object.keys(COUNTRY_DIAL_CODES)
    .filter((name) => name !== HOME)
    .sort(),
];
