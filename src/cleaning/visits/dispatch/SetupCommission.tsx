/*
 * Edits one commission per worker, with a payment account and a reminder where these apply, and
 * then does one of three things by the route's type. A dispatch assigns the chosen workers, an
 * update rewrites the commissions of those already assigned, and any other type stores nothing and
 * hands the typed amounts to updateOrder. Typed amounts are kept apart from the lines and laid
 * over them by linesWith, which the rows, the refusal and the sending share. Before something is
 * stored, the visit is compared with what the user has seen, so that a colleague's change is told
 * first.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeBand } from '../../pieces/ThemeBand';
import { Card, CardTitle } from '../../../kit/Card';
import { NotesRow, SumRow } from '../../../kit/form/rows';
import { FormPage, FormRows } from '../../../kit/form/FormPage';
import { Line } from '../../../kit/Line';
import { WhyEmpty } from '../../../kit/loading/Loaded';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useForm } from '../../../kit/form/useForm';
import { useLoad } from '../../../kit/loading/useLoad';
import { useNavigatorBgColor } from '../../../kit/bars/useNavigatorBgColor';
import { shownValue } from '../../../kit/ValueRow';
import { isSame } from '../../../services/values/isSame';
import { joined } from '../../../services/values/joined';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { timeTool } from '../../../services/publicTool/timeTool';
import type { Id } from '../../../services/request/sent';
import { fenToSend, readSum, typedYuan } from '../../../services/values/typedNumber';
import { AccountRow } from '../../../shared/books/AccountRow';
import { assignAunts, queryWorkOrder, updateCommissions } from '../api';
import { BottomConfirmBar } from '../../pieces/BottomConfirmBar';
import { commissionAccountOf } from '../../pieces/commissionAccountOf';
import { mayStillEdit } from '../../pieces/lateEdits';
import { nowAssigned } from '../nowAssigned';
import type { CleanServiceOrder } from '../records';
import type { DispatchedAunt, AppointmentSummary } from '../routes';
import { stillAsSeen, type SeenVisit } from '../stillAsSeen';

/**
 * Amounts turn from fen into the text of the input: 12345 becomes 123.45, while 0 becomes an empty
 * field. The leader flag is not carried over, so an update sends none.
 */
const linesOf = (order?: CleanServiceOrder | null): DispatchedAunt[] =>
  nowAssigned(order ?? {}).map(({ auntId, auntName, auntCommission }) => ({
    id: auntId ?? '',
    name: auntName ?? '',
    auntCommission: typedYuan(auntCommission),
  }));

/** Commissions in yuan, by the worker's id: those of workers who come no more are left out. */
type Typed = Record<Id, string>;

/**
 * A commission not entered becomes empty text, never the word "undefined".
 */
const typedOf = (commission?: string | number) => String(commission ?? '');

/**
 * The lines also serve as React keys; their differing labels keep them unique even when the values
 * are missing.
 */
const headOf = (about: AppointmentSummary) => [
  `服务时间：${timeTool.YYYY_MM_DD_HH_mm_ss(about.serviceTime)}`,
  `项目名称：${shownValue(about.productName)}`,
  `客户姓名：${shownValue(about.customerName)}`,
  `客户地址：${joined([about.province, about.city, about.district, about.address])}${about.houseNumber ?? ''}`,
];

/** Commissions are set before the service ends, and corrected until the month is settled. */
const isOpen = ({ state, serviceTime }: AppointmentSummary) =>
  isSame(state, 0) || isSame(state, 1) || (isSame(state, 2) && mayStillEdit(serviceTime));

