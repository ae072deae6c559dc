/*
 * Tests the rules for a new live course and the screens around it on a simulated phone and
 * backend. The first three tests call missingIn, courseOf and currentLesson directly. The others
 * open a screen, work it through its visible labels, and then look at the requests sent, the calls
 * to the host, the toasts or the route on show. Answers of phone and backend are set before the
 * tap that needs them, and the backend's state can change within a test, which lets a failed try
 * be followed by a good one.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, ScrollView } from 'react-native';
import { after, openScreen, shown, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { pressBack } from '../../../simulator/phone/BackHandler';
import { phone } from '../../../simulator/phone/phone';
import { dayjs } from '../../services/values/dates';
import { navigationRef } from '../../services/navigation/navigationRef';
import { refetchAll } from '../../services/request/changes';
import { currentLesson } from './liveStates';
import { courseOf, missingIn, type LiveCourseForm } from './newCourse';

/**
 * Taken from the clock of the run, because missingIn compares a begin time with the present.
 */
const tomorrow = dayjs().add(1, 'day').format('YYYY-MM-DD HH:mm');
/**
 * Lacks nothing as it stands, so each row below spoils only the fields it names.
 */
const form: LiveCourseForm = {
  coverUrl: 'https://a/b.png',
  name: '月嫂公开课',
  saleMode: 2,
  salePrice: '19.99',
  marketPrice: '40',
  lessons: [{ key: 0, beginTime: tomorrow, name: '第一讲' }],
};
const lesson = (beginTime: string, name: string) => ({ key: 1, beginTime, name });

// The order of the checks is tested too: with cover and title both empty the cover is named, of
// two faulty lessons the first one counts, and a past begin time comes before an empty title.
// '0.00' is neither blank nor too fine, and fails only because it reads as zero.
test.each<[string | undefined, Partial<LiveCourseForm>]>([
  [undefined, {}],
  ['请设定直播课程的封面', { coverUrl: '', name: '' }],
  ['请设置价格', { marketPrice: '' }],
  ['价格最多设置2位小数', { salePrice: '12.345' }],
  ['价格不能设置为0元', { salePrice: '0.00' }],
  [undefined, { saleMode: 1, salePrice: '' }],
  ['请输入你的课时内容标题', { lessons: [lesson(tomorrow, ''), lesson('', '第二讲')] }],
  ['开播时间不能早于当前时间', { lessons: [lesson('2026-01-01 10:00', '')] }],
])('a new course: %s', (missing, fields) => {
  expect(missingIn({ ...form, ...fields })).toBe(missing);
});

test('prices go out in whole fen, and none with a free course', () => {
  // In floating point 19.99 * 100 is 1998.9999999999998, so cutting off the decimals would lose a
  // fen.
  expect(courseOf(form)).toMatchObject({ salePrice: 1999, marketPrice: 4000 });
  // The form still holds 19.99 and 40, yet both go out as 0. toEqual would also fail if the lesson
  // kept its `key`.
  expect(courseOf({ ...form, saleMode: 1 })).toEqual({
    coverUrl: form.coverUrl,
    name: form.name,
    saleMode: 1,
    salePrice: 0,
    marketPrice: 0,
    lessons: [{ beginTime: tomorrow, name: '第一讲' }],
  });
});

test('the lesson after the last one given is the present one', () => {
  // Ids are positions in the list, so the expected id is the index that was chosen.
  const given = (...ends: (number | null)[]) => ({
    id: 1,
    liveLessons: ends.map((endTime, id) => ({ id, endTime })),
  });
  // No lesson has ended: the last given index is -1, and -1 + 1 gives the first.
  expect(currentLesson(given(null, null))?.id).toBe(0);
  expect(currentLesson(given(1, 2, null))?.id).toBe(2);
  // Both have ended: 1 + 1 would run past the list, so the index is held at 1.
  expect(currentLesson(given(1, 2))?.id).toBe(1);
  // An end time of '0' counts as not ended.
  expect(currentLesson(given('0' as never, null))?.id).toBe(0);
  // Without lessons the index is min(0, -1) = -1, which finds nothing.
  expect(currentLesson({ id: 1 })).toBeUndefined();
});

test('a lesson is streamed by the host, and ended', async () => {
  const backend = await openScreen('LiveClassDetail', { id: 843001 });
  await tap('开始直播');
  expect(backend.bodiesTo('/b/courselive/startLive')).toEqual([
    { courseId: 843001, lessonId: 8430011 },
  ]);
  // The address comes from the answer to startLive; without one the host would not be called at
  // all.
  expect(phone.callsOf('extra.liveStreaming')[0]).toMatchObject([
    { roomId: 843001, nickName: '王店长', publishUrl: expect.stringMatching(/^rtmp/) },
  ]);
  expect(toasts().slice(-2)).toEqual(['开始直播', '打开直播成功']);
  await tap('结束直播');
  screen.getByText('直播倒计时');
  await tap('目录(3课时)');
  expect(screen.getAllByText('已结束')).toHaveLength(2);
});

