/*
 * Types into the form rows and checks four things: what the owner holds, what the box shows, which
 * toasts came and why the form can't be sent. `draw` mounts one row under an owner that keeps the
 * value in state and copies it with the refusal into `form` after each drawing. Texts are mostly
 * cut while they are typed, but numbers and codes are judged when the box is left, so many tests
 * look both before and after `leave`.
 */
import { useLayoutEffect, useState } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { toasts } from '../../../../simulator/phone/openScreen';
import { startPhone } from '../../../../simulator/phone/testPhone';
import { codeOf } from '../../../shared/verify-code/CodeRow';
import { NotesRow, PasswordRow, PhoneRow, SumRow, TextRow } from '../rows';
import { useTypedRefusal } from './typedTexts';

interface RowProps {
  value?: string;
  onChange: (text: string) => void;
}

const Name = (row: RowProps) => <TextRow label="姓名" maxLength={5} {...row} />;
const Street = (row: RowProps) => <TextRow label="详细地址" grows {...row} />;
/**
 * With `blurOnSubmit` off the line breaks stay; in `Street`, which grows as well, they become
 * blanks.
 */
const Remark = (row: RowProps) => <TextRow label="备注" grows blurOnSubmit={false} {...row} />;
const Phone = (row: RowProps) => <PhoneRow label="手机号" {...row} />;
const Line = (row: RowProps) => <PhoneRow takesLandline label="电话" {...row} />;
/**
 * Messages name the field without its bracket: 工资(元/月) is told as 工资.
 */
const Sum = (row: RowProps) => <SumRow label="工资(元/月)" maxLength={7} {...row} />;
const Area = (row: RowProps) => <SumRow isWhole label="面积" unit="㎡" {...row} />;
const Code = (row: RowProps) => <TextRow label="验证码" accept={codeOf} maxLength={6} {...row} />;
const Password = (row: RowProps) => <PasswordRow label="密码" maxLength={8} {...row} />;
/**
 * It has no label, so its message is just 最多5个字.
 */
const Notes = ({ value, onChange }: RowProps) => (
  <NotesRow placeholder="备注" maxLength={5} value={value} onChange={onChange} />
);

const rows = { Name, Street, Remark, Phone, Line, Sum, Area, Code, Password, Notes };

/** What the form holds, and why it can't be sent. */
const form = { held: '', refusal: (): string | undefined => '' };

/**
 * The phone is started before the row is drawn, because TextBox asks for the platform while
 * drawing.
 */
function draw(row: keyof typeof rows, start: string, os: 'android' | 'ios' = 'android') {
  startPhone(os);
  const Row = rows[row];
  function Owner() {
    const [value, setValue] = useState(start);
    const refusal = useTypedRefusal();
    useLayoutEffect(() => void Object.assign(form, { held: value, refusal }));
    return <Row value={value} onChange={setValue} />;
  }
  render(<Owner />);
}

/**
 * The pattern matches any text, also none, so this finds the single input whatever it holds. It
 * looks anew at each call, since the props of an earlier drawing would be stale.
 */
const box = () => screen.getByDisplayValue(/^[^]*$/);
const shown = (): string => box().props.value;
function leave() {
  // What was typed is drawn by then.
  jest.advanceTimersByTime(0);
  fireEvent(box(), 'blur');
}

