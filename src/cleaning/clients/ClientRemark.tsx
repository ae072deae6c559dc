import { useState } from 'react';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { NotesRow } from '../../kit/form/rows';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useNavigatorBgColor } from '../../kit/useNavigatorBgColor';
import { goBack, whenShown, type ScreenProps } from '../../services/navigation';
import { useSend } from '../../kit/useSend';
import { updateClientRemark } from './api';
import { BottomConfirmBar } from '../pieces/BottomConfirmBar';

const { main, white } = viewStyle.font.color;

/** What the shop notes of a client. */
export function ClientRemark({ navigation, route }: ScreenProps<'ClientRemark'>) {
  const { id, phone = '', content = '', callback } = route.params;
  const [remark, setRemark] = useState(content);
  useNavigatorBgColor(navigation, main, white);
  useAskToLeave(navigation, { remark });
  const { send } = useSend(
    () => updateClientRemark(id, phone, remark),
    { loading: '保存中...' },
    () => {
      callback?.();
      whenShown(navigation, () => goBack(navigation));
    },
  );
  return (
    <FormPage footer={<BottomConfirmBar onPress={() => void send()} />}>
      <FormRows>
        <NotesRow
          label="商家备注"
          placeholder="请输入备注信息"
          maxLength={200}
          value={remark}
          onChange={setRemark}
        />
      </FormRows>
    </FormPage>
  );
}
