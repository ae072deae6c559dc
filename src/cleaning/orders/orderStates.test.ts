/*
 * Checks which buttons an order offers, and in which sequence, and how its state is worded.
 */
import { orderButtons, orderStateText } from './orderStates';

// With 5 of 6 uses spent a package can still be appointed, with 6 of 6 it can't.
test.each([
  [{}, '联系客户'],
  [{ combineState: 0 }, '联系客户 关闭订单 新建预约'],
  [{ combineState: 0, serviceOrderNum: 1 }, '联系客户 关闭订单 预约记录'],
  [{ combineState: 1 }, '联系客户'],
  [{ combineState: 2 }, '再来一单 联系客户'],
  [{ combineState: 3, orderType: 2 }, '联系客户'],
  [{ combineState: 1, orderType: 2, totalGoodsNum: 6, usedGoodsNum: 5 }, '联系客户 新建预约'],
  [{ combineState: 1, orderType: 2, totalGoodsNum: 6, usedGoodsNum: 6 }, '联系客户'],
])('%j offers %s', (order, texts) => {
  const buttons = orderButtons({ id: 1, ...order });
  expect(buttons.map(({ text }) => text).join(' ')).toBe(texts);
});

// A state that comes as text reads like its number; an unknown one or none reads as empty.
test.each([
  [0, '待支付'],
  ['3', '已取消'],
  [7, ''],
  [null, ''],
])('state %j reads "%s"', (combineState, text) =>
  expect(orderStateText({ combineState: combineState as number })).toBe(text),
);
