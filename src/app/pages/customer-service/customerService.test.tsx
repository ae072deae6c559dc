import { fireEvent, render, screen } from '@testing-library/react-native';
import { ApiFailure } from '../../../../simulator/backend/handlers';
import type { Backend } from '../../../../simulator/backend/server';
import { after, openScreen, shown, tap, tapQuickly } from '../../../../simulator/phone/openScreen';
import { hostFeedback } from '../../../../simulator/phone/hostLoading';
import { phone } from '../../../../simulator/phone/phone';
import { startPhone } from '../../../../simulator/phone/testPhone';
import { CustomerServiceModal } from './CustomerServiceModal';

let backend: Backend;
const hide = jest.fn();

beforeEach(() => {
  backend = startPhone('ios');
  hide.mockClear();
  backend.answers['/b/mine/customerService'] = () => ({
    wechat: 'https://picture.example.com/code.png',
    wechatAcct: 'service',
    phone: '10086',
  });
});

test('the contact is asked before the sheet is seen, and every way out closes it', async () => {
  const view = render(<CustomerServiceModal visible={false} hide={hide} />);
  await after(20);
  expect(backend.requestsTo('/b/mine/customerService')).toHaveLength(1);
  view.rerender(<CustomerServiceModal visible hide={hide} />);
  expect(screen.getByText(/客服电话：10086/)).toBeTruthy();
  for (const label of ['保存图片', '复制号码', '拨打电话'])
    fireEvent.press(screen.getByText(label));
  for (const label of ['关闭', '关闭客服面板']) fireEvent.press(screen.getByLabelText(label));
  await after(1000);
  expect(hide.mock.calls).toEqual(Array(5).fill([false]));
  expect(phone.callsOf('clipboard.set')).toEqual([['service']]);
  expect(phone.callsOf('link.open')).toEqual([['tel:10086']]);
  expect(phone.callsOf('util.saveImageToAlbum')).toEqual([
    [{ image: 'https://picture.example.com/code.png', fileType: 'jpg', fileName: '' }],
  ]);
});

test('a failure shows in the sheet for a moment, and the default phone stays', async () => {
  backend.state = 'error';
  render(<CustomerServiceModal visible hide={hide} />);
  await after(20);
  expect(screen.getByText('系统繁忙，请稍后再试')).toBeTruthy();
  expect(screen.getByText(/客服电话：400-000-0000/)).toBeTruthy();
  await after(1000);
  expect(screen.queryByText('系统繁忙，请稍后再试')).toBeNull();
  fireEvent.press(screen.getByText('复制号码'));
  await after(20);
  expect(hostFeedback.toast).toBe('暂时没有客服微信号，请拨打客服电话');
  expect(phone.callsOf('clipboard.set')).toEqual([]);
});

test('the page is left with its sheet, and only this page', async () => {
  await openScreen('publicServer', undefined, { below: ['EmptyPageHint', 'Remind'] });
  await tapQuickly('关闭', '关闭');
  expect(shown().name).toBe('Remind');
  expect(screen.queryByText('客服微信')).toBeNull();
});

test.each(['android', 'ios'] as const)('%s: it is there for who can’t sign in', async (os) => {
  await openScreen('publicServer', undefined, { os, token: '' });
  await tap('复制号码');
  expect(phone.callsOf('clipboard.set')).toEqual([['anxin_service']]);
});

test('a back end that refuses it leads nobody to a login', async () => {
  const refuse = () => {
    throw new ApiFailure('登录已失效', 202);
  };
  const answers = { '/b/mine/customerService': refuse };
  await openScreen('publicServer', undefined, { token: '', answers });
  await after(2000);
  expect(shown().name).toBe('publicServer');
  screen.getByText(/客服电话：400-000-0000/);
});
