import { useState } from 'react';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/useHeaderButton';
import { whenShown, type ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { saveMe } from '../../services/staff';
import { useSend } from '../../kit/useSend';
import { Note } from '../Note';

/** How shared pages call the signed-in employee. */
export function EditCall({ navigation, route }: ScreenProps<'EditCall'>) {
  const [name, setName] = useState(route.params.name ?? '');
  const { send } = useSend(
    () => saveMe({ name }),
    { done: '修改成功' },
    () => whenShown(navigation, () => pageTool.navigate(navigation, 'PersonSetting')),
  );
  useHeaderButton(navigation, '确定', viewStyle.font.color.main, () => void send());
  return (
    <FormPage>
      <FormRows>
        <TextRow label="对外称呼" value={name} maxLength={20} autoFocus onChange={setName} />
      </FormRows>
      <Note>不超过10个字。</Note>
    </FormPage>
  );
}
