/*
 * Puts a heading between two small pictures and lists the given courses under it as cells. It
 * loads nothing and leaves opening a course to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Image, Text } from '../../../look/primitives';
import { viewStyle } from '../../../look/viewStyle';
import { settings } from '../../../config/settings';
import { ClassCell } from '../../ClassCell';
import type { ClassCellMode } from '../../enums';
import type { CourseRecord } from '../../records';

interface RecommendedProps {
  /**
   * An empty list would still draw the heading, so the caller checks the length first.
   */
  courses: CourseRecord[];
  /**
   * Passed on to each cell unchanged, one mode for the whole list.
   */
  type: ClassCellMode;
  onOpen: (course: CourseRecord) => void;
}

/**
 * `side` becomes part of the picture's file name; 'left' and 'right' are used here.
 */
const picture = (side: string) =>
  `${settings.hosts.image}/queloresource/appimage/record_class_recommand_${side}.png`;

/** Further courses, below the lessons of one. */
export const Recommended = ({ courses, type, onOpen }: RecommendedProps) => (
  <>
    <View style={styles.band}>
      <Image source={{ uri: picture('left') }} style={styles.leaf} />
      <Text style={viewStyle.text.title}>为你推荐</Text>
      <Image source={{ uri: picture('right') }} style={styles.leaf} />
    </View>
    {courses.map((course, index) => (
      <ClassCell key={course.id ?? index} item={course} type={type} onClick={onOpen} />
    ))}
  </>
);

/**
 * The pictures come from the network and bring no size of their own to the layout, so `leaf` has
 * to fix one.
 */
const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: viewStyle.space.gap,
    height: viewStyle.height.listRow,
  },
  leaf: { width: 24, height: 12 },
});
