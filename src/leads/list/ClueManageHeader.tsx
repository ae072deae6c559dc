/*
 * Draws the bar over the customers tab: two openers on the left, the title, and two icon buttons
 * on the right. It holds no state; what is highlighted or open comes in through the props, and
 * each press goes straight to the owner's callback.
 */
import { StyleSheet, View } from 'react-native';
import { TopBar } from '../../kit/bars/TopBar';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

interface ClueManageHeaderProps {
  /**
   * True as soon as one part of the selection is set; it colours the filter opener.
   */
  isFiltered: boolean;
  /**
   * Serves as both highlight and open state, because the sort opener is lit just while its panel
   * is open. A chosen order leaves no mark here.
   */
  isSorting: boolean;
  onFilter: () => void;
  /**
   * Called for opening and for closing; the owner turns the state over.
   */
  onSort: () => void;
  onSearch: () => void;
  onAdd: () => void;
}

export function ClueManageHeader(props: ClueManageHeaderProps) {
  const { isFiltered, isSorting, onFilter, onSort, onSearch, onAdd } = props;
  return (
    <TopBar isWhite style={styles.header}>
      <View style={styles.side}>
        <Opener title="筛选" isActive={isFiltered} onPress={onFilter} />
        <Opener title="排序" isActive={isSorting} isOpen={isSorting} onPress={onSort} />
      </View>
      <Text style={viewStyle.text.page}>客户</Text>
      <View style={[styles.side, styles.right]}>
        <Glyph label="搜索" iconCode={glyphs.search} onPress={onSearch} />
        <Glyph label="新增" iconCode={glyphs.plus} onPress={onAdd} />
      </View>
    </TopBar>
  );
}

interface OpenerProps {
  title: string;
  isActive: boolean;
  /**
   * Left out for the filter, which leads to another screen: the triangle then points down and no
   * expanded state is announced.
   */
  isOpen?: boolean;
  onPress: () => void;
}

/**
 * The active style comes last in both arrays, so its colour wins over the default one.
 */
const Opener = ({ title, isActive, isOpen, onPress }: OpenerProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityState={{ expanded: isOpen, selected: isActive }}
    style={styles.opener}
    onPress={onPress}
  >
    <Text style={[viewStyle.text.body, isActive && styles.active]}>{title}</Text>
    <Icon
      iconCode={isOpen ? glyphs.triangleUp : glyphs.triangleDown}
      style={[styles.triangle, isActive && styles.active]}
    />
  </TouchableOpacity>
);

interface GlyphProps {
  /**
   * Read out by screen readers, since the icon alone gives them no name.
   */
  label: string;
  iconCode: string;
  onPress: () => void;
}

const Glyph = ({ label, iconCode, onPress }: GlyphProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    style={styles.glyph}
    onPress={onPress}
  >
    <Icon iconCode={iconCode} style={styles.glyphText} />
  </TouchableOpacity>
);

const { space, grey, font } = viewStyle;

/**
 * Both sides have `flex: 1` and so share the remaining width equally, which keeps the title in the
 * middle although their contents differ in width.
 */
const styles = StyleSheet.create({
  header: {
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: grey.line,
  },
  side: { flex: 1, flexDirection: 'row', alignSelf: 'stretch' },
  right: { justifyContent: 'flex-end', paddingRight: space.line },
  opener: { flexDirection: 'row', alignItems: 'center', gap: 2, paddingLeft: space.edge },
  triangle: { fontSize: 12, color: font.color.c333 },
  active: { color: font.color.main },
  glyph: { width: 40, alignItems: 'center', justifyContent: 'center' },
  glyphText: { fontSize: 25, color: font.color.c333 },
});
