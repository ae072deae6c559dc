import type { Id } from '../../services/request/sent';
import type { URLConfigEntry } from '../../services/routeGroup';
import type { AuntAssignRecord, CleanServiceOrder } from '../visits/records';

export const TRouterNameEnum_ReceiptPayment = {
  MoreCollectMoney: 'MoreCollectMoney',
  ChooseAuntBySimple: 'ChooseAuntBySimple',
} as const;

export const HTTP_ReceiptPayment = {
  queryReceiptPaymentType: 'queryReceiptPaymentType',
  addCustomReceiptPaymentType: 'addCustomReceiptPaymentType',
  addReceiptPaymentRecord: 'addReceiptPaymentRecord',
} as const;

export const URLConfig_ReceiptPayment: URLConfigEntry[] = [
  {
    name: HTTP_ReceiptPayment.queryReceiptPaymentType,
    config: {
      route: TRouterNameEnum_ReceiptPayment.MoreCollectMoney,
      desc: '查询收付款类型',
      url: '/b/shoplibrary/queryPageList',
    },
  },
  {
    name: HTTP_ReceiptPayment.addCustomReceiptPaymentType,
    config: {
      route: TRouterNameEnum_ReceiptPayment.MoreCollectMoney,
      desc: '添加自定义收付款类型',
      url: '/b/shoplibrary/add',
    },
  },
  {
    name: HTTP_ReceiptPayment.addReceiptPaymentRecord,
    config: {
      route: TRouterNameEnum_ReceiptPayment.MoreCollectMoney,
      desc: '添加收付款记录',
      url: '/b/shopbookkeep/add',
    },
  },
];

declare module '../../services/routeGroup' {
  interface RouteParams {
    MoreCollectMoney:
      | {
          requestSource?: number;
          objId?: Id;
          /** The client of the work order. */
          clueInfo?: Pick<CleanServiceOrder, 'customerId' | 'customerName' | 'customerPhone'>;
          auntList?: AuntAssignRecord[];
        }
      | undefined;
    ChooseAuntBySimple: {
      chooseAunt?: AuntAssignRecord;
      auntList: AuntAssignRecord[];
      callback?: (aunt: AuntAssignRecord) => void;
    };
  }
}
