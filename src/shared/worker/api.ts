import type { SortInfo, Page, PageQuery } from '../../services/request/page';
import type { Flag, AuntRecord } from './records';
import { ask } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';
import type { AuntCommonOption } from './AuntCommonOption';
import { urlRow } from '../../services/navigation/urlTable';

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

/** What narrows any list of workers. */
export interface AuntFilters extends Partial<AuntListQuery> {
  /** Part of a name or a phone number. */
  multi?: string;
  phone?: string;
  nameLike?: string;
  idList?: Id[];
  /** The ways by which they came. */
  sourceList?: number[];
  companyId?: Id;
  addUserId?: Id;
  /** Epoch milliseconds; a bound that was typed travels as the text of its digits. */
  minAddTime?: number | string;
  maxAddTime?: number | string;
  /** The present time: keeps a proxy from answering with an older list. */
  _date?: number;
}

export const queryAunts = (query: Partial<PageQuery> & AuntFilters) =>
  ask<Page<AuntRecord>>('/b/aunt/list', query);

/** The back end's option set. This action answers with the set itself, outside the envelope. */
export const queryCommonOption = () =>
  ask<Sent<AuntCommonOption> | null>(
    '/core/auntcommonoption/getCommonOption',
    {},
    { method: 'GET', unwrap: false },
  );

export const URLConfig_AuntManage = [
  urlRow('queryAuntDetail', '/b/aunt/queryAuntDetail', '查询列表', 'AuntDetail'),
];
