/*
 * Holds the message requests of the back end. The list query takes its path from the URL table,
 * while marking as read and asking for the kinds name theirs directly.
 */
import { urlsOf, urlRow } from '../../services/navigation/urlTable';
import type { Page, SortInfo } from '../../services/request/page';
import { ask, tell } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { SiteMessage } from './records';

export const URLConfig_Message = [
  urlRow('queryRemindMessageList', '/b/taskremind/queryPageList', '查询待办提醒列表'),
  urlRow('queryMessageList', '/core/sitemessage/queryPageList', '查询消息列表'),
  urlRow('queryRemidHintSize', '/b/taskremind/queryCount', '查询待办提醒数量'),
];

const urls = urlsOf(URLConfig_Message);

/**
 * Pages are counted from 0. Without a scenarioType, or with an empty one, messages of all kinds
 * are meant.
 */
export const queryMessages = (query: {
  pageNum: number;
  pageSize: number;
  scenarioType?: Id;
  minAddTime?: number;
  maxAddTime?: number;
  sortInfos: SortInfo[];
}) => ask<Page<SiteMessage>>(urls.queryMessageList, query);

/** The list marks them by itself, and need not be asked again for it. */
export const markRead = (idList: Id[]) => tell<unknown>('/core/sitemessage/batchRead', { idList });

/**
 * The answer may be null, so callers have to allow for a missing list.
 */
export const queryScenarios = () =>
  ask<{ id: number; name: string }[] | null>('/core/sitemessage/queryScenarioType', {});
