import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextInputHandle } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { saveLoginInfo } from '../../services/loginStorage';
import { MessageTips } from '../../services/MessageTips';
import type { ScreenProps } from '../../services/navigation';
import { isMobile } from '../../services/checks';
import { useSend } from '../../kit/useSend';
import { logInByCode } from './api';
import { CodeButton } from '../../shared/verify-code/CodeButton';
import { CompanyHeader } from './CompanyHeader';
import { checkLogin, useHomeLater } from './completeLogin';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { TextRow } from '../../kit/form/rows';
import { phoneNumber } from '../../kit/form/items/inputText';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import {
  CodeBehaviour,
  INVALID_PHONE,
  showCodeSent,
  useVerifyCode,
} from '../../shared/verify-code/verifyCode';

/** Binds the account that the host knows to a phone number. Only the host opens it. */
export function BindMobile({ navigation, route }: ScreenProps<'BindMobile'>) {
  const { openId, company } = route.params;
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const codeField = useRef<TextInputHandle>(null);
  const goHomeLater = useHomeLater(navigation);
  const { countdown, sendVerifyCode } = useVerifyCode(CodeBehaviour.login, () => {
    showCodeSent();
    codeField.current?.focus();
  });

  const { send } = useSend(
    async () => checkLogin(await logInByCode(phone, code, openId)),
    { loading: '奋力加载中...' },
    (login) => {
      saveLoginInfo(login);
      goHomeLater();
    },
  );
  const bind = () => {
    if (isMobile(phone)) void send();
    else MessageTips.showTips(INVALID_PHONE);
  };

  return (
    <FormPage>
      {company && (
        <View style={styles.company}>
          <CompanyHeader company={company} />
        </View>
      )}
      <FormRows>
        <TextRow
          label="手机号"
          placeholder="请输入您的手机号"
          value={phone}
          onChange={setPhone}
          accept={phoneNumber}
          maxLength={11}
          keyboardType="phone-pad"
          right={<CodeButton countdown={countdown} onPress={() => sendVerifyCode(phone)} />}
        />
        <TextRow
          ref={codeField}
          label="验证码"
          placeholder="请输入验证码"
          value={code}
          onChange={setCode}
          maxLength={30}
          keyboardType="number-pad"
        />
      </FormRows>
      <SubmitButton
        title="绑定"
        disabled={phone.length < 6 || !code}
        onPress={bind}
        style={styles.button}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  company: { paddingTop: 40, paddingHorizontal: 32, paddingBottom: 12 },
  button: { marginTop: viewStyle.space.wide, marginHorizontal: viewStyle.space.edge },
});
