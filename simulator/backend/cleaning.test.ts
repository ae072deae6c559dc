/*
 * Follows cleaning orders through several requests of the simulated backend, from creation and
 * payment to visits and cancellation. Each test starts with its own backend and looks only at
 * answers, so it checks that orders, visits and client balances stay in step.
 */
import { ask } from './askBackend';
import { createBackend } from './server';

test('an order for a fixed time waits for its workers once it is paid', async () => {
  const backend = createBackend();
  const counts = (of = backend) => ask(of, '/b/cleanserviceorder/countStatistics', { state: 1 });
  // The starting figures come from a second, untouched backend, which relies on both beginning
  // with the same data.
  const { totalNum, unAssignNum } = await counts(createBackend());
  const order = await ask(backend, '/b/order/createInsteadOrder', {
    goodsList: [{ priceId: 4010, buyNum: 2 }],
    address: { name: '张女士', phone: '13900000001', city: '杭州市' },
    orderType: 0,
    payType: 2,
    payCash: 9000,
    serviceTime: '2026-12-24 14:30:00',
  });
  const visitsOf = async (bizNo: string) =>
    (await ask(backend, '/b/cleanserviceorder/queryPageList', { bizNo })).dataList;
  const pay = (orderId: string) => ask(backend, '/core/pay/payOrderByOffline', { orderId });

  await pay(order.id);
  // The counts name all states, whichever of them is listed.
  expect(await counts()).toMatchObject({ totalNum: totalNum + 1, unAssignNum: unAssignNum + 1 });
  expect(await visitsOf(order.id)).toMatchObject([{ customerName: '张女士', buyNum: 2, state: 0 }]);

  // One that was there from the start; and a package, whose visits are booked one by one.
  const [service, pack] = ['D202600001', 'D202600006'];
  // Both orders get their payment details first; paying them follows only after the package has a
  // visit booked.
  for (const id of [service, pack]) {
    await ask(backend, '/b/order/updatePayInfo', { id, payCash: 100, payType: 2 });
  }
  await ask(backend, '/b/cleanserviceorder/add', { bizNo: pack, buyNum: 1, serviceTime: 1 });
  await pay(service);
  await pay(pack);
  expect(await visitsOf(service)).toMatchObject([{ state: 0, payState: 1 }]);
  // Still exactly one visit: payment marks the booked one as paid but adds none for a package,
  // whereas the service above got its visit by being paid.
  expect(await visitsOf(pack)).toMatchObject([{ state: 0, payState: 1 }]);
});

test('a visit that is called off gives its use back, a cancelled order the balance', async () => {
  const backend = createBackend();
  const [client] = (await ask(backend, '/b/customer/queryPageInfoList')).dataList;
  const order = await ask(backend, '/b/order/createInsteadOrder', {
    goodsList: [{ priceId: 4310, buyNum: 1 }],
    address: { name: client.name, phone: client.phone },
    customerId: client.id,
    orderType: 2,
    payCash: client.balance,
  });
  // Gives the balance and the uses still open, so that one comparison covers both.
  const left = async () => {
    const { balance } = await ask(backend, '/b/customer/query', { id: client.id });
    const { totalGoodsNum, usedGoodsNum } = await ask(backend, '/b/order/queryInfo', order);
    return [balance, totalGoodsNum - usedGoodsNum];
  };
  await ask(backend, '/core/pay/payOrderByOffline', { orderId: order.id });
  const visit = { bizNo: order.id, priceId: 4010, buyNum: 1, serviceTime: 1 };
  await ask(backend, '/b/cleanserviceorder/add', visit);
  // The order cost the whole balance, leaving 0, and one of 24 uses is booked, leaving 23.
  expect(await left()).toEqual([0, 23]);

  const { dataList } = await ask(backend, '/b/cleanserviceorder/queryPageList', visit);
  await ask(backend, '/b/cleanserviceorder/cancel', { id: dataList[0].id });
  expect(await left()).toEqual([0, 24]);
  await ask(backend, '/b/order/cancel', { id: order.id });
  expect(await left()).toEqual([client.balance, 24]);
});