test('an introduction that could not be saved is there at the next try', async () => {
  const backend = await openScreen('LiveClassDetail', { id: 843001 });
  // Set after the screen has loaded, so the course shown can stand in when the query before
  // editing fails.
  backend.state = 'error';
  await tap('编辑课程简介');
  backend.state = 'ok';
  // The unsaved text makes leaving a question, and the cancel below stays on the screen.
  await after(500, pressBack);
  await tap('取消');
  await tap('编辑课程简介');
  // The first body already belongs to the second try: the course is queried before the update is
  // sent, and that query failed the first time. The addition must be in it twice, once from each
  // visit to the editor.
  const [saved] = backend.bodiesTo('/b/courselive/updateLiveCourse');
  expect(saved).toMatchObject({ introduction: expect.stringMatching(/(补充内容.*){2}/) });
  // After the save nothing is unsaved, so the same key now leaves without asking.
  await after(500, pressBack);
  expect(shown().name).toBe('EmptyPageHint');
});

test.each([
  [{ data: '' }, ['']],
  [{}, []],
])("the host's editor that gives %j: what is emptied is saved", async (answer, saved) => {
  const backend = await openScreen('LiveClassDetail', { id: 843001 });
  phone.answers['extra.openUri'] = answer;
  await tap('编辑课程简介');
  const sent = backend.bodiesTo('/b/courselive/updateLiveCourse');
  expect(sent.map(({ introduction }) => introduction)).toEqual(saved);
});

test('an introduction is written above the keyboard, and without pasted pictures', async () => {
  const backend = await openScreen('LiveClassEdit', { id: 843001 }, { os: 'ios' });
  // Plays the page inside the web view, which reports to the screen in JSON messages.
  const post = (type: string, value?: unknown) =>
    after(500, () =>
      fireEvent(screen.getByTestId('web-view'), 'message', {
        nativeEvent: { data: JSON.stringify({ type, value }) },
      }),
    );
  const scroller = screen.UNSAFE_getAllByType(ScrollView).at(-1)!.instance as ScrollView;
  // Read through a function, so a later change shows at the next measurement.
  let room = 600;
  const placeOf = (top: number, height: () => number) => ({
    measureInWindow: (tell: (...place: number[]) => void) => tell(0, top, 390, height()),
  });
  jest.mocked(scroller.getNativeScrollRef).mockReturnValue(placeOf(90, () => room) as never);
  let box = screen.getByTestId('web-view');
  // Climbs to the nearest parent without a testID that can be measured, and gives that one its
  // place in the window.
  while (box.props.testID || !box.instance?.measureInWindow) box = box.parent!;
  box.instance.measureInWindow = placeOf(130, () => 700).measureInWindow;

  await post('focus');
  await post('cursor', 500);
  // The cursor needs 130 + 500 + 20 = 650, and the form reaches down to 90 + 600 = 690.
  expect(scroller.scrollTo).not.toHaveBeenCalled();
  // Has to shrink before the keyboard event, which sets off the new measurement.
  room = 300;
  const endCoordinates = { screenY: 544, height: 300 };
  await after(500, () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));
  // 130 + 500 in the window, and 20 below it, where the form ends at 390.
  expect(scroller.scrollTo).toHaveBeenLastCalledWith({ y: 260, animated: true });

  // A blob address means something only to the page that made it, so the text must not be stored
  // with it.
  await post('content', '<img src="blob:null/1">');
  await tap('保存');
  expect(toasts()).toEqual(['粘贴的图片无法保存，请删除后用“添加图片”']);
  expect(backend.requestsTo('/b/courselive/updateLiveCourse')).toHaveLength(0);
});

test('who has left is not led to the customer service when the host turns out too old', async () => {
  await openScreen('LiveClassDetail', { id: 843001 }, { version: '1.0.0' });
  // The version arrives after a second, while the tap below waits only 100 ms; the user is gone by
  // the time it is known.
  phone.answers['extra.getVersion'] = () =>
    new Promise((resolve) => setTimeout(() => resolve('1.0.0'), 1000));
  await tap('编辑课程简介', 100);
  await after(3000, pressBack);
  expect(shown().name).toBe('EmptyPageHint');
  expect(toasts()).toEqual([]);
});

