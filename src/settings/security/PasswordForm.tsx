import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { PasswordRow } from '../../kit/form/rows';
import { viewStyle } from '../../look/viewStyle';

/** Takes a new password, which is never shown. */
export function PasswordForm({ onDone }: { onDone?: (password: string) => void }) {
  const [password, setPassword] = useState('');
  return (
    <FormPage>
      <FormRows>
        <PasswordRow
          label="设置密码"
          placeholder="请输入密码(数字或字母)"
          value={password}
          maxLength={20}
          autoFocus
          onChange={setPassword}
        />
      </FormRows>
      <SubmitButton title="完成" style={styles.button} onPress={() => onDone?.(password)} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: viewStyle.space.wide, marginHorizontal: viewStyle.space.edge },
});
