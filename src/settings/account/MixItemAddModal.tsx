import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldScroll } from '../../kit/FieldScroll';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { ChipsRow, ChooseRow, SumRow, TextRow } from '../../kit/form/rows';
import { FormRows } from '../../kit/form/FormPage';
import { Text } from '../../look/primitives';
import { EntrySheet } from '../../kit/sheets/EntrySheet';
import { viewStyle } from '../../look/viewStyle';
import { getAuntCallName } from '../../services/login/auntCallName';
import { isSameRecord } from '../../services/values/isSameRecord';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { fenToSend, readSum } from '../../services/values/typedNumber';
import { addMixedEntry } from '../../shared/books/api';
import { PAID, RECEIVED, type PayAccount } from '../../shared/books/books';
import { useSend } from '../../kit/sending/useSend';
import { useTellBegun } from '../../kit/sending/useTellBegun';

interface MixItemAddModalProps {
  navigation: Navigation;
  /** Not closed, though its tab may be behind another one. */
  isOpen: boolean;
  visible: boolean;
  close: () => void;
  finishCallback: () => void;
  /** Told whether it holds something that is not stored. What was cancelled is not missed. */
  onTyped: (isTyped: boolean) => void;
}

interface MixedItem {
  direction: string;
  account?: PayAccount;
  amount: string;
  remark: string;
}

const directions = [
  { text: '收入', value: String(RECEIVED) },
  { text: '支出', value: String(PAID) },
];
const nothingYet: MixedItem = { direction: directions[0]!.value, amount: '', remark: '' };

function refusalOf({ account, amount }: MixedItem) {
  if (!Number(account?.payType)) return '请选择账户';
  const sum = readSum(amount);
  if (sum === undefined) return '请输入金额';
  return sum && sum !== 'unreadable' ? undefined : '请输入正确的金额';
}

/** Records money that has to do with neither a customer nor a worker. What was typed stays when it is closed. */
export function MixItemAddModal({
  navigation,
  isOpen,
  visible,
  close,
  finishCallback,
  onTyped,
}: MixItemAddModalProps) {
  const [item, setItem] = useState(nothingYet);
  const [isCancelled, setCancelled] = useState(false);
  useTellBegun((isOpen || !isCancelled) && !isSameRecord(item, nothingYet), onTyped);
  const change = (fields: Partial<MixedItem>) => setItem((held) => ({ ...held, ...fields }));
  const { send: save } = useSend({
    send: () =>
      addMixedEntry({
        inOutType: item.direction,
        payType: item.account!.payType,
        amount: fenToSend(item.amount)!,
        remark: item.remark,
      }),
    done: '添加成功',
    stays: true,
    what: () => ['mixed entry'],
    typed: () => item,
    tell: () => {
      finishCallback();
      setItem(nothingYet);
    },
  });
  const confirm = () => {
    const refusal = refusalOf(item);
    if (refusal) MessageTips.showTips(refusal);
    else void save();
  };

  const leave = (cancels: boolean) => {
    setCancelled(cancels);
    close();
  };

  return (
    // The tabs above it stay in reach.
    <EntrySheet isInScreen keepsTexts visible={visible} onClose={() => leave(false)}>
      <View style={styles.panel}>
        <Text style={styles.title}>{`除了客户${getAuntCallName()}之外的公司收入支出杂项`}</Text>
        <FieldScroll style={styles.rows}>
          <FormRows>
            <ChipsRow
              label="收支"
              options={directions}
              value={item.direction}
              onChange={(direction) => change({ direction })}
            />
            <ChooseRow
              label="请选择账户"
              placeholder=""
              value={item.account?.payTypeName}
              onPress={() =>
                pageTool.navigate(navigation, 'SelectPayType', {
                  onSelectPayType: (account) => change({ account }),
                  onBack: () => {},
                })
              }
            />
            <SumRow
              isWhole
              label="金额(元)"
              placeholder="请输入金额"
              maxLength={7}
              value={item.amount}
              onChange={(amount) => change({ amount })}
            />
            <TextRow
              label="备注"
              placeholder="请输入备注"
              maxLength={20}
              value={item.remark}
              onChange={(remark) => change({ remark })}
            />
          </FormRows>
        </FieldScroll>
        <PublicPageBtn
          btnConfig={[
            { text: '取消', click: () => leave(true) },
            { text: '确定', click: confirm },
          ]}
        />
      </View>
    </EntrySheet>
  );
}

const { text, space, radius, background } = viewStyle;

const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    borderTopLeftRadius: radius.sheet,
    borderTopRightRadius: radius.sheet,
    backgroundColor: background.white,
  },
  rows: { flexGrow: 0, flexShrink: 1 },
  title: { ...text.title, marginTop: space.edge, marginHorizontal: space.edge },
});
