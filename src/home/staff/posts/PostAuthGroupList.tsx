import { ScrollView, StyleSheet } from 'react-native';
import { Icon } from '../../../kit/Icon';
import { ListEmptyView } from '../../../kit/list/ListEmptyView';
import { Text, TouchableOpacity } from '../../../kit/primitives';
import { glyphs } from '../../../kit/theme/glyphs';
import { viewStyle } from '../../../kit/theme/viewStyle';
import type { Navigation } from '../../../services/navigation';
import { pageTool } from '../../../services/publicTool/pageTool';
import type { PowerTree, PowerTreeNode } from '../records';
import { configData } from './powerTree';

interface PostAuthGroupListProps {
  navigation: Navigation;
  /** The groups of one branch. */
  dataSource: PowerTreeNode[];
  onChange: (group: PowerTree, nodes: PowerTreeNode[]) => void;
}

/** The groups of a tab, with how many of their permissions are chosen. */
export function PostAuthGroupList({ navigation, dataSource, onChange }: PostAuthGroupListProps) {
  const openGroup = ({ tree, children }: PowerTreeNode) =>
    pageTool.navigate(navigation, 'PostAuthItemConfig', {
      title: tree.name,
      postAuthDataSource: children ?? [],
      callback: (nodes) => onChange(tree, nodes),
    });

  if (!dataSource.length) return <ListEmptyView noDataTipText="暂无权限配置" />;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {dataSource.map((group) => {
        const count = configData([group]).length;
        return (
          <TouchableOpacity
            key={group.tree.id}
            accessibilityRole="button"
            style={styles.row}
            onPress={() => openGroup(group)}
          >
            <Text numberOfLines={1} style={styles.name}>
              {group.tree.name}
            </Text>
            {count > 0 && <Text style={styles.count}>已选{count}项</Text>}
            <Icon iconCode={glyphs.arrow} style={styles.arrow} />
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const { c333, c999, main } = viewStyle.font.color;

const styles = StyleSheet.create({
  list: { gap: 1, paddingTop: 12, paddingBottom: 12 + viewStyle.bottomSafeHeight },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: 16,
    backgroundColor: '#FFFFFF',
  },
  name: { flex: 1, fontSize: 16, color: c333 },
  count: { marginLeft: 12, fontSize: 14, color: main },
  arrow: { marginLeft: 4, fontSize: 20, color: c999 },
});
