import { StyleSheet, View } from 'react-native';
import { Line } from '../../kit/Line';
import { NoDataView } from '../../kit/list/NoDataView';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { RowArrow } from '../../kit/RowArrow';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { dayjs } from '../../services/values/dates';
import type { Navigation } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { sortBy } from '../../services/request/page';
import { queryBatches } from './api';
import type { SmsBatch } from './records';

/** "今天 09:05", "昨天 09:05", "03-03 09:05", "2025-12-31 09:05" */
export function dayText(time?: number | null): string {
  if (!time) return '';
  const moment = dayjs(time);
  if (moment.isToday()) return moment.format('今天 HH:mm');
  if (moment.isYesterday()) return moment.format('昨天 HH:mm');
  return moment.format(moment.isSame(dayjs(), 'year') ? 'MM-DD HH:mm' : 'YYYY-MM-DD HH:mm');
}

/** The campaigns that were sent. */
export function SmsHistoryTab({ navigation }: { navigation: Navigation }) {
  const pages = usePages({ pageSize: 20, sortInfos: sortBy('addTime') }, queryBatches);
  return (
    <PagedRows
      pages={pages}
      style={viewStyle.style.page}
      gap={viewStyle.space.block}
      empty={<NoDataView content="还没有历史记录哦，快去发短信吧。" />}
      renderItem={(batch) => (
        <SmsBatchCell
          item={batch}
          onClick={() => pageTool.navigate(navigation, 'SmsDetail', { flowId: batch.id })}
        />
      )}
    />
  );
}

const SmsBatchCell = ({ item, onClick }: { item: SmsBatch; onClick: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.cell} onPress={onClick}>
    <View style={styles.head}>
      <Text style={styles.time}>{`添加时间: ${dayText(item.addTime)}`}</Text>
      <Text style={text.note}>
        {'成功 '}
        <Text style={{ color: font.color.main }}>{item.successNum ?? 0}</Text>
        {' / 失败 '}
        <Text style={{ color: font.color.red }}>{item.failNum ?? 0}</Text>
        {' / 待发送 '}
        <Text style={{ color: font.color.orange }}>{item.waitNum ?? 0}</Text>
      </Text>
    </View>
    <Line />
    <View style={styles.body}>
      <Text numberOfLines={2} style={styles.text}>
        {item.msg}
      </Text>
      <RowArrow />
    </View>
    {!!item.typeName && <Text style={styles.tag}>{item.typeName}</Text>}
  </TouchableOpacity>
);

const { text, space, radius, colours, font, background } = viewStyle;

const styles = StyleSheet.create({
  cell: { paddingHorizontal: space.edge, backgroundColor: background.white },
  // On a narrow phone large counts take a line of their own.
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: space.gap,
    minHeight: 50,
  },
  time: { ...text.hint, flexGrow: 1 },
  body: { flexDirection: 'row', alignItems: 'center', paddingVertical: space.edge },
  text: { ...text.body, flex: 1 },
  tag: {
    ...text.tag,
    alignSelf: 'flex-start',
    marginBottom: space.edge,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: colours.extraFrame,
    borderRadius: radius.tag,
  },
});
