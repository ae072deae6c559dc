/*
 * Checks promotion from the composed poster address up to what leaves the phone. Most tests open a
 * screen against a simulated backend, tap by visible text, and then compare the requests that the
 * backend received with the host calls and toasts that the phone recorded. The first test calls
 * composePosters directly and takes the resulting address apart again. Answers and state of the
 * backend can be changed while a screen is open, which is how a failure followed by a successful
 * retry is played through.
 */
import { screen } from '@testing-library/react-native';
import { after, openScreen, tap, toasts } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { appConfig } from '../../config/appConfig';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { composePosters, courseLayout, schoolLayout } from './composePosters';

/**
 * Undoes the URL-safe base64 of a watermark: the two replaced characters go back to the standard
 * alphabet, atob yields one character per byte, and escape with decodeURIComponent reads those
 * bytes as UTF-8. Without the last step Chinese texts would come out garbled.
 */
const decoded = (text: string) =>
  decodeURIComponent(escape(atob(text.replaceAll('-', '+').replaceAll('_', '/'))));

/** The texts and pictures laid on a poster, with their places. */
const stepsOf = (address: string) =>
  address
    .split('/watermark,')
    .slice(1)
    .map((step) => {
      // The encoded value holds no comma, so the first comma ends it and the rest is the place,
      // joined again as it was.
      const [value, ...place] = step.replace(/^(image|text)_/, '').split(',');
      return [decoded(value!), place.join(',')];
    });

test('posters carry code, company, teacher and invitation where their layout puts them', async () => {
  const backend = await openScreen('SmallSchool');
  const { userInfo } = globalValueConfig;
  // The empty name brings out the "-" that composePosters puts in place of an initial. The user is
  // shared state, so the former one is put back at the end.
  globalValueConfig.userInfo = { ...userInfo, name: '', phone: '13800000001' };
  const plain = ['https://a/b.png'];
  const common = { content: 'companyId=1&id=7', page: 'pages/index/index' };
  // This company name has 14 characters, one more than the 13 allowed, so the first 12 are kept
  // and "..." is added.
  const [long] = await composePosters(plain, {
    ...common,
    layout: courseLayout,
    companyName: '一二三四五六七八九十一二三四',
  });
  expect(long).toMatch('https://a/b.png?x-oss-process=image/resize,w_750,h_1250/watermark');
  expect(stepsOf(long!)).toEqual([
    [expect.stringMatching(/^pelcloud.*w_750,h_240$/), 'x_0,y_0'],
    [expect.stringMatching(/^pelcloud.*m_fill,w_160,h_160$/), 'x_96,y_40'],
    ['一二三四五六七八九十一二...', 'color_13AC72,size_28,g_sw,x_96,y_158'],
    ['-老师 13800000001', 'color_13AC72,size_28,g_sw,x_96,y_118'],
    ['邀请您一起学习,掌握好知识,', 'color_666666,size_24,g_sw,x_96,y_80'],
    ['拿下好工作!', 'color_666666,size_24,g_sw,x_96,y_45'],
  ]);
  // The school layout has no band and the company is empty, so both steps are filtered out. Code,
  // teacher and the two lines of the invitation remain, which makes 4.
  const school = { ...common, layout: schoolLayout, companyName: '' };
  const [nameless] = await composePosters(plain, school);
  expect(stepsOf(nameless!)).toHaveLength(4);

  // Every new code first stores its content at this address. An unchanged count therefore shows
  // that posters already composed, and an empty list, come back without a new code.
  const asked = backend.requestsTo('/core/contentmapping/add').length;
  expect(await composePosters([long!], school)).toEqual([long]);
  expect(await composePosters([], school)).toEqual([]);
  expect(backend.requestsTo('/core/contentmapping/add')).toHaveLength(asked);
  globalValueConfig.userInfo = userInfo;
});

