import { screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { openScreen, shown, tap, toasts, type } from '../../../simulator/phone/openScreen';

const LIST = '/b/order/queryPageList';
const PAY_INFO = '/b/order/updatePayInfo';
const PAY = '/core/pay/payOrderByOffline';
const INFO = '/b/order/updateAdditionalInfo';

test('orders and their counts follow the filters, and a closed order changes in its place', async () => {
  const backend = await openScreen('CleaningHome');
  await tap('订单');
  await tap(/^待支付\(/);
  await tap(/^新订单/);
  const last = { orderType: null, combineState: 0, newFlag: 1, pageNum: 0 };
  expect(backend.bodiesTo(LIST).at(-1)).toMatchObject(last);
  expect(backend.bodiesTo('/b/order/countStatistics')).toHaveLength(2);

  await tap(/^新订单/);
  await tap(screen.getAllByText('关闭订单')[0]!);
  expect(screen.getAllByText(/^已取消/)).toHaveLength(1);
});

test('an order is paid into an account, whose code the client scans first', async () => {
  const backend = await openScreen('CollectMoney', { orderId: 'D202600001', buyerUserId: '50001' });
  await tap('确定');
  await tap('请选择收款方式');
  await tap('微信');
  await tap('确定');
  await tap('确定收款成功');
  expect(toasts()).toEqual(['请选择收款方式', '请输入支付金额']);
  await type('请输入支付金额', '168');
  backend.answers[PAY] = () => {
    throw new ApiFailure('订单已支付，请勿重复操作');
  };
  await tap('确定');
  await tap('确定收款成功');
  expect(shown().name).toBe('CollectMoney');
  delete backend.answers[PAY];
  await tap('确定');
  await tap('确定收款成功', 2000);
  expect(backend.bodiesTo(PAY_INFO)[1]).toEqual({ id: 'D202600001', payCash: 16800, payType: 2 });
  expect(shown().name).toBe('EmptyPageHint');
});

test('a balance that is too small gives way to an account', async () => {
  const backend = await openScreen('CollectMoney', { orderId: 'D202600001', buyerUserId: '50001' });
  await tap(screen.getByRole('switch'));
  await type('请输入支付金额', '551');
  await tap('取消');
  expect(screen.getByText('请选择收款方式')).toBeTruthy();
  await type('请输入支付金额', '168');
  await tap(screen.getByRole('switch'));
  await tap('确定', 2000);
  expect(backend.bodiesTo(PAY_INFO)).toEqual([{ id: 'D202600001', payCash: 16800 }]);
  const client = await openScreen('ClientBalance', { id: '50001' }, { backend });
  expect(client).toBe(backend);
  expect(screen.getByText('382.00')).toBeTruthy();
});

test.each([
  [0, []],
  [1, [{ id: 'D1', channelNo: 'QD2', saleCommission: 1250, orderSource: '' }]],
])('the additional information of an order in state %i', async (state, sent) => {
  const backend = await openScreen('AdditionalInfo', {
    orderInfo: { id: 'D1', state, saleCommission: 1250 },
  });
  await type('请输入渠道编号', 'QD2');
  await tap('确定');
  expect(backend.bodiesTo(INFO)).toEqual(sent);
  expect(toasts()).toEqual(state ? [expect.any(String)] : ['请选择付款账户']);
});
