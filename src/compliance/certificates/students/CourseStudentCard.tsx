import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../kit/Card';
import { Icon } from '../../../look/Icon';
import { Line } from '../../../kit/Line';
import { Image, Text, TouchableOpacity } from '../../../look/primitives';
import { resized } from '../../../look/pictures';
import { RowArrow } from '../../../kit/RowArrow';
import { glyphs } from '../../../look/glyphs';
import { viewStyle } from '../../../look/viewStyle';
import { telTool } from '../../../services/publicTool/telTool';
import { timeTool } from '../../../services/publicTool/timeTool';
import { reportState } from './reportState';
import type { CourseStudentRel } from '../../../shared/student/records';

interface CourseStudentCardProps {
  student: CourseStudentRel;
  /** The state was tapped: the certificate is applied for, or its order opened. */
  onReport: (student: CourseStudentRel) => void;
}

/** How far a student has got in a course, and with the certificate for it. */
export const CourseStudentCard = memo(function CourseStudentCard({
  student,
  onReport,
}: CourseStudentCardProps) {
  const { studentName, studentPhone, studentHeadPhoto, courseName, studentTime, aunt } = student;
  const state = reportState(student);
  return (
    <Card>
      <View style={styles.head}>
        <Image
          source={{ uri: resized(studentHeadPhoto || viewStyle.getAuntAvatar(1)) }}
          style={styles.photo}
        />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {studentName}
            </Text>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={`拨打${studentName ?? ''}的电话`}
              hitSlop={12}
              onPress={() => void telTool.call(studentPhone)}
            >
              <Icon iconCode={glyphs.phone} style={styles.phone} />
            </TouchableOpacity>
          </View>
          <Text numberOfLines={1} style={text.note}>
            {aunt?.id ? aunt.identity?.idcard : '未查询到阿姨简历'}
          </Text>
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={12}
          style={styles.state}
          onPress={() => onReport(student)}
        >
          <Text style={[text.body, { color: state.color }]}>{state.text}</Text>
          <RowArrow />
        </TouchableOpacity>
      </View>
      <Line />
      <View style={styles.foot}>
        <Text style={styles.tag}>录播课</Text>
        <Text numberOfLines={1} style={styles.course}>
          {courseName}
        </Text>
        <Text style={styles.progress}>{`（学习: ${student.learnProgress ?? 0}%）`}</Text>
        <Text style={styles.date}>{timeTool.YYYY_MM_DD(studentTime)}</Text>
      </View>
    </Card>
  );
});

const { text, space, radius, grey, font } = viewStyle;
const PHOTO = 48;

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: space.edge,
    marginBottom: space.edge,
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: radius.chip, backgroundColor: grey.page },
  texts: { flex: 1, rowGap: space.line },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  name: { ...text.title, flexShrink: 1 },
  phone: { fontSize: 18, color: font.color.main },
  state: { flexDirection: 'row', alignItems: 'center' },
  foot: { flexDirection: 'row', alignItems: 'center', paddingTop: space.gap },
  tag: {
    ...text.tag,
    flexShrink: 0,
    marginRight: space.gap,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: radius.tag,
    borderColor: font.color.orange,
    color: font.color.orange,
  },
  course: { ...text.note, flexShrink: 1 },
  progress: { ...text.note, flexShrink: 0 },
  date: { ...text.hint, flexShrink: 0, marginLeft: 'auto' },
});
