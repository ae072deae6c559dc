/*
 * Puts the form row components into one form whose fields live in a single state object. Each
 * editable row reads its field from held and sends changes through enter, which merges them back.
 */
import { useState } from 'react';
import { FormRows } from '../../../kit/form/FormPage';
import {
  ChipsRow,
  ChooseRow,
  DateRow,
  NotesRow,
  SumRow,
  SwitchRow,
  TextRow,
} from '../../../kit/form/rows';
import type { Sample } from './sample';

const signs = ['白羊座', '金牛座', '双子座'];
const sexes = [
  { text: '男', value: 1 },
  { text: '女', value: 2 },
];

function RowsSample() {
  // The type of held is inferred from these starting values and limits what enter accepts. The
  // number 2 selects 女, so sex must match a value in sexes, not its text.
  const [held, setHeld] = useState({
    name: '王秀英',
    deposit: '',
    sign: '',
    sex: 2,
    birthday: '',
    isPublic: true,
    notes: '',
  });
  // Merges into the latest state: enter({ sex: 1 }) changes sex alone, and two calls before a
  // render both take effect.
  const enter = (fields: Partial<typeof held>) => setHeld((last) => ({ ...last, ...fields }));
  return (
    <FormRows>
      <TextRow label="姓名" required value={held.name} onChange={(name) => enter({ name })} />
      <SumRow
        label="押金"
        unit="元"
        value={held.deposit}
        onChange={(deposit) => enter({ deposit })}
      />
      <ChooseRow
        label="星座"
        options={signs}
        value={held.sign}
        onChange={(sign) => enter({ sign })}
      />
      <ChipsRow label="性别" options={sexes} value={held.sex} onChange={(sex) => enter({ sex })} />
      <DateRow label="生日" value={held.birthday} onChange={(birthday) => enter({ birthday })} />
      <SwitchRow
        label="公开简历"
        value={held.isPublic}
        onChange={(isPublic) => enter({ isPublic })}
      />
      <ChooseRow label="所属门店" value="成都高新店" />
      <NotesRow
        label="备注"
        maxLength={200}
        value={held.notes}
        onChange={(notes) => enter({ notes })}
      />
    </FormRows>
  );
}

export const rowsSamples: Sample[] = [
  { title: '文本、金额、选择、选项、日期、开关、多行文本', render: () => <RowsSample /> },
];
