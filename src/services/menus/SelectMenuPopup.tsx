import { StyleSheet, TouchableWithoutFeedback, useWindowDimensions, View } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { isHaveCatHeader } from '../../kit/theme/device';
import { glyphs } from '../../kit/theme/glyphs';
import { viewStyle } from '../../kit/theme/viewStyle';
import { overlaySlot } from '../overlaySlot';

export interface SelectMenuItem {
  text: string;
  textColor?: string;
  /** Glyph of the icon font: its number, or a text such as "0xe622". */
  icon?: number | string;
  /** The colour of the text, unless given. */
  iconColor?: string;
  onClick?: () => void;
}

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
const NOTCH = 44;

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
    top: offsetY + (isHaveCatHeader() ? NOTCH : 0),
    width: WIDTH + addWidth,
  };
  return (
    <>
      <TouchableWithoutFeedback onPress={hideHUDAlertTips} accessibilityLabel="关闭">
        <View style={StyleSheet.absoluteFill} />
      </TouchableWithoutFeedback>
      <View style={[styles.menu, place]} pointerEvents="box-none">
        <View style={styles.pointer} pointerEvents="none">
          <Icon iconCode={glyphs.triangleUp} style={styles.pointerGlyph} />
        </View>
        <View style={styles.box}>
          {menuItems.map((item, index) => (
            <MenuRow key={index} item={item} isLast={index === menuItems.length - 1} />
          ))}
        </View>
      </View>
    </>
  );
}

function MenuRow({ item, isLast }: { item: SelectMenuItem; isLast: boolean }) {
  const {
    text,
    icon,
    textColor = viewStyle.font.color.white,
    iconColor = textColor,
    onClick,
  } = item;
  return (
    <TouchableOpacity
      accessibilityRole="menuitem"
      activeOpacity={0.6}
      style={[styles.row, !!icon && styles.rowWithIcon, !isLast && styles.line]}
      onPress={() => {
        hideHUDAlertTips();
        onClick?.();
      }}
    >
      {!!icon && <Icon iconCode={icon} style={[styles.icon, { color: iconColor }]} />}
      <Text style={[styles.text, { color: textColor }]} numberOfLines={1}>
        {text}
      </Text>
    </TouchableOpacity>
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
  box: { borderRadius: 8, overflow: 'hidden', backgroundColor: viewStyle.background.black_0_8 },
  row: { height: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  rowWithIcon: { justifyContent: 'flex-start', gap: 10, paddingHorizontal: 15 },
  line: { borderBottomWidth: 1, borderBottomColor: viewStyle.background.white_0_3 },
  icon: { fontSize: 16 },
  text: { flexShrink: 1, fontSize: 16 },
});
