/*
 * Drives the whole screen on a simulated phone and backend: the tests tap visible texts, then read
 * which requests went out and what is shown. Answers of the backend or the phone can be replaced
 * during a test, and this has to happen before the step that asks for them. Many checks rest on
 * the exact number and order of the requests, so an additional request fails them as surely as a
 * missing one.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  reachEnd,
  shown,
  tap,
  toasts,
} from '../../../simulator/phone/openScreen';
import { pressBack } from '../../../simulator/phone/BackHandler';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { navigationRef } from '../../services/navigation/navigationRef';

const HALL = '/b/collaorder/queryPageList';

test('the hall asks once the position is known, and keeps its filters over a visit elsewhere', async () => {
  const backend = await openScreen('TorvinHetan');
  // A list of exactly one body: it also proves that no earlier request went out without the city.
  expect(backend.bodiesTo(HALL)).toEqual([
    expect.objectContaining({ city: '杭州市', channelType: 0, orderState: 1, pageNum: 0 }),
  ]);
  await reachEnd();
  await tap('排序');
  await tap('距离最近的排在前面');
  const nearest = { sortInfos: [{ field: 'distance', sort: 'asc' }], sortType: '1', pageNum: 0 };
  // `slice(1)` drops the opening request. What remains is the second page, then the new order of
  // sorting, which starts again at page 0.
  expect(backend.bodiesTo(HALL).slice(1)).toEqual([
    expect.objectContaining({ pageNum: 1 }),
    expect.objectContaining(nearest),
  ]);
  // Chosen again, it is read again.
  await tap('排序');
  await tap('距离最近的排在前面');
  // Three requests came before: the opening, page 1 and the first sorting. Exactly one more may
  // follow.
  expect(backend.bodiesTo(HALL).slice(3)).toEqual([expect.objectContaining(nearest)]);
  await tap('杭州市');
  // The city list opens as a screen of its own and carries its callback in the params. Calling
  // that stands in for picking a city there.
  await after(0, () => (shown().params as any).callback([{ key: '南京市', value: '南京市' }]));
  await tap('返回');
  expect(backend.bodiesTo(HALL).at(-1)).toMatchObject({ ...nearest, city: '南京市' });
});

test('whoever comes back from an order finds the further pages where they were', async () => {
  const backend = await openScreen('TorvinHetan');
  await reachEnd();
  await tap(screen.getAllByText('月嫂')[0]!);
  await tap('返回');
  await reachEnd();
  const pages = () => backend.bodiesTo(HALL).map(({ pageNum }: any) => pageNum);
  // Opening asks for 0 and the first end for 1. The return reads both pages again, 0 and 1, so the
  // next end goes on with 2 and not with 1.
  expect(pages()).toEqual([0, 1, 0, 1, 2]);
  // An order has gone since.
  backend.answers[HALL] = () => ({ dataList: [{ id: 1 }], totalCount: 1 });
  // The replaced answer holds a single order without a kind of work. If any row still reads 月嫂
  // after the return, it is left over from the old list.
  await tap(screen.getAllByText('月嫂')[0]!);
  await tap('返回');
  expect(screen.queryByText('月嫂')).toBeNull();
});

test('a page that is not full ends a hall whose orders nobody counts', async () => {
  // Thirteen orders at ten a page: page 0 brings ids 1 to 10, page 1 brings 11 to 13. The answer
  // has no `totalCount`, so only the short second page can tell that the list has ended.
  const orders = Array.from({ length: 13 }, (_, id) => ({ id: id + 1 }));
  const backend = await openScreen('TorvinHetan', undefined, {
    answers: { [HALL]: ({ body }) => ({ dataList: orders.slice(body.pageNum * 10).slice(0, 10) }) },
  });
  // The first end asks for page 1; the second must ask for nothing, as the list [0, 1] below
  // confirms.
  for (const _ of [1, 2]) await reachEnd();
  screen.getByText('没有更多了哦～');
  expect(backend.bodiesTo(HALL).map(({ pageNum }) => pageNum)).toEqual([0, 1]);
});

test('a phone that has moved a little leaves the list as it is', async () => {
  const backend = await openScreen('TorvinHetan');
  await reachEnd();
  phone.answers['geolocation.get'] = { longitude: 120.1, latitude: 30.2, city: '杭州市' };
  await tap(screen.getAllByText('月嫂')[0]!);
  await tap('返回');
  const asked = backend.bodiesTo(HALL) as { selfLongitude: number }[];
  // A set of size 1 means that the requests before and after the visit all carry the same
  // longitude, although the phone now reports another position.
  expect(new Set(asked.map(({ selfLongitude }) => selfLongitude)).size).toBe(1);
});

test('kinds of work that could not be loaded are asked again with the next tap', async () => {
  const DICTIONARY = '/b/collaorder/queryDictionary';
  const backend = await openScreen('TorvinHetan', undefined, {
    answers: {
      [DICTIONARY]: () => {
        throw new ApiFailure('系统繁忙');
      },
    },
  });
  // Without the override the simulator gives its own answer again, so the next tap can succeed
  // where the opening failed.
  delete backend.answers[DICTIONARY];
  await tap('用工类型');
  await tap('催乳师');
  expect(backend.bodiesTo(HALL).at(-1)).toMatchObject({ orderType: 9 });
});

test('a choice does not wait for the position, and stays when that comes', async () => {
  // Started by hand and passed to `openScreen`, because the answer for the position must be
  // replaced before the screen asks for it.
  const backend = startPhone('android');
  let tell = (_position: object) => {};
  phone.answers['geolocation.get'] = () => new Promise((resolve) => (tell = resolve));
  await openScreen('TorvinHetan', undefined, { backend });
  expect(backend.bodiesTo(HALL)).toEqual([]);
  await tap('地区');
  await after(0, () => (shown().params as any).callback([{ key: '南京市', value: '南京市' }]));
  await tap('返回');
  await tap('排序');
  await tap('距离最近的排在前面');
  const chosen = { city: '南京市', sortType: '1', pageNum: 0 };
  // The position is still pending here, so it is the user's choice alone that has sent this
  // request.
  expect(backend.bodiesTo(HALL).at(-1)).toMatchObject(chosen);
  await after(500, () => tell({ longitude: 120.1, latitude: 30.2, city: '杭州市' }));
  // The position names 杭州市, yet the chosen city and sorting stay. Only the coordinates are taken
  // over, in a request that starts at page 0.
  expect(backend.bodiesTo(HALL).at(-1)).toMatchObject({ ...chosen, selfLatitude: 30.2 });
});

test.each([
  { route: 'TorvinHetan', params: undefined, path: HALL },
  { route: 'HeDanDetails', params: { id: 710008 }, path: '/b/collaorder/query' },
  {
    route: 'HisContract',
    params: { memberUserId: 'P2001' },
    path: '/b/collaorder/queryOtherOrderList',
  },
] as const)('$route waits a while for the position, and no longer', async (screenOf) => {
  const backend = startPhone('android');
  // A promise that never settles: only a time limit in the app can get the request out.
  phone.answers['geolocation.get'] = () => new Promise(() => {});
  await openScreen(screenOf.route, screenOf.params as never, { backend });
  expect(backend.bodiesTo(screenOf.path)).toEqual([]);
  await after(5000);
  // One request and no second, with zeros for the unknown coordinates.
  expect(backend.bodiesTo(screenOf.path)).toMatchObject([{ selfLongitude: 0, selfLatitude: 0 }]);
  // The pattern finds both real distances and the placeholder, and each match has to be the
  // placeholder. Distances reckoned from 0, 0 would fail here. `getAllByText` throws when nothing
  // matches, so the loop can't pass for want of texts.
  for (const { props } of screen.getAllByText(/\dkm$|--km/)) expect(props.children).toBe('--km');
});

test('without a position the hall shows all cities', async () => {
  const backend = await openScreen('TorvinHetan', undefined, {
    lack: ['geolocation.get'],
  });
  expect(toasts()).toEqual(['请开启手机定位功能，更好的体验～']);
  expect(screen.getByText('地区')).toBeTruthy();
  const [query] = backend.bodiesTo(HALL) as any[];
  expect(query).toMatchObject({ selfLongitude: 0, selfLatitude: 0 });
  // The key must have no value at all, since a city sent along would narrow the list.
  expect(query.city).toBeUndefined();
});

test('a shared order waits for its code; the next one never carries it', async () => {
  const backend = await openScreen('TorvinHetan');
  await tap(screen.getAllByText('分享')[0]!);
  await tap('分享文字\n到好友');
  expect(phone.callsOf('extra.shareText')).toHaveLength(1);
  expect(screen.queryByText('立即抢单')).toBeNull();
  backend.answers['/b/wechatminiwxa/getCollaborateWxaCode'] = () => null;
  await tap(screen.getAllByText('分享')[1]!);
  // The code came back as null, so nothing may be shown, least of all the code fetched for the
  // first order.
  expect(screen.queryByText('立即抢单')).toBeNull();
  // It may come at a return, when nobody waits for it any more. Another tap on the same one asks again.
  delete backend.answers['/b/wechatminiwxa/getCollaborateWxaCode'];
  await tap(screen.getAllByText('发布合单')[0]!);
  // Goes back through the navigation itself, with two seconds allowed for a late code to arrive.
  await after(2000, () => navigationRef.goBack());
  expect(screen.queryByText('立即抢单')).toBeNull();
  await tap(screen.getAllByText('分享')[1]!);
  expect(screen.getByText('立即抢单')).toBeTruthy();
});

test('the menu of states hangs in the window in which its button was touched', async () => {
  await openScreen('TorvinHetan');
  await tap('我的');
  const button = screen.getByText('全部');
  // The touch comes before the tap and carries a height on the page, since the menu hangs where
  // its button was touched.
  await after(0, () => fireEvent(button, 'pressIn', { nativeEvent: { pageY: 300 } }));
  await tap(button);
  const parents = [screen.getByText('已关闭')];
  // Climbs from the menu's entry to the root, putting each parent in front, and stops at the node
  // that has none. A `Modal` among them would mean a window of its own.
  while (parents[0]!.parent) parents.unshift(parents[0]!.parent);
  expect(parents.map(({ type: kind }) => kind)).not.toContain(Modal);
  await after(0, () => void pressBack());
  expect(screen.queryByText('已关闭')).toBeNull();
});

test('the user sees his own orders, and those he follows, by state', async () => {
  const MINE = '/b/collaorder/queryMyOrderList';
  const backend = await openScreen('TorvinHetan', undefined, { os: 'ios' });
  await tap('我的');
  expect(screen.getByText('共7个合单')).toBeTruthy();
  await tap('全部');
  await tap('已关闭');
  expect(screen.getByText('共1个合单')).toBeTruthy();
  // The list and the counts ask the same.
  const asked = backend.bodiesTo(MINE);
  expect(asked).toHaveLength(4);
  // State 0 stands for the closed orders that were just chosen. The user's own orders are asked
  // for by his id, the followed ones below by `focus` and without an id.
  expect(asked.at(-1)).toMatchObject({ orderState: 0, publishUserId: 'E1001' });
  expect(asked.every((query) => 'selfLatitude' in (query as object))).toBe(true);
  await tap(/我关注的合单/);
  const followed = backend.bodiesTo(MINE).at(-1) as any;
  expect(followed).toMatchObject({ orderState: 0, focus: true });
  expect(followed.publishUserId).toBeUndefined();

  backend.state = 'error';
  await tap(screen.getAllByText('已关闭').at(-1)!);
  await tap('未关闭');
  expect(screen.getByText('安心到家家政 王店长')).toBeTruthy();
  // With the backend failing, the count turns to `--` instead of keeping the old number, while the
  // name in the head stays.
  expect(screen.getByText('我发布的合单(--)')).toBeTruthy();
});

test('one alliance at a time can be listed; who has founded three founds no more', async () => {
  const unionOf = (id: number, memberType?: number) => ({
    id,
    unionId: id + 100,
    unionName: `联盟${id}`,
    memberType,
  });
  // Alliance 1 has no `memberType` and alliance 2 has 0; both count as founded by the user,
  // alliance 3 with 1 does not. Two of three are used up, so founding is still offered.
  const backend = await openScreen('TorvinHetan', undefined, {
    answers: {
      '/b/collaorderunion/queryUnionAll': () => [unionOf(1), unionOf(2, 0), unionOf(3, 1)],
    },
  });
  await tap('合单联盟');
  expect(screen.getByText('点击创建')).toBeTruthy();
  const DEFINED = '/b/collaorder/queryPageListDefine';
  await tap('全部联盟');
  await tap(screen.getAllByText('全部联盟').at(-1)!);
  // Choosing the entry that is already chosen asks again, hence two requests.
  expect(backend.bodiesTo(DEFINED)).toHaveLength(2);
  await tap('全部联盟');
  await tap(screen.getAllByText('联盟3').at(-1)!);
  expect(backend.bodiesTo(DEFINED).at(-1)).toMatchObject({ unionId: '103', pageNum: 0 });
  backend.answers['/b/collaorderunion/queryUnionAll'] = () => [1, 2, 3].map((id) => unionOf(id));
  await tap('联盟3');
  // The strip still holds the entries loaded before, in which alliance 3 was only joined. The new
  // answer, with three founded ones, takes effect after the return.
  expect(shown().params).toMatchObject({ id: 103, isOwn: false });
  await tap('返回');
  expect(screen.queryByText('点击创建')).toBeNull();
  // Left meanwhile, the chosen one no longer hides the orders of the others.
  backend.answers['/b/collaorderunion/queryUnionAll'] = () => [unionOf(1)];
  await tap('联盟1');
  await tap('返回');
  // Alliance 3 was chosen but is missing from the latest answer, so the filter falls away.
  expect((backend.bodiesTo(DEFINED).at(-1) as any).unionId).toBeUndefined();
});
