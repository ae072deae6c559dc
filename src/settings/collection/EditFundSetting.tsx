import { useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { ChooseRow, SwitchRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { useForm } from '../../kit/form/useForm';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/isSame';
import type { ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { isEmpty } from '../../services/checks';
import type { CollectionAccount } from '../records';
import { CollectionAccountRow, NAME_MISSING, takesCode } from './CollectionAccountRow';
import { storeAccount } from './storeAccount';

/** Adds a collection account, or edits one. */
export function EditFundSetting({ navigation, route }: ScreenProps<'EditFundSetting'>) {
  const { title, setting } = route.params;
  const [stored, setStored] = useState<CollectionAccount>(setting ?? {});
  const {
    values: account,
    enter,
    submit,
    hold,
  } = useForm(navigation, {
    start: stored,
    refusal: ({ payTypeName }) => (isEmpty(payTypeName) ? NAME_MISSING : undefined),
    send: (typed) => storeAccount(typed, stored, setStored),
    done: setting?.id ? '操作成功' : undefined,
    pause: 0,
  });
  const { id, applyShopList } = account;
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  const chooseShops = () =>
    pageTool.navigate(navigation, 'SelectShop', {
      params: applyShopList ?? [],
      callback(_kind, choices) {
        const shops: { shopId: string; value: number }[] = JSON.parse(choices);
        const chosen = shops.filter(({ value }) => isSame(value, 1));
        enter({ applyShopList: chosen.map(({ shopId }) => shopId) });
      },
    });

  return (
    <FormPage>
      <FormRows>
        <SwitchRow
          label="是否打开此收款账户"
          value={isSame(account.isOpen, 1)}
          onChange={(isOn) => enter({ isOpen: isOn ? '1' : '0' })}
        />
        <TextRow
          label="收款账户类型名称"
          required
          placeholder="请输入名称"
          maxLength={20}
          value={account.payTypeName}
          onChange={(payTypeName) => enter({ payTypeName })}
        />
        {takesCode(account) && (
          <CollectionAccountRow
            isEdit
            leftName="收款二维码"
            source={account}
            stored={stored}
            hold={hold}
            // Its row has stored an account that is there, with all that was typed until then.
            changeItem={
              id ? setStored : ({ qrcode, qrcodeIsOpen }) => enter({ qrcode, qrcodeIsOpen })
            }
          />
        )}
        <ChooseRow
          label="适用门店"
          value={applyShopList && `${applyShopList.length}家`}
          onPress={chooseShops}
        />
      </FormRows>
      <SubmitButton title="保存" style={styles.save} onPress={submit} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  save: { marginTop: viewStyle.space.wide, marginHorizontal: viewStyle.space.edge },
});
