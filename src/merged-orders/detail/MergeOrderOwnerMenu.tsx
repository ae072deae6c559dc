import { StyleSheet, View } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Icon } from '../../look/Icon';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { MenuBox } from '../../kit/menus/MenuBox';

interface MergeOrderOwnerMenuProps {
  visible: boolean;
  /** The order is open. */
  isNormalColor: boolean;
  onCancel: () => void;
  edit: () => void;
  onClose: () => void;
  onDelete: () => void;
}

/** What the publisher may do with an order, above "更多". */
export const MergeOrderOwnerMenu = ({
  visible,
  isNormalColor,
  onCancel,
  edit,
  onClose,
  onDelete,
}: MergeOrderOwnerMenuProps) => (
  <Layer visible={visible} onClose={onCancel} shade="transparent" at="foot">
    <View pointerEvents="box-none" style={styles.menu}>
      <MenuBox
        items={[
          { text: '编辑', icon: glyphs.edit, onClick: edit },
          {
            text: isNormalColor ? '关闭合单' : '开启合单',
            icon: isNormalColor ? glyphs.closeRing : glyphs.start,
            onClick: onClose,
          },
          { text: '删除合单', icon: glyphs.bin, onClick: onDelete },
        ]}
      />
      <Icon iconCode={glyphs.triangleDown} style={styles.pointer} />
    </View>
  </Layer>
);

/** Of the bar that the menu points at. */
const BAR = 56;

const styles = StyleSheet.create({
  menu: {
    width: 128,
    marginLeft: 12,
    marginBottom: BAR + viewStyle.bottomSafeHeight,
  },
  pointer: {
    marginTop: -6,
    marginLeft: 12,
    fontSize: 22,
    lineHeight: 22,
    color: viewStyle.background.black_0_8,
  },
});
