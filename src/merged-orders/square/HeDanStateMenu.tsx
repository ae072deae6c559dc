import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Layer } from '../../look/layer/Layer';
import { Icon } from '../../look/Icon';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { MenuBox } from '../../kit/menus/MenuBox';

/** What it takes above the lower end of the screen, where small phones would cut it. */
export const ROOM_FOR_MENU = 160 + viewStyle.bottomSafeHeight;

interface HeDanStateMenuProps {
  visible: boolean;
  onCancel: () => void;
  onAll: () => void;
  onNoClose: () => void;
  onClose: () => void;
  /** Where it hangs. */
  topStyles?: StyleProp<ViewStyle>;
}

/** Which of the user's orders are listed: all, the open or the closed ones. */
export const HeDanStateMenu = ({
  visible,
  onCancel,
  onAll,
  onNoClose,
  onClose,
  topStyles,
}: HeDanStateMenuProps) => (
  <Layer visible={visible} onClose={onCancel} shade="transparent">
    <View pointerEvents="box-none" style={[styles.menu, topStyles]}>
      <Icon iconCode={glyphs.triangleUp} style={styles.pointer} />
      <MenuBox
        items={[
          { text: '全部', onClick: onAll },
          { text: '未关闭', onClick: onNoClose },
          { text: '已关闭', onClick: onClose },
        ]}
      />
    </View>
  </Layer>
);

const styles = StyleSheet.create({
  menu: { position: 'absolute', right: 12, width: 128 },
  pointer: {
    marginBottom: -6,
    marginLeft: 80,
    fontSize: 22,
    lineHeight: 22,
    color: viewStyle.background.black_0_8,
  },
});
