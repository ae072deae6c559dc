import { screen } from '@testing-library/react-native';
import {
  after,
  openScreen,
  shown,
  tap,
  tapQuickly,
  toasts,
  type,
} from '../../../simulator/phone/openScreen';
import type { ContractRecord } from '../../shared/contract/records';

const at = (text: string) => new Date(text).getTime();
const ios = { os: 'ios' } as const;

async function chooseWorker() {
  await tap('请选择家政员');
  await tap(screen.getAllByText(/\(\*\d{4}\)$/)[0]!);
}

async function chooseService(from: string, name: string) {
  await tap(from);
  await tap(name);
}

beforeEach(() => jest.setSystemTime(new Date(2026, 2, 1, 9)));

test('a customer is known by the number; a contract is saved once, and a failed save keeps it', async () => {
  const callBack = jest.fn();
  const backend = await openScreen('ContractAdd', { addType: 0, callBack }, ios);
  expect(screen.getByText('2026-03-01 至 2027-02-28')).toBeTruthy();
  await tap('保存');

  backend.answers['/b/customer/queryByPhone'] = () => ({
    name: '李女士',
    idcard: '110',
    productDictionaryList: [{ id: 1103, name: '月嫂' }],
  });
  await type('请输入手机号', '13900000001');
  await after(500);
  expect(screen.getByText('2026-03-01 至 2026-03-26')).toBeTruthy();
  await type('请输入合同金额', '19.99');
  await chooseWorker();

  await tap('定期提醒间隔');
  await tap('不提醒');
  await tap('7');
  await tap('自定义内容');
  await type('请输入内容', '有猫\n有狗');
  await tap('确定');
  await tap('自定义内容');
  await type('请输入标题', '宠物');
  await tap('确定');
  await tap('家政员服务费');

  backend.state = 'error';
  await tap('保存');
  expect(toasts()).toEqual(['请输入手机号', '标题不能为空', '系统繁忙，请稍后再试']);
  backend.state = 'ok';
  backend.requests.length = 0;
  await tapQuickly('保存', '保存');
  expect(callBack).not.toHaveBeenCalled();
  await after(1500);
  expect(backend.bodiesTo('/b/contract/add')).toEqual([
    {
      customerName: '李女士',
      customerPhone: '13900000001',
      customerIdcard: '110',
      customerMidFee: 0,
      productId: 1103,
      auntId: expect.anything(),
      auntMidFee: '',
      contractMoney: 1999,
      auntSalary: 0,
      effectTime: at('2026-03-01T00:00:00'),
      expireTime: at('2026-03-26T23:59:59'),
      remark: '',
      restDays: '',
      sideAgreement: '',
      enclosureList: [],
      deposit: '',
      balancePayment: '',
      dueTime: '',
      grentSalaryDay: '',
      contractType: 0,
      workDay: 21,
      remindDayInterval: '7',
      customContentList: [{ title: '宠物', content: '有猫\n有狗' }],
    },
  ]);
  expect(toasts().at(-1)).toBe('合同保存成功，提醒已添加');
  expect(callBack.mock.calls).toEqual([[true]]);
  expect(shown().name).toBe('EmptyPageHint');
});

test('a contract without an answer is asked about also where the form is opened from elsewhere', async () => {
  const given = { addType: 0, auntId: 10001, auntName: '王桂兰' } as const;
  const backend = await openScreen('ContractAdd', given, { ...ios, state: 'lost' });
  await type('请输入手机号', '13900000001');
  await type('请输入客户姓名', '周女士');
  await tap('保存');
  expect(backend.bodiesTo('/b/contract/add')).toMatchObject([{ auntId: 10001 }]);
  await openScreen('ContractAdd', { addType: 0, callBack: () => {} }, { backend, state: 'ok' });
  await type('请输入手机号', '13900000001');
  await type('请输入客户姓名', '周女士');
  await chooseWorker();
  await tap('保存');
  screen.getByText('再次提交');
});

