/*
 * Drives the share methods against a simulated Android phone, and compares the arguments the host
 * received with the toast the user read and the value the caller got.
 */
import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { nativeAPI } from '../../published/nativeAPI';
import { MiniProgramType, SharePlatform } from '../enums';

const { share } = nativeAPI;

const { NONE, WEIXIN } = SharePlatform;
const ADDRESS = 'https://www.example.com/page';

beforeEach(() => {
  startPhone('android');
});

test('a named platform is shared to at once, none leaves the choice to the host', async () => {
  await share.shareWebpage(WEIXIN, '', undefined, 'a.png', ADDRESS);
  expect(phone.callsOf('extra.showLoading')[0]).toEqual([
    { type: 'loading', msg: '分享中...', timeOut: 1000 },
  ]);
  expect(hostFeedback.toast).toBe('分享成功');
  // An empty title became `标题`, and the undefined content an empty text.
  const page = { title: '标题', content: '', image: 'a.png', url: ADDRESS };
  expect(phone.callsOf('extra.share')).toEqual([
    [{ ...page, needNativeUI: false, platform: 'WEIXIN' }],
  ]);

  // Starting again empties the recorded calls, so the list below holds the second share alone.
  startPhone('android');
  await share.shareWebpage(NONE, '', undefined, 'a.png', ADDRESS);
  expect(phone.callsOf('extra.share')).toEqual([[{ ...page, needNativeUI: true, platform: '' }]]);
  // Without a named platform no indicator is shown; other uses of the operation are let through.
  expect(phone.callsOf('extra.showLoading')).not.toContainEqual([
    expect.objectContaining({ type: 'loading' }),
  ]);
});

test('a picture goes out without its scheme', async () => {
  await share.shareImage('file:///data/poster.png', WEIXIN);
  expect(phone.callsOf('extra.shareImage')).toEqual([
    [{ filePath: '/data/poster.png', needNativeUI: false, platform: 'WEIXIN' }],
  ]);
});

test('a mini-program card takes the host’s names', async () => {
  await share.shareSP(
    '合同',
    ADDRESS,
    '',
    'a.png',
    'gh_1',
    'pages/index?id=1',
    MiniProgramType.RELEASE,
  );
  expect(phone.callsOf('extra.shareSP')).toEqual([
    [
      {
        title: '合同',
        url: ADDRESS,
        content: '暂无内容',
        image: 'a.png',
        userName: 'gh_1',
        spPath: 'pages/index?id=1',
        miniProgramType: 0,
      },
    ],
  ]);
});

test.each([
  ['分享链接不能为空', () => share.shareWebpage(WEIXIN, '标题', '', '', ' ')],
  ['小程序id不能为空', () => share.shareSP('', '', '', '', '', '', MiniProgramType.RELEASE)],
  ['打开路径不能为空', () => share.openWXMiniProgram('gh_1', '', MiniProgramType.RELEASE)],
  ['分享图片链接不能为空', () => share.shareImage('file://', WEIXIN)],
  ['分享文本不能为空', () => share.shareText(null, WEIXIN)],
])('refuses with "%s" and asks no host', async (toast, call) => {
  // The empty `loading` shows that `shareWebpage` ended its indicator before refusing.
  await expect(call()).rejects.toBeUndefined();
  expect(hostFeedback).toEqual({ toast, loading: '' });
  expect(phone.calls.filter(({ operation }) => operation !== 'extra.showLoading')).toEqual([]);
});

// Each row holds the host's error and the toasts of sharing and opening: a Chinese reason is shown
// as it is, an exception gives way to the method's own text, a cancellation shows none.
test.each([
  [{ error: '未安装微信' }, '未安装微信', '未安装微信'],
  ['java.io.IOException', '分享失败', '打开失败'],
  ['用户取消', '', ''],
])('the user reads why the host fails: %j', async (error, shared, opened) => {
  phone.failures['extra.share'] = error;
  phone.failures['extra.openWXMiniProgram'] = error;
  await expect(share.shareWebpage(WEIXIN, '', '', '', ADDRESS)).rejects.toEqual(error);
  expect(hostFeedback.toast).toBe(shared);
  // Cleared, or the first call's toast could pass for the second's.
  hostFeedback.toast = '';
  await expect(share.openWXMiniProgram('gh_1', 'p', MiniProgramType.RELEASE)).rejects.toEqual(
    error,
  );
  expect(hostFeedback.toast).toBe(opened);
});
