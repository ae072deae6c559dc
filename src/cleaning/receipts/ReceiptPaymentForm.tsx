import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { ChooseRow, TextRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import { SelectBoxFormLine } from '../../kit/form/items/SelectBoxFormLine';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { failureText } from '../../services/hostCall';
import { isSame } from '../../services/isSame';
import { MessageTips } from '../../services/MessageTips';
import { leaveWhenShown, type Navigation, type ScreenProps } from '../../services/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { isMobile } from '../../services/checks';
import { useSend } from '../../kit/useSend';
import { addReceipt } from '../../shared/books/api';
import {
  A_WORK_ORDER,
  CUSTOMER,
  RECEIVED,
  WORKER,
  type PayAccount,
} from '../../shared/books/books';
import { PayQrcodeModal } from '../pieces/PayQrcodeModal';
import { typedFen } from '../pieces/typedFen';
import { ReceiptPaymentRequestSource, ReceiptPaymentType } from './ReceiptPaymentType';
import { ADD, AGAIN, useKinds } from './useKinds';
import { useParty } from './useParty';

const { RECEIPT_AUNT_MONEY, PAYMENT_AUNT_MONEY, RECEIPT_CLUE_MONEY, PAYMENT_CLUE_MONEY } =
  ReceiptPaymentType;
const LONGEST_REMARK = 100;

/** Keeps digits, one point and two decimals; nothing is 0. */
function tidyAmount(typed: string): string {
  const [yuan = '', ...decimals] = typed.replace(/[^\d.]/g, '').split('.');
  return String(Number(`${yuan}.${decimals.join('').slice(0, 2)}`) || 0);
}

interface ReceiptPaymentFormProps {
  navigation: Navigation;
  source: ScreenProps<'MoreCollectMoney'>['route']['params'];
  operationType: number;
  /** Whether something has been entered. */
  onBegun: (isBegun: boolean) => void;
}

/** One entry of the books: money received, or money paid. */
export function ReceiptPaymentForm({
  navigation,
  source,
  operationType,
  onBegun,
}: ReceiptPaymentFormProps) {
  const { requestSource, objId, clueInfo, auntList = [] } = source;
  const isReceipt = operationType === RECEIVED;
  const isOfWorkOrder = isSame(requestSource, ReceiptPaymentRequestSource.workOrder);
  const word = isReceipt ? '收款' : '付款';
  const verb = isReceipt ? '收钱' : '付钱';
  const workerCode = isReceipt ? RECEIPT_AUNT_MONEY : PAYMENT_AUNT_MONEY;
  const clientCode = isReceipt ? RECEIPT_CLUE_MONEY : PAYMENT_CLUE_MONEY;

  const [code, setCode] = useState<number>(workerCode);
  const isWorker = code === workerCode;
  const workerKinds = useKinds(workerCode);
  const clientKinds = useKinds(clientCode);
  const kinds = isWorker ? workerKinds : clientKinds;
  const [kind, setKind] = useState('');
  const [amount, setAmount] = useState('');
  const { party, lookUp, choose } = useParty();
  const [account, setAccount] = useState<PayAccount>();
  const [remark, setRemark] = useState('');
  const [isScanning, setScanning] = useState(false);
  const isBegun = !!(kind || Number(amount) || party.phone || account || remark);
  useEffect(() => onBegun(isBegun), [isBegun, onBegun]);
  // The button may be pressed before the field is left.
  const fen = typedFen(tidyAmount(amount)) || 0;

  const { send, hold } = useSend(
    () =>
      addReceipt({
        amount: fen,
        inOutType: operationType,
        itemName: kind,
        phone: party.phone,
        payType: account?.payType,
        userId: party.userId,
        userType: isWorker ? WORKER : CUSTOMER,
        remark,
        bizNo: isOfWorkOrder ? (objId ?? '') : '',
        ...(isOfWorkOrder && { bizType: A_WORK_ORDER }),
      }),
    {
      loading: '操作中...',
      done: `${word}成功`,
      failed: (failure) =>
        failure instanceof LookUpFailure ? failure.message : `${word}异常:${failureText(failure)}`,
    },
    () => leaveWhenShown(navigation),
  );

  /** The entry waits for it, and does not go out to the wrong person. */
  const findParty = () =>
    hold(
      lookUp(isWorker).catch((failure) => {
        throw new LookUpFailure(failureText(failure));
      }),
    );
  function checkPhone() {
    if (!isMobile(party.phone)) MessageTips.showTips('手机号格式不正确!');
    else findParty().catch(({ message }) => MessageTips.showTips(message));
  }
  function record() {
    // Its failure ends the sending, which tells of it.
    if (!isOfWorkOrder) findParty().catch(() => {});
    void send();
  }

  function changeParty(next: number) {
    if (next === code) return;
    setCode(next);
    setKind('');
    choose(
      isOfWorkOrder && next === clientCode
        ? {
            phone: clueInfo?.customerPhone ?? '',
            name: clueInfo?.customerName ?? '',
            userId: clueInfo?.customerId ?? '',
          }
        : {},
    );
  }
  const chooseAunt = () =>
    pageTool.navigate(navigation, 'ChooseAuntBySimple', {
      chooseAunt: auntList.find(({ auntId }) => isSame(auntId, party.userId)),
      auntList,
      callback: ({ auntPhone, auntId, auntName }) =>
        choose({ phone: auntPhone ?? '', userId: auntId ?? '', name: auntName ?? '' }),
    });

  function refusal(): string | undefined {
    if (!kind) return `请选择${word}类型！`;
    if (!fen) return `${word}金额不能为0或为空！`;
    if (!party.phone) {
      if (!isOfWorkOrder) return '手机号不能为空!';
      return party.name
        ? `家政员[${party.name}]未填写手机号码，请重新选择其他家政员`
        : '请选择家政员';
    }
    if (!isMobile(party.phone)) return '手机号格式不正确!';
    return account ? undefined : `请选择${word}账户!`;
  }
  function submit() {
    const reason = refusal();
    if (reason) MessageTips.showTips(reason);
    else if (!isReceipt) record();
    else if (Number(account?.qrcodeIsOpen)) setScanning(true);
    else {
      MessageTips.showNormalAlertTips({
        title: `您确认${verb}了吗?`,
        buttons: [{ text: '取消' }, { text: `确认${word}成功`, clickCallback: record }],
      });
    }
  }
  const askRemark = () =>
    MessageTips.showHUDInputTips({
      title: `${verb}说明`,
      maxLength: LONGEST_REMARK,
      onSubmitText: setRemark,
    });

  return (
    <FormPage>
      <FormRows>
        <SelectBoxFormLine
          labText={`${word}方`}
          dataSource={[
            { text: '家政员', value: workerCode },
            { text: '客户', value: clientCode },
          ]}
          value={code}
          onSelect={({ value }) => changeParty(Number(value))}
        />
        <SelectBoxFormLine
          key={code}
          usedTextKeyCheck
          lineLimitSize={3}
          labText={`${word}类型`}
          dataSource={kinds.chips}
          value={kind}
          onSelect={({ text }) => {
            if (text === AGAIN) kinds.load();
            else if (text === ADD) kinds.add(setKind);
            else setKind(String(text ?? ''));
          }}
        />
      </FormRows>
      <FormRows>
        <TextRow
          label={`${word}金额(元)`}
          placeholder={`请输入${word}金额`}
          keyboardType="numeric"
          value={amount}
          onChange={setAmount}
          onBlur={() => setAmount(tidyAmount(amount))}
        />
        {!isOfWorkOrder && (
          <View>
            <TextRow
              label="手机号码"
              placeholder="请输入手机号码"
              keyboardType="phone-pad"
              maxLength={11}
              value={party.phone}
              onChange={(phone) => choose({ phone })}
              onBlur={checkPhone}
            />
            {!!party.name && <Text style={styles.name}>{party.name}</Text>}
          </View>
        )}
        {isOfWorkOrder && isWorker && (
          <ChooseRow
            required
            label="选择家政员"
            value={party.name}
            placeholder="请选择家政员"
            onPress={chooseAunt}
          />
        )}
        <ChooseRow
          label={`${word}账户`}
          value={account?.payTypeName}
          onPress={() =>
            pageTool.navigate(navigation, 'SelectPayType', {
              selectedValue: account,
              onSelectPayType: setAccount,
            })
          }
        />
      </FormRows>
      <View style={styles.remark}>
        <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={askRemark}>
          <Text style={styles.link}>{`添加${verb}说明`}</Text>
          <Text style={styles.bound}>(最多100个字)</Text>
        </TouchableOpacity>
        {!!remark && <Text style={viewStyle.text.note}>{remark}</Text>}
      </View>
      <PublicPageBtn style={styles.button} btnConfig={[{ text: verb, click: submit }]} />
      <PayQrcodeModal
        visiable={isScanning}
        qrUrl={account?.qrcode}
        onClose={() => setScanning(false)}
        onConfirm={() => {
          setScanning(false);
          record();
        }}
      />
    </FormPage>
  );
}

/** Tells a party that could not be looked up from money that could not be booked. */
class LookUpFailure extends Error {}

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  name: {
    ...text.hint,
    marginTop: -space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: space.gap,
    textAlign: 'right',
  },
  remark: { padding: space.edge, rowGap: space.line, backgroundColor: background.white },
  link: { ...text.note, color: font.color.main },
  bound: { fontSize: 10, color: font.color.c999 },
  button: { marginTop: 50 },
});
