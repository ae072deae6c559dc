import { screen } from '@testing-library/react-native';
import { after, openScreen, shown, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { navigationRef } from '../../services/navigation/navigationRef';

const RECHARGE = '/b/customerofflineaccount/rechargeOffline';
const DEDUCT = '/b/customerofflineaccount/deductOffline';

test('each letter of a search asks for the clients of the present text', async () => {
  const backend = await openScreen('CleaningHome');
  // The tab of the home itself bears the same name.
  await tap(screen.getAllByText('客户')[0]!);
  await type('请输入客户姓名/手机号', '罗');
  await type('请输入客户姓名/手机号', '罗女');
  await tap('刚刚消费');
  await tap('刚刚消费');
  const asked = backend.bodiesTo('/b/customer/queryPageInfoList') as any[];
  expect(
    asked.map((body) => [body.pageNum, body.customerSearchKey, body.sortInfos[0].field]),
  ).toEqual([
    [0, '', 'addTime'],
    [0, '罗', 'addTime'],
    [0, '罗女', 'addTime'],
    [0, '罗女', 'buyTime'],
    [0, '罗女', 'buyTime'],
  ]);
  expect(screen.getByText('客户 罗女士')).toBeTruthy();
});

test('money paid in advance is booked once, in whole fen, and shows on the client', async () => {
  const backend = await openScreen('ClientDetail', { id: '50001' });
  expect(screen.getByText('550')).toBeTruthy();
  await tap('余额充值');
  await tap('确定');
  await type('请输入赠金', '19.99');
  await tap('确定');
  expect(toasts()).toEqual(['请输入金额', '请选择支付方式']);
  await tap('请选择');
  await tap('微信');
  await tap('确定');
  expect(backend.bodiesTo(RECHARGE)).toEqual([
    { userId: '50001', principal: '', giveCash: 1999, payType: 2 },
  ]);
  expect(screen.getByText('569.99')).toBeTruthy();

  await tap('余额充值');
  await tap('扣减');
  await type('请输入本金', '600');
  await tap('确定');
  expect(backend.bodiesTo(DEDUCT)).toEqual([{ userId: '50001', principal: 60000, giveCash: '' }]);
  expect(toasts().at(-1)).toBe('账户余额不足');
  expect(shown().name).toBe('ClientBalanceRecharge');
});

test.each([
  { kind: '充值', path: RECHARGE },
  { kind: '扣减', path: DEDUCT },
])('money of which nothing came back may be booked: $kind', async ({ kind, path }) => {
  const callback = jest.fn();
  const params = { userId: '50001', callback };
  const backend = await openScreen('ClientBalanceRecharge', params, {
    answers: { [path]: () => null },
  });
  await tap('请选择');
  await tap('微信');
  await tap(kind);
  await type('请输入本金', '100');
  await tap('确定');
  expect(toasts()).toEqual(['网络不好，可能已经成功，请先核对']);
  expect(shown().name).toBe('ClientBalanceRecharge');
  expect(callback).not.toHaveBeenCalled();
  await tap('确定');
  expect(screen.getByText('再次提交')).toBeTruthy();
  expect(backend.bodiesTo(path)).toHaveLength(1);
});

test('a coupon whose time comes as a number shows its day', async () => {
  const coupon = { effectTime: +new Date(2026, 11, 24, 10), expireTime: '2027-01-31' };
  await openScreen(
    'ClientCoupon',
    { id: '50001' },
    {
      answers: { '/b/coupon/queryPageList': () => ({ dataList: [coupon] }) },
    },
  );
  expect(screen.getByText('用券时间:2026.12.24 - 2027.01.31')).toBeTruthy();
});

test('a recharge that is booked behind another screen is not booked again', async () => {
  const callback = jest.fn();
  const backend = await openScreen('ClientBalanceRecharge', { userId: '50001', callback });
  await tap('扣减');
  await type('请输入本金', '100');
  backend.state = 'slow';
  await tap('确定');
  await after(0, () => navigationRef.navigate('Remind'));
  await after(5000);
  expect(callback).toHaveBeenCalledTimes(1);
  await after(500, () => navigationRef.goBack());
  expect(shown().name).toBe('EmptyPageHint');
});

test('a client who could not be read has no remark to write over, and is asked again', async () => {
  const backend = await openScreen('ClientDetail', { id: '50001' }, { state: 'error' });
  expect(screen.queryByText('商家备注')).toBeNull();
  backend.state = 'ok';
  await tap(screen.getAllByText('刷新')[0]!);
  await tap(/^家里有猫/);
  await type('请输入备注信息', '有狗');
  await tap('返回');
  expect(shown().name).toBe('ClientRemark');
});

test('a package without its order number shows nobody else’s visits', async () => {
  const backend = await openScreen(
    'ClientMealProject',
    { id: 'TD202600005', orderNo: '' },
    { answers: { '/b/consumerpackage/query': () => ({ id: 'TD202600005' }) } },
  );
  expect(backend.bodiesTo('/b/cleanserviceorder/queryPageList')).toEqual([]);
});

test('commissions of a visit can be set until the 10th of the next month', async () => {
  const visit = { id: 1, state: '2', commissionFlag: '0', serviceTime: +new Date(2026, 0, 31, 9) };
  const answers = {
    '/b/cleanserviceorder/queryPageList': () => ({ dataList: [visit], totalCount: 1 }),
  };
  jest.setSystemTime(new Date(2026, 1, 10, 23, 59, 50));
  await openScreen('ClientDetail', { id: '50001' }, { answers });
  await tap('服务记录');
  expect(screen.getByText('设置提成')).toBeTruthy();
  jest.setSystemTime(new Date(2026, 1, 11));
  await openScreen('ClientDetail', { id: '50001' }, { answers });
  await tap('服务记录');
  expect(screen.queryByText('设置提成')).toBeNull();
});

test('a visit names the worker who comes now, not the one she replaced', async () => {
  const auntAssignRecordList = [
    { auntName: '王芳', leaderFlag: 1, historyFlag: 1 },
    { auntName: '李梅', leaderFlag: 0, historyFlag: 0 },
  ];
  const answers = {
    '/b/cleanserviceorder/queryPageList': () => ({ dataList: [{ id: 1, auntAssignRecordList }] }),
  };
  await openScreen('ClientDetail', { id: '50001' }, { answers });
  await tap('服务记录');
  expect(screen.getByLabelText('联系李梅')).toBeTruthy();
});

test('a booked visit shows on the package that it was taken from', async () => {
  jest.setSystemTime(new Date(2026, 11, 23, 9));
  await openScreen('ClientMealProject', { id: 'TD202600005', orderNo: 'D202600005' });
  expect(screen.getByText(/剩23\/共24/)).toBeTruthy();
  await tap('新建预约');
  await tap('请选择项目');
  await tap(/^日常保洁/);
  phone.answers['extra.showChoosePicker'] = { value: '2026-12-24 14:30:00' };
  await tap('请选择服务时间');
  await tap('确定', 2500);
  await tap('返回', 2000);
  expect(shown().name).toBe('ClientMealProject');
  expect(screen.getByText(/剩22\/共24/)).toBeTruthy();
});
