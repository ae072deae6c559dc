/*
 * Opens the screens of the recruitment column on a simulated phone, taps through them as a user
 * would, and checks the words shown and the requests sent. The simulated backend can be given
 * other answers in the middle of a test, and it keeps the bodies sent to each path. Requests and
 * toasts pile up within a test, so the order of the steps matters and several checks look only at
 * the newest entries.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  pull,
  reachEnd,
  shown,
  tap,
  toasts,
  turnApp,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { appConfig } from '../../config/appConfig';
import { placeText } from './columnTexts';

const CHANGE = '/b/clue/batchUpdateRecruitFlag';
/**
 * The requests for leads so far, oldest first; their number tells whether a step has asked for
 * rows.
 */
const clues = (backend: { bodiesTo(path: string): unknown[] }) =>
  backend.bodiesTo('/b/clue/queryPageList');

test('the place as workers read it', () => {
  // Neither lead has a place, so the text names whom to ask: 王店长 is shortened to 王老师, and without
  // a name 老师 stands alone.
  expect(placeText({ id: 1, dealUserName: '王店长' })).toBe('联系王老师（该线索归属的员工）');
  expect(placeText({ id: 1 })).toBe('联系老师（该线索归属的员工）');
});

/**
 * `isOn` is only what the event carries. The handlers of the screen take no argument and go by the
 * loaded setting, so a wrong value here would not change the outcome.
 */
const flip = (label: string, isOn: boolean) =>
  after(500, () => fireEvent(screen.getByLabelText(label), 'valueChange', isOn));

test('a closed column offers nothing; opening it asks for its rows anew', async () => {
  const backend = await openScreen('wantedCol');
  await flip('自动分享到我的招聘栏', false);
  await tap('确认关闭');
  expect(screen.getByText(/的招聘栏暂未开放$/)).toBeTruthy();
  expect(screen.queryByText('批量招聘')).toBeNull();
  // Counted after the closing, so that the requests made until then do not blur the one that
  // opening must add.
  const asked = clues(backend).length;
  await flip('自动分享到我的招聘栏', true);
  expect(backend.bodiesTo('/b/shoporderset/actRecruitState')).toEqual([
    { recruitState: 0 },
    { recruitState: 1 },
  ]);
  expect(clues(backend)).toHaveLength(asked + 1);
  await flip('有人抢单成功通知我', true);
  await tap('我知道了');
  expect(screen.getByLabelText('有人抢单成功通知我').props.on).toBe(true);
});

test('the switches of the column show what is stored, not what was tapped', async () => {
  // These answers stay at 1 whatever is saved, so both switches have to stand on again after the
  // changes.
  await openScreen('wantedCol', undefined, {
    answers: {
      '/b/shoporderset/query': () => ({ recruitState: 1 }),
      '/b/scenario/auntGrabStatus': () => ({ selectedFlag: 1 }),
    },
  });
  await flip('有人抢单成功通知我', false);
  await flip('自动分享到我的招聘栏', false);
  await tap('确认关闭');
  // `getByText` throws when it finds nothing, so this line is a check without an `expect`.
  screen.getByText('批量招聘');
  expect(screen.getByLabelText('自动分享到我的招聘栏').props.on).toBe(true);
  expect(screen.getByLabelText('有人抢单成功通知我').props.on).toBe(true);
});

test('the day of the last change outlives the last lead', async () => {
  const backend = await openScreen('wantedCol');
  screen.getByText(/^\d\d-\d\d更新$/);
  // From the next read on the column is empty, and there is no first lead to take a day from.
  backend.answers['/b/clue/queryPageList'] = () => ({ dataList: [], totalCount: 0 });
  await pull();
  screen.getByText(/共0单$/);
  screen.getByText(/^\d\d-\d\d更新$/);
});

