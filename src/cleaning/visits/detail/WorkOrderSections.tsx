import { StyleSheet, View } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { Icon } from '../../../look/Icon';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { RowArrow } from '../../../kit/RowArrow';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import { yuanOf } from '../../../services/values/money';
import type { Navigation } from '../../../services/navigation/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import { telTool } from '../../../services/publicTool/telTool';
import { timeTool } from '../../../services/publicTool/timeTool';
import type { BookEntry } from '../../../shared/books/books';
import { spacedAddress } from '../../pieces/addressText';
import { STATE_LIST2, textOf } from '../../clients/states';
import { OrderSection, retryOf, type LoadedPage } from '../../pieces/OrderSection';
import { nowAssigned } from '../nowAssigned';
import type { AuntAssignRecord, CleanServiceOrder } from '../records';

const time = timeTool.YYYY_MM_DD_HH_mm;

interface ClientBlockProps {
  order: CleanServiceOrder;
  /** Its last reading has failed, so a text is read again before it is edited. */
  isStale: boolean;
  navigation: Navigation;
}

/** The state and the time of a visit, and whom it is for. */
export function ClientBlock({ order, isStale, navigation }: ClientBlockProps) {
  const { id, bizNo: orderId, notes, serviceRemark, customerName, customerPhone } = order;
  /** The text that stands there: the visit's own, or else that of its order. */
  const edit = () =>
    notes
      ? pageTool.navigate(navigation, 'WorkOrderReminder', {
          orderId: id,
          remark: isStale ? undefined : notes,
        })
      : pageTool.navigate(navigation, 'ServiceReminder', {
          orderId: orderId!,
          remark: isStale ? undefined : (serviceRemark ?? ''),
        });
  return (
    <>
      <View style={styles.band}>
        <Text style={styles.state}>{textOf(STATE_LIST2, order.state)}</Text>
        <Text style={styles.time}>{`服务时间：${time(order.serviceTime)}`}</Text>
      </View>
      <View style={styles.client}>
        <View style={styles.contact}>
          <Text style={styles.name}>{`${customerName ?? ''}   ${customerPhone ?? ''}`}</Text>
          <Button outlined title="拨打电话" onPress={() => void telTool.call(customerPhone)} />
        </View>
        <Text style={viewStyle.text.body}>{spacedAddress(order)}</Text>
        <TouchableOpacity
          accessibilityRole="button"
          disabled={!notes && !orderId}
          style={styles.reminder}
          onPress={edit}
        >
          <Text style={styles.reminderText}>
            {`服务提醒：${notes || serviceRemark || '暂无服务提醒'}`}
          </Text>
          <RowArrow size={16} />
        </TouchableOpacity>
      </View>
    </>
  );
}

const Worker = ({ auntName, auntPhone, leaderFlag }: AuntAssignRecord) => (
  <View style={styles.contact}>
    <Text numberOfLines={2} style={styles.worker}>
      {auntName}
    </Text>
    {isSame(leaderFlag, 1) && (
      <Icon accessibilityLabel="队长" iconCode={glyphs.flag} style={styles.leader} />
    )}
    <Button
      outlined
      title="拨打电话"
      style={styles.call}
      onPress={() => void telTool.call(auntPhone)}
    />
  </View>
);

/** What is to be done, and who does it. */
export const WorkSections = ({ order }: Pick<ClientBlockProps, 'order'>) => (
  <>
    <OrderSection
      title="项目信息"
      rows={[
        ['项目名称', order.productName || '--'],
        ['数量', `${order.buyNum ?? ''} ${order.unitName ?? ''}`],
      ]}
    />
    <OrderSection
      title="派单信息"
      emptyText="暂无"
      records={nowAssigned(order).map((worker) => [
        ['服务人员', <Worker key="worker" {...worker} />],
        ['服务提成', `${yuanOf(worker.auntCommission)}元`],
        ['付款账户', worker.commissionPayTypeName || order.commissionPayTypeName],
        ['开始服务时间', time(worker.startWorkSignTime) || '无'],
        ['结束服务时间', time(worker.endWorkSignTime) || '无'],
      ])}
    />
  </>
);

/** Money booked for a visit besides its price. */
export function ReceiptsSection({ from }: { from: LoadedPage<BookEntry> }) {
  const receipts = from.value?.dataList ?? [];
  const retry = retryOf(from);
  if (!receipts.length && !retry) return null;
  return (
    <OrderSection
      title="其他收支"
      retry={retry}
      records={receipts.map((receipt) => [
        ['款项类型', receipt.financeType],
        ['支付方式', receipt.payTypeName],
        ['款项金额', `${yuanOf(receipt.amount)}元`],
        ['收支对象', receipt.userName],
        ['发生时间', timeTool.YYYY_MM_DD_HH_mm_ss(receipt.addTime)],
      ])}
    />
  );
}

const { text, space, radius, grey, colours, font, background } = viewStyle;

const styles = StyleSheet.create({
  band: { padding: space.edge, rowGap: space.line, backgroundColor: font.color.main },
  state: { ...text.page, color: font.color.white },
  time: { ...text.body, color: font.color.white },
  client: { padding: space.edge, rowGap: space.gap, backgroundColor: background.white },
  contact: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  name: { ...text.title, flex: 1 },
  reminder: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: space.gap,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  reminderText: { ...text.body, flex: 1, color: font.color.c666 },
  worker: { ...text.body, flexShrink: 1 },
  leader: { fontSize: 16, color: colours.alarm },
  call: { marginLeft: 'auto' },
});
