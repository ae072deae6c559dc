import { fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import type { Employee } from '../../../simulator/backend/company';
import type { Backend } from '../../../simulator/backend/server';
import { workbenchTree } from '../../../simulator/backend/tiles';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { navigationRouters } from '../../app/screenList';
import { globalValueConfig } from '../../services/config/globalValueConfig';
import { settings } from '../../services/config/settings';
import { getRoutes, navigationRef } from '../../services/navigationRef';
import { configureRequests } from '../../services/request/defaultConfig';
import { after, openStack, routes, tap, toasts } from '../account/testStack';
import { tileFlag } from './tiles';
import { Workbench } from './Workbench';

const FIGURES = '/b/statistics/queryStatisticsCount';
const TILES = '/b/powergroup/queryTreeNew';
const others = [
  ...['contractmanage', 'staffmanage', 'Certificate', 'Webview', 'article', 'AuntEdit', 'Login'],
  ...['ClueAdd', 'signInCenter', 'statistics', 'physicalExamination', 'message'],
];

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 27, 12) }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

async function open(prepare: (backend: Backend) => void = () => {}) {
  const backend = startPhone('android');
  globalValueConfig.token = 'sample';
  prepare(backend);
  const table = [{ name: 'workSpace', component: Workbench, options: { title: '' } }];
  await openStack('workSpace', undefined, table, others);
  return backend;
}

const shown = () => getRoutes().at(-1);
const back = () => after(500, () => navigationRef.goBack());
const tile = (name: string, path: string, more = {}) => ({
  tree: { id: name, name, path, ...more },
});
const group = (id: number, name: string, ...children: object[]) => ({
  tree: { id, name },
  children,
});

test('the day at a glance, loaded again on each return, but for the tiles', async () => {
  const backend = await open();
  for (const text of ['安心到家（文三路店）', '回访李女士，确认家政员试工情况', '合同管理']) {
    screen.getByText(text);
  }
  screen.getByLabelText('消息，有未读');
  screen.getByText('12345.00');
  const asked = (path: string) => backend.requestsTo(path).length;
  const paths = [TILES, FIGURES, '/b/message/queryUnRead', '/b/sign/getTodaySignCount'];
  expect(paths.map(asked)).toEqual([1, 2, 1, 1]);

  await tap('签到');
  expect(shown()?.name).toBe('signInCenter');
  await back();
  expect(paths.map(asked)).toEqual([1, 3, 2, 2]);

  await after(500, () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(paths.map(asked)).toEqual([2, 4, 3, 2]);
  expect(phone.callsOf('extra.notificationNativeRenderFinish')).toEqual([[{ key: 'home' }]]);
});

test('the figures always belong to the chosen period', async () => {
  const backend = await open(({ answers }) => {
    answers[FIGURES] = async ({ body }) => {
      // Today's answer is overtaken by the month's.
      await new Promise((resolve) => setTimeout(resolve, body.timeType === 1 ? 1000 : 100));
      return { callPhoneCount: body.timeType, browseCount: 7 };
    };
  });
  screen.getByText('2/0/7');
  await tap('今日', 0);
  expect(screen.queryByText('2/0/7')).toBeNull();
  await tap('本月', 0);
  await after(2000);
  screen.getByText('3/0/7');
  const periods = backend.requestsTo(FIGURES).map(({ body }: any) => body.timeType);
  expect(periods).toEqual([2, 2, 1, 3]);
});

test('tiles open screens, hosted pages and the after-sales card', async () => {
  await open();
  await tap('合同管理');
  expect(shown()?.name).toBe('contractmanage');
  await back();
  await tap('员工管理');
  expect(shown()).toMatchObject({ name: 'staffmanage', params: {} });
  await back();
  await tap('热文推广');
  expect(shown()?.name).toBe('article');
  await back();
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

  jest.replaceProperty(settings, 'examOutsideCompany', 'Z00001');
  await tap('考试报证');
  expect(shown()).toMatchObject({ name: 'Webview', params: { title: '考证报证' } });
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
      group(3, '丙', tile('三', 'rn://NoSuchRoute'), tile('四', '')),
    ],
  };
  const backend = await open(({ answers }) => (answers[TILES] = () => answer));
  for (const text of ['甲', '99', '99+', '丙', '客户']) screen.getByText(text);
  for (const text of ['余额', '乙', '简历']) expect(screen.queryByText(text)).toBeNull();
  await tap('三');
  await tap('四');
  expect(routes()).toEqual(['workSpace']);
  await tap('客户');
  expect(shown()?.name).toBe('ClueAdd');
  await back();

  const hidden = { reviewHiddenGroup: '1', reviewHiddenTiles: ['三'] };
  jest.replaceProperty(settings, 'workbench', { ...settings.workbench, ...hidden });
  globalValueConfig.iosReview = true;
  await after(500, () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  for (const text of ['甲', '三']) expect(screen.queryByText(text)).toBeNull();
  screen.getByText('四');

  backend.state = 'error';
  await after(500, () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  expect(screen.queryByText('四')).toBeNull();
  expect(toasts()).toContain('获取微应用信息失败,请下拉刷新试试');
  backend.state = 'ok';
  await tap('刷新');
  screen.getByText('四');
});

test('an ended login is told as such', async () => {
  await open(() => configureRequests('ended'));
  expect(new Set(toasts())).toEqual(new Set(['登录已失效，请重新登录']));
});

test('a build for tests can log out and update', async () => {
  await open(() => (globalValueConfig.debug = true));
  await tap('热更新');
  expect(phone.callsOf('util.appUpdate')).toHaveLength(1);
  await tap('退出登录');
  await tap('取消');
  expect(globalValueConfig.token).toBe('sample');
  await tap('退出登录');
  await tap('退出');
  expect(routes()).toEqual(['Login']);
  expect(globalValueConfig.token).toBeUndefined();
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
