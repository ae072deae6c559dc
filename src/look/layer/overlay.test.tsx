import { act, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { pressBack } from '../../../simulator/phone/BackHandler';
import { startPhone } from '../../../simulator/phone/testPhone';
import { showSelectBoxListChoosePicker } from '../../kit/menus/SelectBoxList';
import { MessageTips } from '../../services/MessageTips';
import { OverlayHost } from './overlay';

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

test('another opening of the module begins with nothing above its screens', () => {
  const opening = render(<OverlayHost />);
  act(() => MessageTips.showNormalAlertTips({ title: '确认删除？' }));
  opening.unmount();
  render(<OverlayHost />);
  expect(screen.toJSON()).toBeNull();
});