/** Says what each worker earns for a visit; for a dispatch it also sends them there. */
export function SetupCommission({ navigation, route }: ScreenProps<'SetupCommission'>) {
  const { type, serverOrderId, auntList = [], serviceOrderInfo, updateOrder } = route.params;
  const isDispatch = type === 'dispatchOrder' || type === 'dispatchOrderAgain';
  // Types that are neither a dispatch nor an update, such as CreateAppointment, have no stored
  // visit to write to.
  const isUpdate = type === 'updateCommission' || type === 'setupCommission';

  const loaded = useLoad(queryWorkOrder, serverOrderId && [serverOrderId]);
  const { value: order } = loaded;
  // The order just read wins over the copy from the route, which may be older.
  const about: AppointmentSummary = order ?? serviceOrderInfo ?? {};
  const isEditable = isUpdate ? isOpen(about) : !order || isOpen(about);
  useNavigatorBgColor(navigation, font.color.main, font.color.white);

  const isStored = isDispatch || isUpdate;
  /**
   * The visit as the user knows it: as it was before he chose its workers, or typed over a
   * commission. Read anew since, it may hold a colleague's that he does not see.
   */
  const [seen, setSeen] = useState(isDispatch ? serviceOrderInfo : undefined);
  /** As his last try leaves it, which may have got no answer. */
  const [sent, setSent] = useState<SeenVisit>();
  /** Who stays on a visit that is dispatched again earns what she did. */
  const keptBy = (id: Id) => {
    // An amount of 0 gives empty text, which counts here as nothing kept. Someone who is new to
    // the visit has nothing kept either.
    const held = nowAssigned(order ?? {}).find(({ auntId }) => isSame(auntId, id));
    return typedYuan(held?.auntCommission) || undefined;
  };
  // What was typed comes first, then the line's own amount, then the one she had on this visit.
  // The steps use ?? because an emptied field is a decision too: with || the old amount would
  // return as soon as the user cleared it. For an update the lines come from the order, so an
  // amount typed for a worker who is no longer on it drops out.
  const linesWith = (typed: Typed): DispatchedAunt[] =>
    (isUpdate ? linesOf(order) : auntList).map((line) => ({
      ...line,
      auntCommission: typed[line.id] ?? line.auntCommission ?? keptBy(line.id),
    }));
  const { values, enter, submit } = useForm(navigation, {
    start: {
      typed: {} as Typed,
      notes: about.notes || about.serviceRemark || '',
      account: commissionAccountOf(order),
    },
    record: loaded,
    labels: {
      notes: '服务提醒',
      account: (now) => `付款账户改为“${now?.payTypeName ?? '暂无'}”`,
    },
    // Returns the text that stops the sending, or undefined to let it pass.
    refusal({ typed, account }) {
      const lines = linesWith(typed);
      const sums = lines.map(({ auntCommission }) => readSum(typedOf(auntCommission)));
      // Names the first worker whose amount cannot be read. If there is none, indexOf gives -1 and
      // the lookup undefined.
      const wrong = lines[sums.indexOf('unreadable')];
      if (wrong) return `${wrong.name}的提成金额不正确，请重新输入`;
      // An account is needed only where money is to be paid: with each amount empty or 0, a
      // dispatch goes out without one.
      return isStored && !account && sums.some(Boolean) ? '请选择付款账户' : undefined;
    },
    send: isStored
      ? async ({ typed, notes, account }) => {
          // The visit pinned before the user's own changes; if nothing was pinned, the order as
          // read.
          const known = seen ?? order;
          // Has to come before the request. A visit that changed meanwhile ends this try with a
          // message, and the next press goes through. The last own try is passed along so that its
          // result is not taken for a colleague's.
          await stillAsSeen(async () => order, known, setSeen, sent);
          const lines = linesWith(typed);
          // An empty field is sent as 0, and 0.29 yuan as 29 fen.
          const assigned = lines.map(({ id, auntCommission, leaderFlag }) => ({
            auntId: id,
            auntCommission: fenToSend(typedOf(auntCommission)) ?? 0,
            leaderFlag,
          }));
          // Noted before the request and not after it: if the answer is lost, the back end may
          // still have stored the dispatch, and the next try must recognise it. The names are put
          // back by position, as `assigned` has the same order as `lines`.
          setSent({
            ...known,
            ...(isDispatch && { state: 1 }),
            auntAssignRecordList: assigned.map((line, at) => ({
              ...line,
              auntName: lines[at]!.name,
            })),
          });
          const change = {
            auntList: assigned,
            notes,
            commissionPayType: account?.payType,
          };
          // Both calls need the order's id, so a dispatch or an update has to be opened with
          // serverOrderId.
          await (isDispatch
            ? assignAunts({ orderId: serverOrderId!, ...change })
            : updateCommissions({ id: serverOrderId!, ...change }));
        }
      : undefined,
    loading: '',
    done: '设置成功',
    // After a stored change the caller is only told that something happened. Otherwise the lines
    // go back with their amounts as typed, in yuan and not yet in fen.
    tell: ({ typed }) => updateOrder?.(isStored ? undefined : linesWith(typed)),
    pause: 2000,
  });
  // What was not read yet would be overwritten by nothing.
  if (serverOrderId && !order) return <WhyEmpty from={loaded} />;
  const { typed, notes, account } = values;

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
        {linesWith(typed).map(({ id, name, auntCommission }) => (
          <SumRow
            key={id}
            label={name}
            accessibilityLabel={`${name}的提成`}
            placeholder="请输入提成额度"
            editable={isEditable}
            value={auntCommission}
            onChange={(yuan) => {
              // The first key press pins the visit, and later ones keep it. Without this, an
              // amount that a colleague sets behind the typed one would pass as already seen.
              setSeen(seen ?? about);
              // Merges into the amounts held at that moment, so those of the other workers stay.
              enter((held) => ({ typed: { ...held.typed, [id]: yuan } }));
            }}
          />
        ))}
      </FormRows>
      <Text style={styles.hint}>如不确认提成，可先跳过，派工单完成前设置即可</Text>
      {isStored && (
        <FormRows>
          <AccountRow
            navigation={navigation}
            label="付款账户"
            placeholder="请选择账户"
            value={account}
            onChange={isEditable ? (chosen) => enter({ account: chosen }) : undefined}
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
            onChange={(text) => enter({ notes: text })}
          />
        </FormRows>
      )}
    </FormPage>
  );
}

const { text, space, font } = viewStyle;

/**
 * The hint lies outside the cards and so needs its own margin at the sides.
 */
const styles = StyleSheet.create({
  about: { marginTop: space.gap, rowGap: space.line },
  title: { ...text.title, padding: space.edge },
  hint: { ...text.note, marginTop: space.gap, marginHorizontal: space.edge },
});
