/*
 * Draws the row of actions under a course on sale. The course record decides which of them appear,
 * and the screen supplies what each one does. The last button has two roles: it promotes a course
 * that is on the shelf and leads to the shelf for one that isn't.
 */
import { StyleSheet } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { isSame } from '../../../services/values/isSame';
import { isOnShelf } from '../../coursePrice';
import { CourseActions, SmallAction } from '../../course-page/CourseActions';
import type { CourseRecord } from '../../records';

interface CourseFootProps {
  course: CourseRecord;
  /**
   * Within reach just for `saleMode` 2.
   */
  onPrice: () => void;
  /**
   * Needs at least one certificate on the course.
   */
  onReport: () => void;
  onStudents: () => void;
  /**
   * Shares one button with `onPromote`; a course offers one or the other.
   */
  onShelf: () => void;
  onPromote: () => void;
}

/** What the company can do with a course that it sells. */
export function CourseFoot({
  course,
  onPrice,
  onReport,
  onStudents,
  onShelf,
  onPromote,
}: CourseFootProps) {
  // Picks the title, the colour and the handler of the last button together, so they can't
  // disagree.
  const isSold = isOnShelf(course);
  return (
    <CourseActions>
      {isSame(course.saleMode, 2) && (
        <SmallAction glyph={glyphs.money} title="我要调价" onPress={onPrice} />
      )}
      {!!course.certs?.length && (
        <SmallAction glyph={glyphs.seal} title="上报证书" onPress={onReport} />
      )}
      <Button
        outlined
        hasNumber
        size="foot"
        title={`学员(${course.studentCount || 0})`}
        style={styles.button}
        onPress={onStudents}
      />
      <Button
        size="foot"
        title={isSold ? '推广招生' : '去上架'}
        style={[styles.button, isSold && styles.orange]}
        onPress={isSold ? onPromote : onShelf}
      />
    </CourseActions>
  );
}

/**
 * Orange comes second in the button's style array and so overrides its background; when the course
 * isn't on the shelf, the `false` there is ignored.
 */
const styles = StyleSheet.create({
  button: { flex: 1, paddingHorizontal: 4 },
  orange: { backgroundColor: viewStyle.background.orange },
});
