import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { pressBack } from '../../../simulator/phone/BackHandler';
import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { globalValueConfig } from '../../services/config/globalValueConfig';
import { WebViewActionEnum } from '../../services/enums';
import { navigationRef } from '../../services/navigationRef';
import { RouterMap } from '../RouterMap';
import { loginScript } from './loginScript';

const { PREVIEW, WXPAY, CONTRACT_EDIT, ONCE_PREVIEW, OUT_LINK } = WebViewActionEnum;
const PAGE = 'https://pages.example.org/start';

const wait = (ms = 500) => act(() => jest.advanceTimersByTimeAsync(ms));
const web = () => screen.queryByTestId('web-view');
const shown = () => navigationRef.getCurrentRoute()?.name;
const opened = () => phone.callsOf('link.open').flat();

async function open(params: object) {
  render(<RouterMap initial="EmptyPageHint" param={{}} />);
  await wait();
  act(() => navigationRef.navigate('Webview', { url: PAGE, ...params }));
  await wait(400);
}

const walkTo = (url: string, canGoBack: boolean, title = '') =>
  act(() => web()!.props.onNavigationStateChange({ url, canGoBack, title }));
const press = async (label: string) => {
  fireEvent.press(screen.getByLabelText(label));
  await wait();
};

beforeEach(() => {
  jest.useFakeTimers();
  startPhone('android');
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['preview', PREVIEW, ['返回']],
  ['contract editor', CONTRACT_EDIT, ['返回', '删除']],
  ['page viewed once', ONCE_PREVIEW, ['返回', '关闭']],
  ['outside link', OUT_LINK, ['关闭']],
  ['page without a kind', undefined, ['返回', '关闭']],
])('the header of a %s', async (_, type, buttons) => {
  await open({ type, title: '标题' });
  const found = ['返回', '关闭'].filter((label) => screen.queryByLabelText(label));
  if (screen.queryByText('删除')) found.push('删除');
  expect(found).toEqual(buttons);
  expect(screen.getByText('标题')).toBeTruthy();
});

test('back walks through the page first, and leaves fixed pages at once', async () => {
  await open({});
  walkTo(`${PAGE}/2`, true);
  await press('返回');
  act(() => void pressBack());
  expect(phone.callsOf('webview.goBack')).toHaveLength(1);
  await wait();
  expect(shown()).toBe('EmptyPageHint');

  act(() => navigationRef.navigate('Webview', { url: PAGE, type: PREVIEW }));
  await wait();
  walkTo(`${PAGE}/2`, true);
  await press('返回');
  expect(shown()).toBe('EmptyPageHint');
});

test('an outside link takes the name of its page, and is left from its first address', async () => {
  await open({ type: OUT_LINK, title: ' ' });
  walkTo('about:blank', true, 'about:blank');
  walkTo(`${PAGE}/2`, true, '活动');
  expect(screen.getByText('活动')).toBeTruthy();
  act(() => void pressBack());
  expect(phone.callsOf('webview.goBack')).toHaveLength(1);
  walkTo(PAGE, true);
  act(() => void pressBack());
  await wait();
  expect(shown()).toBe('EmptyPageHint');
});

test('a payment page loads after a moment and closes when the user comes back from WeChat', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await open({ type: WXPAY });
  expect(web()).toBeNull();
  await wait(100);
  expect(web()!.props.source.uri).toBe(PAGE);
  const listeners = listen.mock.calls.map(([, listener]) => listener);
  act(() => listeners.forEach((listener) => listener('background')));
  expect(shown()).toBe('Webview');
  act(() => listeners.forEach((listener) => listener('active')));
  await wait();
  expect(shown()).toBe('EmptyPageHint');
});

test('links of other apps go to the phone', async () => {
  await open({});
  const load = (url: string) => web()!.props.onShouldStartLoadWithRequest({ url });
  const links = ['tel:10086', 'weixin://pay', 'wechat://x', 'alipay://pay'];
  expect([...links, PAGE].map(load)).toEqual([false, false, false, false, true]);
  expect(opened()).toEqual(links);
  phone.lack = ['link.weixin', 'link.alipay', 'link.tel'];
  for (const [url, toast] of [
    ['weixin://pay', '无法打开微信'],
    ['alipay://pay', '无法打开支付宝'],
    ['tel:10086', "无法拨号,Could not open URL 'tel:10086'"],
  ]) {
    load(url!);
    await wait(10);
    expect(hostFeedback.toast).toBe(toast);
  }
});

test('a page has a number dialled, unless the caller takes its messages', async () => {
  const post = (data: string) => fireEvent(web()!, 'message', { nativeEvent: { data } });
  await open({});
  for (const text of [
    '{"value":"tel:10086"}',
    'tel:1',
    'null',
    '{"value":5}',
    '{"value":"sms:1"}',
  ]) {
    post(text);
  }
  expect(opened()).toEqual(['tel:10086']);

  const onMessageHandle = jest.fn();
  act(() => navigationRef.setParams({ type: CONTRACT_EDIT, onMessageHandle }));
  post('{"value":"tel:10086"}');
  fireEvent.press(screen.getByText('删除'));
  expect(onMessageHandle.mock.calls.map(([, text]) => text)).toEqual([
    '{"value":"tel:10086"}',
    '{"type":99}',
  ]);
  expect(opened()).toHaveLength(1);
});

test.each([
  ['image.example.com', 'sec"ret'],
  ['m.example.com', 'sec"ret'],
  ['api.example.com', undefined],
  ['example.com', undefined],
  ['image.example.com.evil.org', undefined],
  ['', undefined],
])('the login on a page of "%s" is %s', (hostname, token) => {
  globalValueConfig.token = 'sec"ret';
  const page: { token?: string } = {};
  new Function('window', 'location', loginScript())(page, { hostname });
  expect(page.token).toBe(token);
});
