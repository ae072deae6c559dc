import { act, screen } from '@testing-library/react-native';
import { pressBack } from '../../../simulator/phone/BackHandler';
import {
  after,
  openScreen,
  routes,
  shown,
  tap,
  tapQuickly,
  toasts,
} from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { globalValueConfig } from '../../services/login/globalValueConfig';
import { awaitsParties } from './signStages';

const RECREATE = '/b/eleccontract/reCreateContract';
const OBSOLETE = '/b/eleccontract/obsoleteContract';

const page = () => screen.getAllByTestId('web-view').at(-1)!;
const address = (): string => page().props.source.uri;
const post = (message: object) =>
  after(500, () => page().props.onMessage({ nativeEvent: { data: JSON.stringify(message) } }));
const shared = () => JSON.stringify(phone.callsOf('extra.showSharePopup').at(-1));

const openDetail = (callback?: () => void) =>
  openScreen('ElectronicCustomContractDetail', {
    lqContractId: '70002',
    contractType: 0,
    callback,
  });

test('a party gets its link until it has signed, then everybody the signed contract', async () => {
  const backend = await openDetail();
  screen.getByText('客户: 未签署');
  expect(address()).toContain('lqContractId=70002&userType=90');
  await tap('分享客户');
  expect(shared()).toContain('电子合同在线签约 【客户】');
  expect(shared()).toContain('lqContractId=70002&userType=1');

  await backend.handle({
    method: 'POST',
    host: 'api',
    path: '/sim/sign',
    query: {},
    headers: {},
    body: { lqContractId: '70002', userType: 1 },
  });
  await openScreen(
    'ElectronicCustomContractDetail',
    { lqContractId: '70002', contractType: 0 },
    { backend },
  );
  screen.getByText('客户: 已签署');
  expect(screen.queryByText('分享客户')).toBeNull();
  await tap('分享电子合同');
  expect(shared()).toMatch(/与.+签署的电子合同/);
  expect(shared()).not.toContain('token');
});

test('a link that comes after the screen was left is offered to nobody', async () => {
  const backend = await openDetail();
  let answer = () => {};
  backend.answers['/b/eleccontract/findSignAddress'] = () =>
    new Promise((resolve) => (answer = () => resolve('https://sign.example')));
  await tap('分享客户');
  await after(500, pressBack);
  expect(shown().name).toBe('EmptyPageHint');
  await after(1000, answer);
  expect(phone.callsOf('extra.showSharePopup')).toEqual([]);
});

test('a contract signed anew leads back to the new one, never to the former', async () => {
  const backend = await openDetail();
  backend.state = 'error';
  await tap('更多操作');
  await tap('重新签署');
  await tap('确认重新签署', 3000);
  expect(toasts()).toEqual(['系统繁忙，请稍后再试']);
  expect(shown().name).toBe('ElectronicCustomContractDetail');

  backend.state = 'ok';
  await tap('更多操作');
  await tap('重新签署');
  await tap('确认重新签署', 3000);
  expect(backend.bodiesTo(RECREATE).at(-1)).toEqual({ id: '70002' });
  const copy = /lqContractId=(\d+)/.exec(address())![1]!;
  expect(copy).not.toBe('70002');
  await post({ type: 3, contractId: copy });
  expect(routes()).toEqual(['EmptyPageHint', 'ElectronicCustomContractDetail']);
  screen.getByText('门店: 未签署');
  await tap('更多操作');
  await tap('删除');
  await tap('确定', 3000);
  expect(backend.bodiesTo(OBSOLETE)).toEqual([{ lqContractId: copy, contractId: 30001 }]);
});

test('a deleted contract is left, and the opener told once', async () => {
  const callback = jest.fn();
  await openDetail(callback);
  await tap('更多操作');
  await tap('删除');
  await tap('确定', 3000);
  expect(toasts()).toEqual(['合同已删除']);
  expect(callback).toHaveBeenCalledTimes(1);
  expect(routes()).toEqual(['EmptyPageHint']);
});

test.each(['ElectronicCustomContractDetail', 'SignRealNameContact'] as const)(
  'a contract that was signed while its deletion was asked for stays: %s',
  async (route) => {
    const QUERY = '/b/eleccontract/company/queryContract';
    const document = { lqContractId: '70002', contractId: 30001 };
    const backend = await openScreen(route, document, { answers: { [QUERY]: () => document } });
    await tap('更多操作');
    await tap('删除');
    backend.answers[QUERY] = () => ({ ...document, customerSigned: 1 });
    await tap('确定', 3000);
    expect(toasts()).toEqual(['客户刚刚已签署合同，请核对']);
    expect(backend.bodiesTo(OBSOLETE)).toEqual([]);
    // Who knows it may delete it all the same.
    await tap('更多操作');
    await tap('删除');
    await tap('确定');
    expect(backend.bodiesTo(OBSOLETE)).toHaveLength(1);
  },
);

