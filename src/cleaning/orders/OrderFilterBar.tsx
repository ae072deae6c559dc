/*
 * Renders two rows of choices for a list of orders: the kinds in the first, the states and a
 * switch for new orders in the second. It keeps no state of its own. What is chosen comes in
 * through `filters` and `isNewOnly`, and a press hands the next value to `onChange` or
 * `onNewOnly`, so a mark moves only once the owner passes that value back. The tables `kinds` and
 * `states` drive the rendering, and `counts` adds numbers to the state chips and the switch.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { OrderFilters } from './api';
import type { OrderCounts } from './records';

/**
 * `null` stands for no restriction by kind. The chosen entry is found with `===`, so the owner has
 * to hold `null` and not `undefined` for 全部项目 to be marked.
 */
const kinds = [
  { text: '全部项目', orderType: null },
  { text: '单次项目', orderType: 0 },
  { text: '套餐项目', orderType: 2 },
] as const;

/**
 * `count` names the field of `OrderCounts` that is shown behind the text; `as const` keeps it a
 * literal, so that `counts[count]` is checked by the compiler.
 */
const states = [
  { combineState: undefined, text: '全部状态', count: 'totalNum' },
  { combineState: 0, text: '待支付', count: 'unpaidNum' },
  { combineState: 1, text: '进行中', count: 'paidNum' },
  { combineState: 2, text: '已完成', count: 'completedNum' },
  { combineState: 3, text: '已关闭', count: 'cancelledNum' },
] as const;

/**
 * Only null and undefined leave the text bare; 0 is still shown, as in 待支付(0). While `counts` is
 * missing the callers pass '--', which gives 待支付(--).
 */
const counted = (text: string, count?: number | string | null) =>
  count == null ? text : `${text}(${count})`;

interface OrderFilterBarProps {
  filters: OrderFilters;
  /** Missing while they are not known. */
  counts?: OrderCounts | null;
  /**
   * Gets the whole of the filters, not just what changed, so a typed search text survives a press
   * on a chip.
   */
  onChange: (filters: OrderFilters) => void;
  isNewOnly: boolean;
  onNewOnly: (isOn: boolean) => void;
}

/** Narrows the orders by kind and state, and to those that are new. */
export function OrderFilterBar(props: OrderFilterBarProps) {
  const { filters, counts, onChange, isNewOnly, onNewOnly } = props;
  return (
    <View style={styles.bar}>
      <View style={styles.kinds}>
        {kinds.map(({ text, orderType }, index) => (
          <TouchableOpacity
            key={text}
            accessibilityRole="radio"
            accessibilityState={{ checked: filters.orderType === orderType }}
            style={[styles.kind, index > 0 && styles.divided]}
            onPress={() => onChange({ ...filters, orderType })}
          >
            <Text style={[styles.text, filters.orderType === orderType && styles.chosenText]}>
              {text}
            </Text>
          </TouchableOpacity>
        ))}
      </View>
      <View style={styles.states}>
        <ScrollView
          horizontal
          scrollsToTop={false}
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.chips}
        >
          {states.map(({ combineState, text, count }) => {
            // Filters without a `combineState` match the first entry, as undefined equals
            // undefined.
            const isChosen = filters.combineState === combineState;
            return (
              <TouchableOpacity
                key={text}
                accessibilityRole="radio"
                accessibilityState={{ checked: isChosen }}
                style={[styles.chip, isChosen && styles.chosenChip]}
                onPress={() => onChange({ ...filters, combineState })}
              >
                <Text style={[styles.text, isChosen && styles.chosenText]}>
                  {counted(text, counts ? counts[count] : '--')}
                </Text>
              </TouchableOpacity>
            );
          })}
        </ScrollView>
        <TouchableOpacity
          accessibilityRole="switch"
          accessibilityState={{ checked: isNewOnly }}
          style={[styles.newOnly, styles.divided]}
          onPress={() => onNewOnly(!isNewOnly)}
        >
          <Text style={[styles.text, isNewOnly && styles.chosenText]}>
            {counted('新订单', counts ? counts.newNum : '--')}
          </Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const { text: texts, space, radius, grey, height, font, background } = viewStyle;
/**
 * Shared by the chips and the switch beside them, so that both are equally high.
 */
const CHIP = 28;

const styles = StyleSheet.create({
  bar: { backgroundColor: background.white },
  kinds: { flexDirection: 'row', alignItems: 'center', height: height.bar },
  kind: { flex: 1, alignItems: 'center' },
  divided: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: grey.line },
  text: texts.body,
  chosenText: { color: font.color.main },
  states: { flexDirection: 'row', alignItems: 'center', height: height.bar },
  chips: { alignItems: 'center', columnGap: space.gap, paddingHorizontal: space.edge },
  chip: {
    justifyContent: 'center',
    height: CHIP,
    paddingHorizontal: space.gap,
    borderWidth: 1,
    borderRadius: radius.chip,
    borderColor: grey.page,
    backgroundColor: grey.page,
  },
  chosenChip: {
    borderColor: font.color.main,
    backgroundColor: background.mainThemeColor10,
  },
  newOnly: { justifyContent: 'center', height: CHIP, paddingHorizontal: space.edge },
});
