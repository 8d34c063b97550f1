import { toText } from '../../utils/engine/engineRows';
import { filterCharacters } from '../../utils/text/htmlCharacters';

/** A value as its sender received it: a text, or the booking engine's one-element list. */
export type EngineValue = string | readonly unknown[] | undefined;

/** The text of a value as the engine knows it. */
export const rawText = (value: unknown) => toText([value].flat()[0]);

/** The text of a value as guests read it. */
export const textOf = (value: unknown) => filterCharacters(rawText(value));
