import { act, fireEvent, screen } from '@testing-library/react-native';
import { startPhone } from '../../../simulator/phone/testPhone';
import type { Backend } from '../../../simulator/backend/server';
import { after, openStack, routes, tap, toasts, type } from '../../home/account/testStack';
import { RouterStackScreen_AuntManage } from '../screens';
import { refusalOf } from './bookkeeping';

const callBack = jest.fn();
let backend: Backend;

const open = (route: string, params: object) =>
  openStack(route, { auntId: 10001, ...params }, RouterStackScreen_AuntManage, ['SelectPayType']);

beforeEach(() => {
  jest.useFakeTimers();
  callBack.mockClear();
  backend = startPhone('android', { token: 'sample' });
});
afterEach(() => jest.useRealTimers());

test.each([
  [{ payType: undefined, item: '', amount: '' }, '请选择账户!'],
  [{ payType: 2, item: '', amount: '' }, '请输入付款类型'],
  [{ payType: 2, item: '家政员的工资', amount: '' }, '请输入付款金额'],
  [{ payType: 2, item: '家政员七月的工资', amount: '' }, '付款类型最多输入6个字'],
  [{ payType: 2, item: '工资', amount: '1234567' }, '金额格式最多支持6位整数+2位小数'],
  [{ payType: 2, item: '工资', amount: '.5' }, '金额格式最多支持6位整数+2位小数'],
  [{ payType: 2, item: '工资', amount: '0.29' }, undefined],
])('a receipt %j is refused with %s', (receipt, text) => {
  expect(refusalOf({ remark: '', ...receipt }, '付')).toBe(text);
});

test('a receipt goes out once, in whole fen, and then leaves', async () => {
  await open('CapitalRecord', {});
  await tap('收阿姨钱');
  await tap('中介费');
  await tap('选择账户');
  const { navigationRef } = jest.requireActual('../../services/navigationRef');
  const { onSelectPayType } = navigationRef.getCurrentRoute().params;
  await after(100, () => onSelectPayType({ payType: 2, payTypeName: '微信' }));
  await after(500, () => navigationRef.goBack());
  await type(' ', '0.29');
  await act(async () => {
    fireEvent.press(screen.getByText('保存'));
    fireEvent.press(screen.getByText('保存'));
  });
  await after(500);
  expect(backend.requestsTo('/b/shopbookkeep/add').map(({ body }) => body)).toEqual([
    {
      amount: 29,
      itemName: '中介费',
      inOutType: 1,
      payType: 2,
      remark: '',
      userId: 10001,
      userType: 6,
    },
  ]);
  expect(toasts()).toContain('收款成功');
  await after(1000);
  expect(routes()).toEqual(['CapitalRecord']);
});

test('the look-up that the tap on the button started ends before the card is saved', async () => {
  await open('AddBankCard', { auntId: 10063, auntName: '吴玉兰', callBack });
  await type('请输入银行卡号', '6222 0200');
  await type('请输入开户行信息', '文三路支行');
  const order: string[] = [];
  for (const path of ['/core/bankCard/getBankCardInfo', '/b/auntbankcard/create']) {
    backend.answers[path] = () => {
      order.push(path);
      return { bankName: '中国工商银行', type: '借记卡' };
    };
  }
  await act(async () => {
    fireEvent(screen.getByPlaceholderText('请输入银行卡号'), 'blur');
    fireEvent.press(screen.getByText('确定'));
  });
  await after(500);
  expect(order).toEqual(['/core/bankCard/getBankCardInfo', '/b/auntbankcard/create']);
  expect(backend.requestsTo('/b/auntbankcard/create')[0]!.body).toMatchObject({
    id: '',
    bankName: '中国工商银行',
    cardNumber: '6222 0200',
  });
  expect(callBack).toHaveBeenCalledTimes(1);
});

test('a number that was not left yet is looked up before the card is saved', async () => {
  await open('AddBankCard', { auntId: 10063, auntName: '吴玉兰' });
  await type('请输入银行卡号', '62220200');
  await type('请输入开户行信息', '文三路支行');
  backend.answers['/core/bankCard/getBankCardInfo'] = () => ({ bankName: '中国工商银行' });
  await tap('确定');
  await after(0, () => fireEvent(screen.getByPlaceholderText('请输入银行卡号'), 'blur'));
  expect(backend.requestsTo('/core/bankCard/getBankCardInfo')).toHaveLength(1);
  expect(backend.requestsTo('/b/auntbankcard/create')[0]!.body).toMatchObject({
    bankName: '中国工商银行',
  });
});

test('the stored card fills only what the user has not typed meanwhile', async () => {
  backend.state = 'slow';
  await open('AddBankCard', { auntId: 10001, auntName: '王桂兰' });
  await type('请输入开户行信息', '文三路支行');
  backend.answers['/b/auntbankcard/queryByAuntId'] = () => ({
    id: 7,
    auntName: null,
    cardNumber: '6222020000001000',
    accountBank: '武林支行',
  });
  await after(5000);
  expect(screen.getByDisplayValue('6222020000001000')).toBeTruthy();
  expect(screen.getByDisplayValue('王桂兰')).toBeTruthy();
  expect(screen.getByDisplayValue('文三路支行')).toBeTruthy();
});
