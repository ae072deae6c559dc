import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import type { Glyph } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';

export interface HeDanFilterItem {
  /** What was chosen, where the bar is to tell it. */
  title?: string;
  default: string;
  iconCode: Glyph;
}

interface HeDanFilterBarProps {
  data: readonly HeDanFilterItem[];
  callback: (index: number) => void;
  /** Whether choices hang below the bar: the last pressed filter is marked then. */
  isShowDrop?: boolean;
}

/** By what the orders below are narrowed and sorted. */
export function HeDanFilterBar({ data, callback, isShowDrop = false }: HeDanFilterBarProps) {
  const [pressed, setPressed] = useState<number>();
  return (
    <View style={styles.bar}>
      {data.map(({ title, default: name, iconCode }, index) => (
        <TouchableOpacity
          key={name}
          accessibilityRole="button"
          style={styles.filter}
          onPress={() => {
            setPressed(index);
            callback(index);
          }}
        >
          <Text numberOfLines={1} style={styles.title}>
            {title || name}
          </Text>
          <Icon
            iconCode={iconCode}
            style={[styles.glyph, isShowDrop && index === pressed && styles.marked]}
          />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const { text, space, grey, font, background } = viewStyle;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: space.edge,
    backgroundColor: background.white,
  },
  filter: { flexDirection: 'row', alignItems: 'center' },
  title: { ...text.body, width: 60, textAlign: 'right' },
  glyph: { marginLeft: space.line, fontSize: 12, color: grey.hint },
  marked: { color: font.color.main },
});
