import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  after,
  openScreen,
  shown,
  tap,
  toasts,
  turnApp,
} from '../../../../simulator/phone/openScreen';
import { pressBack } from '../../../../simulator/phone/BackHandler';
import type { ParamsOf } from '../../../services/navigation/routeGroup';
import { phone } from '../../../../simulator/phone/phone';
import { globalValueConfig } from '../../../services/login/globalValueConfig';
import { WebViewActionEnum } from '../../../services/enums';
import { navigationRef } from '../../../services/navigation/navigationRef';
import { endLogin } from '../../../services/login/session';
import { isOwnPage } from '../../../shared/web-page/ownPages';
import { loginScript } from '../../../shared/web-page/loginScript';

const { PREVIEW, WXPAY, CONTRACT_EDIT, ONCE_PREVIEW, OUT_LINK } = WebViewActionEnum;
const PAGE = 'https://pages.example.org/start';

const web = () => screen.queryByTestId('web-view');
const opened = () => phone.callsOf('link.open').flat();

const open = (params: Partial<ParamsOf<'Webview'>>) =>
  openScreen('Webview', { url: PAGE, ...params });
const walkTo = (url: string, canGoBack: boolean, title = '') =>
  act(() => web()!.props.onNavigationStateChange({ url, canGoBack, title }));

afterEach(() => jest.restoreAllMocks());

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
  await tap('返回');
  act(() => void pressBack());
  expect(phone.callsOf('webview.goBack')).toHaveLength(1);
  await after(500);
  expect(shown().name).toBe('EmptyPageHint');

  act(() => navigationRef.navigate('Webview', { url: PAGE, type: PREVIEW }));
  await after(500);
  walkTo(`${PAGE}/2`, true);
  await tap('返回');
  expect(shown().name).toBe('EmptyPageHint');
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
  await after(500);
  expect(shown().name).toBe('EmptyPageHint');
});

test('only a page that gets the login waits for a host that is slow to tell it', async () => {
  await openScreen('EmptyPageHint');
  phone.delay = 2000;
  endLogin();
  const open = (url: string) => after(500, () => navigationRef.navigate('Webview', { url }));
  await open(globalValueConfig.staticWebUrl.PrivacyPolicyPage!);
  expect(web()).toBeNull();
  await open(PAGE);
  expect(web()!.props.source.uri).toBe(PAGE);
});

test('a payment page loads after a moment and closes when the user comes back from WeChat', async () => {
  await openScreen('EmptyPageHint');
  await after(400, () => navigationRef.navigate('Webview', { url: PAGE, type: WXPAY }));
  expect(web()).toBeNull();
  await after(100);
  expect(web()!.props.source.uri).toBe(PAGE);
  // The user has looked at his notifications.
  await turnApp('inactive');
  await turnApp('active');
  await turnApp('background');
  expect(shown().name).toBe('Webview');
  // A push that was tapped in WeChat.
  await after(0, () => navigationRef.navigate('physicalExamination'));
  await turnApp('active');
  expect(shown().name).toBe('physicalExamination');
  await tap('返回', 1000);
  expect(shown().name).toBe('EmptyPageHint');
});

test('links of other apps go to the phone, from whichever page', async () => {
  await openScreen('helpCenter');
  expect(web()!.props.onShouldStartLoadWithRequest({ url: 'mailto:a@b.cn' })).toBe(false);
  expect(opened()).toEqual(['mailto:a@b.cn']);
  await open({});
  const load = (url: string) => web()!.props.onShouldStartLoadWithRequest({ url });
  const links = ['tel:10086', 'weixin://pay', 'wechat://x', 'alipay://pay', 'market://x', 'sms:1'];
  const pages = [PAGE, 'about:blank', 'javascript:void(0)'];
  expect([...links, ...pages].filter(load)).toEqual(pages);
  // For a new window nobody has been asked yet.
  fireEvent(web()!, 'openWindow', { nativeEvent: { targetUrl: PAGE } });
  expect(phone.callsOf('webview.injectJavaScript')).toEqual([[`location.href = "${PAGE}"; true;`]]);
  expect(opened()).toEqual(links);
  phone.lack = ['link.weixin', 'link.alipay', 'link.tel', 'link.market'];
  await after(10, () => load('market://x'));
  expect(toasts()).toEqual([]);
  for (const [url, toast] of [
    ['weixin://pay', '无法打开微信'],
    ['alipay://pay', '无法打开支付宝'],
    ['tel:10086', "无法拨号,Could not open URL 'tel:10086'"],
  ]) {
    await after(10, () => load(url!));
    expect(toasts().at(-1)).toBe(toast);
  }
});

test('an advertisement opens one app of the phone for each touch', async () => {
  await open({ type: OUT_LINK });
  const ask = () => {
    for (let times = 0; times < 3; times++) {
      fireEvent(web()!, 'message', { nativeEvent: { url: PAGE, data: '{"value":"tel:10086"}' } });
      expect(web()!.props.onShouldStartLoadWithRequest({ url: 'alipays://x' })).toBe(false);
    }
  };
  ask();
  expect(opened()).toEqual([]);
  fireEvent(web()!, 'touchStart');
  // An order takes its time before it leads on to the payment.
  await after(3000);
  ask();
  expect(opened()).toEqual(['tel:10086']);
});

const OWN = 'https://image.example.com/page';

test('a page has a number dialled, unless the caller takes its messages', async () => {
  const post = (data: string, url = OWN) =>
    fireEvent(web()!, 'message', { nativeEvent: { url, data } });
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
  post('{"type":4}', 'https://evil.test/page');
  await tap('删除');
  expect(onMessageHandle.mock.calls.map(([, text]) => text)).toEqual([
    '{"value":"tel:10086"}',
    '{"type":99}',
  ]);
  expect(opened()).toHaveLength(1);
});

// Address, whether its page gets the login, and whether it may tell the module what to do.
test.each([
  ['https://image.example.com', true, true],
  ['https://m.example.com', true, true],
  ['https://api.example.com', false, true],
  ['http://image.example.com', false, false],
  ['https://image.example.com:8088', false, false],
  ['https://image.example.com.evil.org', false, false],
  ['https://image.example.com@evil.org', false, false],
  ['https://evil.org', false, false],
  ['null', false, false],
])('a page of %s', (origin, getsLogin, isHeard) => {
  globalValueConfig.token = 'sec"ret';
  const page: { token?: string } = {};
  const place = { origin, pathname: '/page' };
  new Function('window', 'location', loginScript('https://m.example.com/'))(page, place);
  expect(page.token).toBe(getsLogin ? 'sec"ret' : undefined);
  expect(isOwnPage(`${origin}/page?a=1`)).toBe(isHeard);
});

test('no page gets the login to which an outside page has led, nor does an article’s', () => {
  globalValueConfig.token = 'secret';
  const origin = 'https://image.example.com';
  const get = (opened: string, pathname = '/') => {
    const page: { token?: string } = {};
    new Function('window', 'location', loginScript(opened))(page, { origin, pathname });
    return page.token;
  };
  expect(get(origin)).toBe('secret');
  expect(get('http://partner.test/ad')).toBeUndefined();
  expect(get(origin, '/lqht/article4Pel.html')).toBeUndefined();
  expect(get(origin, '/lqht//%61rticle4Pel.html')).toBeUndefined();
  // Its script may go on to any other page, or call itself so.
  expect(get(`${origin}/lqht/%61rticle4Pel.html#/?articleId=1`)).toBeUndefined();
});
