import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { useLoad } from '../../kit/loading/useLoad';
import { useWechatCopy } from '../../kit/useWechatCopy';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { MessageTips } from '../../services/feedback/MessageTips';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { queryVisitCounts, queryVisitors } from './api';
import type { MicrositeVisitor, VisitCounts } from './records';
import { hasLead, VisitorCard } from './VisitorCard';

const columns: { label: string; field: keyof VisitCounts }[] = [
  { label: '今日访客', field: 'currentDayNum' },
  { label: '本周访客', field: 'currentWeekNum' },
  { label: '本月访客', field: 'currentMonthNum' },
  { label: '总计访客', field: 'total' },
];

/** Who has seen the shop's site in WeChat, to be called or made a lead. */
export function MicrositeVistor({ navigation }: ScreenProps<'MicrositeVistor'>) {
  const counts = useLoad(queryVisitCounts, [], { quiet: true });
  const pages = usePages({ pageSize: 10 }, queryVisitors, {
    failed: (failure) => `获取访客列表失败,${failure.message}`,
  });
  const copy = useWechatCopy();
  function follow(visitor: MicrositeVisitor) {
    const { id, customerName, phone, source, clueVo } = visitor;
    if (!hasLead(visitor)) {
      pageTool.navigate(navigation, 'ClueAdd', {
        visitOpenId: id,
        otherParams: {
          nickName: customerName ?? undefined,
          phone: phone ?? undefined,
          source: source ?? undefined,
        },
      });
    } else if (clueVo?.id) {
      pageTool.navigate(navigation, 'ClueDetails', { clueId: clueVo.id });
    } else {
      MessageTips.showTips('线索详情id为空，请联系管理员');
    }
  }

  return (
    <PagedRows
      pages={pages}
      onRefresh={() => {
        counts.load();
        pages.refresh();
      }}
      style={viewStyle.style.page}
      header={
        <>
          <Card style={styles.counts}>
            {columns.map(({ label, field }) => (
              <View key={field} style={styles.count}>
                <Text numberOfLines={1} adjustsFontSizeToFit style={text.figure}>
                  {counts.value ? (counts.value[field] ?? 0) : '--'}
                </Text>
                <Text style={text.note}>{label}</Text>
              </View>
            ))}
          </Card>
          <Text style={styles.note}>
            客户在微信中访问微网站，才会记录访客，如未授权头像昵称或手机号，则无法展示相关信息
          </Text>
        </>
      }
      renderItem={(visitor) => (
        <VisitorCard
          visitor={visitor}
          onCopyName={(name) => copy(name, '昵称已复制，请到微信搜索一下是否是你好友吧')}
          onFollow={follow}
        />
      )}
    />
  );
}

const { text, space } = viewStyle;

const styles = StyleSheet.create({
  counts: { flexDirection: 'row', columnGap: space.gap },
  count: { flex: 1, alignItems: 'center' },
  note: { ...text.note, marginTop: space.gap, marginHorizontal: space.edge },
});
