import { useLayoutEffect, useState } from 'react';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { ChooseRow, NotesRow, TextRow } from '../../../kit/form/rows';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { phoneNumber } from '../../../kit/form/items/inputText';
import { useAskToLeave } from '../../../kit/useAskToLeave';
import { MessageTips } from '../../../services/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../../services/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { useSend } from '../../../kit/useSend';
import { DictionaryType, saveStudent } from '../api';
import { draftOf, fieldsOf, missingIn, type StudentDraft } from './studentDraft';
import { DictionaryRow } from './DictionaryRow';

const nothing = draftOf({});

/** Enters a student as a lead of the company, or corrects one. */
export function StudentFollowUpAdd({ navigation, route }: ScreenProps<'StudentFollowUpAdd'>) {
  const { student, source, callback } = route.params;
  const [draft, setDraft] = useState(() => draftOf(student ?? { source }));
  const change = (fields: Partial<StudentDraft>) => setDraft((held) => ({ ...held, ...fields }));
  const title = student ? '编辑线索' : '新增线索';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useAskToLeave(navigation, draft, '您的信息还没有保存，确认要退出吗？', nothing);

  const { send } = useSend(
    () => saveStudent(fieldsOf(draft), student?.studentId),
    { done: '保存成功' },
    () => {
      callback?.();
      leaveWhenShown(navigation);
    },
  );
  function save() {
    const missing = missingIn(draft);
    if (missing) MessageTips.showTips(missing);
    else void send();
  }
  const chooseOwner = () =>
    pageTool.navigate(navigation, 'StaffSelect', {
      selectStaffId: draft.owner ? [draft.owner.id] : [],
      callback: ([employee]) =>
        employee && change({ owner: { id: employee.id, name: employee.name ?? '' } }),
    });

  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '保存', click: save }]} />}>
      <FormRows>
        <DictionaryRow
          type={DictionaryType.source}
          chosen={draft.source ? [draft.source] : []}
          onChoose={([chosen = '']) => change({ source: chosen })}
        />
        <DictionaryRow
          type={DictionaryType.course}
          chosen={draft.courses}
          onChoose={(courses) => change({ courses })}
        />
        <TextRow
          label="姓名"
          required
          placeholder="请输入"
          maxLength={20}
          value={draft.name}
          onChange={(name) => change({ name })}
        />
        <TextRow
          label="电话"
          required
          placeholder="请输入"
          keyboardType="numeric"
          maxLength={11}
          accept={phoneNumber}
          value={draft.phone}
          onChange={(phone) => change({ phone })}
        />
        <ChooseRow label="归属" value={draft.owner?.name} onPress={chooseOwner} />
        <NotesRow
          label="备注"
          maxLength={200}
          value={draft.remark}
          onChange={(remark) => change({ remark })}
          height={200}
        />
      </FormRows>
    </FormPage>
  );
}
