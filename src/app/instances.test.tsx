import { render, screen, type RenderAPI } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, View } from 'react-native';
import { hostTells } from '../../simulator/phone/hostTells';
import { pressBack } from '../../simulator/phone/BackHandler';
import { readLaunch } from '../../simulator/phone/launch';
import { after, routes, shown, tap, toasts, type } from '../../simulator/phone/openScreen';
import { ApiFailure, type Handlers } from '../../simulator/backend/handlers';
import { resourceOrders } from '../../simulator/backend/resourceOrders';
import { phone } from '../../simulator/phone/phone';
import { startPhone } from '../../simulator/phone/testPhone';
import type { Backend } from '../../simulator/backend/server';
import { KeyboardRoom } from '../kit/KeyboardRoom';
import { frontInstance, watchInstances } from '../look/layer/instances';
import { confirm } from '../services/feedback/confirm';
import { MessageTips } from '../services/feedback/MessageTips';
import { goBack } from '../services/navigation/navigation';
import { navigationRef } from '../services/navigation/navigationRef';
import { pageTool } from '../services/publicTool/pageTool';
import { request } from '../services/request/request';
import { told, tellFailure } from '../services/feedback/tellFailure';
import { Root } from './Root';
import { RootFrame } from './RootFrame';
import type { LaunchProperties } from './start/launch';

/*
 * An Android host opens and closes the module many times in one process, and
 * may hold several instances at once. Here they end at the worst moment.
 */
let backend: Backend;
beforeEach(() => {
  backend = startPhone('android');
});

async function open(initialroute: string, params: Record<string, unknown> = {}) {
  const launch = new URLSearchParams({ os: 'android', token: phone.token, initialroute });
  for (const [name, value] of Object.entries(params)) launch.set(name, String(value));
  const { properties } = readLaunch(String(launch), backend.publicKey);
  const instance = render(<Root {...(properties as LaunchProperties)} />, { wrapper: RootFrame });
  await after(1500);
  return instance;
}

const close = (instance: RenderAPI) => after(0, () => instance.unmount());
const slow = (path: string, answer: Handlers[string] = () => null) => {
  backend.answers[path] = async (call) => {
    await new Promise((go) => setTimeout(go, 5000));
    return answer(call);
  };
};
const refuse = () => {
  throw new ApiFailure('系统繁忙');
};
const ORDER = '/b/order/createResource';

const closings = () => phone.callsOf('micro.close').length;

const openPage = (event: object) =>
  after(700, () => hostTells('openPage', { name: 'EmptyPageHint', ...event }));

async function openAndType() {
  const instance = await open('Feedback');
  await type('请填写反馈意见(必填)', '很好用');
  return instance;
}
const expectTyped = (instance: Pick<RenderAPI, 'getByDisplayValue'> = screen) => {
  expect(routes()).toEqual(['Feedback']);
  instance.getByDisplayValue('很好用');
  expect(closings()).toBe(0);
};

test('the answer for a closed instance closes, pays, tells and shows nothing in the next', async () => {
  slow('/b/order/cancel');
  const first = await open('OrderDetail', { orderId: 'D202600001' });
  await tap('取消订单');
  await type('请输入取消原因', '改期');
  await tap('确定取消');
  await close(first);
  phone.calls = [];
  await openAndType();
  await after(10_000);
  expectTyped();
  expect(toasts()).toEqual([]);
});

test('what would follow a toast ends with its instance', async () => {
  const first = await open('AddFollowRecord', { clueDetail: '{"id":20004}' });
  await type(/必填/, '已联系');
  await tap('保存', 300);
  await close(first);
  await openAndType();
  await after(3000);
  expectTyped();
});

test('nobody is told in the next instance what has failed for a closed one', async () => {
  slow('/b/clue/query', refuse);
  const first = await open('moreSettings');
  const ask = (showLoading: boolean) => request.post('/b/clue/query', {}, showLoading);
  ask(true).catch(tellFailure);
  ask(false).catch((failure) => told(failure, '查询失败'));
  await close(first);
  await openAndType();
  await after(5000);
  expect(toasts()).toEqual([]);
});

test('nothing is paid for an instance that was closed before there was an order', async () => {
  slow(ORDER, resourceOrders[ORDER]);
  const first = await open('LegalAdvice');
  await tap('充值');
  await tap('确定');
  await close(first);
  await openAndType();
  await after(20_000);
  expectTyped();
  expect(phone.callsOf('pay.wxpay')).toEqual([]);
  expect(backend.requestsTo('/core/pay/buildOrder')).toEqual([]);
});

test('an instance begins without questions and indicators, also beside one that is still there', async () => {
  const first = await open('AuntDetail', { id: 10001 });
  let endLoading = () => {};
  await after(0, () => {
    confirm('确认删除吗？', '确定', () => {});
    endLoading = MessageTips.showLoading('奋力加载中...');
  });
  const second = await openAndType();
  expect(second.queryByText('确认删除吗？')).toBeNull();
  await after(0, () => void MessageTips.showLoading('提交中...'));
  phone.calls = [];
  await close(first);
  await after(0, endLoading);
  expect(phone.callsOf('extra.showLoading')).toEqual([]);
  await close(second);
  confirm('确认删除吗？', '确定', () => {});
  await openAndType();
  expect(screen.queryByText('确认删除吗？')).toBeNull();
});

