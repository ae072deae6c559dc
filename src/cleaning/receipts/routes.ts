import type { Id } from '../../services/request/sent';
import type { URLConfigEntry } from '../../services/routeGroup';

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

/** What the form reads of a worker assigned to the work order. */
interface AssignedAunt {
  auntId: Id;
  auntName: string;
  auntPhone?: string;
}

declare module '../../services/routeGroup' {
  interface RouteParams {
    MoreCollectMoney:
      | {
          requestSource?: number;
          objId?: Id;
          clueInfo?: { customerId: Id; customerName: string; customerPhone: string };
          auntList?: AssignedAunt[];
        }
      | undefined;
    ChooseAuntBySimple: {
      chooseAunt?: AssignedAunt;
      auntList: AssignedAunt[];
      callback?: (aunt: AssignedAunt) => void;
    };
  }
}
