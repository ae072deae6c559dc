/*
 * Shows a course's figures above a paged list of its visitors. The figures come from the record
 * the route brought, while the visitors are loaded by course id. A tap on a visitor's phone goes
 * to `contact`, which opens the one action sheet that all rows share, to call the number or copy
 * it.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { copy } from '../../kit/copy';
import { PagedRows } from '../../kit/list/PagedRows';
import { usePages } from '../../kit/list/usePages';
import { Image, Text } from '../../look/primitives';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import { ActionSheetModal, type ActionSheetHandle } from '../../kit/menus/ActionSheetModal';
import { MessageTips } from '../../services/feedback/MessageTips';
import { yuanOf } from '../../services/values/money';
import type { ScreenProps } from '../../services/navigation/navigation';
import { telTool } from '../../services/publicTool/telTool';
import { queryVisitors } from './api';
import { isFree, salePriceOf } from '../coursePrice';
import { COURSE_TYPE_VIDEO } from '../enums';
import type { CourseRecord } from '../records';
import { CourseVisitorCard } from './CourseVisitorCard';

/** Who has looked at a course or bought it. */
export function RecordClassStudent({ route }: ScreenProps<'RecordClassStudent'>) {
  const { detail } = route.params;
  // Filled once the sheet at the foot of the page is mounted; `contact` opens it through this.
  const sheet = useRef<ActionSheetHandle>(null);
  // Just the course id is given here; the page number that `queryVisitors` also needs is left to
  // `usePages`.
  const pages = usePages({ courseId: detail.id }, queryVisitors, { quiet: true });
  // Progress is shown for video courses alone.
  const hasProgress = isSame(detail.type, COURSE_TYPE_VIDEO);

  // Null, undefined and '' all count as no number and end in a tip instead of the sheet.
  function contact(phone?: string | null) {
    if (!phone) {
      MessageTips.showTips('该学员未设置手机号');
      return;
    }
    // The answer is the position in this list: 0 calls, and any other index copies. A third entry,
    // or another order, needs the branches below changed with it.
    sheet.current?.showActionSheet([`呼叫 ${phone}`, `复制号码 ${phone}`], (index) => {
      if (index === 0) void telTool.call(phone);
      else copy(phone, '号码已复制');
    });
  }
  return (
    <View style={viewStyle.style.page}>
      <PagedRows
        pages={pages}
        emptyText="暂无数据"
        header={<CourseFigures course={detail} />}
        renderItem={(student) => (
          <CourseVisitorCard student={student} hasProgress={hasProgress} onPhone={contact} />
        )}
      />
      <ActionSheetModal ref={sheet} />
    </View>
  );
}

/**
 * Missing counts show as 0 and a missing cover as the error picture. A free course reads 免费学习 in
 * place of its price.
 */
const CourseFigures = ({ course }: { course: CourseRecord }) => (
  <View style={styles.head}>
    <Image source={{ uri: course.coverUrl || viewStyle.image.imageError }} style={styles.cover} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {course.name}
      </Text>
      <Text style={text.hint}>
        {course.pvNum || 0}浏览{'   '}
        {course.dockBuyNum || 0}人购买
      </Text>
      <View style={styles.line}>
        <Text style={text.note}>
          {isFree(course) ? '免费学习' : `售价￥${yuanOf(salePriceOf(course))}`}
        </Text>
        <Text style={styles.profit}>累计收益{yuanOf(course.totalProfit)}元</Text>
      </View>
    </View>
  </View>
);

/**
 * `CourseFigures` reads `text` when it renders, by which time this line has run; the styles below
 * read theirs immediately.
 */
const { text, space, radius, font, background } = viewStyle;

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    columnGap: space.edge,
    padding: space.edge,
    backgroundColor: background.white,
  },
  cover: { width: 142, height: 80, borderRadius: radius.chip },
  texts: { flex: 1, justifyContent: 'space-between' },
  name: { ...text.body, fontWeight: 'bold' },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.gap },
  profit: { ...text.note, color: font.color.orange },
});
