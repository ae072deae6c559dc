import { useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import type { TextInputHandle } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/MessageTips';
import { goBack, type ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { useSend } from '../../kit/useSend';
import { resetPassword } from './api';
import { CodeButton } from '../../shared/verify-code/CodeButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { phoneNumber } from '../../kit/form/items/inputText';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { CodeBehaviour, useVerifyCode } from '../../shared/verify-code/verifyCode';

export function ForgetPassword({ navigation }: ScreenProps<'ForgetPassword'>) {
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const [password, setPassword] = useState('');
  const codeField = useRef<TextInputHandle>(null);
  const { countdown, sendVerifyCode } = useVerifyCode(CodeBehaviour.resetPassword, () => {
    MessageTips.showTips('验证码发送成功');
    codeField.current?.focus();
  });

  function leave() {
    if (!navigation.isFocused()) return;
    if (Platform.OS === 'android') goBack(navigation);
    else pageTool.navigate(navigation, 'Login');
  }

  const { send } = useSend(
    () => resetPassword(phone, code, password),
    { loading: '奋力加载中...', done: '重置成功' },
    leave,
  );
  const reset = () => {
    if (!code) MessageTips.showTips('请输入验证码');
    else if (password.length < 6 || password.length > 20) {
      MessageTips.showTips('密码长度应为6-20位');
    } else void send();
  };

  return (
    <FormPage>
      <FormRows>
        <TextRow
          label="手机号"
          placeholder="请输入手机号"
          value={phone}
          onChange={setPhone}
          accept={phoneNumber}
          keyboardType="phone-pad"
        />
        <TextRow
          ref={codeField}
          label="验证码"
          placeholder="请输入验证码"
          value={code}
          onChange={setCode}
          keyboardType="number-pad"
          right={<CodeButton countdown={countdown} onPress={() => sendVerifyCode(phone)} />}
        />
        <TextRow
          label="重置密码"
          placeholder="请输入新密码"
          value={password}
          onChange={setPassword}
          secureTextEntry
        />
      </FormRows>
      <SubmitButton title="完成" disabled={!phone} onPress={reset} style={styles.button} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: viewStyle.space.wide, marginHorizontal: viewStyle.space.edge },
});
