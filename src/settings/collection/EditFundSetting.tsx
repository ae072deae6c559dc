import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { ChooseRow, SwitchRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { isEmpty } from '../../services/checks';
import { useSend } from '../../kit/useSend';
import { saveCollectionAccount } from '../api';
import type { CollectionAccount } from '../records';
import { CollectionAccountRow, NAME_MISSING, takesCode } from './CollectionAccountRow';

/** Adds a collection account, or edits one. */
export function EditFundSetting({ navigation, route }: ScreenProps<'EditFundSetting'>) {
  const { title, setting } = route.params;
  const [account, setAccount] = useState<CollectionAccount>(setting ?? {});
  const change = (fields: CollectionAccount) => setAccount((held) => ({ ...held, ...fields }));
  const { id, payTypeName, isOpen, applyShopList, qrcode } = account;
  // The code of an account that is there has been stored by its row.
  useAskToLeave(navigation, { payTypeName, isOpen, applyShopList, qrcode: id ? '' : qrcode });
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  const { send } = useSend(
    () => saveCollectionAccount(account),
    { done: id ? '操作成功' : undefined },
    () => leaveWhenShown(navigation, 0),
  );
  const save = () => (isEmpty(payTypeName) ? MessageTips.showTips(NAME_MISSING) : void send());

  const chooseShops = () =>
    pageTool.navigate(navigation, 'SelectShop', {
      params: applyShopList ?? [],
      callback(_kind, choices) {
        const shops: { shopId: string; value: number }[] = JSON.parse(choices);
        const chosen = shops.filter(({ value }) => isSame(value, 1));
        change({ applyShopList: chosen.map(({ shopId }) => shopId) });
      },
    });

  return (
    <FormPage>
      <FormRows>
        <SwitchRow
          label="是否打开此收款账户"
          value={isSame(isOpen, 1)}
          onChange={(isOn) => change({ isOpen: isOn ? '1' : '0' })}
        />
        <TextRow
          label="收款账户类型名称"
          required
          placeholder="请输入名称"
          maxLength={20}
          value={payTypeName}
          onChange={(text) => change({ payTypeName: text })}
        />
        {takesCode(account) && (
          <CollectionAccountRow
            isEdit
            leftName="收款二维码"
            source={account}
            // What was typed since stays.
            changeItem={(changed) =>
              change({ qrcode: changed.qrcode, qrcodeIsOpen: changed.qrcodeIsOpen })
            }
          />
        )}
        <ChooseRow
          label="适用门店"
          value={applyShopList && `${applyShopList.length}家`}
          onPress={chooseShops}
        />
      </FormRows>
      <SubmitButton title="保存" style={styles.save} onPress={save} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  save: { marginTop: viewStyle.space.wide, marginHorizontal: viewStyle.space.edge },
});
