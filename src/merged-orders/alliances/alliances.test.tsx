/*
 * Drives the alliance screens on a simulated phone against a simulated back end. Each test opens a
 * screen, mostly taps and types by the visible text, and then checks the tips, the screens left on
 * the stack or the bodies of the requests sent. Setting an answer or a state of the back end makes
 * requests fail, lag or get lost.
 */
import { screen } from '@testing-library/react-native';
import { memberships } from '../../../simulator/backend/collaorderunion';
import { sampleUser } from '../../../simulator/backend/company';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  reachEnd,
  routes,
  shown,
  tap,
  toasts,
  type,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { appConfig } from '../../config/appConfig';

/**
 * Serves both removing and leaving: a removal sends the id of the membership, a leaving the
 * unionId.
 */
const DELETE = '/b/collaOrderUnionMemberRel/delete';
const ORDERS = '/b/collaorder/queryPageListForUnionDetail';
const refused = () => {
  throw new ApiFailure('系统繁忙');
};

test('an alliance is founded with a name of ten characters at most', async () => {
  const backend = await openScreen('CreatingAlliances', undefined, { below: ['TorvinHetan'] });
  await tap('确认创建');
  expect(toasts()).toEqual(['请输入合单联盟名称']);
  // Twelve characters are typed and the ten that fit are sent.
  await type('请输入联盟名称', '一二三四五六七八九十多余');
  await tap('确认创建');
  expect(backend.bodiesTo('/b/collaorderunion/add')).toEqual([
    {
      unionName: '一二三四五六七八九十',
      headImgUrl: '',
      convention: '诚信合单，合作共赢，拒绝虚假信息！',
    },
  ]);
  expect(shown().name).toBe('TorvinHetan');
});

test('its founder changes it, invites and removes members', async () => {
  const backend = await openScreen('AlliancesInfos', { id: 720001, isOwn: true });
  appConfig.heDanOriginalId = 'gh_orders';
  await type('请输入联盟名称', 'A&B#联盟');
  await tap('邀请成员');
  const [[card]] = phone.callsOf('extra.shareSP') as any;
  expect(card.title).toBe('王店长邀请你加入A&B#联盟,诚信合单，互助共赢!(联盟详情)');
  // The & and # of the name must be escaped, or they would end the parameter early.
  expect(card.spPath).toMatch(/&name=王店长&unionName=A%26B%23联盟$/);

  // The first removal is refused; the dialog stays open, so the second tap on its button sends the
  // same id again.
  backend.answers[DELETE] = refused;
  await tap(screen.getAllByText('踢出')[0]!);
  await tap('确定');
  delete backend.answers[DELETE];
  await tap('确定');
  expect(backend.bodiesTo(DELETE)).toEqual([{ id: 730002 }, { id: 730002 }]);
  expect(screen.getByText('联盟成员(5)人')).toBeTruthy();

  await type('请描述联盟公约', '一'.repeat(101));
  expect(toasts().at(-1)).toBe('不能输入更多了哦～');
  // The letters of an input method become fewer signs.
  const most = '一'.repeat(99);
  // 99, 100, 101 and 102 signs must all stay in the box uncut while letters are being composed,
  // though the last two exceed the hundred.
  for (const typed of ['', 'x', 'xi', 'xin']) {
    await type('请描述联盟公约', most + typed);
    screen.getByDisplayValue(most + typed);
  }
  await type('请描述联盟公约', `${most}心`);
  screen.getByText('100/100');
  await tap('保存资料');
  expect(backend.bodiesTo('/b/collaorderunion/update')).toEqual([
    expect.objectContaining({
      id: 720001,
      unionName: 'A&B#联盟',
      companyName: '安心到家家政',
      convention: `${most}心`,
    }),
  ]);
});