// Columns: row, stored text, typed text, what is left of it, toast. "Alexander" has 9 letters,
// more than the 0 + 3 that pass for typing, so it is cut at once to "Alexa". A sign put into the
// middle of a full text is itself dropped, not the end. A stored text over the limit may shrink
// but not grow, and the family emoji counts as one character.
test.each<[keyof typeof rows, string, string, string, string]>([
  ['Name', '', '一二三四五六', '一二三四五', '姓名最多5个字'],
  ['Name', '', ' 李四', '李四', ''],
  ['Name', '李女士', ' 李四', '李四', ''],
  ['Name', '', '12\r\n34\n', '12 34', ''],
  ['Street', '', '5号\n12室', '5号 12室', ''],
  ['Street', '甲\n乙', '甲\n乙1', '甲\n乙1', ''],
  ['Remark', '', '甲\n乙', '甲\n乙', ''],
  ['Notes', '', '甲\n乙', '甲\n乙', ''],
  ['Name', '', 'Alexander', 'Alexa', '姓名最多5个字'],
  ['Name', '', '一二三四👩‍👩‍👧', '一二三四👩‍👩‍👧', ''],
  ['Name', '一二三四五', '一六二三四五', '一二三四五', '姓名最多5个字'],
  ['Notes', '一二三四五六七', '一二三四五六七八', '一二三四五六七', '最多5个字'],
  ['Notes', '一二三四五六七', '一二三四五六', '一二三四五六', ''],
])('the text %s with "%s": "%s" becomes "%s"', (row, start, typed, fitting, told) => {
  draw(row, start);
  fireEvent.changeText(box(), typed);
  expect(shown()).toBe(fitting);
  expect(toasts()).toEqual(told ? [told] : []);
});

const TYPED = {
  pasted: (text: string) => fireEvent.changeText(box(), text),
  'typed sign by sign': (text: string) =>
    [...text].forEach((sign) => fireEvent.changeText(box(), shown() + sign)),
};

// Both tables run for each way of typing. Sign by sign, the row passes through unfinished states
// such as "12.", which must not raise a toast either.
describe.each(Object.entries(TYPED))('a number or a code, %s', (_, enter) => {
  test.each<[keyof typeof rows, string, string]>([
    ['Phone', '139 0000 0099', '13900000099'],
    ['Phone', '+86 139-0000-0099', '13900000099'],
    ['Phone', '0086 13900000099', '13900000099'],
    ['Phone', '１３９００００００99', '13900000099'],
    ['Line', '(0571) 8800——1234', '057188001234'],
    ['Sum', '6,800', '6800'],
    ['Sum', '12,5', '12.5'],
    ['Sum', '12.', '12'],
    ['Sum', '1 000.50', '1000.50'],
    ['Sum', '¥1,234.5', '1234.5'],
    ['Sum', '1,234,567', '1234567'],
    ['Sum', '６８００元/月', '6800'],
    ['Area', '１２０㎡', '120'],
    ['Area', '0120', '120'],
    ['Code', '12 34 56', '123456'],
    ['Code', '【安心】您的验证码是123456，5分钟内有效', '123456'],
    ['Code', '您正在登录尾号0001的账号，验证码123456', '123456'],
    ['Code', '您的手机号码尾号1234正在登录，验证码为567890', '567890'],
    ['Code', '【安心】123456为您的验证码，5分钟内有效', '123456'],
    ['Code', '【安心】123456为您的验证码，客服400-800-1234', '123456'],
    ['Password', 'Ab-1 。x', 'Ab-1 。x'],
  ])('%s: "%s" says "%s"', (row, typed, says) => {
    draw(row, '');
    enter(typed);
    // The owner already has the plain value while the box keeps the typed one: for "12,5" they are
    // "12.5" and "12,5". Only leaving puts "12.5" into the box.
    expect([form.held, shown()]).toEqual([says, typed]);
    leave();
    expect(shown()).toBe(says);
    expect([toasts(), form.refusal()]).toEqual([[], undefined]);
  });

  // "5.999" says no sum, but three decimals get a message of their own. "12345678" can be read and
  // fails by its 8 digits against 7.
  test.each<[keyof typeof rows, string, string]>([
    ['Phone', '139000000991', '手机号最多11位'],
    ['Phone', '13900000099转12', '请输入正确的手机号'],
    ['Phone', '057188001234', '手机号最多11位'],
    ['Line', '139000000991', '电话最多11位'],
    ['Sum', '1,2,5', '请输入正确的工资'],
    ['Sum', '-50', '请输入正确的工资'],
    ['Sum', '1.5万', '请输入正确的工资'],
    ['Sum', '300 500', '请输入正确的工资'],
    ['Sum', '0,500', '请输入正确的工资'],
    ['Sum', '300元/天', '请输入正确的工资'],
    ['Sum', '.', '请输入正确的工资'],
    ['Sum', '12345678', '工资最多7位'],
    ['Sum', '5.999', '工资最多2位小数'],
    ['Area', '89.5', '请输入正确的面积'],
    ['Area', '1e3', '请输入正确的面积'],
    ['Code', '12a3456', '请输入正确的验证码'],
    ['Password', 'Home-2024', '密码最多8位'],
  ])('%s: "%s" stays, and is refused', (row, typed, told) => {
    draw(row, '');
    enter(typed);
    // Nothing is told while typing, although the refusal is already there.
    expect(toasts()).toEqual([]);
    leave();
    expect([shown(), toasts(), form.refusal()]).toEqual([typed, [told], told]);
    fireEvent.changeText(box(), '');
    leave();
    // An emptied box is not refused, and the list still holds the one toast from before.
    expect([form.held, toasts(), form.refusal()]).toEqual(['', [told], undefined]);
  });
});

