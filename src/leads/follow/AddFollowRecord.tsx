import { useState } from 'react';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { ChipsRow, TextRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { viewStyle } from '../../look/viewStyle';
import { dayjs } from '../../services/values/dates';
import { isSame } from '../../services/values/isSame';
import { joined } from '../../services/values/joined';
import type { ScreenProps } from '../../services/navigation/navigation';
import { ClueState, clueStateOptions } from '../../shared/lead/clueState';
import { createClueFollow } from '../../shared/lead/api';
import { stillSeen } from '../stillSeen';

const reasons = ['客户不需要了', '用其他家政公司', '联系不到客户', '无法匹配需求', '签单失败'];

const REQUIRED = '(必填)';

function remarkHint(state: string): string {
  if (isSame(state, ClueState.signed)) return `请填写签约信息${REQUIRED}`;
  if (isSame(state, ClueState.lapsed)) return `请填写失效原因的备注${REQUIRED}`;
  return `请填写跟进备注${REQUIRED}`;
}

/** Notes what has become of a lead, above all why it has lapsed. */
export function AddFollowRecord({ navigation, route }: ScreenProps<'AddFollowRecord'>) {
  const { clueDetail, callback } = route.params;
  /** The lead as the user knows it. */
  const [seen, setSeen] = useState(clueDetail);
  const [openedAt] = useState(() => dayjs().format('YYYY-MM-DD HH:mm:ss'));
  const { values, enter, submit } = useForm(navigation, {
    start: { clueState: String(ClueState.lapsed), invalidReason: reasons[0]!, content: '' },
    typed: ({ content }) => ({ content }),
    refusal({ clueState, content }) {
      if (!clueDetail?.id) return '没有客户信息，请从客户详情重新进入';
      return content.trim() ? undefined : remarkHint(clueState).replace(REQUIRED, '');
    },
    async send(follow) {
      await stillSeen(seen, '请核对后再保存', follow.clueState, setSeen);
      await createClueFollow({ clueId: clueDetail.id, ...follow });
    },
    loading: '保存中...',
    done: '保存成功',
    tell: () => callback?.(true),
  });

  const { customerName, customerPhone } = clueDetail ?? {};
  return (
    <FormPage>
      <FormRows>
        <TextRow
          label="客户"
          editable={false}
          grows
          value={joined([customerName, customerPhone && `(${customerPhone})`], '')}
        />
        <TextRow label="时间" editable={false} value={openedAt} />
        <ChipsRow
          label="状态"
          required
          options={clueStateOptions}
          value={values.clueState}
          onChange={(clueState) => enter({ clueState })}
        />
        {isSame(values.clueState, ClueState.lapsed) && (
          <ChipsRow
            label="失效原因"
            columns={2}
            options={reasons}
            value={values.invalidReason}
            onChange={(invalidReason) => enter({ invalidReason })}
          />
        )}
        <TextRow
          label="备注"
          required
          placeholder={remarkHint(values.clueState)}
          maxLength={1000}
          value={values.content}
          onChange={(content) => enter({ content })}
        />
      </FormRows>
      <SubmitButton title="保存" onPress={submit} style={saveButton} />
    </FormPage>
  );
}

const saveButton = {
  marginTop: viewStyle.space.wide,
  marginHorizontal: viewStyle.space.edge,
};
