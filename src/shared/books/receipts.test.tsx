import { render, screen } from '@testing-library/react-native';
import { ask } from '../../../simulator/backend/askBackend';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  routes,
  tap,
  tapQuickly,
  toasts,
  type,
} from '../../../simulator/phone/openScreen';
import type { Backend } from '../../../simulator/backend/server';
import { startPhone } from '../../../simulator/phone/testPhone';
import { ReceiptAddOperation, refusalOf } from './receiptOperations';
import { PAID, RECEIVED } from './books';
import { ReceiptAddModal } from './ReceiptAddModal';

const ADD = '/b/shopbookkeep/add';
const account = { payType: 2, payTypeName: '微信' };

test.each([
  [{ item: ' ' }, RECEIVED, '请选择收款类型'],
  [{ account: undefined }, PAID, '请选择付款方式'],
  [{ amount: '' }, PAID, '请输入付款金额'],
  [{ amount: '十元' }, PAID, '输入的金额应为数字'],
  [{ amount: '1,000' }, PAID, '输入金额错误,最多输入2位小数'],
  [{ amount: '-5' }, PAID, '输入金额错误,最多输入2位小数'],
  [{ amount: '12.345' }, PAID, '输入金额错误,最多输入2位小数'],
  [{ amount: '12.50' }, PAID, undefined],
  [{ amount: '0' }, PAID, undefined],
])('%j in direction %i is refused with %s', (fields, inOutType, text) => {
  const receipt = { item: '退费', account, amount: '1', remark: '', ...fields };
  expect(refusalOf(receipt, inOutType)).toBe(text);
});

test('a receipt whose answer was lost is not booked again unasked, for another lead it is', async () => {
  const open = (clueId: number, backend?: Backend) =>
    openScreen('ClueDetails', { clueId }, { backend });
  const book = async () => {
    await tap('更多');
    await tap('向客户收钱');
    await tap('请选择账户');
    await tap('微信');
    await type('请输入金额', '5');
    await tap('确定');
    await tap('确认收款成功');
  };
  const backend = await open(20002);
  backend.state = 'lost';
  await book();
  expect(toasts()).toEqual(['网络不好，可能已经成功，请先核对']);
  backend.state = 'ok';
  await after(2000);
  await open(20002, backend);
  await book();
  screen.getByText(/^上次提交可能已经成功/);
  await open(20003, backend);
  await book();
  expect(backend.bodiesTo(ADD)).toMatchObject([{ bizNo: 20003 }]);
});

test("a lead's receipt is confirmed, survives a failure, goes out once and is listed", async () => {
  const backend = await openScreen('ClueDetails', { clueId: 20002 });
  const save = async () => {
    await tap('确定');
    await tapQuickly('确认收款成功', '确认收款成功');
  };
  await tap('更多');
  await tap('向客户收钱');
  await tap('请选择账户');
  await tap('微信');
  await type('请输入金额', '0.29');
  backend.state = 'error';
  await save();
  expect(toasts().at(-1)).toBe('系统繁忙，请稍后再试');
  backend.state = 'ok';
  backend.answers[ADD] = () => {
    throw new ApiFailure('');
  };
  await save();
  expect(toasts().at(-1)).toBe('添加失败,请稍后重试');
  delete backend.answers[ADD];
  // Closed and opened again, it still holds what was typed.
  await tap('取消');
  await tap('更多');
  await tap('向客户收钱');
  await save();
  const { customerId } = await ask(backend, '/b/clue/query', { id: 20002 });
  const entry = {
    bizNo: 20002,
    bizType: 1,
    amount: 29,
    inOutType: 1,
    itemName: '中介费',
    payType: 2,
    remark: '',
    userId: customerId,
    userType: 1,
  };
  expect(backend.bodiesTo(ADD)).toEqual([entry, entry, entry]);
  expect(toasts().at(-1)).toBe('添加成功');
  expect(screen.queryByText('客户真实缴费记账')).toBeNull();
  const books = await ask(backend, '/b/shopbookkeep/queryPageList', { bizNo: '20002', bizType: 1 });
  expect(books.dataList).toMatchObject([entry]);

  const follows = () => backend.requestsTo('/b/clue/queryFollowPage').length;
  const before = follows();
  await after(1000);
  expect(follows()).toBe(before + 1);
  await tap('更多');
  await tap('向客户支出');
  expect(screen.queryByDisplayValue('0.29')).toBeNull();

  // A kind of one's own belongs to the operation for which it was typed.
  await tap('添加');
  await type('请输入内容', '退押金');
  await tap(screen.getAllByText('确定').at(-1)!);
  await tap('取消');
  await tap('更多');
  await tap('向客户收钱');
  screen.getByText('中介费');
  expect(screen.queryByText('退押金')).toBeNull();
});