test('a save in the lower instance goes on, and neither closes nor covers the upper one', async () => {
  backend = startPhone('android', { lack: ['extra.showLoading'] });
  slow('/b/clue/createFollow');
  const first = await open('AddFollowRecord', { clueDetail: '{"id":20004}' });
  await type(/必填/, '已联系');
  await tap('保存', 300);
  const second = await openAndType();
  await after(0, () => void MessageTips.showLoading('提交中...'));
  await close(second);
  first.getByText('保存中...');
  const third = await openAndType();
  await after(10_000);
  expectTyped(third);
  await close(third);
  await after(1000);
  expect(closings()).toBe(1);
});

test('what could not be read below another page is told on the way back to it', async () => {
  slow('/b/clue/query', refuse);
  await open('ContractAdd', { clueId: 20004 });
  await openPage({ needResetRoot: false });
  await after(5000);
  expect(toasts()).toEqual([]);
  await after(9000, pressBack);
  expect(toasts()).toEqual(['查询线索失败']);
});

test('a page of the host that waits for a save ends with the instance', async () => {
  slow('/b/clue/createFollow');
  const first = await open('AddFollowRecord', { clueDetail: '{"id":20004}' });
  await type(/必填/, '已联系');
  await tap('保存', 300);
  await openPage({ name: 'AuntDetail', id: 10003 });
  await close(first);
  await openAndType();
  await after(10_000);
  expectTyped();
});

test('the closed one leaves the stack of the other alone; only the one in front takes the back key', async () => {
  const first = await open('moreSettings');
  await after(500, () => pageTool.navigate(navigationRef, 'setting'));
  const second = await open('moreSettings');
  await after(500, () => pageTool.navigate(navigationRef, 'Feedback'));
  expect(routes()).toEqual(['moreSettings', 'Feedback']);
  await after(500, pressBack);
  await after(500, pressBack);
  expect(routes()).toEqual(['moreSettings']);
  await close(second);
  expect(routes()).toEqual(['moreSettings', 'setting']);
  const third = await open('moreSettings');
  await after(500, () => pageTool.navigate(navigationRef, 'Feedback'));
  await close(first);
  await after(500, () => goBack(navigationRef));
  expect(routes()).toEqual(['moreSettings']);
  expect(closings()).toBe(0);
  await close(third);
});

test('a second press of the back key, before the host has closed the upper one, leaves the lower one open', async () => {
  const lower = await openAndType();
  const upper = await open('Feedback');
  await after(300, pressBack);
  await after(300, pressBack);
  expect(closings()).toBe(1);
  await close(upper);
  await after(300, pressBack);
  lower.getByText(/尚未保存/);
});

test('what is loaded ahead waits unseen, and shows the first page that the host asks for', async () => {
  const first = await openAndType();
  const inFront = new Set([frontInstance()]);
  const stop = watchInstances(() => inFront.add(frontInstance()));
  await open('androidPreLoadInitPage');
  stop();
  expect(inFront.size).toBe(1);
  expectTyped(first);
  const told = () => phone.callsOf('extra.notificationNativeRenderFinish').length;
  const before = told();
  await openPage({ needResetRoot: false });
  expect(routes()).toEqual(['Feedback', 'EmptyPageHint']);
  await openPage({ id: 7 });
  expect(told()).toBe(before + 1);
  expect(shown()).toMatchObject({ name: 'EmptyPageHint', params: { id: 7 } });
  expect(routes()).toEqual(['EmptyPageHint']);
  first.getByDisplayValue('很好用', { includeHiddenElements: true });
});

test('no way back leads to the blank page on which the module was loaded ahead', async () => {
  await open('androidPreLoadInitPage');
  await openPage({ needResetRoot: false });
  expect(routes()).toEqual(['EmptyPageHint']);
});

test('a keyboard that has gone with its instance, without a word, takes no room in others', async () => {
  const { measureInWindow } = (View as unknown as { prototype: View }).prototype;
  jest.mocked(measureInWindow).mockImplementation((tell) => tell(0, 0, 360, 720));
  const covered = (instance: RenderAPI) =>
    StyleSheet.flatten(instance.UNSAFE_getByType(KeyboardRoom).findByType(View).props.style)
      .paddingBottom;
  const lower = await open('Feedback');
  const upper = await open('Feedback');
  const endCoordinates = { screenY: 420, height: 300 };
  await after(500, () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));
  expect(covered(upper)).toBe(300);
  await close(upper);
  expect(covered(lower)).toBeUndefined();
  expect(covered(await open('ClueAdd'))).toBeUndefined();
  jest.mocked(measureInWindow).mockReset();
});
