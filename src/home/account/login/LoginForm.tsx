import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity, type TextInputHandle } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { globalValueConfig } from '../../../services/login/globalValueConfig';
import { myCompany } from '../../../services/login/session';
import { deviceStorage } from '../../../services/login/deviceStorage';
import { saveLoginInfo } from '../../../services/login/loginStorage';
import { MessageTips } from '../../../services/feedback/MessageTips';
import type { Navigation } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { isMobile } from '../../../services/values/checks';
import { useSend } from '../../../kit/sending/useSend';
import { AccountField } from '../AccountField';
import { logInByCode, logInByPassword } from '../api';
import { CodeButton } from '../../../shared/verify-code/CodeButton';
import { checkLogin, useHomeLater } from '../completeLogin';
import { SubmitButton } from '../../../kit/buttons/SubmitButton';
import { phoneNumber, searchTerm } from '../../../kit/form/items/inputText';
import { useTypedRefusal } from '../../../kit/form/items/typedTexts';
import { codeOf } from '../../../shared/verify-code/CodeRow';
import {
  CodeBehaviour,
  INVALID_PHONE,
  showCodeSent,
  useVerifyCode,
} from '../../../shared/verify-code/verifyCode';

interface LoginFormProps {
  navigation: Navigation;
  isProductHost: boolean;
  /** The account of the last login on this phone. */
  lastAccount: string;
}

export function LoginForm({ navigation, isProductHost, lastAccount }: LoginFormProps) {
  const [byCode, setByCode] = useState(false);
  const [account, setAccount] = useState(lastAccount);
  const [secret, setSecret] = useState('');
  const secretField = useRef<TextInputHandle>(null);
  const goHomeLater = useHomeLater(navigation);
  const { countdown, sendVerifyCode } = useVerifyCode(CodeBehaviour.login, () => {
    showCodeSent();
    secretField.current?.focus();
  });
  // Put right only here: a blank taken away while a Chinese name is typed breaks its typing off.
  const name = (byCode ? phoneNumber : searchTerm)(account);
  const isComplete = !!account.trim() && !!secret;

  function switchMode() {
    setByCode(!byCode);
    setSecret('');
  }

  const typedRefusal = useTypedRefusal();
  const { send } = useSend({
    send: async () =>
      checkLogin(
        await (byCode
          ? logInByCode(name, secret)
          : logInByPassword(name, secret, isProductHost ? '' : myCompany())),
      ),
    next: (login) => {
      deviceStorage.set(globalValueConfig.storageKey.phoneStorageKey, name).catch(() => {});
      saveLoginInfo(login);
      goHomeLater();
    },
  });
  const logIn = () => {
    if (!isComplete) return;
    const refused = byCode && !isMobile(name) ? INVALID_PHONE : typedRefusal();
    if (refused) MessageTips.showTips(refused);
    else void send();
  };

  return (
    <View style={styles.form}>
      <AccountField
        iconCode={glyphs.account}
        accessibilityLabel={byCode ? '手机号' : '账号'}
        placeholder={`请输入您的${byCode ? '手机号' : '账号'}`}
        autoComplete={byCode ? 'tel' : 'username'}
        value={account}
        onChangeText={setAccount}
        accept={byCode ? phoneNumber : undefined}
        maxLength={byCode ? 11 : 100}
        keyboardType={byCode ? 'phone-pad' : 'default'}
        returnKeyType="next"
        inputAccessoryViewButtonLabel="下一项"
        submitBehavior="submit"
        onSubmitEditing={() => secretField.current?.focus()}
      />
      <AccountField
        // The masked keyboard of a password must not stay for a code.
        key={byCode ? 'code' : 'password'}
        ref={secretField}
        iconCode={glyphs.lock}
        accessibilityLabel={byCode ? '验证码' : '密码'}
        placeholder={`请输入${byCode ? '验证码' : '密码'}`}
        autoComplete={byCode ? 'one-time-code' : 'current-password'}
        value={secret}
        onChangeText={setSecret}
        secureTextEntry={!byCode}
        accept={byCode ? codeOf : undefined}
        maxLength={byCode ? 6 : 100}
        keyboardType={byCode ? 'number-pad' : 'default'}
        returnKeyType="go"
        inputAccessoryViewButtonLabel="登录"
        onSubmitEditing={logIn}
        right={byCode && <CodeButton countdown={countdown} onPress={() => sendVerifyCode(name)} />}
      />
      <View style={styles.links}>
        <Link
          text="忘记密码?"
          color={viewStyle.font.color.c666}
          onPress={() => pageTool.navigate(navigation, 'ForgetPassword')}
        />
        {!isProductHost && (
          <Link text={byCode ? '账号密码登录' : '验证码登录'} onPress={switchMode} />
        )}
      </View>
      <SubmitButton title="登录" disabled={!isComplete} onPress={logIn} style={styles.button} />
      {isProductHost && (
        <View style={styles.signUp}>
          <Link text="家政公司注册" onPress={() => pageTool.navigate(navigation, 'Register')} />
        </View>
      )}
    </View>
  );
}

interface LinkProps {
  text: string;
  color?: string;
  onPress: () => void;
}

const Link = ({ text, color = viewStyle.font.color.main, onPress }: LinkProps) => (
  <TouchableOpacity accessibilityRole="link" style={styles.link} onPress={onPress}>
    <Text style={[viewStyle.text.body, { color }]}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  form: { gap: 16 },
  links: { flexDirection: 'row', justifyContent: 'space-between', marginTop: -8 },
  link: { paddingVertical: 8, paddingHorizontal: 4 },
  button: { marginTop: viewStyle.space.gap },
  signUp: { alignItems: 'center' },
});
