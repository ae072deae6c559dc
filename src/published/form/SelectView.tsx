import { useState } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { isSame } from '../../services/values/isSame';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { INSET } from '../../kit/form/formLook';
import { ChoiceChip } from '../../kit/form/items/ChoiceChip';
import type { LatticeOption } from './LatticePickerItem';
import { boxWidth, thirds } from './thirds';

export interface OptionGroup<Option extends LatticeOption = any> {
  title?: string | null;
  /** Takes several choices. */
  multiple?: boolean;
  items?: readonly Option[] | null;
}

export interface SelectViewProps<Option extends LatticeOption = any> {
  /** "list" for rows, anything else for groups of chips. */
  type?: string;
  listSource?: readonly Option[] | null;
  /** The chosen row. */
  lsIndex?: Option | null;
  onListSelect?: (option: Option) => void;
  latticeSource?: readonly OptionGroup<Option>[] | null;
  /** The chosen options of each group. */
  laIndex?: readonly Option[][] | null;
  onLatticeSelect?: (chosen: Option[][]) => void;
  style?: StyleProp<ViewStyle>;
}

/** A scrolling panel with rows or with groups of chips to choose from. */
export function SelectView<Option extends LatticeOption = any>({
  type = 'list',
  listSource,
  lsIndex,
  onListSelect,
  latticeSource,
  laIndex,
  onLatticeSelect,
  style,
}: SelectViewProps<Option>) {
  const window = useWindowDimensions();
  const [width = window.width, setWidth] = useState<number>();
  const isList = type === 'list';
  const groups = latticeSource ?? [];
  const chosenIn = groups.map((_, group) => laIndex?.[group] ?? []);

  function press(option: Option, group: number) {
    const chosen = chosenIn[group]!;
    const next = [...chosenIn];
    if (chosen.includes(option))
      next[group] = chosen.filter(({ text }) => !isSame(text, option.text));
    else next[group] = groups[group]!.multiple ? [...chosen, option] : [option];
    onLatticeSelect?.(next);
  }

  return (
    <ScrollView
      style={[styles.panel, { maxHeight: isList ? 250 : 400 }, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
    >
      {isList
        ? listSource?.map((option, index) => {
            const isChosen = !!lsIndex && isSame(lsIndex.text, option.text);
            return (
              <TouchableOpacity
                key={index}
                accessibilityRole="button"
                accessibilityState={{ selected: isChosen }}
                style={styles.row}
                onPress={() => onListSelect?.(option)}
              >
                <Text numberOfLines={1} style={[styles.text, isChosen && styles.chosen]}>
                  {option.text}
                </Text>
                <Icon
                  iconCode={glyphs.boldTick}
                  style={[styles.check, !isChosen && styles.hidden]}
                />
              </TouchableOpacity>
            );
          })
        : groups.map(({ title, items }, group) => (
            <View key={group} style={styles.group}>
              {!!title && <Text style={styles.title}>{title}</Text>}
              <View style={thirds.grid}>
                {items?.map((option, index) => {
                  const isChosen = chosenIn[group]!.includes(option);
                  return (
                    <ChoiceChip
                      key={index}
                      text={option.text}
                      isChosen={isChosen}
                      width={boxWidth(width)}
                      style={[styles.chip, isChosen && styles.chosenChip]}
                      onPress={() => press(option, group)}
                    />
                  );
                })}
              </View>
            </View>
          ))}
    </ScrollView>
  );
}

const { main, c333, c999, white } = viewStyle.font.color;

const styles = StyleSheet.create({
  panel: { flexGrow: 0, backgroundColor: white },
  row: { flexDirection: 'row', alignItems: 'center', height: 40, paddingHorizontal: INSET },
  text: { flex: 1, fontSize: 14, color: c333 },
  chosen: { color: main },
  check: { marginLeft: 12, fontSize: 16, color: main },
  hidden: { color: 'transparent' },
  group: { paddingHorizontal: INSET, paddingVertical: 10 },
  title: { marginBottom: 10, fontSize: 12, color: c999 },
  chip: { borderWidth: 0, backgroundColor: viewStyle.colours.chipAtRest },
  chosenChip: { backgroundColor: viewStyle.colours.chipChosen },
});
