import { ScrollView, StyleSheet } from 'react-native';
import { FormRows } from '../../../kit/form/FormPage';
import { ListEmptyView } from '../../../kit/list/ListEmptyView';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { RowArrow } from '../../../kit/RowArrow';
import { viewStyle } from '../../../look/viewStyle';
import type { Navigation } from '../../../services/navigation/navigation';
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
      <FormRows>
        {dataSource.map((group) => {
          const count = configData([group]).length;
          return (
            <TouchableOpacity
              key={group.tree.id}
              accessibilityRole="button"
              style={styles.row}
              onPress={() => openGroup(group)}
            >
              <Text numberOfLines={1} style={[text.row, styles.name]}>
                {group.tree.name}
              </Text>
              {count > 0 && <Text style={[text.body, styles.count]}>已选{count}项</Text>}
              <RowArrow />
            </TouchableOpacity>
          );
        })}
      </FormRows>
    </ScrollView>
  );
}

const { text, space, height, font, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  list: { paddingBottom: space.block + bottomSafeHeight },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    height: height.listRow,
    paddingHorizontal: space.edge,
  },
  name: { flex: 1 },
  count: { color: font.color.main },
});
