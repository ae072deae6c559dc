import { useState } from 'react';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { SelectBoxFormLine } from '../../kit/form/items/SelectBoxFormLine';
import { viewStyle } from '../../look/viewStyle';
import { dayjs } from '../../services/dates';
import { isSame } from '../../services/isSame';
import { joined } from '../../services/joined';
import { MessageTips } from '../../services/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { useSend } from '../../kit/useSend';
import { ClueState } from '../../shared/lead/clueState';
import { clueTool } from '../clueTool';
import { createClueFollow } from '../../shared/lead/api';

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
  const [openedAt] = useState(() => dayjs().format('YYYY-MM-DD HH:mm:ss'));
  const [clueState, setClueState] = useState(String(ClueState.lapsed));
  const [invalidReason, setInvalidReason] = useState(reasons[0]!);
  const [content, setContent] = useState('');
  const hint = remarkHint(clueState);

  const { send } = useSend(
    () => createClueFollow({ clueId: clueDetail.id, clueState, invalidReason, content }),
    { loading: '保存中...', done: '保存成功' },
    () => {
      leaveWhenShown(navigation);
      callback?.(true);
    },
  );
  const save = () => {
    if (content.trim()) void send();
    else MessageTips.showTips(hint.replace(REQUIRED, ''));
  };

  const { customerName, customerPhone } = clueDetail ?? {};
  return (
    <FormPage>
      <FormRows>
        <TextRow
          label="客户"
          editable={false}
          value={joined([customerName, customerPhone && `(${customerPhone})`], '')}
        />
        <TextRow label="时间" editable={false} value={openedAt} />
        <SelectBoxFormLine
          labText="状态"
          require
          dataSource={clueTool.getStateDataList()}
          value={clueState}
          onSelect={({ value }) => setClueState(value)}
        />
        {isSame(clueState, ClueState.lapsed) && (
          <SelectBoxFormLine
            labText="失效原因"
            lineLimitSize={2}
            dataSource={reasons.map((text) => ({ text, value: text }))}
            value={invalidReason}
            onSelect={({ text }) => setInvalidReason(text)}
          />
        )}
        <TextRow
          label="备注"
          required
          placeholder={hint}
          maxLength={1000}
          value={content}
          onChange={setContent}
        />
      </FormRows>
      <SubmitButton title="保存" onPress={save} style={saveButton} />
    </FormPage>
  );
}

const saveButton = {
  marginTop: viewStyle.space.wide,
  marginHorizontal: viewStyle.space.edge,
};
