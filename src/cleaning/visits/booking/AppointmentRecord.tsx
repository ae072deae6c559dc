import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeBand } from '../../pieces/ThemeBand';
import { TabBar } from '../../../kit/bars/TabBar';
import { Card } from '../../../kit/Card';
import { useLatest } from '../../../kit/useLatest';
import { Line } from '../../../kit/Line';
import { PagedRows } from '../../../kit/list/PagedRows';
import { usePages } from '../../../kit/list/usePages';
import { Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { useLoad } from '../../../kit/loading/useLoad';
import { shownValue } from '../../../kit/ValueRow';
import type { ScreenProps } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { countWorkOrders, queryWorkOrders } from '../api';
import type { CleanServiceOrder } from '../records';
import { actOnVisit } from '../actOnVisit';
import { WorkOrderCard, type WorkOrderAction } from '../list/WorkOrderCard';
import { type OrderRecord, queryOrder } from '../../../shared/order/api';

const usesText = ({ totalGoodsNum, usedGoodsNum }: OrderRecord) =>
  `（${(totalGoodsNum ?? 0) - (usedGoodsNum ?? 0)} / ${totalGoodsNum || '--'}）`;

/** The visits that were arranged for an order. */
export function AppointmentRecord({ navigation, route }: ScreenProps<'AppointmentRecord'>) {
  const { orderId, state = 0 } = route.params;
  const [tab, setTab] = useState(state);
  const order = useLoad(queryOrder, [orderId], { quiet: true });
  const counts = useLoad(countWorkOrders, [{ bizNo: orderId }], { quiet: true });
  const pages = usePages({ bizNo: orderId, state: tab }, queryWorkOrders, { quiet: true });
  const act = useLatest((action: WorkOrderAction, work: CleanServiceOrder) => {
    if (action === 'gotoOrderDetail') return;
    actOnVisit(navigation, action, work, undefined, () => {
      // At once, as the next one is tapped.
      if (tab === 0) pages.remove(work.id);
    });
  });

  const countOf = (count?: number | null) => (counts.value ? (count ?? 0) : '--');
  const { unAssignNum, assignNum, finishNum, cancelNum } = counts.value ?? {};
  const tabs = [
    `待派单(${countOf(unAssignNum)})`,
    `未完成(${countOf(assignNum)})`,
    `已完成(${countOf(finishNum)})`,
    `已取消(${countOf(cancelNum)})`,
  ];
  return (
    <View style={viewStyle.style.page}>
      <ThemeBand />
      <Card>
        <Text style={styles.title}>项目信息</Text>
        <Line />
        <Text style={styles.row}>{`项目名称：${shownValue(order.value?.title)}`}</Text>
        <Text style={styles.row}>
          {`剩/共       ：${order.value ? usesText(order.value) : '--'}`}
        </Text>
      </Card>
      <TabBar
        type="slider"
        tabItems={tabs.map((title) => ({ title }))}
        index={tab}
        onSelect={setTab}
        style={styles.tabs}
        textStyle={{ selectStyle: { color: font.color.main } }}
        sliderStyle={{ nomalStyle: { backgroundColor: 'transparent' } }}
      />
      <PagedRows
        pages={pages}
        onRefresh={() => {
          pages.refresh();
          order.load();
          counts.load();
        }}
        renderItem={(work, index) => (
          <WorkOrderCard order={work} index={index} showOrderInfo={false} onCellActionClick={act} />
        )}
        onPressItem={({ id }) =>
          pageTool.navigate(navigation, 'WorkOrderDetail', { serverOrderId: id })
        }
      />
    </View>
  );
}

const { text, space, font, background } = viewStyle;

const styles = StyleSheet.create({
  title: { ...text.title, marginBottom: space.gap },
  row: { ...text.body, marginTop: space.gap },
  tabs: { marginTop: space.card, backgroundColor: background.white },
});
