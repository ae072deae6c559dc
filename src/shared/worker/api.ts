import type { SortInfo, Page, PageQuery } from '../../services/request/page';
import type { Flag, AuntRecord } from './records';
import { request } from '../../services/request/request';
import type { Sent } from '../../services/request/sent';
import type { AuntCommonOption } from './AuntCommonOption';
import { urlRow } from '../../services/urlTable';

/** What the workers tab asks for; each request adds its page. */
export interface AuntListQuery {
  mineFlag: Flag;
  followFlag: Flag;
  /** Empty for all service types. */
  jobIntensionsList: string[];
  sortInfos: SortInfo[];
  latitude?: number;
  longitude?: number;
}

export const queryAunts = (query: PageQuery & Partial<AuntListQuery> & { multi?: string }) =>
  request.post<Page<AuntRecord>>('/b/aunt/list', query);

/** The back end's option set. This action answers with the set itself, outside the envelope. */
export const queryCommonOption = () =>
  request.get<Sent<AuntCommonOption> | null>(
    '/core/auntcommonoption/getCommonOption',
    {},
    false,
    false,
  );

export const URLConfig_AuntManage = [
  urlRow('queryAuntDetail', '/b/aunt/queryAuntDetail', '查询列表', 'AuntDetail'),
];
