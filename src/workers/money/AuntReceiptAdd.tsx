import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ItemChips } from '../../shared/books/ItemChips';
import { SubmitButton } from '../../kit/buttons/SubmitButton';
import { NotesRow, SumRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { useForm } from '../../kit/form/useForm';
import { useLoad } from '../../kit/loading/useLoad';
import { isSame } from '../../services/values/isSame';
import { yuanOf } from '../../services/values/money';
import type { ScreenProps } from '../../services/navigation/navigation';
import { stillAs } from '../../services/request/stillAs';
import { fenToSend } from '../../services/values/typedNumber';
import { AccountRow } from '../../shared/books/AccountRow';
import { addReceipt } from '../../shared/books/api';
import { PAID, RECEIVED, WORKER, type PayAccount } from '../../shared/books/books';
import { viewStyle } from '../../look/viewStyle';
import { queryMoney } from '../api';
import { refusalOf } from './bookkeeping';
import { ItemDialog } from './ItemDialog';

const ITEMS = ['中介费', '家政员工资', '小时工', '保险费'];

/** Milliseconds after which the form closes. */
const CLOSING = 1000;

/** Records one sum received from a worker or paid to her. */
export function AuntReceiptAdd({ navigation, route }: ScreenProps<'AuntReceiptAdd'>) {
  const { auntId, type, callBack } = route.params;
  const isReceived = isSame(type, RECEIVED);
  const word = isReceived ? '收' : '付';
  useLayoutEffect(
    () =>
      navigation.setOptions({ title: isReceived ? '面向家政员的收钱记账' : '家政员的支出记账' }),
    [navigation, isReceived],
  );

  // As it stood when the form was opened: what a colleague has booked since, he doesn't know of.
  const { value: known, setValue: know } = useLoad(queryMoney, [auntId], {
    quiet: true,
    once: true,
  });
  const { values, enter, submit } = useForm(navigation, {
    start: { account: undefined as PayAccount | undefined, item: '', amount: '', remark: '' },
    typed: ({ item, amount }) => ({ item, amount }),
    refusal: ({ account, ...receipt }) =>
      refusalOf({ ...receipt, payType: account?.payType }, word),
    async send({ account, item, amount, remark }) {
      const fen = fenToSend(amount) ?? 0;
      if (known) {
        await stillAs(
          known,
          async () => {
            const now = await queryMoney(auntId);
            know(now);
            return now;
          },
          ({ dataList }) =>
            dataList?.filter((entry) => isSame(entry.amount, fen) && isSame(entry.inOutType, type))
              .length,
          `刚刚已有一笔${yuanOf(fen)}元的记录，请核对后再保存`,
        );
      }
      await addReceipt({
        amount: fen,
        itemName: item,
        inOutType: isReceived ? RECEIVED : PAID,
        payType: account?.payType,
        remark,
        userId: auntId,
        userType: WORKER,
      });
    },
    loading: '正在生成单据...',
    done: `${word}款成功`,
    tell: () => void setTimeout(() => callBack?.(), CLOSING),
    pause: CLOSING,
  });
  const { account, item, amount, remark } = values;
  const [own, setOwn] = useState<string[]>([]);
  const [isAsking, setAsking] = useState(false);

  return (
    <FormPage
      style={styles.page}
      footer={
        <View style={styles.footer}>
          <SubmitButton title="保存" onPress={submit} />
        </View>
      }
    >
      <ItemChips
        items={ITEMS}
        columns={4}
        chipStyle={styles.chip}
        value={item}
        onChange={(chosen) => enter({ item: chosen })}
        own={own}
        onAdd={() => setAsking(true)}
      />
      {isAsking && (
        <ItemDialog
          onClose={() => setAsking(false)}
          onAdd={(typed) => setOwn((held) => [...held, typed])}
        />
      )}
      <FormRows>
        <AccountRow
          navigation={navigation}
          label="选择账户"
          value={account}
          onChange={(chosen) => enter({ account: chosen })}
        />
        <SumRow
          label="金额(元)"
          placeholder=" "
          value={amount}
          onChange={(yuan) => enter({ amount: yuan })}
        />
        <NotesRow
          label="备注"
          placeholder="请输入您想对我们说的话"
          maxLength={140}
          value={remark}
          onChange={(text) => enter({ remark: text })}
        />
      </FormRows>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: viewStyle.colours.panel },
  chip: { maxWidth: 78, height: 28 },
  footer: {
    height: 102,
    paddingHorizontal: viewStyle.space.edge,
    paddingBottom: viewStyle.bottomSafeHeight,
    justifyContent: 'center',
    backgroundColor: viewStyle.background.white,
  },
});
