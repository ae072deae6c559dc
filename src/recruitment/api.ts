import { given } from '../services/request/envelope';
import type { Page } from '../services/request/page';
import { ask, tell } from '../services/request/request';
import type { SentText } from '../services/request/sent';
import type { PosterTemplate, PosterTemplateType } from './records';

export const queryTemplates = async (
  type: PosterTemplateType,
  page: { pageNum?: number; pageSize?: number } = {},
) =>
  (await ask<Page<PosterTemplate>>('/b/shareposter/queryPageList', { type, ...page }))?.dataList ??
  [];

/** The id under which a composed poster is stored later. Codes and links bear it before. */
export const createPosterId = async (): Promise<string> =>
  String(given(await tell<SentText>('/core/upload/createId', {})));

/** Stores the picture of a composed poster under its id. */
export const storePoster = (id: string, url: string) =>
  tell('/core/upload/updateUploadRecord', { id, url });
