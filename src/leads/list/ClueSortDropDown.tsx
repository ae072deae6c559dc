import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DropDownPanel } from '../../kit/DropDownPanel';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ClueSortOption } from './clueBoxes';

interface ClueSortDropDownProps {
  show: boolean;
  /** 0 the sort orders. */
  showType?: number;
  cateList: readonly ClueSortOption[];
  /** Text of the option that is marked at first. */
  selectItem?: string;
  onSelectChange: (option: ClueSortOption) => void;
  onCancel: () => void;
}

/** The orders of a list of leads, laid over it. Its owner keeps it while hidden: it remembers the choice. */
export function ClueSortDropDown(props: ClueSortDropDownProps) {
  const { show, cateList, selectItem, onSelectChange, onCancel } = props;
  const [chosen, setChosen] = useState(selectItem);
  return (
    <DropDownPanel show={show} contentStyle={styles.list} onCancel={onCancel}>
      {cateList.map((option) => (
        <TouchableOpacity
          key={option.value}
          accessibilityRole="radio"
          accessibilityState={{ checked: option.text === chosen }}
          style={styles.row}
          onPress={() => {
            setChosen(option.text);
            onSelectChange(option);
          }}
        >
          <Text style={[viewStyle.text.body, option.text === chosen && styles.chosen]}>
            {option.text}
          </Text>
        </TouchableOpacity>
      ))}
    </DropDownPanel>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 10 },
  row: { height: 40, justifyContent: 'center', paddingLeft: 20 },
  chosen: { color: viewStyle.font.color.main },
});
