import { useState } from 'react';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { TextRow } from '../../../kit/form/rows';
import { whenShown, type ScreenProps } from '../../../services/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { useSend } from '../../../kit/useSend';
import { bind } from '../api';
import type { Binding } from '../records';
import { RegionRow } from './RegionRow';

const nothing: Binding = { userName: '', passWord: '', province: '', city: '', district: '' };

/** Binds the account that the company has on the ministry's platform already. */
export function BindBusiness({ navigation }: ScreenProps<'BindBusiness'>) {
  const [binding, setBinding] = useState(nothing);
  const change = (fields: Partial<Binding>) => setBinding((held) => ({ ...held, ...fields }));
  const { send } = useSend(
    () => bind(binding),
    { stays: true },
    (resultKey) =>
      whenShown(navigation, () => pageTool.navigate(navigation, 'BusinessResult', { resultKey })),
  );
  return (
    <FormPage
      footer={<PublicPageBtn btnConfig={[{ text: '绑定商务部账号', click: () => void send() }]} />}
    >
      <FormRows>
        <TextRow
          label="商务部账号"
          placeholder="请输入"
          value={binding.userName}
          onChange={(userName) => change({ userName })}
        />
        <TextRow
          label="商务部密码"
          placeholder="请输入"
          secureTextEntry
          value={binding.passWord}
          onChange={(passWord) => change({ passWord })}
        />
        <RegionRow label="公司所在城市" value={binding} onChange={change} />
      </FormRows>
    </FormPage>
  );
}
