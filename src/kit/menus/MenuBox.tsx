import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';

export interface SelectMenuItem {
  text: string;
  textColor?: string;
  /** Glyph of the icon font: its number, or a text such as "0xe622". */
  icon?: number | string;
  /** The colour of the text, unless given. */
  iconColor?: string;
  onClick?: () => void;
}

interface MenuBoxProps {
  items: readonly SelectMenuItem[];
  /** Called before the item's own action. */
  onPress?: () => void;
}

/** The dark rows of a small menu. Whoever hangs it up draws its pointer. */
export const MenuBox = ({ items, onPress }: MenuBoxProps) => (
  <View style={styles.box}>
    {items.map((item, index) => (
      <MenuRow
        key={item.text}
        item={item}
        isLast={index === items.length - 1}
        onPress={() => {
          onPress?.();
          item.onClick?.();
        }}
      />
    ))}
  </View>
);

interface MenuRowProps {
  item: SelectMenuItem;
  isLast: boolean;
  onPress: () => void;
}

function MenuRow({ item, isLast, onPress }: MenuRowProps) {
  const { text, icon, textColor = viewStyle.font.color.white, iconColor = textColor } = item;
  return (
    <TouchableOpacity
      accessibilityRole="menuitem"
      activeOpacity={0.6}
      style={[styles.row, !!icon && styles.rowWithIcon, !isLast && styles.line]}
      onPress={onPress}
    >
      {!!icon && <Icon iconCode={icon} style={[styles.icon, { color: iconColor }]} />}
      <Text style={[styles.text, { color: textColor }]} numberOfLines={1}>
        {text}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 8, overflow: 'hidden', backgroundColor: viewStyle.background.black_0_8 },
  row: { height: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  rowWithIcon: { justifyContent: 'flex-start', gap: 10, paddingHorizontal: 15 },
  line: { borderBottomWidth: 1, borderBottomColor: viewStyle.background.white_0_3 },
  icon: { fontSize: 16 },
  text: { flexShrink: 1, fontSize: 16 },
});
