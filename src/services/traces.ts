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

/** Rows that may be older than the change for which they were found. They prove no other one either. */
const disputed = new Set<string>();

/** Looks for the rows of one change. */
export function watchTraces<Row, Done>(
  memberId: string | null,
  { list, read, idOf, rechecks, recall, find }: Traces<Row, Done>,
) {
  const place = `${memberId} ${list}`;
  let since = new Date();
  /** Unknown when the list couldn't be read before the change: then an older row may pass for its own. */
  let wasThere: ((row: Row) => boolean) | undefined;

  function recallFrom(rows: Row[]) {
    const ids = new Set(rows.map(idOf));
    return (row: Row) => ids.has(idOf(row));
  }

  const nameOf = (row: Row) => `${place} ${idOf(row)}`;
  const isNew = (row: Row) => !claimed.has(nameOf(row)) && !wasThere?.(row);

  function claim(ids: string[]) {
    for (const id of ids) claimed.add(`${place} ${id}`);
  }

  return {
    list,
    place,
    rechecks,
    claim,

    /** Before the first try. Beside another change without an answer, only the list itself tells what is there. */
    async begin(isAlone: boolean) {
      since = new Date();
      wasThere = await (isAlone && recall ? recall() : read(since).then(recallFrom)).catch(() => undefined);
    },

    /** What has come since is rather that of a later change, if it could be. */
    async find(
      later: { mayOwn: (row: Row) => boolean }[],
    ): Promise<{ done: Done; ids: string[] } | 'unsure' | undefined> {
      const all = await read(since);
      const rows = all.filter(isNew);
      const isOwn = (row: Row) => !disputed.has(nameOf(row)) && !later.some(({ mayOwn }) => mayOwn(row));
      const found = find(rows.filter(isOwn));
      if (found && found !== 'unsure' && wasThere) return { done: found.done, ids: found.rows.map(idOf) };
      const possible = find(rows);
      // Whatever is there now is not its own.
      if (!possible) wasThere = recallFrom(all);
      else if (!wasThere && possible !== 'unsure') for (const row of possible.rows) disputed.add(nameOf(row));
      return possible && 'unsure';
    },

    mayOwn(row: Row) {
      const found = isNew(row) && find([row]);
      return !!found && found !== 'unsure';
    },

    /** After an answer that didn't name its row: all that has come since is taken for its own. */
    async claimNew(isWanted: () => boolean) {
      await pause(LISTED_AFTER);
      const rows = isWanted() && (await read(since));
      if (!rows || !wasThere) throw new Error('Nobody knows what has come since.');
      claim(rows.filter(isNew).map(idOf));
    },

    /** From now on any row may be another change's. */
    loseTrack() {
      wasThere = undefined;
    },
  };
}

export type TraceWatch<Done> = ReturnType<typeof watchTraces<unknown, Done>>;
