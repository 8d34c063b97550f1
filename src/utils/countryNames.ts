import { countries } from 'countries-list';

const HOME = 'Malaysia';

/** The countries of the world by name, the resort's own first. */
export const COUNTRY_NAMES: readonly string[] = [
  HOME,
  ...Object.values(countries)
    .map(({ name }) => name)
    .filter((name) => name !== HOME)
    .sort(),
];
