import { urlsOf } from '../../services/urlTable';
import type { Page, SortInfo } from '../../services/request/page';
import { request } from '../../services/request/request';
import type { Id } from '../../services/request/sent';
import type { SiteMessage } from './records';
import { URLConfig_Message } from './routes';

const urls = urlsOf(URLConfig_Message);

export const queryMessages = (query: {
  pageNum: number;
  pageSize: number;
  scenarioType?: Id;
  minAddTime?: number;
  maxAddTime?: number;
  sortInfos: SortInfo[];
}) => request.post<Page<SiteMessage>>(urls.queryMessageList, query);

export const markRead = (idList: Id[]) =>
  request.post<unknown>('/core/sitemessage/batchRead', { idList });

export const queryScenarios = () =>
  request.post<{ id: number; name: string }[] | null>('/core/sitemessage/queryScenarioType', {});
