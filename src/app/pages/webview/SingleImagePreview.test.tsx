import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { after, openScreen, tap } from '../../../../simulator/phone/openScreen';
import { phone } from '../../../../simulator/phone/phone';
import type { ParamsOf } from '../../../services/navigation/routeGroup';

const PICTURE = 'https://picture.example.com/sample/room-1.png';

const open = (params: Partial<ParamsOf<'SingleImagePreview'>>) =>
  openScreen('SingleImagePreview', { url: PICTURE, ...params });

test('the picture fills the width in its own shape; one that is not on the web never shows', async () => {
  const height = () => StyleSheet.flatten(screen.getByLabelText('图片').props.style).height;
  await open({ hiddenShare: true });
  expect(height()).toBeGreaterThan(100);
  expect(screen.queryByText('分享至朋友圈')).toBeNull();
  screen.getByText('图片浏览');

  await open({ url: '/data/a.png' });
  expect(height()).toBe(0);
  await tap('分享至朋友圈');
  expect(phone.callsOf('extra.shareImage')).toEqual([]);
});

test('each share of an advertisement is counted, whatever becomes of it', async () => {
  const backend = await open({ type: 'adv', id: 7 });
  await tap('分享至微信好友');
  phone.failures['extra.shareImage'] = '用户取消';
  await tap('分享至朋友圈');
  expect(phone.callsOf('extra.shareImage').map(([sent]) => (sent as any).platform)).toEqual([
    'WEIXIN',
    'WEIXIN_CIRCLE',
  ]);
  expect(backend.bodiesTo('/b/toolad/share')).toEqual([{ id: 7 }, { id: 7 }]);

  const other = await open({ type: 'img', id: 7 });
  await tap('分享至朋友圈');
  expect(other.bodiesTo('/b/toolad/share')).toEqual([]);
});

test('a host that never tells how a share has ended gives the screen back', async () => {
  await open({});
  phone.answers['extra.shareImage'] = () => new Promise(() => {});
  await tap('分享至微信好友', 1000);
  screen.getByTestId('cover');
  await after(10_000);
  expect(screen.queryByTestId('cover')).toBeNull();
});
