/*
 * Opens the card screen on a simulated phone and checks what it draws, which requests it sends and
 * how it reacts to failures. Canned answers feed the worker's record, taps drive the share
 * buttons, and the phone's recorded calls and toasts show the outcome.
 */
import { act, screen } from '@testing-library/react-native';
import type { Handlers } from '../../../simulator/backend/handlers';
import { after, openScreen, routes, shown, tap, toasts } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { navigationRef } from '../../services/navigation/navigationRef';
import { appConfig } from '../../config/appConfig';

/**
 * The id is echoed into the name, so a test can tell whose record is on screen. A workingLife of 0
 * is there to show that '经验:' is left out.
 */
const answers: Handlers = {
  '/b/aunt/queryAuntDetail': ({ body }) => ({
    id: body.id,
    identity: { name: `家政员${body.id}` },
    jobIntensionsList: ['月嫂'],
    skills: { workingLife: 0 },
  }),
};

test('draws what there is, with a code that leads to this worker', async () => {
  const backend = startPhone('android');
  appConfig.resumeAppId = 'wx-resume';
  await openScreen('AuntCard', { id: 7 }, { backend, answers });
  screen.getByText('家政员7');
  screen.getByText('工作类型');
  for (const absent of ['上工状态', '经验:', '工作经历', '技能信息', /所属门店/]) {
    expect(screen.queryByText(absent)).toBeNull();
  }
  // A function, so the requests are read afresh after the parameters change.
  const contents = () => backend.bodiesTo('/core/contentmapping/add');
  expect(contents()).toEqual([{ content: '{"auntId":7}', type: 1 }]);
  expect(backend.bodiesTo('/b/wechatminiwxa/getWxaCodeUnlimit')).toEqual([
    {
      width: 3000,
      auto_color: false,
      is_hyaline: true,
      appId: 'wx-resume',
      page: 'pages/aunt/auntDetail/auntDetail',
      scene: expect.stringMatching(/^id=\d+$/),
    },
  ]);

  // The stack brings the screen back for somebody else.
  act(() => navigationRef.setParams({ id: 8, showPhone: true }));
  // The earlier worker has to be gone at once, before the new record is waited for.
  expect(screen.queryByText('家政员7')).toBeNull();
  await after(500);
  screen.getByText('家政员8');
  screen.getByText(/所属门店: 安心到家/);
  expect(contents()[1]).toMatchObject({ content: '{"auntId":8,"showPhone":true}' });
});

test('a shop that shares surnames alone keeps the whole name to itself', async () => {
  // A flag of 0 means surnames alone: '家政员7' is drawn as its first character, 家, followed by 家政员.
  const surnames = { '/b/shop/queryById': () => ({ auntShareResumeName: 0 }) };
  await openScreen('AuntCard', { id: 7 }, { answers: { ...answers, ...surnames } });
  expect(screen.queryByText('家政员7')).toBeNull();
  screen.getByText('家家政员');
});

test('shares and keeps the card as a picture, or says why not', async () => {
  await openScreen('AuntCard', { id: 7 }, { answers });
  await tap('朋友圈');
  expect(phone.callsOf('extra.shareImage')).toEqual([
    [expect.objectContaining({ filePath: '/phone/cache/capture.jpg', platform: 'WEIXIN_CIRCLE' })],
  ]);
  await tap('相册');
  expect(phone.callsOf('util.saveImageToAlbum')).toEqual([
    [{ image: '/phone/cache/capture.jpg', fileType: 'jpg' }],
  ]);
  // Set after two successful captures, so the toast also shows that another tap captures the card
  // again.
  phone.failures['view.capture'] = new Error('内存不足');
  await tap('微信');
  expect(toasts().at(-1)).toBe('生成失败,内存不足');
});

test('a worker who cannot be loaded leads back, unless the user has left', async () => {
  await openScreen('AuntCard', { id: 7 }, { state: 'error' });
  expect(toasts()).toContain('系统繁忙，请稍后再试');
  expect(shown().name).toBe('AuntCard');
  await after(1000);
  expect(shown().name).toBe('EmptyPageHint');

  await openScreen('AuntCard', { id: 8 }, { state: 'error', below: ['Login'] });
  // The user moves on before the delayed return is due; the stack must then keep its three routes.
  await after(0, () => navigationRef.navigate('EmptyPageHint'));
  await after(1000);
  expect(routes()).toEqual(['Login', 'AuntCard', 'EmptyPageHint']);
});
