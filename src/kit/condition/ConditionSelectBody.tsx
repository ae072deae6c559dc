/*
 * Shows a drop-down panel that is worked from outside through its ref: the caller loads options
 * with `setItems` and opens the panel with `setVisible`. Options, visibility and offset are its
 * own state, while the ticked option is read from `conditionItemData` at each render. A tap on an
 * option hands it to `choose`, hides the panel and then tells the owner. Plain rows win over
 * groups when both are loaded.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { INSET } from '../form/formLook';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity, Pressable } from '../../look/primitives';
import { navBarToStatusBar } from '../../look/device';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { ConditionChips } from './ConditionChips';
import {
  choose,
  currentCondition,
  isChosen,
  withAll,
  type ConditionGroup,
  type ConditionItem,
  type ConditionOption,
} from './conditions';

export interface ConditionSelectBodyHandle {
  setVisible(visible: boolean): void;
  /**
   * Answers from the last render, so right after `setVisible` it still gives the old value.
   */
  getVisible(): boolean;
  /**
   * Replaces both lists at once. Leaving out `needAllItem` counts as true.
   */
  setItems(items: ConditionOption[], mulitItems: ConditionGroup[], needAllItem?: boolean): void;
  /**
   * Does what a tap on an option does, and works while the panel is hidden too.
   */
  handleStateChange(option: ConditionOption, groupName?: ConditionGroup['groupName']): void;
}

export interface ConditionSelectBodyProps {
  ref?: Ref<ConditionSelectBodyHandle>;
  conditionItemData: ConditionItem[];
  /**
   * Gets the same array that came in as `conditionItemData`. An owner that keeps it in React state
   * has to store a copy, or the setter sees no change.
   */
  onSelectChange?: (conditions: ConditionItem[]) => void;
  /**
   * Told at each `setVisible`, even when the value stays the same.
   */
  onVisibleChange?: (visible: boolean) => void;
  amendTop?: number;
  /** Replaces `amendTop` whenever the panel is shown or hidden. */
  getOffset?: () => number;
}

const HEADER_END = 40;
/**
 * With more rows than this the list fills the panel instead of ending after its last row.
 */
const MOST_ROWS = 7;

/** The drop-down panel under the condition tabs. */
export function ConditionSelectBody({
  ref,
  conditionItemData,
  onSelectChange,
  onVisibleChange,
  amendTop = 0,
  getOffset,
}: ConditionSelectBodyProps) {
  const [isVisible, setShown] = useState(false);
  // Stays undefined without `getOffset`, and `amendTop` then counts. An offset of 0 is a real
  // value and is kept.
  const [offset, setOffset] = useState<number>();
  const [rows, setRows] = useState<ConditionOption[]>([]);
  const [groups, setGroups] = useState<ConditionGroup[]>([]);

  // The offset is asked for again here, so the panel follows a header that has moved since it was
  // last shown.
  const setVisible = (visible: boolean) => {
    setShown(visible);
    setOffset(getOffset?.());
    onVisibleChange?.(visible);
  };
  // `choose` has to run before the owner is told, and the panel is hidden in between:
  // `onVisibleChange(false)` therefore comes before `onSelectChange`.
  const handleStateChange = (option: ConditionOption, groupName?: ConditionGroup['groupName']) => {
    choose(conditionItemData, option, groupName);
    setVisible(false);
    onSelectChange?.(conditionItemData);
  };
  // Without a dependency list the handle is made anew after each render. A handle made only once
  // would answer `getVisible` with the first `isVisible`, which is false.
  useImperativeHandle(ref, () => ({
    setVisible,
    getVisible: () => isVisible,
    setItems(items, mulitItems, needAllItem) {
      // An empty list stays empty and gets no "全部", since a single row would keep the groups from
      // being drawn.
      setRows(items.length ? withAll(items, needAllItem) : []);
      setGroups(mulitItems);
    },
    handleStateChange,
  }));

  // Comes after the hooks, which have to run in each render. The loaded options outlast hiding.
  if (!isVisible) return null;
  // The ticks belong to the condition marked `currentSelected`; with none marked, nothing is
  // ticked.
  const chosen = currentCondition(conditionItemData)?.selectedItem;
  // Owners make up for the status bar with a negative offset, which is too much where it is low.
  const top = Math.max(HEADER_END, HEADER_END + navBarToStatusBar() + (offset ?? amendTop));
  return (
    <View style={[styles.panel, { top }]}>
      {rows.length > 0 ? (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          // Another condition's list begins at its top.
          key={conditionItemData.findIndex(({ currentSelected }) => currentSelected)}
          style={[styles.list, rows.length > MOST_ROWS && styles.whole]}
        >
          {rows.map((option, index) => {
            const selected = isChosen(option, chosen);
            return (
              <TouchableOpacity
                key={index}
                accessibilityRole="button"
                accessibilityState={{ selected }}
                style={styles.row}
                onPress={() => handleStateChange(option)}
              >
                <Text numberOfLines={1} style={[styles.text, selected && styles.chosen]}>
                  {option.text}
                </Text>
                {selected && <Icon iconCode={glyphs.tick} style={styles.tick} />}
              </TouchableOpacity>
            );
          })}
        </ScrollView>
      ) : (
        groups.length > 0 && (
          <ConditionChips groups={groups} chosen={chosen} onChoose={handleStateChange} />
        )
      )}
      <Pressable accessibilityLabel="关闭" style={styles.shade} onPress={() => setVisible(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  list: { flexGrow: 0, flexShrink: 1, backgroundColor: viewStyle.background.white },
  whole: { flexGrow: 1, flexBasis: '100%' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    marginHorizontal: INSET,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: viewStyle.border.color.light_grey,
  },
  text: { flex: 1, fontSize: 14, color: viewStyle.font.color.c333 },
  chosen: { color: viewStyle.font.color.main },
  tick: { marginLeft: 12, fontSize: 16, color: viewStyle.font.color.main },
  shade: { flex: 1, backgroundColor: viewStyle.background.black_0_2 },
});
