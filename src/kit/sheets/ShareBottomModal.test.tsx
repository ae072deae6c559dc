import { fireEvent, render, screen } from '@testing-library/react-native';
import { ShareBottomModal } from './ShareBottomModal';

test('a button tells its type and then itself, and leaves the sheet to its owner', () => {
  const told: unknown[] = [];
  const onCancel = jest.fn();
  const buttons = [
    { title: '海报', uri: 'a.png', shareType: 'WEIXIN', desc: '推荐' },
    { title: '链接', uri: 'a.png', shareType: 'WEIXIN', desc: '  ' },
  ];
  render(
    <ShareBottomModal
      visible
      showCancelBtn={false}
      btnDataList={buttons}
      onShare={(type) => told.push(type)}
      onClick={(button) => told.push(button)}
      onCancel={onCancel}
    />,
  );
  fireEvent.press(screen.getByText('链接'));
  expect(told).toEqual(['WEIXIN', buttons[1]]);
  const texts = screen.getAllByText(/.*/).map((text) => text.props.children);
  expect(texts).toEqual(['推荐', '海报', '链接']);
  expect(onCancel).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('关闭'));
  expect(onCancel).toHaveBeenCalledTimes(1);
});
