import { FormPage, FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { useLoad } from '../../kit/loading/useLoad';
import { viewStyle } from '../../look/viewStyle';
import { useHeaderButton } from '../../kit/bars/useHeaderButton';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { queryMe, saveMe } from '../../services/staff';
import { Note } from '../Note';

/** How shared pages call the signed-in employee. */
export function EditCall({ navigation, route }: ScreenProps<'EditCall'>) {
  const stored = useLoad(queryMe, [], { quiet: true });
  const { values, enter, submit } = useForm(navigation, {
    start: { name: stored.value?.name ?? route.params.name ?? '' },
    record: stored,
    labels: { name: '对外称呼' },
    send: ({ name }) => saveMe({ name }),
    done: '修改成功',
    next: () => pageTool.navigate(navigation, 'PersonSetting'),
  });
  useHeaderButton(navigation, '确定', viewStyle.font.color.main, submit);
  return (
    <FormPage>
      <FormRows>
        <TextRow
          label="对外称呼"
          value={values.name}
          maxLength={20}
          autoFocus
          onChange={(name) => enter({ name })}
        />
      </FormRows>
      <Note>不超过10个字。</Note>
    </FormPage>
  );
}
