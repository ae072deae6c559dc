import { useState } from 'react';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { cutText, phoneNumber } from '../../kit/form/items/inputText';
import { MultilineInputItem } from './MultilineInputItem';
import { SingleChooseText } from './SingleChooseText';
import { TextInputItem, type TextInputItemProps } from './TextInputItem';
import { groupNumber } from './groupNumber';

test.each([
  ['510104198203214526', 'idCard', '510104 19820321 4526'],
  ['510104 19820321 4526', 'idCard', '510104 19820321 4526'],
  ['510104', 'idCard', '510104'],
  ['6222021234567890', 'bankCard', '6222 0212 3456 7890'],
  ['6222021234567890', undefined, '6222021234567890'],
] as const)('%s as %s shows as %s', (text, type, shown) => {
  expect(groupNumber(text, type)).toBe(shown);
});

test('a cut leaves no half of a pair', () => {
  expect([cutText('阿姨👩好', 3), cutText('阿姨👩好', 4)]).toEqual(['阿姨', '阿姨👩']);
});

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

test('a grouped number reports the blanks that were shown before', () => {
  const { reported, box } = typeInto({ inputType: 'idCard' }, '5101041', '510104 19');
  expect(reported).toEqual(['5101041', '510104 19']);
  expect(box.value).toBe('510104 19');
});

test('letters are cut at the limit, digits are refused by the box', () => {
  const letters = typeInto({ value: 0, maxLength: 5 }, '一二三四五六七八');
  expect(letters.reported).toEqual(['一二三四五']);
  expect(letters.box.value).toBe('一二三四五');
  expect(letters.box.maxLength).toBeUndefined();
  screen.unmount();
  expect(typeInto({ value: 0, maxLength: 5, keyboardType: 'number-pad' }).box).toMatchObject({
    value: '',
    maxLength: 5,
  });
});

test.each(['139 0000 0099', '+86 139-0000-0099', '0086 13900000099', '139000000991'])(
  'a pasted phone number %s keeps its last digits',
  (pasted) => {
    const field = { accept: phoneNumber, maxLength: 11, keyboardType: 'numeric' } as const;
    const { reported, box } = typeInto(field, pasted);
    expect(reported).toEqual(['13900000099']);
    expect([box.value, box.maxLength]).toEqual(['13900000099', undefined]);
  },
);

test('a text beyond the limit goes back to the owner once, cut', () => {
  const reported = jest.fn();
  function Owner() {
    const [value, setValue] = useState('长'.repeat(250));
    reported.mockImplementation(setValue);
    return <MultilineInputItem maxLength={200} value={value} onTextChange={reported} />;
  }
  render(<Owner />);
  expect(reported.mock.calls).toEqual([['长'.repeat(200)]]);
  expect(screen.getByText('200/200')).toBeTruthy();
});

test.each([
  [{ value: '汉族' }, '汉族', '#333333'],
  [{ value: 0 }, '0', '#333333'],
  [{ value: '请选择民族' }, '请选择民族', '#CCCCCC'],
  [{ value: '', placeholder: '未填写' }, '未填写', '#CCCCCC'],
])('the row with %j reads %s in %s', (props, text, color) => {
  render(<SingleChooseText {...props} />);
  expect(screen.getByText(text)).toHaveStyle({ color });
});