test('a corrected number takes nothing of the former customer, and leaves a typed name', async () => {
  const backend = await openScreen('ContractAdd', undefined, {
    ...ios,
    answers: {
      '/b/customer/queryByPhone': ({ body }) =>
        body.phone.endsWith('1') ? { name: '李女士', idcard: '110' } : null,
    },
  });
  await type('请输入手机号', '13900000001');
  await type('客户手机', '13900000002');
  await type('请输入客户姓名', '周女士');
  await after(500);
  expect(screen.getByDisplayValue('周女士')).toBeTruthy();
  await type('客户手机', '13900000001');
  await after(500);
  expect(screen.getByDisplayValue('李女士')).toBeTruthy();
  await type('客户手机', '13900000002');
  await after(500);
  expect(screen.queryByDisplayValue('李女士')).toBeNull();
  await type('请输入客户姓名', '周女士');
  await chooseWorker();
  await tap('保存');
  expect(backend.bodiesTo('/b/contract/add')).toMatchObject([
    { customerName: '周女士', customerIdcard: '' },
  ]);
});

test.each([
  ['fails', 'offline', undefined],
  ['finds nobody', 'ok', null],
  ['finds somebody with two services', 'ok', { name: '王先生', productDictionaryList: [{}, {}] }],
] as const)(
  'nothing of the former customer is left when the next look-up %s',
  async (_, state, found) => {
    const LOOK_UP = '/b/customer/queryByPhone';
    const backend = await openScreen('ContractAdd', undefined, ios);
    backend.answers[LOOK_UP] = () => ({
      name: '李女士',
      idcard: '110',
      productDictionaryList: [{ id: 1103, name: '月嫂' }],
    });
    await type('请输入手机号', '13900000001');
    await after(500);
    screen.getByText('2026-03-01 至 2026-03-26');
    backend.state = state;
    backend.answers[LOOK_UP] = () => found;
    await type('客户手机', '13900000003');
    await after(500);
    backend.state = 'ok';
    expect(screen.getByLabelText('客户姓名').props.value).toBe(found?.name ?? '');
    await type('客户姓名', '赵先生');
    await chooseWorker();
    await tap('保存');
    expect(backend.bodiesTo('/b/contract/add')).toMatchObject([
      { customerName: '赵先生', customerIdcard: '', productId: '1101' },
    ]);
  },
);

test('signs too many in the number take nothing back that was chosen since', async () => {
  const LOOK_UP = '/b/customer/queryByPhone';
  const backend = await openScreen('ContractAdd', undefined, {
    ...ios,
    answers: {
      [LOOK_UP]: () => ({
        name: '李女士',
        productDictionaryList: [{ id: 1101, name: '住家保姆' }],
      }),
    },
  });
  // Eleven signs, but no number yet.
  for (const begun of ['+86 139 000', '86139000000']) await type('客户手机', begun);
  await type('客户手机', '13900000001');
  await chooseService('住家保姆', '月嫂');
  await type('客户手机', '139000000012');
  await type('客户手机', '13900000001 ');
  await after(500);
  expect(backend.bodiesTo(LOOK_UP)).toHaveLength(1);
  screen.getByText('月嫂');
});

test.each([
  ['周女士', '周女士', ''],
  ['', '李女士', '110'],
])('a save waits for the look-up, with "%s" typed', async (typed, customerName, customerIdcard) => {
  const customer = { name: '李女士', idcard: '110' };
  const backend = await openScreen('ContractAdd', undefined, {
    ...ios,
    answers: {
      '/b/customer/queryByPhone': () =>
        new Promise((resolve) => setTimeout(() => resolve(customer), 5000)),
    },
  });
  await chooseWorker();
  await type('请输入手机号', '13900000001');
  await type('请输入客户姓名', typed);
  await tap('保存');
  expect(backend.bodiesTo('/b/contract/add')).toEqual([]);
  await after(5000);
  expect(backend.bodiesTo('/b/contract/add')).toMatchObject([{ customerName, customerIdcard }]);
});

