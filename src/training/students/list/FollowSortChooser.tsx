import { StyleSheet } from 'react-native';
import { DropDownPanel } from '../../../kit/DropDownPanel';
import { Icon } from '../../../look/Icon';
import { sortBy, type SortInfo } from '../../../services/request/page';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';

interface FollowSortChooserProps {
  show: boolean;
  selectValue?: SortInfo;
  onSelect: (sortInfo: SortInfo) => void;
  onCancel: () => void;
}

const options = [
  ['按更新时间-新的排前(默认)', 'optTime', 'desc'],
  ['按更新时间-旧的排前', 'optTime', 'asc'],
  ['按录入时间-新的排前', 'addTime', 'desc'],
  ['按录入时间-旧的排前', 'addTime', 'asc'],
  ['按联系时间-新的排前', 'followTime', 'desc'],
  ['按联系时间-旧的排前', 'followTime', 'asc'],
] as const;

export const usualSort = sortBy('optTime');

/** The orders of the list of students, laid over it. */
export function FollowSortChooser(props: FollowSortChooserProps) {
  const { show, selectValue = usualSort[0]!, onSelect, onCancel } = props;
  return (
    <DropDownPanel
      show={show}
      maxHeight={options.length * ROW}
      shade={viewStyle.background.black_0_3}
      onCancel={onCancel}
    >
      {options.map(([text, field, sort]) => {
        const isChosen = field === selectValue.field && sort === selectValue.sort;
        return (
          <TouchableOpacity
            key={text}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            style={styles.row}
            onPress={() => onSelect({ field, sort })}
          >
            <Text style={[viewStyle.text.body, isChosen && styles.chosen]}>{text}</Text>
            {isChosen && <Icon iconCode={glyphs.tick} style={styles.tick} />}
          </TouchableOpacity>
        );
      })}
    </DropDownPanel>
  );
}

const ROW = 50;
const { main } = viewStyle.font.color;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: ROW,
    paddingHorizontal: viewStyle.space.edge,
  },
  chosen: { color: main },
  tick: { fontSize: 18, color: main },
});
