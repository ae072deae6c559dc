import { useLayoutEffect } from 'react';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { ChipsRow, PhoneRow, SumRow, TextRow } from '../../kit/form/rows';
import { viewStyle } from '../../look/viewStyle';
import { useForm } from '../../kit/form/useForm';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import { withoutNulls } from '../../services/values/withoutNulls';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { isDigits } from '../../services/values/checks';
import { optionTexts } from '../../shared/worker/AuntCommonOption';
import { AuntOptionData } from '../AuntOptionData';

const nobody = { relation: '', name: '', phone: '', age: '', company: '', job: '' };
const relations = optionTexts(AuntOptionData.familyRelationList);

function missingText({ relation, name, age }: typeof nobody): string | undefined {
  if (!relation) return '请选择亲属关系';
  if (!name) return '请输入姓名';
  return age && !isDigits(age) ? '年龄格式错误' : undefined;
}

/** Enters or changes one of a worker's relatives. The opener takes her over. */
export function AddFamilyMember({ navigation, route }: ScreenProps<'AddFamilyMember'>) {
  const { index = -1, family, onSave, onDelete } = route.params;
  const isNew = index === -1;
  const { values, enter, submit } = useForm(navigation, {
    start: { ...nobody, ...withoutNulls(family ?? {}) },
    refusal: missingText,
    tell: (member) => onSave?.(member, index),
  });

  useLayoutEffect(
    () => navigation.setOptions({ title: `${isNew ? '添加' : '编辑'}家庭成员` }),
    [navigation, isNew],
  );
  useHeaderButton(navigation, isNew ? undefined : '删除', viewStyle.font.color.red, () =>
    leaveWith(navigation, () => onDelete?.(family!, index)),
  );

  const bind = (field: keyof typeof nobody) => ({
    value: values[field],
    onChange: (text: string) => enter({ [field]: text }),
  });

  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '保存', click: submit }]} />}>
      <FormRows>
        <ChipsRow label="关系" isLarge options={relations} {...bind('relation')} />
        <TextRow label="姓名" maxLength={20} {...bind('name')} />
        <PhoneRow takesLandline label="联系电话" {...bind('phone')} />
        <SumRow isWhole label="年龄" maxLength={3} unit="岁" {...bind('age')} />
        <TextRow label="工作单位" maxLength={50} {...bind('company')} />
        <TextRow label="职务" maxLength={30} {...bind('job')} />
      </FormRows>
    </FormPage>
  );
}
