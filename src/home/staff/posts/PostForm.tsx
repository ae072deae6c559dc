import { useMemo, useState } from 'react';
import { PublicPageBtn } from '../../../kit/buttons/PublicPageBtn';
import { SelectBoxGrid } from '../../../kit/form/items/SelectBoxGrid';
import type { Navigation } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { isEmpty } from '../../../services/values/checks';
import { graphemesOf } from '../../../services/values/graphemes';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { ChooseRow, NotesRow, TextRow } from '../../../kit/form/rows';
import { useForm, type StoredRecord } from '../../../kit/form/useForm';
import { savePost } from '../api';
import type { PostAuthRecord } from '../records';
import { dataScopes, scopeOf } from './dataScope';
import { chosenPermissions, powerIdList, prepareTree } from './powerTree';

interface PostFormProps {
  navigation: Navigation;
  id?: PostAuthRecord['id'];
  /** The post as it was; nothing for a new one. */
  post?: PostAuthRecord;
  /** Where that is stored. */
  record: StoredRecord;
  onSaved?: () => void;
}

export function PostForm({ navigation, id, post, record, onSaved }: PostFormProps) {
  const { values, enter, submit } = useForm(navigation, {
    start: useMemo(
      () => ({
        name: post?.name ?? '',
        remark: post?.remark ?? '',
        scope: post ? scopeOf(post.haveRight) : dataScopes[0],
        permissions: chosenPermissions(prepareTree(post?.treeContainer)),
      }),
      [post],
    ),
    record,
    labels: {
      name: '岗位名称',
      scope: (now) => `数据权限改为“${now?.text ?? '暂无'}”`,
      remark: '备注',
    },
    refusal(held) {
      if (isEmpty(held.name)) return '请输入岗位名称';
      if (held.name !== post?.name && graphemesOf(held.name).length > 20)
        return '岗位名称最多20个字';
      if (!held.scope) return '请选择数据权限';
      return held.permissions.length ? undefined : '请配置操作权限';
    },
    send: (held) =>
      savePost({
        id,
        haveRight: Number(held.scope!.value),
        name: held.name,
        powerIdList: powerIdList(held.permissions),
        remark: held.remark,
      }),
    loading: '保存中...',
    done: '保存成功',
    tell: () => onSaved?.(),
  });
  const { scope, permissions } = values;
  const [isChoosingScope, setChoosingScope] = useState(false);

  const choosePermissions = () =>
    pageTool.navigate(navigation, 'PostAuthConfig', {
      checkedDataListId: permissions,
      callback: (chosen) => enter({ permissions: chosen }),
    });

  return (
    <FormPage footer={<PublicPageBtn needWhiteBg btnConfig={[{ text: '确认', click: submit }]} />}>
      <FormRows>
        <TextRow
          label="岗位名称"
          required
          placeholder="请输入"
          value={values.name}
          onChange={(name) => enter({ name })}
        />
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
          value={values.remark}
          onChange={(remark) => enter({ remark })}
        />
      </FormRows>
      <SelectBoxGrid
        visible={isChoosingScope}
        type="single"
        title="数据权限"
        dataSource={dataScopes}
        value={scope ? [scope] : []}
        onSelect={([chosen]) => chosen && enter({ scope: chosen })}
        onCancel={() => setChoosingScope(false)}
      />
    </FormPage>
  );
}
