import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeBand } from '../../pieces/ThemeBand';
import { Card, CardTitle } from '../../../kit/Card';
import { ChooseRow, NotesRow, TextRow } from '../../../kit/form/rows';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { Line } from '../../../kit/Line';
import { WhyEmpty } from '../../../kit/Loaded';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useAskToLeave } from '../../../kit/useAskToLeave';
import { useLoad } from '../../../kit/useLoad';
import { useNavigatorBgColor } from '../../../kit/useNavigatorBgColor';
import { isSame } from '../../../services/isSame';
import { joined } from '../../../services/joined';
import { MessageTips } from '../../../services/MessageTips';
import { yuanOf } from '../../../services/money';
import { leaveWhenShown, leaveWith, type ScreenProps } from '../../../services/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { timeTool } from '../../../services/publicTool/timeTool';
import { given } from '../../../services/request/envelope';
import type { PayAccount } from '../../../shared/books/books';
import { useSend } from '../../../kit/useSend';
import { assignAunts, queryWorkOrder, updateCommissions } from '../api';
import { BottomConfirmBar } from '../../pieces/BottomConfirmBar';
import { mayStillEdit } from '../../pieces/lateEdits';
import type { CleanServiceOrder } from '../records';
import { typedFen } from '../../pieces/typedFen';
import type { DispatchedAunt, AppointmentSummary } from '../routes';

const READING_TIME = 2000;

const linesOf = (order?: CleanServiceOrder | null): DispatchedAunt[] =>
  (order?.auntAssignRecordList ?? [])
    .filter(({ historyFlag }) => !isSame(historyFlag, 1))
    .map(({ auntId, auntName, auntCommission }) => ({
      id: auntId ?? '',
      name: auntName ?? '',
      auntCommission: yuanOf(auntCommission),
    }));

const accountOf = (order?: CleanServiceOrder | null): Partial<PayAccount> | undefined =>
  order?.commissionPayType
    ? { payType: order.commissionPayType, payTypeName: order.commissionPayTypeName ?? '' }
    : undefined;

const headOf = (about: AppointmentSummary) => [
  `服务时间：${timeTool.YYYY_MM_DD_HH_mm_ss(about.serviceTime)}`,
  `项目名称：${about.productName ?? ''}`,
  `客户姓名：${about.customerName ?? ''}`,
  `客户地址：${joined([about.province, about.city, about.district, about.address])}${about.houseNumber ?? ''}`,
];

/** Commissions are set before the service ends, and corrected until the month is settled. */
const isOpen = ({ state, serviceTime }: AppointmentSummary) =>
  isSame(state, 0) || isSame(state, 1) || (isSame(state, 2) && mayStillEdit(serviceTime));

/** Says what each worker earns for a visit; for a dispatch it also sends them there. */
export function SetupCommission({ navigation, route }: ScreenProps<'SetupCommission'>) {
  const { type, serverOrderId, auntList = [], serviceOrderInfo, updateOrder } = route.params;
  const isDispatch = type === 'dispatchOrder' || type === 'dispatchOrderAgain';
  const isUpdate = type === 'updateCommission' || type === 'setupCommission';

  const read = useCallback(
    async () => given(await queryWorkOrder(serverOrderId!)),
    [serverOrderId],
  );
  const loaded = useLoad(read, serverOrderId ? [] : false);
  const { value: order } = loaded;
  const [typed, setTyped] = useState<Record<string, string>>({});
  const [typedNotes, setTypedNotes] = useState<string>();
  const [chosenAccount, setChosenAccount] = useState<PayAccount>();
  useAskToLeave(navigation, { typed, typedNotes, chosenAccount });
  useNavigatorBgColor(navigation, font.color.main, font.color.white);

  const about: AppointmentSummary = order ?? serviceOrderInfo ?? {};
  const notes = typedNotes ?? (about.notes || about.serviceRemark || '');
  const account = chosenAccount ?? accountOf(order);
  const lines = (isUpdate ? linesOf(order) : auntList).map((line) => ({
    ...line,
    auntCommission: typed[line.id] ?? String(line.auntCommission ?? ''),
  }));
  const isEditable = isUpdate ? isOpen(about) : !order || isOpen(about);

  const { send: readAgain } = useSend(read, { loading: '', stays: true }, loaded.setValue);
  const { send: save } = useSend(
    () => {
      const change = {
        auntList: lines.map(({ id, auntCommission, leaderFlag }) => ({
          auntId: id,
          auntCommission: typedFen(auntCommission) || 0,
          leaderFlag,
        })),
        notes,
        commissionPayType: account?.payType,
      };
      return isDispatch
        ? assignAunts({ orderId: serverOrderId!, ...change })
        : updateCommissions({ id: serverOrderId!, ...change });
    },
    { loading: '' },
    () => {
      updateOrder?.();
      MessageTips.showTips('设置成功', READING_TIME);
      leaveWhenShown(navigation, READING_TIME);
    },
  );
  function submit() {
    if (!isDispatch && !isUpdate) leaveWith(navigation, () => updateOrder?.(lines));
    // What was not read yet would be overwritten by nothing.
    else if (serverOrderId && !order) void readAgain();
    else if (!account && lines.some(({ auntCommission }) => typedFen(auntCommission))) {
      MessageTips.showTips('请选择付款账户');
    } else void save();
  }

  return (
    <FormPage footer={<BottomConfirmBar onPress={submit} />}>
      <ThemeBand height={80} />
      <Card>
        <CardTitle text="项目信息" />
        <Line />
        <View style={styles.about}>
          {headOf(about).map((line) => (
            <Text key={line} style={viewStyle.text.body}>
              {line}
            </Text>
          ))}
        </View>
      </Card>
      <FormRows>
        <Text style={styles.title}>设置提成</Text>
        {lines.map(({ id, name, auntCommission }) => (
          <TextRow
            key={id}
            label={name}
            placeholder="请输入提成额度"
            keyboardType="numeric"
            maxLength={10}
            editable={isEditable}
            value={auntCommission}
            onChange={(text) => setTyped((held) => ({ ...held, [id]: text }))}
          />
        ))}
      </FormRows>
      {isUpdate && !order && <WhyEmpty from={loaded} />}
      <Text style={styles.hint}>如不确认提成，可先跳过，派工单完成前设置即可</Text>
      {(isDispatch || isUpdate) && (
        <FormRows>
          <ChooseRow
            label="付款账户"
            value={account?.payTypeName}
            placeholder="请选择账户"
            onPress={
              isEditable
                ? () =>
                    pageTool.navigate(navigation, 'SelectPayType', {
                      selectedValue: account,
                      onSelectPayType: setChosenAccount,
                    })
                : undefined
            }
          />
        </FormRows>
      )}
      {(isDispatch || type === 'updateCommission') && (
        <FormRows>
          <NotesRow
            label="服务提醒(服务人员可见)"
            placeholder="提醒服务人员服务注意事项，如需提前和客服联系"
            maxLength={200}
            value={notes}
            onChange={setTypedNotes}
          />
        </FormRows>
      )}
    </FormPage>
  );
}

const { text, space, font } = viewStyle;

const styles = StyleSheet.create({
  about: { marginTop: space.gap, rowGap: space.line },
  title: { ...text.title, padding: space.edge },
  hint: { ...text.note, marginTop: space.gap, marginHorizontal: space.edge },
});