test('a late answer leaves the form alone that was opened again', async () => {
  const backend = await openScreen('ClueDetails', { clueId: 20002 });
  const open = async () => {
    await tap('更多');
    await tap('向客户支出');
  };
  backend.answers[ADD] = () => new Promise((resolve) => setTimeout(() => resolve(null), 3000));
  await open();
  await tap('请选择账户');
  await tap('微信');
  await type('请输入金额', '10');
  await tap('确定');
  await tap('取消');
  await open();
  await type('请输入金额', '77');
  await after(3000);
  expect(toasts()).toEqual(['添加成功']);
  screen.getByDisplayValue('77');
});

test('a late answer closes the form that holds the same sum again', async () => {
  const backend = await openScreen('ClueDetails', { clueId: 20002 });
  const open = async () => {
    await tap('更多');
    await tap('向客户支出');
  };
  backend.answers[ADD] = () => new Promise((resolve) => setTimeout(() => resolve(null), 3000));
  await open();
  await tap('代发阿姨工资');
  await tap('请选择账户');
  await tap('微信');
  await type('请输入金额', '6500');
  await tap('确定');
  await tap('取消');
  await open();
  screen.getByDisplayValue('6500');
  await after(3000);
  expect(toasts()).toEqual(['添加成功']);
  expect(screen.queryByDisplayValue('6500')).toBeNull();
});

test('a payment of an own kind goes out without a question, and its page leaves', async () => {
  const clueDetailsCallBack = jest.fn();
  const params = { operationType: 1, clueId: 20002, customerCode: 'K1', clueDetailsCallBack };
  const backend = await openScreen('ClueManageReceiptAdd', params);
  const confirmItem = () => tap(screen.getAllByText('确定').at(-1)!);
  await tap('添加');
  await confirmItem();
  expect(toasts()).toEqual(['请输入自定义内容']);
  await tap('添加');
  await type('请输入内容', '春节期间加班补贴金额');
  await confirmItem();
  await tap('请选择账户');
  await tap('现金');
  await type('请输入金额', '100');
  await tapQuickly('确定', '确定');
  expect(backend.bodiesTo(ADD)).toMatchObject([
    { amount: 10000, inOutType: 2, itemName: '春节期间加班补贴金额', userId: 'K1' },
  ]);
  await after(1000);
  expect(routes()).not.toContain('ClueManageReceiptAdd');
  expect(clueDetailsCallBack).toHaveBeenCalledTimes(1);
});

test.each([
  ['7', { bizType: 2, itemName: '注册费', inOutType: 2, userType: 6, sceneNo: '7', sceneType: 1 }],
  ['', { bizType: 2, itemName: '注册费', inOutType: 2, userType: 6 }],
])("a worker's money belongs to her assignment %j", async (selectAuntId, entry) => {
  const backend = startPhone('android');
  const props = { selectAuntId, bizNo: 3, userId: 10001, onOk: jest.fn(), onCancel: jest.fn() };
  render(<ReceiptAddModal {...props} operationType={ReceiptAddOperation.in_anut} />);
  await tap('请选择账户');
  await tap('微信');
  await type('请输入金额', '5');
  await tap('确定');
  const rest = { bizNo: 3, amount: 500, payType: 2, remark: '', userId: 10001 };
  expect(backend.bodiesTo(ADD)).toEqual([{ ...rest, ...entry }]);
  expect(props.onOk).toHaveBeenCalledTimes(1);
});
