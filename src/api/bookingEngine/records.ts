import { toText } from '../../utils/requests/plainValues';

/**
 * A row of an answer: XML turned into JSON, with a prefix before each name and each value in a one-element
 * list. Only the members that the app reads are named.
 */
export type EngineRecord<Member extends string> = { [Name in Member]?: unknown[] };

/** A list that stands within a member, under the name of its rows; an empty one lacks the name. */
export type NestedRows<Name extends string, Row> = { [Key in Name]?: Row[] }[];

/** The first text that the row has under these members; "" when it has none. */
export const readText = <Member extends string>(
  row: EngineRecord<Member> | undefined,
  ...members: Member[]
) => members.map((member) => toText(row?.[member])).find(Boolean) ?? '';
