import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicPageBtn } from '../../kit/buttons/PublicPageBtn';
import { ChipsRow, ChooseRow, PhoneRow, SumRow } from '../../kit/form/rows';
import { FormPage, FormRows } from '../../kit/form/FormPage';
import type { Hold } from '../../kit/form/useFilling';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { MessageTips } from '../../services/feedback/MessageTips';
import { tellFailure } from '../../services/feedback/tellFailure';
import { type Navigation, type ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { isMobile } from '../../services/values/checks';
import { AccountRow } from '../../shared/books/AccountRow';
import { PAID } from '../../shared/books/books';
import { PayQrcodeModal } from '../pieces/PayQrcodeModal';
import { ADD, AGAIN, AWAITED, useKinds } from './useKinds';
import { lookUp, nobody, operations, type Entry, type Operation } from './entry';

const LONGEST_REMARK = 100;

interface ReceiptPaymentFormProps {
  navigation: Navigation;
  source: ScreenProps<'MoreCollectMoney'>['route']['params'];
  isOfWorkOrder: boolean;
  operation: Operation;
  entry: Entry;
  enter: (change: (held: Entry) => Partial<Entry>) => void;
  /** The entry waits for the step. */
  hold: Hold;
  submit: () => void;
  /** Tells what the entry lacks. */
  isRefused: () => boolean;
  /** Asks when the entry may be booked already. */
  maySend: () => Promise<boolean>;
}

/** One entry of the books: money received, or money paid. */
export function ReceiptPaymentForm(props: ReceiptPaymentFormProps) {
  const { navigation, isOfWorkOrder, operation, entry, hold, submit, isRefused, maySend } = props;
  const { clueInfo, auntList = [] } = props.source;
  const { isWorker, kind, amount, party, account, remark } = entry;
  const { word, verb, workerKinds, clientKinds } = operations[operation];
  const kindsOfWorkers = useKinds(workerKinds);
  const kindsOfClients = useKinds(clientKinds);
  const kinds = isWorker ? kindsOfWorkers : kindsOfClients;
  const [isScanning, setScanning] = useState(false);
  const enter = (fields: Partial<Entry>) => props.enter(() => fields);
  const chooseKind = (chosen: string) => enter({ kind: chosen });

  /** The money does not go out to the wrong person. */
  const findParty = () =>
    hold(
      lookUp(party.phone, isWorker).then((found) =>
        // Something else may have been typed or chosen since.
        props.enter((held) => (held.party === party ? { party: found } : {})),
      ),
    );
  function checkPhone() {
    if (!isMobile(party.phone)) MessageTips.showTips('手机号格式不正确!');
    else if (!party.isKnown) findParty().catch(tellFailure);
  }
  function book() {
    // Its failure ends the sending, which tells of it.
    if (!isOfWorkOrder && !party.isKnown) findParty().catch(() => {});
    submit();
  }
  async function press() {
    if (isRefused()) return;
    if (operation === PAID) book();
    else if (Number(account?.qrcodeIsOpen)) {
      // Or the client would pay again.
      if (await maySend()) setScanning(true);
    } else {
      MessageTips.showNormalAlertTips({
        title: `您确认${verb}了吗?`,
        buttons: [{ text: '取消' }, { text: `确认${word}成功`, clickCallback: book }],
      });
    }
  }

  const changeParty = (toWorker: boolean) => {
    if (toWorker === isWorker) return;
    const client = {
      phone: clueInfo?.customerPhone ?? '',
      name: clueInfo?.customerName ?? '',
      userId: clueInfo?.customerId ?? '',
    };
    enter({ isWorker: toWorker, kind: '', party: isOfWorkOrder && !toWorker ? client : nobody });
  };
  const chooseAunt = () =>
    pageTool.navigate(navigation, 'ChooseAuntBySimple', {
      chooseAunt: auntList.find(({ auntId }) => isSame(auntId, party.userId)),
      auntList,
      callback: ({ auntPhone, auntId, auntName }) =>
        enter({ party: { phone: auntPhone ?? '', userId: auntId ?? '', name: auntName ?? '' } }),
    });
  const askRemark = () =>
    MessageTips.showHUDInputTips({
      title: `${verb}说明`,
      maxLength: LONGEST_REMARK,
      text: remark,
      onSubmitText: (text) => enter({ remark: text }),
    });

  return (
    <FormPage>
      <FormRows>
        <ChipsRow
          label={`${word}方`}
          options={[
            { text: '家政员', value: 'worker' },
            { text: '客户', value: 'client' },
          ]}
          value={isWorker ? 'worker' : 'client'}
          onChange={(chosen) => changeParty(chosen === 'worker')}
        />
        <ChipsRow
          label={`${word}类型`}
          columns={3}
          // Two that begin alike are told apart on a narrow phone, too.
          isBelow={kinds.chips.some((chip) => chip.length > 6)}
          options={kinds.chips}
          emptyText={`暂无${word}类型`}
          value={kind}
          onChange={(chosen) => {
            if (chosen === AGAIN) kinds.load();
            else if (chosen === ADD) kinds.add(chooseKind);
            else if (chosen !== AWAITED) chooseKind(chosen);
          }}
        />
      </FormRows>
      <FormRows>
        <SumRow
          label={`${word}金额(元)`}
          placeholder={`请输入${word}金额`}
          value={amount}
          onChange={(yuan) => enter({ amount: yuan })}
        />
        {!isOfWorkOrder && (
          <View>
            <PhoneRow
              label="手机号码"
              placeholder="请输入手机号码"
              value={party.phone}
              onChange={(phone) => enter({ party: { ...nobody, phone } })}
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
        <AccountRow
          navigation={navigation}
          label={`${word}账户`}
          value={account}
          onChange={(chosen) => enter({ account: chosen })}
        />
      </FormRows>
      <View style={styles.remark}>
        <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={askRemark}>
          <Text style={styles.link}>{`添加${verb}说明`}</Text>
          <Text style={styles.bound}>(最多100个字)</Text>
        </TouchableOpacity>
        {!!remark && <Text style={viewStyle.text.note}>{remark}</Text>}
      </View>
      <PublicPageBtn
        style={styles.button}
        btnConfig={[{ text: verb, click: () => void press() }]}
      />
      <PayQrcodeModal
        visiable={isScanning}
        qrUrl={account?.qrcode}
        onClose={() => setScanning(false)}
        onConfirm={() => {
          setScanning(false);
          book();
        }}
      />
    </FormPage>
  );
}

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
