/*
 * Registers a company with its licence data, a person's data and a verification code. Two requests
 * share the form's values: one sends the code, stores its key in the form and follows its task,
 * the other sends the whole form. Registration answers either with a key, which opens the
 * BusinessResult screen, or with a result that is shown here at once. Whenever it fails, the typed
 * values are put back into the form.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { SubmitButton } from '../../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { plainCode } from '../../../kit/form/items/inputText';
import { ChooseRow, DateRow, RegionRow, TextRow } from '../../../kit/form/rows';
import { useForm } from '../../../kit/form/useForm';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { dayjs } from '../../../services/values/dates';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { type ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { tellFailure } from '../../../services/feedback/tellFailure';
import { useSend } from '../../../kit/sending/useSend';
import { register, sendCode } from '../api';
import type { Registration } from '../records';
import { useTaskOffer } from '../tasks/useTaskOffer';
import { useTasks } from '../tasks/useTasks';
import { codeOf } from '../../../shared/verify-code/CodeRow';
import { FormHeading } from './FormHeading';
import { asSent, firstRegistration, validities } from './registration';

/** Registers the company on the ministry's platform. The back end checks what was typed. */
export function RegisterBusiness({ navigation, route }: ScreenProps<'RegisterBusiness'>) {
  // Built from the company data in the route, or from an empty object without it. It is both the
  // form's start and the base to which a failed registration returns.
  const first = firstRegistration(route.params.businessInfo ?? {});
  const { show, tipModal } = useTaskOffer(navigation);

  // Follows the task behind a verification code. A result with a buttonAction needs the dialog,
  // since a passing tip offers nothing to press. Any other result is just told.
  const { follow, stop } = useTasks({
    onEnd: (result) => {
      if (result.buttonAction) show(result);
      else MessageTips.showTips(result.msg);
    },
    onFailed: tellFailure,
  });
  const { values, enter, settle, submit } = useForm(navigation, {
    start: first,
    // asSent converts the values on their way out, so the form itself keeps them as the rows need
    // them.
    send: (company: Registration) => register(asSent(company)),
    loading: '奋力加载中...',
    stays: true,
    next(sent, answer) {
      // Nothing is registered yet.
      const onFailed = () => {
        // The start values come first and the sent ones go over them, so the user finds the input
        // as it was.
        settle(first);
        enter(sent);
      };
      // The presence of key tells the two answers apart. With a key the outcome is still open, so
      // onFailed travels along to the result screen for later use.
      if ('key' in answer) {
        pageTool.navigate(navigation, 'BusinessResult', { resultKey: answer.key, onFailed });
      } else {
        // Without a key there is no result screen to call this, so the input is restored here
        // before the dialog opens.
        onFailed();
        show(answer);
      }
    },
  });
  // Taken afresh at each render, so a request for a code uses what the rows hold at that moment,
  // not the start values.
  const { phone, idcard, creditCode } = values;
  const { send: askCode } = useSend({
    send: () => sendCode({ phone, idcard, creditCode }),
    loading: '奋力加载中...',
    done: '发送成功',
    stays: true,
    // The key joins the form's values, so that the registration sent later can name the code it
    // belongs to. Asking again replaces it.
    next: (codeKey) => {
      enter({ codeKey });
      // Only the newest code counts.
      stop();
      // Comes after stop, so that the task of the former code is dropped and the new one is kept.
      follow(codeKey);
    },
  });

  // Builds a text row for one field: row('姓名', 'name') shows values.name and enters { name: text
  // }. It is called as a function on purpose: a component defined in here would be a new type at
  // each render, and React would mount its input again and lose the focus.
  const row = (label: string, field: keyof Registration, accept?: typeof plainCode) => (
    <TextRow
      label={label}
      accept={accept}
      placeholder="请输入"
      value={values[field]}
      onChange={(text) => enter({ [field]: text })}
    />
  );

  // The date of issue may be today at the latest. tipModal has to be part of this tree, since show
  // has nowhere else to put its dialog.
  return (
    <FormPage>
      <FormHeading text="企业信息（营业执照信息）" />
      <FormRows>
        {row('企业名称', 'companyName')}
        {row('统一信用代码', 'creditCode', plainCode)}
        {row('法人姓名', 'legalName')}
        {row('法人身份证号', 'legalIdcard', plainCode)}
        <RegionRow label="企业注册地址" value={values} onChange={enter} />
      </FormRows>
      <FormHeading text="个人信息（用户找回商务部密码）" />
      <FormRows>
        {row('姓名', 'name')}
        {row('身份证号', 'idcard', plainCode)}
        <DateRow
          label="证件颁发日期"
          placeholder="请选择"
          max={dayjs().format('YYYY-MM-DD')}
          value={values.idcardBeginDate}
          onChange={(idcardBeginDate) => enter({ idcardBeginDate })}
        />
        <ChooseRow
          label="证件有效日期"
          options={validities}
          value={values.idcardYears}
          onChange={(idcardYears) => enter({ idcardYears })}
        />
        <TextRow
          label="QQ"
          placeholder="请输入"
          keyboardType="number-pad"
          value={values.email}
          onChange={(email) => enter({ email })}
        />
        <TextRow
          label="验证码"
          placeholder="请输入验证码"
          keyboardType="number-pad"
          accept={codeOf}
          value={values.verificationCode}
          onChange={(verificationCode) => enter({ verificationCode })}
          right={
            <Button
              outlined
              title="发送验证码"
              style={styles.code}
              onPress={() => void askCode()}
            />
          }
        />
      </FormRows>
      <TouchableOpacity
        accessibilityRole="link"
        style={styles.link}
        onPress={() => pageTool.navigate(navigation, 'BindBusiness')}
      >
        <Text style={styles.linkText}>我已经有商务部账号 请点击&gt;&gt;</Text>
      </TouchableOpacity>
      <SubmitButton title="入驻商务部" style={styles.submit} onPress={submit} />
      {tipModal}
    </FormPage>
  );
}

/**
 * Read once when the module loads, ahead of the first render that needs the styles.
 */
const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  code: { marginLeft: space.edge },
  link: { alignSelf: 'flex-start', padding: space.edge },
  linkText: { ...text.body, color: font.color.orange },
  submit: { marginTop: space.edge, marginHorizontal: space.edge },
});
