import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Backend } from '../../../simulator/backend/server';
import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { phone, type PhoneOS } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { globalValueConfig } from '../../services/config/globalValueConfig';
import { getRoutes, navigationRef } from '../../services/navigationRef';
import { OverlayHost } from '../../services/overlay';
import type { AuntRecord } from '../records';
import { AuntDetail } from './AuntDetail';

const aunt: AuntRecord = {
  id: 10001,
  phone: '13810000007',
  jobStatus: '待岗',
  workTime: '住家',
  jobIntensionsList: ['月嫂', '育儿嫂'],
  completionDegree: '85%',
  shopName: '文三路店',
  addUserName: '王店长',
  addTime: new Date(2024, 4, 6).getTime(),
  identity: { name: '王桂兰', sex: 2, age: 42, idcard: '990000198201011234', nation: '汉族' },
  detail: { education: '初中以上', religion: '佛教', nativePlace: '安徽' },
  skills: { workingLife: 0, salaryLevel: '3', salaryLevelShowFlag: 1, auntCert: ['健康证'] },
  photoVideo: { photos: ['a.jpg', ''], videos: ['b.mp4'], certPhotos: ['c.jpg'] },
  lqResume: { syncState: 0 },
  workingExperiencesList: [{ experienceDiscription: '照顾老人' }],
  trainExperiencesList: [{ experienceDiscription: '岗前培训' }],
  familyMemberList: [{ name: '李建国', phone: '13820000001' }],
};

const Stack = createStackNavigator();
const Elsewhere = () => null;
const others = ['Home', 'AuntEdit', 'AuntChangeContent', 'AuntSearch'];

let backend: Backend;

const after = (ms: number, step: () => void = () => {}) =>
  act(async () => {
    step();
    await jest.advanceTimersByTimeAsync(ms);
  });
const tap = (text: string, ms = 100) =>
  after(ms, () => fireEvent.press(screen.getAllByText(text).at(-1)!));
const press = (label: string, ms = 100) =>
  after(ms, () => fireEvent.press(screen.getAllByLabelText(label).at(-1)!));
const names = () => getRoutes().map(({ name }) => name);
const bodiesOf = (path: string) => backend.requestsTo(path).map(({ body }) => body);
const has = (text: string | RegExp) => screen.queryAllByText(text).length > 0;

