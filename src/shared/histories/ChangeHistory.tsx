import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { Line } from '../../kit/Line';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { timeTool } from '../../services/publicTool/timeTool';
import { sortBy, type Page, type SortInfo } from '../../services/request/page';
import { ask } from '../../services/request/request';
import type { Id, Sent } from '../../services/request/sent';

type Change = Sent<{ addTime: number; addUserName: string; action: string }>;

const queryChanges = (query: {
  /** Id of the record whose log this is. */
  actionKey: Id;
  pageNum: number;
  pageSize?: number;
  sortInfos: SortInfo[];
}) => ask<Page<Change>>('/b/actionlog/queryPageList', query);

interface ChangeHistoryProps {
  id: Id;
  pageSize?: number;
  /** How a time reads; by default to the minute. */
  timeText?: (time: number | null | undefined) => string;
  emptyText: string;
  /** Shown after a failure in place of its own words. */
  failed?: string;
}

/** Milliseconds after which a refresh goes on without its indicator. */
const LONGEST = 2000;

/** Who changed a record, when and how, newest first. */
export function ChangeHistory({
  id,
  pageSize,
  timeText = timeTool.YYYY_MM_DD_HH_mm,
  emptyText,
  failed,
}: ChangeHistoryProps) {
  const changes = usePages(
    { actionKey: id, ...(pageSize && { pageSize }), sortInfos: sortBy('addTime') },
    queryChanges,
    { failed },
  );
  const isRefreshing = changes.state === 'first' && changes.rows.length > 0;
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    if (!isRefreshing) return undefined;
    const timer = setTimeout(() => setLong(true), LONGEST);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [isRefreshing]);

  return (
    <PagedRows
      pages={{ ...changes, isCovered: isLong }}
      renderItem={({ addTime, addUserName, action }) => (
        <Card style={styles.card}>
          <View style={styles.head}>
            <Text style={viewStyle.text.note}>{timeText(addTime)}</Text>
            <Text numberOfLines={1} style={[viewStyle.text.note, styles.who]}>
              {addUserName}
            </Text>
          </View>
          <Line />
          <Text style={[viewStyle.text.body, styles.action]}>{action}</Text>
        </Card>
      )}
      emptyText={emptyText}
      style={styles.list}
    />
  );
}

const { space, height, background } = viewStyle;

const styles = StyleSheet.create({
  list: { backgroundColor: background.default },
  card: { paddingTop: 0 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: height.bar,
  },
  who: { flexShrink: 1, marginLeft: space.edge },
  action: { marginTop: space.edge },
});
