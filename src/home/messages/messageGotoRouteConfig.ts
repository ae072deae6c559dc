import type { RouteName } from '../../services/navigation/routeGroup';

export interface MessageGotoRoute {
  readonly pageType: number;
  readonly name: string;
  /** Empty where the page type has no screen. */
  readonly route: RouteName | '';
  /** Parameter that takes the message's `id`; empty or absent when the screen takes none. */
  readonly key?: string;
  /** Fixed parameters to add. */
  readonly otherParam?: Readonly<Record<string, unknown>>;
}

/** Which screen a message's page type opens. The Android host gets a copy at start-up. */
export const MessageGotoRouteConfig: readonly MessageGotoRoute[] = [
  { pageType: 1, name: '线索单详情', route: 'ClueDetails', key: 'clueId' },
  { pageType: 2, name: '阿姨详情', route: 'AuntDetail', key: 'id' },
  {
    pageType: 3,
    name: '合同详情',
    route: 'ContractDetail',
    key: 'id',
  },
  { pageType: 4, name: '雇主详情', route: 'ClueDetails', key: 'clueId' },
  { pageType: 5, name: '订单详情', route: 'OrderDetail', key: 'orderId' },
  {
    pageType: 6,
    name: '保险单详情',
    route: 'InsuranceOrderDetailPage',
    key: 'orderNo',
  },
  { pageType: 7, name: '体检单详情', route: '', key: '' },
  { pageType: 8, name: '征信详情', route: 'queryResult', key: 'tradeNo' },
  { pageType: 9, name: '投诉单详情', route: '', key: '' },
  { pageType: 10, name: '阿姨详情', route: 'AuntDetail', key: 'id' },
  { pageType: 11, name: '公司详情', route: '', key: '' },
  { pageType: 12, name: '门店详情', route: 'ShopDetail', key: 'shopCode' },
  {
    pageType: 13,
    name: '面试单详情',
    route: 'ClueDetails',
    key: 'clueId',
  },
  {
    pageType: 14,
    name: '服务单详情',
    route: 'WorkOrderDetail',
    key: 'serverOrderId',
  },
  {
    pageType: 15,
    name: '阿姨评价',
    route: 'AuntEvaluateList',
    key: 'auntId',
  },
  {
    pageType: 16,
    name: '门店余额',
    route: 'ExtractingMoneyAccount',
    key: 'messageType',
  },
  { pageType: 17, name: '业务统计', route: 'statistics' },
  {
    pageType: 18,
    name: '合单详情',
    route: 'HeDanDetails',
    key: 'id',
  },
  { pageType: 19, name: '短信营销', route: 'smsMarketing', key: '' },
  { pageType: 20, name: '法律咨询', route: 'LegalAdvice', key: '' },
  { pageType: 102, name: '诚信次数', route: 'AuntManage', key: '' },
];
