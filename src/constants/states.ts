/** The personal-details forms set the first of them when the country becomes Malaysia. */
export const MSIA_STATES = [
  'W.PERSEKUTUAN',
  'Pulau Pinang',
  'Johor',
  'Kedah',
  'Kelantan',
  'Melaka',
  'Negeri Sembilan',
  'Pahang',
  'Perak',
  'Perlis',
  'Sabah',
  'Sarawak',
  'Selangor',
  'Terengganu',
  'Putrajaya',
  'Labuan',
] as const;

/** The state of an address outside Malaysia. */
export const OTHER_STATE = 'OTHERS';

/** What the state pickers offer, spelled as the member records hold it, by country name in lower case. */
export const STATES_BY_COUNTRY: Record<string, readonly string[]> &
  Record<'malaysia' | 'others', readonly string[]> = {
  malaysia: [
    'W.PERSEKUTUAN',
    'JOHOR',
    'KEDAH',
    'KELANTAN',
    'LABUAN',
    'MELAKA',
    'NEGERI SEMBILAN',
    'PAHANG',
    'PERAK',
    'PERLIS',
    'PULAU PINANG',
    'PUTRAJAYA',
    'SABAH',
    'SARAWAK',
    'SELANGOR',
    'TERENGGANU',
  ],
  others: [OTHER_STATE],
};

export const statesOf = (country = ''): readonly string[] =>
  STATES_BY_COUNTRY[country.toLowerCase()] ?? STATES_BY_COUNTRY.others;

/** Account records write country names in capitals, pickers don't. */
export const isMalaysia = (country = '') => country.toLowerCase() === 'malaysia';
