import { fireEvent, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import { after, openScreen, shown, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { navigationRef } from '../../services/navigation/navigationRef';

const CREATE = '/b/order/createInsteadOrder';
const PAY_INFO = '/b/order/updatePayInfo';
const PAY = '/core/pay/payOrderByOffline';
const AMOUNT = '请输入客户购买金额';

beforeEach(() => jest.setSystemTime(new Date(2026, 11, 23, 9)));

const amount = () => screen.getByPlaceholderText(AMOUNT).props.value;
async function chooseService(name: string | RegExp, specification?: RegExp) {
  await tap('点击查看项目价格表');
  await tap(name);
  if (specification) await tap(specification);
}
async function chooseTime() {
  phone.answers['extra.showChoosePicker'] = { value: '2026-12-24 14:30:00' };
  await tap('请选择时间');
}

test('a payment that failed is tried again for the same order', async () => {
  const backend = await openScreen('ValetOrder', { id: '50001' });
  await chooseService('日常保洁', /普通时段/);
  expect(amount()).toBe('90');
  await tap('增加');
  expect(amount()).toBe('135');
  await tap('确定');
  await chooseTime();
  await tap('确定');
  await after(0, () => fireEvent.press(screen.getAllByRole('switch').at(-1)!));
  await type(AMOUNT, '550.01');
  await tap('确定');
  expect(toasts()).toEqual(['请选择服务时间', '请选择支付方式', '余额不足']);

  await type(AMOUNT, '19.99');
  backend.answers[PAY] = () => {
    throw new ApiFailure('网络繁忙');
  };
  await tap('确定');
  expect(shown().name).toBe('ValetOrder');
  delete backend.answers[PAY];
  await tap('确定', 2500);
  const [order, ...others] = backend.bodiesTo(CREATE) as any[];
  expect(others).toEqual([]);
  expect(order).toMatchObject({
    customerId: '50001',
    goodsList: [{ buyNum: 3, priceId: 4010 }],
    orderType: 0,
    payCash: 1999,
    saleCommission: null,
    serviceTime: '2026-12-24 14:30:00',
  });
  expect(order).not.toHaveProperty('payType');
  expect(backend.bodiesTo(PAY_INFO)).toHaveLength(2);
  expect(shown().name).toBe('EmptyPageHint');
});

test('an order that stands unpaid is named after the failure, and before another one is made', async () => {
  const backend = await openScreen('ValetOrder', { id: '50001' });
  await chooseService('日常保洁', /普通时段/);
  await chooseTime();
  await after(0, () => fireEvent.press(screen.getAllByRole('switch').at(-1)!));
  backend.answers[PAY] = () => {
    throw new ApiFailure('余额不足，请充值');
  };
  await tap('确定');
  expect(toasts()).toEqual(['余额不足，请充值\n订单已提交，尚未支付，请到“订单”查看']);

  phone.answers['extra.showChoosePicker'] = { value: '2026-12-25 14:30:00' };
  await tap('时间');
  await tap('确定');
  screen.getByText('上一个订单已提交，请到“订单”核对是否已支付。确定另外提交一个订单吗？');
  await tap(/^取消$/);
  expect(backend.bodiesTo(CREATE)).toHaveLength(1);
  delete backend.answers[PAY];
  await tap('确定');
  await tap('另外提交', 2500);
  expect(backend.bodiesTo(CREATE)).toHaveLength(2);
  expect(shown().name).toBe('EmptyPageHint');
});

test('an order without an answer is asked about also where the form is opened from elsewhere', async () => {
  const params = { id: '50001' };
  const backend = await openScreen('ValetOrder', params, { state: 'lost' });
  async function fillAndSend() {
    await chooseService('日常保洁', /普通时段/);
    await tap('确定');
    await chooseTime();
    await tap('支付方式');
    await tap('现金');
    await tap('确定', 2000);
    return backend.bodiesTo(CREATE).length;
  }
  expect(await fillAndSend()).toBe(1);
  await openScreen('ValetOrder', { ...params, addressId: '520000' }, { backend, state: 'ok' });
  expect(await fillAndSend()).toBe(0);
  screen.getByText('再次提交');
});

test('a new client buys a package, and pays later', async () => {
  const backend = await openScreen('ValetOrder');
  await tap('请选择联系电话');
  await type('请输入联系电话', '13511112222');
  await after(500);
  await tap('新建客户');
  await type('请输入联系人姓名', '钱女士');
  await type('请输入详细地址', '文三路 1 号');
  phone.answers['map.view'] = {
    province: '浙江省',
    city: '杭州市',
    district: '西湖区',
    title: '翠苑一区',
    address: '3 幢',
    longitude: '120.1',
    latitude: '30.2',
  };
  await tap('省市区');
  await tap('点击查看项目价格表');
  await tap('套餐项目');
  await tap('全屋清洁套餐');
  expect(amount()).toBe('699');
  await tap('套餐明细');
  expect(screen.getByText('空调清洗-挂机')).toBeTruthy();
  await tap('关闭');
  await tap('请选择');
  await tap('现金');
  await tap('确定');
  expect(screen.getByText('如需先服务后收款，可直接点击暂不收款')).toBeTruthy();
  await tap('暂不收款');
  expect(backend.bodiesTo(CREATE)).toEqual([
    expect.objectContaining({
      name: '钱女士',
      phone: '13511112222',
      orderType: 2,
      serviceTime: '',
      payType: 4,
      address: expect.objectContaining({ address: '翠苑一区3 幢', longitude: 120.1 }),
    }),
  ]);
  expect(backend.bodiesTo(PAY)).toEqual([]);
  expect(shown().name).toBe('EmptyPageHint');
});

test('the question for the money waits while another screen covers the order', async () => {
  const backend = await openScreen('ValetOrder', { id: '50001' });
  await chooseService('日常保洁', /普通时段/);
  await chooseTime();
  await tap('请选择');
  await tap('现金');
  const answer = { id: 'D1' };
  backend.answers[CREATE] = () => new Promise((resolve) => setTimeout(resolve, 2000, answer));
  await tap('确定');
  await after(3000, () => navigationRef.navigate('ViewService'));
  const question = () => screen.queryByText('暂不收款', { includeHiddenElements: true });
  expect(question()).toBeNull();
  await after(500, () => navigationRef.goBack());
  expect(question()).toBeTruthy();
});

test('a phone that comes as a number is a phone', async () => {
  const place = { name: '李女士', phone: 13900000001 };
  await openScreen(
    'ValetOrder',
    { id: '50001' },
    { answers: { '/b/customer/query': () => ({ id: '50001', ...place, address: place }) } },
  );
  await tap('确定');
  expect(toasts()).toEqual(['请选择地址']);
});

test.each([
  ['0', null],
  ['2', '当前账号有2个可用套餐'],
])('of packages that come as the text %s', async (count, text) => {
  const answers = { '/b/consumerpackage/queryCount': () => count };
  await openScreen('ValetOrder', { id: '50001' }, { answers });
  screen.getByText(/^当前账号：客户/);
  expect(screen.queryByText(/可用套餐/)?.props.children ?? null).toBe(text);
});

test('a service chosen again is counted anew, and sent as it is shown', async () => {
  const backend = await openScreen('ValetOrder', { id: '50001' });
  await chooseService('日常保洁', /普通时段/);
  await tap('增加');
  expect(screen.getByDisplayValue('3')).toBeTruthy();
  await tap('项目');
  await tap('日常保洁');
  await tap(/普通时段/);
  expect(screen.getByDisplayValue('2')).toBeTruthy();
  expect(amount()).toBe('90');

  await chooseTime();
  await tap('请选择');
  await tap('现金');
  await tap('确定');
  await tap('确定收款成功');
  // Until the screen leaves, a paid order cannot become a second one.
  await type(AMOUNT, '33');
  await tap('确定');
  await type('提醒服务人员服务注意事项，如需提前和客户联系', '带梯子');
  await tap('确定', 1500);
  expect(backend.bodiesTo(CREATE)).toEqual([
    expect.objectContaining({ goodsList: [{ buyNum: 2, priceId: 4010 }], payCash: 9000 }),
  ]);
  expect(shown().name).toBe('EmptyPageHint');
});

test('an earlier order is filled in again, its client also without its service', async () => {
  const backend = await openScreen('ValetOrder', { orderId: 'D202600005' });
  expect(screen.getByText(/^当前账号：客户 吴先生/)).toBeTruthy();
  expect(screen.getByText('保洁年卡')).toBeTruthy();
  expect(amount()).toBe('3588');
  expect(screen.queryByText('时间')).toBeNull();

  const ITEM = '/b/serviceproject/query';
  backend.answers[ITEM] = () => ({ type: '2', name: '保洁年卡' });
  await openScreen('ValetOrder', { orderId: 'D202600005' }, { backend });
  expect(screen.queryByText('时间')).toBeNull();
  backend.answers[ITEM] = () => {
    throw new ApiFailure('项目不存在');
  };
  await openScreen('ValetOrder', { orderId: 'D202600005' }, { backend });
  expect(toasts()).toEqual(['项目不存在']);
  expect(screen.getByText(/^当前账号：客户 吴先生/)).toBeTruthy();
});

test('what is corrected after a failed payment is kept with the order, which is paid later', async () => {
  const stored = { id: 'D1', payCash: 10000, payRemark: '老客户', payType: 9 };
  const refuse = () => {
    throw new ApiFailure('网络繁忙');
  };
  const backend = await openScreen(
    'ValetOrder',
    { id: '50001' },
    {
      answers: {
        [CREATE]: () => stored,
        [PAY_INFO]: refuse,
        '/b/order/queryInfo': () => ({ id: 'D1', combineState: 0 }),
      },
    },
  );
  await chooseService('日常保洁', /普通时段/);
  await chooseTime();
  await type(AMOUNT, '100');
  const useBalance = () => fireEvent.press(screen.getAllByRole('switch').at(-1)!);
  await after(0, useBalance);
  await tap('确定');
  backend.answers[PAY_INFO] = () => null;
  await after(0, useBalance);
  await type(AMOUNT, '80');
  await tap('请选择');
  await tap('现金');
  await tap('确定');
  await tap('暂不收款');
  expect(backend.bodiesTo(CREATE)).toHaveLength(1);
  expect(backend.bodiesTo(PAY_INFO)).toEqual([
    stored,
    { id: 'D1', payCash: 8000, payRemark: '', payType: 4 },
  ]);
  expect(backend.bodiesTo(PAY)).toEqual([]);
});

test('a quantity below the least is refused, also when it was only just typed', async () => {
  const backend = await openScreen('ValetOrder', { id: '50001' });
  await chooseService('日常保洁', /普通时段/);
  await chooseTime();
  await tap('请选择');
  await tap('现金');
  for (let step = 0; step < 3; step++) await tap('增加');
  const quantity = screen.getByDisplayValue('5');
  await after(0, () => fireEvent.changeText(quantity, '1'));
  // A press beside the rows leaves the field no sooner than the keyboard goes.
  jest.spyOn(Keyboard, 'isVisible').mockReturnValueOnce(true);
  await tap('确定', 0);
  await after(500, () => fireEvent(quantity, 'blur'));
  expect(toasts().at(-1)).toBe('数量应在2到9999之间');
  expect(backend.bodiesTo(CREATE)).toEqual([]);
  await after(0, () => fireEvent.changeText(quantity, '120'));
  await tap('确定', 500);
  expect(backend.bodiesTo(CREATE)).toEqual([
    expect.objectContaining({ goodsList: [{ buyNum: 120, priceId: 4010 }], payCash: 540000 }),
  ]);
});

test('the sheet of a shop without order sources says so', async () => {
  const answers = { '/b/cleanordersource/queryPageList': () => ({ dataList: [] }) };
  await openScreen('ValetOrder', undefined, { answers });
  await tap('订单来源');
  await tap('订单来源');
  screen.getByText('暂无订单来源');
});

test('an address that is added meanwhile does not mix with the one that was typed', async () => {
  const client = { id: '50001', name: '李女士', phone: '13900000001' };
  const added = { id: 9, name: '李父', city: '宁波市', address: '中山路 1 号' };
  const backend = await openScreen(
    'ValetOrder',
    { id: '50001' },
    { answers: { '/b/customer/query': () => client, '/b/customeraddress/add': () => added } },
  );
  await type('请输入详细地址', '文三路 1 号');
  await tap('更换地址');
  backend.answers['/b/customer/query'] = () => ({ ...client, address: added });
  await tap('新建地址');
  phone.answers['map.view'] = { city: '宁波市', title: '中山路', address: '1 号' };
  await tap('省市区');
  await type('请输入手机号', '13900000009');
  await type('请输入联系人姓名', '李父');
  await tap('保存');
  await after(3000);
  await after(1500, () => navigationRef.goBack());
  expect(shown().name).toBe('ValetOrder');
  expect(screen.getByDisplayValue('文三路 1 号')).toBeTruthy();
  expect(screen.queryByDisplayValue('李父')).toBeNull();
});
