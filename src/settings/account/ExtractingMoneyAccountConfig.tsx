import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/MessageTips';
import type { ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';

/** The Alipay account that a withdrawal goes to. It is kept nowhere. */
export function ExtractingMoneyAccountConfig({
  navigation,
}: ScreenProps<'ExtractingMoneyAccountConfig'>) {
  const [accountName, setAccountName] = useState('');
  const [accountNumber, setAccountNumber] = useState('');

  function goOn() {
    if (!accountName.trim()) return MessageTips.showTips('请输入支付宝姓名');
    if (!accountNumber.trim()) return MessageTips.showTips('请输入支付宝账号');
    pageTool.navigate(navigation, 'ExtractingMoneyAccountConfigSave', {
      accountName,
      accountNumber,
    });
  }

  return (
    <FormPage>
      <FormRows>
        <TextRow
          label="支付宝姓名"
          placeholder="请输入支付宝姓名"
          value={accountName}
          onChange={setAccountName}
        />
        <TextRow
          label="支付宝账号"
          placeholder="请输入支付宝账号"
          value={accountNumber}
          onChange={setAccountNumber}
        />
      </FormRows>
      <SubmitButton title="下一步" style={styles.button} onPress={goOn} />
    </FormPage>
  );
}

const { space } = viewStyle;

const styles = StyleSheet.create({
  button: { marginTop: space.wide, marginHorizontal: space.edge },
});
