/*
 * Draws one course as a row: the cover on the left, the name and subtitle beside it, and a last
 * line that `CoursePriceLine` fills according to `type`. The row keeps no state. It binds the
 * course to each callback, so that a list can share one set of handlers among its rows.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Image, Text, TouchableOpacity } from '../look/primitives';
import { viewStyle } from '../look/viewStyle';
import { ClassCellType, type ClassCellMode } from './enums';
import { isOnShelf } from './coursePrice';
import { CoursePriceLine } from './CoursePriceLine';
import type { CourseRecord } from './records';

export interface ClassCellProps {
  item: CourseRecord;
  /**
   * Without a mode the row still marks a course that is off the shelf, and `CoursePriceLine` falls
   * to its default case.
   */
  type?: ClassCellMode;
  style?: StyleProp<ViewStyle>;
  /**
   * Has no effect in `class_manager`, whose row is a plain `View` and does not answer to presses;
   * there only the button acts.
   */
  onClick?: (item: CourseRecord) => void;
  /** The mode's main button. */
  onBtnClick?: (item: CourseRecord) => void;
  /** "去上架" */
  onSale?: (item: CourseRecord) => void;
}

/** Here the company buys courses, so that its own shelf does not matter. */
const shops: (ClassCellMode | undefined)[] = [
  ClassCellType.commercial_College,
  ClassCellType.commercial_College_buy,
  ClassCellType.commercial_college_recommend,
];

/** A course in any list. What its last line offers depends on the list. */
export function ClassCell({ item, type, style, onClick, onBtnClick, onSale }: ClassCellProps) {
  // For assistive technology a disabled button would disable what lies in it as well.
  const Row = type === ClassCellType.class_manager ? View : TouchableOpacity;
  // `style` comes after the row's own, so a list can override its padding or background.
  return (
    <Row style={[styles.row, style]} onPress={() => onClick?.(item)}>
      <View>
        <Image source={{ uri: item.coverUrl || viewStyle.image.imageError }} style={styles.cover} />
        {!isOnShelf(item) && !shops.includes(type) && <Text style={styles.offShelf}>未上架</Text>}
      </View>
      <View style={styles.column}>
        <View>
          <Text numberOfLines={1} style={styles.name}>
            {item.name}
          </Text>
          {!!item.subTitle && (
            <Text numberOfLines={2} style={styles.subTitle}>
              {item.subTitle}
            </Text>
          )}
        </View>
        <CoursePriceLine
          course={item}
          type={type}
          onMain={() => onBtnClick?.(item)}
          onSale={() => onSale?.(item)}
        />
      </View>
    </Row>
  );
}

const { text, space, radius, font, background, style: shared } = viewStyle;

/**
 * The column is as high as the cover, 80, and pushes its two parts to top and bottom, so the last
 * lines of the rows align whether or not there is a subtitle. At its fullest it holds 22 for the
 * name, 2 × 15 for the subtitle and 25 for the price line: 77 of 80. A larger line height would
 * make them overlap.
 */
const styles = StyleSheet.create({
  row: {
    ...shared.borderBottom,
    flexDirection: 'row',
    columnGap: space.edge,
    paddingHorizontal: 12,
    paddingVertical: 16,
    backgroundColor: background.white,
  },
  cover: { width: 142, height: 80, borderRadius: radius.chip },
  offShelf: {
    position: 'absolute',
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderTopLeftRadius: radius.chip,
    borderBottomRightRadius: radius.chip,
    fontSize: 10,
    fontWeight: 'bold',
    color: font.color.white,
    backgroundColor: background.orange,
  },
  column: { flex: 1, justifyContent: 'space-between', height: 80 },
  name: { ...text.title, lineHeight: 22 },
  subTitle: { fontSize: 12, lineHeight: 15, color: font.color.c999 },
});
