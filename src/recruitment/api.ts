import { given } from '../services/request/envelope';
import type { Page } from '../services/request/page';
import { request } from '../services/request/request';
import type { Id, Sent, SentText } from '../services/request/sent';
import type { AuntRecord } from '../shared/worker/records';
import type { PosterTemplate, PosterTemplateType } from './records';

/** Workers by their phone or name, or those who came by certain ways. */
export interface WorkerQuery {
  pageSize: number;
  phone?: string;
  nameLike?: string;
  sourceList?: number[];
  _date?: number;
}

export const queryWorkers = (query: WorkerQuery & { pageNum?: number }) =>
  request.post<Page<AuntRecord>>('/b/aunt/list', query);

export const queryTemplates = async (
  type: PosterTemplateType,
  page: { pageNum?: number; pageSize?: number } = {},
) =>
  (await request.post<Page<PosterTemplate>>('/b/shareposter/queryPageList', { type, ...page }))
    ?.dataList ?? [];

/** The id under which a composed poster is stored later. Codes and links bear it before. */
export const createPosterId = async (): Promise<string> =>
  String(given(await request.post<SentText>('/core/upload/createId', {})));

/** Stores the picture of a composed poster under its id. */
export const storePoster = (id: string, url: string) =>
  request.post('/core/upload/updateUploadRecord', { id, url });

/** A short id for a long text that a page or a mini program reads back. */
export const mapContent = async (content: string, type: 0 | 1): Promise<Id> =>
  given(
    (await request.post<Sent<{ id: Id }> | null>('/core/contentmapping/add', { content, type }))
      ?.id,
  );
