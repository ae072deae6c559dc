import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { CodeBehaviour, showCodeSent, useVerifyCode } from '../../shared/verify-code/verifyCode';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { PhoneRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
import type { TextInputHandle } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { isMarked } from '../../services/values/isSame';
import { keepUser } from '../../services/login/loginStorage';
import { me } from '../../services/login/session';
import { isEmpty, isMobile } from '../../services/values/checks';
import { changeAdministratorPhone } from '../api';
import { CodeRow, INVALID_CODE, isCode } from '../../shared/verify-code/CodeRow';

const { newPhone } = CodeBehaviour;

function refusal({ phone, code }: { phone: string; code: string }) {
  if (isEmpty(phone)) return '请输入手机号码';
  if (!isMobile(phone)) return '请输入正确的手机号码';
  return isCode(code) ? undefined : INVALID_CODE;
}

/** Moves the administrator's account to another phone. */
export function NewPhone({ navigation }: ScreenProps<'NewPhone'>) {
  const field = useRef<TextInputHandle>(null);
  const { countdown, sendVerifyCode } = useVerifyCode(
    newPhone,
    () => {
      showCodeSent();
      field.current?.focus();
    },
    { isSignedIn: true },
  );
  const { values, enter, submit } = useForm(navigation, {
    start: { phone: '', code: '' },
    isBegun: () => false,
    refusal,
    async send({ phone, code }) {
      await changeAdministratorPhone(phone, newPhone, code);
      if (isMarked(me().adminFlag)) keepUser({ phone });
    },
    done: '修改成功',
    check: '请到“公司设置”核对管理员手机号',
    next: () => pageTool.navigate(navigation, 'CompanySetting'),
  });

  return (
    <FormPage>
      <FormRows>
        <PhoneRow
          label="手机号"
          placeholder="请输入手机号"
          value={values.phone}
          onChange={(phone) => enter({ phone })}
        />
        <CodeRow
          ref={field}
          maxLength={6}
          value={values.code}
          onChange={(code) => enter({ code })}
          countdown={countdown}
          onSend={() => void sendVerifyCode(values.phone)}
        />
      </FormRows>
      <SubmitButton title="完成" style={styles.button} onPress={submit} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: viewStyle.space.wide, marginHorizontal: viewStyle.space.edge },
});
