/*
 * Sets a new password by means of an SMS code. The typed number is used twice, for sending the
 * code and for the reset, so it should be the same at both moments. On submitting, useForm tests
 * the code and the password, sends the three values and then leaves the screen.
 */
import { useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import type { TextInputHandle } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import { goBack, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { resetPassword } from './api';
import { CodeRow } from '../../shared/verify-code/CodeRow';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { PasswordRow, PhoneRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { CodeBehaviour, useVerifyCode } from '../../shared/verify-code/verifyCode';

export function ForgetPassword({ navigation }: ScreenProps<'ForgetPassword'>) {
  // Lets the cursor jump to the code field as soon as a code has been sent.
  const codeField = useRef<TextInputHandle>(null);
  const { countdown, sendVerifyCode } = useVerifyCode(CodeBehaviour.resetPassword, () => {
    MessageTips.showTips('验证码发送成功');
    codeField.current?.focus();
  });

  const { values, enter, submit } = useForm(navigation, {
    start: { phone: '', code: '', password: '' },
    // Typed text does not make this form count as begun.
    isBegun: () => false,
    // The first problem found is the one told, and a missing code comes before the password.
    // Lengths of 6 and 20 pass; 5 and 21 are refused.
    refusal({ code, password }) {
      if (!code) return '请输入验证码';
      return password.length < 6 || password.length > 20 ? '密码长度应为6-20位' : undefined;
    },
    send: ({ phone, code, password }) => resetPassword(phone, code, password),
    loading: '奋力加载中...',
    done: '重置成功',
    check: '请先试新密码登录，不行再重新设置',
    next() {
      // Android goes back to the screen before this one, while other platforms go to the login
      // screen by its name.
      if (Platform.OS === 'android') goBack(navigation);
      else pageTool.navigate(navigation, 'Login');
    },
  });

  // The button needs only a phone number. A missing code does not disable it but is told by the
  // refusal after a tap.
  return (
    <FormPage>
      <FormRows>
        <PhoneRow
          label="手机号"
          placeholder="请输入手机号"
          value={values.phone}
          onChange={(phone) => enter({ phone })}
          autoComplete="tel"
        />
        <CodeRow
          ref={codeField}
          value={values.code}
          onChange={(code) => enter({ code })}
          countdown={countdown}
          onSend={() => void sendVerifyCode(values.phone)}
        />
        <PasswordRow
          label="重置密码"
          placeholder="请输入新密码"
          value={values.password}
          onChange={(password) => enter({ password })}
        />
      </FormRows>
      <SubmitButton title="完成" disabled={!values.phone} onPress={submit} style={styles.button} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: viewStyle.space.wide, marginHorizontal: viewStyle.space.edge },
});
