/*
 * Lists the video courses and lets the company switch each one on or off the shelf from its cell.
 * A tap sends the opposite of the course's present state, and on success the row is changed in the
 * loaded pages.
 */
import { StyleSheet } from 'react-native';
import { useLatest } from '../../kit/useLatest';
import { PagedSectionList } from '../../kit/list/PagedSectionList';
import { useOnLeave } from '../../kit/leaving/useOnLeave';
import { useSend } from '../../kit/sending/useSend';
import { Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import type { ScreenProps } from '../../services/navigation/navigation';
import { ClassCell } from '../ClassCell';
import { isOnShelf } from '../coursePrice';
import { ClassCellType, COURSE_TYPE_VIDEO } from '../enums';
import type { CourseRecord } from '../records';
import { useCatalogue } from '../useCatalogue';
import { changeShelf } from './api';

/** Which courses the company shows and sells to its students. */
export function RecordClassManager({ navigation, route }: ScreenProps<'RecordClassManager'>) {
  const { pages, list } = useCatalogue({ type: COURSE_TYPE_VIDEO });
  // The opener's callback, if it gave one, is called on leaving without regard to whether a course
  // was switched.
  useOnLeave(navigation, () => route.params?.callback?.());

  const { send: change } = useSend({
    // `course` is the record from before the switch, here and in the two steps below. One on the
    // shelf sends 0, is reported as 下架 and gets state 0; turning the test round in one place would
    // make them disagree.
    send: (course: CourseRecord) => changeShelf(course.id, isOnShelf(course) ? 0 : 1),
    stays: true,
    done: (course) => `课程已${isOnShelf(course) ? '下' : '上'}架`,
    // The spread keeps the other fields of `productDock`, since the new object replaces the old
    // one.
    next: (_, course) =>
      pages.change(course.id, {
        productDock: { ...course.productDock, state: isOnShelf(course) ? 0 : 1 },
      }),
  });
  const turn = useLatest((course: CourseRecord) => void change(course));

  return (
    <PagedSectionList
      {...list}
      header={<Text style={styles.tip}>请选择您在小程序中需要展示并销售的课程</Text>}
      renderItem={(course) => (
        <ClassCell item={course} type={ClassCellType.class_manager} onBtnClick={turn} />
      )}
    />
  );
}

const styles = StyleSheet.create({
  tip: { ...viewStyle.text.note, padding: viewStyle.space.edge },
});