/** Stands on the résumé with the given screens below it. */
async function open(params: object = {}, below = ['Home'], ms = 2000) {
  const routes = [...below.map((name) => ({ name })), { name: 'AuntDetail', params }];
  render(
    <>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ index: below.length, routes: routes as never }}
      >
        <Stack.Navigator>
          <Stack.Screen name="AuntDetail" component={AuntDetail} />
          {others.map((name) => (
            <Stack.Screen key={name} name={name} component={Elsewhere} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <OverlayHost />
    </>,
  );
  await after(ms);
}

function start(os: PhoneOS) {
  backend = startPhone(os);
  globalValueConfig.shopCode = 'S1001';
  Object.assign(backend.answers, {
    '/b/aunt/queryAuntDetail': ({ body }: { body: { id: number } }) => ({
      ...aunt,
      id: body.id,
    }),
    '/b/collaorder/queryResumeDetail': () => aunt,
    '/b/collaorder/queryDictionary': () => [{ key: 1, value: '合适' }],
    '/b/auntlevel/queryPageList': () => ({ dataList: [{ id: 3, name: '金牌' }] }),
    '/b/report/queryCreditByIdCard': () => ({
      apiBillPoList: [{ itemId: 1, commonBo: { checkResult: 1 } }],
    }),
    '/b/powergroup/queryTree': () => ({
      treeContainer: [{ tree: { name: '简历' }, children: [{ tree: { name: '删除家政员' } }] }],
    }),
    '/b/auntcomment/displayList': () => ({ dataList: [] }),
  });
}

beforeEach(() => {
  jest.useFakeTimers();
  start('ios');
});
afterEach(() => jest.useRealTimers());

test('shows every section; each load counts as a visit', async () => {
  await open({ id: 10001 });
  for (const text of [
    '王桂兰',
    '金牌',
    '完成度:85%',
    '42 | 0年经验 | 安徽人',
    '月嫂  育儿嫂',
    '该简历有阿姨自行更新的版本',
    '身份证已核实',
    '健康证',
    '工作照片(2)',
    '资格证照片(1)',
    '990000****1234',
    '佛教',
    '照顾老人',
    '岗前培训',
    '李**',
    '2024年05月06日,由文三路店的王店长录入',
  ]) {
    expect(has(text)).toBe(true);
  }
  expect(has(/李建国|13820000001/)).toBe(false);
  const visit = { module: 1, operateType: 1, shopId: 'S1001' };
  expect(bodiesOf('/b/operatestatistics/add')).toEqual([visit]);

  await tap('查看');
  const { callback } = getRoutes().at(-1)!.params as { callback: () => void };
  await after(2000, callback);
  expect(bodiesOf('/b/operatestatistics/add')).toEqual([visit, visit]);
});

test('another worker starts the screen anew, the same one keeps its parameters', async () => {
  await open({ id: 10001, goPrePage: true }, ['Home', 'AuntSearch']);
  const show = (id: number) =>
    after(2000, () => navigationRef.navigate({ name: 'AuntDetail', params: { id }, pop: true }));
  await show(10001);
  expect(bodiesOf('/b/aunt/queryAuntDetail')).toHaveLength(1);
  await show(10002);
  await press('更多操作');
  await tap('收藏');
  expect(bodiesOf('/b/aunt/updateFollow')).toEqual([{ id: 10002, followFlag: 1 }]);
});

test('a failed load says so and leaves a second later', async () => {
  backend.state = 'error';
  await open({ id: 10001 }, ['Home'], 1000);
  expect(hostFeedback.toast).toBe('系统繁忙，请稍后再试');
  expect(has('刷新')).toBe(true);
  await after(400);
  expect(names()).toEqual(['Home']);
});

test.each([
  ['the list', ['Home'], {}, ['Home'], 0],
  [
    'the screen before the wizard',
    ['Home', 'AuntSearch', 'AuntEdit'],
    {},
    ['Home', 'AuntSearch'],
    0,
  ],
  ['the host, from a stack of two', ['AuntSearch'], {}, ['AuntSearch', 'AuntDetail'], 1],
  ['the opener that asks for it', ['AuntSearch'], { goPrePage: true }, ['AuntSearch'], 0],
])('header back returns to %s', async (_, below, params, left, closed) => {
  start('android');
  await open({ id: 10001, ...params }, below);
  await press('返回', 500);
  expect(names()).toEqual(left);
  expect(phone.callsOf('micro.close')).toHaveLength(closed);
});

describe('the menu', () => {
  const choose = async (item: string, ms?: number) => {
    await press('更多操作');
    await tap(item, ms);
  };

  test('follows, and shows the new state a second later', async () => {
    await open({ id: 10001 });
    await choose('收藏');
    expect(hostFeedback.toast).toBe('收藏成功');
    expect(bodiesOf('/b/aunt/queryAuntDetail')).toHaveLength(1);
    await after(1000);
    expect(bodiesOf('/b/aunt/queryAuntDetail')).toHaveLength(2);
  });

  test('changes the job state by its text', async () => {
    await open({ id: 10001 });
    await choose('更改上户状态', 500);
    expect(has('选择上户状态')).toBe(true);
    await tap('确认', 500);
    expect(bodiesOf('/b/aunt/saveAuntSkills')).toEqual([{ id: 10001, jobStatus: '待岗' }]);
    expect(bodiesOf('/b/aunt/queryAuntDetail')).toHaveLength(2);
  });

  test('offers deletion with the right only, and leaves after it', async () => {
    await open({ id: 10001 });
    await choose('删除家政员');
    await tap('确定');
    expect(hostFeedback.toast).toBe('删除成功');
    await after(1500);
    expect(names()).toEqual(['Home']);

    backend.answers['/b/powergroup/queryTree'] = () => ({ treeContainer: [] });
    await open({ id: 10001 });
    await press('更多操作');
    expect(has('删除家政员')).toBe(false);
    expect(has('短信邀请修改')).toBe(true);
  });

  test('invites with a token in the link, and never without one', async () => {
    backend.answers['/b/employee/query'] = () => ({ name: '小陈' });
    await open({ id: 10001 });
    await choose('微信邀请修改');
    const [[card]] = phone.callsOf('extra.share') as [[Record<string, string>]];
    expect(card).toMatchObject({
      title: '王桂兰完善你的简历，更快找到好工作',
      content: '我是文三路店小陈，点击链接修改完善你的简历，快速帮你上户。',
      url: expect.stringMatching(/auntId=10001&.*&token=.+$/),
    });
    backend.answers['/b/aunt/createShareToken'] = () => null;
    await choose('短信邀请修改');
    expect(bodiesOf('/core/shorturl/create')).toEqual([]);
  });
});

test('calls after a question and a record of the call', async () => {
  await open({ id: 10001 });
  await tap('拨打电话');
  expect(bodiesOf('/b/operatestatistics/add')).toHaveLength(1);
  await tap('确定');
  expect(bodiesOf('/b/operatestatistics/add')[1]).toMatchObject({ operateType: 2 });
  expect(phone.callsOf('link.open')).toEqual([['tel:13810000007']]);

  backend.answers['/b/aunt/queryAuntDetail'] = () => ({ ...aunt, phone: '' });
  await open({ id: 10001 });
  await tap('拨打电话');
  expect(hostFeedback.toast).toBe('该家政员未填写手机号!');
});

describe('in a merged order', () => {
  const params = {
    id: 10001,
    orderId: 5,
    fromHeDan: true,
    isMergeOrderOtherPeopleRecommendAunt: true,
    fromHeDanShowShare: true,
  };

  test('hides what is personal and hands the record back', async () => {
    const fromHeDanCallback = jest.fn();
    await open({ ...params, fromHeDanCallback }, ['Home', 'AuntSearch']);
    expect(bodiesOf('/b/collaorder/queryResumeDetail')).toEqual([{ resumeUserId: 10001 }]);
    expect(bodiesOf('/b/operatestatistics/add')).toEqual([]);
    expect(has('王')).toBe(true);
    for (const text of ['王桂兰', /完成度/, '佛教', '文三路店', '李**', /录入/]) {
      expect(has(text)).toBe(false);
    }
    expect(screen.queryByLabelText('更多操作')).toBeNull();
    await tap('分享简历', 500);
    expect(fromHeDanCallback.mock.calls).toEqual([[aunt]]);
    expect(names()).toEqual(['Home', 'AuntSearch']);
  });

  test('is left by the feedback', async () => {
    await open(params);
    await press('返回');
    await tap('确定');
    expect(hostFeedback.toast).toBe('请选择该阿姨反馈信息');
    expect(names()).toEqual(['Home', 'AuntDetail']);
    await tap('合适');
    await tap('确定', 500);
    expect(bodiesOf('/b/collaorder/resumeFeedback')).toEqual([
      { feedback: 1, orderId: 5, resumeUserId: 10001 },
    ]);
    expect(names()).toEqual(['Home']);
  });

  test('without options nobody is locked in', async () => {
    backend.answers['/b/collaorder/queryDictionary'] = () => [];
    await open(params, ['Home'], 1000);
    await press('返回');
    expect(has(/这位阿姨是否合适/)).toBe(true);
    await after(1500);
    expect(has(/这位阿姨是否合适/)).toBe(false);
    await press('返回', 500);
    expect(names()).toEqual(['Home']);
  });
});
