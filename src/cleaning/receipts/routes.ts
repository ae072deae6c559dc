import type { Id } from '../../services/request/sent';
import { urlRow } from '../../services/urlTable';
import type { AuntAssignRecord, CleanServiceOrder } from '../visits/records';

export const TRouterNameEnum_ReceiptPayment = {
  MoreCollectMoney: 'MoreCollectMoney',
  ChooseAuntBySimple: 'ChooseAuntBySimple',
} as const;

export const URLConfig_ReceiptPayment = [
  urlRow(
    'queryReceiptPaymentType',
    '/b/shoplibrary/queryPageList',
    '查询收付款类型',
    'MoreCollectMoney',
  ),
  urlRow(
    'addCustomReceiptPaymentType',
    '/b/shoplibrary/add',
    '添加自定义收付款类型',
    'MoreCollectMoney',
  ),
  urlRow('addReceiptPaymentRecord', '/b/shopbookkeep/add', '添加收付款记录', 'MoreCollectMoney'),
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
