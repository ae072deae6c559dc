import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { ChooseRow, SwitchRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { useForm } from '../../kit/form/useForm';
import { useLoad } from '../../kit/loading/useLoad';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation/navigation';
import { myShop } from '../../services/login/session';
import { pageTool } from '../../services/publicTool/pageTool';
import { isEmpty } from '../../services/values/checks';
import { queryCollectionAccounts, saveCollectionAccount } from '../api';
import type { CollectionAccount } from '../records';
import { CollectionAccountRow, NAME_MISSING, takesCode } from './CollectionAccountRow';

/** In use, and for the user's own shop: else no payment could be booked to it. */
const newAccount = (): CollectionAccount => ({ isOpen: '1', applyShopList: [myShop().id] });

/** Adds a collection account, or edits one. */
export function EditFundSetting({ navigation, route }: ScreenProps<'EditFundSetting'>) {
  const { title, setting } = route.params;
  const accounts = useLoad(queryCollectionAccounts, setting?.id && [], { quiet: true });
  const stored = accounts.value?.find((each) => isSame(each.id, setting.id));
  const {
    values: account,
    enter,
    submit,
    hold,
  } = useForm(navigation, {
    start: stored ?? (setting?.id ? setting : { ...newAccount(), ...setting }),
    record: setting?.id ? accounts : undefined,
    labels: { payTypeName: '账户名称', qrcode: () => '收款二维码换了' },
    refusal: ({ payTypeName }) => (isEmpty(payTypeName) ? NAME_MISSING : undefined),
    send: (typed: CollectionAccount, _isCode: boolean) => saveCollectionAccount(typed),
    done: (isCode) => (isCode ? '修改成功' : setting?.id ? '操作成功' : ''),
    stays: true,
    next: (_typed, _answer, isCode) => isCode || leaveWhenShown(navigation, 0),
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
            hold={hold}
            changeItem={({ qrcode, qrcodeIsOpen }) => {
              enter({ qrcode, qrcodeIsOpen });
              // Clients may pay to it from now on, with all that was typed until then.
              if (id) submit(true);
            }}
          />
        )}
        <ChooseRow
          label="适用门店"
          value={applyShopList && `${applyShopList.length}家`}
          onPress={chooseShops}
        />
      </FormRows>
      <SubmitButton title="保存" style={styles.save} onPress={() => submit(false)} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  save: { marginTop: viewStyle.space.wide, marginHorizontal: viewStyle.space.edge },
});
