/*
 * Checks what the user sees and what the owner is told, for the page buttons and for two kinds of
 * switch row. The components are rendered whole and found by role or text, so the shared button
 * and switch are tested along with them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { InlineSwitchBtn } from './InlineSwitchBtn';
import { PublicPageBtn } from './PublicPageBtn';
import { SwitchBtn } from './SwitchBtn';

test('the first of several page buttons is outlined, and a colour never fills', () => {
  // Merges the list of styles into one object, so that the checks see the values that win.
  const styleOf = (text: string) =>
    StyleSheet.flatten(screen.getByRole('button', { name: text }).props.style);
  const click = jest.fn();
  render(
    <PublicPageBtn
      btnConfig={[
        { text: '删除档期', color: 'red' },
        { text: '确认档期', click },
      ]}
    />,
  );
  expect(styleOf('删除档期')).toMatchObject({ borderWidth: 1, borderColor: 'red' });
  expect(styleOf('删除档期')).not.toHaveProperty('backgroundColor');
  expect(styleOf('确认档期')).toMatchObject({ backgroundColor: '#3271F6' });
  fireEvent.press(screen.getByText('确认档期'));
  expect(click).toHaveBeenCalledTimes(1);

  // A single button is filled, not outlined, so its colour reaches the text alone.
  screen.rerender(<PublicPageBtn btnConfig={[{ text: '保存', color: 'yellow' }]} />);
  expect(styleOf('保存')).toMatchObject({ backgroundColor: '#3271F6' });
  expect(screen.getByText('保存')).toHaveStyle({ color: 'yellow' });
});

test('a switch asks for the other status and stays as its owner says', () => {
  const onSwitch = jest.fn();
  render(<SwitchBtn title="消息通知" switchStatus switch={onSwitch} />);
  fireEvent.press(screen.getByRole('switch'));
  expect(onSwitch).toHaveBeenCalledWith(false);
  // Nobody passed a new `switchStatus` after the tap, so the switch must still be on.
  expect(screen.getByRole('switch')).toBeChecked();
});

test.each([
  [['开启', '不开启'], true, '开启'],
  [['开启', '不开启'], false, '不开启'],
  [['提醒'], false, '提醒'],
  [['一', '二', '三'], true, null],
])('the caption of a switch with %j, on: %s', (desc, isOn, caption) => {
  render(<InlineSwitchBtn desc={desc} switchStatus={isOn} />);
  // The pattern matches any text that isn't empty. Three captions fit neither case, so nothing is
  // found and null is expected.
  expect(screen.queryByText(/./)?.props.children ?? null).toBe(caption);
});
