import { fireEvent, screen } from '@testing-library/react-native';
import {
  after,
  openScreen,
  routes,
  shown,
  tap,
  toasts,
  type,
} from '../../../../simulator/phone/openScreen';
import { ApiFailure } from '../../../../simulator/backend/handlers';
import { navigationRef } from '../../../services/navigation/navigationRef';
import type { OrderRecord } from '../../../shared/order/api';
import { mayCancel, mayComplete, orderRows, refundAnswer } from './orderRecord';

const order: OrderRecord = {
  id: 'D1',
  combineState: 1,
  payState: 1,
  orderType: 0,
  isCollection: 1,
  payCash: 19990,
};
const rowsOf = (changes: Partial<OrderRecord>) =>
  Object.fromEntries(orderRows({ ...order, ...changes }).map((row) => [row.label, row]));

test('rows depend on the state of the order', () => {
  const offers = [
    { offerName: '新客立减', offerAmount: 500 },
    { offerName: '会员券', offerAmount: 1050 },
  ];
  const cancelled = rowsOf({ combineState: 3, orderOfferList: offers, orderGoodsList: null });
  expect(cancelled['实付金额']).toMatchObject({ value: '199.90元', tag: '已退款' });
  expect(cancelled['退款金额']!.value).toBe('199.90元');
  expect(cancelled['活动信息']!.value).toBe('新客立减 优惠:5.00元\n会员券 优惠:10.50元');
  expect(cancelled['优惠券']!.value).toBe('新客立减\n会员券');
  expect(cancelled['商品单价']!.value).toBe('');
  expect(cancelled).toHaveProperty('用工时间');
  const unpaid = rowsOf({ combineState: 0, payState: 0, orderType: 2 });
  expect(unpaid).toHaveProperty('应付金额');
  for (const label of ['实付金额', '付款时间', '用工时间', '完成时间', '退款金额']) {
    expect(unpaid).not.toHaveProperty(label);
  }
});

test.each([
  [0, 0, ['cancel']],
  [0, 2, []],
  [1, 0, ['complete', 'cancel']],
  [1, 2, ['complete']],
  [2, 0, []],
  [3, 0, []],
])('an order in state %i of type %i offers %j', (combineState, orderType, buttons) => {
  const shown = { ...order, combineState, orderType };
  expect([
    ...(mayComplete(shown) ? ['complete'] : []),
    ...(mayCancel(shown) ? ['cancel'] : []),
  ]).toEqual(buttons);
});

test.each([
  [{ refundToggle: 0 }, 1, '在线退款功能已关闭，订单取消失败!'],
  [{ refundToggle: 1, isPlatform: 1 }, 1, 'confirm'],
  [{ refundToggle: 1, isPlatform: 1, payCertUrl: 'a' }, 0, '取消订单失败!'],
  [{ refundToggle: 1, isPlatform: 0, payCertUrl: ' ' }, 0, '您尚未上传退款证书!'],
  [{ refundToggle: 1, payCertUrl: 'a' }, 0, 'confirm'],
  [{}, 1, undefined],
  [{ refundToggle: 1 }, undefined, undefined],
])('refund settings %j for a collection of %s answer %s', (settings, isCollection, answer) => {
  expect(refundAnswer(settings, { ...order, isCollection: isCollection! })).toBe(answer);
});

const open = (changes: Partial<OrderRecord> = {}, callBack = jest.fn()) =>
  openScreen(
    'OrderDetail',
    { orderId: 'D1', callBack },
    {
      answers: {
        '/b/order/queryInfo': () => ({ ...order, ...changes }),
        '/b/order/complete': () => null,
        '/b/order/cancel': () => null,
        '/crm/globalconfig/query': () => ({ refundToggle: 1 }),
      },
    },
  );

test('completes once, tells its caller and leaves', async () => {
  const callBack = jest.fn();
  const backend = await open({ combineState: '1' as never, orderType: '0' as never }, callBack);
  screen.getByText('用工时间');
  await after(500, () => {
    fireEvent.press(screen.getByText('完成订单'));
    fireEvent.press(screen.getByText('完成订单'));
  });
  expect(backend.bodiesTo('/b/order/complete')).toEqual([{ id: 'D1' }]);
  expect(toasts()).toEqual(['操作成功']);
  expect(callBack.mock.calls).toEqual([[true]]);
  expect(routes()).toEqual(['EmptyPageHint']);
});

test('covered while it is completed, it leaves once it shows again', async () => {
  await open();
  await after(500, () => {
    fireEvent.press(screen.getByText('完成订单'));
    navigationRef.navigate('Remind');
  });
  expect(routes()).toEqual(['EmptyPageHint', 'OrderDetail', 'Remind']);
  await after(500, () => navigationRef.goBack());
  expect(routes()).toEqual(['EmptyPageHint']);
});

test('cancels a paid order after asking, with an empty reason too; a failure leaves all as it was', async () => {
  const backend = await open();
  await tap('取消订单');
  await tap('确定取消');
  await type('请输入取消原因', '改期');
  await tap('再想想');
  await tap('取消订单');
  await tap('确定取消');
  screen.getByDisplayValue('改期');
  await type('请输入取消原因', '');
  backend.answers['/b/order/cancel'] = () => {
    throw new ApiFailure('系统繁忙');
  };
  await tap('确定取消');
  expect(toasts()).toEqual(['系统繁忙']);
  expect(backend.bodiesTo('/b/order/cancel')).toEqual([{ id: 'D1', closeReason: '' }]);
  expect(shown().name).toBe('OrderDetail');
});

test('asks for no refund settings where nothing is paid back, and nothing once it has gone', async () => {
  const backend = await open({ payCash: 0 });
  await tap('取消订单');
  screen.getByPlaceholderText('请输入取消原因');
  expect(backend.requestsTo('/crm/globalconfig/query')).toEqual([]);

  await open();
  await after(500, () => {
    fireEvent.press(screen.getByText('取消订单'));
    navigationRef.goBack();
  });
  expect(screen.queryByText('再想想')).toBeNull();
});

test('an order that its buyer has paid meanwhile is not cancelled without a refund', async () => {
  const told = '订单已支付，请核对后再操作';
  const unpaid = { combineState: 0, payState: 0 };
  const early = await open(unpaid);
  early.answers['/b/order/queryInfo'] = () => order;
  await tap('取消订单');
  expect(toasts()).toEqual([told]);
  expect(screen.queryByPlaceholderText('请输入取消原因')).toBeNull();

  const late = await open(unpaid);
  await tap('取消订单');
  late.answers['/b/order/queryInfo'] = () => order;
  await tap('确定取消');
  expect(toasts()).toEqual([told]);
  expect(late.bodiesTo('/b/order/cancel')).toEqual([]);
  await tap('取消订单');
  screen.getByText(/钱款将原路退还给用户/);
});

test('a failed load can be tried again', async () => {
  const backend = await openScreen('OrderDetail', { orderId: 'D1' }, { state: 'error' });
  expect(toasts()).toEqual(['系统繁忙，请稍后再试']);
  backend.state = 'ok';
  backend.answers['/b/order/queryInfo'] = () => order;
  await tap('刷新');
  screen.getByText('已支付');
});

test('an order whose end was not answered shows that it has ended', async () => {
  const backend = await openScreen('OrderDetail', { orderId: 'D202600002' }, { state: 'lost' });
  await tap('完成订单', 2000);
  screen.getByText('已完成');
  expect(screen.queryByText('完成订单')).toBeNull();
  expect(backend.requestsTo('/b/order/complete')).toHaveLength(1);
});
