import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ItemChips } from '../../shared/books/ItemChips';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { ChooseRow, NotesRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { MessageTips } from '../../services/MessageTips';
import { leaveWhenShown, type ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { fenFromYuan } from '../../services/money';
import { addReceipt } from '../../shared/books/api';
import { PAID, RECEIVED, WORKER, type PayAccount } from '../../shared/books/books';
import { useSend } from '../../kit/useSend';
import { viewStyle } from '../../look/viewStyle';
import { refusalOf } from './bookkeeping';
import { ItemDialog } from './ItemDialog';

const ITEMS = ['中介费', '家政员工资', '小时工', '保险费'];

/** Milliseconds for the message of a success. */
const LEAVING = 1000;

/** Records one sum received from a worker or paid to her. */
export function AuntReceiptAdd({ navigation, route }: ScreenProps<'AuntReceiptAdd'>) {
  const { auntId, type, callBack } = route.params;
  const isReceived = type === RECEIVED;
  const word = isReceived ? '收' : '付';
  const [account, setAccount] = useState<PayAccount>();
  const [item, setItem] = useState('');
  const [amount, setAmount] = useState('');
  const [remark, setRemark] = useState('');

  useLayoutEffect(
    () =>
      navigation.setOptions({ title: isReceived ? '面向家政员的收钱记账' : '家政员的支出记账' }),
    [navigation, isReceived],
  );

  const chooseAccount = () =>
    pageTool.navigate(navigation, 'SelectPayType', {
      selectedValue: account,
      onSelectPayType: setAccount,
    });

  const { send } = useSend(
    () =>
      addReceipt({
        amount: fenFromYuan(amount),
        itemName: item,
        inOutType: isReceived ? RECEIVED : PAID,
        payType: account?.payType,
        remark,
        userId: auntId,
        userType: WORKER,
      }),
    { loading: '正在生成单据...', done: `${word}款成功` },
    () => {
      setItem('');
      setAmount('');
      setRemark('');
      // First, so that the opener loads anew right before it shows again.
      setTimeout(() => callBack?.(), LEAVING);
      leaveWhenShown(navigation, LEAVING);
    },
  );
  const save = () => {
    const refusal = refusalOf({ payType: account?.payType, item, amount }, word);
    if (refusal) MessageTips.showTips(refusal);
    else void send();
  };

  return (
    <FormPage
      style={styles.page}
      footer={
        <View style={styles.footer}>
          <SubmitButton title="保存" onPress={save} />
        </View>
      }
    >
      <ItemChips
        items={ITEMS}
        columns={4}
        chipStyle={styles.chip}
        value={item}
        onChange={setItem}
        renderDialog={(close, add) => <ItemDialog onClose={close} onAdd={add} />}
      />
      <FormRows>
        <ChooseRow label="选择账户" value={account?.payTypeName} onPress={chooseAccount} />
        <TextRow
          label="金额(元)"
          placeholder=" "
          keyboardType="numeric"
          maxLength={10}
          value={amount}
          onChange={setAmount}
        />
        <NotesRow
          label="备注"
          placeholder="请输入您想对我们说的话"
          maxLength={140}
          value={remark}
          onChange={setRemark}
        />
      </FormRows>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: viewStyle.place.panel },
  chip: { maxWidth: 78, height: 28 },
  footer: {
    height: 102,
    paddingHorizontal: viewStyle.space.edge,
    paddingBottom: viewStyle.bottomSafeHeight,
    justifyContent: 'center',
    backgroundColor: viewStyle.background.white,
  },
});
