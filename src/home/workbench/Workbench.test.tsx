import { fireEvent, screen } from '@testing-library/react-native';
import { employees, shops, type Employee } from '../../../simulator/backend/company';
import { ApiFailure, type Handlers } from '../../../simulator/backend/handlers';
import { workbenchTree } from '../../../simulator/backend/tiles';
import {
  after,
  openScreen,
  pull,
  shown,
  tap,
  toasts,
  turnApp,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { navigationRouters } from '../../app/screenList';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { settings } from '../../config/settings';
import { tileFlag } from './tiles';

const FIGURES = '/b/statistics/queryStatisticsCount';
const TILES = '/b/powergroup/queryTreeNew';

beforeEach(() => jest.setSystemTime(new Date(2026, 4, 27, 12)));
afterEach(() => jest.restoreAllMocks());

const busy = () => {
  throw new ApiFailure('系统繁忙');
};
const tile = (name: string, path: string, more = {}) => ({
  tree: { id: name, name, path, ...more },
});
const group = (id: number, name: string, ...children: object[]) => ({
  tree: { id, name },
  children,
});

test('the day at a glance, loaded again on each return, but for the tiles', async () => {
  const backend = await openScreen('workSpace');
  for (const text of ['安心到家（文三路店）', '回访李女士，确认家政员试工情况', '合同管理']) {
    screen.getByText(text);
  }
  screen.getByLabelText('消息，有未读');
  screen.getByText('12345.00');
  const asked = (path: string) => backend.requestsTo(path).length;
  const paths = [TILES, FIGURES, '/b/taskremind/queryCount', '/b/sign/getTodaySignCount'];
  expect(paths.map(asked)).toEqual([1, 1, 1, 1]);

  await tap('签到');
  expect(shown().name).toBe('signInCenter');
  await tap('返回');
  expect(paths.map(asked)).toEqual([1, 2, 2, 2]);

  await pull();
  expect(paths.map(asked)).toEqual([2, 3, 3, 2]);
  expect(phone.callsOf('extra.notificationNativeRenderFinish')).toEqual([[{ key: 'home' }]]);
});

test('whom a colleague has moved to another shop finds that one after a pull', async () => {
  const backend = await openScreen('workSpace');
  const [moved] = employees(backend.db).filter(({ id }) => id === 'E1001');
  Object.assign(moved!, { shopId: 'S1002', shopName: '安心到家（城西店）' });
  await pull(3000);
  screen.getByText(shops(backend.db)[1]!.name);
});

test('a phone that wakes on the next day, with the workbench in front, shows that day', async () => {
  const SIGN_INS = '/b/sign/getTodaySignCount';
  const answers: Handlers = { [SIGN_INS]: () => ({ todaySignCount: 1 }) };
  const backend = await openScreen('workSpace', undefined, { answers });
  await tap('今日');
  const paths = [TILES, FIGURES, SIGN_INS, '/b/taskremind/queryCount'];
  const asked = () => paths.map((path) => backend.requestsTo(path).length);
  await turnApp('active');
  expect(asked()).toEqual([1, 2, 1, 1]);

  jest.setSystemTime(new Date(2026, 4, 28, 8));
  backend.state = 'error';
  await turnApp('active');
  expect(asked()).toEqual([1, 3, 2, 2]);
  expect(screen.getAllByText('--/--/--')).toHaveLength(2);
});

test('the figures always belong to the chosen period', async () => {
  const answers: Handlers = {
    [FIGURES]: async ({ body }) => {
      // Today's answer is overtaken by the month's.
      await new Promise((resolve) => setTimeout(resolve, body.timeType === 1 ? 1000 : 100));
      return { callPhoneCount: body.timeType, browseCount: 7 };
    },
  };
  const backend = await openScreen('workSpace', undefined, { answers });
  screen.getByText('2/0/7');
  await tap('今日', 0);
  expect(screen.queryByText('2/0/7')).toBeNull();
  await tap('本月', 0);
  await after(2000);
  screen.getByText('3/0/7');
  const periods = backend.requestsTo(FIGURES).map(({ body }: any) => body.timeType);
  expect(periods).toEqual([2, 1, 3]);
});

test('tiles open screens, hosted pages and the after-sales card', async () => {
  await openScreen('workSpace');
  await tap('合同管理');
  expect(shown().name).toBe('contractmanage');
  await tap('返回');
  await tap('员工管理');
  expect(shown()).toMatchObject({ name: 'staffmanage', params: {} });
  await tap('返回');
  await tap('热文推广');
  expect(shown().name).toBe('article');
  await tap('返回');
  await tap('帮助中心');
  const key = globalValueConfig.h5Route.helpCenter;
  const value = { initialRoute: 'h5://helpCenter', token: 'sample' };
  expect(phone.callsOf('extra.openUri')).toEqual([[{ key, title: '', value }]]);

  await tap('专属售后');
  await tap('拨打专属客服电话');
  expect(phone.callsOf('link.open')).toEqual([['tel:13800000099']]);
  phone.lack = ['link'];
  await tap('拨打专属客服电话');
  expect(toasts()).toEqual(['无法拨号']);
  await after(0, () => fireEvent.press(screen.getByLabelText('关闭')));

  jest.replaceProperty(settings, 'examOutsideCompany', 'C1001');
  await tap('考试报证');
  expect(shown()).toMatchObject({ name: 'Webview', params: { title: '考证报证' } });
});

test('an after-sales manager who was not read is not one without a number', async () => {
  const SERVER = '/b/crmsystemservice/query';
  const backend = await openScreen('workSpace', undefined, { answers: { [SERVER]: busy } });
  await tap('专属售后');
  await tap('拨打专属客服电话');
  expect(toasts()).toEqual(['售后经理信息加载失败，请稍后重试']);
  await after(0, () => fireEvent.press(screen.getByLabelText('关闭')));
  delete backend.answers[SERVER];
  await tap('专属售后');
  await tap('拨打专属客服电话');
  expect(phone.callsOf('link.open')).toEqual([['tel:13800000099']]);
});

test('every sample tile has something behind it', () => {
  const builtIn = ['rn://ExclusiveServer', 'h5://'];
  const paths = workbenchTree({ managerFlag: 1 } as Employee)
    .flatMap(({ children }) => children.map((child) => child.tree.path))
    .filter((path) => !builtIn.some((start) => path.startsWith(start)));
  expect(paths.length).toBeGreaterThan(20);
  expect(paths.filter((path) => !navigationRouters.includes(path.replace('rn://', '')))).toEqual(
    [],
  );
});

test('groups keep their positions, and a store review hides what it must not see', async () => {
  const answer = {
    treeContainer: [
      group(9, '余额', tile('无', 'x')),
      group(1, '甲', tile('一', 'x', { messageSize: 99 }), tile('二', 'x', { messageSize: 100 })),
      group(2, '乙'),
      { tree: null, children: [] },
      group(3, '丙', tile('三', 'rn://NoSuchRoute'), tile('四', ''), { tree: null }),
    ],
  };
  const answers = { [TILES]: () => answer };
  const backend = await openScreen('workSpace', undefined, { answers });
  for (const text of ['甲', '99', '99+', '丙']) screen.getByText(text);
  for (const text of ['余额', '乙', '简历']) expect(screen.queryByText(text)).toBeNull();
  await tap('三');
  await tap('四');
  expect(shown().name).toBe('Home');
  await tap(screen.getAllByText('客户')[0]!);
  expect(shown().name).toBe('ClueAdd');
  await tap('返回');

  const hidden = { reviewHiddenGroup: '1', reviewHiddenTiles: ['三'] };
  jest.replaceProperty(settings, 'workbench', { ...settings.workbench, ...hidden });
  globalValueConfig.iosReview = true;
  await pull();
  for (const text of ['甲', '三']) expect(screen.queryByText(text)).toBeNull();
  screen.getByText('四');

  backend.state = 'error';
  await pull();
  expect(screen.queryByText('四')).toBeNull();
  expect(toasts()).toContain('获取微应用信息失败,请下拉刷新试试');
  backend.state = 'ok';
  await tap('刷新');
  screen.getByText('四');
});

test('an ended login is told as such', async () => {
  await openScreen('workSpace', undefined, { token: 'ended' });
  await after(1000);
  expect(toasts()).toEqual(['登录已失效，请重新登录']);
});

test('a build for tests can log out and update', async () => {
  const backend = startPhone('android');
  globalValueConfig.debug = true;
  await openScreen('workSpace', undefined, { backend });
  await tap('热更新');
  expect(phone.callsOf('util.appUpdate')).toHaveLength(1);
  await tap('退出登录');
  await tap('取消');
  expect(globalValueConfig.token).toBe('sample');
  await tap('退出登录');
  await tap('退出');
  expect(shown().name).toBe('Login');
  expect(globalValueConfig.token).toBe('');
});

test.each([
  [undefined, undefined],
  ['', undefined],
  [0, undefined],
  ['0', undefined],
  [1, 'hot'],
  [2, 'new'],
  ['推荐', 'new'],
])('the label %p is the flag %p', (label, flag) => {
  expect(tileFlag(label)).toBe(flag && `app_free_${flag}_flag_icon.png`);
});
