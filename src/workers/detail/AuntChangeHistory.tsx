import { StyleSheet, View } from 'react-native';
import { DefaultListView } from '../../kit/list/DefaultListView';
import { sortBy } from '../../kit/list/pageQuery';
import { usePages } from '../../kit/list/usePages';
import { Text } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import { timeTool } from '../../services/publicTool/timeTool';
import type { ParamsOf } from '../../services/routeGroup';
import { queryAuntChanges } from '../api';

interface AuntChangeHistoryProps {
  route: { params: ParamsOf<'AuntChangeHistory'> };
}

/** The log of changes to a worker's résumé, newest first. */
export function AuntChangeHistory({ route }: AuntChangeHistoryProps) {
  const { id } = route.params;
  const entries = usePages({ actionKey: id, sortInfos: sortBy('addTime') }, queryAuntChanges);
  return (
    <DefaultListView
      pages={entries}
      style={styles.page}
      showItemSeparator={false}
      emptyText="暂无家政员修改记录"
      listFooterComponent={() => <View style={styles.end} />}
      renderItem={({ addTime, addUserName, action }) => (
        <View style={styles.card}>
          <View style={styles.head}>
            <Text style={styles.when}>{timeTool.YYYY_MM_DD_HH_mm(addTime)}</Text>
            <Text style={styles.who} numberOfLines={1}>
              {addUserName}
            </Text>
          </View>
          <Text style={styles.action}>{action}</Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: viewStyle.background.default },
  card: {
    marginTop: 12,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
  },
  head: { flexDirection: 'row', justifyContent: 'space-between' },
  when: { fontSize: 13, color: '#999999' },
  who: { flexShrink: 1, marginLeft: 12, fontSize: 13, color: '#999999' },
  action: { marginTop: 8, fontSize: 15, lineHeight: 22, color: '#333333' },
  end: { height: 40 },
});
