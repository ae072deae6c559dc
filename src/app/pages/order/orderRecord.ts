import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import { yuanOf } from '../../../services/values/money';
import { timeTool } from '../../../services/publicTool/timeTool';
import type { Sent } from '../../../services/request/sent';
import { isEmpty } from '../../../services/values/checks';
import type { OrderRecord } from '../../../shared/order/api';

/** The company's settings for online refunds. */
export type RefundSettings = Sent<{
  /** 1 on, 0 off. */
  refundToggle: number;
  /** 1 refuses the cancellation here. */
  isPlatform: number;
  /** Address of the uploaded refund certificate. */
  payCertUrl: string;
}>;

export interface OrderRow {
  label: string;
  value?: string | number | null;
  /** Stands apart from the row above. */
  gap?: boolean;
  tag?: string;
  tagColor?: string;
}

enum OrderState {
  unpaid,
  paid,
  completed,
  cancelled,
}
const { unpaid, paid, completed, cancelled } = OrderState;

const states = [
  { tag: '待支付', tagColor: viewStyle.font.color.orange },
  { tag: '已支付', tagColor: viewStyle.colours.settled },
  { tag: '已完成', tagColor: viewStyle.font.color.main },
  { tag: '已取消', tagColor: viewStyle.font.color.c999 },
];

const isIn = ({ combineState }: Partial<OrderRecord>, ...among: OrderState[]) =>
  among.some((state) => isSame(combineState, state));

export const stateOf = (order: Partial<OrderRecord>) =>
  states.find((_, state) => isIn(order, state));

const money = (fen?: number | null) => (fen == null ? '' : `${yuanOf(fen, 2)}元`);
const time = timeTool.YYYY_MM_DD_HH_mm_ss;

/** What the page shows of an order, from top to bottom. */
export function orderRows(order: Partial<OrderRecord>): OrderRow[] {
  const { payState, payCash } = order;
  const [goods] = order.orderGoodsList ?? [];
  const offers = order.orderOfferList ?? [];
  const isCancelled = isIn(order, cancelled);
  const isRefunded = isCancelled && isSame(payState, 1);
  const when = (shown: boolean, row: OrderRow) => (shown ? [row] : []);
  return [
    { label: '客户昵称', value: order.buyerUserName, gap: true },
    { label: '手机号', value: order.buyerUserPhone },
    { label: '服务地址', value: order.orderAddress?.address },
    { label: '下单时间', value: time(order.addTime) },
    { label: '下单门店', value: order.shopName },
    { label: '商品名称', value: goods?.productName, gap: true },
    { label: '规格', value: goods?.attrContent },
    ...when(isSame(order.orderType, 0), { label: '用工时间', value: time(order.serviceTime) }),
    { label: '其他要求', value: order.requireInfo },
    { label: '商品单价', value: money(goods?.unitPrice) },
    { label: '数量', value: goods?.buyNum },
    { label: '订单金额', value: money(payCash), gap: true },
    {
      label: '活动信息',
      value: offers
        .map((offer) => `${offer.offerName ?? ''} 优惠:${money(offer.offerAmount)}`)
        .join('\n'),
    },
    { label: '优惠券', value: offers.map(({ offerName }) => offerName ?? '').join('\n') },
    { label: '优惠金额', value: money(order.offerAmount) },
    isSame(payState, 0)
      ? { label: '应付金额', value: money(payCash) }
      : { label: '实付金额', value: money(payCash), tag: isRefunded ? '已退款' : undefined },
    ...when(isIn(order, paid, completed, cancelled), {
      label: '付款时间',
      value: time(order.payTime),
    }),
    ...when(isCancelled, { label: '取消原因', value: order.closeReason, gap: true }),
    ...when(isIn(order, completed), { label: '完成时间', value: time(order.completeTime) }),
    ...when(isCancelled, { label: '取消时间', value: time(order.closeTime) }),
    ...when(isRefunded, { label: '退款金额', value: money(payCash) }),
  ];
}

export const mayComplete = (order: Partial<OrderRecord>) => isIn(order, paid);

export const mayCancel = (order: Partial<OrderRecord>) =>
  isSame(order.orderType, 0) && isIn(order, unpaid, paid);

/** Whether money goes back online, so that the company's refund settings decide. */
export const needsRefund = (order: OrderRecord) => isIn(order, paid) && !isSame(order.payCash, 0);

/** "confirm" lets the user go on; any other text says why not. Settings that say nothing decide nothing. */
export function refundAnswer(
  { refundToggle, isPlatform, payCertUrl }: RefundSettings,
  { isCollection }: OrderRecord,
): string | undefined {
  if (isSame(refundToggle, 0)) return '在线退款功能已关闭，订单取消失败!';
  if (!isSame(refundToggle, 1)) return undefined;
  if (isSame(isCollection, 1)) return 'confirm';
  if (!isSame(isCollection, 0)) return undefined;
  if (isSame(isPlatform, 1)) return '取消订单失败!';
  return isEmpty(payCertUrl) ? '您尚未上传退款证书!' : 'confirm';
}
