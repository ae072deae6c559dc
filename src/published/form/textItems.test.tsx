/*
 * Checks the items that show or take text: digit grouping, length limits, the blur event, the
 * return key and placeholder colours. Typing is simulated by `typeInto`, whose owner stores each
 * report and passes it back as `value`, as a real form page would.
 */
import { useState } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startPhone } from '../../../simulator/phone/testPhone';
import { MultilineInputItem } from './MultilineInputItem';
import { SingleChooseText } from './SingleChooseText';
import { TextInputItem, type TextInputItemProps } from './TextInputItem';
import { TextView } from './TextView';
import { groupNumber } from './groupNumber';

// Group ends count the blanks already put in: an ID number gets one at 6 and the next at 15. A
// grouped text stays unchanged, and six digits get no trailing blank because nothing follows them.
test.each([
  ['510104198203214526', 'idCard', '510104 19820321 4526'],
  ['510104 19820321 4526', 'idCard', '510104 19820321 4526'],
  ['510104', 'idCard', '510104'],
  ['6222021234567890', 'bankCard', '6222 0212 3456 7890'],
  ['6222021234567890', undefined, '6222021234567890'],
] as const)('%s as %s shows as %s', (text, type, shown) => {
  expect(groupNumber(text, type)).toBe(shown);
});

/**
 * Returns the reports and the props of the box after the last text. The box is looked up anew for
 * each text, since every drawing brings new handlers.
 */
function typeInto(props: TextInputItemProps, ...typed: string[]) {
  const reported: string[] = [];
  function Owner() {
    const [value, setValue] = useState(props.value);
    const keep = (text: string) => {
      reported.push(text);
      setValue(text);
    };
    return <TextInputItem labelText="号码" {...props} value={value} onTextChange={keep} />;
  }
  render(<Owner />);
  const box = () => screen.getByLabelText('号码');
  typed.forEach((text) => fireEvent.changeText(box(), text));
  return { reported, box: box().props };
}

// "5101041" is reported as typed but shown as "510104 1". The next text continues from what is
// shown, so its report contains the blank.
test('a grouped number reports the blanks that were shown before', () => {
  const { reported, box } = typeInto({ inputType: 'idCard' }, '5101041', '510104 19');
  expect(reported).toEqual(['5101041', '510104 19']);
  expect(box.value).toBe('510104 19');
});

// Both events fall into one `act`, before the letter has been drawn. The event must be persisted
// during the handler itself, as `onBlur` may be passed on later.
test('who hears with the last letter that the field was left can read the event', async () => {
  const onBlur = jest.fn();
  const { box } = typeInto({ onBlur });
  const event = { nativeEvent: {}, persist: jest.fn() };
  await act(async () => {
    box.onChangeText('12');
    box.onBlur(event);
    expect(event.persist).toHaveBeenCalled();
  });
  expect(onBlur).toHaveBeenCalledWith(event);
});

// The sixth sign is refused as a whole, not cut: 6 exceeds the larger of the limit and the shown
// length, both 5, so neither the report nor the box changes.
test.each<TextInputItemProps>([{ keyboardType: 'number-pad' }, { secureTextEntry: true }])(
  'a number or a password takes no sign beyond its limit: %j',
  (props) => {
    const { reported, box } = typeInto({ ...props, maxLength: 5 }, '12345', '123456');
    expect(reported).toEqual(['12345']);
    expect(box.value).toBe('12345');
    // As for a text, 0 is no limit.
    expect(typeInto({ ...props, maxLength: 0 }, '12345').reported).toEqual(['12345']);
  },
);

// Nothing is typed here: the given 250 characters alone lead to exactly one report, cut to 200.
test.each([MultilineInputItem, TextView])('%p cuts a text that comes too long', (Item) => {
  const onTextChange = jest.fn();
  render(
    <Item title="备注" value={'字'.repeat(250)} maxLength={200} onTextChange={onTextChange} />,
  );
  expect(onTextChange.mock.calls).toEqual([['字'.repeat(200)]]);
});

test('the return key breaks the line of a text area, also where its text stands at the right', () => {
  startPhone('android');
  render(
    <MultilineInputItem
      valueStyle={{ textAlign: 'right' }}
      value="备注"
      onTextChange={jest.fn()}
    />,
  );
  expect(screen.getByDisplayValue('备注').props.blurOnSubmit).toBeFalsy();
});

// 0 is a value and is shown, unlike in `TextInputItem`. A value that reads like a prompt, 请选择民族,
// gets the placeholder's grey.
test.each([
  [{ value: '汉族' }, '汉族', '#333333'],
  [{ value: 0 }, '0', '#333333'],
  [{ value: '请选择民族' }, '请选择民族', '#CCCCCC'],
  [{ value: '', placeholder: '未填写' }, '未填写', '#CCCCCC'],
])('the row with %j reads %s in %s', (props, text, color) => {
  render(<SingleChooseText {...props} />);
  expect(screen.getByText(text)).toHaveStyle({ color });
});
