/*
 * Shows the paper photos of a contract in a grid where they can be added, sorted and deleted. The
 * grid holds the current list, `useStoredPhotos` supplies what stores its changes, and `callBack`
 * tells the opener. That happens on leaving, and once more for an upload that ends after the user
 * has left.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Line } from '../../kit/Line';
import { SortablePhotoGrid } from '../../kit/form/SortablePhotoGrid';
import { ListEmptyView } from '../../kit/list/ListEmptyView';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { useWayBack } from '../../kit/leaving/useWayBack';
import { settings } from '../../config/settings';
import { leaveWith, type ScreenProps } from '../../services/navigation/navigation';
import { BigBlueButton } from './BigBlueButton';
import { useStoredPhotos } from './useStoredPhotos';

/** All photos of the contract that was signed on paper. */
export function PaperContactView({ navigation, route }: ScreenProps<'PaperContactView'>) {
  // `imageList` is what the grid starts with; later states are read from the grid, as this param
  // does not follow them.
  const { imageList, id, callBack } = route.params;
  // Turns off scrolling while a photo is dragged, so that the page does not move under the finger.
  const [isDragging, setDragging] = useState(false);
  const { grid, finishUp, deletePic } = useStoredPhotos(id);
  // The photos are read inside the function, that is, at leaving and not at rendering. An opener
  // without `callBack` is told nothing.
  useWayBack(navigation, () => leaveWith(navigation, () => callBack?.(grid.current?.photos ?? [])));
  return (
    <ScrollView scrollEnabled={!isDragging} style={styles.page} contentContainerStyle={styles.body}>
      <Text style={styles.title}>线下签署的纸质合同，可以拍照上传存档系统</Text>
      <Text style={styles.hint}>（长按可拖动图片）</Text>
      <BigBlueButton
        text="上传合同照片"
        style={styles.button}
        onPress={() => grid.current?.uploadPhoto()}
      />
      <Line />
      <SortablePhotoGrid
        ref={grid}
        title="纸质合同图片"
        hideAddBtn
        imageList={imageList}
        finishUp={(change) => {
          // The grid gets back what storing returns, whether or not the opener is told in between.
          const stored = finishUp(change);
          // The user may leave during an upload.
          if (!navigation.isFocused()) callBack?.(change.allPicList);
          return stored;
        }}
        deletePic={deletePic}
        onDragging={setDragging}
        emptyView={<ListEmptyView noDataTipText="合同空空，快去添加吧" hintImageUri={EMPTY} />}
        style={styles.grid}
      />
    </ScrollView>
  );
}

const EMPTY = `${settings.hosts.objectStore}/queloresource/appimage/contract_empty_icon.png`;
const { text, space } = viewStyle;

const styles = StyleSheet.create({
  page: { backgroundColor: viewStyle.background.white },
  body: { padding: space.edge, paddingBottom: space.edge + viewStyle.bottomSafeHeight },
  title: { ...text.row, fontWeight: '500', textAlign: 'center' },
  hint: {
    ...text.body,
    marginTop: space.line,
    textAlign: 'center',
    color: viewStyle.font.color.c999,
  },
  button: { marginVertical: space.edge },
  grid: { marginTop: 15 },
});
