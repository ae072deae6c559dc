import { request } from '../services/request/request';
import type { ShopsByLetter } from './shop/shopChoice';

export const queryShopsByLetter = () =>
  request.post<ShopsByLetter | null>('/b/shop/queryList4Pinyin', {});
