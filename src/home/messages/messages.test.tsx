import { fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { startPhone } from '../../../simulator/phone/testPhone';
import { getRoutes } from '../../services/navigationRef';
import { configureRequests } from '../../services/request/defaultConfig';
import { after, layOut, openStack, tap, toasts } from '../account/testStack';
import { messageGoto } from './messageGoto';
import { RouterStackScreen_Message } from './screens';

const QUERY = '/core/sitemessage/queryPageList';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 20, 12) }));
afterEach(() => jest.useRealTimers());

async function openMessages() {
  configureRequests('sample');
  await openStack('message', undefined, RouterStackScreen_Message, ['ExtractingMoneyAccount']);
}

const list = () => screen.UNSAFE_getByType(RefreshControl);
const pull = () => after(500, () => list().props.onRefresh());
const reachEnd = (ms = 500) => after(ms, () => fireEvent(list(), 'endReached'));

test.each([
  [2, { id: 37 }, 'AuntDetail', { id: 37 }],
  ['2', { id: 37 }, 'AuntDetail', { id: 37 }],
  [1, undefined, 'ClueDetails', { clueId: '' }],
  [17, { id: 1 }, 'statistics', {}],
  [102, {}, 'Home', { screen: 'AuntManage', params: {} }],
  [7, { id: 1 }, undefined, undefined],
  [0, { id: 1 }, undefined, undefined],
  ['', { id: 1 }, undefined, undefined],
  [99, { id: 1 }, undefined, undefined],
])('page type %p with %p opens %s', (linkPage, linkParam, route, params) => {
  startPhone('android');
  const navigate = jest.fn();
  messageGoto({ navigate }, linkPage, linkParam);
  const opened = navigate.mock.calls.map(([name, given]) => [name, given]);
  expect(opened).toEqual(route ? [[route, params]] : []);
});

test('pages follow each other to the last message; a chip begins anew, also during a load', async () => {
  const backend = startPhone('android');
  await openMessages();
  await layOut();
  const asked = () =>
    backend.requestsTo(QUERY).map(({ body }: any) => [body.pageNum, body.scenarioType]);
  await reachEnd(0);
  await reachEnd();
  await reachEnd();
  await reachEnd();
  expect(asked()).toEqual([
    [0, undefined],
    [1, undefined],
    [2, undefined],
  ]);

  backend.state = 'slow';
  await tap('客户', 1000);
  expect(screen.queryByText('合同即将到期')).toBeNull();
  expect(screen.queryByText('暂无任何消息')).toBeNull();
  backend.state = 'ok';
  await tap('系统公告');
  await after(3000);
  expect(screen.getAllByText('系统升级通知')).toHaveLength(3);
  expect(screen.queryByText('新客户分配')).toBeNull();
  await tap('全部');
  expect(asked().slice(3)).toEqual([
    [0, 2],
    [0, 1],
    [0, ''],
  ]);
});

test('a message is marked read and opens what it names', async () => {
  const backend = startPhone('ios');
  backend.answers[QUERY] = () => ({
    dataList: [
      { id: 1, title: '系统升级', scenarioType: 1, linkPage: 2, linkParam: { id: 1 } },
      { id: 2, title: '只读消息', scenarioType: 3, linkPage: '' },
      { id: 3, title: '账户变动', scenarioType: 5, linkPage: 16, linkParam: { id: 9 } },
    ],
    totalCount: 3,
  });
  await openMessages();
  const opened = () => getRoutes().map(({ name, params }) => [name, params]);
  expect(screen.queryByRole('button', { name: /系统升级/ })).toBeNull();
  await tap('只读消息');
  expect(opened()).toHaveLength(1);
  await tap('账户变动');
  expect(opened()[1]).toEqual(['ExtractingMoneyAccount', { messageType: 5 }]);
  expect(backend.requestsTo('/core/sitemessage/batchRead').map(({ body }) => body)).toEqual([
    { idList: [2] },
    { idList: [3] },
  ]);
});

test('a failed load is told, can be repeated, and takes no rows away', async () => {
  const backend = startPhone('android');
  backend.state = 'error';
  await openMessages();
  expect(toasts()).toContain('请求失败');
  expect(screen.queryByText('暂无任何消息')).toBeNull();
  backend.state = 'ok';
  await tap('刷新');
  expect(screen.getAllByText('新客户分配')).toHaveLength(2);
  backend.state = 'offline';
  await pull();
  expect(toasts().at(-1)).toBe('请求失败');
  expect(screen.getAllByText('新客户分配')).toHaveLength(2);
  backend.state = 'empty';
  await pull();
  screen.getByText('暂无任何消息');
});
