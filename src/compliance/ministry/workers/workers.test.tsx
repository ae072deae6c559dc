/*
 * Drives the list of workers that are reported to the ministry as a user would, over a simulated
 * back end, and checks both the rows shown and the requests sent. Most tests replace the answers
 * for `LIST` through `openScreen`, often with `paged`, which cuts pages of ten out of the 34
 * made-up workers. Changing `backend.state` in the middle of a test makes later requests slow,
 * refused or lost. Requests are counted from the opening of the screen on, so its own first load
 * stands at the head of each list of bodies.
 */
import { screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import {
  after,
  openScreen,
  reachEnd,
  shown,
  tap,
  toasts,
  type,
} from '../../../../simulator/phone/openScreen';
import type { Handler } from '../../../../simulator/backend/handlers';
import { outside } from '../../../services/navigation/outside';

const LIST = '/b/aunt/list';
const SYNC = '/b/mofcom/batchSync';

/** 34 workers; the report of the last four has failed, others are done or have none. */
const workers = Array.from({ length: 34 }, (_, index) => ({
  id: index + 1,
  identity: { name: `阿姨${index + 1}`, sex: 2 },
  businessItem:
    index >= 30 ? { state: 3, syncErrorMsg: '姓名不一致' } : index % 2 ? { state: 2 } : undefined,
}));
/**
 * Pages count from 0: page 3 is `slice(30, 40)`, which holds just the four failed workers, 31 to
 * 34.
 */
const paged: Handler = ({ body }) => ({
  dataList: workers.slice(body.pageNum * 10, body.pageNum * 10 + 10),
  totalCount: workers.length,
});

test('a whole phone number is looked for as one, anything else as a name', async () => {
  const backend = await openScreen('CommerceMinistryAuntList');
  // The blanks around the eleven digits must go before the test for a phone number; ten digits are
  // too few and are sent as a name.
  for (const text of [' 13800000001 ', '1380000000', '王']) {
    await type('搜索阿姨', text);
    await tap('搜索');
  }
  const page = { pageNum: 0, pageSize: 10 };
  // The first body is that of the opening, which asks with an empty name.
  expect(backend.bodiesTo(LIST)).toEqual([
    { ...page, nameLike: '' },
    { ...page, phone: '13800000001' },
    { ...page, nameLike: '1380000000' },
    { ...page, nameLike: '王' },
  ]);
});

test.each([
  ['', workers.length],
  [' that counts none', 0],
])('a state is looked for through the pages of a back end%s', async (_, totalCount) => {
  // The second case answers with a total of 0 beside full pages, so a search that trusted the
  // total would stop before page 3.
  const backend = await openScreen('CommerceMinistryAuntList', undefined, {
    answers: { [LIST]: (asked) => ({ ...(paged(asked) as object), totalCount }) },
  });
  await tap('同步状态');
  await tap('同步失败');
  expect(screen.getAllByText('失败原因：姓名不一致')).toHaveLength(4);
  const pages = backend.bodiesTo(LIST).map(({ pageNum }) => pageNum);
  // The first 0 is the opening; the choice then starts at 0 again and must go on through three
  // pages without a match.
  expect(pages.slice(0, 5)).toEqual([0, 0, 1, 2, 3]);
  await reachEnd();
  expect(screen.getAllByText('失败原因：姓名不一致')).toHaveLength(4);
});

test('all pages of a state are still there at the return', async () => {
  await openScreen('CommerceMinistryAuntList', undefined, { answers: { [LIST]: paged } });
  const count = () => screen.UNSAFE_getByType(FlatList).props.data.length;
  await tap('同步状态');
  await tap('未同步');
  for (const _ of [1, 2, 3]) await reachEnd();
  // Of each of the first three pages the five workers with an even index have no report, which
  // makes 15; page 3 adds none.
  expect(count()).toBe(15);
  await after(500, () => outside.navigate('SignRulerDes'));
  await tap('返回', 1000);
  expect(count()).toBe(15);
});

test('nobody looks on for a state that is no longer asked for', async () => {
  // Each page takes a second and brings one worker without a report, so a search for failed ones
  // finds nothing and, with a total of 9000, has no reason to end.
  const slowly: Handler = () =>
    new Promise((resolve) =>
      setTimeout(() => resolve({ dataList: [{ id: 1 }], totalCount: 9000 }), 1000),
    );
  const backend = await openScreen('CommerceMinistryAuntList', undefined, {
    answers: { [LIST]: slowly },
  });
  await tap('同步状态');
  await tap('同步失败', 2500);
  await tap('同步失败');
  await tap('全部状态', 5000);
  // Counted once the search for a state was given up; a search still running would add about one
  // request a second during the next wait.
  const asked = backend.requestsTo(LIST).length;
  await after(5000);
  expect(backend.requestsTo(LIST)).toHaveLength(asked);
});

test('a day is read in each form that the back end sends', async () => {
  // The two numbers are the same moment, 10:00 on that day in China. The fourth row has no day and
  // must show neither one nor an error.
  const days = ['2026-05-01 10:00:00', '1777600800000', 1777600800000, null];
  await openScreen('CommerceMinistryAuntList', undefined, {
    answers: { [LIST]: () => ({ dataList: days.map((addTime, id) => ({ id, addTime })) }) },
  });
  expect(screen.getAllByText('2026-05-01')).toHaveLength(3);
  expect(screen.queryByText('Invalid Date')).toBeNull();
});

test('what is chosen is reported, also after a failure', async () => {
  const backend = await openScreen('CommerceMinistryAuntList', undefined, {
    answers: { [LIST]: paged, [SYNC]: () => null },
  });
  const sync = async () => {
    await tap('同步数据');
    await tap('继续同步');
    return toasts().at(-1);
  };
  expect(await sync()).toBe('请选择您要上传的服务员');
  // Of workers who are still awaited nobody knows that all are reported.
  backend.state = 'slow';
  // The new search is still under way here, so there are no rows yet that could count as chosen.
  await type('搜索阿姨', '阿姨');
  await tap('搜索');
  expect(await sync()).toBe('请选择您要上传的服务员');
  backend.state = 'ok';
  await after(5000);
  // Worker 2 has index 1 and so state 2: she can't be edited any more, yet she can still be chosen
  // for another report.
  await tap('阿姨2');
  expect(toasts().at(-1)).toBe('已同步的家政员不能修改信息');
  await tap('选择阿姨2');
  await tap('选择阿姨3');
  backend.state = 'error';
  expect(await sync()).toBe('系统繁忙，请稍后再试');
  backend.state = 'ok';
  expect(await sync()).toBe('同步中。。。');
  // Equal bodies show that the refused attempt has kept the choice.
  expect(backend.bodiesTo(SYNC)).toEqual([{ auntIdList: [2, 3] }, { auntIdList: [2, 3] }]);
  // The rows tell what became of it, also when the answer is lost.
  await after(1000);
  const asked = backend.requestsTo(LIST).length;
  backend.state = 'lost';
  expect(await sync()).toBe('网络不好，可能已经成功，请先核对');
  await after(1000);
  // Exactly one more request: the list is loaded again even though the outcome of the report is
  // unknown.
  expect(backend.requestsTo(LIST)).toHaveLength(asked + 1);
  backend.state = 'ok';

  await tap('全选');
  expect(screen.getByLabelText('全选').props.accessibilityState).toEqual({ checked: true });
  // Taking out a single worker must clear the mark for all.
  await tap('选择阿姨1');
  expect(screen.getByLabelText('全选').props.accessibilityState).toEqual({ checked: false });
  await tap('阿姨1');
  expect(shown()).toMatchObject({ name: 'AuntEdit', params: { id: 1, type: 'edit' } });
});
