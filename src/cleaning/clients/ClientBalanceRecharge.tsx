import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeBand } from '../pieces/ThemeBand';
import { Card } from '../../kit/Card';
import { ChooseRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { LatticePickerItem } from '../../kit/form/items/LatticePickerItem';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useAskToLeave } from '../../kit/useAskToLeave';
import { useLoad } from '../../kit/useLoad';
import { useNavigatorBgColor } from '../../kit/useNavigatorBgColor';
import { MessageTips } from '../../services/MessageTips';
import { yuanOf } from '../../services/money';
import { goBack, type ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import type { PayAccount } from '../../shared/books/books';
import { useSend } from '../../kit/useSend';
import { deductOffline, queryClient, queryOfflineAccount, rechargeOffline } from './api';
import { BottomConfirmBar } from '../pieces/BottomConfirmBar';
import { typedFen } from '../pieces/typedFen';
import { SEX_LIST, textOf } from './states';

const RECHARGE = { text: '充值', value: 1 };
const DEDUCT = { text: '扣减', value: 2 };

/** Books money that a client pays in advance, or takes some of it back. */
export function ClientBalanceRecharge({ navigation, route }: ScreenProps<'ClientBalanceRecharge'>) {
  const { userId, callback } = route.params;
  const { value: account } = useLoad(
    async () => (userId ? queryOfflineAccount(userId) : null),
    [userId],
    { quiet: true },
  );
  const { value: client } = useLoad(async () => (userId ? queryClient(userId) : null), [userId], {
    quiet: true,
  });
  const [kind, setKind] = useState(RECHARGE);
  const [principal, setPrincipal] = useState('');
  const [giveCash, setGiveCash] = useState('');
  const [payAccount, setPayAccount] = useState<PayAccount>();
  useNavigatorBgColor(navigation, font.color.main, font.color.white);
  useAskToLeave(navigation, { principal, giveCash, payAccount });

  const sums = { userId, principal: typedFen(principal), giveCash: typedFen(giveCash) };
  const isRecharge = kind === RECHARGE;
  const { send } = useSend(
    () =>
      isRecharge ? rechargeOffline({ ...sums, payType: payAccount!.payType }) : deductOffline(sums),
    { loading: '保存中...' },
    (isBooked) => {
      if (!isBooked) return;
      MessageTips.showTips('操作成功');
      goBack(navigation);
    },
    (isBooked) => isBooked && callback?.(),
  );
  function submit() {
    if (sums.principal === '' && sums.giveCash === '') MessageTips.showTips('请输入金额');
    else if (isRecharge && !payAccount) MessageTips.showTips('请选择支付方式');
    else void send();
  }

  const halves = [
    ['本金剩余', account?.principal],
    ['赠金剩余', account?.giveCash],
  ] as const;
  const amount = { keyboardType: 'number-pad', maxLength: 10 } as const;
  return (
    <FormPage footer={<BottomConfirmBar onPress={submit} />}>
      <ThemeBand height={90} />
      <Text style={styles.client}>
        {`客户信息：客户 ${client?.name ?? ''} ${textOf(SEX_LIST, client?.sex)} ${client?.phone ?? ''}`}
      </Text>
      <Card style={styles.halves}>
        {halves.map(([caption, fen]) => (
          <View key={caption} style={styles.half}>
            <Text style={viewStyle.text.note}>{caption}</Text>
            <Text style={viewStyle.text.figure}>{account ? yuanOf(fen) : '--'}</Text>
          </View>
        ))}
      </Card>
      <FormRows>
        <LatticePickerItem
          title="类型"
          type="single"
          dataSource={[RECHARGE, DEDUCT]}
          value={[kind]}
          onSelect={([chosen]) => chosen && setKind(chosen)}
        />
        <TextRow
          {...amount}
          label="本金"
          placeholder="请输入本金"
          value={principal}
          onChange={setPrincipal}
        />
        <TextRow
          {...amount}
          label="赠金"
          placeholder="请输入赠金"
          value={giveCash}
          onChange={setGiveCash}
        />
        {isRecharge && (
          <ChooseRow
            required
            label="支付方式"
            value={payAccount?.payTypeName}
            onPress={() =>
              pageTool.navigate(navigation, 'SelectPayType', {
                selectedValue: payAccount,
                onSelectPayType: setPayAccount,
              })
            }
          />
        )}
      </FormRows>
    </FormPage>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  client: { ...text.body, margin: space.edge, marginBottom: 0, color: font.color.white },
  halves: { flexDirection: 'row' },
  half: { flex: 1, alignItems: 'center' },
});
