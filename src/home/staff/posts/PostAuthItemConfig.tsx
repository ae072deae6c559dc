import { useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormRows } from '../../../kit/form/FormPage';
import { Icon } from '../../../look/Icon';
import { ListEmptyView } from '../../../kit/list/ListEmptyView';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { useOnLeave } from '../../../kit/leaving/useOnLeave';
import type { ScreenProps } from '../../../services/navigation/navigation';
import type { PowerTreeNode } from '../records';
import { blocksOf, isChosen, isSection, withChoice } from './powerTree';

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

  const drawSection = ({ tree, children }: PowerTreeNode) => {
    const permissions = children!;
    const hasAll = permissions.every(isChosen);
    return [
      <View key="title" style={styles.row}>
        <Text numberOfLines={1} style={[text.title, styles.name]}>
          {tree.name}
        </Text>
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.all}
          onPress={() => choose(permissions, hasAll ? 0 : 1)}
        >
          <Text style={[text.body, styles.chosen]}>{hasAll ? '取消全选' : '全选'}</Text>
        </TouchableOpacity>
      </View>,
      ...permissions.map(drawRow),
    ];
  };

  return (
    <ScrollView style={viewStyle.style.page} contentContainerStyle={styles.list}>
      {!nodes.length && <ListEmptyView noDataTipText="暂无权限配置" />}
      {blocksOf(nodes).map((block) => (
        <FormRows key={block[0]!.tree.id}>
          {block.flatMap((node) => (isSection(node) ? drawSection(node) : drawRow(node)))}
        </FormRows>
      ))}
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
    <Text numberOfLines={2} style={[text.row, styles.name]}>
      {name}
    </Text>
    <Icon
      iconCode={isChosen ? glyphs.badgeTick : glyphs.circle}
      style={[styles.mark, isChosen && styles.chosen]}
    />
  </TouchableOpacity>
);

const { text, space, grey, height, font, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  list: { paddingBottom: space.block + bottomSafeHeight },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: height.listRow,
    paddingLeft: space.edge,
  },
  name: { flex: 1 },
  all: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: space.edge },
  mark: { marginHorizontal: space.edge, fontSize: 20, color: grey.hint },
  chosen: { color: font.color.main },
});
