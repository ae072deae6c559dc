import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Text, type TextInputHandle } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { appConfig } from '../../../config/appConfig';
import { useForm } from '../../../kit/form/useForm';
import { useLoad } from '../../../kit/loading/useLoad';
import type { MapAddress } from '../../../kit/map/places';
import { confirm } from '../../../services/feedback/confirm';
import { Failure } from '../../../services/failure';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { umeng } from '../../../services/nativeAPI/umeng';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { CodeRow } from '../../../shared/verify-code/CodeRow';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { PasswordRow, PhoneRow, PlaceRow, TextRow } from '../../../kit/form/rows';
import { SubmitButton } from '../../../kit/buttons/SubmitButton';
import { WhyEmpty } from '../../../kit/loading/Loaded';
import { CodeBehaviour, useVerifyCode } from '../../../shared/verify-code/verifyCode';
import { RegisterProgressLine } from './RegisterProgressLine';
import { queryRegistration, submitPapers, submitRegistration } from '../api';
import {
  certificatesOf,
  keepRegisterId,
  placeOf,
  readRegisterId,
  recordOf,
  type Certificates,
  type Registration,
} from './registration';

const LETTERS_ONLY = '密码只能是数字或字母，请清空后重新输入';

/** First step of a company's sign-up: the company, its administrator and its address. */
export function Register({ navigation }: ScreenProps<'Register'>) {
  /** The id of a registration that was made on this visit. */
  const [added, setAdded] = useState<string>();
  /** The user gives up the one that was made before. */
  const [isNew, setNew] = useState(false);
  const kept = useLoad(readRegisterId).value;
  const id = added ?? (isNew ? undefined : kept);
  const stored = useLoad(queryRegistration, id && [id], added ? { quiet: true } : { loading: '' });
  const record: Registration & { picked?: MapAddress } = stored.value ?? {};
  /** Later submissions change it. */
  const isStored = !!added || Object.keys(record).length > 0;
  /** Signs were left out of the masked password: it is not the one that the user knows. */
  const [isCut, setCut] = useState(false);
  const codeField = useRef<TextInputHandle>(null);
  /** What the next step held when it was left. */
  const papers = useRef<Partial<Certificates>>({});
  const { countdown, sendVerifyCode } = useVerifyCode(CodeBehaviour.signUp, () => {
    MessageTips.showTips('验证码发送成功');
    codeField.current?.focus();
  });

  const { values, enter, submit } = useForm(navigation, {
    start: record,
    refusal({ loginPsw }) {
      if (isCut && loginPsw) return LETTERS_ONLY;
      return loginPsw && loginPsw.length < 6 ? '密码不能少于6位' : undefined;
    },
    async send({ picked, ...form }) {
      const sent = recordOf(form, picked);
      if (id && isStored) {
        await submitPapers({ ...sent, id });
        return sent;
      }
      const answer = await submitRegistration(sent);
      if (!answer?.id) throw new Failure('注册失败，请稍后重试');
      // From here on the registration exists: another one would take its place on this phone.
      setAdded(String(answer.id));
      await keepRegisterId(String(answer.id)).catch(() => {});
      return sent;
    },
    loading: '奋力加载中...',
    // With the answer went the id, by which alone a new registration can be found.
    check: isStored ? undefined : `请联系客服核对：${appConfig.serverPhone}`,
    stays: true,
    next: (_form, sent: Registration) =>
      pageTool.navigate(navigation, 'Qualifications', {
        // What was loaded of the papers travels on, or the next step would submit them empty.
        registerInfo: { ...sent, ...certificatesOf(record), ...papers.current },
        keepPapers(changed) {
          papers.current = { ...papers.current, ...changed };
        },
      }),
  });
  const { picked } = values;

  function enterPassword(typed: string) {
    const loginPsw = typed.replace(/[^A-Za-z0-9]/g, '');
    enter({ loginPsw });
    const isCutNow = loginPsw !== typed;
    if (isCutNow) MessageTips.showTips(LETTERS_ONLY);
    // An iPhone empties a masked field when somebody types into it anew.
    const isAnew = typed.length < 2 && (values.loginPsw ?? '').length > 2;
    setCut(isCutNow || (isCut && !!typed && !isAnew));
  }

  const beginAnew = () =>
    confirm('重新注册后，将无法在本机查看之前注册的审核进度。', '重新注册', () => setNew(true));

  // An empty form would sign the company up once more, and its review could not be followed.
  if (id && !added && stored.value === undefined) {
    return (
      <FormPage>
        <WhyEmpty from={stored} />
        {stored.failure && !stored.failure.isUnanswered && (
          <SubmitButton title="重新注册" onPress={beginAnew} style={styles.button} />
        )}
      </FormPage>
    );
  }

  return (
    <FormPage>
      <RegisterProgressLine
        record={record.auditInfo}
        onPress={() => pageTool.navigate(navigation, 'RegisterResult')}
      />
      <FormRows>
        <TextRow
          label="公司全称"
          required
          placeholder="请输入家政公司完整名称"
          value={values.companyName}
          onChange={(companyName) => enter({ companyName })}
          maxLength={50}
        />
        <TextRow
          label="管理员姓名"
          required
          placeholder="请输入管理员姓名"
          value={values.name}
          onChange={(name) => enter({ name })}
          maxLength={50}
        />
        <PhoneRow
          label="手机号"
          required
          placeholder="请输入家政公司负责人手机号"
          value={values.phone}
          onChange={(phone) => enter({ phone })}
          autoComplete="tel"
          editable={!isStored}
        />
        {!isStored && (
          <CodeRow
            ref={codeField}
            required
            maxLength={20}
            value={values.chkcode}
            onChange={(chkcode) => enter({ chkcode })}
            countdown={countdown}
            onSend={() => void sendVerifyCode(values.phone ?? '')}
          />
        )}
        <PasswordRow
          label="密码"
          required
          placeholder="请输入负责人登录密码(数字或者字母)"
          value={values.loginPsw}
          onChange={enterPassword}
          maxLength={20}
        />
        <PlaceRow
          navigation={navigation}
          label="省市区"
          required
          value={picked ?? placeOf(values)}
          onChange={(place) => enter({ picked: place })}
        />
        {picked && (
          <TextRow
            label="详细地址"
            required
            placeholder="请输入详细地址"
            value={picked.address}
            onChange={(address) => enter({ picked: { ...picked, address } })}
          />
        )}
        <TextRow
          label="推荐人"
          placeholder="请输入推荐人"
          value={values.recommendName}
          onChange={(recommendName) => enter({ recommendName })}
        />
      </FormRows>
      <Text style={styles.hint}>家政公司的员工老师，如需开通账号，请联系公司负责人</Text>
      <SubmitButton
        title={isStored ? '下一步' : '注册'}
        onPress={() => {
          umeng.onEventWithMap('registerCount', {});
          submit();
        }}
        style={styles.button}
      />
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
