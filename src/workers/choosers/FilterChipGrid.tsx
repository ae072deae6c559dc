import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Text, TouchableOpacity } from '../../kit/primitives';
import { glyphs } from '../../kit/theme/glyphs';

interface ChipOption {
  text: string;
}

export interface FilterChipGridProps<Option extends ChipOption> {
  title?: string;
  /** "single" for one choice, anything else for several. */
  type?: string;
  dataSource: readonly Option[];
  value: readonly Option[];
  onSelect: (chosen: Option[]) => void;
  /** One more than the chips in a row. */
  showNum?: number;
  /** Folds the grid after its first chips. */
  needExpandBtn?: boolean;
  extraButton?: { text: string; onClick: () => void }[];
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

const FOLDED = 20;
const LONG = 10;

/** A titled grid of chips of which one or several are chosen, told apart by their text. */
export function FilterChipGrid<Option extends ChipOption>({
  title,
  type,
  dataSource,
  value,
  onSelect,
  showNum = 5,
  needExpandBtn = false,
  extraButton = [],
  style,
  itemStyle,
  itemTextStyle,
  titleStyle,
}: FilterChipGridProps<Option>) {
  const [isUnfolded, setUnfolded] = useState(false);
  const [width, setWidth] = useState(375);
  const chipWidth = Math.floor((width - 20 - 10 * showNum) / (showNum - 1));
  const isFolded = needExpandBtn && !isUnfolded;
  const shown = isFolded ? dataSource.slice(0, FOLDED) : dataSource;
  const hasExtras = (needExpandBtn && isUnfolded) || dataSource.length <= FOLDED;
  const isChosen = (option: Option) => value.some(({ text }) => text === option.text);

  function tap(option: Option) {
    if (type === 'single') onSelect([option]);
    else if (isChosen(option)) onSelect(value.filter(({ text }) => text !== option.text));
    else onSelect([...value, option]);
  }

  return (
    <View style={style} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {!!title && <Text style={[styles.title, titleStyle]}>{title}</Text>}
      <View style={styles.grid}>
        {shown.map((option) => (
          <TouchableOpacity
            key={option.text}
            accessibilityRole={type === 'single' ? 'radio' : 'checkbox'}
            accessibilityState={{ checked: isChosen(option) }}
            style={[
              styles.chip,
              option.text.length <= LONG && { width: chipWidth },
              itemStyle,
              isChosen(option) && styles.chosen,
            ]}
            onPress={() => tap(option)}
          >
            <Text
              numberOfLines={1}
              style={[styles.text, itemTextStyle, isChosen(option) && styles.chosenText]}
            >
              {option.text}
            </Text>
          </TouchableOpacity>
        ))}
        {hasExtras &&
          extraButton.map(({ text, onClick }) => (
            <TouchableOpacity
              key={text}
              accessibilityRole="button"
              style={[styles.chip, { width: chipWidth }]}
              onPress={onClick}
            >
              <Text style={styles.text}>{text}</Text>
            </TouchableOpacity>
          ))}
      </View>
      {needExpandBtn && (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.fold}
          onPress={() => setUnfolded(!isUnfolded)}
        >
          <Text style={styles.text}>{isUnfolded ? '收起' : '展开更多选项'}</Text>
          <Icon iconCode={isUnfolded ? glyphs.fold : glyphs.unfold} style={styles.foldGlyph} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: 16, marginLeft: 16, fontSize: 16, fontWeight: 'bold', color: '#333' },
  grid: { marginVertical: 10, marginHorizontal: 10, flexDirection: 'row', flexWrap: 'wrap' },
  chip: {
    height: 34,
    margin: 6,
    paddingHorizontal: 4,
    borderRadius: 4,
    borderWidth: 0.5,
    borderColor: '#F5F5F5',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F5F5F5',
  },
  chosen: { borderColor: '#3271F6', backgroundColor: 'rgba(50, 113, 246, 0.1)' },
  text: { fontSize: 12, color: '#666' },
  chosenText: { fontSize: 14, color: '#3271F6' },
  fold: {
    height: 35,
    marginRight: 16,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
  },
  foldGlyph: { marginLeft: 4, fontSize: 12, color: '#3271F6' },
});
