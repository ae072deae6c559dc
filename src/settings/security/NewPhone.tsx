import { useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { CodeBehaviour, showCodeSent, useVerifyCode } from '../../shared/verify-code/verifyCode';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import type { TextInputHandle } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/MessageTips';
import { whenShown, type ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { isEmpty, isMobile } from '../../services/checks';
import { useSend } from '../../kit/useSend';
import { changeAdministratorPhone } from '../api';
import { CodeRow, INVALID_CODE, isCode } from './CodeRow';

const { newPhone } = CodeBehaviour;

function faultOf(phone: string, code: string): string | undefined {
  if (isEmpty(phone)) return '请输入手机号码';
  if (!isMobile(phone)) return '请输入正确的手机号码';
  return isCode(code) ? undefined : INVALID_CODE;
}

/** Moves the administrator's account to another phone. */
export function NewPhone({ navigation }: ScreenProps<'NewPhone'>) {
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const field = useRef<TextInputHandle>(null);
  const { countdown, sendVerifyCode } = useVerifyCode(
    newPhone,
    () => {
      showCodeSent();
      field.current?.focus();
    },
    { isSignedIn: true },
  );
  const { send } = useSend(
    () => changeAdministratorPhone(phone, newPhone, code),
    { done: '修改成功' },
    () => whenShown(navigation, () => pageTool.navigate(navigation, 'CompanySetting')),
  );
  function save() {
    const fault = faultOf(phone, code);
    if (fault) {
      MessageTips.showTips(fault);
      return;
    }
    Keyboard.dismiss();
    void send();
  }

  return (
    <FormPage>
      <FormRows>
        <TextRow
          label="手机号"
          placeholder="请输入手机号"
          keyboardType="numeric"
          value={phone}
          maxLength={11}
          onChange={setPhone}
        />
        <CodeRow
          ref={field}
          value={code}
          onChange={setCode}
          countdown={countdown}
          onSend={() => void sendVerifyCode(phone)}
        />
      </FormRows>
      <SubmitButton title="完成" style={styles.button} onPress={save} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: viewStyle.space.wide, marginHorizontal: viewStyle.space.edge },
});
