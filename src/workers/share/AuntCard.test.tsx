import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Backend } from '../../../simulator/backend/server';
import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { appConfig } from '../../services/config/appConfig';
import { AuntCard } from './AuntCard';

let backend: Backend;
const navigation = { goBack: jest.fn(), isFocused: jest.fn(() => true) };

const after = (ms: number, step: () => void = () => {}) =>
  act(async () => {
    step();
    await jest.advanceTimersByTimeAsync(ms);
  });
const tap = (text: string) => after(50, () => fireEvent.press(screen.getByText(text)));

const card = (params: { id: number; showPhone?: boolean }) => (
  <AuntCard navigation={navigation as never} route={{ params }} />
);

beforeEach(() => {
  jest.useFakeTimers();
  navigation.goBack.mockClear();
  // On iOS going back needs no stack of its own.
  backend = startPhone('ios');
  backend.answers['/b/aunt/queryAuntDetail'] = ({ body }) => ({
    id: body.id,
    identity: { name: `家政员${body.id}` },
    jobIntensionsList: ['月嫂'],
    skills: { workingLife: 0 },
  });
});
afterEach(() => jest.useRealTimers());

test('draws what there is, with a code that leads to this worker', async () => {
  appConfig.resumeAppId = 'wx-resume';
  render(card({ id: 7 }));
  await after(50);
  screen.getByText('家政员7');
  screen.getByText('工作类型');
  for (const absent of ['上工状态', '经验:', '工作经历', '技能信息', /所属门店/]) {
    expect(screen.queryByText(absent)).toBeNull();
  }
  const [content] = backend.requestsTo('/core/contentmapping/add');
  expect(content!.body).toEqual({ content: '{"auntId":7}', type: 1 });
  const [code] = backend.requestsTo('/b/wechatminiwxa/getWxaCodeUnlimit');
  expect(code!.body).toEqual({
    width: 3000,
    auto_color: false,
    is_hyaline: true,
    appId: 'wx-resume',
    page: 'pages/aunt/auntDetail/auntDetail',
    scene: expect.stringMatching(/^id=\d+$/),
  });

  // The stack brings the screen back for somebody else.
  screen.rerender(card({ id: 8, showPhone: true }));
  expect(screen.queryByText('家政员7')).toBeNull();
  await after(50);
  screen.getByText('家政员8');
  screen.getByText(/所属门店: 安心到家/);
  expect(backend.requestsTo('/core/contentmapping/add')[1]!.body).toMatchObject({
    content: '{"auntId":8,"showPhone":true}',
  });
});

test('shares and keeps the card as a picture, or says why not', async () => {
  render(card({ id: 7 }));
  await after(50);
  await tap('朋友圈');
  expect(phone.callsOf('extra.shareImage')).toEqual([
    [expect.objectContaining({ filePath: '/phone/cache/capture.jpg', platform: 'WEIXIN_CIRCLE' })],
  ]);
  phone.reset({ os: 'android' });
  await tap('相册');
  expect(phone.callsOf('util.saveImageToAlbum')).toEqual([
    [{ image: '/phone/cache/capture.jpg', fileType: 'jpg' }],
  ]);
  phone.failures['view.capture'] = new Error('内存不足');
  await tap('微信');
  expect(hostFeedback.toast).toBe('生成失败,内存不足');
});

test('a worker who cannot be loaded leads back, unless the user has left', async () => {
  backend.state = 'error';
  render(card({ id: 7 }));
  await after(900);
  expect(hostFeedback.toast).toBe('系统繁忙，请稍后再试');
  expect(navigation.goBack).not.toHaveBeenCalled();
  await after(200);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);

  screen.rerender(card({ id: 8 }));
  await after(500);
  navigation.isFocused.mockReturnValueOnce(false);
  await after(600);
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});
