import { ask } from './askBackend';
import { createBackend } from './server';

test('an order for a fixed time waits for its workers once it is paid', async () => {
  const backend = createBackend();
  const counts = (of = backend) => ask(of, '/b/cleanserviceorder/countStatistics', { state: 1 });
  const { totalNum, unAssignNum } = await counts(createBackend());
  const order = await ask(backend, '/b/order/createInsteadOrder', {
    goodsList: [{ priceId: 4010, buyNum: 2 }],
    address: { name: '张女士', phone: '13900000001', city: '杭州市' },
    orderType: 0,
    payType: 2,
    payCash: 9000,
    serviceTime: '2026-12-24 14:30:00',
  });
  await ask(backend, '/core/pay/payOrderByOffline', { orderId: order.id });
  // The counts name all states, whichever of them is listed.
  expect(await counts()).toMatchObject({ totalNum: totalNum + 1, unAssignNum: unAssignNum + 1 });
  const visits = await ask(backend, '/b/cleanserviceorder/queryPageList', { bizNo: order.id });
  expect(visits.dataList).toMatchObject([{ customerName: '张女士', buyNum: 2, state: 0 }]);
});
