import { screen } from '@testing-library/react-native';
import { pressBack } from '../../../simulator/phone/BackHandler';
import { after, openScreen, shown, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { ClassCellType } from '../enums';
import { priceProblem } from './coursePricing';
import { revenueText } from '../course-page/revenueText';

const COURSES = '/b/courseinfo/queryPageList';
const COMMENT = '/b/coursecomment/add';

test('a category that comes before the shown one leaves it chosen', async () => {
  let dataList = [{ id: 1, name: '母婴护理' }];
  const backend = await openScreen('RecordClass', undefined, {
    answers: { '/b/coursecate/queryList': () => ({ dataList }) },
  });
  dataList = [{ id: 9, name: '家电清洗' }, ...dataList];
  await tap('课程配置');
  await after(1000, pressBack);
  screen.getByText('家电清洗');
  expect(backend.bodiesTo(COURSES).at(-1)).toMatchObject({ cateId: 1 });
});

test('courses are listed by category and lead to their shelf and promotion', async () => {
  const backend = await openScreen('RecordClass', { id: 840002 });
  expect(shown()).toMatchObject({ name: 'RecordClassDetail', params: { id: 840002 } });
  await tap('返回');
  expect(shown().name).toBe('RecordClass');
  const asked = backend.bodiesTo(COURSES);
  expect(asked[0]).toEqual({ pageNum: 0, type: 1, sortInfos: [{ field: 'rank', sort: 'asc' }] });
  expect(asked.at(-1)).toMatchObject({ pageNum: 0, cateId: 1 });

  await tap('养老护理');
  expect(backend.bodiesTo(COURSES).at(-1)).toMatchObject({ pageNum: 0, cateId: 3 });
  await tap('母婴护理');
  await tap(/^母婴护理线上精品课/);
  expect(shown().params).toMatchObject({ id: 840001, source: '母婴护理' });
});

test('one tap brings courses and categories that could not be loaded', async () => {
  const backend = await openScreen('RecordClassManager', {}, { state: 'error' });
  expect(screen.queryByText('暂无数据')).toBeNull();
  backend.state = 'ok';
  await tap('刷新');
  await tap('养老护理');
  expect(backend.bodiesTo(COURSES).at(-1)).toMatchObject({ pageNum: 0, cateId: 3 });
});

test('locked lessons stay closed, free ones play', async () => {
  await openScreen('RecordClassDetail', { id: 840001 });
  await tap('目录(4课时)');
  await tap(/^课程导学/);
  expect(shown()).toMatchObject({
    name: 'RecordClassWatch',
    params: { pageTitle: '入门篇', title: '课程导学' },
  });
  await tap('返回');
  await tap('进阶篇');
  await tap(/^操作要点/);
  expect(toasts()).toEqual(['付费课程免费观看的体验期已结束,您可以继续转发获得权益']);

  await openScreen('RecordClassDetail', { id: 842001, type: ClassCellType.commercial_College });
  expect(screen.queryByText('课程评价')).toBeNull();
  await tap('目录(4课时)');
  await tap('进阶篇');
  await tap(/^操作要点/);
  expect(toasts()).toEqual(['请购买课程后学习哦']);
});

test('a sale earns less when the student was referred', () => {
  const course = { id: 1, salePrice: 8000, costPrice: 5000 };
  const reward = { referralRewardFlag: 1, referralRewardAmount: 1000 };
  const plain = '目前本课程售价80元，成本费用50元，您的收益为30元。';
  expect(revenueText(course, undefined)).toMatch(/您的收益为--元。$/);
  expect(revenueText(course, null)).toBe(plain);
  expect(revenueText(course, { ...reward, referralRewardAmount: 3000 })).toBe(plain);
  expect(revenueText(course, reward)).toMatch(/您的收益将变成20元。$/);
});

test('a comment goes out once it has all its scores, and only once', async () => {
  const backend = await openScreen('PublishComments', { courseId: 840001 });
  const stars = (star: number, row: number) => screen.getAllByLabelText(`${star}星`)[row]!;
  await tap(stars(1, 0));
  await tap(stars(1, 0));
  screen.getByText('给老师的课程打个分吧');
  await tap(stars(4, 0));
  await tap(stars(5, 1));
  await tap(stars(3, 2));
  await tap('提交评价');
  expect(backend.bodiesTo(COMMENT)).toEqual([]);
  await tap(stars(3, 3));
  backend.state = 'error';
  await tap('提交评价');
  backend.state = 'ok';
  await tap('提交评价', 100);
  await tap('提交评价', 100);
  expect(backend.bodiesTo(COMMENT)[1]).toEqual({
    courseId: 840001,
    score: 4,
    teacherClassStatusScore: 5,
    teacherClassEasyScore: 3,
    learnEffectScore: 3,
    content: '非常好的课程，感谢老师的辛苦付出。',
  });
  expect(backend.bodiesTo(COMMENT)).toHaveLength(2);
});

const course = {
  id: 840001,
  salePrice: 2000,
  marketPrice: 4000,
  costPrice: 1000,
  minSalePrice: 1000,
  maxSalePrice: 5000,
};

test.each([
  ['9.999', '设定的价格不得低于10元'],
  ['', '设定的价格不得低于10元'],
  ['50.01', '为了良好的市场价格规范，价格不得高于50元'],
  ['10', undefined],
  ['50', undefined],
])('sold at "%s": %s', (sale, problem) => {
  expect(priceProblem(sale, course)).toBe(problem);
});

test('a price goes out in whole fen, and what it earns is told before', async () => {
  const callback = jest.fn();
  const referralInfo = { referralRewardFlag: 1, referralRewardAmount: 500 };
  let stored = course;
  const backend = await openScreen(
    'RecordClassPrice',
    { detail: course, referralInfo, callback },
    { answers: { '/b/courseinfo/queryDetail': () => stored } },
  );
  screen.getByText(/^调价不得低于10元，不得高于50元。当前预估收益为10元。.*你的收益将变成5元$/);
  await type('售价(元)', '19.0');
  await type('售价(元)', '19.01');
  backend.state = 'error';
  await tap('确认提交');
  backend.state = 'ok';
  stored = { ...course, salePrice: 3000, marketPrice: 4500 };
  await tap('确认提交');
  expect(toasts().at(-1)).toBe('同事刚刚把售价改为“30”，请核对后再保存');
  expect(callback).not.toHaveBeenCalled();
  await tap('确认提交', 1500);
  expect(backend.bodiesTo('/b/courseinfo/updatePrice')).toEqual([
    { courseId: 840001, salePrice: 1901, marketPrice: 4500 },
  ]);
  expect(callback).toHaveBeenCalledTimes(1);
  expect(shown().name).not.toBe('RecordClassPrice');
});

test('the detail knows what was put on the shelf, whatever way back is taken', async () => {
  const backend = await openScreen('RecordClassDetail', { id: 840002 });
  await tap('去上架');
  await tap(screen.getAllByText('上架该课程')[0]!);
  expect(toasts()).toEqual(['课程已上架']);
  expect(backend.bodiesTo('/b/courseinfo/updateDockState')).toEqual([
    { courseId: 840002, dockState: 1 },
  ]);
  await after(500, () => pressBack());
  screen.getByText('推广招生');
});

test('a shelf that is left while it is being saved still tells the detail', async () => {
  const backend = await openScreen('RecordClassDetail', { id: 840002 });
  await tap('去上架');
  backend.state = 'slow';
  await tap(screen.getAllByText('上架该课程')[0]!, 100);
  backend.state = 'ok';
  await after(500, () => pressBack());
  screen.getByText('去上架');
  await after(5000);
  screen.getByText('推广招生');
});

test('a course that failed to load comes back with its rating and rewards', async () => {
  const backend = await openScreen('RecordClassDetail', { id: 840001 }, { state: 'error' });
  backend.state = 'ok';
  await tap('刷新');
  screen.getByText('4.1分');
  screen.getByText(/若转介绍成功/);
});

test('students of a course are called or their numbers copied', async () => {
  await openScreen('RecordClassStudent', { detail: { ...course, type: 2 } });
  expect(screen.queryByText(/^学习进度/)).toBeNull();
  await tap('联系王小芹');
  await tap('复制号码 13700006001');
  expect(phone.callsOf('clipboard.set')).toEqual([['13700006001']]);
  expect(toasts()).toEqual(['号码已复制']);
});

test('a film over a mobile connection plays once the user agrees', async () => {
  const play = async (label: string) => {
    await openScreen('RecordClassWatch', { url: 'https://a.example/1.mp4', title: '第一讲' });
    phone.answers['util.getNetConfig'] = { netType: 'CMWAP' };
    await tap('播放');
    screen.getByText('您当前正在使用移动网络，继续播放将消耗流量');
    await tap(label);
  };
  await play('停止播放');
  screen.getByLabelText('播放');
  await play('继续播放');
  screen.getByLabelText('暂停');

  await openScreen('RecordClassWatch', { url: 'https://a.example/1.mp4' });
  phone.answers['util.getNetConfig'] = { netType: 'CMWAP' };
  await tap('播放');
  await after(500, () => pressBack());
  expect(screen.queryByText('继续播放')).toBeNull();
  expect(shown().name).not.toBe('RecordClassWatch');

  await openScreen('RecordClassWatch', { url: 'https://a.example/1.mp4' });
  phone.answers['util.getNetConfig'] = () =>
    new Promise((resolve) => setTimeout(() => resolve({ netType: 'CMWAP' }), 1000));
  await tap('播放', 100);
  await after(2000, () => pressBack());
  expect(screen.queryByText('继续播放')).toBeNull();
});
