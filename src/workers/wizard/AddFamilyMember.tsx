import { useLayoutEffect, useState } from 'react';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { phoneNumber } from '../../kit/form/items/inputText';
import { TextRow } from '../../kit/form/rows';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useHeaderButton } from '../../kit/useHeaderButton';
import { MessageTips } from '../../services/MessageTips';
import { leaveWith, type ScreenProps } from '../../services/navigation';
import { isNumber } from '../../services/checks';
import { optionRows } from '../../shared/worker/AuntCommonOption';
import { AuntOptionData } from '../AuntOptionData';
import type { FamilyMember } from '../../shared/worker/records';
import { TextChips } from './steps/TextChips';

const relations = optionRows(AuntOptionData.familyRelationList);

function missingText({ relation, name, age }: Required<FamilyMember>): string | undefined {
  if (!relation) return '请选择亲属关系';
  if (!name) return '请输入姓名';
  return age && !isNumber(age) ? '年龄格式错误' : undefined;
}

/** Enters or changes one of a worker's relatives. The opener takes her over. */
export function AddFamilyMember({ navigation, route }: ScreenProps<'AddFamilyMember'>) {
  const { index = -1, family, onSave, onDelete } = route.params;
  const isNew = index === -1;
  const [member, setMember] = useState<Required<FamilyMember>>({
    relation: family?.relation ?? '',
    name: family?.name ?? '',
    phone: family?.phone ?? '',
    age: family?.age ?? '',
    company: family?.company ?? '',
    job: family?.job ?? '',
  });
  useAskToLeave(navigation, member);

  function save() {
    const missing = missingText(member);
    if (missing) MessageTips.showTips(missing);
    else leaveWith(navigation, () => onSave?.(member, index));
  }

  useLayoutEffect(
    () => navigation.setOptions({ title: `${isNew ? '添加' : '编辑'}家庭成员` }),
    [navigation, isNew],
  );
  useHeaderButton(navigation, isNew ? undefined : '删除', viewStyle.font.color.red, () =>
    leaveWith(navigation, () => onDelete?.(family!, index)),
  );

  const bind = (field: keyof FamilyMember) => ({
    value: member[field],
    onChange: (text: string) => setMember((held) => ({ ...held, [field]: text })),
  });

  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '保存', click: save }]} />}>
      <FormRows>
        <TextChips
          label="关系"
          options={relations}
          value={member.relation}
          onChange={(relation) => setMember({ ...member, relation })}
        />
        <TextRow label="姓名" maxLength={20} {...bind('name')} />
        <TextRow
          label="联系电话"
          keyboardType="numeric"
          accept={phoneNumber}
          maxLength={11}
          {...bind('phone')}
        />
        <TextRow label="年龄" keyboardType="numeric" maxLength={3} unit="岁" {...bind('age')} />
        <TextRow label="工作单位" maxLength={50} {...bind('company')} />
        <TextRow label="职务" maxLength={30} {...bind('job')} />
      </FormRows>
    </FormPage>
  );
}
