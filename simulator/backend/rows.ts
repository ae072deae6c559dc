import type { Id } from '../../src/services/request/sent';
import type { Employee } from './company';
import { newNumber, type Database } from './database';
import { ApiFailure, type ApiCall, type Handler } from './handlers';

/** Rows of a resource: found, narrowed, sorted, paged and changed, in one way for all of them. */

type Table<Row> = (db: Database) => Row[];
type Identified = { id?: Id };

/** A field, or one of a section of the row: "addTime", "identity.age". */
type FieldOf<Row> = {
  [Field in keyof Row & string]-?: Field | `${Field}.${keyof NonNullable<Row[Field]> & string}`;
}[keyof Row & string];

type Test<Row> = (wanted: any, row: Row, user: Employee) => boolean;

/**
 * What a list can be narrowed by: a field of the query, and the row's field
 * that it is compared with, or a test where that does not say it. `min…` and
 * `max…` are bounds and `…Like` is a piece of the text; any other field wants
 * the same value, or one of several where either side is a list. What is
 * absent or empty in the query does not restrict.
 */
export type Filters<Row> = Record<string, FieldOf<Row> | Test<Row>>;

const isFilled = (value: unknown) =>
  value !== undefined &&
  value !== null &&
  value !== '' &&
  (!Array.isArray(value) || value.length > 0);

type Comparison = (wanted: any, held: any) => boolean;

const comparisons: [RegExp, Comparison][] = [
  [/^min[A-Z]/, (wanted, held) => Number(held ?? NaN) >= Number(wanted)],
  [/^max[A-Z]/, (wanted, held) => Number(held ?? NaN) <= Number(wanted)],
  [/Like$/, (wanted, held) => String(held ?? '').includes(wanted)],
];

const isSame: Comparison = (wanted, held) => {
  const values = [held].flat().map(String);
  return [wanted].flat().some((each) => values.includes(String(each)));
};

const fieldOf = (row: unknown, path: string[]) =>
  path.reduce<any>((value, field) => value?.[field], row);

function testOf<Row>(name: string, filter: Filters<Row>[string]): Test<Row> {
  if (typeof filter === 'function') return filter;
  const path = filter.split('.');
  const compare = comparisons.find(([pattern]) => pattern.test(name))?.[1] ?? isSame;
  return (wanted, row) => compare(wanted, fieldOf(row, path));
}

/** The rows that the query asks for. */
export function matching<Row>(
  rows: Row[],
  filters: Filters<Row>,
  { body: query, user }: Pick<ApiCall, 'body' | 'user'>,
): Row[] {
  const tests = Object.entries(filters)
    .filter(([name]) => isFilled(query[name]))
    .map(([name, filter]) => [testOf(name, filter), query[name]] as const);
  return rows.filter((row) => tests.every(([test, wanted]) => test(wanted, row, user)));
}

interface PageQuery {
  pageNum?: number | string;
  pageSize?: number | string;
  /** Either way is written in capitals as well. */
  sortInfos?: { field: string; sort: string }[];
}

export const newestFirst = [{ field: 'addTime', sort: 'desc' }];

/** Rows without a value stand at the end, whichever way the others go. */
function compare(a: unknown, b: unknown, isDescending: boolean): number {
  const isMissing = (value: unknown) => value === undefined || value === null;
  if (a === b) return 0;
  if (isMissing(a) || isMissing(b)) return Number(isMissing(a)) - Number(isMissing(b));
  const order =
    typeof a === 'number' && typeof b === 'number'
      ? a - b
      : String(a).localeCompare(String(b), 'zh-CN');
  return isDescending ? -order : order;
}

/** One page of the rows, sorted as the query asks; the first page is 0. A size of 0 asks for all of them. */
export function pageOf<Row>(rows: Row[], query: PageQuery = {}) {
  const pageNum = Number(query.pageNum ?? 0);
  const pageSize = Number(query.pageSize ?? 10) || rows.length;
  const orders = (query.sortInfos ?? []).map(
    ({ field, sort }) => [field, sort.toLowerCase() === 'desc'] as const,
  );
  const sorted = rows.toSorted((a: any, b: any) => {
    for (const [field, isDescending] of orders) {
      const order = compare(a[field], b[field], isDescending);
      if (order) return order;
    }
    return 0;
  });
  return {
    dataList: sorted.slice(pageNum * pageSize, (pageNum + 1) * pageSize),
    pageNum,
    pageSize,
    totalCount: rows.length,
  };
}

/** The row of that id; ids are compared as texts, since callers send either. */
export function findRow<Row extends Identified>(
  rows: Row[],
  id: unknown,
  message = '记录不存在或已被删除',
): Row {
  const row = rows.find((each) => String(each.id) === String(id));
  if (!row) throw new ApiFailure(message);
  return row;
}

/** Answers a page of what the query asks for; `usual` stands in for what it leaves open. */
export const listing =
  <Row>(table: Table<Row>, filters: Filters<Row> = {}, usual: PageQuery = {}): Handler =>
  (call) =>
    pageOf(matching(table(call.db), filters, call), { ...usual, ...call.body });

export const reading =
  (table: Table<Identified>, message?: string): Handler =>
  ({ db, body }) =>
    findRow(table(db), body.id, message);

/** Answers the new row: what was sent, and what the back end adds to it. */
export const adding =
  <Row extends Identified>(
    table: Table<Row>,
    complete: (call: ApiCall) => Partial<Row> = () => ({}),
  ): Handler =>
  (call) => {
    const { db, body } = call;
    const row = { ...body, id: newNumber(db), addTime: Date.now(), ...complete(call) } as Row;
    table(db).push(row);
    return row;
  };

export const updating =
  (table: Table<Identified>): Handler =>
  ({ db, body }) => {
    const row = findRow(table(db), body.id);
    Object.assign(row, body, { id: row.id });
    return null;
  };

export const deleting =
  (table: Table<Identified>): Handler =>
  ({ db, body }) => {
    const rows = table(db);
    rows.splice(rows.indexOf(findRow(rows, body.id)), 1);
    return null;
  };
