/*
 * Drives whole screens against a simulated backend: a test opens a screen, taps and types by the
 * visible texts, and then checks the bodies that were sent, the toasts and the screen shown. A
 * colleague's change is played by replacing or mutating an answer between two steps, so the place
 * of that line within a test matters. `backend.state` plays a slow, failing or lost connection.
 * `EmptyPageHint` is where a screen that was opened directly ends up when it is left.
 */
import { screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { pressBack } from '../../../simulator/phone/BackHandler';
import { after, openScreen, shown, tap, toasts, type } from '../../../simulator/phone/openScreen';

const LIST = '/b/order/queryPageList';
const ORDER = '/b/order/queryInfo';
const PAY_INFO = '/b/order/updatePayInfo';
const PAY = '/core/pay/payOrderByOffline';
const INFO = '/b/order/updateAdditionalInfo';

test('orders and their counts follow the filters, and a closed order changes in its place', async () => {
  const backend = await openScreen('CleaningHome');
  await tap('订单');
  // The count in brackets varies, so only the start is matched; the bracket tells the chip from a
  // bare 待支付.
  await tap(/^待支付\(/);
  await tap(/^新订单/);
  // A change of filters starts again at the first page.
  const last = { orderType: null, combineState: 0, newFlag: 1, pageNum: 0 };
  expect(backend.bodiesTo(LIST).at(-1)).toMatchObject(last);
  // Once on opening and once for the state; the switch for new orders asks for no new counts.
  expect(backend.bodiesTo('/b/order/countStatistics')).toHaveLength(2);

  await tap(/^新订单/);
  const closings = screen.getAllByText('关闭订单');
  // The list gets no answer from here on, so what changes after the closing can come only from the
  // change made to the row in place.
  backend.answers[LIST] = () => new Promise(() => {});
  await tap(closings[0]!);
  // Also before its record has come anew: a second closing would be refused.
  expect(screen.getAllByText(/^已取消/)).toHaveLength(1);
  expect(screen.getAllByText('关闭订单')).toHaveLength(closings.length - 1);
});

test('remarks of an order are edited only once they were read', async () => {
  const backend = await openScreen(
    'CleanOrderDetail',
    { orderId: 'D202600001' },
    { state: 'error' },
  );
  // The reading has failed, so there is no remark to start from and no button to edit one.
  expect(screen.queryByLabelText('编辑服务提醒')).toBeNull();
  backend.state = 'ok';
  await tap('刷新');
  await tap('编辑服务提醒');
  expect(shown().params).toMatchObject({ remark: '小区南门进，提前十分钟联系客户' });
});

test('flags and times that come as texts count as what they are', async () => {
  await openScreen(
    'CleanOrderDetail',
    { orderId: 'D1' },
    {
      answers: {
        // The text '0' is truthy in JavaScript. Were `isInsteadOrder` taken as it comes, 收钱 would
        // open the payment, as it does for the value 1 in a later test.
        [ORDER]: () => ({
          id: 'D1',
          combineState: '0',
          isInsteadOrder: '0',
          addTime: String(Date.now()),
        }),
      },
    },
  );
  expect(screen.getByText('编辑附加信息')).toBeTruthy();
  await tap('收钱');
  expect(shown().name).toBe('CleanOrderDetail');
});

test('a typed remark is not left by mistake, and a saved one without a question', async () => {
  await openScreen('SaleRemarked', { orderId: 'D202600001', remark: '已回访' });
  await type('备注信息仅商家可见', '已返工');
  // Going back with unsaved text asks first, and 取消 in that question stays on the screen with the
  // text kept.
  await after(500, pressBack);
  expect(screen.getByText('内容尚未保存，确认要退出吗？')).toBeTruthy();
  await tap('取消');
  await tap('确定');
  await after(500, pressBack);
  expect(shown().name).toBe('EmptyPageHint');
});

test('a remark that a colleague has emptied meanwhile is told, and written anew', async () => {
  let afterSaleRemark: string | null = '已回访';
  const answers = { [ORDER]: () => ({ id: 'D1', afterSaleRemark }) };
  const backend = await openScreen('SaleRemarked', { orderId: 'D1' }, { answers });
  await type('备注信息仅商家可见', '已回访，已返工');
  // Changed after the screen has read 已回访, so only the reading before the save can notice it.
  afterSaleRemark = null;
  await tap('确定', 500);
  expect(toasts()).toEqual(['同事刚刚把售后备注清空了，请核对后再保存']);
  await tap('确定', 500);
  // Just one body: the first press only warned, and the second saved the text as typed.
  expect(backend.bodiesTo('/b/order/updateAfterSaleRemark')).toMatchObject([
    { afterSaleRemark: '已回访，已返工' },
  ]);
});

test('nobody is asked whether to leave while the remark is being saved, nor after', async () => {
  const order = { id: 'D1', afterSaleRemark: '已回访' };
  // `setTimeout` hands its third argument on to `resolve`, so this yields the order after two
  // seconds.
  const slowly = () => new Promise((resolve) => setTimeout(resolve, 2000, order));
  const answers = { [ORDER]: () => order };
  const backend = await openScreen('SaleRemarked', { orderId: 'D1' }, { answers });
  await type('备注信息仅商家可见', '已返工');
  // It is read once more before.
  Object.assign(backend.answers, { [ORDER]: slowly, '/b/order/updateAfterSaleRemark': slowly });
  await tap('确定');
  // Falls into the two seconds of the second reading, before the save itself has begun.
  await after(500, pressBack);
  expect(screen.queryByText('内容尚未保存，确认要退出吗？')).toBeNull();
  expect(shown().name).toBe('SaleRemarked');
  await after(2000);
  // Reading and saving take two seconds each, so both are over by now and the screen has left by
  // itself.
  await after(4000);
  expect(shown().name).toBe('EmptyPageHint');
  expect(screen.queryByText('内容尚未保存，确认要退出吗？')).toBeNull();
});

test('an order is paid into an account, whose code the client scans first', async () => {
  const backend = await openScreen('CollectMoney', { orderId: 'D202600001', buyerUserId: '50001' });
  // Too early on purpose: this press lacks the account and the one after 微信 lacks the amount,
  // which gives the two toasts in that sequence.
  await tap('确定');
  await tap('请选择收款方式');
  await tap('微信');
  await tap('确定');
  expect(toasts()).toEqual(['请选择收款方式', '请输入支付金额']);
  await type('请输入支付金额', '168');
  // A plain refusal and not a lost answer, so the screen stays open for another try.
  backend.answers[PAY] = () => {
    throw new ApiFailure('订单已支付，请勿重复操作');
  };
  await tap('确定');
  await tap('确定收款成功');
  expect(shown().name).toBe('CollectMoney');
  // Gives the path back to the simulator's own answer.
  delete backend.answers[PAY];
  await tap('确定');
  await tap('确定收款成功', 2000);
  // The second body, since each try stores the payment before booking it. 168 is sent as 16800.
  expect(backend.bodiesTo(PAY_INFO)[1]).toEqual({ id: 'D202600001', payCash: 16800, payType: 2 });
  expect(shown().name).toBe('EmptyPageHint');
});

// The colleague is faster either before the code is shown or while the client is scanning it; both
// buttons have to look at the order again.
test.each(['确定', '确定收款成功'])(
  'a payment that a colleague has booked before "%s" leads back to the order',
  async (button) => {
    const params = { orderId: 'D202600001', buyerUserId: '50001' };
    const backend = await openScreen('CollectMoney', params);
    await tap('请选择收款方式');
    await tap('微信');
    await type('请输入支付金额', '168');
    // For the second case the first press must still find the order unpaid, or 确定收款成功 wouldn't
    // appear.
    if (button !== '确定') await tap('确定');
    backend.answers[ORDER] = () => ({ id: 'D202600001', combineState: 1 });
    await tap(button, 2500);
    expect(toasts()).toEqual(['订单已支付，请核对']);
    expect(shown().name).toBe('EmptyPageHint');
    // The state is checked before the payment is stored, so not even the way of paying was sent.
    expect(backend.bodiesTo(PAY_INFO)).toEqual([]);
  },
);

test('the client scans the code that a colleague has put in place of the chosen one', async () => {
  const backend = await openScreen('CollectMoney', { orderId: 'D202600001', buyerUserId: '50001' });
  await tap('请选择收款方式');
  await tap('微信');
  await type('请输入支付金额', '168');
  const qrcode = 'https://pictures.example/new.png';
  // Replaced after 微信 was chosen, so the old picture would show if the accounts weren't read again
  // on 确定.
  backend.answers['/b/companyacctsetting/queryShopList'] = () => [{ payType: 2, qrcode }];
  await tap('确定');
  expect(screen.getByLabelText('收款码').props.source.uri).toBe(qrcode);
});

test('a balance that is too small gives way to an account, once it is known', async () => {
  const backend = await openScreen(
    'CollectMoney',
    { orderId: 'D202600001', buyerUserId: '50001' },
    { state: 'slow' },
  );
  await tap(screen.getByRole('switch'));
  // One more than the client has: 382.00 remain at the end after 168 was paid, so the balance is
  // 550.
  await type('请输入支付金额', '551');
  // While the balance is unknown nothing may be said about its being too small.
  expect(screen.queryByText(/^账户余额不足/)).toBeNull();
  backend.state = 'ok';
  await after(5000);
  await tap('取消');
  expect(screen.getByText('请选择收款方式')).toBeTruthy();
  await type('请输入支付金额', '168');
  await tap(screen.getByRole('switch'));
  await tap('确定', 2000);
  // No `payType` means that the balance pays.
  expect(backend.bodiesTo(PAY_INFO)).toEqual([{ id: 'D202600001', payCash: 16800 }]);
  // The same backend is passed on, so that this screen shows the balance after the payment.
  const client = await openScreen('ClientBalance', { id: '50001' }, { backend });
  expect(client).toBe(backend);
  expect(screen.getByText('382.00')).toBeTruthy();
});

// A commission of 1250 has no account to be paid from. In state 0 that stops the saving; in state
// 1 the rest is still sent, with the commission as it was.
test.each([
  [0, []],
  [1, [{ id: 'D1', channelNo: 'QD2', saleCommission: 1250, orderSource: '' }]],
])('the additional information of an order in state %i', async (state, sent) => {
  const orderInfo = { id: 'D1', state, saleCommission: 1250 };
  const answers = { [ORDER]: () => orderInfo };
  const backend = await openScreen('AdditionalInfo', { orderInfo }, { answers });
  await type('请输入渠道编号', 'QD2');
  await tap('确定');
  expect(backend.bodiesTo(INFO)).toEqual(sent);
  expect(toasts()).toEqual(state ? [expect.any(String)] : ['请选择付款账户']);
});

test('an order that a colleague has booked meanwhile is neither paid again nor closed', async () => {
  const order = { id: 'D1', combineState: 0, isInsteadOrder: 1, buyerUserId: '50001' };
  const paid = { ...order, combineState: 1 };
  const backend = await openScreen(
    'CleanOrderDetail',
    { orderId: 'D1' },
    { answers: { [ORDER]: () => order } },
  );
  await tap('收钱');
  await tap('请选择收款方式');
  await tap('微信');
  await type('请输入支付金额', '200');
  backend.answers[ORDER] = () => paid;
  await tap('确定');
  // The first press already finds the order paid, so the step with the code isn't reached.
  expect(screen.queryByText('确定收款成功')).toBeNull();
  // Unpaid again for one press, to get to the second button before the colleague's payment shows
  // up.
  backend.answers[ORDER] = () => order;
  await tap('确定');
  backend.answers[ORDER] = () => paid;
  await tap('确定收款成功');
  expect(backend.bodiesTo(PAY_INFO)).toEqual([]);

  backend.answers[ORDER] = () => order;
  await openScreen('CleanOrderDetail', { orderId: 'D1' }, { backend });
  backend.answers[ORDER] = () => paid;
  await tap('关闭订单');
  expect(backend.bodiesTo('/b/order/cancel')).toEqual([]);
  expect(toasts()).toEqual(['订单已支付，请核对']);
  // The detail has taken over the new state after the refusal and no longer offers to collect
  // money.
  expect(screen.queryByText('收钱')).toBeNull();
});

/**
 * Each reading returns the very object that was passed in, so a test can mutate it to play a
 * change on the server.
 */
const openInfo = (order: { id: string }) =>
  openScreen(
    'AdditionalInfo',
    { orderInfo: order },
    { answers: { [ORDER]: () => order, [INFO]: () => null } },
  );

test('who sold an order is not written over a colleague who was faster', async () => {
  const order = { id: 'D1', state: 0, saleUserId: 1, saleUserName: '王敏' };
  const changed = { ...order, saleUserId: 2, saleUserName: '周倩', orderSource: '门店' };
  const backend = await openInfo(order);
  await type('请输入渠道编号', 'QD2');
  backend.answers[ORDER] = () => changed;
  await tap('确定');
  // Only the channel was typed here, so the seller and the source come from the colleague's
  // version. A missing commission is sent as 0.
  expect(backend.bodiesTo(INFO)).toEqual([
    { id: 'D1', channelNo: 'QD2', saleCommission: 0, saleUserId: 2, orderSource: '门店' },
  ]);
});

test('a commission that was typed over one of a colleague is not sent unseen', async () => {
  const order = { id: 'D1', state: 0, saleCommission: 1000, commissionPayType: 2 };
  const backend = await openInfo(order);
  await type('请输入销售提成', '20');
  backend.answers[ORDER] = () => ({ ...order, saleUserId: 2, saleCommission: 9900 });
  // A visit to the choice of accounts without choosing must not swallow the warning about the
  // commission.
  await tap('付款账户');
  await tap('返回');
  await tap('确定');
  expect(toasts()).toEqual(['同事刚刚把销售提成改为“99”，请核对后再保存']);
  await tap('确定');
  // The typed 20 wins as 2000 once the warning was shown, while the colleague's seller is kept.
  // One body shows that the first press sent nothing.
  expect(backend.bodiesTo(INFO)).toMatchObject([{ saleUserId: 2, saleCommission: 2000 }]);
});

test("an account that was stored without an answer is not told as a colleague's", async () => {
  const order = { id: 'D1', state: 0, saleCommission: 1000, commissionPayType: 2 };
  const backend = await openInfo(order);
  // Stores what was sent, so the next reading differs from what the screen first read although no
  // colleague was involved.
  backend.answers[INFO] = ({ body }) => void Object.assign(order, body);
  await tap('付款账户');
  await tap('现金');
  // The change is carried out but its answer doesn't arrive, hence the toast that it may have
  // succeeded.
  backend.state = 'lost';
  await tap('确定');
  backend.state = 'ok';
  Object.assign(order, { commissionPayTypeName: '现金' });
  await tap('确定');
  expect(toasts()).toEqual(['网络不好，可能已经成功，请先核对', '更新附加信息成功']);
});

test('the money of an order that has ended meanwhile stays as it was settled', async () => {
  const order = { id: 'D1', state: 0, saleCommission: 1000, commissionPayType: 2 };
  const backend = await openInfo(order);
  await type('请输入销售提成', '20');
  await type('请输入渠道编号', 'QD2');
  // The order ends after the typing. The commission then goes out as the stored 1000 and not the
  // typed 2000, while the channel is still saved.
  order.state = 1;
  await tap('确定');
  expect(backend.bodiesTo(INFO)).toMatchObject([{ channelNo: 'QD2', saleCommission: 1000 }]);
  expect(toasts().at(-1)).toBe('订单已结束，销售归属、销售提成、付款账户没有修改');
});

test('a remark is read again before it is edited where its last reading has failed', async () => {
  const backend = await openScreen('CleanOrderDetail', { orderId: 'D202600001' });
  await tap('编辑售后备注');
  await type('备注信息仅商家可见', '已返工');
  await tap('确定');
  // Set after the save, so it is the detail's own reading on return that fails.
  backend.answers[ORDER] = () => {
    throw new ApiFailure('系统繁忙');
  };
  await after(5000);
  expect(shown().name).toBe('CleanOrderDetail');
  delete backend.answers[ORDER];
  await tap('编辑售后备注');
  // The saved text can come only from a new reading on the tap, as the one before it failed.
  expect(screen.getByDisplayValue('已返工')).toBeTruthy();
});

test('a balance that a colleague has used is shown as it is after the refusal', async () => {
  const backend = await openScreen('CollectMoney', { orderId: 'D202600001', buyerUserId: '50001' });
  await tap(screen.getByRole('switch'));
  await type('请输入支付金额', '168');
  // Now 10, too little for 168. The screen learns of it only by asking again after the refusal.
  backend.answers['/b/customerofflineaccount/queryOffline'] = () => ({ balance: 1000 });
  backend.answers[PAY] = () => {
    throw new ApiFailure('账户余额不足');
  };
  await tap('确定');
  await after(1500);
  expect(screen.getByText('账户余额：¥10')).toBeTruthy();
});

test('a balance is not too small for the payment that is being taken from it', async () => {
  const backend = await openScreen('CollectMoney', { orderId: 'D202600001', buyerUserId: '50001' });
  await tap(screen.getByRole('switch'));
  await type('请输入支付金额', '300');
  backend.answers[PAY] = () => {
    // The money is gone before the answer arrives: 550 less 300 leaves 250, which is below the
    // typed 300 for the rest of the three seconds.
    backend.answers['/b/customerofflineaccount/queryOffline'] = () => ({ balance: 25000 });
    return new Promise((resolve) => setTimeout(resolve, 3000, true));
  };
  await tap('确定', 2000);
  // The new balance is already shown, yet the payment under way must not be measured against it.
  expect(screen.getByText('账户余额：¥250')).toBeTruthy();
  expect(screen.queryByText(/^账户余额不足/)).toBeNull();
  // Passes the three seconds, so that the payment has been answered.
  await after(1500);
  expect(toasts()).toEqual(['支付成功']);
  expect(screen.queryByText(/^账户余额不足/)).toBeNull();
});
