/*
 * Holds the requests about live courses and their cover templates, with the types of what is sent
 * and answered. Where the back end may answer null, the queries for free times, categories and
 * covers turn it into zero or an empty list, so the screens need not check for it.
 */
import type { Page, PageQuery } from '../../services/request/page';
import { ask, change, set } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { CourseRecord } from '../records';

export const queryLiveCourses = (query: PageQuery) =>
  ask<Page<CourseRecord>>('/b/courselive/queryPageList', query);

/** Without lessons a course is streamed as a whole. */
interface Broadcast {
  courseId: Id;
  lessonId?: Id;
}

/** Where a broadcast goes, and what lets the phone take part in it. */
export type Stream = Sent<{ pushUrl: string; roomNo: string; token: string; uid: Id }>;

/**
 * The answer may be null, so a caller has to check it before using the stream.
 */
export const startLive = (broadcast: Broadcast) =>
  set<Stream | null>('/b/courselive/startLive', broadcast);

export const stopLive = (broadcast: Broadcast) => set('/b/courselive/stopLive', broadcast);

/** The introduction is HTML. */
export const saveIntroduction = (id: Id, introduction: string) =>
  set('/b/courselive/updateLiveCourse', { id, introduction });

/**
 * A null answer or one without the number counts as none left. That is unlike an answer not yet
 * there, for which the form assumes its usual quota.
 */
export const queryFreeTimes = async () =>
  (await ask<Sent<{ freeTimes: number }> | null>('/b/courselive/queryFreeTimes', {}))?.freeTimes ??
  0;

export interface NewLiveCourse {
  coverUrl: string;
  name: string;
  /** 1 free, 2 paid */
  saleMode: 1 | 2;
  /** Fen. */
  marketPrice: number;
  /**
   * Fen as well, so a price of 99.5 yuan is passed as 9950.
   */
  salePrice: number;
  /** Begin times are texts, "YYYY-MM-DD HH:mm". */
  lessons: { beginTime: string; name: string }[];
}

export const addLiveCourse = (course: NewLiveCourse) =>
  change('/b/courselive/addLiveCourse', course);

export type CoverTemplateCategory = Sent<{ id: Id; name: string }>;
export type CoverTemplate = Sent<{ id: Id; imageUrl: string }>;

/**
 * Asks for at most 100 categories. An empty list still counts as loaded, which lets the template
 * screen show its empty notice.
 */
export const queryCoverCategories = async () =>
  (await ask<CoverTemplateCategory[] | null>('/b/courselive/queryCoverPicTplCate', {
    pageSize: 100,
  })) ?? [];

/**
 * The list is never null, so the screen can read its length straight away.
 */
export const queryCovers = async (cateId: Id) =>
  (await ask<CoverTemplate[] | null>('/b/courselive/queryCoverPicTplByCate', {
    cateId,
  })) ?? [];
