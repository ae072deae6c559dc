import { screen } from '@testing-library/react-native';
import { openScreen, shown, tap, toasts } from '../../../simulator/phone/openScreen';
import { ClassCellType } from '../enums';
import { revenueText } from './detail/revenueText';

const COURSES = '/b/courseinfo/queryPageList';
const COMMENT = '/b/coursecomment/add';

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
  expect(revenueText(course)).toBe(plain);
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
