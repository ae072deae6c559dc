import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { CodeBehaviour, useVerifyCode } from '../../shared/verify-code/verifyCode';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { useForm } from '../../kit/form/useForm';
import type { TextInputHandle } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { checkPhoneCode } from '../api';
import { Note } from '../Note';
import { CodeRow, INVALID_CODE, isCode } from '../../shared/verify-code/CodeRow';

/** What the code proves, by the change that follows. */
const behaviours: Record<string, CodeBehaviour | undefined> = {
  ModifyPassword: CodeBehaviour.changePassword,
  NewPhone: CodeBehaviour.changePhone,
};

/** Has the user prove that he holds a phone, before something that only he may change. */
export function SafeValid({ navigation, route }: ScreenProps<'SafeValid'>) {
  const { actDesc, phone, nextPageName } = route.params;
  const known = behaviours[nextPageName];
  const behaviour = known ?? CodeBehaviour.other;
  const field = useRef<TextInputHandle>(null);
  const { countdown, sendVerifyCode } = useVerifyCode(
    behaviour,
    () => {
      MessageTips.showTips('验证码发送成功');
      field.current?.focus();
    },
    { isSignedIn: true },
  );
  const { values, enter, submit } = useForm(navigation, {
    start: { code: '' },
    isBegun: () => false,
    refusal: ({ code }) => (isCode(code) ? undefined : INVALID_CODE),
    send: ({ code }) => checkPhoneCode(!!known, phone, behaviour, code),
    next: () => pageTool.navigate(navigation, nextPageName),
  });

  return (
    <FormPage>
      <Note>{actDesc}</Note>
      <FormRows>
        <CodeRow
          ref={field}
          maxLength={6}
          value={values.code}
          onChange={(code) => enter({ code })}
          countdown={countdown}
          onSend={() => void sendVerifyCode(phone)}
        />
      </FormRows>
      <SubmitButton title="下一步" style={styles.button} onPress={submit} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: viewStyle.space.wide, marginHorizontal: viewStyle.space.edge },
});
