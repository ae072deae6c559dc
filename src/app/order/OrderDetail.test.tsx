import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Backend } from '../../../simulator/backend/server';
import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { startPhone } from '../../../simulator/phone/testPhone';
import { OverlayHost } from '../../services/overlay';
import { OrderDetail } from './OrderDetail';
import { mayCancel, mayComplete, orderRows, refundAnswer, type OrderRecord } from './orderRecord';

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

describe('the screen', () => {
  let backend: Backend;
  const navigation = { goBack: jest.fn(), isFocused: () => true };
  const callBack = jest.fn();
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  const press = async (text: string) => {
    fireEvent.press(screen.getAllByText(text).at(-1)!);
    await settle();
  };
  const open = async (changes: Partial<OrderRecord> = {}) => {
    backend.answers['/b/order/queryInfo'] = () => ({ ...order, ...changes });
    render(
      <>
        <OrderDetail
          navigation={navigation as never}
          route={{ params: { orderId: 'D1', callBack } }}
        />
        <OverlayHost />
      </>,
    );
    await settle();
  };

  beforeEach(() => {
    backend = startPhone('ios');
    jest.clearAllMocks();
  });

  test('completes once, tells its caller and leaves', async () => {
    backend.answers['/b/order/complete'] = () => null;
    await open();
    const button = screen.getByText('完成订单');
    fireEvent.press(button);
    fireEvent.press(button);
    await settle();
    expect(backend.requestsTo('/b/order/complete').map(({ body }) => body)).toEqual([{ id: 'D1' }]);
    expect(hostFeedback.toast).toBe('操作成功');
    expect(callBack.mock.calls).toEqual([[true]]);
    expect(navigation.goBack).toHaveBeenCalledTimes(1);
  });

  test('cancels a paid order after asking, with an empty reason too; a failure leaves all as it was', async () => {
    await open();
    await press('取消订单');
    await press('确定取消');
    fireEvent.changeText(screen.getByPlaceholderText('请输入取消原因'), '改期');
    await press('再想想');
    await press('取消订单');
    await press('确定取消');
    expect(screen.getByDisplayValue('改期')).toBeTruthy();
    fireEvent.changeText(screen.getByPlaceholderText('请输入取消原因'), '');
    backend.state = 'error';
    await press('确定取消');
    expect(hostFeedback.toast).toBe('系统繁忙，请稍后再试');
    expect(navigation.goBack).not.toHaveBeenCalled();
    expect(backend.requestsTo('/b/order/cancel')[0]!.body).toEqual({ id: 'D1', closeReason: '' });
  });

  test('asks for no refund settings where nothing is paid back', async () => {
    await open({ payCash: 0 });
    await press('取消订单');
    expect(screen.getByPlaceholderText('请输入取消原因')).toBeTruthy();
    expect(backend.requestsTo('/crm/globalconfig/query')).toEqual([]);
  });

  test('a failed load can be tried again', async () => {
    backend.state = 'error';
    await open();
    expect(hostFeedback.toast).toBe('系统繁忙，请稍后再试');
    backend.state = 'ok';
    await press('重新加载');
    expect(screen.getByText('已支付')).toBeTruthy();
    expect(screen.queryByText('重新加载')).toBeNull();
  });
});
