import { toText } from '../../utils/engine/engineRows';

/**
 * A row of an answer: XML turned into JSON, with a prefix before each name and each value in a one-element
 * list. Only the members that the app reads are named.
 */
export type EngineRecord<Member extends string> = { [Name in Member]?: unknown[] };

/** A list that stands within a member, under the name of its rows; an empty one lacks the name. */
export type NestedRows<Name extends string, Row> = { [Key in Name]?: Row[] }[];

/** The text of the first of these members that the row has; "" when it has none. */
export function readText<Member extends string>(row: EngineRecord<Member> | undefined, ...members: Member[]) {
  const name = members.find((member) => row?.[member]?.length);
  return name ? toText(row?.[name]?.[0]) : '';
}
