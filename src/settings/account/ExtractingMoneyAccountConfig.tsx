import { StyleSheet } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { plainCode } from '../../kit/form/items/inputText';
import { TextRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';

/** The Alipay account that a withdrawal goes to. It is kept nowhere. */
export function ExtractingMoneyAccountConfig({
  navigation,
}: ScreenProps<'ExtractingMoneyAccountConfig'>) {
  const { values, enter, submit } = useForm(navigation, {
    start: { accountName: '', accountNumber: '' },
    refusal({ accountName, accountNumber }) {
      if (!accountName.trim()) return '请输入支付宝姓名';
      return accountNumber.trim() ? undefined : '请输入支付宝账号';
    },
    next: (account) => pageTool.navigate(navigation, 'ExtractingMoneyAccountConfigSave', account),
  });
  return (
    <FormPage>
      <FormRows>
        <TextRow
          label="支付宝姓名"
          placeholder="请输入支付宝姓名"
          value={values.accountName}
          onChange={(accountName) => enter({ accountName })}
        />
        <TextRow
          label="支付宝账号"
          placeholder="请输入支付宝账号"
          accept={plainCode}
          value={values.accountNumber}
          onChange={(accountNumber) => enter({ accountNumber })}
        />
      </FormRows>
      <SubmitButton title="下一步" style={styles.button} onPress={submit} />
    </FormPage>
  );
}

const { space } = viewStyle;

const styles = StyleSheet.create({
  button: { marginTop: space.wide, marginHorizontal: space.edge },
});
