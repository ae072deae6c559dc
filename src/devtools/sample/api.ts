import type { PageAnswer } from '../../kit/list/PagedList';
import { request } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';

export type ShopRow = Sent<{ id: Id; name: string }>;

export const queryShops = (query: { pageNum: number; pageSize: number }) =>
  request.post<PageAnswer<ShopRow> | null>('/b/shop/queryPageList', query);
