import { NATIONALITY } from './nationalities';

/** Nationalities and countries of residence that a new member can choose from. */
export const SIGNUP_COUNTRIES = NATIONALITY.filter((name) => name !== 'MYANMAR');
