import type { Database } from './database';
import type { Employee } from './company';

export interface UploadedFile {
  field: string;
  name: string;
  type: string;
  data: Uint8Array;
}

export interface OpenCall {
  /** The JSON body, or the fields of the query or the form. */
  body: any;
  files: UploadedFile[];
  headers: Record<string, string>;
  db: Database;
}

export interface ApiCall extends OpenCall {
  /** Whose login the request carries. */
  user: Employee;
}

export interface Handler {
  (call: ApiCall): unknown;
  /** Works without a login. */
  isOpen?: boolean;
  /** Answers with its data itself, outside the envelope. */
  isBare?: boolean;
}

/**
 * What a resource answers, by path. A path of another host than the back end's
 * own begins with the host's role, as in "resource:/uploadPic". The answer is
 * put into the envelope; an `ApiFailure` becomes the envelope's failure.
 */
export type Handlers = Record<string, Handler>;

export class ApiFailure extends Error {
  constructor(
    message: string,
    readonly rescode = 500,
  ) {
    super(message);
  }
}

export const withoutLogin = (handler: (call: OpenCall) => unknown): Handler =>
  Object.assign((call: ApiCall) => handler(call), { isOpen: true });

export const withoutEnvelope = (handler: Handler): Handler =>
  Object.assign((call: ApiCall) => handler(call), { isOpen: handler.isOpen, isBare: true });

/** The row of that id; ids are compared as texts, since callers send either. */
export function findRow<T extends { id?: string | number }>(
  rows: T[],
  id: unknown,
  message = '记录不存在或已被删除',
): T {
  const row = rows.find((each) => String(each.id) === String(id));
  if (!row) throw new ApiFailure(message);
  return row;
}

export function removeRow<T extends { id?: string | number }>(rows: T[], id: unknown): void {
  rows.splice(rows.indexOf(findRow(rows, id)), 1);
}

interface PageQuery {
  pageNum?: number | string;
  pageSize?: number | string;
  sortInfos?: { field: string; sort: 'asc' | 'desc' }[];
}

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

/** One page of the rows, sorted as the query asks; the first page is 0. */
export function pageOf<T>(rows: T[], query: PageQuery = {}) {
  const pageNum = Number(query.pageNum ?? 0);
  const pageSize = Number(query.pageSize || 10);
  const sorted = [...rows].sort((a, b) => {
    for (const { field, sort } of query.sortInfos ?? []) {
      const order = compare((a as any)[field], (b as any)[field], sort === 'desc');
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
