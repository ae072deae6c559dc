/** One back end's data. Each back end has its own, so that every test starts fresh. */
export interface Database {
  tables: Map<unknown, unknown>;
  lastNumber: number;
}

export const createDatabase = (): Database => ({ tables: new Map(), lastNumber: 900000 });

/**
 * Declares a piece of state that a resource keeps. It is filled on its first
 * use in each back end:
 *
 *     const visits = stored(() => [{ id: 1, name: '李女士' }]);
 *     visits(db).push(…);
 */
export function stored<T>(seed: (db: Database) => T): (db: Database) => T {
  const read = (db: Database): T => {
    if (!db.tables.has(read)) db.tables.set(read, seed(db));
    return db.tables.get(read) as T;
  };
  return read;
}

/**
 * Rows that only fill lists. Making some thousand takes its time, so that it is
 * done once for all back ends of a process: tests make a new one each. Each gets
 * copies, whose parts are replaced and never changed.
 */
export function madeOnce<Row extends object>(seed: (db: Database) => Row[]): () => Row[] {
  let rows: Row[] | undefined;
  return () => {
    rows ??= seed(createDatabase());
    return rows.map((row) => ({ ...row }));
  };
}

/** A number that this back end has not given out yet. */
export const newNumber = (db: Database): number => ++db.lastNumber;
export const newId = (db: Database): string => String(newNumber(db));
