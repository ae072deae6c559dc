import { screen } from '@testing-library/react-native';
import { ApiFailure, type Handlers } from '../../../simulator/backend/handlers';
import { pressBack } from '../../../simulator/phone/BackHandler';
import {
  after,
  openScreen,
  routes,
  shown,
  tap,
  tapQuickly,
  toasts,
  type OpenOptions,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { navigationRef } from '../../services/navigation/navigationRef';
import type { ParamsOf, RouteName } from '../../services/navigation/routeGroup';
import type { AuntRecord } from '../../shared/worker/records';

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

const recommended = { ...aunt, recommendUserPhone: '13500002001' };

const usual: Handlers = {
  '/b/aunt/queryAuntDetail': ({ body }) => ({ ...aunt, id: body.id }),
  '/b/collaorder/queryResumeDetail': () => recommended,
  '/b/collaorder/queryDictionary': () => [{ key: 1, value: '合适' }],
  '/b/auntlevel/queryPageList': () => ({ dataList: [{ id: 3, name: '金牌' }] }),
  '/b/report/queryCreditByIdCard': () => ({
    apiBillPoList: [{ itemId: 1, commonBo: { checkResult: 1 } }],
  }),
  '/b/powergroup/queryTree': () => ({
    treeContainer: [{ tree: { name: '简历' }, children: [{ tree: { name: '删除家政员' } }] }],
  }),
  '/b/auntcomment/displayList': () => ({ dataList: [] }),
};

const open = (
  params: Partial<ParamsOf<'AuntDetail'>> = {},
  { answers, ...options }: OpenOptions = {},
) =>
  openScreen(
    'AuntDetail',
    { id: 10001, ...params },
    { os: 'ios', answers: { ...usual, ...answers }, ...options },
  );
const has = (text: string | RegExp) => screen.queryAllByText(text).length > 0;

test('shows every section; each new state of the résumé counts as a visit', async () => {
  const backend = await open();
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
  await after(1500);
  const visit = { module: 1, operateType: 1, shopId: 'S1001' };
  expect(backend.bodiesTo('/b/operatestatistics/add')).toEqual([visit]);

  await tap('查看');
  await tap('确认更新');
  backend.answers['/b/aunt/queryAuntDetail'] = () => ({ ...aunt, jobStatus: '上户' });
  await tap('确定', 1500);
  await after(1500);
  expect(backend.bodiesTo('/b/operatestatistics/add')).toEqual([visit, visit]);
});

test('another worker starts the screen anew, the same one keeps its parameters', async () => {
  const backend = await open({ goPrePage: true, orderId: 710001 });
  const show = (id: number) =>
    after(2000, () => navigationRef.navigate({ name: 'AuntDetail', params: { id }, pop: true }));
  await show(10001);
  expect(backend.bodiesTo('/b/aunt/queryAuntDetail')).toHaveLength(1);
  await show(10002);
  await tap('更多操作');
  await tap('收藏');
  expect(backend.bodiesTo('/b/aunt/updateFollow')).toEqual([{ id: 10002, followFlag: 1 }]);
});

test('a right that could not be read is asked for with the record', async () => {
  let hasFailed = false;
  const tree = usual['/b/powergroup/queryTree']!;
  await open(
    {},
    {
      answers: {
        '/b/powergroup/queryTree'(asked) {
          if (hasFailed) return tree(asked);
          hasFailed = true;
          throw new ApiFailure('系统繁忙');
        },
      },
    },
  );
  await tap('更多操作');
  expect(has('删除家政员')).toBe(false);
  await tap('收藏', 2000);
  await tap('更多操作');
  expect(has('删除家政员')).toBe(true);
});

test('two quick taps open one wizard', async () => {
  await open();
  await tapQuickly('编辑简历', '编辑简历');
  expect(routes().slice(-2)).toEqual(['AuntDetail', 'AuntEdit']);
});

test('a failed load says so and leaves a second later', async () => {
  await open({}, { state: 'error' });
  expect(toasts().at(-1)).toBe('系统繁忙，请稍后再试');
  expect(has('刷新')).toBe(true);
  await after(1000);
  expect(shown().name).toBe('EmptyPageHint');
});

test.each<[string, RouteName[], object, string[], number]>([
  ['the list', ['Home'], {}, ['Home'], 0],
  ['a wizard in which somebody types', ['AuntEdit'], {}, ['AuntEdit'], 0],
  ['the host, from a stack of two', ['AuntSearch'], {}, ['AuntSearch', 'AuntDetail'], 1],
  ['the opener that asks for it', ['AuntSearch'], { goPrePage: true }, ['AuntSearch'], 0],
])('header back returns to %s', async (_, below, params, left, closed) => {
  await open(params, { os: 'android', below });
  await tap('返回');
  expect(routes()).toEqual(left);
  expect(phone.callsOf('micro.close')).toHaveLength(closed);
});

describe('the menu', () => {
  const choose = async (item: string, ms?: number) => {
    await tap('更多操作');
    await tap(item, ms);
  };

  test('follows, and is read again a second later', async () => {
    const backend = await open();
    await choose('收藏');
    expect(toasts().at(-1)).toBe('收藏成功');
    expect(backend.bodiesTo('/b/aunt/queryAuntDetail')).toHaveLength(1);
    await after(1500);
    expect(backend.bodiesTo('/b/aunt/queryAuntDetail')).toHaveLength(2);
  });

  test('changes the job state by its text', async () => {
    const backend = await open();
    await choose('更改上户状态');
    expect(has('选择上户状态')).toBe(true);
    await tap('确认');
    expect(backend.bodiesTo('/b/aunt/saveAuntSkills')).toEqual([{ id: 10001, jobStatus: '待岗' }]);
    await after(1000);
    expect(backend.bodiesTo('/b/aunt/queryAuntDetail')).toHaveLength(2);
  });

  test('offers deletion with the right only, and leaves after it', async () => {
    await open();
    await choose('删除家政员');
    await tap('确定');
    expect(toasts().at(-1)).toBe('删除成功');
    await after(1500);
    expect(shown().name).toBe('EmptyPageHint');

    await open({}, { answers: { '/b/powergroup/queryTree': () => ({ treeContainer: [] }) } });
    await tap('更多操作');
    expect(has('删除家政员')).toBe(false);
    expect(has('短信邀请修改')).toBe(true);
  });

  test('invites with a token in the link, and never without one', async () => {
    const backend = await open({}, { answers: { '/b/employee/query': () => ({ name: '小陈' }) } });
    await choose('微信邀请修改');
    const [[card]] = phone.callsOf('extra.share') as [[Record<string, string>]];
    expect(card).toMatchObject({
      title: '王桂兰完善你的简历，更快找到好工作',
      content: '我是文三路店小陈，点击链接修改完善你的简历，快速帮你上户。',
      url: expect.stringMatching(/auntId=10001&.*&token=.+$/),
    });
    backend.answers['/b/aunt/createShareToken'] = () => null;
    await choose('短信邀请修改');
    expect(backend.bodiesTo('/core/shorturl/create')).toEqual([]);
  });
});

test('calls after a question and a record of the call', async () => {
  const backend = await open();
  await after(1500);
  await tap('拨打电话');
  expect(backend.bodiesTo('/b/operatestatistics/add')).toHaveLength(1);
  await tap('确定');
  expect(backend.bodiesTo('/b/operatestatistics/add')[1]).toMatchObject({ operateType: 2 });
  expect(phone.callsOf('link.open')).toEqual([['tel:13810000007']]);

  await open({}, { answers: { '/b/aunt/queryAuntDetail': () => ({ ...aunt, phone: '' }) } });
  await tap('拨打电话');
  expect(toasts().at(-1)).toBe('该家政员未填写手机号!');
});

describe('in a merged order', () => {
  const params = {
    id: 10001,
    orderId: 710001,
    fromHeDan: true,
    isMergeOrderOtherPeopleRecommendAunt: true,
    fromHeDanShowShare: true,
  };

  test('hides what is personal and hands the record back', async () => {
    const fromHeDanCallback = jest.fn();
    const backend = await open({ ...params, fromHeDanCallback });
    expect(backend.bodiesTo('/b/collaorder/queryResumeDetail')).toEqual([{ resumeUserId: 10001 }]);
    expect(backend.bodiesTo('/b/operatestatistics/add')).toEqual([]);
    expect(has('王')).toBe(true);
    for (const text of ['王桂兰', /完成度/, /自行更新/, '佛教', '文三路店', '李**', /录入/]) {
      expect(has(text)).toBe(false);
    }
    expect(screen.queryByLabelText('更多操作')).toBeNull();
    await tap('分享简历');
    expect(fromHeDanCallback.mock.calls).toEqual([[recommended]]);
    expect(shown().name).toBe('EmptyPageHint');
  });

  test('calls who recommends the worker, not herself', async () => {
    await open(params);
    await tap('打电话');
    expect(has('确定拨打电话: 13500002001 吗?')).toBe(true);
    await tap('确定');
    expect(phone.callsOf('link.open')).toEqual([['tel:13500002001']]);
  });

  test('is left by the feedback', async () => {
    const backend = await open(params);
    await after(1500);
    await tap('返回');
    await tap('确定');
    expect(toasts().at(-1)).toBe('请选择该阿姨反馈信息');
    expect(shown().name).toBe('AuntDetail');
    await tap('合适');
    await tap('确定');
    expect(backend.bodiesTo('/b/collaorder/resumeFeedback')).toEqual([
      { feedback: 1, orderId: 710001, resumeUserId: 10001 },
    ]);
    expect(shown().name).toBe('EmptyPageHint');
  });

  test('a feedback that is refused each time locks nobody in', async () => {
    const refuse = () => {
      throw new ApiFailure('该合单已被删除');
    };
    await open(params, { answers: { '/b/collaorder/resumeFeedback': refuse } });
    await after(1500);
    await tap('返回');
    await tap('合适');
    await tap('确定');
    expect(toasts().at(-1)).toBe('该合单已被删除');
    await tap('反馈结果');
    await tap('确定');
    expect(shown().name).toBe('AuntDetail');
    await tap('返回');
    expect(shown().name).toBe('EmptyPageHint');
  });

  test('a feedback that is still on its way is not asked for again', async () => {
    const backend = await open(params, { os: 'android' });
    await after(1500);
    await tap('返回');
    await tap('合适');
    backend.answers['/b/collaorder/resumeFeedback'] = () => new Promise(() => {});
    await tap('确定');
    expect(phone.callsOf('micro.close')).toEqual([]);
    await after(500, pressBack);
    expect(phone.callsOf('micro.close')).toHaveLength(1);
  });

  test('without options nobody is locked in', async () => {
    await open(params, { answers: { '/b/collaorder/queryDictionary': () => [] } });
    await tap('返回');
    expect(has(/这位阿姨是否合适/)).toBe(true);
    await after(1500);
    expect(has(/这位阿姨是否合适/)).toBe(false);
    await tap('返回');
    expect(shown().name).toBe('EmptyPageHint');
  });
});
