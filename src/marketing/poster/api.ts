import type { Page } from '../../services/request/page';
import { asQuery } from '../../services/request/operations';
import { request } from '../../services/request/request';
import type { Sent } from '../../services/request/sent';
import type { DailyPoster } from './records';

export const queryCategories = async () =>
  (await request.post<Page<string>>(asQuery('/b/dailychart/labList'), {}))?.dataList ?? [];

/** An empty `lab` asks for all categories. */
export const queryPosters = (query: { pageNum: number; pageSize: number; lab: string }) =>
  request.post<Page<DailyPoster>>('/b/dailychart/list', query);

/** Has the user's name, phone and portrait laid onto a poster. */
export const composePoster = (poster: {
  dailyImg?: string | null;
  name?: string | null;
  phone?: string | null;
  portrait?: string | null;
}) =>
  request.post<Sent<{ imgUrl: string; imgWith: number; imgHeight: number }> | null>(
    asQuery('/fw/dailychart/dealDailyPoster'),
    poster,
  );
