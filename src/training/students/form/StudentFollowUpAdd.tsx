import { useLayoutEffect } from 'react';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { ChooseRow, NotesRow, PhoneRow, TextRow } from '../../../kit/form/rows';
import { useForm } from '../../../kit/form/useForm';
import { useLoad } from '../../../kit/loading/useLoad';
import { isSameRecord } from '../../../services/values/isSameRecord';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { DictionaryType, queryStudent, saveStudent } from '../api';
import { DictionaryRow } from './DictionaryRow';
import { draftOf, fieldsOf, missingIn } from './studentDraft';

const nothing = draftOf({});

/** Enters a student as a lead of the company, or corrects one. */
export function StudentFollowUpAdd({ navigation, route }: ScreenProps<'StudentFollowUpAdd'>) {
  const { student: given, source, callback } = route.params;
  const stored = useLoad(queryStudent, given?.studentId && [given.studentId], { quiet: true });
  const student = stored.value ?? given;
  const title = student ? '编辑线索' : '新增线索';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  const {
    values: draft,
    enter,
    submit,
  } = useForm(navigation, {
    start: draftOf(student ?? { source }),
    record: stored,
    labels: {
      name: '姓名',
      phone: '电话',
      source: '来源',
      owner: (now) => `归属改为“${now?.name || '暂无'}”`,
      remark: '备注',
    },
    refusal: missingIn,
    send: (entered) => saveStudent(fieldsOf(entered), student?.studentId),
    done: '保存成功',
    tell: () => callback?.(),
    question: '您的信息还没有保存，确认要退出吗？',
    isBegun: (entered) => !isSameRecord(entered, nothing),
  });

  const chooseOwner = () =>
    pageTool.navigate(navigation, 'StaffSelect', {
      selectStaffId: draft.owner ? [draft.owner.id] : [],
      callback: ([employee]) =>
        employee && enter({ owner: { id: employee.id, name: employee.name ?? '' } }),
    });

  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '保存', click: submit }]} />}>
      <FormRows>
        <DictionaryRow
          type={DictionaryType.source}
          chosen={draft.source ? [draft.source] : []}
          onChoose={([chosen = '']) => enter({ source: chosen })}
        />
        <DictionaryRow
          type={DictionaryType.course}
          chosen={draft.courses}
          onChoose={(courses) => enter({ courses })}
        />
        <TextRow
          label="姓名"
          required
          placeholder="请输入"
          maxLength={20}
          value={draft.name}
          onChange={(name) => enter({ name })}
        />
        <PhoneRow
          takesLandline
          label="电话"
          required
          placeholder="请输入"
          value={draft.phone}
          onChange={(phone) => enter({ phone })}
        />
        <ChooseRow label="归属" value={draft.owner?.name} onPress={chooseOwner} />
        <NotesRow
          label="备注"
          maxLength={200}
          value={draft.remark}
          onChange={(remark) => enter({ remark })}
          height={200}
        />
      </FormRows>
    </FormPage>
  );
}
