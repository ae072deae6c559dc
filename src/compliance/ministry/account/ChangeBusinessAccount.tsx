/*
 * Sends a new user name and password for the ministry account, then follows the task that the back
 * end starts for it. The form's next step passes the task's key to follow, and isRunning spans the
 * time from there to onEnd or onFailed, which keeps the button disabled. A success leaves the
 * screen, while any other end leaves the form in place for another try. Below the form stands the
 * address where a forgotten password can be recovered.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { copy } from '../../../kit/copy';
import { SubmitButton } from '../../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { TextRow } from '../../../kit/form/rows';
import { useForm } from '../../../kit/form/useForm';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { settings } from '../../../config/settings';
import { isSame } from '../../../services/values/isSame';
import { MessageTips } from '../../../services/feedback/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../../services/navigation/navigation';
import { tellFailure } from '../../../services/feedback/tellFailure';
import { updateAccount } from '../api';
import { useTasks } from '../tasks/useTasks';

/**
 * Given to leaveWhenShown after a success, so that the message can be read before the screen goes.
 */
const READING = 3000;
/**
 * Shown in the help text and copied by the link beside it, so both use the same address.
 */
const { passwordPage } = settings.ministry;

/** Replaces the ministry account that the back end holds for the company. */
export function ChangeBusinessAccount({ navigation, route }: ScreenProps<'ChangeBusinessAccount'>) {
  // A task may take minutes: only the button waits, so that the user can leave.
  const [isRunning, setRunning] = useState(false);
  // Has to come before useForm, whose next step needs follow.
  const { follow } = useTasks({
    // Code 1 is the success. The button is released for any code, since the task is over either
    // way.
    onEnd({ code, msg }) {
      setRunning(false);
      MessageTips.showTips(msg);
      if (isSame(code, 1)) leaveWhenShown(navigation, READING);
    },
    // The button is released here too, or a task that failed would leave it disabled for as long
    // as the screen is open.
    onFailed(failure) {
      setRunning(false);
      tellFailure(failure);
      return true;
    },
  });
  // The user name starts from the account in the route, or empty without one. The password starts
  // empty and is not prefilled.
  const { values, enter, submit } = useForm(navigation, {
    start: {
      businessUsername: route.params.accountData?.businessUsername ?? '',
      businessPassword: '',
    },
    send: updateAccount,
    loading: '奋力加载中...',
    stays: true,
    // If follow returns false, the button must stay usable: with no task being followed, neither
    // callback would come to release it.
    next(_, key) {
      if (!follow(key)) return;
      setRunning(true);
      MessageTips.showTips('已经提交更新请求...');
    },
  });

  return (
    <FormPage>
      <FormRows>
        <TextRow
          label="商务部账号"
          placeholder="请输入"
          value={values.businessUsername}
          onChange={(businessUsername) => enter({ businessUsername })}
        />
        <TextRow
          label="商务部密码"
          placeholder="请输入"
          secureTextEntry
          value={values.businessPassword}
          onChange={(businessPassword) => enter({ businessPassword })}
        />
      </FormRows>
      <SubmitButton
        title={isRunning ? '账号更新中...' : '确认绑定'}
        disabled={isRunning}
        style={styles.submit}
        onPress={submit}
      />
      <View style={styles.help}>
        <Text style={text.title}>账号说明：</Text>
        <Text style={text.body}>如果忘记商务部账号密码，可以登录商务部网站找回后继续绑定</Text>
        <Text style={text.body}>
          找回密码网址：{'\n'}
          {passwordPage}
          {'      '}
          <Text
            accessibilityRole="button"
            style={styles.copy}
            onPress={() => copy(passwordPage, '复制成功')}
          >
            复制
          </Text>
        </Text>
      </View>
    </FormPage>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  submit: { marginTop: space.wide, marginHorizontal: space.edge },
  help: { rowGap: space.gap, marginTop: space.wide, marginHorizontal: space.edge },
  copy: { color: font.color.orange },
});
