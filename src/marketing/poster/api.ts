import type { Page } from '../../services/request/page';
import { ask } from '../../services/request/request';
import type { Sent } from '../../services/request/sent';
import type { DailyPoster } from './records';

export const queryCategories = async () =>
  (await ask<Page<string>>('/b/dailychart/labList', {}))?.dataList ?? [];

/** An empty `lab` asks for all categories. */
export const queryPosters = (query: { pageNum: number; pageSize: number; lab: string }) =>
  ask<Page<DailyPoster>>('/b/dailychart/list', query);

/** Has the user's name, phone and portrait laid onto a poster. */
export const composePoster = (poster: {
  dailyImg?: string | null;
  name?: string | null;
  phone?: string | null;
  portrait?: string | null;
}) =>
  ask<Sent<{ imgUrl: string; imgWith: number; imgHeight: number }> | null>(
    '/fw/dailychart/dealDailyPoster',
    poster,
  );
