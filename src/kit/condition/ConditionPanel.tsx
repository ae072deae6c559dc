/*
 * Draws the options of one open condition over the list beneath the tabs. A condition with items
 * gets plain rows, any other gets the chips of its groups, and the space left below is a shade
 * that closes the panel on a tap. It keeps no state: the choice comes in with the condition, and
 * taps go out through `onChoose` and `onClose`, so the parent has to take the panel away.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { INSET } from '../form/formLook';
import { Icon } from '../../look/Icon';
import { Text, TouchableOpacity, Pressable } from '../../look/primitives';
import { navBarToStatusBar } from '../../look/device';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { ConditionChips } from './ConditionChips';
import {
  isChosen,
  withAll,
  type ConditionGroup,
  type ConditionItem,
  type ConditionOption,
} from './conditions';

interface ConditionPanelProps {
  condition: Omit<ConditionItem, 'name'>;
  /** Moves it down. */
  offset: number;
  /**
   * A plain row passes only its option, without a group name.
   */
  onChoose: (option: ConditionOption, groupName?: ConditionGroup['groupName']) => void;
  onClose: () => void;
}

/**
 * The least distance from the top. With 30 for the status bar and an offset of -50 the sum is 20,
 * so the panel still starts at 40.
 */
const HEADER_END = 40;
/**
 * Up to 7 rows the list is as tall as its rows, at most 7 × 44 = 308. From the eighth on it takes
 * the full height and leaves none for the shade.
 */
const MOST_ROWS = 7;

/** What drops down from a condition's tab over the owner's list. */
export function ConditionPanel({ condition, offset, onChoose, onClose }: ConditionPanelProps) {
  const { items, mulitItems, needAllItem, selectedItem: chosen } = condition;
  // An empty list must not reach `withAll`, which could add "全部" to it: one row would then hide
  // the chips of a grouped condition.
  const rows = items?.length ? withAll(items, needAllItem) : [];
  // Owners make up for the status bar with a negative offset, which is too much where it is low.
  const top = Math.max(HEADER_END, HEADER_END + navBarToStatusBar() + offset);
  return (
    <View style={[styles.panel, { top }]}>
      {rows.length > 0 ? (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={[styles.list, rows.length > MOST_ROWS && styles.whole]}
        >
          {rows.map((option, index) => {
            // Choices are known by text, so two options with equal texts are both ticked.
            const selected = isChosen(option, chosen);
            return (
              <TouchableOpacity
                key={index}
                accessibilityRole="button"
                accessibilityState={{ selected }}
                style={styles.row}
                onPress={() => onChoose(option)}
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
        !!mulitItems?.length && (
          <ConditionChips groups={mulitItems} chosen={chosen} onChoose={onChoose} />
        )
      )}
      <Pressable accessibilityLabel="关闭" style={styles.shade} onPress={onClose} />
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
