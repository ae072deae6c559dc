import { urlRow, urlsOf } from '../../services/navigation/urlTable';
import { given } from '../../services/request/envelope';
import type { Page, PageQuery } from '../../services/request/page';
import { ask, change } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { ClueInfo } from './records';

export const URLConfig_ClueManage = [
  urlRow('queryClueList', '/b/clue/queryPageList', '查询客户列表', 'cluemanage'),
  urlRow('updateClueLabel', '/b/clue/updateLab', '更新客户标签', 'ClueAdd'),
  urlRow('queryProductList', '/b/product/queryPageList', '查询项目类型'),
];

const urls = urlsOf(URLConfig_ClueManage);

/** What narrows a list of leads. Times are epoch milliseconds. */
export interface ClueFilters {
  state?: number;
  /** Part of a name or a phone number. */
  multi?: string;
  source?: string;
  lab?: string;
  productId?: Id;
  dealUserId?: Id;
  followUserId?: Id;
  /** 1 to 5: whether the service of a signed lead runs, comes or has ended. */
  serviceState?: number;
  recruitFlag?: number;
  minAddTime?: number;
  maxAddTime?: number;
  minFollowTime?: number;
  maxFollowTime?: number;
  minNextFollowTime?: number;
  maxNextFollowTime?: number;
  minAssignTime?: number;
}

export type ClueQuery = PageQuery & ClueFilters;

export const queryClues = (query: ClueQuery) => ask<Page<ClueInfo>>(urls.queryClueList, query);

export const queryClue = async (id: Id): Promise<ClueInfo> =>
  given(await ask<ClueInfo | null>('/b/clue/query', { id }));

/** A follow-up as the entries write it. */
export interface FollowBody {
  clueId: Id;
  content: string;
  picUrlList?: string[];
  /** A number, or the text of its digit. */
  clueState?: number | string;
  nextFollowTime?: number | null;
  invalidReason?: string;
  followUserId?: Id;
}

export const createClueFollow = (follow: FollowBody) => change('/b/clue/createFollow', follow);
