import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { Text, type TextInputHandle } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { MessageTips } from '../../../services/MessageTips';
import { umeng } from '../../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../../services/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { useSend } from '../../../kit/useSend';
import { CodeButton } from '../../../shared/verify-code/CodeButton';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { PlaceRow, TextRow } from '../../../kit/form/rows';
import { phoneNumber } from '../../../kit/form/items/inputText';
import { SubmitButton } from '../../../kit/buttons/SubmitButton';
import { CodeBehaviour, useVerifyCode } from '../../../shared/verify-code/verifyCode';
import { RegisterProgressLine } from './RegisterProgressLine';
import { certificatesOf, type Certificates } from './registration';
import { useRegistration } from './useRegistration';

/** First step of a company's sign-up: the company, its administrator and its address. */
export function Register({ navigation }: ScreenProps<'Register'>) {
  const registration = useRegistration();
  const { form, picked, isStored, change } = registration;
  const codeField = useRef<TextInputHandle>(null);
  /** What the next step held when it was left. */
  const papers = useRef<Partial<Certificates>>({});
  const { countdown, sendVerifyCode } = useVerifyCode(CodeBehaviour.signUp, () => {
    MessageTips.showTips('验证码发送成功');
    codeField.current?.focus();
  });

  const { send } = useSend(
    registration.submit,
    { loading: '奋力加载中...', stays: true },
    (record) =>
      pageTool.navigate(navigation, 'Qualifications', {
        // What was loaded of the papers travels on, or the next step would submit them empty.
        registerInfo: { ...record, ...certificatesOf(form), ...papers.current },
        callBack: () => registration.reload(),
        keepPapers(changed) {
          papers.current = { ...papers.current, ...changed };
        },
      }),
  );
  function submit() {
    umeng.onEventWithMap('registerCount', {});
    if (form.loginPsw && form.loginPsw.length < 6) MessageTips.showTips('密码不能少于6位');
    else void send();
  }

  return (
    <FormPage>
      <RegisterProgressLine
        record={form.auditInfo}
        onPress={() => pageTool.navigate(navigation, 'RegisterResult')}
      />
      <FormRows>
        <TextRow
          label="公司全称"
          required
          placeholder="请输入家政公司完整名称"
          value={form.companyName}
          onChange={change('companyName')}
          maxLength={50}
        />
        <TextRow
          label="管理员姓名"
          required
          placeholder="请输入管理员姓名"
          value={form.name}
          onChange={change('name')}
          maxLength={50}
        />
        <TextRow
          label="手机号"
          required
          placeholder="请输入家政公司负责人手机号"
          value={form.phone}
          onChange={change('phone')}
          accept={phoneNumber}
          maxLength={11}
          keyboardType="phone-pad"
          editable={!isStored}
        />
        {!isStored && (
          <TextRow
            ref={codeField}
            label="验证码"
            required
            placeholder="请输入验证码"
            value={form.chkcode}
            onChange={change('chkcode')}
            maxLength={20}
            keyboardType="number-pad"
            right={
              <CodeButton countdown={countdown} onPress={() => sendVerifyCode(form.phone ?? '')} />
            }
          />
        )}
        <TextRow
          label="密码"
          required
          placeholder="请输入负责人登录密码(数字或者字母)"
          value={form.loginPsw}
          onChange={(text) => change('loginPsw')(text.replace(/[^A-Za-z0-9]/g, ''))}
          maxLength={20}
          secureTextEntry
        />
        <PlaceRow
          navigation={navigation}
          label="省市区"
          required
          value={registration.place}
          onChange={registration.pickPlace}
        />
        {picked && (
          <TextRow
            label="详细地址"
            required
            placeholder="请输入详细地址"
            value={picked.address}
            onChange={registration.changeAddress}
          />
        )}
        <TextRow
          label="推荐人"
          placeholder="请输入推荐人"
          value={form.recommendName}
          onChange={change('recommendName')}
        />
      </FormRows>
      <Text style={styles.hint}>家政公司的员工老师，如需开通账号，请联系公司负责人</Text>
      <SubmitButton title={isStored ? '下一步' : '注册'} onPress={submit} style={styles.button} />
    </FormPage>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  hint: {
    ...text.note,
    marginTop: space.gap,
    paddingHorizontal: space.edge,
    color: font.color.orange,
  },
  button: { marginTop: space.wide, marginHorizontal: space.edge },
});