test('each share makes a new id for the page of the column', async () => {
  const backend = await openScreen('wantedCol');
  appConfig.ampNewUserName = 'gh_column';
  await tap('分享');
  await tap('分享小程序给好友');
  const [[card]] = phone.callsOf('extra.shareSP') as any;
  expect(card.spPath).toMatch(/^\/pages\/wantedColumn\/list\?id=\d+$/);
  await tap('分享');
  await tap('复制招聘栏的链接');
  expect(toasts().at(-1)).toBe('复制成功');
  // The content is the same both times, yet each share must have sent its own request.
  expect(backend.bodiesTo('/core/contentmapping/add')).toEqual([
    { content: 'companyId=C1001&shopId=S1001', type: 1 },
    { content: 'companyId=C1001&shopId=S1001', type: 1 },
  ]);
  backend.state = 'error';
  await tap('分享');
  for (const way of ['分享小程序给好友', '分享链接到朋友圈', '复制招聘栏的链接']) await tap(way);
  // Only the last three are compared, because the toasts of the earlier shares are still in the
  // list.
  expect(toasts().slice(-3)).toEqual(Array(3).fill('系统繁忙，请稍后再试'));
});

test('marks of all tabs go into the column together', async () => {
  const refresh = jest.fn();
  const backend = await openScreen('BatchRecruitment', { refresh }, { os: 'ios' });
  // Only the first tab has asked; the other three wait to be opened.
  expect(clues(backend)).toHaveLength(1);
  await tap('全选');
  await tap('跟进中');
  // One mark here and the 20 of the first tab make the 21 on the button.
  await tap(screen.getAllByRole('checkbox')[0]!);
  backend.answers[CHANGE] = () => {
    throw new ApiFailure('系统繁忙');
  };
  await tap('已选21,确认添加至招聘栏');
  expect(toasts()).toEqual(['操作失败,请稍后重试']);
  delete backend.answers[CHANGE];
  // The button can be found under the same words only if the failed attempt has kept the marks.
  await tap('已选21,确认添加至招聘栏');
  const { idList, recruitFlag } = backend.bodiesTo(CHANGE).at(-1) as any;
  // The set drops doubles, so an id sent twice would bring the size below 21.
  expect([new Set(idList).size, recruitFlag]).toEqual([21, 1]);
  // Longer than the 1500 ms for which the screen stays so that its message can be read.
  await after(2000);
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(shown().name).not.toBe('BatchRecruitment');
});

test('marks stay with their leads when the list is read again, until it is pulled', async () => {
  let stored = [{ id: 1 }, { id: 2 }, { id: 3 }];
  const backend = await openScreen('BatchRecruitment', undefined, {
    answers: { '/b/clue/queryPageList': () => ({ dataList: stored, totalCount: stored.length }) },
  });
  await tap('全选');
  // Lead 1 has gone, 4 is new and the order has turned. Of the marks 1, 2, 3 this leaves 3 and 2,
  // sent in the new order.
  stored = [{ id: 4 }, { id: 3 }, { id: 2 }];
  await turnApp('background');
  // An hour in the background, after which the return makes the list read its rows again.
  await after(3600_000);
  await turnApp('active');
  await tap('已选2,确认添加至招聘栏');
  expect(backend.bodiesTo(CHANGE)).toMatchObject([{ idList: [3, 2] }]);

  await openScreen('BatchRecruitment', undefined, { answers: {} });
  await reachEnd();
  await tap('全选');
  screen.getByText('已选40,确认添加至招聘栏');
  await pull();
  screen.getByText('已选0,确认添加至招聘栏');
  // The second page comes back with leads that were marked before the pull; they must not count
  // again.
  await reachEnd();
  screen.getByText('已选0,确认添加至招聘栏');
});

test('a tab without leads is asked for only by a pull', async () => {
  const COUNTS = '/b/clue/countStatistics';
  const backend = await openScreen('BatchRecruitment', undefined, {
    answers: { [COUNTS]: () => ({ unContactNum: 5, followingNum: 0 }) },
  });
  await tap('跟进中');
  expect(screen.getByText('暂无数据')).toBeTruthy();
  // Still the one request of the first tab: a count of 0 has kept the second from asking.
  expect(clues(backend)).toHaveLength(1);
  // A colleague has added some.
  backend.answers[COUNTS] = () => ({ unContactNum: 5, followingNum: 7 });
  await pull();
  // The first request belongs to the first tab and is cut off; what is left is the pull, which
  // asks for the first page although the tab had counted 0.
  expect(clues(backend).slice(1)).toEqual([expect.objectContaining({ state: 3, pageNum: 0 })]);
  expect(screen.getByText('7')).toBeTruthy();
});
