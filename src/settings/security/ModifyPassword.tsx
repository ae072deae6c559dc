import { MessageTips } from '../../services/feedback/MessageTips';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { isEmpty } from '../../services/values/checks';
import { useSend } from '../../kit/sending/useSend';
import { changePassword } from '../api';
import { PasswordForm } from './PasswordForm';

/** Changes the password of the signed-in employee, who has just proved that he holds the phone. */
export function ModifyPassword({ navigation }: ScreenProps<'ModifyPassword'>) {
  const { send } = useSend({
    send: changePassword,
    loading: '保存中...',
    done: '修改成功',
    check: '下次登录请先试新密码，不行再用原密码',
    next: () => pageTool.navigate(navigation, 'PersonSetting'),
  });
  function save(password: string) {
    if (isEmpty(password)) MessageTips.showTips('请输入新密码');
    else if (/^[a-z\d]{6,20}$/i.test(password)) void send(password);
    else MessageTips.showTips('新密码只能字母或数字6~20位');
  }
  return <PasswordForm onDone={save} />;
}
