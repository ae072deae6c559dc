import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { Loaded } from '../../../kit/loading/Loaded';
import { viewStyle } from '../../../look/viewStyle';
import { menuButton, useHeaderButton } from '../../../kit/bars/useHeaderButton';
import { useLoad } from '../../../kit/loading/useLoad';
import { useOnLeave } from '../../../kit/leaving/useOnLeave';
import { dayjs, lastDay } from '../../../services/values/dates';
import { askMeanwhile, isWanted } from '../../../services/feedback/confirm';
import { silentFailure, unlessStale } from '../../../services/failure';
import { isSame } from '../../../services/values/isSame';
import { openDate } from '../../../kit/pickers/openDate';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { componentTool } from '../../../kit/menus/componentTool';
import { pageTool } from '../../../services/publicTool/pageTool';
import { timeTool } from '../../../services/publicTool/timeTool';
import { useSend } from '../../../kit/sending/useSend';
import { queryLog } from '../../api';
import {
  cancelWorkOrder,
  finishWorkOrder,
  queryWorkOrder,
  queryWorkOrderReceipts,
  updateServiceTime,
} from '../api';
import { FootButtons } from '../../pieces/FootButtons';
import { LogSection } from '../../pieces/LogSection';
import { ReceiptPaymentRequestSource } from '../../receipts/ReceiptPaymentType';
import type { CleanServiceOrder } from '../records';
import { actOnVisit } from '../actOnVisit';
import { nowAssigned } from '../nowAssigned';
import { stillAsSeen } from '../stillAsSeen';
import { busyAt } from '../unfitAunts';
import type { VisitAction } from '../VisitButtons';
import { EvaluateInvitePoster } from './EvaluateInvitePoster';
import { ClientBlock, ReceiptsSection, WorkSections } from './WorkOrderSections';

const askTime = (onChoose: (time: string) => void) =>
  openDate(
    {
      mode: 'datetime',
      value: timeTool.YYYY_MM_DD_HH_mm_ss(Date.now()),
      min: '2000-01-01 00:00:00',
      max: lastDay('2050-01-01 00:00:00'),
    },
    onChoose,
  );

/** One visit to a client: who goes, what is paid for it, and what is left to do. */
export function WorkOrderDetail({ navigation, route }: ScreenProps<'WorkOrderDetail'>) {
  const { serverOrderId: id, updateOrder } = route.params;
  const work = useLoad(async () => (id ? queryWorkOrder(id) : null), [id], { quiet: true });
  const log = useLoad(queryLog, id && [id], { quiet: true });
  const receipts = useLoad(queryWorkOrderReceipts, id && [id], { quiet: true });
  const [isInviting, setInviting] = useState(false);
  const reload = () => [work, log, receipts].forEach(({ load }) => load());
  useOnLeave(navigation, () => updateOrder?.());

  const { send: changeTime } = useSend({
    send: async (time: number) => {
      await stillAsSeen(() => queryWorkOrder(id), work.value);
      const sent = nowAssigned(work.value ?? {}).map(({ auntId, auntName, auntPhone }) => ({
        id: auntId ?? '',
        name: auntName ?? '',
        phone: auntPhone ?? '',
      }));
      // Where nobody can say so, the user decides alone.
      const busy = await busyAt(sent, time, work.value?.serviceTime).catch(unlessStale(() => ''));
      const question = `${busy}在新的服务时间没有空，仍要修改吗？`;
      if (busy && !(await askMeanwhile(navigation, () => isWanted(question, '修改')))) {
        throw silentFailure();
      }
      await updateServiceTime(id, time);
    },
    done: '修改成功',
    stays: true,
    tell: (_, serviceTime) => work.value && work.setValue({ ...work.value, serviceTime }),
  });
  const { send: end } = useSend({
    send: async (isDone: boolean) => {
      await stillAsSeen(() => queryWorkOrder(id), work.value);
      await (isDone ? finishWorkOrder(id) : cancelWorkOrder(id));
    },
    done: (isDone) => (isDone ? '设置成功' : '关闭成功'),
    tell: reload,
  });

  const isIn = (...states: number[]) => states.some((state) => isSame(work.value?.state, state));
  useHeaderButton(navigation, isIn(0, 1) ? menuButton : undefined, viewStyle.font.color.c333, () =>
    componentTool.showSelectMenu({
      offsetX: 10,
      offsetY: 30,
      menuItems: [
        { text: '完成服务', onClick: () => void end(true) },
        { text: '关闭服务', onClick: () => void end(false) },
      ],
    }),
  );

  const moveVisit = () => askTime((time) => void changeTime(dayjs(time).valueOf()));

  const buttonsOf = (order: CleanServiceOrder): [string, () => void][] => {
    const time: [string, () => void] = ['修改时间', moveVisit];
    const books: [string, () => void] = [
      '其他收支',
      () =>
        pageTool.navigate(navigation, 'MoreCollectMoney', {
          objId: order.id,
          clueInfo: {
            customerId: order.customerId,
            customerName: order.customerName,
            customerPhone: order.customerPhone,
          },
          requestSource: ReceiptPaymentRequestSource.workOrder,
          auntList: nowAssigned(order),
        }),
    ];
    const act = (action: VisitAction) => () => actOnVisit(navigation, action, order);
    if (isIn(0)) return [time, ['派单', act('dispatchOrder')]];
    if (isIn(1)) return [books, time, ['修改提成', act('setCommission')]];
    if (!isIn(2)) return [];
    const read = () => pageTool.navigate(navigation, 'EvaluateDetail', { serverOrder: order });
    return [
      books,
      Number(order.reviewFlag) ? ['查看评价', read] : ['邀请评价', () => setInviting(true)],
    ];
  };

  return (
    <View style={viewStyle.style.page}>
      <Loaded from={{ ...work, load: reload }}>
        {(order) => {
          const buttons = buttonsOf(order);
          return (
            <>
              <ScrollView contentContainerStyle={styles.content}>
                <ClientBlock
                  order={order}
                  isStale={work.state === 'failed'}
                  navigation={navigation}
                />
                <WorkSections order={order} />
                <ReceiptsSection from={receipts} />
                <LogSection from={log} />
              </ScrollView>
              <FootButtons>
                {buttons.map(([title, press]) => (
                  <Button key={title} outlined title={title} onPress={press} />
                ))}
              </FootButtons>
              <EvaluateInvitePoster
                visiable={isInviting}
                serverOrder={order}
                onClose={() => setInviting(false)}
              />
            </>
          );
        }}
      </Loaded>
    </View>
  );
}

const { space } = viewStyle;

const styles = StyleSheet.create({
  content: { paddingBottom: space.wide },
});
