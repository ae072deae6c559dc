import type { Page } from '../../services/request/page';
import { request } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';

export type ShopRow = Sent<{ id: Id; name: string }>;

export const queryShops = (query: { pageNum: number; pageSize: number }) =>
  request.post<Page<ShopRow>>('/b/shop/queryPageList', query);
