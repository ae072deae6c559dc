import { viewStyle } from '../../look/viewStyle';
import { useNavigatorBgColor } from '../../kit/bars/useNavigatorBgColor';
import type { ScreenProps } from '../../services/navigation/navigation';
import { RemarkForm } from '../pieces/RemarkForm';
import { queryClient, updateClientRemark } from './api';

const { main, white } = viewStyle.font.color;

/** What the shop notes of a client. */
export function ClientRemark({ navigation, route }: ScreenProps<'ClientRemark'>) {
  const { id, phone = '', content, callback } = route.params;
  useNavigatorBgColor(navigation, main, white);
  return (
    <RemarkForm
      navigation={navigation}
      title="商家备注"
      placeholder="请输入备注信息"
      remark={content}
      read={() => queryClient(id)}
      remarkOf={({ remark }) => remark}
      save={async (remark) => {
        // It is stored along with the remark, and a colleague may have corrected it.
        const client = await queryClient(id);
        await updateClientRemark(id, client?.phone ?? phone, remark);
      }}
      ending={{ loading: '保存中...', pause: 0, tell: () => callback?.() }}
    />
  );
}
