import type { Page, SortInfo } from '../../services/request/page';
import { timeTool } from '../../services/publicTool/timeTool';
import { ask, change, set } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { AuntRecord } from '../../shared/worker/records';
import type { Booking, ScheduleEntry, ScheduleRow } from './records';

export interface ScheduleQuery {
  year: number;
  month: number;
  pageNum: number;
  pageSize: number;
  sortInfos: SortInfo[];
  [filter: string]: unknown;
}

/** Workers who are free until a day are free from today on. Lists tell their rows apart by `id`. */
export async function queryScheduleRows(query: ScheduleQuery) {
  const answer = await ask<Page<ScheduleRow>>('/b/auntworkschedule/statistics', {
    ...query,
    ...(!!query.endTime && { startTime: timeTool.YYYY_MM_DD(Date.now()) }),
  });
  const rows = answer?.dataList ?? [];
  return { ...answer, dataList: rows.map((row) => ({ ...row, id: row.auntId })) };
}

/** A worker's bookings from a month on. */
export const queryEntries = async (query: { year: number; month: number; auntId: Id }) =>
  (await ask<Page<ScheduleEntry>>('/b/auntworkschedule/list', query))?.dataList ?? [];

/** What a board of workers is narrowed by. */
export async function queryServiceTypes() {
  const query = { cateId: 11, pageNum: 0, pageSize: 100 };
  const answer = await ask<Page<Sent<{ id: Id; name: string }>>>(
    '/b/product/queryDictionary',
    query,
  );
  return (answer?.dataList ?? []).map(({ id, name }) => ({ text: name ?? '', value: id }));
}

/** The number keeps a proxy from answering with an older résumé. */
export const queryAunt = (id: Id, random?: number) =>
  ask<AuntRecord | null>('/b/aunt/queryAuntDetail', { id, random });

export const queryBooking = (id: Id) =>
  ask<ScheduleEntry | null>('/b/auntworkschedule/query', { id });

export const addBooking = (booking: Booking) => change('/b/auntworkschedule/add', booking);

export const updateBooking = (booking: Booking & { id: Id }) =>
  set('/b/auntworkschedule/update', booking);

export const deleteBooking = (id: Id) => set('/b/auntworkschedule/delete', { id });
