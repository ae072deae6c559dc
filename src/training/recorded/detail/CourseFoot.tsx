import { StyleSheet, View } from 'react-native';
import { Button } from '../../../kit/buttons/Button';
import { Icon } from '../../../kit/Icon';
import { Text, TouchableOpacity } from '../../../kit/primitives';
import { glyphs, type Glyph } from '../../../kit/theme/glyphs';
import { viewStyle } from '../../../kit/theme/viewStyle';
import { isSame } from '../../../services/isSame';
import { isOnShelf } from '../../coursePrice';
import type { CourseRecord } from '../../records';

interface CourseFootProps {
  course: CourseRecord;
  onPrice: () => void;
  onReport: () => void;
  onStudents: () => void;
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
  const isSold = isOnShelf(course);
  return (
    <View style={styles.foot}>
      {isSame(course.saleMode, 2) && (
        <SmallAction glyph={glyphs.money} title="我要调价" onPress={onPrice} />
      )}
      {!!course.certs?.length && (
        <SmallAction glyph={glyphs.seal} title="上报证书" onPress={onReport} />
      )}
      <Button
        outlined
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
    </View>
  );
}

interface SmallActionProps {
  glyph: Glyph;
  title: string;
  onPress: () => void;
}

const SmallAction = ({ glyph, title, onPress }: SmallActionProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.action} onPress={onPress}>
    <Icon iconCode={glyph} style={styles.glyph} />
    <Text style={styles.actionText}>{title}</Text>
  </TouchableOpacity>
);

const { space, font, background, bottomSafeHeight } = viewStyle;

const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.gap,
    paddingTop: space.gap,
    paddingHorizontal: space.edge,
    paddingBottom: bottomSafeHeight || space.gap,
    backgroundColor: background.white,
  },
  action: { alignItems: 'center', justifyContent: 'center', height: 40 },
  glyph: { fontSize: 18, color: font.color.c666 },
  actionText: { fontSize: 11, lineHeight: 16, color: font.color.c666 },
  button: { flex: 1, paddingHorizontal: 4 },
  orange: { backgroundColor: background.orange },
});
