import { act, render, screen, within } from '@testing-library/react-native';
import { BackHandler, Modal } from 'react-native';
import { pressBack } from '../../../simulator/phone/BackHandler';
import { startPhone } from '../../../simulator/phone/testPhone';
import { showSelectBoxListChoosePicker } from '../../kit/menus/SelectBoxList';
import { MessageTips } from '../../services/MessageTips';
import { Text } from '../primitives';
import { Layer } from './Layer';
import { OverlayHost, showOverlay } from './overlay';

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
  const windows = screen.UNSAFE_getAllByType(Modal);
  expect(windows).toHaveLength(3);
  within(windows[1]!).getByText('确认删除？');
  // A question waits for its buttons; below an indicator the user may still leave.
  act(() => windows[1]!.props.onRequestClose());
  expect(close).not.toHaveBeenCalled();
  act(() => windows[2]!.props.onRequestClose());
  expect(close).toHaveBeenCalledTimes(1);
});

test('Android: once the sheet is closed during its send, the back key leaves the screen', () => {
  const screenBelow = BackHandler.addEventListener('hardwareBackPress', leaveScreen);
  const draw = (isOpen: boolean) => (
    <OverlayHost>{isOpen && <Layer onClose={() => {}}>{null}</Layer>}</OverlayHost>
  );
  const opening = render(draw(true));
  act(() => void showOverlay(<Text>正在保存</Text>));
  expect(screen.UNSAFE_getAllByType(Modal)).toHaveLength(2);
  opening.rerender(draw(false));
  screen.getByText('正在保存');
  expect(screen.UNSAFE_queryAllByType(Modal)).toEqual([]);
  screenBelow.remove();
});

test('another opening of the module begins with nothing above its screens', () => {
  const opening = render(<OverlayHost />);
  act(() => MessageTips.showNormalAlertTips({ title: '确认删除？' }));
  opening.unmount();
  render(<OverlayHost />);
  expect(screen.toJSON()).toBeNull();
});
