/*
 * Loads one course by the id of the route and shows it under its head, with the highlights and the
 * days of practice as tabs and the actions at the foot. Three facts worked out from the answer
 * steer the page: whether there is practice, whether the course has ended and whether it is paid.
 * The screen's own state is just the tab the user chose; the rest is derived anew at each render.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/buttons/Button';
import { Card } from '../../kit/Card';
import { Loaded } from '../../kit/loading/Loaded';
import { useLoad } from '../../kit/loading/useLoad';
import { glyphs } from '../../look/glyphs';
import { viewStyle } from '../../look/viewStyle';
import { isSame } from '../../services/values/isSame';
import type { ScreenProps } from '../../services/navigation/navigation';
import { pageTool } from '../../services/publicTool/pageTool';
import { timeTool } from '../../services/publicTool/timeTool';
import { CourseActions, SmallAction } from '../course-page/CourseActions';
import { CourseHead } from '../course-page/CourseHead';
import { CoursePage } from '../course-page/CoursePage';
import { revenueText } from '../course-page/revenueText';
import type { CloudClassroom } from '../records';
import { showCertificates } from '../showCertificates';
import { queryClassroom } from './api';
import { CloudClassIntro } from './CloudClassIntro';
import { ScheduleTexts } from './ScheduleTexts';
import { followText, useClassroomActions } from './useClassroomActions';

/**
 * The position of the practice in tabArray, where the highlights hold 0. It exists only if there
 * are schedules, so the order of the array and this number must change together.
 */
const PRACTICE = 1;

/**
 * A course without a usable end date counts as not over, so it keeps its button for promoting.
 */
const isOver = ({ endDate }: CloudClassroom) => {
  const end = timeTool.epoch(endDate);
  // The double negation makes a plain boolean of a missing or zero epoch. An end equal to the
  // present moment is not over yet.
  return !!end && Date.now() > end;
};

/** One course of the cloud classroom, for the staff to price and promote. */
export function DoubleTeacherClassDetail({
  navigation,
  route,
}: ScreenProps<'DoubleTeacherClassDetail'>) {
  // Also written over the course when it is promoted, so that link carries the id the page was
  // opened with, whatever the answer holds. Following up takes the id from the course.
  const { id } = route.params;
  // Undefined means that the user has not chosen yet. A default of 0 could not be told from a tap
  // on the highlights, and the practice could then not come first.
  const [chosenTab, setTab] = useState<number>();
  const detail = useLoad(queryClassroom, [id], { loading: '' });
  const { follow, promote } = useClassroomActions(navigation);

  return (
    <View style={viewStyle.style.page}>
      <Loaded from={detail}>
        {(course) => {
          // Null and a missing list become an empty one here, so the title, the starting tab and
          // the cards below can all rely on an array. Three schedules give 实训(3天) and start at tab
          // 1; none give the highlights alone and start at 0.
          const schedules = course.schedules ?? [];
          // The practice comes first, where there is any.
          const tab = chosenTab ?? (schedules.length ? PRACTICE : 0);
          const hasEnded = isOver(course);
          // A paid course shows its revenue in the head. Its price can be changed until it ends,
          // and that screen receives both the course and queryClassroom, the function that loads
          // it.
          const isPaid = isSame(course.saleMode, 2);
          return (
            <>
              <CoursePage
                tabArray={[
                  '课程亮点',
                  ...(schedules.length ? [`实训(${schedules.length}天)`] : []),
                ]}
                tabIndex={tab}
                onTabChange={setTab}
                head={
                  <CourseHead
                    isUnrated
                    course={course}
                    revenue={isPaid ? revenueText(course, null) : undefined}
                    onCertificates={() =>
                      showCertificates(navigation, course.certs, '本课程含证书')
                    }
                  />
                }
              >
                {tab === PRACTICE ? (
                  <View>
                    {schedules.map((schedule, index) => (
                      <Card key={index} style={styles.schedule}>
                        <ScheduleTexts schedule={schedule} />
                      </Card>
                    ))}
                  </View>
                ) : (
                  <CloudClassIntro info={course} />
                )}
              </CoursePage>
              <CourseActions>
                {isPaid && !hasEnded && (
                  <SmallAction
                    glyph={glyphs.money}
                    title="我要调价"
                    onPress={() =>
                      pageTool.navigate(navigation, 'RecordClassPrice', {
                        detail: course,
                        ask: queryClassroom,
                      })
                    }
                  />
                )}
                <Button
                  outlined
                  hasNumber
                  size="foot"
                  title={followText(course)}
                  style={styles.button}
                  onPress={() => follow(course)}
                />
                {!hasEnded && (
                  <Button
                    size="foot"
                    title="推广招生"
                    style={[styles.button, styles.promote]}
                    onPress={() => promote({ ...course, id })}
                  />
                )}
              </CourseActions>
            </>
          );
        }}
      </Loaded>
    </View>
  );
}

/**
 * The follow-up button may grow and shrink, while the one for promoting may grow but keeps its
 * width when room is short.
 */
const styles = StyleSheet.create({
  schedule: { marginTop: 10 },
  // As wide as their words want: the counts in one of them may be long.
  button: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 4 },
  promote: { flexShrink: 0, backgroundColor: viewStyle.background.orange },
});
