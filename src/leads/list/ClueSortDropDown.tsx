import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { viewStyle } from '../../kit/theme/viewStyle';
import { FadeIn } from '../../services/FadeIn';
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
  if (!show) return null;
  return (
    <FadeIn style={StyleSheet.absoluteFill}>
      <View style={styles.list}>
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
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="关闭排序"
        activeOpacity={1}
        style={styles.shade}
        onPress={onCancel}
      />
    </FadeIn>
  );
}

const styles = StyleSheet.create({
  list: { height: 300, paddingVertical: 10, backgroundColor: viewStyle.background.white },
  row: { height: 40, justifyContent: 'center', paddingLeft: 20 },
  chosen: { color: viewStyle.font.color.main },
  shade: { flex: 1, backgroundColor: viewStyle.background.black_0_2 },
});
