/** One back end's data. Each back end has its own, so that every test starts fresh. */
export interface Database {
  tables: Map<unknown, unknown>;
  lastNumber: number;
  /** Told of each table that a handler works on. */
  onRead?: (table: unknown) => void;
}

const FIRST_NUMBER = 900000;

export const createDatabase = (): Database => ({ tables: new Map(), lastNumber: FIRST_NUMBER });

/** Without a replacer, which would be called for each field of some thousand rows. */
const asText = (table: unknown) =>
  JSON.stringify(table instanceof Map || table instanceof Set ? [...table] : table);

/** Whether a step changes what it works on. */
export function changesData(db: Database, step: () => unknown): boolean {
  const before = new Map<unknown, string>();
  db.onRead = (table) => before.has(table) || before.set(table, asText(table));
  step();
  db.onRead = undefined;
  return [...before].some(([table, text]) => asText(table) !== text);
}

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
    const table = db.tables.get(read) as T;
    db.onRead?.(table);
    return table;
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

/** Whether a record was added by somebody, and did not come with the sample. */
export const isAdded = ({ id }: { id?: unknown }): boolean => Number(id) > FIRST_NUMBER;

/** A number that this back end has not given out yet. */
export const newNumber = (db: Database): number => ++db.lastNumber;
export const newId = (db: Database): string => String(newNumber(db));
