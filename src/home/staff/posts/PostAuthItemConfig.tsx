import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from '../../../kit/Icon';
import { ListEmptyView } from '../../../kit/list/ListEmptyView';
import { Text, TouchableOpacity } from '../../../kit/primitives';
import { glyphs } from '../../../kit/theme/glyphs';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { useOnLeave } from '../../../kit/useOnLeave';
import type { ScreenProps } from '../../../services/navigation';
import type { PowerTreeNode } from '../records';
import { isChosen, withChoice } from './powerTree';

/** The permissions of one group. Leaving the screen hands them back as they are chosen. */
export function PostAuthItemConfig({ navigation, route }: ScreenProps<'PostAuthItemConfig'>) {
  const { title = '', postAuthDataSource = [], callback } = route.params;
  const [nodes, setNodes] = useState(postAuthDataSource);
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useOnLeave(navigation, () => callback?.(nodes));

  const choose = (permissions: PowerTreeNode[], choiceFlag: 0 | 1) => {
    const ids = permissions.map(({ tree }) => tree.id);
    setNodes((held) => withChoice(held, ids, choiceFlag));
  };
  const drawRow = (node: PowerTreeNode) => (
    <PermissionRow
      key={node.tree.id}
      name={node.tree.name}
      isChosen={isChosen(node)}
      onPress={() => choose([node], isChosen(node) ? 0 : 1)}
    />
  );

  if (!nodes.length) return <ListEmptyView noDataTipText="暂无权限配置" />;
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.list}>
      {nodes.map((node) => {
        const permissions = node.children ?? [];
        if (!permissions.length) return drawRow(node);
        const hasAll = permissions.every(isChosen);
        return (
          <View key={node.tree.id} style={styles.section}>
            <View style={styles.heading}>
              <Text numberOfLines={1} style={styles.title}>
                {node.tree.name}
              </Text>
              <TouchableOpacity
                accessibilityRole="button"
                style={styles.all}
                onPress={() => choose(permissions, hasAll ? 0 : 1)}
              >
                <Text style={styles.allText}>{hasAll ? '取消全选' : '全选'}</Text>
              </TouchableOpacity>
            </View>
            {permissions.map(drawRow)}
          </View>
        );
      })}
    </ScrollView>
  );
}

interface PermissionRowProps {
  name: string;
  isChosen: boolean;
  onPress: () => void;
}

const PermissionRow = ({ name, isChosen, onPress }: PermissionRowProps) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    accessibilityLabel={name}
    accessibilityState={{ checked: isChosen }}
    style={styles.row}
    onPress={onPress}
  >
    <Text numberOfLines={2} style={styles.name}>
      {name}
    </Text>
    <Icon
      iconCode={isChosen ? glyphs.badgeTick : glyphs.circle}
      style={[styles.mark, isChosen && styles.chosen]}
    />
  </TouchableOpacity>
);

const { c333, cccc, main } = viewStyle.font.color;

const styles = StyleSheet.create({
  page: { backgroundColor: viewStyle.background.default },
  list: { gap: 1, paddingTop: 12, paddingBottom: 12 + viewStyle.bottomSafeHeight },
  section: { gap: 1, marginBottom: 11 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingLeft: 16,
    backgroundColor: '#FFFFFF',
  },
  title: { flex: 1, fontSize: 16, fontWeight: '600', color: c333 },
  all: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 16 },
  allText: { fontSize: 14, color: main },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingHorizontal: 16,
    backgroundColor: '#FFFFFF',
  },
  name: { flex: 1, fontSize: 15, lineHeight: 21, color: c333 },
  mark: { marginLeft: 12, fontSize: 20, color: cccc },
  chosen: { color: main },
});