test('a password that was copied with its line break goes out without it', () => {
  draw('Password', '');
  fireEvent.changeText(box(), 'Ab-1\n');
  expect(form.held).toBe('Ab-1');
});

// 约90平 says no whole number, yet it equals what is stored, and that is exempt.
test('what came with the record, or was put in place since, is not judged', () => {
  draw('Area', '约90平');
  fireEvent(box(), 'focus');
  leave();
  expect([shown(), toasts(), form.refusal()]).toEqual(['约90平', [], undefined]);
});

// The stored text is remembered through the edits: with one more digit it is refused, and typed
// back it passes unchanged.
test('what came with the record can be typed again', () => {
  draw('Line', '0571-88001234转8');
  fireEvent.changeText(box(), '0571-88001234转89');
  expect(form.refusal()).toBe('请输入正确的电话');
  fireEvent.changeText(box(), '0571-88001234转8');
  leave();
  expect([form.held, toasts(), form.refusal()]).toEqual(['0571-88001234转8', [], undefined]);
});

test('a digit that is taken back before the box was drawn anew is gone', () => {
  draw('Sum', '5');
  // The handler is taken once, so both changes meet the same drawing, in which the value is still
  // "5". Compared with that, the second "5" would look like no change and the owner would keep
  // "50". TextBox compares with what it gave out last.
  const { onChangeText } = box().props;
  act(() => ['50', '5'].forEach(onChangeText));
  expect([form.held, shown()]).toEqual(['5', '5']);
});

// The limit is 5. 一二三四wu has 6 signs but may still turn into 一二三四五, so it is shown uncut.
test.each([
  ['letters', '一二三四', ['一二三四w', '一二三四wu', '一二三四五']],
  ['letters after a chosen part', '一二', ['一二san', '一二san si', '一二三si wu', '一二三四五']],
  ['strokes', '一二三四', ['一二三四一', '一二三四一丨', '一二三四一丨乛', '一二三四五']],
])('%s that are still composed may go over the limit', (_, start, steps) => {
  draw('Name', start);
  for (const step of steps) {
    fireEvent.changeText(box(), step);
    expect(shown()).toBe(step);
  }
  leave();
  expect(shown()).toBe('一二三四五');
  expect(toasts()).toEqual([]);
  // This time the letters become nothing: the form is refused while they stand, and leaving cuts
  // them with a toast.
  fireEvent.changeText(box(), '一二三四五wu');
  expect([shown(), form.refusal()]).toEqual(['一二三四五wu', '姓名最多5个字']);
  leave();
  expect(form.refusal()).toBeUndefined();
  expect(shown()).toBe('一二三四五');
  expect(toasts()).toEqual(['姓名最多5个字']);
});

// Only Android needs the wrap, for text at the right; a password is left out, as its box stays a
// single line.
test.each([
  ['android', 'Name', true],
  ['android', 'Phone', true],
  ['android', 'Password', false],
  ['ios', 'Name', false],
] as const)('%s: a page scrolls from %s, since its line wraps: %s', (os, row, wraps) => {
  draw(row, '', os);
  expect(!!box().props.multiline).toBe(wraps);
});
