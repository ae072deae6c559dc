/*
 * Draws the row of boxes and, below it, the quick filters of the chosen box. Names and keys come
 * from `clueBoxes`, the numbers from the two props, and choices are reported by position, so the
 * order in `clueBoxes` ties this bar to its owner. Missing numbers do not block it: boxes show
 * dashes, filters go without a badge.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text, TouchableOpacity } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ClueCounts, FollowCounts } from '../api';
import { clueBoxes } from './clueBoxes';

interface ClueStateBarProps {
  /**
   * Without an answer each box shows `--`; with an answer that lacks a box's key, that box shows
   * 0.
   */
  counts?: ClueCounts | null;
  /** Of the shown box. */
  follows?: FollowCounts | null;
  /**
   * Must be a valid position in `clueBoxes`, as it is used there without a check.
   */
  box: number;
  /**
   * Not called for the box that is already chosen.
   */
  onBox: (box: number) => void;
  /** The chosen quick filter of the shown box. */
  filter: number;
  /**
   * Called for the chosen filter too, so a second tap can serve as a reload.
   */
  onFilter: (filter: number) => void;
}

/**
 * Gives each filter a quarter of the width. The eight filters of the first box fill two rows, the
 * five of the pool wrap after the fourth.
 */
const PER_ROW = 4;
/**
 * The largest number written out: 999 stays 999, while 1000 becomes `999+` to keep the badge
 * narrow.
 */
const MOST = 999;

/** Four boxes with their counts, over the quick filters of the chosen one. */
export function ClueStateBar({ counts, follows, box, onBox, filter, onFilter }: ClueStateBarProps) {
  const { filters } = clueBoxes[box]!;
  // Six characters stay clear of their frame.
  const fontSize = useWindowDimensions().width < 360 ? 11 : text.note.fontSize;
  return (
    <View style={styles.bar}>
      <View style={styles.boxes}>
        {clueBoxes.map(({ name, count }, index) => {
          const isChosen = index === box;
          return (
            <TouchableOpacity
              key={name}
              accessibilityRole="tab"
              accessibilityState={{ selected: isChosen }}
              style={[styles.box, isChosen && viewStyle.style.selectState]}
              onPress={() => isChosen || onBox(index)}
            >
              <Text numberOfLines={1} style={[styles.count, isChosen && styles.chosen]}>
                {counts ? (counts[count] ?? 0) : '--'}
              </Text>
              <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosen]}>
                {name}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
      <View style={styles.filters}>
        {filters.map(({ name, badge }, index) => {
          const isChosen = index === filter;
          // A missing answer or key counts as 0 and draws no badge. A number sent as text is
          // converted, and one that cannot be read becomes NaN, which fails `size > 0` and is
          // hidden as well.
          const size = Number(follows?.[badge] ?? 0);
          return (
            <View key={name} style={styles.cell}>
              <TouchableOpacity
                accessibilityRole="radio"
                accessibilityState={{ checked: isChosen }}
                style={[styles.filter, isChosen && styles.chosenFilter]}
                onPress={() => onFilter(index)}
              >
                <Text
                  numberOfLines={1}
                  style={[styles.filterText, { fontSize }, isChosen && styles.chosenText]}
                >
                  {name}
                </Text>
              </TouchableOpacity>
              {size > 0 && <Text style={styles.badge}>{size > MOST ? `${MOST}+` : size}</Text>}
            </View>
          );
        })}
      </View>
    </View>
  );
}

const { text, space, radius, grey, font, background, colours } = viewStyle;
/**
 * Half of it is the corner radius, 14, which rounds the ends of a filter fully; a new height keeps
 * that shape.
 */
const FILTER_HEIGHT = 28;
/**
 * Split into 3 on either side of a cell. The row's own padding is 3 smaller to match, so the outer
 * filters line up with the boxes above.
 */
const FILTER_GAP = 6;

/**
 * The badge is positioned against its cell and not the button, so it can stick out 6 above the
 * filter's frame without shifting the text.
 */
const styles = StyleSheet.create({
  bar: { gap: space.edge, paddingVertical: space.edge, backgroundColor: background.white },
  boxes: { flexDirection: 'row', gap: space.gap, paddingHorizontal: space.edge },
  box: {
    flex: 1,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: radius.chip,
    backgroundColor: grey.page,
  },
  count: { ...text.body, color: font.color.c666 },
  name: { ...text.note, color: font.color.c333 },
  chosen: { fontWeight: 'bold', color: font.color.main },
  filters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: space.gap,
    paddingHorizontal: space.edge - FILTER_GAP / 2,
  },
  cell: { width: `${100 / PER_ROW}%`, paddingHorizontal: FILTER_GAP / 2 },
  filter: {
    height: FILTER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: FILTER_HEIGHT / 2,
    borderColor: grey.hint,
  },
  chosenFilter: { borderColor: font.color.main },
  filterText: { ...text.note, color: font.color.c333 },
  chosenText: { color: font.color.main },
  badge: {
    position: 'absolute',
    top: -6,
    right: 2,
    minWidth: 16,
    height: 14,
    paddingHorizontal: 3,
    borderRadius: 7,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 14,
    textAlign: 'center',
    color: font.color.white,
    backgroundColor: colours.countBadge,
  },
});
