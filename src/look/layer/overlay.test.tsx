import { act, render, screen, within } from '@testing-library/react-native';
import { BackHandler, Modal } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { pressBack } from '../../../simulator/phone/BackHandler';
import { after } from '../../../simulator/phone/openScreen';
import { phone } from '../../../simulator/phone/phone';
import { startPhone } from '../../../simulator/phone/testPhone';
import { showSelectBoxListChoosePicker } from '../../kit/menus/SelectBoxList';
import { MessageTips } from '../../services/feedback/MessageTips';
import { Text } from '../primitives';
import { Layer } from './Layer';
import { OverlayHost, showOverlay } from './overlay';
import { windowsSettled } from './windows';

const leaveScreen = jest.fn(() => true);

beforeEach(() => {
  startPhone('android');
  leaveScreen.mockClear();
});

test('the back key answers what stands on top, and never leaves the screen below it', () => {
  const screenBelow = BackHandler.addEventListener('hardwareBackPress', leaveScreen);
  const onCancel = jest.fn();
  render(<OverlayHost />);
  act(() => {
    MessageTips.showNormalAlertTips({ title: '确认删除？' });
    showSelectBoxListChoosePicker({ dataSource: [{ text: '最新' }], onCancel });
  });
  act(() => void pressBack());
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('最新')).toBeNull();
  // A question waits for one of its own buttons.
  act(() => void pressBack());
  expect(screen.getByText('确认删除？')).toBeTruthy();
  expect(leaveScreen).not.toHaveBeenCalled();
  screenBelow.remove();
});

test('Android: what is asked from a layer stands above it, not below its window', () => {
  const close = jest.fn();
  render(
    <OverlayHost>
      <Layer onClose={close}>
        <Text>写跟进</Text>
      </Layer>
    </OverlayHost>,
  );
  act(() => void MessageTips.showNormalAlertTips({ title: '确认删除？' }));
  act(() => void showOverlay(<Text>正在保存</Text>));
  // A second window would take the keyboard away.
  const [layer, ...others] = screen.UNSAFE_getAllByType(Modal);
  expect(others).toEqual([]);
  within(layer!).getByText('确认删除？');
  within(layer!).getByText('正在保存');
  // Nor does a screen reader find what lies below.
  expect(screen.queryByText('写跟进')).toBeNull();
  // A question waits for its buttons.
  act(() => layer!.props.onRequestClose());
  expect(close).not.toHaveBeenCalled();
});

test('Android: once the sheet is closed during its send, the back key leaves the screen', () => {
  const screenBelow = BackHandler.addEventListener('hardwareBackPress', leaveScreen);
  const draw = (isOpen: boolean) => (
    <OverlayHost>{isOpen && <Layer onClose={() => {}}>{null}</Layer>}</OverlayHost>
  );
  const instance = render(draw(true));
  act(() => void showOverlay(<Text>正在保存</Text>));
  within(screen.UNSAFE_getByType(Modal)).getByText('正在保存');
  instance.rerender(draw(false));
  screen.getByText('正在保存');
  expect(screen.UNSAFE_queryAllByType(Modal)).toEqual([]);
  screenBelow.remove();
});

test('iPhone: a dialog comes once the menu before it has gone, and a layer goes after those within it', async () => {
  startPhone('ios');
  const draw = (isMenu: boolean, isDialog: boolean) => (
    <OverlayHost>
      <Layer visible={isMenu} shade="#000">
        <Text>关闭合单</Text>
      </Layer>
      <Layer visible={isDialog} animation="fade">
        <Text>确认关闭？</Text>
        <Layer visible={isDialog} animation="slide">
          <Text>选择原因</Text>
        </Layer>
      </Layer>
    </OverlayHost>
  );
  const view = render(draw(true, false));
  await after(1000);
  screen.getByText('关闭合单');
  view.rerender(draw(false, true));
  expect(screen.queryByText('确认关闭？')).toBeNull();
  await after(1500);
  screen.getByText('选择原因');
  view.rerender(draw(false, false));
  expect(screen.queryByText('选择原因')).toBeNull();
  screen.getByText('确认关闭？');
  await after(1000);
  expect(screen.queryByText('确认关闭？')).toBeNull();
});

test.each([
  ['two that are wanted at once take turns', ['菜单提示', '提示'], '提示'],
  ['one comes after a sheet that has held a picker', ['表单选择', '提示'], '提示'],
  ['a picker goes with its sheet', ['表单选择', '选择'], ''],
])('iPhone: %s', async (_, steps, left) => {
  startPhone('ios');
  const names = ['菜单', '提示', '表单', '选择'];
  const draw = (wanted: string) => {
    const [menu, dialog, sheet, picker] = names.map((name) => ({
      visible: wanted.includes(name),
      children: <Text>{name}</Text>,
    }));
    return (
      <OverlayHost>
        <Layer {...menu!} />
        <Layer {...dialog!} />
        <Layer {...sheet!}>
          {sheet!.children}
          <Layer {...picker!} />
        </Layer>
      </OverlayHost>
    );
  };
  const view = render(draw(''));
  for (const wanted of steps) {
    view.rerender(draw(wanted));
    await after(2000);
  }
  expect(names.filter((name) => screen.queryByText(name)).join('')).toBe(left);
});

test('iPhone: a layer that was refused for a window of the host comes once that has gone', async () => {
  startPhone('ios');
  phone.hasHostWindow = true;
  render(
    <OverlayHost>
      <Layer>
        <Text>取消订单？</Text>
      </Layer>
    </OverlayHost>,
  );
  const askHost = jest.fn();
  void windowsSettled().then(askHost);
  await after(3000);
  expect(screen.queryByText('取消订单？')).toBeNull();
  expect(askHost).toHaveBeenCalled();
  phone.hasHostWindow = false;
  await after(3000);
  screen.getByText('取消订单？');
});

test('Android: a layer that opens within another one in the same moment stands above it', async () => {
  render(
    <OverlayHost>
      <Layer>
        <Text>上户时间</Text>
      </Layer>
    </OverlayHost>,
  );
  act(
    () =>
      void showOverlay(
        <Layer>
          <Text>选择日期</Text>
        </Layer>,
      ),
  );
  await after(100);
  screen.getByText('选择日期');
  screen.getByText('上户时间');
});

test('Android: a layer that opens by itself waits until its root is in front, and then stays', () => {
  const draw = (visible: boolean) => (
    <OverlayHost>
      <Layer visible={visible}>
        <Text>广告</Text>
      </Layer>
    </OverlayHost>
  );
  const lower = render(draw(false));
  const upper = render(<OverlayHost />);
  lower.rerender(draw(true));
  expect(lower.queryByText('广告')).toBeNull();
  upper.unmount();
  lower.getByText('广告');
  render(<OverlayHost />);
  lower.getByText('广告');
});

test('iPhone: what is asked in a layer does not lie below it with a toast from the one before', () => {
  startPhone('ios', { lack: ['util.showTips'] });
  render(<OverlayHost />);
  act(() => MessageTips.showTips('已保存'));
  // The phone puts a window on top once, when it is made.
  const [made] = screen.UNSAFE_getAllByType(FullWindowOverlay);
  act(() => MessageTips.showNormalAlertTips({ title: '确认删除？' }));
  within(made!).getByText('已保存');
  expect(within(made!).queryByText('确认删除？')).toBeNull();
});

test('another instance of the module begins with nothing above its screens', () => {
  const instance = render(<OverlayHost />);
  act(() => MessageTips.showNormalAlertTips({ title: '确认删除？' }));
  instance.unmount();
  render(<OverlayHost />);
  expect(screen.toJSON()).toBeNull();
});
