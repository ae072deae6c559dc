/*
 * Drives the distribution screen as a user would, against a simulated back end and phone. Entries
 * in `answers` replace the reply to a path, `failures` make a native call fail, and both stay
 * until they are deleted. The recorded request bodies and native calls are then compared with what
 * the screen shows.
 */
import { screen } from '@testing-library/react-native';
import { after, openScreen, tap, toasts, type } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { navigationRef } from '../../services/navigation/navigationRef';

const CODE = '/b/wechatminiwxa/getCustomerCodeUnlimit';
/**
 * Throws when no poster is on the screen, and gives an empty text when the picture has no source.
 */
const codes = () => screen.getByLabelText('小程序码').props.source?.uri ?? '';

test('a poster carries the code of its own service, and none is shared without', async () => {
  const backend = await openScreen('CleaningDistribution');
  backend.answers[CODE] = () => null;
  await tap(screen.getAllByText('分享')[0]!);
  await tap('分享好友');
  expect(phone.callsOf('view.capture')).toEqual([]);
  delete backend.answers[CODE];
  // Closing matters here: the opening that follows is what asks for the code again.
  await tap('取消');
  await tap(screen.getAllByText('分享')[0]!);
  expect(codes()).toMatch(/qrcode/);
  const [stored] = backend.bodiesTo('/core/contentmapping/add') as any[];
  expect(stored).toEqual({ content: 'id=401&shareUserId=KE1001', type: 1 });
  const first = codes();
  // The code is there by now, so this covers the other failure, that of the capture itself.
  phone.failures['view.capture'] = new Error('Failed to capture view snapshot: ENOSPC');
  await tap('保存图片');
  expect(toasts().at(-1)).toBe('生成失败');
  delete phone.failures['view.capture'];
  await tap('保存图片');
  await tap('分享好友');
  // Exactly one: the earlier press without a code never got as far as the host, and saving had
  // left the poster open for this one.
  expect(phone.callsOf('extra.shareImage')).toHaveLength(1);

  // The host asks with nothing above the screen.
  expect(screen.queryByLabelText('小程序码')).toBeNull();
  await tap(screen.getAllByText('分享')[1]!);
  expect(codes()).not.toBe(first);
  // Includes the requests that were answered with null, since a failed load is repeated.
  expect(backend.bodiesTo(CODE)).toHaveLength(4);
});

// The words are the same both times, so the second submit must ask even though the query has not
// changed.
test('a search that has failed is asked again when it is submitted again', async () => {
  const backend = await openScreen('CleaningDistribution');
  backend.state = 'error';
  await type('搜索', '空调');
  await tap('搜索');
  backend.state = 'ok';
  await tap('搜索');
  expect(screen.getByText('空调清洗')).toBeTruthy();
});

test('somebody without an account as a client opens no poster', async () => {
  await openScreen('CleaningDistribution', undefined, {
    answers: { '/b/customer/queryByPhone': () => null },
  });
  await tap(screen.getAllByText('分享')[0]!);
  expect(toasts()).toEqual(['该手机号尚未绑定微信，请先使用相同手机号登录C端小程序或H5页面']);
  expect(screen.queryByText('保存图片')).toBeNull();
});

// The third argument of `setTimeout` goes to `resolve`, so the client arrives after two seconds.
test('a poster that was looked up for long opens over no other screen', async () => {
  await openScreen('CleaningDistribution', undefined, {
    answers: {
      '/b/customer/queryByPhone': () =>
        new Promise((resolve) => setTimeout(resolve, 2000, { id: 5 })),
    },
  });
  await tap(screen.getAllByText('分享')[0]!);
  await after(3000, () => navigationRef.navigate('ViewService'));
  // Default queries skip what lies hidden behind another screen, and would miss a poster that had
  // opened there.
  expect(screen.queryByText('保存图片', { includeHiddenElements: true })).toBeNull();
});

// The press comes before the app's settings, which take three seconds; both the opened app and the
// later code must carry the company's own ids.
test('a poster and the page of the user wait for the app of the company', async () => {
  const backend = await openScreen('CleaningDistribution', undefined, {
    answers: {
      '/b/wechatconf/queryCustomerWechatConf': () =>
        new Promise((resolve) =>
          setTimeout(resolve, 3000, { appId: 'wxOwn', originalId: 'gh_own' }),
        ),
    },
  });
  await tap('查看我的推广');
  await after(4000);
  expect(phone.callsOf('extra.openWXMiniProgram')).toEqual([
    [expect.objectContaining({ userName: 'gh_own' })],
  ]);
  await tap(screen.getAllByText('分享')[0]!);
  expect(backend.bodiesTo(CODE)).toEqual([expect.objectContaining({ appId: 'wxOwn' })]);
});
