import { screen } from '@testing-library/react-native';
import { pressBack } from '../../../simulator/phone/BackHandler';
import { ApiFailure } from '../../../simulator/backend/handlers';
import {
  after,
  openScreen,
  reachEnd,
  routes,
  shown,
  tap,
  tapQuickly,
  toasts,
  type,
} from '../../../simulator/phone/openScreen';
import { jobRows, summaryLine } from './resumeRows';

const FEEDBACK = '/b/collaorder/resumeFeedback';

test.each([
  [{}, '本科 | 汉族 | 鼠     已婚 | 住家 | 白羊座'],
  [{ nation: '' }, '本科鼠     已婚 | 住家 | 白羊座'],
  [{ chineseZodiac: '' }, '本科 | 汉族     已婚 | 住家 | 白羊座'],
  [{ married: '', workTime: '' }, '本科 | 汉族 | 鼠     白羊座'],
])('the line of facts without %j', (missing, line) => {
  const all = { nation: '汉族', chineseZodiac: '鼠', married: '已婚', workTime: '住家' };
  const { married, workTime, ...identity } = { ...all, ...missing };
  const aunt = {
    identity: { ...identity, constellation: '白羊座' },
    detail: { education: '本科', married },
    workTime,
  };
  expect(summaryLine(aunt)).toBe(line);
});

test('a salary without its upper end', () => {
  expect(jobRows({ skills: { minExpectSalary: '5000' } })).toEqual([]);
});

test('a recommended worker is answered for before the way back is free', async () => {
  const backend = await openScreen('ResumeDetails', { id: 10001, orderId: 710001 });
  await after(500, pressBack);
  expect(shown().name).toBe('ResumeDetails');
  await tap('确定');
  expect(toasts()).toEqual(['请选择一个反馈～']);
  await tap('有意向');
  await tap('确定');
  expect(toasts().at(-1)).toBe('操作成功～');
  expect(backend.bodiesTo(FEEDBACK)).toEqual([
    { feedback: '2', orderId: 710001, resumeUserId: 10001 },
  ]);
  await tap('返回');
  expect(shown().name).not.toBe('ResumeDetails');
});

test('who cannot answer for her is not locked in', async () => {
  const backend = await openScreen(
    'ResumeDetails',
    { id: 10001, orderId: 710001 },
    {
      answers: {
        [FEEDBACK]: () => {
          throw new ApiFailure('系统繁忙');
        },
      },
    },
  );
  await tap('返回');
  await tap('合适');
  await tap('确定');
  expect(screen.getByText('确定')).toBeTruthy();
  await tap('返回');
  expect(shown().name).not.toBe('ResumeDetails');
  backend.answers['/b/collaorder/queryDictionary'] = () => [];
  await openScreen('ResumeDetails', { id: 10001, orderId: 710001 }, { backend });
  await tap('返回');
  expect(shown().name).not.toBe('ResumeDetails');
});

test('workers of several searches are recommended together, in the order of the choice', async () => {
  const callBack = jest.fn();
  const backend = await openScreen('SelectResume', { orderId: 710008, callBack }, { os: 'ios' });
  await tap('确定推荐(0)位阿姨');
  expect(toasts()).toEqual(['请选择要推荐的阿姨']);
  await tap('张丽萍');
  await type('搜索家政员', '王桂兰');
  await tap('搜索');
  expect(backend.bodiesTo('/b/collaorder/queryResumePageList').at(-1)).toEqual({
    pageNum: 0,
    pageSize: 10,
    nameLike: '王桂兰',
    orderId: 710008,
  });
  await tap('王桂兰');
  await tap('确定推荐(2)位阿姨');
  const [[chosen]] = callBack.mock.calls;
  expect(chosen).toMatchObject([{ resumeUserName: '张丽萍' }, { resumeUserName: '王桂兰' }]);
  expect(chosen[0].resumeUserId).toBe(chosen[0].id);
});

test('further pages of a publisher stand below the first', async () => {
  const backend = await openScreen('HisContract', { memberUserId: 'P2001' });
  expect(screen.getAllByText('邻里帮家政（城西店）周老师')).not.toHaveLength(0);
  const shownOrders = () => screen.getAllByText('打电话').length;
  const first = shownOrders();
  await reachEnd();
  await reachEnd();
  expect(shownOrders()).toBeGreaterThan(first);
  const pages = backend.bodiesTo('/b/collaorder/queryOtherOrderList') as { pageNum: number }[];
  expect(pages.map(({ pageNum }) => pageNum)).toEqual([0, 1, 2]);
  const [order] = screen.getAllByText('做饭阿姨');
  await tapQuickly(order!, order!);
  expect(routes().slice(-2)).toEqual(['HisContract', 'HeDanDetails']);
});
