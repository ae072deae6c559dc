import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { ChooseRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useLoad } from '../../kit/useLoad';
import { inform } from '../../services/confirm';
import { MessageTips } from '../../services/MessageTips';
import { yuanOf } from '../../services/money';
import type { ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { isEmpty } from '../../services/checks';
import { useSend } from '../../kit/useSend';
import { queryPlatformBalance, queryWithdrawRule, withdraw } from './api';
import type { WithdrawRule } from './records';

const limitsOf = ({ minCash, perDayMaxAmount4company }: WithdrawRule) => ({
  least: yuanOf(minCash, 2),
  most: yuanOf(perDayMaxAmount4company, 2),
});

/** Without a bound any amount passes, and so does a text that is no number: the back end judges it. */
function isWithin(cash: string, { minCash, perDayMaxAmount4company }: WithdrawRule) {
  const yuan = Number(cash);
  // In yuan: 100 × 19.9 is less than 1990 for a computer.
  const isTooSmall = !!minCash && yuan < minCash / 100;
  const isTooMuch = !!perDayMaxAmount4company && yuan > perDayMaxAmount4company / 100;
  return !isTooSmall && !isTooMuch;
}

/** Takes money from the platform account to an Alipay account. */
export function Withdrawal({ navigation, route }: ScreenProps<'Withdrawal'>) {
  const { extractingMoneyParam: account } = route.params;
  // The way back from the account's screens brings new parameters without it.
  const [callback] = useState(() => route.params.callback);
  const [cash, setCash] = useState('');
  const balance = useLoad(queryPlatformBalance, [], { loading: '' });
  const rule = useLoad(queryWithdrawRule, [], { quiet: true }).value ?? {};
  const { least, most } = limitsOf(rule);
  const held = balance.value?.balance;
  const isUnknown = balance.state === 'failed' && !balance.value;

  const { send } = useSend(
    async () => {
      await withdraw({ ...account!, cash });
      // The sum has left the account, whether or not the new balance can be read.
      const left = await queryPlatformBalance().catch(() => null);
      if (left) balance.setValue(left);
    },
    { loading: '保存中...' },
    () =>
      inform('您的提现申请已提交成功，相关账款将在3个工作日内发放。', '我知道了', () => {
        callback?.();
        pageTool.navigate(navigation, 'ExtractingMoneyAccount');
      }),
  );

  function submit() {
    if (!account?.alipayAccount) return MessageTips.showTips('请输入收款账号');
    if (isEmpty(cash.trim())) return MessageTips.showTips('请输入提现金额');
    if (!isWithin(cash, rule)) {
      return MessageTips.showTips(`提现金额最少${least}元，最多${most}元`);
    }
    void send();
  }

  return (
    <FormPage>
      <FormRows>
        <ChooseRow
          label="收款账号"
          placeholder="还没有收款账号请创建"
          value={account?.alipayAccount}
          onPress={() => pageTool.navigate(navigation, 'ExtractingMoneyAccountConfig')}
        />
        <TextRow
          label="提现金额"
          placeholder={`提现金额${least}到${most}元`}
          unit="元"
          value={cash}
          onChange={setCash}
        />
      </FormRows>
      <View style={styles.balance}>
        <Text style={text.body}>
          门店余额：{isUnknown ? '--' : held === 0 ? '0' : yuanOf(held, 2)}
        </Text>
        {isUnknown ? (
          <Button outlined size="small" title="刷新" onPress={balance.load} />
        ) : (
          <Button
            outlined
            size="small"
            title="全部提现"
            disabled={!held}
            onPress={() => setCash(yuanOf(held, 2))}
          />
        )}
      </View>
      <SubmitButton title="立即提现" style={styles.button} onPress={submit} />
      <Text style={styles.rule}>
        {`当天您每日可提现${rule.perDayMaxTimes ?? 0}笔，每笔提现金额最少${least}元，最多${most}元`}
      </Text>
    </FormPage>
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  balance: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: space.edge,
  },
  button: { marginTop: space.wide, marginHorizontal: space.edge },
  rule: { ...text.note, margin: space.edge },
});
