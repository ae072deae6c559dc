/*
 * Asks for the shops one page at a time and types the two fields of a row.
 */
import type { Page } from '../../services/request/page';
import { ask } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';

export type ShopRow = Sent<{ id: Id; name: string }>;

export const queryShops = (query: { pageNum: number; pageSize: number }) =>
  ask<Page<ShopRow>>('/b/shop/queryPageList', query);