test('what a lesson holds goes with it when it is deleted', async () => {
  await openScreen('LiveClassCreate');
  await tap('+ 添加直播课程');
  await tap('+ 添加直播课程');
  const titles = () => screen.getAllByPlaceholderText('请输入课时标题');
  await type('请输入课程名称', '公开课');
  // The form begins with one lesson, so two added ones make this the third.
  fireEvent.changeText(titles()[2]!, '第三讲');
  await tap(screen.getAllByText('删除该课时')[0]!);
  expect(titles().map(({ props }) => props.value)).toEqual(['', '第三讲']);
  await tap('确认创建直播课');
  // The lessons lack titles and times as well, but the cover is checked first.
  expect(toasts().at(-1)).toBe('请设定直播课程的封面');
});

const ADD = '/b/courselive/addLiveCourse';
/**
 * Fills in a free course with one lesson and sends it. Two calls differ at most in the cover,
 * which the test of the lost answer relies on.
 */
async function fillAndSend(coverUrl = 'https://a/1.png') {
  phone.answers['extra.openUri'] = { value: coverUrl };
  phone.answers['extra.showChoosePicker'] = { value: '2026-12-24 14:30' };
  await tap('上传图片');
  await type('请输入课程名称', '公开课');
  await tap(/^免费/);
  await tap('开播时间');
  await type('请输入课时标题', '第一讲');
  await tap('确认创建直播课');
}

test('a course without an answer is asked about though its cover was put together anew', async () => {
  const backend = await openScreen('LiveClassCreate', undefined, { state: 'lost' });
  await fillAndSend();
  expect(backend.bodiesTo(ADD)).toMatchObject([{ coverUrl: 'https://a/1.png' }]);
  // The same backend is carried over, now answering, while the screen starts afresh.
  await openScreen('LiveClassCreate', undefined, { backend, state: 'ok' });
  await fillAndSend('https://a/2.png');
  screen.getByText('再次提交');
});

test('a free course is not sent once the last one is used, and is asked about where that may have been this one', async () => {
  const FREE = '/b/courselive/queryFreeTimes';
  const backend = await openScreen('LiveClassCreate', undefined, {
    answers: { [FREE]: () => ({ freeTimes: 1 }) },
    state: 'lost',
  });
  await fillAndSend();
  // The lost request may have used the last free course, so the count drops to 0 before the
  // refetch brings it to the screen.
  Object.assign(backend, { state: 'ok' }).answers[FREE] = () => ({ freeTimes: 0 });
  await after(500, refetchAll);
  const before = toasts().length;
  await tap('确认创建直播课');
  // The first tap only asks; the toast about the used-up count follows the confirmation, and no
  // second request goes out.
  expect(toasts()).toHaveLength(before);
  await tap('再次提交');
  expect(toasts().at(-1)).toBe('免费次数已用完，请选择收费');
  expect(backend.bodiesTo(ADD)).toHaveLength(1);
});

test('a template is edited over the form, which gets the cover', async () => {
  await openScreen('LiveClassCreate', undefined, { os: 'ios' });
  await tap('使用模板图');
  await tap('封面3');
  // Counted from zero, so the third cover has index 2.
  expect(shown()).toMatchObject({ name: 'DayPhotoEditPoster', params: { startIndex: 2 } });
  await tap('返回');
  // One step back reaches the form: the list of templates no longer lies between.
  expect(shown().name).toBe('LiveClassCreate');
});

test('a picture that was stored behind another screen is edited on the way back', async () => {
  const backend = await openScreen('LiveClassCreate', undefined, { os: 'ios' });
  backend.answers['/core/upload/uploadPic'] = () =>
    new Promise((resolve) => setTimeout(() => resolve('https://a/cover.png'), 2000));
  await tap('上传图片');
  // The upload takes 2000 ms and ends while the other screen is in front; the editor must wait for
  // the return.
  await after(3000, () => navigationRef.navigate('EmptyPageHint'));
  expect(shown().name).toBe('EmptyPageHint');
  await tap('返回');
  expect(shown().params).toMatchObject({ photoUrlList: ['https://a/cover.png'] });
});

test('without categories there are no templates to wait for', async () => {
  const answers = { '/b/courselive/queryCoverPicTplCate': () => [] };
  await openScreen('SelectCourseTemplate', undefined, { answers });
  screen.getByText('暂无数据');
});

test('a cover that was put together goes back to its opener, stored', async () => {
  const callback = jest.fn();
  const backend = await openScreen('EditTemplate', { url: 'https://a/template.png', callback });
  await tap('完成');
  await after(100);
  expect(backend.requestsTo('/uploadPic')).toMatchObject([{ host: 'resource' }]);
  // The opener gets the stored https address, not that of a file on the phone.
  expect(callback).toHaveBeenCalledWith({ url: expect.stringMatching(/^https:/) });
  expect(shown().name).not.toBe('EditTemplate');
});
