import { appConfig } from '../../config/appConfig';
import { awaitCustomerApp } from '../../services/publicTool/shop';
import { given } from '../../services/request/envelope';
import type { Page } from '../../services/request/page';
import { ask } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';

/** A service that others may recommend. */
export type DistributedService = Sent<{
  id: Id;
  name: string;
  bgPicUrl: string;
  minSalePrice: number;
  unitName: string;
  couponPrice: number;
}>;

export const queryClientByPhone = (phone: string) =>
  ask<Sent<{ id: Id; headImgUrl: string }> | null>('/b/customer/queryByPhone', { phone });

/** Address of the code that opens a service; `scene` is the key of what it carries. */
export async function queryServiceCode(scene: string): Promise<string> {
  await awaitCustomerApp();
  const code = await ask<{ miniUrl?: string | null } | null>(
    '/b/wechatminiwxa/getCustomerCodeUnlimit',
    {
      auto_color: false,
      is_hyaline: true,
      page: 'pages/goods/goods',
      scene,
      width: 150,
      appId: appConfig.cmpAppId,
    },
  );
  return given(code?.miniUrl);
}

export const queryDistributedServices = (query: { pageNum: number; nameLike: string }) =>
  ask<Page<DistributedService>>('/b/product/dist/queryPageList', query);

/** Fails, with the back end's own words, for a company without a micro store. */
export const checkMicroStore = () => ask('/b/wechatminiwxa/checkMicroStoreExist', {});

export const queryDistributor = () =>
  ask<{ isDistributor?: boolean | null } | null>('/b/dist/config/query');
