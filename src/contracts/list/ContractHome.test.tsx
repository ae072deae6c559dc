import { screen } from '@testing-library/react-native';
import { SectionList } from 'react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  reachEnd,
  shown,
  tap,
  toasts,
  type,
} from '../../../simulator/phone/openScreen';
import { settings } from '../../config/settings';
import { navigationRef } from '../../services/navigation/navigationRef';
import { change, set } from '../../services/request/request';
import type { ContractRecord } from '../../shared/contract/records';
import { statusOf } from '../contractState';

const LIST = '/b/contract/queryPageList';
const back = () => after(500, () => navigationRef.goBack());
const contracts = (count: number, changes: Partial<ContractRecord> = {}): ContractRecord[] =>
  Array.from({ length: count }, (_, index) => ({
    id: index + 1,
    customerName: `客户${index + 1}`,
    addTime: new Date(2026, 4, 20).getTime(),
    ...changes,
  }));

/** The list over these contracts, which a test may change. */
async function openOver(store: { rows: ContractRecord[] }) {
  const backend = await openScreen('contractmanage', undefined, {
    answers: {
      [LIST]: ({ body }) => ({
        dataList: store.rows.slice(
          body.pageNum * body.pageSize,
          (body.pageNum + 1) * body.pageSize,
        ),
        pageNum: body.pageNum,
        totalCount: store.rows.length,
      }),
    },
  });
  const pagesAsked = () => {
    const pages = backend.bodiesTo(LIST).map(({ pageNum }) => pageNum);
    backend.requests.length = 0;
    return pages;
  };
  return { backend, pagesAsked };
}

test('each condition narrows the list at once, and is dropped again', async () => {
  const backend = await openScreen('contractmanage');
  const query = () => backend.bodiesTo(LIST).at(-1);
  const first = {
    pageNum: 0,
    pageSize: 10,
    recentEffect: 0,
    recentExpire: 0,
    sortInfos: [{ field: 'addTime', sort: 'desc' }],
    contractType: 0,
  };
  expect(query()).toEqual(first);

  await tap('保险状态');
  await tap('保险异常');
  expect(query()).toEqual({ ...first, insuranceState: 0 });
  await tap('保险异常');
  await tap('不限');
  expect(query()).toEqual(first);
  screen.getByText('保险状态');

  await tap('筛选');
  await tap('已签约');
  await tap('月嫂');
  await tap('确定');
  expect(query()).toEqual({ ...first, state: 0, productId: expect.anything() });
  await tap('筛选');
  await tap('重置');
  await back();
  // Left without an answer, the filter changes nothing.
  expect(query()).toHaveProperty('state', 0);
  await tap('筛选');
  await tap('重置');
  await tap('确定');
  expect(query()).toEqual(first);

  await type(/姓名或客户姓名/, '王');
  await tap('搜索');
  await tap('快到期');
  expect(query()).toEqual({ ...first, multi: '王', recentExpire: 1 });
  backend.requests.length = 0;
  await tap('搜索');
  expect(backend.bodiesTo(LIST)).toHaveLength(1);
});

test('the filter tells employees of one name apart, and works without the services', async () => {
  const onSelect = jest.fn();
  const addUserId = { text: '王芳', value: 'E2' };
  await openScreen(
    'ContractFilter',
    { filterSelect: { addUserId }, onSelect },
    {
      answers: {
        '/b/employee/queryList': () => [
          { id: 'E1', name: '王芳' },
          { id: 'E2', name: '王芳' },
        ],
        '/b/product/queryDictionary': () => {
          throw new ApiFailure('系统繁忙');
        },
      },
    },
  );
  const isChosen = () =>
    screen
      .getAllByRole('button', { name: '王芳' })
      .map((chip) => chip.props.accessibilityState.selected);
  expect(isChosen()).toEqual([false, true]);
  expect(toasts()).toEqual([]);
  await tap('已签约');
  await tap('确定');
  expect(onSelect).toHaveBeenCalledWith({ addUserId, state: { text: '已签约', value: 0 } });
});