test('a contract of a lead takes over its only service, whatever arrives first', async () => {
  const lead = {
    id: 20001,
    customerName: '李女士',
    customerPhone: '13900000001',
    remark: '周末来',
    productList: [{ id: '1103', name: '月嫂' }],
  };
  const answers = { '/b/clue/query': () => lead };
  const callBack = jest.fn();
  const backend = await openScreen('ContractAdd', { clueId: 20001, callBack }, { ...ios, answers });
  expect(screen.getByText('2026-03-01 至 2026-03-26')).toBeTruthy();
  await chooseWorker();
  await chooseService('月嫂', '钟点工');
  await type('客户支付的服务费', '.');
  await tap('保存');
  await type('客户服务费(元)', '1200');
  // Typed for a service that is not chosen in the end.
  await chooseService('钟点工', '月嫂');
  await tap('保存', 1500);
  expect(toasts()).toEqual(['请输入正确的客户服务费', '添加成功', '合同保存成功']);
  expect(backend.bodiesTo('/b/contract/create')).toMatchObject([
    { bizId: 20001, bizType: 1, remark: '周末来', customerMidFee: 0, productId: '1103' },
  ]);
  expect(callBack).toHaveBeenCalledWith(true);

  lead.productList.push({ id: '1104', name: '育儿嫂' });
  await openScreen('ContractAdd', { clueId: 20001 }, { ...ios, answers });
  expect(screen.getByText('请选择合同类型')).toBeTruthy();
});

test('the service of a new contract stays when a colleague puts another one first', async () => {
  const PRODUCTS = '/b/product/queryDictionary';
  const service = { id: 1, name: '住家保姆' };
  const answers = { [PRODUCTS]: () => ({ dataList: [service] }) };
  const backend = await openScreen('ContractAdd', undefined, { answers });
  backend.answers[PRODUCTS] = () => ({ dataList: [{ id: 2, name: '月嫂' }, service] });
  await tap('请选择家政员');
  await tap('返回');
  screen.getByText('住家保姆');
});

test('a period lasts from the day on which its service was chosen, and is stored as it stood there', async () => {
  jest.setSystemTime(new Date(2026, 11, 31, 23, 50));
  const backend = await openScreen('ContractAdd', { addType: 1 }, ios);
  await chooseWorker();
  jest.setSystemTime(new Date(2027, 0, 1, 0, 5));
  await type('请输入', '6000');
  screen.getByText('2026-12-31 至 2027-12-30');
  await tap('保存');
  expect(backend.bodiesTo('/b/contract/add')).toMatchObject([
    { effectTime: at('2026-12-31T00:00:00'), expireTime: at('2027-12-30T23:59:59') },
  ]);

  await openScreen('ContractAdd', undefined, ios);
  jest.setSystemTime(new Date(2027, 0, 2, 9));
  await chooseService('住家保姆', '月嫂');
  screen.getByText('2027-01-02 至 2027-01-27');
});