test('a course is promoted with its own posters, texts and pages', async () => {
  const params = { id: 7, title: '月嫂班', type: 'doubleTeacher', coverUrl: 'https://a/c.png' };
  const backend = await openScreen('RecordClassAdvertising', params);
  expect(backend.bodiesTo('/b/courseinfo/genPromotionInfo')).toEqual([{ courseId: 7 }]);
  // The course id is spread in after the sharer's parameters, so it ends the content.
  expect(backend.bodiesTo('/core/contentmapping/add')[0].content).toMatch(/&id=7$/);
  expect(backend.bodiesTo('/b/wechatminiwxa/getWxaCodeUnlimit')[0].page).toBe(
    'pages/doubleDivision/doubleDivision',
  );
  await tap('换文案');
  screen.getByText('分享文案（2/3）');

  await tap('下一张');
  await tap('保存海报\n到本地');
  expect(phone.callsOf('util.saveImageToAlbum').at(-1)).toMatchObject([
    { image: expect.stringContaining('随时回看') },
  ]);
  appConfig.onlineTrainUserName = 'gh_training';
  await tap('分享链接\n到微信');
  expect(toasts()).toContain('文案已复制');
  expect(phone.callsOf('extra.shareSP').at(-1)).toMatchObject([
    { spPath: expect.stringMatching(/^\/pages\/doubleDivision\/doubleDivision\?id=7&companyId=/) },
  ]);
});

test('without posters nothing is shared, and they are asked for again', async () => {
  // This is the address that queryPromotion asks without a course id, as happens here with empty
  // parameters.
  const answers = { '/b/courseinfo/genIndexPromotionInfo': () => null };
  await openScreen('RecordClassAdvertising', {}, { answers });
  await tap('换文案');
  await tap('分享海报\n到微信');
  expect(toasts()).toEqual(['没有可更换的文案', '暂无可分享的图片']);
  expect(phone.callsOf('extra.shareImage')).toHaveLength(0);
});

test('without the employee there is no poster to share', async () => {
  await openScreen('SmallSchool', undefined, { state: 'error' });
  await tap('分享微信');
  // The whole list is compared, so the failed load itself must not have shown a toast of its own.
  expect(toasts()).toEqual(['没有可分享的图片']);
});

test('a poster of a course leaves only with its code, which the tap asks for again', async () => {
  const CODE = '/b/wechatminiwxa/getWxaCodeUnlimit';
  const answers = { [CODE]: () => null };
  const backend = await openScreen('RecordClassAdvertising', { id: 7 }, { answers });
  await tap('分享海报\n到微信');
  expect(phone.callsOf('extra.shareImage')).toHaveLength(0);
  // Without this override the simulator gives its usual answer again, so the next tap can get a
  // code.
  delete backend.answers[CODE];
  await tap('分享海报\n到微信');
  await after(500);
  expect(phone.callsOf('extra.shareImage')).toMatchObject([
    [{ filePath: expect.stringContaining('/watermark,image_') }],
  ]);
});

test('a link that is tapped after a failed load takes along what the tap has loaded', async () => {
  const backend = await openScreen('RecordClassAdvertising', { id: 7 }, { state: 'error' });
  backend.state = 'ok';
  await tap('分享链接\n到微信', 500);
  // The size with w_375 is added only to an existing picture, so finding it shows that the card
  // had its picture by the time it was shared.
  expect(phone.callsOf('extra.shareSP')).toMatchObject([
    [{ image: expect.stringContaining('w_375') }],
  ]);
});

test('an enrolment poster goes to the host with its code and a teacher', async () => {
  const backend = await openScreen('RecruitmentPoster');
  await tap(screen.getAllByText('金牌月嫂班招生')[0]!);
  expect(backend.bodiesTo('/core/contentmapping/add')[0].content).toMatch(
    /&belongUserId=E1001&id=9900&picSource=2$/,
  );
  expect(phone.callsOf('extra.openUri').at(-1)).toMatchObject([
    { value: { userName: '王老师', userPhone: '13800000001', btnName: ['小程序码'] } },
  ]);
});
