/*
 * Draws a grid of choices in a bottom panel, with an optional head above it and "取消" below. It
 * keeps no choice of its own: a tap goes out through `onPress`, and the marks change when the
 * owner passes a new `chosen`. "确定" calls `onConfirm` and nothing else, so the sheet stays open
 * until the owner sets `visible` to false.
 */
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Layer } from '../../../look/layer/Layer';
import { BottomPanel } from '../../pickers/wheel/BottomPanel';
import { Text, TouchableOpacity } from '../../../look/primitives';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import { DrawnInTurn } from '../../DrawnInTurn';
import { matches, type Choice } from './choice';
import { ChoiceChip } from './ChoiceChip';
import { ADD_VALUE, sheetHeight } from './gridSheet';

interface SelectBoxSheetProps<Item extends Choice> {
  visible: boolean;
  title?: string;
  /**
   * Drawn in this order, keyed by position. A choice whose value is `ADD_VALUE` gets a plus glyph.
   */
  dataSource: readonly Item[];
  /**
   * Compared with each choice by `matches`, not by identity, so entries from another list can mark
   * a cell too.
   */
  chosen: Item[];
  /**
   * At least 1, since the width of a cell is divided by it.
   */
  columns: number;
  textStyle?: StyleProp<TextStyle>;
  cancelStyle?: StyleProp<ViewStyle>;
  onPress: (choice: Item) => void;
  onLongPress?: (choice: Item) => void;
  /** Draws "确定". */
  onConfirm?: () => void;
  /**
   * Called by the shade, by "取消" and when the Layer asks to close.
   */
  onCancel: () => void;
}

/**
 * Height of the head. The sheet's height, the head and the "确定" button all use it, so they stay in
 * step.
 */
const HEAD = 54;

/** The module's own sheet with a grid of choices. */
export function SelectBoxSheet<Item extends Choice>({
  visible,
  title,
  dataSource,
  chosen,
  columns,
  textStyle,
  cancelStyle,
  onPress,
  onLongPress,
  onConfirm,
  onCancel,
}: SelectBoxSheetProps<Item>) {
  // A sheet without a title still needs the head when there is a "确定" to hold. Without both, no
  // room is counted for it.
  const hasHead = !!title || !!onConfirm;
  const height = sheetHeight(dataSource.length, columns, hasHead ? HEAD : 0);
  const { width } = useWindowDimensions();
  // 20 is the grid's padding on both sides, 10 the margins of one cell. The last 1 leaves some
  // slack, so that rounding can't push the last cell into the next row. At a width of 380 with 3
  // columns: (380 - 20 - 30) / 3 - 1 = 109, and three cells with margins take 357 of the 360 there
  // are.
  const cellWidth = (width - 20 - 10 * columns) / columns - 1;
  return (
    <Layer visible={visible} onClose={onCancel}>
      <BottomPanel shadeColor={viewStyle.background.black_0_75} onShadePress={onCancel}>
        <View style={[styles.sheet, { height }]}>
          {hasHead && (
            <View style={styles.head}>
              <Text style={styles.title} numberOfLines={1}>
                {title}
              </Text>
              {!!onConfirm && (
                <TouchableOpacity
                  accessibilityRole="button"
                  style={styles.confirm}
                  onPress={onConfirm}
                >
                  <Text style={styles.confirmText}>确定</Text>
                </TouchableOpacity>
              )}
            </View>
          )}
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.grid}>
            <DrawnInTurn>
              {dataSource.map((choice, index) => (
                <ChoiceChip
                  key={index}
                  text={choice.text}
                  glyph={isSame(choice.value, ADD_VALUE) ? glyphs.plus : undefined}
                  isChosen={chosen.some((entry) => matches(entry, choice))}
                  hasTick
                  width={cellWidth}
                  fontSize={14}
                  style={styles.cell}
                  textStyle={textStyle}
                  onPress={() => onPress(choice)}
                  onLongPress={onLongPress && (() => onLongPress(choice))}
                />
              ))}
            </DrawnInTurn>
          </ScrollView>
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          style={[styles.cancel, cancelStyle]}
          onPress={onCancel}
        >
          <Text style={styles.cancelText}>取消</Text>
        </TouchableOpacity>
      </BottomPanel>
    </Layer>
  );
}

/**
 * The horizontal padding of `grid` and the margin of `cell` are counted in `cellWidth`: whoever
 * changes them has to change the sum there, or rows break early.
 */
const styles = StyleSheet.create({
  sheet: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: viewStyle.border.color.normal,
  },
  head: { height: HEAD, alignItems: 'center', justifyContent: 'center' },
  title: {
    maxWidth: '70%',
    fontSize: 16,
    fontWeight: '500',
    color: viewStyle.font.color.black,
  },
  confirm: {
    position: 'absolute',
    top: 0,
    right: 0,
    height: HEAD,
    paddingHorizontal: 15,
    justifyContent: 'center',
  },
  confirmText: { fontSize: 14, color: viewStyle.font.color.main },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 10, paddingVertical: 10 },
  cell: { marginHorizontal: 5, marginVertical: 6 },
  cancel: { height: 52, alignItems: 'center', justifyContent: 'center' },
  cancelText: { fontSize: 16, color: viewStyle.font.color.c333 },
});
