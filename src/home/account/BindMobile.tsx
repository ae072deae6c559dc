/*
 * Logs in with a phone number and an SMS code and sends along the openId from the route. The code
 * button asks for a code to the typed number. Submitting goes through the steps given to useForm:
 * the number is checked, the login is requested and its answer tested, then it is stored and the
 * app moves on after a short pause.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextInputHandle } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { saveLoginInfo, type LoginInfo } from '../../services/login/loginStorage';
import type { ScreenProps } from '../../services/navigation/navigation';
import { isMobile } from '../../services/values/checks';
import { logInByCode } from './api';
import { CodeButton } from '../../shared/verify-code/CodeButton';
import { CodeRow } from '../../shared/verify-code/CodeRow';
import { CompanyHeader } from './CompanyHeader';
import { checkLogin, useHomeLater } from './completeLogin';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { PhoneRow } from '../../kit/form/rows';
import { useForm } from '../../kit/form/useForm';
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
  const codeField = useRef<TextInputHandle>(null);
  // The pause belongs to this screen: if the screen goes away first, the timer is cleared and
  // nothing is entered.
  const goHomeLater = useHomeLater(navigation);
  // Runs once a code is sent and moves the cursor to the code field, if that is mounted.
  const { countdown, sendVerifyCode } = useVerifyCode(CodeBehaviour.login, () => {
    showCodeSent();
    codeField.current?.focus();
  });

  const {
    values: { phone, code },
    enter,
    submit,
  } = useForm(navigation, {
    start: { phone: '', code: '' },
    // Typed text does not make this form count as begun.
    isBegun: () => false,
    // A text is the reason for refusing; undefined lets the form go on.
    refusal: (held) => (isMobile(held.phone) ? undefined : INVALID_PHONE),
    // An answer without a token or a user makes checkLogin throw, so it ends as a failure and is
    // not stored.
    send: async (held) => checkLogin(await logInByCode(held.phone, held.code, openId)),
    loading: '奋力加载中...',
    // Storing comes first, because goHomeLater enters the app a second later and the login should
    // be there by then.
    next(_held, login: LoginInfo) {
      saveLoginInfo(login);
      goHomeLater();
    },
  });

  // The button needs six characters of the number and some code: 13800 with a code leaves it
  // disabled. Whether the number is a mobile one is only tested on submitting.
  return (
    <FormPage>
      {company && (
        <View style={styles.company}>
          <CompanyHeader company={company} />
        </View>
      )}
      <FormRows>
        <PhoneRow
          label="手机号"
          placeholder="请输入您的手机号"
          value={phone}
          onChange={(typed) => enter({ phone: typed })}
          autoComplete="tel"
          right={<CodeButton countdown={countdown} onPress={() => sendVerifyCode(phone)} />}
        />
        <CodeRow
          ref={codeField}
          maxLength={30}
          value={code}
          onChange={(typed) => enter({ code: typed })}
        />
      </FormRows>
      <SubmitButton
        title="绑定"
        disabled={phone.length < 6 || !code}
        onPress={submit}
        style={styles.button}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  company: { paddingTop: 40, paddingHorizontal: 32, paddingBottom: 12 },
  button: { marginTop: viewStyle.space.wide, marginHorizontal: viewStyle.space.edge },
});
