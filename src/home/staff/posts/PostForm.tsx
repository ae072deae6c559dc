import { useState } from 'react';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { SelectBoxGrid } from '../../../kit/form/items/SelectBoxGrid';
import { MessageTips } from '../../../services/MessageTips';
import { leaveWhenShown, type Navigation } from '../../../services/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { useSend } from '../../../kit/useSend';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { ChooseRow, NotesRow, TextRow } from '../../../kit/form/rows';
import { savePost } from '../api';
import type { PostAuthRecord } from '../records';
import { dataScopes, scopeToEdit } from './dataScope';
import { chosenPermissions, powerIdList, prepareTree } from './powerTree';

interface PostFormProps {
  navigation: Navigation;
  id?: PostAuthRecord['id'];
  /** The post as it was; nothing for a new one. */
  post?: PostAuthRecord;
  onSaved?: () => void;
}

const PAUSE = 1000;

export function PostForm({ navigation, id, post, onSaved }: PostFormProps) {
  const [name, setName] = useState(post?.name ?? '');
  const [remark, setRemark] = useState(post?.remark ?? '');
  const [scope, setScope] = useState(() => (post ? scopeToEdit(post.haveRight) : dataScopes[0]));
  const [permissions, setPermissions] = useState(() =>
    chosenPermissions(prepareTree(post?.treeContainer)),
  );
  const [isChoosingScope, setChoosingScope] = useState(false);

  const choosePermissions = () =>
    pageTool.navigate(navigation, 'PostAuthConfig', {
      checkedDataListId: permissions,
      callback: setPermissions,
    });

  function missingText(): string | undefined {
    if (!name.trim()) return '请输入岗位名称';
    if (name.length > 20) return '岗位名称最多20个字';
    if (!scope) return '请选择数据权限';
    if (!permissions.length) return '请配置操作权限';
    return undefined;
  }

  const { send } = useSend(
    () =>
      savePost({
        id,
        haveRight: Number(scope!.value),
        name,
        powerIdList: powerIdList(permissions),
        remark,
      }),
    { loading: '保存中...' },
    () => {
      setTimeout(() => MessageTips.showTips('保存成功'), PAUSE);
      leaveWhenShown(navigation, PAUSE);
      onSaved?.();
    },
  );
  function save() {
    const missing = missingText();
    if (missing) MessageTips.showTips(missing);
    else void send();
  }

  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '确认', click: save }]} />}>
      <FormRows>
        <TextRow label="岗位名称" required placeholder="请输入" value={name} onChange={setName} />
        <ChooseRow
          label="数据权限"
          required
          value={scope?.text}
          placeholder="请选择数据权限"
          onPress={() => setChoosingScope(true)}
        />
        <ChooseRow
          label="权限配置"
          required
          value={permissions.length ? `已选${permissions.length}项` : ''}
          placeholder="配置操作权限"
          onPress={choosePermissions}
        />
      </FormRows>
      <FormRows>
        <NotesRow
          label="备注"
          placeholder="备注一下吧"
          maxLength={200}
          value={remark}
          onChange={setRemark}
        />
      </FormRows>
      <SelectBoxGrid
        visible={isChoosingScope}
        type="single"
        title="数据权限"
        dataSource={dataScopes}
        value={scope ? [scope] : []}
        onSelect={([chosen]) => chosen && setScope(chosen)}
        onCancel={() => setChoosingScope(false)}
      />
    </FormPage>
  );
}
