/*
 * Draws one visitor of a course as a card: portrait, name and purchase state on top, then the
 * phone number with the learning progress, and below a line who shared the course and when it was
 * first viewed. The card keeps no state and loads nothing. Tapping the number hands it to the
 * caller through onPhone, and the caller also decides with hasProgress whether progress is shown.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../kit/Card';
import { Icon } from '../../look/Icon';
import { Line } from '../../kit/Line';
import { Image, Text, TouchableOpacity } from '../../look/primitives';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isMarked } from '../../services/values/isSame';
import { timeTool } from '../../services/publicTool/timeTool';
import type { CourseVisitor } from '../records';

interface CourseVisitorCardProps {
  student: CourseVisitor;
  /** Only recorded courses know how far somebody has come. */
  hasProgress: boolean;
  /**
   * Gets the number just as the record holds it, and the button can be tapped without one too, so
   * the receiver has to cope with null and undefined.
   */
  onPhone: (phone?: string | null) => void;
}

/** How somebody stands to a course, and how to reach her. */
export function CourseVisitorCard({ student, hasProgress, onPhone }: CourseVisitorCardProps) {
  const { studentHeadPhoto, studentPhone, firstBrowseTime } = student;
  // Gaps in the record are filled one by one: a default portrait, "学员" in the button's label, 0%
  // progress, "-" for the sharer and an empty time. An empty string counts as a gap as well.
  return (
    <Card>
      <View style={styles.head}>
        <Image
          source={{ uri: studentHeadPhoto || viewStyle.defaultHeader.defaultCustomer }}
          style={styles.portrait}
        />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Text numberOfLines={1} style={styles.name}>
              {student.studentName}
            </Text>
            <Text style={styles.state}>{isMarked(student.buyFlag) ? '已' : '未'}购买本课程</Text>
          </View>
          <View style={styles.line}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={`联系${student.studentName || '学员'}`}
              hitSlop={8}
              style={styles.phone}
              onPress={() => onPhone(studentPhone)}
            >
              <Text style={text.body}>{studentPhone}</Text>
              <Icon iconCode={glyphs.phone} style={styles.glyph} />
            </TouchableOpacity>
            {hasProgress && <Text style={text.note}>学习进度: {student.learnProgress || 0}%</Text>}
          </View>
        </View>
      </View>
      <Line />
      <View style={styles.foot}>
        <Text numberOfLines={1} style={styles.sharer}>
          分享人：{student.teacherName || '-'}
        </Text>
        <Text style={styles.time}>
          {firstBrowseTime ? timeTool.YYYY_MM_DD_HH_mm_ss(firstBrowseTime) : ''}
        </Text>
      </View>
    </Card>
  );
}

const { text, space, font } = viewStyle;
/**
 * Half of it is the corner radius, so the square of 48 with a radius of 24 shows as a circle.
 */
const PORTRAIT = 48;

/**
 * Name and sharer may shrink and are cut to one line, while purchase state and time keep their
 * width. A long name thus cannot push the state out of the card.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', columnGap: space.edge, marginBottom: space.gap },
  portrait: { width: PORTRAIT, height: PORTRAIT, borderRadius: PORTRAIT / 2 },
  texts: { flex: 1, justifyContent: 'space-between' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: space.gap,
  },
  name: { ...text.title, flexShrink: 1 },
  state: { ...text.note, flexShrink: 0 },
  phone: { flexDirection: 'row', alignItems: 'center', columnGap: space.gap },
  glyph: { fontSize: 14, color: font.color.main },
  foot: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    columnGap: space.gap,
    marginTop: space.gap,
  },
  sharer: { ...text.note, flexShrink: 1 },
  time: { ...text.hint, flexShrink: 0 },
});
