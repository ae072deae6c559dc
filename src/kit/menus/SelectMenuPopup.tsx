import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { isHaveCatHeader, navBarToStatusBar } from '../../look/device';
import { glyphs } from '../../look/glyphs';
import { Pressable } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { overlaySlot } from '../../look/layer/overlaySlot';
import { MenuBox, type SelectMenuItem } from './MenuBox';

export interface SelectMenuConfig {
  menuItems: SelectMenuItem[];
  /** Distance from the right side of a menu of the usual width. */
  offsetX: number;
  /** Distance from the top of the screen. */
  offsetY: number;
  /** Widens the menu to the right. */
  addWidth?: number;
}

const WIDTH = 128;

const slot = overlaySlot();

export const hideHUDAlertTips = slot.hide;

/** Drops a small menu down from a button of the header. */
export function showSelectMenuPopup(config: SelectMenuConfig): void {
  slot.show(<SelectMenu {...config} />, slot.hide);
}

function SelectMenu({ menuItems, offsetX, offsetY, addWidth = 0 }: SelectMenuConfig) {
  const { width } = useWindowDimensions();
  const place = {
    left: width - WIDTH - offsetX,
    top: offsetY + (isHaveCatHeader() ? navBarToStatusBar() : 0),
    width: WIDTH + addWidth,
  };
  return (
    <>
      <Pressable
        accessibilityLabel="关闭"
        style={StyleSheet.absoluteFill}
        onPress={hideHUDAlertTips}
      />
      <View style={[styles.menu, place]} pointerEvents="box-none">
        <View style={styles.pointer} pointerEvents="none">
          <Icon iconCode={glyphs.triangleUp} style={styles.pointerGlyph} />
        </View>
        <MenuBox items={menuItems} onPress={hideHUDAlertTips} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  menu: { position: 'absolute' },
  pointer: { height: 24, alignItems: 'flex-end' },
  pointerGlyph: {
    width: 35,
    fontSize: 26,
    lineHeight: 26,
    color: viewStyle.background.black_0_75,
  },
});
