import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { FoldToggle } from '../../kit/form/FoldToggle';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/isSame';
import type { SentText } from '../../services/request/sent';

interface ChipOption {
  /** Also tells the options apart. */
  text?: SentText;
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
  const isChosen = (option: Option) => value.some(({ text }) => isSame(text, option.text));

  function tap(option: Option) {
    if (type === 'single') onSelect([option]);
    else if (isChosen(option)) onSelect(value.filter(({ text }) => !isSame(text, option.text)));
    else onSelect([...value, option]);
  }

  return (
    <View
      style={[styles.item, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {!!title && <Text style={[styles.title, titleStyle]}>{title}</Text>}
      <View style={styles.grid}>
        {shown.map((option, index) => (
          <TouchableOpacity
            key={index}
            accessibilityRole={type === 'single' ? 'radio' : 'checkbox'}
            accessibilityState={{ checked: isChosen(option) }}
            style={[
              styles.chip,
              String(option.text ?? '').length <= LONG && { width: chipWidth },
              itemStyle,
              isChosen(option) && styles.chosen,
            ]}
            onPress={() => tap(option)}
          >
            <Text
              numberOfLines={1}
              style={[texts.note, itemTextStyle, isChosen(option) && styles.chosenText]}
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
              <Text style={texts.note}>{text}</Text>
            </TouchableOpacity>
          ))}
      </View>
      {needExpandBtn && (
        <FoldToggle
          isOpen={isUnfolded}
          openText="展开更多选项"
          textColor={font.color.c666}
          arrowColor={font.color.main}
          style={styles.fold}
          onPress={() => setUnfolded(!isUnfolded)}
        />
      )}
    </View>
  );
}

const { text: texts, space, radius, grey, font, background } = viewStyle;
const SIDE = 10;
const MARGIN = 6;

const styles = StyleSheet.create({
  // Titles and chips begin where the page's rows do.
  item: { marginHorizontal: space.edge - SIDE - MARGIN },
  title: { ...texts.title, marginTop: 16, marginLeft: SIDE + MARGIN },
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: SIDE },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 34,
    margin: MARGIN,
    paddingHorizontal: 4,
    borderWidth: 0.5,
    borderRadius: radius.chip,
    borderColor: grey.page,
    backgroundColor: grey.page,
  },
  chosen: { borderColor: background.main, backgroundColor: background.mainThemeColor10 },
  chosenText: { fontSize: 14, color: font.color.main },
  fold: { alignSelf: 'flex-end', height: 35, marginRight: SIDE + MARGIN },
});
