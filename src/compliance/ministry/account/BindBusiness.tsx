/*
 * Takes an existing ministry account, its password and the company's region, and sends them
 * through bind. The key that comes back goes to the BusinessResult screen, which also receives a
 * callback for failure. That callback fills this form again, so the user can correct the input
 * instead of typing it anew.
 */
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { RegionRow, TextRow } from '../../../kit/form/rows';
import { useForm } from '../../../kit/form/useForm';
import { type ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { bind } from '../api';

/**
 * The blank form, used both at the start and as the base to which a failed binding returns.
 */
const nothing = { userName: '', passWord: '', province: '', city: '', district: '' };

/** Binds the account that the company has on the ministry's platform already. */
export function BindBusiness({ navigation }: ScreenProps<'BindBusiness'>) {
  const { values, enter, settle, submit } = useForm(navigation, {
    start: nothing,
    send: bind,
    stays: true,
    next: (sent, resultKey) =>
      pageTool.navigate(navigation, 'BusinessResult', {
        resultKey,
        onFailed() {
          // The blank values come first and the sent ones are laid over them, so the rows end up
          // with what the user had typed.
          settle(nothing);
          enter(sent);
        },
      }),
  });
  return (
    <FormPage footer={<PublicPageBtn btnConfig={[{ text: '绑定商务部账号', click: submit }]} />}>
      <FormRows>
        <TextRow
          label="商务部账号"
          placeholder="请输入"
          value={values.userName}
          onChange={(userName) => enter({ userName })}
        />
        <TextRow
          label="商务部密码"
          placeholder="请输入"
          secureTextEntry
          value={values.passWord}
          onChange={(passWord) => enter({ passWord })}
        />
        <RegionRow label="公司所在城市" value={values} onChange={enter} />
      </FormRows>
    </FormPage>
  );
}
