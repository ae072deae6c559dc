/*
 * Sends money from the platform balance to the Alipay account that came in the route's parameters.
 * The balance and the bounds are loaded side by side, and the form works without either: unknown
 * figures show as '--'. useForm refuses, sends and then tells; after a success the account is
 * marked as paid, the opener's callback runs and a notice leads back to the ledger.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { ChooseRow, SumRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { useForm } from '../../kit/form/useForm';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { loadMissing, useLoad } from '../../kit/loading/useLoad';
import { inform } from '../../services/feedback/confirm';
import { yuanOf } from '../../services/values/money';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { readSum } from '../../services/values/typedNumber';
import { queryPlatformBalance, queryWithdrawRule, withdraw } from './api';
import type { WithdrawRule } from './records';

/** Without a bound any amount passes: the back end judges it. */
function isWithin(fen: number, { minCash, perDayMaxAmount4company }: WithdrawRule) {
  // Both bounds are in fen, and a missing, null or zero one becomes NaN or 0 and bounds nothing.
  // With 1990 and 500000, a sum of 1989 is refused while 1990 and 500000 themselves pass.
  const [least, most] = [Number(minCash), Number(perDayMaxAmount4company)];
  return (!least || fen >= least) && (!most || fen <= most);
}

/** Takes money from the platform account to an Alipay account. */
export function Withdrawal({ navigation, route }: ScreenProps<'Withdrawal'>) {
  const { extractingMoneyParam: account, callback } = route.params;
  const balance = useLoad(queryPlatformBalance, [], { loading: '' });
  const rules = useLoad(queryWithdrawRule, [], { quiet: true });
  const rule = rules.value;
  const least = rule ? yuanOf(rule.minCash, 2) : '--';
  const most = rule ? yuanOf(rule.perDayMaxAmount4company, 2) : '--';
  // One that was read before a withdrawal is no longer true.
  const told = balance.state === 'failed' ? undefined : balance.value?.balance;
  // Number(null) would be 0, so an unread balance stays undefined and is not shown as an empty
  // account.
  const held = told == null ? undefined : Number(told);

  /** The account that has had its money. */
  const [paid, setPaid] = useState<typeof account>();
  const { values, enter, submit } = useForm(navigation, {
    start: { cash: '' },
    // The account is kept nowhere else, nor is the code that the administrator was sent for it.
    isBegun: ({ cash }) => (account ? account !== paid : !!cash),
    // The account is asked for before the sum. The sum is compared in fen: 19.89 is 1989 and falls
    // below a least of 1990, while 19.9 is 1990 and passes.
    refusal({ cash }) {
      if (!account?.alipayAccount) return '请输入收款账号';
      const sum = readSum(cash);
      if (sum === undefined) return '请输入提现金额';
      return sum === 'unreadable' || isWithin(sum, rule ?? {})
        ? undefined
        : `提现金额最少${least}元，最多${most}元`;
    },
    // The account is there, since refusal has turned away a missing one. The sum goes out in yuan
    // as typed, not in fen.
    send: ({ cash }) => withdraw({ ...account!, cash }),
    // The account alone tells one withdrawal from another; the sum is no part of it.
    what: () => ['withdrawal', account?.alipayAccount],
    loading: '保存中...',
    check: '请返回查看账户余额和流水，确认是否已提现',
    // isBegun compares by reference, so the page can now be left unasked, while a newly entered
    // account counts as begun again.
    tell() {
      setPaid(account);
      callback?.();
    },
    next: () =>
      inform('您的提现申请已提交成功，相关账款将在3个工作日内发放。', '我知道了', () =>
        pageTool.navigate(navigation, 'ExtractingMoneyAccount'),
      ),
  });

  // After a failed balance the refresh button takes the place of the one that fills in the whole
  // balance, and it asks for the bounds along with it.
  return (
    <FormPage>
      <FormRows>
        <ChooseRow
          label="收款账号"
          placeholder="还没有收款账号请创建"
          value={account?.alipayAccount}
          onPress={() => pageTool.navigate(navigation, 'ExtractingMoneyAccountConfig')}
        />
        <SumRow
          label="提现金额"
          placeholder={`提现金额${least}到${most}元`}
          unit="元"
          value={values.cash}
          onChange={(cash) => enter({ cash })}
        />
      </FormRows>
      <View style={styles.balance}>
        <Text style={text.body}>
          门店余额：{held === undefined ? '--' : yuanOf(held, held && 2)}
        </Text>
        {balance.state === 'failed' ? (
          <Button outlined size="small" title="刷新" onPress={() => loadMissing(balance, rules)} />
        ) : (
          <Button
            outlined
            size="small"
            title="全部提现"
            disabled={!held}
            onPress={() => enter({ cash: yuanOf(held, 2) })}
          />
        )}
      </View>
      <SubmitButton title="立即提现" style={styles.button} onPress={submit} />
      <Text style={styles.rule}>
        {`当天您每日可提现${rule ? (rule.perDayMaxTimes ?? 0) : '--'}笔，每笔提现金额最少${least}元，最多${most}元`}
      </Text>
    </FormPage>
  );
}

/**
 * Stands before the styles, which spread text.note as soon as the module is evaluated.
 */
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
