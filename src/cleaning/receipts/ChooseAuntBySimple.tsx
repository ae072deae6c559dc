import { FlatList, StyleSheet } from 'react-native';
import { ChoiceMark } from '../../kit/ChoiceMark';
import { Line } from '../../kit/Line';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';

/** Chooses one of a work order's workers. */
export function ChooseAuntBySimple({ navigation, route }: ScreenProps<'ChooseAuntBySimple'>) {
  const { chooseAunt, auntList, callback } = route.params;
  return (
    <FlatList
      style={styles.page}
      data={auntList ?? []}
      keyExtractor={({ auntId }) => String(auntId)}
      ItemSeparatorComponent={Line}
      // A visit may have been finished without a dispatch.
      ListEmptyComponent={<ListEmptyView noDataTipText="暂无服务人员" />}
      renderItem={({ item }) => {
        const isChosen = isSame(item.auntId, chooseAunt?.auntId);
        return (
          <TouchableOpacity
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            style={styles.row}
            onPress={() => leaveWith(navigation, () => callback?.(item))}
          >
            <ChoiceMark isOn={isChosen} style={styles.mark} />
            <Text style={viewStyle.text.row}>{item.auntName}</Text>
          </TouchableOpacity>
        );
      }}
    />
  );
}

const { space, grey, height, background } = viewStyle;

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: space.block, backgroundColor: grey.page },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: height.listRow,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  mark: { marginRight: space.edge },
});
