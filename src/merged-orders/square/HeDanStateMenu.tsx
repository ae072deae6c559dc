import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { showOverlay } from '../../look/layer/overlay';
import { Pressable } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { MenuBox } from '../../kit/menus/MenuBox';
import { useLatest } from '../../kit/useLatest';

interface HeDanStateMenuProps {
  /** Where it hangs, from the module's top on, as a touch is told. It is hidden without it. */
  top: number | undefined;
  onCancel: () => void;
  onAll: () => void;
  onNoClose: () => void;
  onClose: () => void;
}

/** Which of the user's orders are listed: all, the open or the closed ones. */
export function HeDanStateMenu({ top, ...actions }: HeDanStateMenuProps) {
  const act = useLatest((action: keyof typeof actions) => actions[action]());
  useEffect(() => {
    if (top === undefined) return;
    const cancel = () => act('onCancel');
    const menu = (
      <>
        <Pressable accessibilityLabel="关闭" style={StyleSheet.absoluteFill} onPress={cancel} />
        <View pointerEvents="none" style={[styles.above, { height: top }]} />
        <View pointerEvents="box-none" style={styles.menu}>
          <Icon iconCode={glyphs.triangleUp} style={styles.pointer} />
          <MenuBox
            items={[
              { text: '全部', onClick: () => act('onAll') },
              { text: '未关闭', onClick: () => act('onNoClose') },
              { text: '已关闭', onClick: () => act('onClose') },
            ]}
          />
        </View>
      </>
    );
    return showOverlay(menu, cancel).remove;
  }, [top, act]);
  return null;
}

const styles = StyleSheet.create({
  // Less where small phones would cut the menu.
  above: { flexShrink: 1 },
  menu: {
    alignSelf: 'flex-end',
    width: 128,
    marginRight: 12,
    marginBottom: viewStyle.bottomSafeHeight,
  },
  pointer: {
    marginBottom: -6,
    marginLeft: 80,
    fontSize: 22,
    lineHeight: 22,
    color: viewStyle.background.black_0_8,
  },
});
