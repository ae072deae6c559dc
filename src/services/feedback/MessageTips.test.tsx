import { render, screen } from '@testing-library/react-native';
import { after, openScreen, tap } from '../../../simulator/phone/openScreen';
import { hostFeedback } from '../../../simulator/phone/hostLoading';
import { startPhone } from '../../../simulator/phone/testPhone';
import { phone, type PhoneOptions, type PhoneOS } from '../../../simulator/phone/phone';
import { confirm } from './confirm';
import { KitMessageTips } from './KitMessageTips';
import { MessageTips } from './MessageTips';
import { goBack } from '../navigation/navigation';
import { navigationRef } from '../navigation/navigationRef';
import { OverlayHost } from '../../look/layer/overlay';

function open(os: PhoneOS, options?: Partial<PhoneOptions>) {
  startPhone(os, options);
  render(<OverlayHost />);
}

afterEach(() =>
  after(0, () => {
    // The clock is the real one again: what the host does late would fall into the next test.
    phone.delay = 0;
    MessageTips.hideLoading();
    KitMessageTips.hideLoading();
  }),
);

describe('toast', () => {
  test('without a text nothing shows and nothing follows', async () => {
    open('ios', { lack: ['util'] });
    const onHidden = jest.fn();
    await after(5000, () => MessageTips.showTips('', 1000, onHidden));
    expect(screen.toJSON()).toBeNull();
    expect(onHidden).not.toHaveBeenCalled();
  });

  test.each<[string, Partial<PhoneOptions>, unknown]>([
    ['Android, by the host', {}, undefined],
    ['Android, refused by the host', {}, '不支持'],
    ['Android, by the module', { lack: ['extra.showLoading'] }, undefined],
    ['iOS, by the host', { os: 'ios' }, undefined],
    ['iOS, by the module', { os: 'ios', lack: ['util.hideLoading'] }, undefined],
  ])('onHidden follows once, after the duration: %s', async (_, options, refusal) => {
    open(options.os ?? 'android', options);
    if (refusal) phone.failures['extra.showLoading'] = refusal;
    const isDrawnHere = !!(refusal || options.lack);
    const onHidden = jest.fn();

    await after(1400, () => MessageTips.showTips('保存成功', 1500, onHidden));
    expect(!!screen.queryByText('保存成功')).toBe(isDrawnHere);
    expect(onHidden).not.toHaveBeenCalled();
    await after(100);
    expect(onHidden).toHaveBeenCalledTimes(1);
    await after(5000);
    expect(onHidden).toHaveBeenCalledTimes(1);
    expect(screen.queryByText('保存成功')).toBeNull();
  });

  test('a tap ends it early; a newer one only covers it', async () => {
    open('ios', { lack: ['util'] });
    const ended: string[] = [];
    const show = (text: string) => () => MessageTips.showTips(text, 2000, () => ended.push(text));

    await after(500, show('第一条'));
    await after(500, show('第二条'));
    expect(screen.queryByText('第一条')).toBeNull();
    expect(ended).toEqual([]);
    await tap('第二条');
    expect(ended).toEqual(['第二条']);
    expect(screen.queryByText('第二条')).toBeNull();
    await after(3000);
    expect(ended).toEqual(['第二条', '第一条']);
  });

  test('what the hosts are told', async () => {
    open('android');
    await after(0, () => MessageTips.showTips('操作成功'));
    expect(phone.callsOf('extra.showLoading')).toEqual([
      [{ type: 'hideLoading' }],
      [{ type: 'Toast', msg: '操作成功', timeOut: 2000 }],
    ]);

    startPhone('ios');
    await after(0, () => {
      MessageTips.showTips('操作成功');
      MessageTips.showTips('操作失败', 1500, undefined, 'error');
      KitMessageTips.showTips('网络差');
    });
    const told = { subStr: '', type: 'normal', duration: 1 };
    expect(phone.calls).toEqual([
      { operation: 'util.showTips', args: [{ ...told, msg: '操作成功' }] },
      {
        operation: 'util.showTips',
        args: [{ ...told, msg: '操作失败', type: 'error', duration: 2 }],
      },
      { operation: 'util.hideLoading', args: [] },
      { operation: 'util.showTips', args: [{ ...told, msg: '网络差' }] },
    ]);
  });
});

describe('loading indicator', () => {
  test('each facade has one of its own, with its own longest time', async () => {
    open('ios');
    await after(4000, () => {
      MessageTips.showLoading('保存中...');
      MessageTips.showLoading('加载中...');
      KitMessageTips.showLoading('上传中...');
    });
    expect(screen.queryByText('保存中...')).toBeNull();
    expect(screen.getByText('上传中...')).toBeTruthy();

    await after(1000);
    expect(screen.queryByText('上传中...')).toBeNull();
    await after(60_000, KitMessageTips.hideLoading);
    expect(screen.getByText('加载中...')).toBeTruthy();
    await after(0, MessageTips.hideLoading);
    expect(screen.toJSON()).toBeNull();
  });

  test('the success indicator stands 300 ms', async () => {
    open('ios');
    await after(299, () => MessageTips.showTipsSuccess());
    expect(screen.getByText('操作成功')).toBeTruthy();
    await after(1);
    expect(screen.toJSON()).toBeNull();
  });

  test('the module draws what the host refuses, and a toast takes it away', async () => {
    open('android');
    phone.failures['extra.showLoading'] = { error: '不支持' };
    await after(0, () => MessageTips.showLoading('加载中...', 60_000));
    expect(phone.callsOf('extra.showLoading')).toEqual([
      [{ type: 'loading', msg: '加载中...', timeOut: 60_000 }],
    ]);
    expect(screen.getByText('加载中...')).toBeTruthy();
    await after(0, () => MessageTips.showTips('加载失败'));
    expect(screen.queryByText('加载中...')).toBeNull();
  });

  test('a refusal that comes after the end brings nothing back', async () => {
    open('android');
    phone.failures['extra.showLoading'] = '不支持';
    phone.delay = 500;
    await after(100, () => MessageTips.showLoading('加载中...'));
    await after(2000, MessageTips.hideLoading);
    expect(screen.toJSON()).toBeNull();
  });
});

test("the host's indicator of an upload makes way for the question whether to leave, and is back after it", async () => {
  open('android');
  await after(100, () => MessageTips.showLoading('上传中...', 60_000));
  await after(100, () => confirm('确认要退出吗？', '确定', () => {}));
  expect(hostFeedback.loading).toBe('');
  await tap('取消');
  expect(hostFeedback.loading).toBe('上传中...');
  // What is sent from a dialog that stays open shows it.
  await after(100, () => confirm('确认发送吗？', '确定', () => {}));
  await after(100, () => MessageTips.showLoading('发送中...'));
  expect(hostFeedback.loading).toBe('发送中...');
});

test('an upload that goes on after its form was left covers no other screen', async () => {
  await openScreen('SignRulerDes', undefined, { os: 'ios' });
  await after(500, () => MessageTips.showLoading('上传中...'));
  screen.getByText('上传中...');
  await after(500, () => goBack(navigationRef));
  expect(screen.queryByText('上传中...')).toBeNull();
});
