import type { Page, PageQuery } from '../../services/request/page';
import { ask, change, set } from '../../services/request/request';
import type { Id, SentText } from '../../services/request/sent';
import type { ChosenService, ServiceItem, ServiceItemDetail, ServiceProduct } from './records';

/** Cleaning services, by which workers are looked for. */
export const queryServiceProducts = () =>
  ask<Page<ServiceProduct>>('/b/product/queryDictionary', {
    cateId: 11,
    showCateId: 2,
  });

export const queryServiceItems = (
  query: PageQuery & {
    showCateIdList: number[];
    /** 1 for packages. */
    isPackage: 0 | 1;
    isHavingPrice?: number;
    state?: number;
    isSingleAttr?: number;
    /** Of a single one. */
    id?: Id;
  },
) => ask<Page<ServiceItem>>('/b/serviceproject/queryPageList', query);

export const queryServiceItem = (id: Id) =>
  ask<ServiceItemDetail | null>('/b/serviceproject/query', { id });

/** A service or package as the form writes it; which fields it has depends on its type. */
export interface ServiceItemBody {
  type: number;
  name: string;
  icon: string;
  sellingPoint: string;
  effectiveDays: 0;
  needLog: true;
  salePrice?: number;
  unitId?: number;
  floorNum?: SentText;
  publishRelCreateFormList?: { num: SentText | undefined; priceId: Id }[];
}

export const addServiceItem = (item: ServiceItemBody) => change('/b/serviceproject/add', item);

export const updateServiceItem = (item: ServiceItemBody & { id: Id }) =>
  set('/b/serviceproject/update', item);

/** Puts a service on sale (1) or takes it off (0). */
export const updateProductState = (id: Id, state: 0 | 1) =>
  set('/b/product/updateState', { id, state });

/** Services with a price, which a package can include. */
export const queryPricedProducts = (query: PageQuery & { excludeProductId?: Id }) =>
  ask<Page<ChosenService>>('/b/product/queryPageList', {
    state: 1,
    isHavingPrice: 1,
    showCateId: 2,
    isPackage: 0,
    ...query,
  });

/** What a price can be for, as choices. */
export async function queryUnitList() {
  const units = await ask<{ id: Id; name?: string | null }[] | null>('/b/itemunit/queryList');
  return (units ?? []).map(({ id, name }) => ({ value: id, text: name }));
}

/** The gallery's icons of a colour, all at once. */
export async function queryServiceIcons({ colorType }: { colorType: number; pageNum: number }) {
  const page = await ask<Page<{ imageUrl?: string | null }>>(
    '/b/gallery/loadCleanServiceImagesByColor',
    { colorType, pageNum: 0, pageSize: 1000 },
  );
  return { dataList: page?.dataList, totalCount: page?.dataList?.length };
}