test('a member changes nothing, and leaves the alliance with its screen', async () => {
  const backend = await openScreen(
    'AlliancesInfos',
    { id: 720003, isOwn: false },
    { below: ['TorvinHetan', 'AlliancesDetails'] },
  );
  for (const text of ['保存资料', '邀请成员', '踢出']) expect(screen.queryByText(text)).toBeNull();
  // Of all the rows only one was added by this user.
  expect(screen.getAllByText('查看')).toHaveLength(1);
  await tap('退出联盟');
  await tap('确定');
  expect(backend.bodiesTo(DELETE)).toEqual([{ unionId: 720003 }]);
  expect(routes()).toEqual(['TorvinHetan']);
});

test.each(['lost', 'ok'] as const)(
  'who is no member any more is led out, with the back end %s',
  async (state) => {
    const backend = await openScreen(
      'AlliancesInfos',
      { id: 720003, isOwn: false },
      { below: ['TorvinHetan', 'AlliancesDetails'] },
    );
    await tap('退出联盟');
    // The founder was faster.
    const members = memberships(backend.db);
    const isOwn = (row: (typeof members)[0]) =>
      row.unionId === 720003 && row.memberUserId === sampleUser;
    // With the state ok the membership is gone before the leaving is sent; with lost it is still
    // there and the answer is what fails.
    if (state === 'ok') members.splice(members.findIndex(isOwn), 1);
    backend.state = state;
    await tap('确定');
    // The failure alone moves nothing; the screens close once the member list shows that the user
    // is out.
    expect(routes()).toHaveLength(3);
    await after(1000);
    expect(routes()).toEqual(['TorvinHetan']);
  },
);

test('what could not be read is not saved', async () => {
  const backend = await openScreen(
    'AlliancesInfos',
    { id: 720001, isOwn: true },
    { state: 'error' },
  );
  expect(screen.queryByText('保存资料')).toBeNull();
  expect(backend.bodiesTo('/b/collaorderunion/update')).toEqual([]);
});

test('an alliance does not wait for the position, and keeps its rows when that comes', async () => {
  const backend = startPhone('android');
  // Takes the resolver of the pending position request, so the test decides when the position
  // comes.
  let tell = (_position: object) => {};
  phone.answers['geolocation.get'] = () => new Promise((resolve) => (tell = resolve));
  backend.answers[ORDERS] = ({ body }) => ({
    dataList: Array.from({ length: 10 }, (_, index) => ({ id: 10 * body.pageNum + index + 1 })),
    totalCount: 30,
  });
  const locations = { selfLongitude: 0, selfLatitude: 0 };
  await openScreen('AlliancesDetails', { id: 720001, locations }, { backend });
  await reachEnd();
  // Both pages were asked for with the position from the route, without waiting for the phone's
  // own.
  expect(backend.bodiesTo(ORDERS)).toMatchObject([locations, { ...locations, pageNum: 1 }]);
  const rows = () => screen.getAllByText('分享').length;
  const before = rows();
  backend.state = 'slow';
  await after(50, () => tell({ longitude: 120.1, latitude: 30.2 }));
  // The new answers are still on their way, and the old rows must not vanish meanwhile.
  expect(rows()).toBe(before);
  await after(5000);
  expect(rows()).toBe(before);
  const here = { selfLongitude: 120.1, selfLatitude: 30.2 };
  // The two pages read so far are asked for again from the new position.
  expect(backend.bodiesTo(ORDERS).slice(2)).toMatchObject([here, here]);
});

test('its orders are narrowed by what hangs below the filters', async () => {
  const backend = await openScreen('AlliancesDetails', { id: 720001, isOwn: true });
  await tap('用工类型');
  // While one list hangs, a tap on the other filter only closes it.
  await tap('排序');
  expect(screen.queryByText('最新的排在前面')).toBeNull();
  await tap('用工类型');
  await tap('护工');
  await tap('排序');
  await tap('距离最近的排在前面');
  expect(backend.bodiesTo(ORDERS).at(-1)).toMatchObject({
    unionId: 720001,
    orderType: 8,
    sortInfos: [{ field: 'distance', sort: 'asc' }],
    pageNum: 0,
  });
  await tap('护工');
  await tap('全部');
  // The choice of all types takes the condition away again.
  expect((backend.bodiesTo(ORDERS).at(-1) as any).orderType).toBeUndefined();
});
