import type { Sent } from '../../services/request/sent';

/** A ready-made poster of the day. */
export type DailyPoster = Sent<{ picUrl: string; name: string; lab: string }>;

/** Its posters are put together by the back end. */
export const COURSES = 'Kestrin云课堂';
