import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { useTypedRefusal } from '../../kit/form/items/typedTexts';
import { TextRow } from '../../kit/form/rows';
import { Text, type TextInputHandle } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { usePause } from '../../kit/time/useCountdown';
import { useLoad } from '../../kit/loading/useLoad';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { maskPhone } from '../../services/values/maskPerson';
import { useSend } from '../../kit/sending/useSend';
import { codeOf } from '../../shared/verify-code/CodeRow';
import { queryAdministrator } from '../api';
import { sendWithdrawalCode } from './api';

/** Seconds between two codes. */
const PAUSE = 60;

/** The administrator's code, without which nothing is paid to an account. */
export function ExtractingMoneyAccountConfigSave({
  navigation,
  route,
}: ScreenProps<'ExtractingMoneyAccountConfigSave'>) {
  const { accountName, accountNumber } = route.params;
  const [code, setCode] = useState('');
  const field = useRef<TextInputHandle>(null);
  const typedRefusal = useTypedRefusal();
  const administrator = useLoad(queryAdministrator, [], { loading: '' });
  const phone = maskPhone(administrator.value?.phone);
  const [countdown, beginPause] = usePause(PAUSE);

  const { send: askCode } = useSend({
    send: sendWithdrawalCode,
    loading: '发送中...',
    done: '验证码发送成功',
    stays: true,
    next: () => {
      beginPause();
      field.current?.focus();
    },
  });

  function goOn() {
    const refused = code.trim() ? typedRefusal() : '请输入验证码';
    if (refused) return MessageTips.showTips(refused);
    pageTool.navigate(navigation, 'Withdrawal', {
      extractingMoneyParam: {
        alipayAccount: accountNumber,
        realName: accountName,
        verifyCode: code,
      },
    });
  }

  return (
    <FormPage>
      <FormRows>
        <TextRow
          ref={field}
          label="验证码"
          placeholder="请输入验证码"
          keyboardType="number-pad"
          accept={codeOf}
          maxLength={6}
          value={code}
          onChange={setCode}
          right={
            <Button
              outlined
              title={countdown ? `${countdown}秒后重发` : '获取验证码'}
              color={countdown ? viewStyle.grey.frame : undefined}
              style={styles.ask}
              onPress={() => countdown || void askCode()}
            />
          }
        />
      </FormRows>
      <Text style={styles.note}>
        {`为保证账户资金安全，我们将在您添加提现卡号的时候给管理员${phone && `(${phone})`}发送一条提现绑卡验证码，输入验证码才能绑卡成功。`}
      </Text>
      <SubmitButton title="下一步" style={styles.button} onPress={goOn} />
    </FormPage>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  // As wide while it counts.
  ask: { width: 108, marginLeft: space.gap },
  note: { ...text.note, margin: space.edge },
  button: { marginTop: space.gap, marginHorizontal: space.edge },
});