test('a contract that cannot be read says why and closes', async () => {
  await openScreen('ElectronicCustomContractDetail', { lqContractId: '70002' }, { state: 'error' });
  expect(toasts()).toEqual(['系统繁忙，请稍后再试']);
  await after(1000);
  expect(shown().name).toBe('EmptyPageHint');
});

test('the page of the shop’s signature is left by its callback, but not from a screen above it', async () => {
  const callback = jest.fn();
  await openScreen('SignRealNameContact', { lqContractId: '70005', contractId: 30001, callback });
  expect(address()).toContain('lqContractId=70005&userType=90');
  act(() => void pressBack());
  await tap('返回');
  expect(callback).toHaveBeenCalledTimes(2);
  expect(shown().name).toBe('SignRealNameContact');

  await tap('更多操作');
  await tap('重新签署');
  await tap('确认重新签署', 3000);
  expect(shown().name).toBe('Webview');
  await after(500, pressBack);
  expect(callback).toHaveBeenCalledTimes(2);
});

test('a template makes a contract, or is shown by its company in the settings', async () => {
  await openScreen('ElectronicContactTplPreview', { lqTemplateId: 60005, contractId: 30001 });
  const { token } = globalValueConfig;
  expect(address()).toMatch(
    `contract-view.html?type=2&contractId=30001&templateId=60005&token=${token}`,
  );
  await tap('分享预览模板');
  expect(shared()).toContain('contractDetails?lqTemplateId=60005&contractId=30001');
  await tap('使用模板创建合同');
  expect(address()).toMatch(
    `contract.html?type=1&contractId=30001&templateId=60005&token=${token}`,
  );
  screen.getByText('删除');

  await openScreen('ElectronicContactTplPreview', {
    lqTemplateId: 60005,
    isFromSettingContractMoudle: true,
  });
  expect(address()).toContain('?type=2&companyId=C1001&templateId=60005');
  expect(screen.queryByText('使用模板创建合同')).toBeNull();
});

test('a signature that could not be stored stays, and goes out once', async () => {
  const callback = jest.fn();
  await openScreen('ContractSignature', { callback });
  const strokes = () =>
    screen.getByTestId('pad').findAll(({ type }) => String(type) === 'RNSVGPath');
  const draw = () =>
    after(0, () => {
      // The second place is told within another view, as on Android beyond the pad's edge.
      const at = (page: number, location: number) => ({
        nativeEvent: {
          ...{ pageX: page, pageY: page, locationX: location, locationY: location },
          identifier: '1',
        },
      });
      const pad = screen.getByTestId('pad').props;
      pad.onResponderGrant(at(110, 10));
      pad.onResponderMove(at(160, 5));
    });
  await draw();
  await tap('黑色');
  expect(strokes()).toHaveLength(1);
  expect(Math.max(...strokes()[0]!.props.d.match(/[\d.]+/g))).toBeGreaterThan(50);
  await tap('红色');
  expect(strokes()).toHaveLength(0);
  await draw();
  await tap('重签');
  expect(strokes()).toHaveLength(0);

  await draw();
  phone.failures['view.capture'] = 'no room';
  await tap('确定');
  expect(toasts()).toEqual(['生成签名失败，请重试']);
  expect(strokes()).toHaveLength(1);

  delete phone.failures['view.capture'];
  await tapQuickly('确定', '确定');
  expect(callback.mock.calls).toEqual([[expect.stringContaining('http')]]);
  // No signature stays on the phone.
  expect(phone.callsOf('view.release')).toHaveLength(1);
  await after(1000);
  expect(shown().name).toBe('EmptyPageHint');
});

test('who leaves while his signature is stored has not signed', async () => {
  const callback = jest.fn();
  await openScreen('ContractSignature', { callback }, { state: 'slow' });
  await tap('确定', 100);
  await after(10_000, pressBack);
  expect(callback).not.toHaveBeenCalled();
  expect(toasts()).toEqual([]);
});

test.each([
  ['two parties, the customer has signed', { customerSigned: 1 }, true, true],
  ['three, both have', { contractDutySide: 3, customerSigned: 1, auntSigned: 1 }, true, false],
  ['three, with the worker alone', { contractDutySide: 3, auntSigned: 1 }, false, false],
  ['locked', { companySigned: 1, lockedStatus: 1 }, true, false],
])('who is asked to sign: %s', (_, record, isWithCustomer, expected) => {
  expect(awaitsParties(record, isWithCustomer)).toBe(expected);
});
