import { pause } from '../utils/waiting/pause';

/**
 * A list that shows what changes have led to, but not which change: a member's vouchers, a purse's history, the cart.
 * No row of it proves two changes.
 */
export type Traces<Row, Done> = {
  list: string;
  /** The rows since a moment, or more. It throws while they can't be read. */
  read: (since: Date) => Promise<Row[]>;
  idOf: (row: Row) => string;
  /** How often "no" is asked again before it counts, as a row may be listed a moment after its change was made. */
  rechecks: number;
  /** Tells the rows that were there before the change, where that is known without reading them all. */
  recall?: () => Promise<(row: Row) => boolean>;
  /** Finds the rows of this change among those that may be its own. "unsure" when no later look can tell either. */
  find: (rows: Row[]) => { done: Done; rows: Row[] } | 'unsure' | undefined;
};

/** A row may be listed a moment after its change was answered. */
const LISTED_AFTER = 2_000;

/** Rows of each member that have proved a change. */
const claimed = new Set<string>();

/** Looks for the rows of one change. */
export function watchTraces<Row, Done>(
  memberId: string | null,
  { list, read, idOf, rechecks, recall, find }: Traces<Row, Done>,
) {
  const nameOf = (id: string) => `${memberId} ${list} ${id}`;
  let since = new Date();
  /** Unknown when the list couldn't be read before the change: then an older row may pass for its own. */
  let wasThere: ((row: Row) => boolean) | undefined;

  async function recallFromList() {
    const ids = new Set((await read(since)).map(idOf));
    return (row: Row) => ids.has(idOf(row));
  }

  const readNew = async () =>
    (await read(since)).filter((row) => !claimed.has(nameOf(idOf(row))) && !wasThere?.(row));

  return {
    rechecks,

    /** Before the first try. Beside another change without an answer, only the list itself tells what is there. */
    async begin(isAlone: boolean) {
      since = new Date();
      wasThere = await (isAlone && recall ? recall() : recallFromList()).catch(() => undefined);
    },

    async find(): Promise<{ done: Done; ids: string[] } | 'unsure' | undefined> {
      const found = find(await readNew());
      if (!found) return undefined;
      return found === 'unsure' || !wasThere ? 'unsure' : { done: found.done, ids: found.rows.map(idOf) };
    },

    /** Whether one of these rows would pass for its own. */
    async mayOwn(ids: string[]) {
      const found = find((await readNew()).filter((row) => ids.includes(idOf(row))));
      return !!found && found !== 'unsure';
    },

    claim(ids: string[]) {
      for (const id of ids) claimed.add(nameOf(id));
    },

    /** After an answer that didn't name its row: all that has come since is taken for its own. */
    async findAll() {
      await pause(LISTED_AFTER);
      const rows = await readNew();
      if (!wasThere) throw new Error('Nobody knows what was there before.');
      return rows.map(idOf);
    },

    /** From now on any row may be another change's. */
    loseTrack() {
      wasThere = undefined;
    },
  };
}

export type TraceWatch<Done> = ReturnType<typeof watchTraces<unknown, Done>>;
