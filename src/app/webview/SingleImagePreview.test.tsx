import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import type { Backend } from '../../../simulator/backend/server';
import { SingleImagePreview } from './SingleImagePreview';

const PICTURE = 'https://picture.example.com/sample/room-1.png';

let backend: Backend;
const setOptions = jest.fn();
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 10)));

async function open(params: object) {
  const view = render(
    <SingleImagePreview
      navigation={{ setOptions } as never}
      route={{ params: { url: PICTURE, ...params } }}
    />,
  );
  await settle();
  return view;
}

beforeEach(() => {
  backend = startPhone('android');
});

test('the picture fills the width in its own shape; one that is not on the web never shows', async () => {
  const height = () => StyleSheet.flatten(screen.getByLabelText('图片').props.style).height;
  await open({ hiddenShare: true });
  expect(height()).toBeGreaterThan(100);
  expect(screen.queryByText('分享至朋友圈')).toBeNull();
  expect(setOptions).toHaveBeenCalledWith({ title: '图片浏览' });
  screen.unmount();

  await open({ url: '/data/a.png' });
  expect(height()).toBe(0);
  fireEvent.press(screen.getByText('分享至朋友圈'));
  expect(phone.callsOf('extra.shareImage')).toEqual([]);
});

test('each share of an advertisement is counted, whatever becomes of it', async () => {
  await open({ type: 'adv', id: 7 });
  fireEvent.press(screen.getByText('分享至微信好友'));
  await settle();
  phone.failures['extra.shareImage'] = '用户取消';
  fireEvent.press(screen.getByText('分享至朋友圈'));
  await settle();
  expect(phone.callsOf('extra.shareImage').map(([sent]) => (sent as any).platform)).toEqual([
    'WEIXIN',
    'WEIXIN_CIRCLE',
  ]);
  const counts = () => backend.requestsTo('/b/toolad/share').map(({ body }) => body);
  expect(counts()).toEqual([{ id: 7 }, { id: 7 }]);
  screen.unmount();

  await open({ type: 'img', id: 7 });
  fireEvent.press(screen.getByText('分享至朋友圈'));
  await settle();
  expect(counts()).toHaveLength(2);
});