test('contracts stand under the month of their entry, or of their end when that is near', async () => {
  jest.setSystemTime(new Date(2026, 4, 25));
  const [first, second, third] = contracts(3, { expireTime: new Date(2026, 5, 3).getTime() });
  await openOver({
    rows: [
      { ...first!, signCount: 2, customerName: '欧阳建国先生', auntSalary: 150 },
      { ...second!, customerName: '欧阳建国老先生', customerMidFee: 12345, insuranceState: 1 },
      {
        ...third!,
        addTime: new Date(2026, 2, 1).getTime(),
        isMonthWoman: 1,
        contractMoney: 1280000,
      },
    ],
  });
  screen.getByText('本月新签约的合同有 2 个');
  screen.getByText('2026年03月新签约的合同有 1 个');
  screen.getByText('客户:  欧阳建国先生');
  screen.getByText('客户:  欧阳建国老先...');
  screen.getByText('工资: 1.5，客户服务费: 0');
  screen.getByText('工资: 0，客户服务费: 123.45');
  screen.getByText('合同金额: 12800');
  screen.getByText('电子合同:成功签署 2 份');
  await tap('快到期');
  screen.getByText('2026年06月将到期的合同有 3 个');
});

test.each([
  [undefined, '已签约'],
  ['3', '已暂停'],
  [7, undefined],
])('a contract in state %s reads %s', (state, title) => {
  expect(statusOf(state)?.title).toBe(title);
});

test('a month of which more may follow has no number yet', async () => {
  const march = { addTime: new Date(2026, 2, 1).getTime() };
  await openOver({
    rows: [...contracts(8), ...contracts(6, march)].map((row, id) => ({ ...row, id })),
  });
  screen.getByText(/^2026年05月新签约的合同有 8 个/);
  screen.getByText('2026年03月新签约的合同有 2+ 个');
  await reachEnd();
  screen.getByText('2026年03月新签约的合同有 6 个');
});

test('what was changed in a contract is true on the way back, and the user finds his place', async () => {
  const store = { rows: contracts(25) };
  const { backend, pagesAsked } = await openOver(store);
  backend.answers['/b/contract/update'] = () => null;
  const changeOne = () => after(100, () => set('/b/contract/update', {}));
  await reachEnd();
  await after(500, () => navigationRef.navigate('ContractFilter', {}));
  await back();
  expect(pagesAsked()).toEqual([0, 1, 0, 1]);

  await tap(/客户12$/);
  expect(shown()).toMatchObject({ name: 'ContractDetail', params: { id: 12, addType: 0 } });
  store.rows = store.rows.map((row) => (row.id === 12 ? { ...row, customerName: '新名' } : row));
  await changeOne();
  await back();
  screen.getByText(/新名/);
  screen.getByText(/客户3$/);
  expect(pagesAsked()).toEqual([0, 1]);

  await tap(/新名/);
  await changeOne();
  backend.state = 'error';
  await back();
  await after(4000);
  expect(toasts()).toContain('获取合同列表失败');
  screen.getByText(/新名/);
});

test('contracts on both sides of a heading are read again on the way back', async () => {
  const ends = (index: number) => ({ expireTime: new Date(2026, 5 + (index % 2), 3).getTime() });
  const rows = contracts(40).map((row, index) => ({ ...row, ...ends(index) }));
  const { pagesAsked } = await openOver({ rows });
  await tap('快到期');
  for (let page = 1; page < 4; page++) await reachEnd();
  const { sections, onViewableItemsChanged } = screen.UNSAFE_getByType(SectionList).props;
  // The toolkit tells of no row below a fixed heading.
  const viewableItems = sections[0].data.slice(-2).map((item: object) => ({ item, index: 0 }));
  await after(0, () => onViewableItemsChanged({ viewableItems }));
  pagesAsked();
  await after(500, () => navigationRef.navigate('ContractFilter', {}));
  await back();
  expect(pagesAsked()).toEqual([0, 1, 2, 3]);
});

test('a new contract stands in the list though none was opened before', async () => {
  const store = { rows: contracts(2) };
  await openOver(store);
  await tap('创建合同');
  expect(shown()).toMatchObject({ name: 'ContractAdd', params: { addType: 0 } });
  store.rows = [{ id: 9, customerName: '刚签的' }, ...store.rows];
  await after(500, () => change('/b/contract/add', {}).catch(() => {}));
  await back();
  screen.getByText(/刚签的/);
});

test('a company that contracts with its workers has a tab for them', async () => {
  settings.workerContractCompanies.push('C1001');
  try {
    const backend = await openScreen('contractmanage');
    expect(backend.bodiesTo(LIST).map(({ contractType }) => contractType)).toEqual([0, 1]);
    await tap('阿姨合同');
    await tap(/^阿姨: /);
    expect(shown().params).toMatchObject({ addType: 1 });
    // Also while the shop is awaited.
    const answers = { '/b/shop/query': () => new Promise(() => {}) };
    await openScreen('CapitalContract', { auntId: 10001 }, { answers });
    await tap('添加合同');
    expect(shown().params).toEqual({ addType: 1 });
  } finally {
    settings.workerContractCompanies.pop();
  }
});