test('an edited contract keeps what it held, and what a colleague has changed meanwhile', async () => {
  const contract: ContractRecord = {
    id: 30001,
    customerName: '李女士',
    customerPhone: '13900000001',
    customerIdcard: '110',
    customerMidFee: 1999,
    productId: 1101,
    productName: '住家保姆',
    auntId: 10001,
    auntName: '王芳',
    auntMidFee: 0,
    auntSalary: 680000,
    effectTime: at('2025-03-01T00:00:00'),
    expireTime: at('2025-03-01T23:59:59'),
    liveIn: 0,
    dueTime: '2026-03-18 00:00:00',
    workDay: 26,
    restDays: 4,
    enclosureList: ['old.jpg'],
  };
  const callBack = jest.fn();
  const backend = await openScreen('ContractAdd', { contract, addType: 0, callBack }, ios);
  expect(shown().name).toBe('ContractAdd');
  expect(screen.getByText('编辑合同')).toBeTruthy();
  expect(screen.getByLabelText('客户手机').props.editable).toBe(false);
  await tap('均可');

  backend.answers['/b/contract/query'] = () => null;
  await tap('保存');
  expect(backend.bodiesTo('/b/contract/update')).toEqual([]);
  const changed = { ...contract, deposit: 90000 };
  backend.answers['/b/contract/query'] = () => changed;
  await tap('保存');
  Object.assign(changed, { enclosureList: ['new.jpg'], remark: '同事写的' });
  await tap('保存', 1500);
  expect(toasts()).toEqual([
    '编辑合同失败',
    '合同的金额或时间已修改，请核对后再提交',
    '合同保存成功',
  ]);
  expect(backend.bodiesTo('/b/contract/update')).toMatchObject([
    {
      id: 30001,
      customerIdcard: '110',
      deposit: 90000,
      remark: '同事写的',
      customerMidFee: 1999,
      auntMidFee: '',
      auntSalary: 680000,
      effectTime: contract.effectTime,
      expireTime: contract.expireTime,
      liveIn: '2',
      dueTime: at('2026-03-18T00:00:00'),
      workDay: 26,
      restDays: 4,
      enclosureList: ['new.jpg'],
    },
  ]);
  expect(callBack).not.toHaveBeenCalled();
  expect(shown().name).toBe('EmptyPageHint');
});

const barest = {
  id: 30001,
  productId: 1101,
  auntId: 10001,
  effectTime: at('2025-03-01T00:00:00'),
  expireTime: at('2025-03-01T23:59:59'),
};

test('what is wrong with a fee is told before a wrong salary day', async () => {
  await openScreen('ContractAdd', { contract: barest, addType: 1 });
  await tap('工资发放日');
  await type('工资发放日', '32');
  await tap('家政员服务费');
  await type('家政员服务费', '.');
  await tap('保存');
  await type('家政员服务费', '100');
  await tap('保存');
  expect(toasts()).toEqual(['请输入正确的家政员服务费', '工资发放日应在1-31日之间']);
});

test('an edited contract that lacks its customer and its worker takes them', async () => {
  const contract = { ...barest, auntId: null };
  const answers = { '/b/contract/query': () => contract };
  const backend = await openScreen('ContractAdd', { contract, addType: 0 }, { answers });
  await type('客户手机', '13900000001');
  await type('客户姓名', '李女士');
  expect(screen.getByLabelText('客户手机').props.editable).not.toBe(false);
  await chooseWorker();
  await tap('保存');
  expect(backend.bodiesTo('/b/contract/update')).toMatchObject([
    { customerName: '李女士', auntId: expect.anything() },
  ]);
});

test('a contract that tells no kind is stored as that of a customer', async () => {
  const answers = { '/b/contract/query': () => barest };
  const backend = await openScreen('ContractAdd', { contract: barest, addType: -1 }, { answers });
  await tap('保存');
  expect(backend.bodiesTo('/b/contract/update')).toMatchObject([{ contractType: 0 }]);
});

test.each([
  ['张先生', ''],
  ['李女士 ', '110'],
  ['李梅', '110'],
  ['李先生', ''],
])(
  'the ID number of an edited contract stays with its customer: "%s"',
  async (name, customerIdcard) => {
    const contract = { ...barest, customerName: '李女士', customerIdcard: '110' };
    const answers = { '/b/contract/query': () => contract };
    const backend = await openScreen('ContractAdd', { contract, addType: 1 }, { answers });
    await type('客户姓名', name);
    await tap('保存');
    expect(backend.bodiesTo('/b/contract/update')).toMatchObject([
      { customerName: name, customerIdcard },
    ]);
  },
);
