/*
 * Shows a scrolling row of state boxes with their counts, and beside it a switch for visits
 * without commission. It keeps no state: the caller passes in the counts, the chosen state and the
 * switch, and gets each tap back through a callback. The two filters are independent, so one state
 * and the switch can be on together.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import type { WorkOrderCounts } from '../records';

/**
 * The literal types that "as const" keeps let each count name index the counts with type checking.
 * The code is what onChoose hands back, so "all" is undefined and not 0, which already stands for
 * visits waiting for workers.
 */
const states = [
  { code: undefined, text: '全部', count: 'totalNum' },
  { code: 0, text: '待派单', count: 'unAssignNum' },
  { code: 1, text: '未完成', count: 'assignNum' },
  { code: 2, text: '已完成', count: 'finishNum' },
  { code: 3, text: '已取消', count: 'cancelNum' },
] as const;

interface StateBoxesProps {
  /** Of the filters that are chosen; missing while they are not known. */
  counts?: Partial<WorkOrderCounts> | null;
  /** None for all. */
  state?: number;
  /**
   * A tap on the box that is already chosen reports the same code again; it does not clear the
   * choice.
   */
  onChoose: (state?: number) => void;
  /** Only those whose commission is not set. */
  isUnpaidOnly: boolean;
  onUnpaidOnly: (isOn: boolean) => void;
}

/** How many visits are in each state; a tap shows them alone. */
export function StateBoxes(props: StateBoxesProps) {
  const { counts, state, onChoose, isUnpaidOnly, onUnpaidOnly } = props;
  return (
    <View style={styles.row}>
      <ScrollView
        horizontal
        scrollsToTop={false}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.boxes}
      >
        {states.map(({ code, text, count }) => {
          // The strict comparison keeps undefined apart from 0, so 全部 and 待派单 are never both
          // marked.
          const isChosen = code === state;
          // Without counts each box shows "--". If the counts have come but lack this one, the
          // number is left out and the label stands alone, whereas a 0 is shown. The switch below
          // differs: it shows "--" in both cases.
          const number = counts ? counts[count] : '--';
          return (
            <TouchableOpacity
              key={text}
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              style={[styles.box, isChosen && styles.chosenBox]}
              onPress={() => onChoose(code)}
            >
              {number != null && (
                <Text style={[styles.text, isChosen && styles.chosen]}>{number}</Text>
              )}
              <Text style={[styles.text, isChosen && styles.chosen]}>{text}</Text>
            </TouchableOpacity>
          );
        })}
      </ScrollView>
      <TouchableOpacity
        accessibilityRole="switch"
        accessibilityState={{ checked: isUnpaidOnly }}
        style={styles.unpaid}
        onPress={() => onUnpaidOnly(!isUnpaidOnly)}
      >
        <Text style={[styles.text, isUnpaidOnly && styles.chosen]}>
          {counts?.unSetComissionNum ?? '--'}
        </Text>
        <Text style={[styles.text, isUnpaidOnly && styles.chosen]}>未设置提成</Text>
      </TouchableOpacity>
    </View>
  );
}

const { text: texts, space, radius, grey, font, background } = viewStyle;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 70,
    backgroundColor: background.white,
  },
  boxes: { alignItems: 'center', columnGap: space.gap, paddingHorizontal: space.edge },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 62,
    height: 54,
    borderWidth: 1,
    borderColor: grey.page,
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  chosenBox: { borderColor: font.color.main, backgroundColor: background.mainThemeColor10 },
  text: texts.body,
  chosen: { color: font.color.main },
  unpaid: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 84,
    height: 54,
    borderLeftWidth: 2,
    borderLeftColor: grey.line,
  },
});
