import { FormPage, FormRows } from '../../kit/form/FormPage';
import type { ScreenProps } from '../../services/navigation/navigation';
import { openSheet } from '../../kit/pickers/openSheet';
import { useLoad } from '../../kit/loading/useLoad';
import { useSend } from '../../kit/sending/useSend';
import { queryCompanyConfig, saveLostCustomers } from '../api';
import { Note } from '../Note';
import { ConfigItem } from '../records';
import { SettingCell } from '../SettingCell';
import { stateEnum } from './stateEnum';

const choices = Object.entries(stateEnum).map(([value, text]) => ({ value, text: text! }));

const help = `提示:
1.本门店内共享：各门店只能看到本门店的失效客户，管理员账号可以看到所有门店的失效客户，对所有门店立即生效。
2.本公司内共享：所有门店的业务老师都可以看到全部门店的失效客户，立即生效。
3.打开开关后，老师会更积极地联系自己的客户，提高客户的成单率。
4.共享开启后，每天凌晨系统会把连续7天处于跟进中、且没有跟进记录的客户标记为失效，公司的其他老师即可看到并接手跟进。
5.失效客户还可以给新老师练手，客源不足时也可以回访。`;

/** Whether customers whom nobody follows are left to the other teachers. */
export function ClueLoseShareSwitch({ route }: ScreenProps<'ClueLoseShareSwitch'>) {
  const config = useLoad(queryCompanyConfig, [], { quiet: true });
  const stored = config.value?.[ConfigItem.lostCustomers]?.state;
  const state = String((config.value ? stored : route.params.state) ?? '');
  const { send } = useSend({
    send: (chosen: string) => saveLostCustomers(Number(chosen)),
    done: '更改成功',
    stays: true,
    next: (_, chosen) =>
      config.setValue({ ...config.value, [ConfigItem.lostCustomers]: { state: chosen } }),
  });
  const choose = () => openSheet(choices, state, (chosen) => void send(chosen));
  return (
    <FormPage>
      <FormRows isMenu>
        <SettingCell name="失效客户自动共享" rightName={stateEnum[state]} onPress={choose} />
      </FormRows>
      <Note>{help}</Note>
    </FormPage>
  );
}
