import { viewStyle } from '../../kit/theme/viewStyle';
import { yuanOf } from '../../services/money';
import { timeTool } from '../../services/publicTool/timeTool';
import type { Id } from '../../services/request/sent';
import { validator } from '../../services/validator';

/** An order that a buyer placed with the shop. Money is fen, times are epoch milliseconds. */
export interface OrderRecord {
  id: Id;
  /** 0 awaiting payment, 1 paid, 2 completed, 3 cancelled. */
  combineState: number;
  /** 0 unpaid, 1 paid. */
  payState: number;
  /** 0: has a time of service, and may be cancelled here. */
  orderType: number;
  /** 1: collected on the company's behalf. */
  isCollection: number;
  buyerUserName?: string;
  buyerUserPhone?: string;
  orderAddress?: { address?: string } | null;
  addTime?: number;
  serviceTime?: number;
  payTime?: number;
  completeTime?: number;
  closeTime?: number;
  shopName?: string;
  orderGoodsList?:
    { productName?: string; attrContent?: string; unitPrice?: number; buyNum?: number }[] | null;
  requireInfo?: string;
  payCash?: number;
  orderOfferList?: { offerName: string; offerAmount: number }[] | null;
  offerAmount?: number;
  closeReason?: string;
}

/** The company's settings for online refunds. */
export interface RefundSettings {
  /** 1 on, 0 off. */
  refundToggle?: number;
  /** 1 refuses the cancellation here. */
  isPlatform?: number;
  /** Address of the uploaded refund certificate. */
  payCertUrl?: string;
}

export interface OrderRow {
  label: string;
  value?: string | number;
  /** Stands apart from the row above. */
  gap?: boolean;
  tag?: string;
}

export const orderStates = [
  { text: '待支付', color: '#F76E3C' },
  { text: '已支付', color: '#3EC07D' },
  { text: '已完成', color: viewStyle.color.mainColor },
  { text: '已取消', color: '#999999' },
];

const money = (fen?: number | null) => (fen == null ? '' : `${yuanOf(fen, 2)}元`);
const time = timeTool.YYYY_MM_DD_HH_mm_ss;

/** What the page shows of an order, from top to bottom. An order that is not there yet has empty rows. */
export function orderRows(order: Partial<OrderRecord>): OrderRow[] {
  const { combineState: state, payState, payCash } = order;
  const [goods] = order.orderGoodsList ?? [];
  const offers = order.orderOfferList ?? [];
  const isPaid = state === 1 || state === 2 || state === 3;
  const isRefunded = state === 3 && payState === 1;
  const when = (shown: boolean, row: OrderRow) => (shown ? [row] : []);
  return [
    { label: '客户昵称', value: order.buyerUserName, gap: true },
    { label: '手机号', value: order.buyerUserPhone },
    { label: '服务地址', value: order.orderAddress?.address },
    { label: '下单时间', value: time(order.addTime) },
    { label: '下单门店', value: order.shopName },
    { label: '商品名称', value: goods?.productName, gap: true },
    { label: '规格', value: goods?.attrContent },
    ...when(order.orderType === 0, { label: '用工时间', value: time(order.serviceTime) }),
    { label: '其他要求', value: order.requireInfo },
    { label: '商品单价', value: money(goods?.unitPrice) },
    { label: '数量', value: goods?.buyNum },
    { label: '订单金额', value: money(payCash), gap: true },
    {
      label: '活动信息',
      value: offers
        .map((offer) => `${offer.offerName} 优惠:${money(offer.offerAmount)}`)
        .join('\n'),
    },
    { label: '优惠券', value: offers.map(({ offerName }) => offerName).join('\n') },
    { label: '优惠金额', value: money(order.offerAmount) },
    payState === 0
      ? { label: '应付金额', value: money(payCash) }
      : { label: '实付金额', value: money(payCash), tag: isRefunded ? '已退款' : undefined },
    ...when(isPaid, { label: '付款时间', value: time(order.payTime) }),
    ...when(state === 3, { label: '取消原因', value: order.closeReason, gap: true }),
    ...when(state === 2, { label: '完成时间', value: time(order.completeTime) }),
    ...when(state === 3, { label: '取消时间', value: time(order.closeTime) }),
    ...when(isRefunded, { label: '退款金额', value: money(payCash) }),
  ];
}

export const mayComplete = ({ combineState }: Partial<OrderRecord>) => combineState === 1;

export const mayCancel = ({ combineState, orderType }: Partial<OrderRecord>) =>
  orderType === 0 && (combineState === 0 || combineState === 1);

/** Whether money goes back online, so that the company's refund settings decide. */
export const needsRefund = ({ combineState, payCash }: OrderRecord) =>
  combineState === 1 && payCash !== 0;

/** "confirm" lets the user go on; any other text says why not. Settings that say nothing decide nothing. */
export function refundAnswer(
  { refundToggle, isPlatform, payCertUrl }: RefundSettings,
  { isCollection }: OrderRecord,
): string | undefined {
  if (refundToggle === 0) return '在线退款功能已关闭，订单取消失败!';
  if (refundToggle !== 1) return undefined;
  if (isCollection === 1) return 'confirm';
  if (isCollection !== 0) return undefined;
  if (isPlatform === 1) return '取消订单失败!';
  return validator.isEmpty(payCertUrl) ? '您尚未上传退款证书!' : 'confirm';
}
