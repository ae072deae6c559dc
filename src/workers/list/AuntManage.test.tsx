import { screen } from '@testing-library/react-native';
import type { Handler } from '../../../simulator/backend/handlers';
import { pressBack } from '../../../simulator/phone/BackHandler';
import {
  after,
  openScreen,
  pull,
  reachEnd,
  shown,
  tap,
  tapTwice,
  toasts,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';

const LIST = '/b/aunt/list';
const COUNT = '/b/aunt/queryCount';
const newestFirst = [{ field: 'updateTime', sort: 'desc' }];

const rowCount = () => screen.queryAllByText('打电话').length;

/** 25 workers, or those of one service type. */
const fewWorkers: Handler = ({ body }) => {
  const names = Array.from({ length: 25 }, (_, index) => `${body.jobIntensionsList}工${index}`);
  const start = body.pageNum * 10;
  const dataList = names
    .slice(start, start + (body.pageSize ?? 10))
    .map((name, index) => ({ id: start + index, identity: { name } }));
  return { dataList, pageNum: body.pageNum, totalCount: 25 };
};

test('pages follow to the last worker; the position joins the query once it is known', async () => {
  const answers = { [LIST]: fewWorkers };
  const backend = await openScreen('AuntManage', undefined, { answers });
  const asked = () => backend.bodiesTo(LIST);
  const { latitude, longitude } = asked().at(-1);
  expect(latitude).toBeGreaterThan(0);
  expect(asked()).toEqual([
    { mineFlag: 0, followFlag: 0, jobIntensionsList: [], sortInfos: newestFirst, pageNum: 0 },
    { ...asked()[0], latitude, longitude },
  ]);
  await reachEnd();
  await reachEnd();
  await reachEnd();
  expect(asked().map(({ pageNum }) => pageNum)).toEqual([0, 0, 1, 2]);
  expect(backend.bodiesTo(COUNT).at(-1)).toEqual({
    mineFlag: 0,
    followFlag: 0,
    jobIntensionsList: [],
    latitude,
    longitude,
    pageNum: 0,
  });
});

test('two quick taps lead to the order after the next', async () => {
  await openScreen('AuntManage');
  await tapTwice(500, () => screen.getByLabelText(/^排序/));
  screen.getByLabelText('排序：距离排序');
});

test('a position that comes late leaves the user where he is in the list', async () => {
  const server = startPhone('android');
  phone.delay = 5000;
  const answers = { [LIST]: fewWorkers };
  const backend = await openScreen('AuntManage', undefined, { answers, backend: server });
  await reachEnd();
  await reachEnd();
  expect(rowCount()).toBe(25);
  await after(5000);
  expect(rowCount()).toBe(25);
  const latitude = expect.any(Number);
  expect(backend.bodiesTo(LIST).slice(-3)).toMatchObject(
    [0, 1, 2].map((pageNum) => ({ latitude, pageNum })),
  );
});

test('a position that is allowed later joins at the next return', async () => {
  const server = startPhone('android');
  phone.failures['geolocation.get'] = '没有定位权限';
  const backend = await openScreen('AuntManage', undefined, { backend: server });
  expect(toasts()).toEqual([]);
  await tap('筛选');
  phone.failures = {};
  await tap('返回');
  expect(backend.bodiesTo(LIST).at(-1)).toMatchObject({ latitude: expect.any(Number) });
});

test('a changed query takes effect during a load, a pull does not', async () => {
  const backend = await openScreen('AuntManage');
  const asked = () => backend.bodiesTo(LIST);
  const before = asked().length;

  backend.state = 'slow';
  await tap('更新时间', 100);
  expect(rowCount()).toBe(0);
  await pull(100);
  expect(asked()).toHaveLength(before + 1);
  backend.state = 'ok';
  backend.answers[LIST] = fewWorkers;
  await tap('全部类型');
  await tap(screen.getByRole('button', { name: '月嫂' }));
  screen.getByText('月嫂工0');
  await after(4000);
  screen.getByText('月嫂工0');
  expect(screen.queryByText('全部类型')).toBeNull();
  expect(asked().at(-1)).toMatchObject({
    jobIntensionsList: ['月嫂'],
    sortInfos: [{ field: 'addTime', sort: 'desc' }],
  });

  await tap('月嫂');
  await after(100, pressBack);
  expect(screen.queryByLabelText('关闭')).toBeNull();
  await tap('月嫂');
  await tap(screen.getByRole('button', { name: '全部' }));
  await tap('更新时间');
  await tap('更新时间');
  expect(asked().at(-1)).toMatchObject({ jobIntensionsList: [], sortInfos: newestFirst });
  await tap('我录入的');
  await tap('我录入的');
  expect(asked().at(-1)).toMatchObject({ mineFlag: 1, followFlag: 0 });
  expect(asked()).toHaveLength(before + 6);
});

test('a failure is told, can be repeated, and leaves no rows of another query', async () => {
  const backend = await openScreen('AuntManage', undefined, { state: 'error' });
  expect(screen.queryByText('点击右上角 + 录入第一个家政员')).toBeNull();
  expect(toasts()).not.toHaveLength(0);
  backend.state = 'ok';
  await tap('刷新');
  const rows = rowCount();
  expect(rows).toBeGreaterThan(0);
  backend.state = 'offline';
  await pull();
  expect(rowCount()).toBe(rows);
  await tap('我收藏的');
  expect(rowCount()).toBe(0);
  backend.state = 'empty';
  await tap('刷新');
  screen.getByText('点击右上角 + 录入第一个家政员');
});

test('a row shows its worker and leads to the résumé and the dialler', async () => {
  const dataList = [
    { id: 1, phone: '13810000001', identity: { name: '王桂兰' }, lqResume: { syncState: 0 } },
    { id: 2, identity: { name: '张丽萍' }, jobStatus: '上户中', lqResume: { syncState: 1 } },
  ];
  const answers = { [LIST]: () => ({ dataList, totalCount: 2 }) };
  const backend = await openScreen('AuntManage', undefined, { answers });
  expect(screen.getAllByText('更新')).toHaveLength(1);
  expect(screen.getByText('待岗中')).toHaveStyle({ color: '#36C17B' });
  expect(screen.getByText('上户中')).toHaveStyle({ color: '#3271F6' });

  await tap(screen.getAllByText('打电话')[0]!);
  expect(phone.callsOf('link.open')).toEqual([['tel:13810000001']]);
  await tap(screen.getAllByText('打电话')[1]!);
  expect(toasts()).toEqual(['拨打电话号码为空']);
  expect(phone.callsOf('Umeng.onEventWithMap')).toContainEqual(['callHousekeeperClick', {}]);

  await tap('张丽萍', 5000);
  expect(shown().name).toBe('AuntDetail');
  // That she was looked at changes no list.
  const asked = backend.requestsTo(LIST).length;
  await tap('返回', 2000);
  expect(shown().name).toBe('Home');
  expect(backend.requestsTo(LIST)).toHaveLength(asked);
});
