import { useState } from 'react';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { toasts } from '../../../../simulator/phone/openScreen';
import { startPhone } from '../../../../simulator/phone/testPhone';
import { NotesRow, PhoneRow, SumRow, TextRow } from '../rows';

interface RowProps {
  value?: string;
  onChange: (text: string) => void;
}

const Name = (row: RowProps) => <TextRow label="姓名" maxLength={5} {...row} />;
const Phone = (row: RowProps) => <PhoneRow label="手机号" {...row} />;
const Sum = (row: RowProps) => <SumRow label="工资(元/月)" maxLength={7} {...row} />;
const Area = (row: RowProps) => <SumRow isWhole label="面积" unit="㎡" {...row} />;
const Notes = ({ value, onChange }: RowProps) => (
  <NotesRow placeholder="备注" maxLength={5} value={value} onChange={onChange} />
);

const rows = { Name, Phone, Sum, Area, Notes };

test.each<[keyof typeof rows, string, string, string, string]>([
  ['Name', '', '一二三四五六', '一二三四五', '姓名最多5个字'],
  ['Name', '', ' 李四', '李四', ''],
  ['Name', '李女士', ' 李四', '李四', ''],
  ['Name', '', 'Alexander', 'Alexa', '姓名最多5个字'],
  ['Name', '', '一二三四👩‍👩‍👧', '一二三四👩‍👩‍👧', ''],
  ['Name', '一二三四五', '一六二三四五', '一二三四五', '姓名最多5个字'],
  ['Notes', '一二三四五六七', '一二三四五六七八', '一二三四五六七', '最多5个字'],
  ['Notes', '一二三四五六七', '一二三四五六', '一二三四五六', ''],
  ['Phone', '', '139 0000 0099', '13900000099', ''],
  ['Phone', '', '+86 139-0000-0099', '13900000099', ''],
  ['Phone', '', '0086 13900000099', '13900000099', ''],
  ['Phone', '', '１３９０００0００99', '13900000099', ''],
  ['Phone', '', '139000000991', '', '手机号最多11位'],
  ['Phone', '13900000099', '无', '13900000099', '请输入正确的手机号'],
  ['Sum', '', '6,800', '6800', ''],
  ['Sum', '', '¥1,234.5', '1234.5', ''],
  ['Sum', '', '６８００元/月', '6800', ''],
  ['Sum', '5000', '1,2,5', '5000', '请输入正确的工资'],
  ['Sum', '5000', '', '', ''],
  ['Sum', '', '12345678', '', '工资最多7位'],
  ['Sum', '5.99', '5.999', '5.99', '工资最多2位小数'],
  ['Sum', '面议', '面', '面', ''],
  ['Area', '', '１２０㎡', '120', ''],
  ['Area', '', '12.5', '', '请输入正确的面积'],
])('%s with "%s": "%s" becomes "%s"', (row, held, typed, shown, told) => {
  startPhone('android');
  const Row = rows[row];
  function Owner() {
    const [value, setValue] = useState(held);
    return <Row value={value} onChange={setValue} />;
  }
  render(<Owner />);
  const box = () => screen.getByDisplayValue(/^[^]*$/);
  expect(box().props.value).toBe(held);
  fireEvent.changeText(box(), typed);
  expect(box().props.value).toBe(shown);
  expect(toasts()).toEqual(told ? [told] : []);
});

test('letters that an input method still composes may go over the limit until the field is left', () => {
  startPhone('ios');
  const onChange = jest.fn();
  function Owner() {
    const [value, setValue] = useState('一二三四');
    onChange.mockImplementation(setValue);
    return <Name value={value} onChange={onChange} />;
  }
  render(<Owner />);
  const box = () => screen.getByLabelText('姓名');
  ['一二三四w', '一二三四wu', '一二三四五'].forEach((text) => fireEvent.changeText(box(), text));
  fireEvent(box(), 'blur');
  expect(box().props.value).toBe('一二三四五');
  expect(toasts()).toEqual([]);
  fireEvent.changeText(box(), '一二三四五wu');
  fireEvent(box(), 'blur');
  expect(box().props.value).toBe('一二三四五');
  expect(toasts()).toEqual(['姓名最多5个字']);
});
