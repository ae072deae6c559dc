/*
 * Shows the sources of orders as chips in a grid of three columns inside a sheet, with one more
 * chip at the end for adding a source. The sheet holds no state: a press reports the source or the
 * wish to add one, and the owner passes `visiable`. With an empty list the text for that case
 * stands above the grid, and the adding chip stays available.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Grid } from '../../kit/Grid';
import { Text, TouchableOpacity } from '../../look/primitives';
import { SheetFrame } from '../../kit/sheets/SheetFrame';
import { viewStyle } from '../../look/viewStyle';
import type { OrderSource } from './records';

interface OrderSourceSheetProps {
  visiable: boolean;
  /**
   * The chosen chip is found by comparing `content`, not `id`, so two sources with the same text
   * would both be marked. Without a chosen text nothing is marked, not even a source whose content
   * is missing.
   */
  sourceList: readonly OrderSource[];
  /** Why there are no sources. */
  emptyText: string;
  /** The text of the chosen one. */
  selectSource?: string | null;
  onSelectSource: (source: OrderSource) => void;
  onAddSource: () => void;
  onClose: () => void;
}

/** Chooses where an order comes from. */
export const OrderSourceSheet = ({
  visiable,
  sourceList,
  emptyText,
  selectSource,
  onSelectSource,
  onAddSource,
  onClose,
}: OrderSourceSheetProps) => (
  <SheetFrame visible={visiable} onCancel={onClose}>
    <ScrollView style={styles.list} contentContainerStyle={styles.content}>
      {!sourceList.length && <Text style={styles.empty}>{emptyText}</Text>}
      <Grid columns={3}>
        {sourceList.map((source) => (
          <Chip
            key={source.id}
            text={source.content ?? ''}
            isChosen={!!selectSource && source.content === selectSource}
            onPress={() => onSelectSource(source)}
          />
        ))}
        <Chip key="add" text="+ 添加" onPress={onAddSource} />
      </Grid>
    </ScrollView>
  </SheetFrame>
);

interface ChipProps {
  text: string;
  /**
   * Left out for the adding chip, which is then neither marked nor announced as selected.
   */
  isChosen?: boolean;
  onPress: () => void;
}

const Chip = ({ text, isChosen, onPress }: ChipProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityState={{ selected: !!isChosen }}
    style={[styles.chip, isChosen && styles.chosen]}
    onPress={onPress}
  >
    <Text numberOfLines={1} style={[viewStyle.text.body, isChosen && styles.chosenText]}>
      {text}
    </Text>
  </TouchableOpacity>
);

const { text, space, radius, grey, height, font, background } = viewStyle;

const styles = StyleSheet.create({
  list: { maxHeight: 320 },
  content: { padding: space.edge },
  empty: { ...text.note, marginBottom: space.gap },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    height: height.chip,
    paddingHorizontal: space.line,
    borderWidth: 1,
    borderRadius: radius.chip,
    borderColor: grey.page,
    backgroundColor: grey.page,
  },
  chosen: { borderColor: font.color.main, backgroundColor: background.mainThemeColor10 },
  chosenText: { fontWeight: 'bold', color: font.color.main },
});
