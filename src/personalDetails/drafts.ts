import type { DetailField, Details } from './details';

/**
 * What the member has entered and the account doesn't hold yet. Each entry is a record of its own, so that an answer
 * can tell whether it is still about the text that was sent.
 */
type Draft = {
  text: string;
  /** Why it couldn't be saved. */
  problem?: string;
  /** Goes along with the next change that is saved. */
  isWaiting?: boolean;
};
export type Drafts = Partial<Record<DetailField, Draft>>;

/** One action of the member: the field that it took place in, and all values that follow from it. */
export type Change = { field: DetailField; drafts: Drafts };

const entries = (drafts: Drafts) => Object.entries(drafts) as [DetailField, Draft][];

export const draftsOf = (values: Partial<Details>, more: Partial<Draft> = {}): Drafts =>
  Object.fromEntries(Object.entries(values).map(([field, text]) => [field, { text, ...more }]));

export const valuesOf = (drafts: Drafts): Partial<Details> =>
  Object.fromEntries(entries(drafts).map(([field, { text }]) => [field, text]));

/** Fresh drafts of those that wait for the next change. */
export const waitingIn = (drafts: Drafts) =>
  draftsOf(valuesOf(Object.fromEntries(entries(drafts).filter(([, { isWaiting }]) => isWaiting))));

/** What an action in one field may have changed besides. */
const FOLLOWERS: Partial<Record<DetailField, DetailField>> = {
  nationality: 'nricPassport',
  country: 'state',
  nricPassport: 'dob',
};

/** What was to be saved together with a field that couldn't be. A problem of its own is another change's. */
export const changeIn = (held: Drafts, field: DetailField): Drafts =>
  Object.fromEntries(
    entries(held).filter(([name, { problem }]) => name === field || (name === FOLLOWERS[field] && !problem)),
  );

/** The drafts after an answer. What the member has entered since stays as it is. */
export function settle(held: Drafts, { field, drafts }: Change, problem?: string): Drafts {
  if (!problem) return Object.fromEntries(entries(held).filter(([name, draft]) => draft !== drafts[name]));
  return held[field] === drafts[field] ? { ...held, [field]: { ...held[field], problem } } : held;
}
