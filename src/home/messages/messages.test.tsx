/*
 * Tests messages from the link table up to the whole screen, against a simulated back end and
 * phone. The first test calls messageGoto with a mock, the others open the screen and look at its
 * texts, its routes and the requests it sent. The state of the back end is switched within a test
 * to make loads slow, failing or empty. Time is simulated, so waiting means advancing the timers.
 */
import { screen } from '@testing-library/react-native';
import {
  after,
  openScreen,
  pull,
  reachEnd,
  routes,
  tap,
  toasts,
} from '../../../simulator/phone/openScreen';
import { getRoutes, navigationRef } from '../../services/navigation/navigationRef';
import { messageGoto } from './messageGoto';

const QUERY = '/core/sitemessage/queryPageList';

// Months count from 0, so this is noon on 20 May 2026, which keeps anything drawn from the date
// the same on each run.
beforeEach(() => jest.setSystemTime(new Date(2026, 4, 20, 12)));

// A row without a route expects no navigation at all. Type 1 without a parameter still passes its
// key, with an empty text; type 17 has no key, so the id is dropped.
test.each([
  [2, { id: 37 }, 'AuntDetail', { id: 37 }],
  ['2', { id: 37 }, 'AuntDetail', { id: 37 }],
  [1, undefined, 'ClueDetails', { clueId: '' }],
  [17, { id: 1 }, 'statistics', {}],
  [7, { id: 1 }, undefined, undefined],
  [0, { id: 1 }, undefined, undefined],
  ['', { id: 1 }, undefined, undefined],
  [99, { id: 1 }, undefined, undefined],
])('page type %p with %p opens %s', (linkPage, linkParam, route, params) => {
  const navigate = jest.fn();
  messageGoto({ navigate }, linkPage, linkParam);
  // Only the name and parameters are compared, so further arguments of navigate don't matter.
  const opened = navigate.mock.calls.map(([name, given]) => [name, given]);
  expect(opened).toEqual(route ? [[route, params]] : []);
});

test('a message can lead to a tab of the home screen', async () => {
  await openScreen('message', undefined, { below: ['Home'] });
  // Type 102 names a tab and not a screen of the stack, so the message screen goes and Home is
  // left alone.
  await after(500, () => messageGoto(navigationRef, 102));
  expect(routes()).toEqual(['Home']);
  screen.getByText('家政员');
});

test('messages do not wait long for their kinds', async () => {
  await openScreen('message', undefined, {
    answers: { '/core/sitemessage/queryScenarioType': () => new Promise(() => {}) },
  });
  // The kinds never answer here, so the list has to stay away at first and come once its patience
  // of 1000 ms has run out.
  expect(screen.queryByText('合同即将到期')).toBeNull();
  await after(1000);
  screen.getAllByText('合同即将到期');
});

test('pages follow each other to the last message; a chip begins anew, also during a load', async () => {
  const backend = await openScreen('message');
  const asked = () =>
    backend.bodiesTo(QUERY).map(({ pageNum, scenarioType }) => [pageNum, scenarioType]);
  // The end is reached more often than there are pages, to show that nothing is asked for after
  // the last one.
  await reachEnd(0);
  await reachEnd();
  await reachEnd();
  await reachEnd();
  expect(asked()).toEqual([
    [0, undefined],
    [1, undefined],
    [2, undefined],
  ]);

  // The first chip's answer is still on its way when the second is tapped. Once both have had time
  // to come, only the rows of the second may show.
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
  // The first three requests belong to the scrolling above. Each chip starts again at page 0.
  expect(asked().slice(3)).toEqual([
    [0, 2],
    [0, 1],
    [0, ''],
  ]);
  // The same chip tapped again after a failed load has to ask anew, although its value has not
  // changed.
  backend.state = 'offline';
  await tap('客户');
  backend.state = 'ok';
  await tap('客户');
  expect(screen.getAllByText('新客户分配')).not.toHaveLength(0);
});

test('a message is marked read and opens what it names', async () => {
  const dataList = [
    { id: 1, title: '系统升级', scenarioType: 1, linkPage: 2, linkParam: { id: 1 } },
    { id: 2, title: '只读消息', scenarioType: 3, linkPage: '' },
    { id: 3, title: '账户变动', scenarioType: 5, linkPage: 16, linkParam: { id: 9 } },
  ];
  const answers = { [QUERY]: () => ({ dataList, totalCount: 3 }) };
  const backend = await openScreen('message', undefined, { os: 'ios', answers });
  // A message of kind 1 only informs, so it is no button, even though it has a link.
  expect(screen.queryByRole('button', { name: /系统升级/ })).toBeNull();
  await tap('只读消息');
  await after(1000);
  // Marking as read changes the row in place: the list was asked for once, and an empty link
  // leaves the screen where it is.
  expect(backend.requestsTo(QUERY)).toHaveLength(1);
  expect(getRoutes().at(-1)!.name).toBe('message');
  await tap('账户变动');
  expect(getRoutes().at(-1)).toMatchObject({
    name: 'ExtractingMoneyAccount',
    params: { messageType: 5 },
  });
  // The informing message was never tapped, so its id is missing here.
  expect(backend.bodiesTo('/core/sitemessage/batchRead')).toEqual([
    { idList: [2] },
    { idList: [3] },
  ]);
});

test('a failed load is told, can be repeated, and takes no rows away', async () => {
  const backend = await openScreen('message', undefined, { state: 'error' });
  expect(toasts()).toContain('请求失败');
  expect(screen.queryByText('暂无任何消息')).toBeNull();
  backend.state = 'ok';
  await tap('刷新');
  expect(screen.getAllByText('新客户分配')).toHaveLength(2);
  // A failed refresh keeps the rows that were there, whereas an empty answer further down does
  // clear them.
  backend.state = 'offline';
  await pull();
  expect(toasts().at(-1)).toBe('请求失败');
  expect(screen.getAllByText('新客户分配')).toHaveLength(2);
  backend.state = 'empty';
  await pull();
  screen.getByText('暂无任何消息');
});
